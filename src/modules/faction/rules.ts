import { Post } from "./messages";

/** Where the clan meets its boss. */
export const CLAN_COPY = 2253;

// The global parameters by which the clan lives.

export const HELP_A_DAY = 36020;
/** Each [price, share of the attack, how often]. */
export const [COPPER_INSPIRES, INGOT_INSPIRES] = [36026, 36027] as const;
/** [item, count for a draw] */
export const WHEEL_COST = 36030;
export const BLESSING = 36032;
/** The ten cells of the wheel: [item, count, weight] each. */
export const WHEEL_CELLS = 36033;
/** The item that adds to the time in the clan's copy. */
export const COPY_TIME = 36035;
/** [item, count] for other boxes than those that were found. */
export const REFRESHING = 36042;
/** [item, minutes] by which a box opens earlier. */
export const SPEEDING_UP = 36043;
/** What founding a clan costs, and the SVIP level that it takes. */
export const FOUNDING = 36041;
/** Where a Chinese character counts twice. */
export const LONGEST_NAME = 36039;
export const LONGEST_NOTICE = 36040;
/** What each post may do, one bit for each right. */
export const RIGHTS = 36003;

/** What its leader can write. */
export const [NOTICE, NAME] = [1, 2] as const;

const CHINESE = /[\u4e00-\u9fa5]/;

export const weightedLength = (text: string): number =>
  [...text].reduce((sum, character) => sum + (CHINESE.test(character) ? 2 : 1), 0);

/** What is said of the posts, each right with the bit that stands for it. */
export const rights = [
  [0, "解散家族"],
  [1, "转移盟主"],
  [2, "修改公告"],
  [3, "修改名称"],
  [4, "任命职位"],
  [5, "踢出成员"],
  [6, "审批申请"],
  [7, "发布招募"],
] as const;
export type Right = (typeof rights)[number][0];

/** The order in which the posts stand side by side. */
export const postsInOrder: readonly number[] = [Post.leader, Post.viceLeader, Post.guardian, Post.member];
export const isGranted = (mask: number, right: Right): boolean => ((mask >> right) & 1) === 1;
/** Who belongs to no clan may do nothing in one. */
export const mayAs = (masks: readonly number[], post: number, right: Right): boolean =>
  isGranted(masks[postsInOrder.indexOf(post)] ?? 0, right);
export const ADMIT = 6;

/** A new post for a member, or his end in the clan. */
export type MemberAction = (typeof Post)[keyof typeof Post] | "dismiss";

const { member, leader, viceLeader, guardian } = Post;

/** What the holder of a post may do with members, by their own posts; the last list is for all others. */
const actions: Readonly<Record<number, Readonly<Record<number | "others", readonly MemberAction[]>>>> = {
  [leader]: {
    [viceLeader]: [guardian, member, leader, "dismiss"],
    [guardian]: [viceLeader, member, leader, "dismiss"],
    others: [viceLeader, guardian, leader, "dismiss"],
  },
  [viceLeader]: {
    [leader]: [],
    [viceLeader]: [],
    [guardian]: [member, "dismiss"],
    others: [guardian, "dismiss"],
  },
};

/** In the order of their buttons. */
export const actionsOf = (ownPost: number, post: number): readonly MemberAction[] =>
  actions[ownPost]?.[post] ?? actions[ownPost]?.others ?? [];
