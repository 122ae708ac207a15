/** The offers of the feed count from this number; those of goods for sale have screens of their own. */
export const FIRST_FEATURED = 610_000;

/** What traders offer and ask for, by the kind of row that shows it. */
export const offers: Record<string, string[]> = {
  sell: [
    '江阴基地现货：重型废钢800吨，厚度6mm以上，可开13%专票',
    '唐山丰润：钢筋切头300吨，现场装车，当日可提',
    '无锡：304不锈钢边角料45吨，无油无锈，打包出售',
    '佛山：工业铝型材料60吨，自有货源长期供应',
    '济南：剪切料（炉料）500吨，送到价优惠',
    '常州：高速钢刀具废料8吨，含钨6%左右',
    '鞍山：生铁块150吨，热处理厂停产转让',
    '宁波：冲花料220吨，汽配厂直出，干净无杂',
    '武汉：报废货车车架120吨，可剪切加工',
    '天津港：进口再生钢铁原料2000吨，随到随检',
    '长沙：硅锰6517合金80吨，库存急出',
    '成都：废旧电机铜线12吨，按实测含量结算',
  ],
  zichan: [
    '法院拍卖：某铸造公司厂房及全部设备，起拍价1860万元',
    '国有资产转让：报废公交车48辆，含残余电池',
    '破产管理人公告：某钢管公司存货整体处置',
    '某铁路局废旧钢轨公开处置，约2600吨',
  ],
};

/** Mills with what they pay for heavy scrap, and by how much they last changed it. */
export const millPrices: [mill: string, price: number, change: number][] = [
  ['江苏沿江某钢厂', 2480, -30],
  ['唐山某民营钢厂', 2560, 20],
  ['山东日照某钢厂', 2510, 0],
  ['安徽马鞍山某钢厂', 2465, -20],
  ['湖北鄂州某钢厂', 2430, 10],
  ['河南安阳某钢厂', 2495, 0],
  ['福建三明某钢厂', 2440, -40],
  ['广东韶关某钢厂', 2420, 0],
  ['四川达州某钢厂', 2380, 30],
  ['辽宁营口某钢厂', 2450, -10],
  ['山西临汾某钢厂', 2475, 20],
  ['江西新余某钢厂', 2435, -20],
];
