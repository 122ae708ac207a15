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
