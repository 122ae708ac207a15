import { titleList } from './titleList';

/** The news of one category. */
export default titleList('news/queryNewsByCategory.do');
