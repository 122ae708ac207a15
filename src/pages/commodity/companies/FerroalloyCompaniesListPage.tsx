import { companyTablePage } from './companyTablePage';

/** Companies of the ferroalloy trade. */
export default companyTablePage({
  companies: 'index/corpByVeraroda.do',
  attributes: 'index/queryAttribute.do',
  filters: ['channelID', 'categoryID', 'provice'],
});
