/*
 * Keeps the letters to the general manager in one list in memory, newest first, and lets users
 * write, read and answer them. Writers see their own letters, while accounts with answersLetters
 * see and answer all. Replies are added to the letter objects in that list, so the next reading
 * shows them.
 */
import type { LetterItem } from '../../src/pages/account/components/LetterCard';
import type { LetterList } from '../../src/pages/account/SendMailPage';
import { type Account, accountOf } from '../users/accounts';
import { type Actions, Failure, loggedIn } from '../action';
import { minutesAgo, now } from '../data/calendar';
import { person } from '../data/people';
import { pageOf } from '../requests/paging';

/**
 * corpID is the writing account's id, by which getList picks a user's own letters; the initial
 * ones carry 0.
 */
type Letter = LetterItem & { corpID: number; letterBoxReplyList: object[] };

const LETTERS: [text: string, reply?: string][] = [
  ['建议增加西北地区的废钢报价，现在只能看到兰州一个点。', '感谢建议，银川和西宁的报价已在准备，下月上线。'],
  ['钢厂调价推送很及时，希望能按钢厂单独设置提醒。'],
  ['手机上看走势图能不能横屏？年纪大了看不清。', '已经安排，也可以先在设置里调大字体。'],
  ['客服周经理很负责，半夜发消息都回，给个赞！'],
  ['希望处置信息里标明是否含增值税，省得一个个打电话问。', '好建议，我们会要求发布方补充开票信息。'],
];

const WRITERS = 900;
const HOURS_BETWEEN = 19;

/**
 * Shared by the initial and the saved letters to keep ids distinct: the first 26 take 720001 to
 * 720026, the next saved one 720027.
 */
let lastId = 720_000;

const letters: Letter[] = Array.from({ length: 26 }, (_, index) => {
  const [message, reply] = LETTERS[index % LETTERS.length];
  const minutes = (index + 1) * HOURS_BETWEEN * 60;
  // Index 0 is 19 hours old and index 25 is 494, so the list starts newest first. A reply comes
  // 300 minutes after its letter: 1140 minutes ago is answered 840 minutes ago.
  return {
    id: ++lastId,
    corpID: 0,
    message,
    sms: person(WRITERS + index).tel,
    datetime: minutesAgo(minutes),
    letterBoxReplyList: reply ? [{ message: reply, datetime: minutesAgo(minutes - 300) }] : [],
  };
});

/** Who answers in the general manager's name also reads what others write. */
const answers = (account: Account | undefined) => Boolean(account?.answersLetters);

export const letterActions: Actions = {
  'generalManager/save.do': loggedIn(({ message, sms }, session) => {
    if (!message) throw new Failure('请输入留言内容');
    // Put in front to keep the newest on the first page.
    letters.unshift({
      id: ++lastId,
      corpID: session.accountId!,
      message: String(message),
      sms: String(sms),
      datetime: now(),
      letterBoxReplyList: [],
    });
    return true;
  }),

  'generalManager/getList.do': loggedIn((body, session): LetterList => {
    const role = answers(accountOf(session));
    const readable = letters.filter(({ corpID }) => role || corpID === session.accountId);
    return { role, list: pageOf(readable, body) };
  }),

  'generalManager/saveReply.do': loggedIn(({ letterId, message }, session) => {
    if (!answers(accountOf(session))) throw new Failure('您没有回复的权限');
    // The comparison is strict, so letterId must arrive as a number.
    const letter = letters.find(({ id }) => id === letterId);
    if (!letter) throw new Failure('该信件不存在或已被删除');
    if (!message) throw new Failure('请输入回复内容');
    letter.letterBoxReplyList.push({ message: String(message), datetime: now() });
    return true;
  }),
};
