/*
 * Turns one list of records into matching rows for the records, their skills, their fragments and
 * a help text. A record's position is its id and also scales its attributes and rewards, so the
 * order of the list is part of the data. The tables refer to each other by computed ids, which
 * must be derived the same way on both sides.
 */
import { ExteriorType } from "../../src/modules/config/exteriorTypes";
import { BOUND_INGOT, COPPER } from "../../src/modules/player/currencies";
import { itemIcon } from "../pictures/items";
import { opens } from "../plan/opens";
import type { Content } from "../table";
import appearances from "./appearances";

const [ATTACK, LIFE, DEFENCE, PIERCE] = [1, 2, 3, 4];
const REFINING_STONE = 10240001;
/**
 * Skill ids are (FIRST_CLASS + record) * CLASS + 1, so record 0 has 23200001 and record 1 has
 * 23210001. The record row and the skill row both compute it and must agree.
 */
const CLASS = 10_000;
const FIRST_CLASS = 2320;
const FIRST_FRAGMENT = 17640001;
const FROM_GATES = 1;

/** Each with its fragments, the gates behind which they lie, and what people tell of it. */
const records: readonly (readonly [
  name: string,
  fragments: readonly string[],
  gates: readonly number[],
  desc: string,
])[] = [
  ["山海卷", ["山经", "海经"], [20, 24], "记载天下奇山异兽的古卷，翻到最后一页，画的竟是翻书的人。"],
  ["洛书盘", ["龟甲残片", "洛水石"], [29, 33], "神龟负书出洛水，盘上四十五点星，推得尽吉凶，推不出归期。"],
  [
    "寻龙图",
    ["东脉", "西脉", "南脉", "北脉"],
    [36, 39, 42, 45],
    "四幅山脉合为一龙。画师说：龙头所向，是他回不去的家。",
  ],
  ["长生简", ["上简", "下简"], [49, 53], "求长生的帝王把它刻满了方子，背面却只写着一句：不如归去。"],
  [
    "青铜镜",
    ["镜面", "镜钮", "兽纹", "铭文"],
    [57, 61, 65, 69],
    "照得见千年前的人。若镜中人先眨了眼，请把它扣在桌上。",
  ],
  ["镇陵剑", ["剑身", "剑鞘"], [73, 77], "守陵人代代相传，剑从未出鞘，陵也从未失守。"],
  [
    "二十八宿灯",
    ["青龙七宿", "朱雀七宿", "白虎七宿", "玄武七宿"],
    [81, 85, 89, 93],
    "灯油取自鲛人，一盏一宿。二十八盏全亮时，墓顶便是夜空。",
  ],
  ["归墟舟", ["龙骨", "风帆"], [96, 100], "传说能渡归墟之水。船上刻着历任船主的名字，最后一行还空着。"],
];
/** It has no picture: the sword itself is there. */
const SWORD = 5;

/**
 * Number of fragments in all earlier records: 0, 2, 4, 8, 10, 14, 16, 20. Adding a fragment
 * anywhere but at the end shifts the item ids of those after it.
 */
const first = records.map((_, i) => records.slice(0, i).reduce((sum, [, fragments]) => sum + fragments.length, 0));
/**
 * Fragments are numbered without gaps across records: the first one of record 2 is 17640001 + 4 +
 * 0 = 17640005.
 */
const fragmentId = (record: number, place: number): number => FIRST_FRAGMENT + (first[record] ?? 0) + place;
/**
 * The last weapon listed among the appearances, or 0 if there is none; reordering that list can
 * change what the sword record shows.
 */
const sword = appearances.exterior.filter(({ type }) => type === ExteriorType.Weapon).at(-1)?.id ?? 0;

/**
 * Even fragment places give attack and life, odd ones life and defence, multiplied by id + 1: the
 * second fragment of record 2 gives 2700 life and 120 defence.
 */
export default {
  ...opens({ 123: {} }),
  shenqi: records.map(([name, fragments, tombs, desc], id) => ({
    id,
    name,
    desc,
    tombs,
    fragments: fragments.map((_, place) => fragmentId(id, place)),
    skill: (FIRST_CLASS + id) * CLASS + 1,
    attrs: fragments.map((_, place) =>
      place % 2 === 0 ? [ATTACK, 60 * (id + 1), LIFE, 900 * (id + 1)] : [LIFE, 900 * (id + 1), DEFENCE, 40 * (id + 1)],
    ),
    showId: id === SWORD ? sword : 0,
    book: id === SWORD ? 0 : id + 1,
    rewards: [
      [BOUND_INGOT, 60 * (id + 1)],
      [COPPER, 60_000 * (id + 1)],
      [REFINING_STONE, 3 * (id + 1)],
    ],
  })),
  skill: records.map(([name], id) => ({
    id: (FIRST_CLASS + id) * CLASS + 1,
    name,
    icon: "juanzhou",
    kind: 1,
    skillType: 1,
    des: `集齐碎片激活后，破防额外提升<span style='color:#2be45c'>${50 * (id + 1)}</span>`,
    tipAttrs: [[PIERCE, 50 * (id + 1)]],
  })),
  item_material: records.flatMap(([name, fragments], record) =>
    fragments.map((fragment, place) => ({
      id: fragmentId(record, place),
      name: `${name}·${fragment}`,
      desc: `${name}散落墓中的一部分，放入卷册可令其重归完整。`,
      stack: 1,
      icon: itemIcon((["scroll", "jade", "seal", "compass"] as const)[place] ?? "scroll"),
      quality: 4 + Math.floor(record / 4),
      getWays: [FROM_GATES],
    })),
  ),
  rule_help: [
    {
      id: 20083,
      title: "神器卷册",
      text: "1. 闯关可获得卷册碎片，每片所在的墓号已标明。<br/>2. 碎片全部放入后可激活卷册，永久提升属性。<br/>3. 卷册须依次激活，激活后可领取一次奖励。",
    },
  ],
} satisfies Content;
