import { settings } from '@/settings';
import type { RouteName } from '@/base/navigationTypes';

/** The menu link keys that open each screen. Keys that need more than the menu entry are not here. */
const KEYS_OF_ROUTES: Partial<Record<RouteName, string[]>> = {
  BxgNewsListPage: [
    'duvavavtiaojiaBybxg', 'jiagebiaoBybxg', 'diquBybxg', 'shichangkuaixunBybxg',
    'touyanshujuBybxg', 'huizongByfbxg', 'duvavavtiaojiaByfbxg', 'diquByfbxg',
    'shichangkuaixunByfbxg', 'touyanshujuByfbxg', 'dujiahuoyuanByfbxg',
    'jiagebiaoBybianpingcai', 'diquBybianpingcai', 'shichangkuaixunBybianpingcai',
    'fenxiyuceBybianpingcai', 'jiagebiaoByluliao', 'diquByluliao', 'shichangkuaixunByluliao',
    'fenxiyuceByluliao', 'jiagebiaoBychangcai', 'diquBychangcai', 'shichangkuaixunBychangcai',
    'fenxiyuceBychangcai', 'duvavavzhishuByFYS', 'duvavavzhishuByXJS', 'jiagebiaoByXJS',
    'duvavavzhishuByJianCai', 'duvavavtiaojiaByfeizhi', 'jiagebiaoByfeizhi',
    'shichangkuaixunByfeizhi', 'fenxiyuceByfeizhi', 'duvavavzhishuByfeizhi',
    'touyanshujuByfeizhi', 'baozhuangByfeizhi', 'zaopingBysuliao', 'shihuaBysuliao',
    'shichangBysuliao', 'hangyeBysuliao', 'shujuBysuliao', 'xianhuoByfeisuliao',
    'hangyeByfeisuliao',
  ],
  CommonNewsListPage: [
    'jiagebiaoByYouSe', 'diquByYouSe', 'shichangkuaixunByYouSe', 'fenxiyuceByYouSe',
    'touyanshujuByYouSe', 'hangyeByYouSe', 'duvavavjidiByYouSe', 'pelkoByYouSe',
    'duvavavtiaojiaByGJS', 'jiagebiaoByGJS', 'shichangkuaixunByGJS', 'fenxiyuceByGJS',
    'yanpanByFYS', 'pelkoByFYS', 'tieguQuotation',
  ],
  GcTabModulePage: [
    'bianpingcaizhishuBybianpingcai', 'touyanshujuBybianpingcai',
    'bianpingcaitiaojiaBybianpingcai', 'bianpingcaijidiBybianpingcai', 'luliaozhishuByluliao',
    'touyanshujuByluliao', 'changcaizhishuBychangcai', 'touyanshujuBychangcai',
    'changcaitiaojiaBychangcai', 'changcaijidiBychangcai',
  ],
  OldSpotPage: [
    'duvavavtiaojiaByYouSe', 'diquByByGJS', 'duvavavtiaojiaByFYS', 'duvavavtiaojiaByJianCai',
    'diquByJianCai', 'duvavavtiaojiaByzhonghou', 'priceBysuliao', 'priceByfeisuliao',
  ],
  JcTabModulePage: [
    'fenxiyuceByDuvavav', 'guochankuang', 'luliaotiaojiaByluliao', 'luliaojidiByluliao',
    'fenxiyuceByJianCai', 'jianxiuByJianCai',
  ],
  VideoDetailPage: ['duvavavzhibo', 'fyszhibo', 'fbxgzhibo', 'thjzhibo', 'gangtiezhibo'],
  FysNewsListPage: [
    'fenxiyuceBybxg', 'jiagebiaoByfbxg', 'duvavavzhishuByYouSe', 'shichangkuaixunByJianCai',
    'shichangkuaixunByzhonghou',
  ],
  SteelYardPage: [
    'shichangkuaixunByFYS', 'fenxiyuceByFYS', 'duvavavjidiByJianCai', 'duvavavjidiByzhonghou',
    'jinkoushangBytiekuangshi',
  ],
  SteelResearchPage: ['touyanshujuByDuvavav', 'shujuBybxg', 'fenxiyuceByfbxg', 'duvavavjidiByFYS'],
  FysTabModulePage: [
    'diquByFYS', 'touyanshujuByFYS', 'touyanshujuByJianCai', 'touyanshujuByzhonghou',
  ],
  DudTabModulePage: [
    'duvavavtiaojiaByDUD', 'touyanshujuByDUD', 'duvavavtiaojiaByXJS', 'touyanshujuByXJS',
  ],
  FerroalloyPricePage: ['diquByDUD', 'duvavavzhishuByDUD', 'jiagebiaoByDUD', 'diquByXJS'],
  SteelAdjustPricePage: ['duvavavtiaojiaByDuvavav', 'jiagebiaoByJianCai', 'jiagebiaoByzhonghou'],
  SteelFactoryPricePage: ['jiagebiaoByDuvavav', 'priceByshengtie'],
  SteelYardPageNew: ['duvavavjidiByDuvavav', 'qichechaijieByDuvavav'],
  IndustryDataPage: ['chanyeshujuByDuvavav', 'chanyeshujubyfys'],
  ResourcesModulePage: ['shichangkuaixunByDUD', 'shichangkuaixunByXJS'],
  DudBizPage: ['duvavavshangji2ByDUD', 'duvavavshangjiByXJS'],
  ZhiAdjustPricePage: ['newsCategorySolr', 'dataStatistics'],
  IronProductPricePage: ['castIronSummary', 'castIronQuotation'],
  SteelResearchPage3: ['shujuBytiekuangshi', 'shujuBygangpi'],
  BrandPage: ['shebei'],
  ReferralsDataPages: ['tuijianshuju'],
  ReportModule: ['dailyPaperPage'],
  AnalysisModule: ['analysisPage'],
  SteelBulletinPage: ['shichangkuaixunByDuvavav'],
  SteelCityPage: ['diquByDuvavav'],
  SteelDataIndexPage: ['duvavavzhishuByDuvavav'],
  SteelScrapListPage: ['pelkoByDuvavav'],
  SteelScrapAlloyListPage: ['hejinduvavavByDuvavav'],
  LonghuPricePage: ['longhubangByDuvavav'],
  PriceSummaryPage: ['priceSummary'],
  BxgNewsSectionListPage: ['duvavavzhishuBybxg'],
  BxgEquipmentMakerPage: ['duvavavzhishuByfbxg'],
  BxgNewsListPage2: ['newsCategorySolrTitle'],
  FysPurchasePricePage: ['jiagebiaoByFYS'],
  LonghuPage: ['longhulist'],
  FysCityPage: ['factoryYardByFys'],
  SteelYardTabPage: ['quoteDataByFys'],
  FyszySpotPage: ['zhuliucaigouByFYSZY'],
  FyszyNewsPage: ['ziyuanByFYSZY'],
  FerroalloyCompaniesListPage: ['fenxiyuceByDUD'],
  MetalsCompaniesListPage: ['fenxiyuceByXJS'],
  IronNewsListPage: ['tiekuangshiByShop'],
  FeizhiAdjustPricePage: ['jiagebiaoByFeizhi'],
  SteelResearchPage2: ['diquByJianCai1'],
  PaperSubsidyPage: ['paperSubsidy'],
  IronFactoryPricePage: ['duvavavjidiBytegang'],
  TxtNewsListPage: ['jiagebiaoBytiekuangshi'],
  IronFuturesPage: ['qihuoBytiekuangshi'],
  MeiJiaoDataPage: ['newsAd'],
  wayCatalysisListPage: [
    `${settings.contentHost}/mobile/ad/sanyuancuihua/index_20220923.jpg?topBar=true`,
  ],
};

/** The route that a menu link key opens with the menu entry as its data. */
export const LinkRouteMap: Readonly<Record<string, RouteName>> = Object.fromEntries(
  Object.entries(KEYS_OF_ROUTES).flatMap(([route, keys]) =>
    keys.map((key) => [key, route as RouteName]),
  ),
);
