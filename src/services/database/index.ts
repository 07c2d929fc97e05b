export type { FilterValue } from './filter';
export { loadSchemas } from './loadSchemas';
export type { ObjectDatabase, Writer } from './ObjectDatabase';
export {
  remove,
  save,
  select,
  selectByPrimaryKey,
  sort,
  update,
  withDatabase,
  write,
} from './operations';
export type { ChangesOf, RecordOf } from './schema';
export { NotificationSchema } from './schemas/notification';
export { PictureOwnerSchema } from './schemas/pictureOwner';
export { PrescriptionSchema } from './schemas/prescription';
export * from './schemas/refund';
export { SavedUserBiometricsSchema, SavedUserSchema } from './schemas/savedUser';
export { withKey } from './selection';
