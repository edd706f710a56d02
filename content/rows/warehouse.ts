/*
 * Generates the levels of every collectible set: wardrobe suits, skins, companions and treasures.
 * Each source picks its members and their qualities, then calls levelsOf for the common part of
 * three levels and adds the condition that lists each member with the stars it needs. The wardrobe
 * alone also carries a group, an icon, jumps, a cost in patterns and a fighting score.
 */
import { ElevenWarehouseUtil, SetKind } from "../../src/modules/eleven_wareshouse/ElevenWarehouseUtil";
import { BOUND_INGOT, COPPER } from "../../src/modules/player/currencies";
import { companionSets, skinSets, suitIcon, suits, treasureSets } from "../appearanceSets";
import { children } from "../children";
import { collectibles } from "../collectibles";
import { partners, pets } from "../companions";
import { materials, qualityOf } from "../plan/materials";
import { opens } from "../plan/opens";
import { scoreOf } from "../score";
import { type SkinLook, skins } from "../skins";
import { spirits } from "../spirits";
import type { Content } from "../table";
import type { SetMember } from "../tables/eleven_warehouse";

type Row = NonNullable<Content["eleven_warehouse"]>[number];

const [ATTACK, LIFE, DEFENCE] = [1, 2, 3];
const PATTERN = 11840001;
/**
 * One for each level, taken by the same place as STARS, so the two lists must keep the same
 * length. PATTERNS follows the same rule.
 */
const REFINING_STONES = [11340001, 11340002, 11340003] as const;
/** The stars that the levels want of every member. */
const STARS = [1, 3, 5] as const;
const PATTERNS = [5, 10, 20] as const;

/** A level gives the more the better its members are. */
function attrsOf(qualities: readonly number[], level: number) {
  // A member's weight doubles with each quality: 3 counts 1, 4 counts 2, 5 counts 4. Qualities 4,
  // 5 and 5 at level 2 make 10 * 2 = 20, hence 240 attack, 3000 life and 120 defence.
  const worth = qualities.reduce((sum, quality) => sum + 2 ** (quality - 3), 0) * level;
  return [[ATTACK, 12 * worth] as const, [LIFE, 150 * worth] as const, [DEFENCE, 6 * worth] as const];
}

/** What all levels have in common, whatever the set is made of. */
const levelsOf = (id: number, conType: number, name: string, qualities: readonly number[]) =>
  STARS.map((star, before) => {
    const level = before + 1;
    // The key leaves two digits for the level: level 2 of set 10101 is 1010102. The target is the
    // number of qualities passed in, so it follows the members actually found.
    const row = {
      keyId: id * 100 + level,
      Id: id,
      conType,
      uiType: ElevenWarehouseUtil.find(({ kind }) => kind === conType)?.data_type ?? 0,
      groupname: name,
      text: `升星可升${level}阶`,
      targetNum: qualities.length,
      attr: attrsOf(qualities, level),
      awards: [
        [BOUND_INGOT, 50 * level],
        [COPPER, 20_000 * level],
        [REFINING_STONES[before] ?? 0, 10 * level],
      ] as const,
    };
    return { star, before, row };
  });

/** The functions by which the rows know clothes, weapons and backs, and those that lead to their skins. */
const OWNERS = [
  [174, 175],
  [29, 30],
  [32, 33],
] as const;

const qualitiesOf = (looks: readonly SkinLook[]): number[] => looks.map(({ group }) => group);

/**
 * The looks of a suit must come in the order of OWNERS, clothes, weapon, back, since they are
 * matched by place. Set ids count up from 10101 in the order of suits, so inserting a suit in the
 * middle renumbers those after it. The fighting value is the score of the level shared out over
 * the looks.
 */
const wardrobe = suits.flatMap(({ name, group, looks }, place) =>
  levelsOf(10_101 + place, SetKind.wardrobe, name, qualitiesOf(looks)).map(
    ({ star, before, row }): Row => ({
      ...row,
      group,
      icon: [suitIcon(place)],
      conditionParam: OWNERS.map(([owner], i): SetMember => [owner, [looks[i]?.id ?? 0, star]]),
      jump: OWNERS.map(([owner, skinsOfIt]) => [owner, skinsOfIt]),
      costitem: [[PATTERN, PATTERNS[before] ?? 0]],
      fighting: Math.round(scoreOf(row.attr) / looks.length),
    }),
  ),
);

const KINDS = { mount: SetKind.mount, skyeye: SetKind.skyEye, tattoo: SetKind.tattoo } as const;

const ofSkins = skinSets.flatMap(({ kind, id, name, places }) => {
  // The places are positions within the skins of that kind, not ids, so reordering those skins
  // changes what a set contains.
  const looks = skins[kind].filter((_, place) => (places as readonly number[]).includes(place));
  return levelsOf(id, KINDS[kind], name, qualitiesOf(looks)).map(
    ({ star, row }): Row => ({ ...row, conditionParam: looks.map((look): SetMember => [look.id, [star]]) }),
  );
});

const ofCompanions = companionSets.flatMap(({ kind, id, name, members }) => {
  // All four lists are searched by id, so an id must not occur in two of them. A member found in
  // none is dropped silently, and the set then asks for fewer.
  const chosen = [...partners, ...pets, ...spirits, ...children].filter((one) =>
    (members as readonly number[]).includes(one.id),
  );
  const qualities = chosen.map(({ quality }) => quality);
  return levelsOf(id, SetKind[kind], name, qualities).map(
    ({ star, row }): Row => ({ ...row, conditionParam: chosen.map((one): SetMember => [one.id, [star]]) }),
  );
});

const ofTreasures = treasureSets.flatMap(({ id, name, groups }) => {
  // Whole groups are taken, so adding a collectible to a group also enlarges the set and raises
  // its attributes.
  const ids = collectibles
    .filter(({ group }) => (groups as readonly number[]).includes(group))
    .map((piece) => piece.id);
  return levelsOf(id, SetKind.collectible, name, ids.map(qualityOf)).map(
    ({ star, row }): Row => ({ ...row, conditionParam: ids.map((piece): SetMember => [piece, [star]]) }),
  );
});

/**
 * Every suit needs all three amounts, and the list is put in ascending order: two suits give 5, 5,
 * 10, 10, 20, 20. The comparator is needed because a plain sort compares as text and would put 10
 * before 5.
 */
const supplies = materials([
  {
    id: PATTERN,
    name: "霓裳绣谱",
    icon: "scroll",
    desc: "记着整套衣饰搭配的绣谱，用于激活衣柜中的套装。",
    eatenBy: { 362: suits.flatMap(() => PATTERNS).sort((a, b) => a - b) },
  },
]);

export default {
  ...opens({
    360: { more: 2, uiName: "btn_diancang.png" },
    362: {},
    87310: {},
    87320: {},
    87210: {},
    87220: {},
    87510: {},
    87410: {},
    87420: {},
    87430: {},
  }),
  ...supplies,
  erorr_code: [
    { code: 44101, text: "尚未拥有，或星级不足" },
    { code: 44102, text: "尚未全部点亮" },
    { code: 44103, text: "没有可领取的奖励" },
  ],
  eleven_warehouse: [...wardrobe, ...ofSkins, ...ofCompanions, ...ofTreasures],
} satisfies Content;
