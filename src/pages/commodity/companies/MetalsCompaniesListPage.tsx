import { companyTablePage } from './companyTablePage';

/** Companies of the trade in minor metals. */
export default companyTablePage({
  companies: 'index/corpByXjs.do',
  attributes: 'index/queryAttributeByXjs.do',
  filters: ['channelID', 'provice'],
});
