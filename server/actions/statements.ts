/*
 * Gives users their settlement statements once they have proved a phone number by SMS code. The
 * order is sendValidateCode, then saveOrUpdateCorpConfig, which fills boundPhones, and then the
 * queries. These read through ownStatements, so the bound number alone decides what an account can
 * see.
 */
import type { SettlementStatement } from '../../src/pages/market/statements/statement';
import { type Actions, Failure, loggedIn } from '../action';
import { statementsOf } from '../data/statements';
import { pageOf } from '../requests/paging';
import { sendSmsCode, takeSmsCode } from '../users/smsCodes';
import type { Session } from '../http/session';

/** The screen offers another code after six seconds. */
const RESEND_MS = 5_000;

/** The phone number that each account has proved to own, whose statements it may read. */
const boundPhones = new Map<number, string>();

/**
 * Gives undefined until a number is bound. The accountId is sure to be there because the callers
 * run inside loggedIn.
 */
const phoneOf = ({ accountId }: Session) => boundPhones.get(accountId!);

function ownStatements(session: Session): SettlementStatement[] {
  const sms = phoneOf(session);
  if (!sms) throw new Failure('请先绑定进行废钢交易预留的手机号码');
  return statementsOf(sms);
}

export const statementActions: Actions = {
  'corp/getCorpConfig.do': loggedIn((_body, session) => {
    const sms = phoneOf(session);
    return sms ? { sms } : null;
  }),

  'corp/sendValidateCode.do': loggedIn(({ sms }) => {
    sendSmsCode(String(sms), RESEND_MS);
    return true;
  }),

  'corp/saveOrUpdateCorpConfig.do': loggedIn(({ sms, code }, session) => {
    // The result is not looked at: a wrong code has to throw here, before the number is bound. A
    // later binding replaces the earlier one.
    takeSmsCode(String(sms), String(code));
    boundPhones.set(session.accountId!, String(sms));
    return true;
  }),

  'corp/queryOrder.do': loggedIn(({ begin, end, ...page }, session) =>
    pageOf(
      ownStatements(session).filter(({ deliverdate }) => deliverdate! >= begin && deliverdate! <= end),
      page,
    ),
  ),

  'corp/getOrder.do': loggedIn(({ id }, session) => {
    // Searches the caller's own statements, so an id of someone else ends in the same failure as
    // an unknown one.
    const statement = ownStatements(session).find((own) => String(own.id) === String(id));
    if (!statement) throw new Failure('没有找到该结算单');
    return statement;
  }),
};
