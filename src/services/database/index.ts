export type { FilterValue } from './filter';
export { loadSchemas } from './loadSchemas';
export type {
  ObjectDatabase,
  Query,
  Writer,
} from './ObjectDatabase';
export { schemaVersion } from './openRecords';
export { remove, save, select, selectByPrimaryKey, sort, update, withDatabase } from './operations';
export type { ChangesOf, NewRecordOf, RecordOf, Schema } from './schema';
export { NotificationSchema } from './schemas/notification';
export { PictureOwnerSchema } from './schemas/pictureOwner';
export { PrescriptionSchema } from './schemas/prescription';
export * from './schemas/refund';
export { SavedUserBiometricsSchema, SavedUserSchema } from './schemas/savedUser';
export { type Selection, withKey } from './selection';
