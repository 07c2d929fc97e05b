export { getStyles } from './styles';
export {
  type TextAlign,
  type TextColor,
  type TextVariant,
  type TextWeight,
  TheText,
  type TheTextProps,
} from './TheText';
