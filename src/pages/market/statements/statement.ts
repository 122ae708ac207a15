import { Compute } from '@/services/values/Compute';
import { settings } from '@/settings';

type Figure = number | string | null;
type Photos = string | readonly string[] | null;

/** What one truck's delivery of scrap comes to. */
export type SettlementStatement = {
  id: number | string;
  /** When the truck set out; begins with the year and a dash. */
  deliverdate?: string | null;
  drivercarcode?: string | null;
  item?: string | null;
  settledate?: string | null;
  /** How much of the goods is of the main grade, in percent. */
  pass?: Figure;
  netweight?: Figure;
  deductweight?: Figure;
  deductwaterweight?: Figure;
  processcost?: Figure;
  fine?: Figure;
  freight?: Figure;
  otherfee?: Figure;
  down?: Figure;
  earnest?: Figure;
  json?: {
    /** In yuan. */
    paymentAmount?: Figure;
    price1?: Figure;
    price2?: Figure;
    snapshot?: {
      supplier?: { name?: string | null } | null;
      level1?: { code?: string | null } | null;
      level2?: { code?: string | null } | null;
    } | null;
    /** The receipt of the transfer, and the ticket of the weighbridge. */
    remittance?: Photos;
    weighing?: Photos;
  } | null;
};

export type StatementRow = { label: string; value?: Figure; second?: Figure };

const decimal = (figure: Figure | undefined) => Compute.get(Number(figure) || 0);
const sumOf = (one?: Figure, other?: Figure) => decimal(one).plus(decimal(other)).toString();

/** The weights, deductions and prices, from the supplier to the deposit. */
export function statementRows(statement: SettlementStatement): StatementRow[] {
  const { json, pass, netweight, deductweight, deductwaterweight } = statement;
  const { supplier, level1, level2 } = json?.snapshot ?? {};
  const hasSecondGrade = pass != null && pass !== '' && Number(pass) < 100;
  const grade = (code: string | null | undefined, share: Figure | undefined) => `${code ?? ''} ${share ?? ''}%`;
  const weight = decimal(netweight).minus(decimal(deductweight)).minus(decimal(deductwaterweight));
  return [
    { label: '供方', value: supplier?.name },
    { label: '车牌', value: statement.drivercarcode },
    { label: '结算日期', value: statement.settledate },
    { label: '分类', value: statement.item },
    { label: '合格率', value: `${pass ?? ''}%` },
    {
      label: '级别',
      value: grade(level1?.code, pass),
      second: hasSecondGrade ? grade(level2?.code, decimal(100).minus(decimal(pass)).toString()) : null,
    },
    { label: '净重', value: netweight },
    { label: '扣杂', value: deductweight },
    { label: '扣水', value: deductwaterweight },
    { label: '结算重量', value: weight.toFixed(2) },
    { label: '结算单价', value: json?.price1, second: hasSecondGrade ? json?.price2 : null },
    { label: '扣加工费', value: statement.processcost },
    { label: '扣罚款', value: statement.fine },
    { label: '其他罚款', value: sumOf(statement.freight, statement.otherfee) },
    { label: '预付款', value: sumOf(statement.down, statement.earnest) },
  ];
}

/** The addresses of photos that a statement names by path, one or several. */
export function getUrls(value?: Photos): string[] {
  const paths = typeof value === 'string' ? [value] : (value ?? []);
  return paths.filter(Boolean).map((path) => `${settings.statementImages}/${path}`);
}
