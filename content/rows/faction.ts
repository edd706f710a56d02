/*
 * Builds the tables of the clan: levels, skills, boss awards, treasure boxes, items, shop wares,
 * posts, settings and messages. Short lists are mapped to rows, while most costs and awards come
 * from clanBrings. The ids in clanItems tie the item rows, the shop and the settings together. The
 * boss is made once by copyMonster, and its rows go into the tables with the life replaced.
 */
import { CLAN_COPY } from "../../src/modules/faction/rules";
import { BOUND_INGOT, CLAN_CONTRIBUTION, INGOT, LADDER_HONOUR } from "../../src/modules/player/currencies";
import { clanBrings, clanItems } from "../clanBrings";
import { copyMonster } from "../copyMonster";
import { itemIcon } from "../pictures/items";
import { qualityOf } from "../plan/materials";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const OWN = 3;
const LEVELS = 10;
/**
 * Shared by the clan's own rows and the boss awards, so a level cannot exist in one table without
 * the other.
 */
const levels = Array.from({ length: LEVELS }, (_, i) => i + 1);

/**
 * BOXES and CLAN are the same number, so the speed-up card and the item for more time lead to the
 * same function.
 */
const [WHEEL_FUNCTION, BOXES, CLAN] = [161, 158, 158];

const items = [
  [clanItems.wheelToken, "福利令", "token", "可在家族福利转盘抽奖一次。", WHEEL_FUNCTION],
  [clanItems.copyTime, "诛仙符", "talisman", "焚化一道，今日诛仙时间增加5分钟。", CLAN],
  [clanItems.speedUpCard, "加速卡", "compass", "使正在开启的宝藏提前5分钟打开。", BOXES],
] as const;

/** [name, picture, attribute, what each level adds] */
const skills = [
  ["九门·破军", "gongji", 1, 60],
  ["九门·长生", "shengming", 2, 900],
  ["九门·铁壁", "fangyu", 3, 30],
  ["九门·穿云", "pofang", 4, 24],
  ["九门·明心", "mingzhong", 5, 20],
  ["九门·踏雪", "shanbi", 6, 20],
] as const;
/**
 * Level 0 gets a row as well, with attributes of 0, which makes 21 rows a skill. The id leaves two
 * digits for the level: skill 2 at level 20 is 220 and gives 18,000.
 */
const SKILL_LEVELS = 20;

/** The boss strikes like one of its level, but nobody brings it down. */
const boss = copyMonster(CLAN_COPY, 1, 5208, {
  name: "九门镇墓仙",
  isBoss: true,
  strength: 14,
  lines: ["九门子弟，也敢来扰我清修？"],
  scale: 1.3,
  cell: [0, 0],
});
/**
 * Stays below 2,147,483,647, the most a signed 32-bit number holds. The highest damage threshold,
 * at clan level 10, is 4,000,000 * 2.8 = 11,200,000, so all the steps can be reached long before
 * this life runs out.
 */
const DEATHLESS = 2_000_000_000;

/** What the honour of fights buys, [item, count, price, how many a day]. */
const wares = [
  [clanItems.wheelToken, 1, 40, 10],
  [clanItems.copyTime, 1, 60, 2],
  [clanItems.speedUpCard, 1, 30, 5],
  [31850001, 1, 120, 3],
  [10240001, 10, 80, 5],
  [20230001, 10, 60, 5],
  [10120001, 20, 50, 5],
] as const;
/**
 * A ware's shop id is 10,600 plus its position, so putting one in the middle of wares renumbers
 * those behind it.
 */
const [MALL, CHILD, DAILY] = [10, 6, 1];

/**
 * Two formulas grow with the clan's level. Damage thresholds rise by a fifth of the base for each
 * level, so level 6 asks double: 40,000 instead of 20,000 for the first step. The clan's exp is 0
 * at level 1, 500 at level 2 and 22,500 at level 10.
 */
export default {
  ...opens({ 158: { more: 2, uiName: "btn_jiumen.png" }, 160: {}, 161: {} }),
  faction_skill: skills.flatMap(([name, icon, attribute, step], i) =>
    Array.from({ length: SKILL_LEVELS + 1 }, (_, level) => ({
      id: 100 * (i + 1) + level,
      level,
      name,
      icon: `jiumen_${icon}`,
      cost: [CLAN_CONTRIBUTION, clanBrings.skillCosts(level)],
      attrs: [[attribute, step * level] as const],
    })),
  ),
  faction_boss_award: levels.map((lv) => ({
    lv,
    thresholds: [20_000, 100_000, 400_000, 1_500_000, 4_000_000].map((each) => each * (1 + (lv - 1) / 5)),
    awards: [1, 2, 3, 4, 5].map((step) => clanBrings.damage(lv, step)),
  })),
  faction_box: [50, 30, 15, 5].map((weight, i) => ({ quality: i + 1, weight, rewards: clanBrings.box(i + 1) })),
  item_material: items.map(([id, name, icon, desc, funcId]) => ({
    id,
    name,
    desc,
    funcId,
    icon: itemIcon(icon),
    quality: qualityOf(id),
    stack: 9999,
    getWays: [500],
  })),
  mall: wares.map(([itemId, count, price, daily], i) => ({
    id: 10_600 + i,
    itemId,
    count,
    type: MALL,
    child: CHILD,
    price: [LADDER_HONOUR, price],
    limit: [DAILY, daily],
  })),
  scene: [{ id: CLAN_COPY, name: "镇墓仙台", res: 1021, music: "scene_tomb", type: 182 }],
  monster: boss.monster.map((row) => ({ ...row, life: DEATHLESS })),
  monster_res: boss.monster_res,
  faction: levels.map((lv) => ({ lv, exp: 250 * lv * (lv - 1), mostMembers: 20 + 5 * lv })),
  ninedoor_position: [
    { posId: 1, posDesc: "九龙总督" },
    { posId: 2, posDesc: "副总督" },
    { posId: 3, posDesc: "门主" },
    { posId: 0, posDesc: "成员" },
  ],
  blend: [
    { id: 36003, note: "盟主、副盟主、护法、成员的权限，每位代表一项", numbers: [255, 240, 192, 0] },
    {
      id: 36004,
      note: "帮会图标",
      texts: ["icon_xm_long", "icon_xm_feng", "icon_xm_hu", "icon_xm_gui"],
    },
    { id: 36020, note: "每日协助宝藏次数", numbers: [5] },
    { id: 36026, note: "诛仙铜钱鼓舞：价格、攻击比例、次数", numbers: [50_000, 0.05, 5] },
    { id: 36027, note: "诛仙元宝鼓舞：价格、攻击比例、次数", numbers: [20, 0.05, 5] },
    { id: 36030, note: "福利转盘每次的花费", numbers: [clanItems.wheelToken, 1] },
    { id: 36032, note: "祝福奖励", numbers: [...clanBrings.blessing] },
    {
      id: 36033,
      note: "福利转盘的十格：道具、数量、权重",
      numbers: clanBrings.wheel.flatMap(([[id, count], weight]) => [id, count, weight]),
    },
    { id: 36035, note: "增加诛仙时间的道具", numbers: [clanItems.copyTime] },
    {
      id: 36036,
      note: "招募时随机说的话",
      texts: ["山高路远，何不结伴同行？", "缺一把好手，就等你了！", "同门相助，宝藏共享，来吧！"],
    },
    { id: 36038, note: "帮会默认的标语", texts: ["广纳贤才，共探古墓。"] },
    { id: 36039, note: "帮会名称的最大长度，中文算两个", numbers: [14] },
    { id: 36040, note: "公告的最大字数", numbers: [60] },
    { id: 36042, note: "刷新宝藏的花费", numbers: [BOUND_INGOT, 20] },
    { id: 36043, note: "加速卡，与提前的分钟数", numbers: [clanItems.speedUpCard, 5] },
    { id: 36041, note: "创建家族：道具、数量、SVIP等级", numbers: [INGOT, 500, 1] },
  ],
  broadcast: [
    {
      broadcastId: 901801,
      chat: "我挖到一份宝藏，请同门前来协助开启！",
      link: ["前往协助", 901849],
      channel: [OWN],
    },
    {
      broadcastId: 901802,
      chat: '<span style="color:#ffd592">#0#</span>广招同道，有意者速来！',
      link: ["申请加入", 159],
      channel: [OWN],
    },
  ],
  erorr_code: [
    { code: 42629, text: "只有盟主可以修改公告" },
    { code: 42630, text: "只有盟主可以修改名称" },
    { code: 43231, text: "刚刚发布过招募，请稍后再试" },
    { code: 43232, text: "该职位已满" },
  ],
} satisfies Content;
