/*
 * Builds the icon rows of the channels from a compact table and offers them as a map by channel
 * id. Each tuple gives a name, a link key and, for some icons, a fixed id; the remaining fields
 * follow from the channel and the icon's place in its list. The map is filled once while the
 * module loads, so readers share the same row objects. The order within a list is therefore more
 * than looks: it decides the calculated ids, the tile passed to the logo and which icon carries
 * the corner mark.
 */
import { picture, tileOf } from '../../pictures';

/** The icons of each section's channel: name and link key. The app knows some of them by their ids. */
const ICONS: Record<number, [name: string, key: string, id?: number][]> = {
  21: [
    ['钢厂价格', 'jiagebiaoByDuvavav'], ['钢厂调价', 'duvavavtiaojiaByDuvavav', 3], ['各地行情', 'diquByDuvavav'],
    ['废钢快讯', 'shichangkuaixunByDuvavav'], ['废钢基地', 'duvavavjidiByDuvavav', 9], ['合金废钢', 'hejinduvavavByDuvavav'],
    ['合金现货', 'hjfgSource'], ['废钢指数', 'duvavavzhishuByDuvavav'], ['投研数据', 'touyanshujuByDuvavav'],
    ['价格测算', 'priceEstimation'], ['龙虎榜', 'longhubangByDuvavav'],
    ['分析预测', 'fenxiyuceByDuvavav', 5], ['设备采购', 'EquipmentPage'], ['设备品牌馆', 'shebei'],
  ],
  9: [
    ['稀土行情', 'xituByXJS', 423], ['小金属价格', 'diquByXJS'], ['市场快讯', 'MetalsNewsPage'],
    ['价格表', 'jiagebiaoByXJS'], ['企业名录', 'fenxiyuceByXJS'], ['商机', 'duvavavshangjiByXJS'],
    ['资源', 'shichangkuaixunByXJS'], ['投研数据', 'touyanshujuByXJS'], ['企业调价', 'duvavavtiaojiaByXJS'],
    ['小金属指数', 'duvavavzhishuByXJS'],
  ],
  52: [
    ['合金价格', 'jiagebiaoByDUD'], ['各地行情', 'diquByDUD'], ['钢招价格', 'duvavavtiaojiaByDUD'],
    ['资源', 'shichangkuaixunByDUD'], ['企业名录', 'fenxiyuceByDUD'], ['商机', 'duvavavshangji2ByDUD'],
    ['投研数据', 'touyanshujuByDUD'], ['价格测算', 'priceEstimation'], ['合金现货', 'hjfgSource'],
    ['合金指数', 'duvavavzhishuByDUD'],
  ],
  38: [
    ['煤焦数据', 'newsAd'], ['焦炭调价', 'OtherTablePage'], ['煤焦快讯', 'shichangkuaixunBymeijiao'],
    ['期货行情', 'indexziyuan'], ['基差走势', 'basisDiff'],
  ],
  36: [
    ['期货掉期', 'qihuoBytiekuangshi', 191], ['现货资源', 'tiekuangshiBySource'], ['矿石行情', 'marketInformation'],
    ['港口价格', 'IronPrice'], ['进口商', 'jinkoushangBytiekuangshi'], ['数据', 'shujuBytiekuangshi'],
    ['矿石资讯', 'tiekuangshiByShop'], ['快讯', 'jiagebiaoBytiekuangshi', 267], ['国产矿', 'guochankuang'],
  ],
  37: [
    ['铸铁汇总', 'castIronSummary', 305], ['炼钢铁报价', 'castIronQuotation', 371], ['铸造铁报价', 'castIronQuotation', 372],
    ['铁厂报价', 'priceByshengtie'], ['生铁资讯', 'tieguQuotation'],
  ],
  98: [
    ['纸厂价格', 'jiagebiaoByFeizhi'], ['纸厂补贴', 'paperSubsidy'], ['市场快讯', 'shichangkuaixunByfeizhi', 249],
    ['分析预测', 'fenxiyuceByfeizhi', 291], ['废纸指数', 'duvavavzhishuByfeizhi'],
    ['包装资讯', 'baozhuangByfeizhi', 292], ['各地纸价', 'newsCategorySolrTitle'], ['废纸调价', 'duvavavtiaojiaByfeizhi'],
    ['价格表', 'jiagebiaoByfeizhi'], ['投研数据', 'touyanshujuByfeizhi'],
  ],
  22: [
    ['方坯', 'duvavavtiaojiaByfangpi'], ['管坯', 'duvavavtiaojiaByguanpi'], ['板坯', 'duvavavtiaojiaBybanpi'],
    ['圆坯', 'duvavavtiaojiaByyuanpi'], ['现货资源', 'tiekuangshiBySource'], ['钢坯数据', 'shujuBygangpi'],
    ['铁厂名录', 'duvavavjidiBytegang'],
  ],
  11: [
    ['各地价格', 'diquByJianCai'], ['钢厂调价', 'jiagebiaoByJianCai'], ['市场快讯', 'shichangkuaixunByJianCai'],
    ['分析预测', 'fenxiyuceByJianCai', 23], ['检修', 'jianxiuByJianCai', 26], ['投研数据', 'touyanshujuByJianCai', 25],
    ['市场库存', 'diquByJianCai1', 171], ['建材基地', 'duvavavjidiByJianCai'],
    ['建材指数', 'duvavavzhishuByJianCai'],
  ],
  2: [
    ['扁平材指数', 'bianpingcaizhishuBybianpingcai', 103], ['扁平材数据', 'touyanshujuBybianpingcai'],
    ['扁平材调价', 'bianpingcaitiaojiaBybianpingcai'], ['扁平材基地', 'bianpingcaijidiBybianpingcai'],
    ['中厚板数据', 'touyanshujuByzhonghou'],
    ['价格表', 'jiagebiaoBybianpingcai'], ['各地行情', 'diquBybianpingcai'], ['市场快讯', 'shichangkuaixunBybianpingcai'], ['分析预测', 'fenxiyuceBybianpingcai'],
  ],
  7: [
    ['现货价格', 'duvavavtiaojiaByYouSe'], ['价格表', 'jiagebiaoByYouSe'], ['市场快讯', 'shichangkuaixunByYouSe'],
    ['分析预测', 'fenxiyuceByYouSe'], ['期货行情', 'indexziyuan'], ['有色指数', 'duvavavzhishuByYouSe'],
  ],
  20: [
    ['各地行情', 'factoryYardByFys'], ['采购价格', 'jiagebiaoByFYS'], ['龙虎榜', 'longhulist'],
    ['废有色价格', 'duvavavtiaojiaByFYS'], ['研判', 'yanpanByFYS'], ['地区调价', 'diquByFYS'],
    ['投研数据', 'touyanshujuByFYS'], ['金属指标', 'duvavavjidiByFYS'], ['资源', 'ziyuanByFYSZY'],
    ['主流采购', 'zhuliucaigouByFYSZY'], ['厂家货场', 'quoteDataByFys'], ['废有色指数', 'duvavavzhishuByFYS'],
  ],
  1000: [['主流采购', 'zhuliucaigouByFYSZY'], ['有色资源', 'ziyuanByFYSZY'], ['各地行情', 'factoryYardByFys']],
  2000: [
    ['不锈钢价格', 'jiagebiaoBybxg'], ['不锈钢专栏', 'duvavavzhishuBybxg'], ['设备厂家', 'duvavavzhishuByfbxg'],
    ['不锈钢数据', 'shujuBybxg', 5291], ['分析预测', 'fenxiyuceBybxg', 5292],
  ],
  484: [
    ['价格表', 'jiagebiaoBybxg', 70], ['调价', 'duvavavtiaojiaBybxg'], ['各地行情', 'diquBybxg'],
    ['市场快讯', 'shichangkuaixunBybxg'], ['分析预测', 'fenxiyuceBybxg'], ['投研数据', 'touyanshujuBybxg'],
    ['专栏', 'duvavavzhishuBybxg'],
  ],
  486: [
    ['价格汇总', 'huizongByfbxg'], ['调价', 'duvavavtiaojiaByfbxg'], ['各地行情', 'diquByfbxg'],
    ['市场快讯', 'shichangkuaixunByfbxg'], ['价格表', 'jiagebiaoByfbxg'], ['投研数据', 'touyanshujuByfbxg'],
    ['独家货源', 'dujiahuoyuanByfbxg'], ['设备厂家', 'duvavavzhishuByfbxg'],
  ],
  3: [
    ['价格表', 'jiagebiaoBychangcai'], ['各地行情', 'diquBychangcai'],
    ['市场快讯', 'shichangkuaixunBychangcai'], ['分析预测', 'fenxiyuceBychangcai'],
    ['长材指数', 'changcaizhishuBychangcai', 93], ['长材数据', 'touyanshujuBychangcai'],
    ['长材调价', 'changcaitiaojiaBychangcai'], ['长材基地', 'changcaijidiBychangcai'],
  ],
  501: [
    ['价格表', 'jiagebiaoByluliao'], ['各地行情', 'diquByluliao'],
    ['市场快讯', 'shichangkuaixunByluliao'], ['分析预测', 'fenxiyuceByluliao'],
    ['炉料指数', 'luliaozhishuByluliao'], ['炉料数据', 'touyanshujuByluliao'],
    ['炉料调价', 'luliaotiaojiaByluliao'], ['炉料基地', 'luliaojidiByluliao'],
  ],
  95: [
    ['塑料价格', 'priceBysuliao'], ['早评', 'zaopingBysuliao'], ['石化动态', 'shihuaBysuliao'],
    ['市场快讯', 'shichangBysuliao'], ['行业资讯', 'hangyeBysuliao'], ['数据', 'shujuBysuliao'],
  ],
  96: [['废塑料价格', 'priceByfeisuliao'], ['现货', 'xianhuoByfeisuliao'], ['行业资讯', 'hangyeByfeisuliao']],
  2706: [['拆解基地', 'qichechaijieByDuvavav', 10], ['报废车价格', 'OldSpotPage'], ['供求', 'QuanDetailListPage']],
  2713: [['供求', 'QuanDetailListPage'], ['视频看货', 'shipinkanhuo']],
};

/**
 * Base of the calculated ids. The lowest channel in the table is 2, so they start at 5200 + 2 × 20
 * = 5240, above most of the fixed ids. The fixed 5291 and 5292 fall in the block that channel 4
 * would take, 5280 to 5299, so giving that channel icons could bring two equal ids.
 */
const FIRST_ID = 5200;
/**
 * Size of the id block of one channel, and so the limit for the length of its list. The longest
 * now has 14 icons. A 21st icon of channel 21 would get 5200 + 420 + 20 = 5640, which is already
 * the first id of channel 22.
 */
const MOST_ICONS = 20;

/**
 * Calculates an id where the tuple has none: in channel 21 the first icon gets 5200 + 21 × 20 + 0
 * = 5620. A fixed id still uses up its place, so the second icon has 3 and the third 5622. Giving
 * an icon a fixed id thus leaves its neighbours alone, but inserting one shifts the calculated ids
 * behind it. The channel must be a key of the table, as it is for the call below.
 */
const iconsOf = (channel: number) =>
  ICONS[channel].map(([pName, pURL, id], place) => ({
    id: id ?? FIRST_ID + channel * MOST_ICONS + place,
    pid: channel,
    pName,
    pURL,
    pLogo: tileOf(pName, place),
    cornerURL: place === 0 ? picture('corner', 1) : '',
  }));

/**
 * Object.keys returns strings, so the ids are turned back into numbers; a lookup with "21" finds
 * nothing. A channel without an entry, such as 100 or 4000, gives undefined. Whole-number keys
 * come in ascending order, so the map starts with channel 2 and not with 21, the first one
 * written.
 */
export const channelIcons = new Map(Object.keys(ICONS).map((id) => [Number(id), iconsOf(Number(id))]));
