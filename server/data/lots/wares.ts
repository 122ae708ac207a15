
/** What factories have too much of. */
export type Ware = {
  name: string;
  /** Users may leave it open. */
  infoType: (typeof infoTypes)[number] | '';
  /**
   * 1 marks a whole thing: titles then drop quantity and unit, and the board never varies it.
   * Other stock grows by 0 to 10 steps of a twentieth, rounded up: 320 has steps of 16 and reaches
   * at most 480.
   */
  quantity: number;
  unit: string;
  /** In yuan for one unit. */
  price: number;
};

export const infoTypes = ['废旧物资', '废旧设备', '整厂处置', '库存积压', '报废车辆'] as const;

/**
 * The order matters, because `waresOf` takes the entries apart by position.
 */
type Stock = [name: string, infoType: Ware['infoType'], quantity: number, unit: string, price: number];

/** What falls to be sold in each industry, and how its factories are named. */
const INDUSTRIES: Record<string, { endings: string[]; stock: Stock[] }> = {
  钢铁冶金: {
    endings: ['轧钢有限公司', '铸造有限公司', '特钢制品有限公司'],
    stock: [
      ['切头切尾', '废旧物资', 320, '吨', 2480],
      ['停产轧钢生产线', '整厂处置', 1, '条', 6_800_000],
      ['废旧轧辊', '废旧物资', 86, '吨', 2900],
      ['钢渣磁选料', '废旧物资', 1200, '吨', 980],
      ['闲置中频炉', '废旧设备', 4, '台', 260_000],
    ],
  },
  机械制造: {
    endings: ['机床有限公司', '重型机械有限公司', '汽车零部件有限公司'],
    stock: [
      ['冲压边角料', '废旧物资', 240, '吨', 2520],
      ['旧车床、铣床', '废旧设备', 56, '台', 18_500],
      ['铁屑', '废旧物资', 90, '吨', 1980],
      ['报废模具钢', '废旧物资', 45, '吨', 3600],
      ['铝合金轮毂次品', '库存积压', 32, '吨', 14_800],
    ],
  },
  电力能源: {
    endings: ['热电有限公司', '电缆有限公司', '风电设备有限公司'],
    stock: [
      ['退役汽轮发电机组', '废旧设备', 2, '套', 3_200_000],
      ['废旧电缆', '废旧物资', 38, '吨', 31_000],
      ['报废变压器', '废旧设备', 17, '台', 42_000],
      ['拆除锅炉钢结构', '废旧物资', 650, '吨', 2360],
    ],
  },
  化工建材: {
    endings: ['化工有限公司', '水泥有限公司', '玻璃有限公司'],
    stock: [
      ['闲置反应釜', '废旧设备', 36, '台', 28_000],
      ['不锈钢管道及储罐', '废旧物资', 74, '吨', 9200],
      ['整条水泥生产线', '整厂处置', 1, '条', 12_600_000],
      ['报废钢球、衬板', '废旧物资', 110, '吨', 2650],
    ],
  },
  交通运输: {
    endings: ['公共交通有限公司', '港务有限公司', '船舶修造有限公司'],
    stock: [
      ['报废公交车', '报废车辆', 48, '辆', 12_500],
      ['报废集装箱', '废旧物资', 120, '只', 4200],
      ['旧龙门吊及轨道钢', '废旧设备', 180, '吨', 2580],
      ['报废货车车架', '报废车辆', 64, '吨', 2320],
    ],
  },
  轻工电子: {
    endings: ['纺织有限公司', '包装制品有限公司', '电子有限公司'],
    stock: [
      ['旧织机及配件', '废旧设备', 72, '台', 6800],
      ['库存铜排、铝排', '库存积压', 14, '吨', 52_000],
      ['废黄板纸', '废旧物资', 260, '吨', 1480],
      ['不锈钢冲压边料', '废旧物资', 28, '吨', 9600],
    ],
  },
};

/**
 * Factories get their industries by position in this list, so adding or moving a key changes the
 * industry, name and lots of many of them.
 */
export const industries = Object.keys(INDUSTRIES);

/**
 * The industry must be a key of the table, else this throws. That of the auction houses is none,
 * so they can't be passed here or to `waresOf`.
 */
export const endingsOf = (industry: string) => INDUSTRIES[industry].endings;

/**
 * Makes new objects on each call, in the order of the table. The board picks from them by index,
 * so the order of the stock decides which ware a lot gets.
 */
export const waresOf = (industry: string): Ware[] =>
  INDUSTRIES[industry].stock.map(([name, infoType, quantity, unit, price]) => ({ name, infoType, quantity, unit, price }));
