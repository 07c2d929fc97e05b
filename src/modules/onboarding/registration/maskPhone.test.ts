import { maskPhone } from './maskPhone';

test.each([
  ['11987651234', '(11) 98765-1234'],
  ['011987651234', '(11) 98765-1234'],
  ['5511987651234', '(11) 98765-1234'],
  ['+55 11 98765-1234', '(11) 98765-1234'],
  // A number whose area code is the same as the country's code, also with a digit too many.
  ['55987651234', '(55) 98765-1234'],
  ['(55) 98765-12340', '(55) 98765-12340'],
  ['(55) 11987-651234', '(11) 98765-1234'],
  ['(11) 98765-12340', '(11) 98765-1234'],
  ['0', ''],
])('%s becomes %s', (typed, masked) => expect(maskPhone(typed)).toBe(masked));
