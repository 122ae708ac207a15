import { sendSmsCode, sentSmsCodes, takeSmsCode } from './smsCodes';

beforeEach(() => jest.spyOn(console, 'log').mockImplementation(() => {}));

const codeOf = (sms: string) => sentSmsCodes().find((sent) => sent.sms === sms)!.code;

test('a code works once, and another comes only after a minute', () => {
  const sms = '13900000001';
  sendSmsCode(sms);
  expect(() => sendSmsCode(sms)).toThrow('发送过于频繁');
  const code = codeOf(sms);
  takeSmsCode(sms, code);
  expect(() => takeSmsCode(sms, code)).toThrow('验证码已失效');
});

test('a code can not be guessed', () => {
  const sms = '13900000002';
  sendSmsCode(sms);
  for (let i = 0; i < 5; i++) expect(() => takeSmsCode(sms, 'wrong')).toThrow('验证码错误');
  expect(() => takeSmsCode(sms, codeOf(sms))).toThrow('验证码已失效');
});
