import { companyTablePage } from './companyTablePage';

export default companyTablePage({
  companies: 'index/corpByVeraroda.do',
  attributes: 'index/queryAttribute.do',
  filters: ['channelID', 'categoryID', 'provice'],
});
