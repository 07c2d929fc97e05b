export { LabelledField, type LabelledFieldProps } from './LabelledField';
