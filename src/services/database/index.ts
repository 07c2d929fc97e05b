export type { FilterValue } from './filter';
export { loadSchemas, schemaVersion } from './loadSchemas';
export {
  type ObjectDatabase,
  type Query,
  type Selection,
  type Writer,
  withKey,
} from './ObjectDatabase';
export { remove, save, select, selectByPrimaryKey, sort, update, withDatabase } from './operations';
export type { ChangesOf, NewRecordOf, RecordOf, Schema } from './schema';
export { NotificationSchema } from './schemas/notification';
export { PictureOwnerSchema } from './schemas/pictureOwner';
export { PrescriptionSchema } from './schemas/prescription';
export * from './schemas/refund';
export { SavedUserBiometricsSchema, SavedUserSchema } from './schemas/savedUser';
