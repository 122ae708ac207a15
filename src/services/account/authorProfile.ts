type Id = number | string;

/** How a self-media account appears, as `AUTHOR_CHANGED` tells it. */
export type AuthorProfile = { zelvoSignID: Id; avatar: string; nickname: string; introduction: string };

type Article = { zelvoSignID?: Id | null } & { [Field in 'avatar' | 'nickname' | 'introduction']?: string | null };

/** An article with its author, who may be the one that has changed. */
export const withAuthor = <Item extends Article>(article: Item, profile: AuthorProfile): Item =>
  String(article.zelvoSignID) === String(profile.zelvoSignID) ? { ...article, ...profile } : article;
