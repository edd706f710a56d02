import type { Content } from "../table";
import { gate, level } from "./openings";

type OpenRow = NonNullable<Content["action_open"]>[number];

interface Line {
  readonly id: number;
  readonly name: string;
  readonly from?: ReturnType<typeof level> | ReturnType<typeof gate>;
  /** Days of the server. Without a last one it begins anew each Monday. */
  readonly days?: readonly [first: number, last?: number];
  /** 1 is Monday, 7 Sunday. */
  readonly weekdays?: readonly number[];
  readonly tabs?: readonly Line[];
  /** What the client is told beside its end, e.g. the item that it is about. */
  readonly extra?: readonly number[];
  /** Its rows in the tables by edition, where they have numbers of their own. */
  readonly templates?: readonly [number, number];
}

/** Something that runs for a while. Its tabs run with it, as far as nothing more is said of them. */
export interface Activity extends Line {
  readonly from: NonNullable<Line["from"]>;
  /** It comes in two editions: one for the first week of a server, one for later, with pictures of its own. */
  readonly editions?: true;
}

const ROSE = 18242205;

/**
 * What runs when: a week from Monday on, certain days of a server or of the week. What is there for good stands among
 * the openings. An activity is there from the day that its feature says `...activityRows({ 88000: {} })` among its rows.
 * One that is its own first tab names itself among its tabs.
 */
export const activities = [
  {
    id: 902200,
    name: "寻访盛会",
    from: level(18),
    tabs: [
      { id: 902201, name: "盛会任务" },
      { id: 902202, name: "翻牌寻宝" },
      { id: 902203, name: "盛会返利" },
      { id: 902204, name: "盛会礼包" },
      { id: 902205, name: "盛会排行" },
      { id: 902206, name: "盛会兑换" },
      { id: 902207, name: "跨服返利" },
    ],
  },
  {
    id: 88000,
    name: "鲜花传情",
    from: level(29),
    tabs: [
      { id: 88010, name: "收花榜", extra: [ROSE] },
      { id: 88040, name: "玫瑰商店" },
    ],
  },
  {
    id: 86000,
    name: "天下盛典",
    from: level(36),
    editions: true,
    tabs: [
      { id: 86110, name: "盛典排行", templates: [902221, 902222] },
      { id: 86240, name: "登录有礼" },
      { id: 86120, name: "盛典礼包" },
      { id: 86130, name: "盛典返利" },
      { id: 902225, name: "盛典通行证" },
      { id: 902228, name: "盛典兑换" },
      { id: 902229, name: "额外掉落" },
      {
        id: 902230,
        name: "充值",
        tabs: [
          { id: 86180, name: "每日充值" },
          { id: 902232, name: "累计消费" },
          { id: 902233, name: "单笔充值" },
          { id: 902234, name: "连续充值" },
          { id: 902235, name: "每日首充" },
          { id: 902236, name: "一元珍藏" },
        ],
      },
      {
        id: 902240,
        name: "玩法",
        tabs: [
          { id: 86003, name: "鉴宝" },
          { id: 86002, name: "许愿" },
          { id: 86004, name: "祈福" },
          { id: 86001, name: "翻牌" },
          { id: 902244, name: "试炼" },
        ],
      },
    ],
  },
  // The first days of a server. The sprints can still be looked at when they are over.
  {
    id: 125,
    name: "冲榜",
    from: level(13),
    tabs: [
      { id: 132, name: "伙伴冲榜" },
      { id: 133, name: "座驾冲榜" },
      { id: 134, name: "神武冲榜" },
      { id: 135, name: "背饰冲榜" },
      { id: 136, name: "天眼冲榜" },
      { id: 137, name: "纹身冲榜" },
      { id: 902401, name: "通灵冲榜" },
    ],
  },
  { id: 138, name: "冲榜", from: level(13), days: [1, 14] },
  {
    id: 902410,
    name: "开服活动",
    from: level(13),
    days: [1, 14],
    tabs: [
      { id: 902410, name: "冲榜排行" },
      { id: 902411, name: "冲阶奖励" },
      { id: 902412, name: "开服商店" },
      { id: 902413, name: "钻石礼包" },
      { id: 902414, name: "冲阶礼包" },
      { id: 902415, name: "开服投资" },
      { id: 27210, name: "开服特惠", from: level(22), days: [1, 7] },
      { id: 27220, name: "次日特惠", from: level(22), days: [1, 7] },
      { id: 27230, name: "超值直购", from: level(22), days: [1, 7] },
    ],
  },
  {
    id: 272,
    name: "全民狂欢",
    from: level(17),
    days: [1, 10],
    tabs: [
      { id: 27260, name: "登录任务" },
      { id: 27250, name: "欢乐骰子" },
      { id: 27270, name: "限时任务" },
    ],
  },
  {
    id: 902440,
    name: "寻访嘉年华",
    from: level(25),
    days: [2],
    tabs: [
      { id: 902440, name: "寻访礼包" },
      { id: 902441, name: "寻访任务" },
      { id: 902442, name: "寻宝五匣" },
      { id: 902443, name: "全服返利" },
      { id: 902444, name: "寻访排行" },
      { id: 244, name: "全民狂嗨", days: [3, 9] },
    ],
  },
  {
    id: 902460,
    name: "合服盛典",
    from: level(30),
    days: [25],
    tabs: [
      { id: 902474, name: "帮会挑战" },
      { id: 902461, name: "个人排名" },
      { id: 902462, name: "帮会排行" },
      { id: 902463, name: "累计充值" },
      { id: 902464, name: "单笔充值" },
      { id: 902465, name: "累计消费" },
      { id: 902466, name: "连续充值" },
      { id: 902467, name: "合服投资" },
      { id: 902468, name: "合服寻宝" },
      { id: 902473, name: "寻宝返利" },
      { id: 902469, name: "寻宝排行" },
      { id: 902470, name: "心愿转盘" },
      { id: 902472, name: "锦鲤礼包" },
    ],
  },
  // From then on the carnival comes in its later edition.
  { id: 902446, name: "寻访嘉年华", from: level(25), days: [15] },
  {
    id: 164,
    name: "积分冲榜",
    from: level(20),
    days: [15],
    tabs: [
      { id: 164, name: "积分排行" },
      { id: 168, name: "累计充值" },
      { id: 169, name: "单笔充值" },
      { id: 170, name: "每日消费" },
      { id: 171, name: "限时抢购" },
      { id: 172, name: "特惠礼包" },
    ],
  },
  { id: 5700, name: "每日金券", from: gate(8), days: [1, 14] },
  { id: 5701, name: "首登福利", from: gate(8), days: [1, 14] },
  { id: 5702, name: "金券称号", from: gate(8), days: [1, 14] },
  { id: 27240, name: "充值七日礼", from: gate(8), days: [1, 8] },
  { id: 410, name: "七日寻宝", from: level(16), days: [1, 7], tabs: [{ id: 410, name: "七日寻宝" }] },
  { id: 474, name: "半月寻宝", from: level(16), days: [8, 15], tabs: [{ id: 474, name: "半月寻宝" }] },
  { id: 195, name: "冲榜夺宝", from: level(31), tabs: [{ id: 195, name: "冲榜夺宝" }] },
  { id: 217, name: "九州夺宝", from: gate(55) },
  { id: 902521, name: "乾坤宝盘", from: gate(55) },
  { id: 902522, name: "天元宝盘", from: gate(55) },
  { id: 86299, name: "限时豪礼", from: gate(36) },
  { id: 86302, name: "纹身豪礼", from: gate(36) },
  { id: 86293, name: "背饰豪礼", from: gate(36) },
  { id: 86297, name: "通灵豪礼", from: gate(36) },
  { id: 86298, name: "神武豪礼", from: gate(36) },
  { id: 902112, name: "冲榜累充", from: level(23), days: [1, 7] },
  { id: 902113, name: "每日消费", from: level(23), days: [1, 7] },
  { id: 191, name: "登录豪礼", from: gate(14), days: [1, 7] },
  { id: 209, name: "消费赠礼", from: level(27), weekdays: [6, 7] },
  { id: 211, name: "登录豪礼", from: level(27), weekdays: [6, 7] },
  { id: 902213, name: "盛会预约", from: level(40) },
  {
    // Only for those who have reserved it.
    id: 902210,
    name: "充值盛会",
    from: level(40),
    tabs: [
      { id: 902211, name: "累计充值" },
      { id: 902212, name: "单笔充值" },
    ],
  },
  {
    id: 90070,
    name: "破魔试炼",
    from: level(60),
    tabs: [
      { id: 90070, name: "破魔试炼" },
      { id: 902021, name: "试炼排行" },
      { id: 902022, name: "试炼任务" },
    ],
  },
  {
    id: 902271,
    name: "佳节庆典",
    from: level(46),
    tabs: [
      { id: 902260, name: "灵宠庆典" },
      { id: 88292, name: "月桂商店", from: level(53) },
      { id: 902606, name: "江上神机" },
    ],
  },
] as const satisfies readonly Activity[];

type IdOf<L> = L extends { readonly id: infer Id }
  ? Id | (L extends { readonly tabs: readonly (infer T)[] } ? IdOf<T> : never)
  : never;
export type ActivityId = IdOf<(typeof activities)[number]>;

/** What a feature says of its activity: where its entry stands, and what kind of window shows it. */
type Entry = Omit<OpenRow, "id" | "openCond" | "group" | "isActivity">;

/** Rows that bring activities of the plan into the game. Features that also have `opens` join the two lists. */
export function activityRows(entries: { readonly [Id in ActivityId]?: Entry }) {
  const known: { readonly [id: number]: Entry | undefined } = entries;
  const rowsOf = ({ id, name, tabs = [] }: Line, depth: number): OpenRow[] => {
    const group = tabs.map((tab) => tab.id);
    const own = {
      name,
      isSub: depth > 1 ? 1 : 0,
      ...known[id],
      id,
      isActivity: 1,
      group: [...group.slice(0, 1), ...group],
    };
    return [
      ...(known[id] ? [own] : []),
      ...tabs.filter((tab) => tab.id !== id).flatMap((tab) => rowsOf(tab, depth + 1)),
    ];
  };
  return { action_open: activities.flatMap((activity) => rowsOf(activity, 0)) } satisfies Content;
}
