export {
  type TextColor,
  type TextVariant,
  TheText,
  type TheTextProps,
} from './TheText';
