/*
 * Builds the tables of the estate from short lists: output, furnaces, skills, animals and their
 * trips, decorations, the handbook, tasks and the events on its map. The lists are mapped to rows,
 * some on the way and some in the export, which also adds the scene, its people and the settings.
 * Tables refer to one another by computed ids: NPC plus a building's number is that building's
 * person, and tierOf links event rows to the raiders made for them. The costs of all upgrades are
 * also listed in decorating and studying and handed to materials, so they must follow the same
 * formulas as the rows.
 */
import { ExteriorType } from "../../src/modules/config/exteriorTypes";
import { BOUND_INGOT, COPPER, EXPERIENCE } from "../../src/modules/player/currencies";
import { gaining } from "../attributes";
import { copyMonster, copyMonsterId } from "../copyMonster";
import { estateBrings } from "../plan/economy";
import { type Material, materials } from "../plan/materials";
import { opens } from "../plan/opens";
import { scoreOf } from "../score";
import type { Content } from "../table";

/** The player's estate: what it grows and brews, who lives there, what makes it lucky, and what goes on. */

type Pair = readonly [id: number, value: number];

/**
 * Counts from 0 and includes last, so upTo(10) has eleven entries. Where level 0 has no row the
 * callers drop it with slice(1); lists of upgrade costs stop one level earlier.
 */
const upTo = (last: number): number[] => Array.from({ length: last + 1 }, (_, i) => i);
const [ATTACK, LIFE, DEFENCE, PIERCE, HIT, DODGE, CRIT, TOUGH] = [1, 2, 3, 4, 5, 6, 7, 8];
/**
 * Rounds each value by itself and leaves the attribute ids alone; the list passed in is not
 * changed, so the base lists can be scaled again for another level.
 */
const times = (attrs: readonly Pair[], factor: number): Pair[] =>
  attrs.map(([id, value]) => [id, Math.round(value * factor)]);
/**
 * Room for the ranks within a skill's id. Dividing by it leaves the rank as remainder: 17410003 is
 * rank 3 of skill 1741.
 */
const CLASS = 10_000;
const SECOND = 1000;
const MINUTE = 60 * SECOND;

/**
 * The same numbers serve as keys for opens and as the place a task points to. The type of leadsTo
 * further down repeats 116 as a literal, so it has to follow a change here.
 */
const [ESTATE, FENG_SHUI, HANDBOOK, TASKS] = [116, 901600, 901601, 901602];
const [RATIONS, HERBS] = [91830001, 91930001];
/** Buildings: two produce, three are furnaces; the sixth picture is that of the animals' house. */
const [STOVE, GARDEN, APOTHECARY, SMITHY, SOULS, KENNEL] = [0, 1, 2, 3, 4, 5];
const NPC = 5201;
/**
 * The first id after the furnaces, 5206. NPC + KENNEL would give the same number, so the kennel
 * cannot get a person of its own unless the finds move.
 */
const HERB_FIND = NPC + SOULS + 1;
const TREASURE_FIND = HERB_FIND + 1;

// ---- levels

const LEVELS = 10;
const STAGE_SECONDS = 60;
/**
 * Twelve hours in milliseconds, which is 720 turns of STAGE_SECONDS. It limits both the output of
 * the buildings and the time of the furnaces, and the help text states the 12 hours in words.
 */
const CAP_MS = 12 * 60 * MINUTE;
/** Kinds of tasks for the next level. */
const [TASKS_DONE, LUCK, HERBS_USED, RATIONS_USED] = [2, 3, 4, 5];

/**
 * The position is the level: the first entry belongs to level 1. These are texts and a picture and
 * unlock nothing by themselves; the levels stand again in furnaceLevels and animals and have to
 * agree with this order.
 */
const opened: readonly (readonly [name: string, purpose: string, building: number])[] = [
  ["仙府落成", "灶台生火，药圃播种", STOVE],
  ["炼器炉", "熔炼风水摆件所需的灵材", SMITHY],
  ["萌宠·药灵", "又一只灵兽愿为府中奔走", KENNEL],
  ["炼魂炉", "淬炼通灵所需的魂材", SOULS],
  ["萌宠·银角", "又一只灵兽愿为府中奔走", KENNEL],
  ["药圃扩建", "百草圃每秒多产一份药材", GARDEN],
  ["萌宠·小霸", "又一只灵兽愿为府中奔走", KENNEL],
  ["灶台翻新", "灶神锅每秒多产一份口粮", STOVE],
  ["丹房扩建", "制药台可炼更多丹药", APOTHECARY],
  ["洞天福地", "府中诸业皆臻化境", GARDEN],
];

/** By the level that has it done: daily tasks, feng shui, herbs and rations. */
const asked = [
  [2, 0, 1000, 600],
  [6, 0, 6000, 4000],
  [14, 60, 20_000, 12_000],
  [24, 150, 50_000, 30_000],
  [36, 280, 110_000, 60_000],
  [50, 450, 200_000, 110_000],
  [66, 700, 340_000, 180_000],
  [84, 1000, 540_000, 280_000],
  [104, 1400, 800_000, 420_000],
] as const;

/**
 * Gives [kind, aim, function] for what has to be done at a level before the next. Level 1 yields
 * 1000 herbs, 600 rations and 2 daily tasks; its luck of 0 is filtered out, since an aim of 0 is
 * no task.
 */
function tasksOf(level: number): number[][] {
  // The last level has no entry in asked, so it falls back to zeros and ends with an empty list.
  const [tasks, luck, herbs, rations] = asked[level - 1] ?? [0, 0, 0, 0];
  return [
    [HERBS_USED, herbs, ESTATE],
    [RATIONS_USED, rations, ESTATE],
    [TASKS_DONE, tasks, TASKS],
    [LUCK, luck, FENG_SHUI],
  ].filter(([, aim = 0]) => aim > 0);
}

// ---- materials

const [WOOD, JADE, IRON] = [17530001, 17530002, 17530003];
/** They lie in the handbook, not in the bag. */
const PAGES = [98530001, 98530002, 98530003, 98530004] as const;
/**
 * In the order of trips, which picks its item by position.
 */
const TRIP_ITEMS = [17530011, 17530012, 17530013, 17530014] as const;
const CHARM = 17540021;

// ---- furnaces

const [QI_PILL, POWER_PILL, IRON_PILL, STAMINA, REBIRTH] = [13740031, 13740032, 13740033, 18240002, 13240001];
const GEM = 31850001;
/** What the spirit companion eats. */
const [SPIRIT_JADE, SPIRIT_STONE, SOUL, ORIGIN] = [16740001, 16740011, 16740021, 16750022];
const FIRST_TOKEN = 16440001;

/** [item, herbs, chance, seconds, experience], in the order in which the furnace learns them. */
type Recipe = readonly [item: number, herbs: number, chance: number, seconds: number, exp: number];
/**
 * A furnace of level n knows the first n recipes of its list. The apothecary has eight levels but
 * five recipes, so from level 6 on it gains attributes but no further product.
 */
const recipes: Readonly<Record<number, readonly Recipe[]>> = {
  [APOTHECARY]: [
    [QI_PILL, 200, 80, 20, 10],
    [POWER_PILL, 240, 75, 25, 12],
    [IRON_PILL, 240, 75, 25, 12],
    [STAMINA, 800, 60, 40, 25],
    [REBIRTH, 1500, 50, 60, 40],
  ],
  [SMITHY]: [
    [WOOD, 300, 80, 30, 0],
    [JADE, 300, 80, 30, 0],
    [IRON, 300, 80, 30, 0],
  ],
  [SOULS]: [
    [SOUL, 500, 80, 40, 0],
    [ORIGIN, 1500, 60, 60, 0],
  ],
};
const MOST_SMELTS = 10;
/** The levels of the estate with which furnaces come and grow; the first one grows by what it brews. */
const furnaceLevels: Readonly<Record<number, readonly number[]>> = {
  [APOTHECARY]: [1, 1, 1, 1, 1, 1, 1, 1],
  [SMITHY]: [2, 3, 5],
  [SOULS]: [4, 7],
};
/**
 * Multiplied by the level of the apothecary; at level 8 it gives 240 and 3200. The other furnaces
 * give no attributes.
 */
const brewing: readonly Pair[] = [
  [ATTACK, 30],
  [LIFE, 400],
];

/**
 * One row for each level of each furnace. Only the apothecary asks for experience, 100 times the
 * square of its level, so 900 at level 3; its last level has 0 because nothing follows. The others
 * have 0 throughout and rise with estateLevel.
 */
const furnaces = [APOTHECARY, SMITHY, SOULS].flatMap((type) => {
  const levels = furnaceLevels[type] ?? [];
  // The fields of a recipe change places in products: experience moves to second, and the seconds
  // go last as milliseconds. The first recipe becomes [13740031, 10, 91930001, 200, 80, 10, 0,
  // 20000].
  return levels.map((estateLevel, i) => ({
    type,
    level: i + 1,
    exp: type === APOTHECARY && i + 1 < levels.length ? 100 * (i + 1) ** 2 : 0,
    npc: NPC + type,
    attrs: type === APOTHECARY ? times(brewing, i + 1) : [],
    products: (recipes[type] ?? [])
      .slice(0, i + 1)
      .map(([item, herbs, chance, seconds, exp]) => [
        item,
        exp,
        HERBS,
        herbs,
        chance,
        MOST_SMELTS,
        0,
        seconds * SECOND,
      ]),
    estateLevel,
  }));
});

// ---- skills

const FIRST_SKILL = 1741;
/**
 * The list at the end holds the estate level for rank 1, rank 2 and so on, so its length is also
 * the highest rank.
 */
const skills = [
  ["勤耕", "qingeng", LIFE, 1200, [2, 4, 6, 8, 10]],
  ["巧炼", "qiaolian", ATTACK, 90, [3, 5, 7, 9]],
  ["护院", "huyuan", DEFENCE, 45, [4, 6, 8, 10]],
  ["寻脉", "xunmai", PIERCE, 50, [5, 7, 9]],
] as const;

/**
 * The 1 put in front makes a rank 0, the skill before it is learnt. That row stays in skill, where
 * it shows the value of rank 1, but is left out of xianfu_skill. Rank 3 of the first skill needs
 * estate level 6, has id 17410003 and gives 3600.
 */
const lessons = skills.flatMap(([name, icon, attrId, value, levels], i) =>
  [1, ...levels].map((level, rank) => ({ name, icon, attrId, value, level, id: (FIRST_SKILL + i) * CLASS + rank })),
);

// ---- spirit animals

const animals = [
  ["团团", 1],
  ["药灵", 3],
  ["银角", 5],
  ["小霸", 7],
] as const;
/**
 * An animal's looks, icon and path are numbered from here by its position in animals, so a new
 * animal belongs at the end.
 */
const FIRST_ANIMAL = 7901;

/** Where they go, how long it takes (min), what the way costs and brings, and what may be found on it. */
const trips = [
  ["山", 2, 600, 3000, "山路难行，备一根登山杖", [[WOOD, 2], [SPIRIT_JADE, 2]], GEM, 5], // biome-ignore format: one a line
  ["川", 3, 1500, 8000, "溪谷水急，备一只竹筏", [[JADE, 2], [SPIRIT_STONE, 2]], GEM, 10], // biome-ignore format: one a line
  ["河", 4, 4000, 20_000, "大河夜航，备一盏河灯", [[IRON, 3], [SPIRIT_STONE + 1, 3]], SOUL, 15], // biome-ignore format: one a line
  ["海", 5, 10_000, 50_000, "沧海茫茫，备一卷海图", [[SPIRIT_STONE + 2, 4], [SPIRIT_JADE, 6]], FIRST_TOKEN, 25], // biome-ignore format: one a line
] as const;
const CHARM_PRICE = 20;

// ---- feng shui

const DECORATION_LEVELS = 10;
/**
 * Twelve decorations at level 10 give 2400 together, which is just enough for the last step of
 * 2300 in LUCK_LEVELS.
 */
const LUCK_OF_LEVEL = 20;
/** What a decoration does at a level. */
type Effect = readonly [kind: number, params: (level: number) => number[]];
/**
 * Effects of kind 0 name the building first and then a mode from 1 to 3, which tells how the
 * number after it counts.
 */
const perSecond = (building: number): Effect => [0, (level) => [building, 1, level]];
const percent = (building: number): Effect => [0, (level) => [building, 2, 2 * level]];
const lucky = (building: number): Effect => [0, (level) => [building, 3, level, 2]];
/**
 * Rounds up so that a small step already counts at level 1: with 0.3, levels 1 to 3 give 1, level
 * 4 gives 2 and level 10 gives 3.
 */
const rising = (kind: number, step: number): Effect => [kind, (level) => [Math.ceil(step * level)]];

/**
 * The tens of a slot are its tab and the units its place there. Each tab has four slots, a number
 * that decorating repeats.
 */
const decorations: readonly (readonly [slot: number, name: string, attrs: readonly Pair[], effect: Effect])[] = [
  [11, "长明石灯", [[ATTACK, 12], [HIT, 5]], perSecond(STOVE)], // biome-ignore format: one a line
  [12, "招财金蟾", [[LIFE, 160], [TOUGH, 5]], perSecond(GARDEN)], // biome-ignore format: one a line
  [13, "紫檀药柜", [[DEFENCE, 7], [LIFE, 120]], rising(1, 2)], // biome-ignore format: one a line
  [14, "八卦铜炉", [[ATTACK, 16], [CRIT, 5]], rising(2, 1)], // biome-ignore format: one a line
  [21, "青玉屏风", [[LIFE, 180], [DODGE, 5]], percent(STOVE)], // biome-ignore format: one a line
  [22, "锦鲤瓷缸", [[DEFENCE, 8], [TOUGH, 6]], percent(GARDEN)], // biome-ignore format: one a line
  [23, "仙鹤香炉", [[ATTACK, 14], [PIERCE, 7]], rising(3, 0.3)], // biome-ignore format: one a line
  [24, "云锦兽榻", [[LIFE, 220], [HIT, 6]], rising(4, 2)], // biome-ignore format: one a line
  [31, "摇钱宝树", [[ATTACK, 18], [CRIT, 6]], lucky(STOVE)], // biome-ignore format: one a line
  [32, "镇宅石狮", [[DEFENCE, 10], [LIFE, 200]], lucky(GARDEN)], // biome-ignore format: one a line
  [33, "山海屏画", [[PIERCE, 9], [DODGE, 7]], rising(5, 3)], // biome-ignore format: one a line
  [34, "聚灵水车", [[ATTACK, 20], [LIFE, 260]], rising(6, 0.2)], // biome-ignore format: one a line
];
/**
 * Tabs count from 0 while the tens of a slot count from 1: slot 23 lies in tab 1 and so costs
 * jade.
 */
const tabOf = (slot: number): number => Math.floor(slot / 10) - 1;
const woodOf = (slot: number): number => [WOOD, JADE, IRON][tabOf(slot)] ?? WOOD;
/**
 * The price of leaving a level, from 1 at level 0 to 10 at level 9, so 55 pieces for one
 * decoration.
 */
const piecesOf = (level: number): number => 1 + level;

/**
 * Level 0 has a row too, the decoration not yet placed: it carries the first price but no
 * attributes, power or luck. At the last level the price is 0. Slot 23 at level 4 has the id 2304.
 */
const decorationRows = decorations.flatMap(([slot, name, attrs, [effect, params]]) =>
  upTo(DECORATION_LEVELS).map((level) => ({
    id: slot * 100 + level,
    cost: [woodOf(slot), level < DECORATION_LEVELS ? piecesOf(level) : 0],
    effect,
    params: level > 0 ? params(level) : [],
    fengShui: LUCK_OF_LEVEL * level,
    power: level > 0 ? scoreOf(times(attrs, level)) : 0,
    name,
    icon: `baijian_${slot}`,
    attrs: level > 0 ? times(attrs, level) : [],
    picture: `jiaju_${slot}`,
    tab: tabOf(slot),
  })),
);
/** What the decorations of a tab cost, all of one level after the other. */
const decorating = upTo(DECORATION_LEVELS - 1).flatMap((level) => Array.from({ length: 4 }, () => piecesOf(level)));
/**
 * The position is the level and the value the luck needed to go beyond it; the final 0 stands for
 * no further level. The length also decides for how many levels raiders and events are made.
 */
const LUCK_LEVELS = [40, 120, 240, 400, 600, 850, 1150, 1500, 1900, 2300, 0];

// ---- handbook

const PAGE_LEVELS = 10;
/**
 * Rises at every second level: 1 at levels 0 and 1, 5 at levels 8 and 9. The callers multiply it
 * by quality - 2.
 */
const notesOf = (level: number): number => 1 + Math.floor(level / 2);
/** The four journeys on which beasts are met, from the woods to the lost city. */
const journeys: readonly (readonly (readonly [name: string, quality: number, story: string])[])[] = [
  [
    ["青丘狐", 3, "青丘之山有兽焉，其状如狐而九尾，其音如婴儿。"],
    ["讹兽", 3, "状如兔，人面能言，常欺人，言东而西。"],
    ["夫诸", 4, "状如白鹿而四角，见则其邑大水。"],
    ["天狗", 4, "状如狸而白首，其音如榴榴，可以御凶。"],
    ["孟极", 5, "状如豹而文题白身，善伏，其鸣自呼。"],
    ["白泽", 6, "通晓万物之情，能言鬼神之事，王者有德则至。"],
  ],
  [
    ["寓鸟", 3, "状如鼠而鸟翼，其音如羊，可以御兵。"],
    ["鲮鲤", 3, "披甲掘地，昼伏夜出，喜食蚁穴。"],
    ["肥遗", 4, "六足四翼之蛇，见则天下大旱。"],
    ["吞月蟾", 4, "伏于地脉深处，月圆则出，吐纳月华。"],
    ["鸱鸮", 5, "夜鸣于古墓之上，闻者知有宝气。"],
    ["地狼", 6, "掘地而得之，其状如犬，不食五谷。"],
  ],
  [
    ["旋龟", 3, "状如龟而鸟首虺尾，其音如判木，佩之不聋。"],
    ["化蛇", 3, "人面豺身，鸟翼蛇行，音如叱呼，见则大水。"],
    ["精卫", 4, "状如鸟，文首白喙赤足，衔木石以填沧海。"],
    ["蒲牢", 4, "龙生之子，好鸣，洪钟之上常铸其形。"],
    ["应龙", 5, "有翼之龙，以尾画地，江河乃成。"],
    ["鲲鹏雏", 6, "北冥有鱼，化而为鸟，其翼若垂天之云。"],
  ],
  [
    ["狻猊", 3, "形如狮，喜烟好坐，常立于香炉之上。"],
    ["食铁兽", 3, "黑白其身，舐食铜铁，性憨而力大。"],
    ["獬豸", 4, "能辨曲直，见人斗则触不直者。"],
    ["开明兽", 4, "身大类虎而九首，守昆仑之门。"],
    ["毕方", 5, "状如鹤，一足，见则其邑有讹火。"],
    ["麒麟", 6, "仁兽也，含仁怀义，音中钟吕。"],
  ],
];
/**
 * In the order of PAGES and of journeys, which share the position as the journey's type.
 */
const journeyNotes = ["山林残页", "地沟残页", "怒海残页", "古城残页"];
const known: readonly Pair[] = [
  [ATTACK, 8],
  [LIFE, 110],
  [DEFENCE, 4],
];

/**
 * Makes eleven rows for a beast, level 0 being the page not yet studied. studying repeats the
 * qualities 3, 3, 4, 4, 5, 6 of a journey by hand, so changing a beast's quality means changing it
 * there as well.
 */
const handbookRows = journeys.flatMap((beasts, type) =>
  beasts.flatMap(([name, quality, story], i) =>
    upTo(PAGE_LEVELS).map((level) => {
      // The fifth beast of the third journey is 305. All its levels share this id, so a row is
      // found by id and level together, unlike a decoration's.
      const id = (type + 1) * 100 + i + 1;
      // Quality 3 counts once and quality 6 four times; a quality of 2 would bring nothing and
      // cost nothing. Level 3 of quality 5 has the factor 9, so 72, 990 and 36.
      const attrs = level > 0 ? times(known, level * (quality - 2)) : [];
      return {
        id,
        name,
        level,
        type,
        quality,
        attrs,
        story,
        ground: `huaji_${type + 1}`,
        cost: [PAGES[type] ?? 0, level < PAGE_LEVELS ? notesOf(level) * (quality - 2) : 0],
        power: level > 0 ? scoreOf(attrs) : 0,
        beast: `yishou_${id}`,
      };
    }),
  ),
);
/** For a journey's beasts of the same level, the plain ones first. */
const studying = upTo(PAGE_LEVELS - 1).flatMap((level) =>
  [3, 3, 4, 4, 5, 6].map((quality) => notesOf(level) * (quality - 2)),
);

// ---- what there is to do

const tasks = [
  ["巡视仙府", "estateVisit", 1, 20, 0],
  ["收取府中产出", "estateHarvest", 2, 20, ESTATE],
  ["开炉炼制", "estateSmelt", 5, 20, ESTATE],
  ["派萌宠外出游历", "estateTrip", 2, 20, ESTATE],
  ["平息府中异事", "estateEvent", 1, 20, 0],
  ["击败墓中凶物", "kill", 60, 20, 46],
] as const;
/**
 * The six tasks above give 20 points each, 120 together, which is just what the last grade asks.
 * Taking points from one of them would leave that sum short.
 */
const GRADES = [20, 50, 80, 120];

// ---- what goes on there

const MAP = 2241;
const EVENT_MS = 5 * MINUTE;
/** How often something turns up in a turn: a raid, an herb, a theft, a chest. */
const WHEELS = 4;
/**
 * They place the events and also head the rows of map_path, so a new place has to be entered in
 * both.
 */
const [GATE_NODE, GARDEN_NODE, POND_NODE, HALL_NODE] = [1, 2, 3, 4];
const GATHER_MS = 3000;
/** Who breaks in, how many, and where; by ware. */
const raiders = [
  ["偷药硕鼠", 3001, 5, GARDEN_NODE],
  ["翻墙毛贼", 3003, 4, GATE_NODE],
  ["潜水墓蛇", 3002, 5, POND_NODE],
] as const;
const strengthAt = (luck: number): number => 28 + 4 * luck;
/**
 * Leaves 20 tiers to each ware, so luck has to stay below 20 or two raiders would share an id.
 * Ware 2 at luck 7 is tier 47.
 */
const tierOf = (luck: number, ware: number): number => ware * 20 + luck;
const luckLevels = LUCK_LEVELS.map((_, level) => level);

/**
 * Makes a raider for each luck level and ware, with strength from 28 to 68. scene_homestead points
 * to them for raids and thefts by the same tierOf, and a theft brings two fewer than a raid.
 */
const raids = luckLevels.flatMap((luck) =>
  raiders.map(([name, model], ware) =>
    copyMonster(MAP, tierOf(luck, ware), model, { name, strength: strengthAt(luck), isHard: true, toughness: 0.5 }),
  ),
);

// ---- rows

const eaten: readonly Material[] = [
  ...(
    [
      [WOOD, "灵枝木", "herb", "百年灵木的枝干，可雕庭院摆件。"],
      [JADE, "暖阳玉", "jade", "触手生温的玉料，可琢厅堂摆件。"],
      [IRON, "陨星铁", "ore", "天外坠落的奇铁，可铸镇宅重器。"],
    ] as const
  ).map(([id, name, icon, desc]) => ({ id, name, icon, desc, eatenBy: { [FENG_SHUI]: decorating } })),
  ...PAGES.map((id, type) => ({
    id,
    name: journeyNotes[type] ?? "",
    icon: "scroll" as const,
    desc: "记载异兽踪迹的残页，集齐可补全画纪。",
    eatenBy: { [HANDBOOK]: studying },
  })),
  ...(
    [
      [TRIP_ITEMS[0], "登山杖", "token"],
      [TRIP_ITEMS[1], "竹筏", "belt"],
      [TRIP_ITEMS[2], "河灯", "fireRune"],
      [TRIP_ITEMS[3], "海图", "manual"],
      [CHARM, "锦囊妙计", "bag"],
    ] as const
  ).map(([id, name, icon]) => ({
    id,
    name,
    icon,
    desc: "萌宠出门游历的行装。",
    leadsTo: ESTATE as 116,
    ware: null,
    getWays: [],
  })),
];

/**
 * Joins the rows of all raiders. Spreading the parts into the export one by one would keep just
 * the last one's, as they have the same keys.
 */
const merged = (parts: readonly Required<Pick<Content, "monster" | "monster_res">>[]) => ({
  monster: parts.flatMap(({ monster }) => monster),
  monster_res: parts.flatMap(({ monster_res }) => monster_res),
});

/**
 * Models run alongside the building numbers, 4021 to 4025; the two finds take the next ones.
 */
const building = (type: number, name: string) => ({
  id: NPC + type,
  model: 4021 + type,
  name,
  scale: 1,
  funcId: 21,
  distance: 0,
});
const find = (id: number, model: number, name: string) => ({
  id,
  model,
  name,
  scale: 1,
  funcId: 6,
  distance: 120,
  gatherMs: GATHER_MS,
});

/**
 * The spreads come first, so a key written out below replaces a spread one of the same name as a
 * whole.
 */
export default {
  ...opens({
    [ESTATE]: { more: 2, uiName: "btn_xianfu.png" },
    [TASKS]: {},
    [FENG_SHUI]: {},
    [HANDBOOK]: {},
  }),
  ...materials(eaten),
  ...merged(raids),
  xianfu: upTo(LEVELS)
    .slice(1)
    .flatMap((level) =>
      [STOVE, GARDEN].map((type) => {
        // Stove and garden both get a row at every level, with the same texts and tasks; they
        // differ in person and output. At level 3 a turn brings 180, which is 3 a second.
        const [name = "", purpose = "", shownBuilding = STOVE] = opened[level - 1] ?? [];
        return {
          level,
          building: type,
          shownBuilding,
          npc: NPC + type,
          opens: [`<span style='color:#2be45c'>${name}</span>`, purpose],
          tasks: tasksOf(level),
          output: [[type === STOVE ? RATIONS : HERBS, STAGE_SECONDS * level] as const],
        };
      }),
    ),
  xianfu_build: furnaces,
  xianfu_skill: lessons.filter(({ id }) => id % CLASS > 0).map(({ id, level }) => ({ level, skillId: id })),
  skill: lessons.map(({ id, name, icon, attrId, value }) => ({
    id,
    name,
    icon,
    kind: 1,
    skillType: 1,
    ...gaining([[attrId, value * Math.max(1, id % CLASS)]]),
  })),
  xianfu_animal: animals.map(([, level], i) => ({ id: i + 1, exterior: FIRST_ANIMAL + i, level })),
  exterior: animals.map(([name], i) => ({
    id: FIRST_ANIMAL + i,
    name,
    quality: 4,
    type: ExteriorType.Pet,
    icon: `${FIRST_ANIMAL + i}`,
    path: `animal/${FIRST_ANIMAL + i}`,
  })),
  xianfu_travel: trips.map(([name, minutes, rations, exp, hint, brings, found, price], i) => ({
    id: i + 1,
    name,
    exp,
    duration: minutes * MINUTE,
    cost: [RATIONS, rations],
    item: [TRIP_ITEMS[i] ?? 0, BOUND_INGOT, price],
    luckyItem: [CHARM, BOUND_INGOT, CHARM_PRICE],
    reward: [[COPPER, 20_000 * (i + 1)] as const, [EXPERIENCE, exp] as const, ...brings],
    finds: [[found, 1, 20 + 5 * i]],
    hints: [hint, "带上锦囊，好事成双"],
  })),
  xianfu_decorate: decorationRows,
  xianfu_fengshui: LUCK_LEVELS.map((need, level) => ({ level, need, flag: `qi_${Math.min(5, 1 + (level >> 1))}` })),
  xianfu_handbook: handbookRows,
  xianfu_task: tasks.map(([name, aim, count, points, funcId], i) => ({
    id: i + 1,
    name,
    aim,
    count,
    points,
    funcId,
    award: estateBrings.task(i + 1),
  })),
  scene_homestead: luckLevels.flatMap((level) =>
    upTo(WHEELS)
      .slice(1)
      .map((wheel) => ({
        level,
        wheel,
        duration: EVENT_MS,
        reward: estateBrings.event(level),
        raids: raiders.map(([, , count, node], ware) => [copyMonsterId(MAP, tierOf(level, ware)), count, 0, 0, node]),
        thefts: raiders.map(([, , count, node], ware) => [copyMonsterId(MAP, tierOf(level, ware)), count - 2, node]),
        herb: [HERB_FIND, 0, 0, 0, 0, GATHER_MS, GARDEN_NODE],
        treasure: [TREASURE_FIND, 0, 0, 0, 0, GATHER_MS, HALL_NODE],
      })),
  ),
  scene: [
    {
      id: MAP,
      name: "仙府",
      res: 1011,
      type: 15,
      music: "scene_valley",
      reviveMs: 5000,
      npcs: [
        [NPC + STOVE, [28, 42], 0],
        [NPC + GARDEN, [24, 31], 0],
        [NPC + APOTHECARY, [28, 36], 0],
        [NPC + SMITHY, [36, 36], 0],
        [NPC + SOULS, [36, 42], 0],
      ],
    },
  ],
  /** Animals stroll from yard to yard. */
  map_path: [
    {
      mapId: MAP,
      rows: [
        [GATE_NODE, GARDEN_NODE, POND_NODE, HALL_NODE],
        [GARDEN_NODE, GATE_NODE, HALL_NODE],
        [POND_NODE, GATE_NODE, HALL_NODE],
        [HALL_NODE, GARDEN_NODE, POND_NODE],
      ],
    },
  ],
  npc: [
    building(STOVE, "灶神锅"),
    building(GARDEN, "百草圃"),
    building(APOTHECARY, "炼丹炉"),
    building(SMITHY, "炼器炉"),
    building(SOULS, "炼魂炉"),
    find(HERB_FIND, 4026, "千年灵芝"),
    find(TREASURE_FIND, 4027, "显灵宝匣"),
  ],
  blend: [
    {
      id: 27001,
      note: "府中产出：建筑、一轮时长、上限（毫秒）",
      numbers: [STOVE, STAGE_SECONDS * SECOND, CAP_MS, GARDEN, STAGE_SECONDS * SECOND, CAP_MS],
    },
    { id: 27002, note: "炉鼎时长上限（毫秒）", numbers: [APOTHECARY, CAP_MS, SMITHY, CAP_MS, SOULS, CAP_MS] },
    { id: 27004, note: "炉鼎一轮时长（毫秒）", numbers: [MINUTE] },
    { id: 27005, note: "立即结束游历：每分钟的绑定元宝", numbers: [5] },
    { id: 27007, note: "每只萌宠每天的游历次数", numbers: [3] },
    {
      id: 27011,
      note: "府中活跃度档位：所需活跃度与奖励",
      texts: GRADES.map((need, i) => `[${[need, ...estateBrings.activity(i + 1).flat()].join("#")}]`),
    },
    { id: 27015, note: "立即完成炼制：每秒的绑定元宝", numbers: [1] },
  ],
  rule_help: [
    {
      id: 20044,
      title: "风水",
      text: "以灵材布置摆件，府邸风水值随之提升。<br/>每件摆件各有妙用，或增产出，或助炼制，或利游历。<br/>风水等级越高，府中异事的收获越丰厚。",
    },
    {
      id: 20045,
      title: "仙府",
      text: "灶神锅产口粮，百草圃产药材，最多积攒12小时。<br/>口粮供萌宠外出游历，药材供炉鼎开炉炼制。<br/>完成升级条件即可提升仙府等级，解锁更多建筑、萌宠与技能。<br/>府中不时有异事发生，前往仙府便可处置。",
    },
  ],
} satisfies Content;
