import { titleList } from './titleList';

/** All that an article recommends for further reading. */
export default titleList('news/queryArticleByCategory.do');
