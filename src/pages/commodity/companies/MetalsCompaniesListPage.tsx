import { companyTablePage } from './companyTablePage';

export default companyTablePage({
  companies: 'index/corpByXjs.do',
  attributes: 'index/queryAttributeByXjs.do',
  filters: ['channelID', 'provice'],
});
