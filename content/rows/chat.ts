/*
 * Supplies the rows of the chat: faces, broadcasts, error texts and settings. Broadcast texts are
 * templates with places such as #0# and #1#, which name wraps in colour. Those with byPlayers are
 * posted by clients, the rest by the server, and channel lists where each one appears. Settings
 * kept per channel are plain arrays in which the position is the channel's number.
 */
import { faceId, faces, movingFaceId, movingFaces } from "../faces";
import { itemIcon } from "../pictures/items";
import { opens } from "../plan/opens";
import type { Content } from "../table";

/**
 * The whole argument is coloured, so a unit inside it, as in #0#级, takes the colour along with the
 * value.
 */
const name = (text: string): string => `<span style="color:#ffd592">${text}</span>`;
/**
 * These numbers are also positions in the arrays of blend 26005 and 26006. WORLD is 7, so its
 * pause between messages is the entry at index 7, 5 seconds, and GUILD at index 5 has 2. A new
 * channel needs an entry in both arrays.
 */
const [OWN, SYSTEM, GUILD, WORLD] = [3, 4, 5, 7];
/**
 * Third part of a broadcast's link, telling a call for help after a kill from one in a tomb.
 */
const [KILL, TOMB] = [1, 2];

/** What members hear of their guild. */
const guildNews = [
  [901811, `${name("#0#")}加入了帮会，大家欢迎！`],
  [901812, `${name("#0#")}离开了帮会`],
  [901813, `${name("#0#")}成为新任族长`],
  [901814, `众志成城，帮会升至${name("#0#级")}！`],
  [901815, `${name("#0#")}完成围猎，为帮会赢得${name("#1#点")}围猎值`],
] as const;

/**
 * Ids of faces come from their position, so inserting one in the middle would shift those after
 * it. Plain faces get brackets around the word here, the form also used in the ready phrases, such
 * as [困]; moving ones use their word as it stands. Broadcast 901790 is named by the scenes in
 * bosses.ts and has to keep its id and its two places. In blend 26008 function ids and texts
 * alternate, so entries are added or removed in pairs.
 */
export default {
  ...opens({ 113: {}, 114: {}, 514: {}, 24001: {} }),
  chat_expression: [
    ...faces.map(([word], i) => ({ id: faceId(i), type: 0, code: `[${word}]` })),
    ...movingFaces.map((word, i) => ({ id: movingFaceId(i), type: 1, code: word })),
  ],
  broadcast: [
    // ---- players' clients post these
    {
      broadcastId: 33,
      chat: "我的宝箱还差一臂之力，请各位同门前来协助！",
      channel: [OWN],
      byPlayers: 1,
    },
    {
      broadcastId: 532,
      chat: `我在${name("#0#号墓")}遇阻，求一位高手助战！`,
      link: ["前往助战", 0, TOMB],
      channel: [OWN, GUILD, WORLD],
      byPlayers: 1,
    },
    {
      broadcastId: 901790,
      chat: `我在${name("#0#")}遭${name("#1#")}毒手，请各位兄弟主持公道！`,
      link: ["前往相助", 0, KILL],
      channel: [GUILD],
      byPlayers: 1,
    },
    {
      broadcastId: 556,
      chat: `我赠予${name("#0#")}一次围猎机会，同讨粽子王！`,
      channel: [GUILD],
      byPlayers: 1,
    },
    // What is shown off stands behind it.
    { broadcastId: 901791, chat: `${name("#0#")}展示了`, channel: [WORLD], byPlayers: 1 },
    // ---- the server's own
    ...guildNews.map(([broadcastId, chat]) => ({ broadcastId, chat, channel: [GUILD] })),
    {
      broadcastId: 901793,
      content: `恭喜${name("#0#")}闯过第${name("#1#")}关，威名远扬！`,
      chat: `恭喜${name("#0#")}闯过第${name("#1#")}关，威名远扬！`,
      channel: [SYSTEM],
    },
  ],
  // They stand for systems on other players' cards, and are never held.
  item_material: [
    { id: 13260002, name: "锦鲤", icon: itemIcon("pearl"), quality: 6 },
    { id: 13250003, name: "战符", icon: itemIcon("talisman"), quality: 5 },
    { id: 13270004, name: "鬼玺神戒", icon: itemIcon("ring"), quality: 7 },
  ],
  erorr_code: [
    { code: 16201, text: "尚未开启该聊天功能" },
    { code: 16202, text: "发言过于频繁" },
    { code: 16203, text: "包含非法字符" },
    { code: 16204, text: "今日发送高级表情次数已达上限" },
    { code: 16205, text: "该频道中还没有可以交谈的人" },
    { code: 16206, text: "黑名单已达上限" },
  ],
  blend: [
    { id: 26001, note: "聊天开启：自由聊天需通过的倒斗关、快捷语句等级、表情等级", numbers: [5, 5, 12] },
    { id: 26002, note: "每日高级表情次数", numbers: [4] },
    { id: 26003, note: "高级表情不限次数的SVIP等级", numbers: [4] },
    { id: 26005, note: "各频道保留条数，按频道号；第四个也用于全部频道", numbers: [0, 0, 50, 50, 50, 50, 50, 50, 50] },
    { id: 26006, note: "各频道发言间隔秒数，按频道号", numbers: [0, 0, 10, 3, 0, 2, 1, 5, 0] },
    { id: 26007, note: "黑名单上限", numbers: [30] },
    {
      id: 26008,
      note: "系统提示：功能id与文字成对",
      texts: [
        "46",
        "闯关不顺时，强化装备、提升座驾都能让战力大涨。",
        "17",
        "强化装备所用的铜钱，挂机与日常都能攒下不少。",
        "45",
        "座驾进阶既添战力，又能日行千里。",
        "26",
        "转生之后可穿戴更好的装备，莫要错过。",
        "163",
        "灵宝镶入法盘，属性立增。灵宝塔中多有所得。",
        "386",
        "收集藏品可长久加成，闲时不妨去典藏馆看看。",
        "901756",
        "排行榜上有名者，各方豪杰皆敬三分。",
      ],
    },
    { id: 26009, note: "系统提示间隔毫秒", numbers: [300_000] },
    { id: 26010, note: "引导3902时发言只有自己可见的概率", numbers: [1] },
    { id: 26016, note: "仇人上限", numbers: [30] },
    {
      id: 900201,
      note: "一键发言。只可在末尾添加：聊天只传序号",
      texts: [
        "初来乍到，请各位前辈多多关照！",
        "这墓里的机关可真不少。",
        "有人一起下墓吗？",
        "刚摸到一件好东西！",
        "诸位，今晚首领见！",
        "恭喜恭喜，沾沾喜气！",
        "大佬带带我[花痴]",
        "今日手气不错[财迷]",
        "差一点就过关了[大哭]",
        "辛苦了，明日再战[困]",
      ],
    },
    {
      id: 900202,
      note: "情缘寄语",
      texts: [
        "山高水长，愿与君同行。",
        "墓道再黑，有你便有光。",
        "此生不问归期，只问与谁同归。",
        "万卷古书，不及你一笑。",
        "愿得一人心，白首不相离。",
      ],
    },
  ],
} satisfies Content;
