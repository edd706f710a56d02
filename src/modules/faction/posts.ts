import { Post } from "./messages";

/** What the posts are called where members are managed. */
export const postNames: Readonly<Record<number, string>> = {
  [Post.leader]: "盟主",
  [Post.viceLeader]: "副盟主",
  [Post.guardian]: "护法",
  [Post.member]: "成员",
};
