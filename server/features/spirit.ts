/*
 * Keeps the state of a role's spirit companion and turns it into attributes, messages and a look
 * for others. Claimed tasks are the key: until four are claimed, attrsOf gives nothing and mayUse
 * refuses. Ranks, skins, talents, souls, artefacts and formations then each add attributes, which
 * attrsOf sums for the role's strength and for the messages. Powers and talent points are worked
 * out from the record whenever they are told, not stored in it. The claim that completes the tasks
 * calls the onSpirit hooks before it tells the new state.
 */
import type { TalentEntry } from "../../src/modules/companion/messages";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { PsychicRefineCfg } from "../../src/modules/config/PsychicRefineCfg";
import { PsychicSkinCfg } from "../../src/modules/config/PsychicSkinCfg";
import { PsychicArtifactCfg, PsychicFormationCfg, PsychicTaskCfg } from "../../src/modules/config/psychicTables";
import { SkillCfg } from "../../src/modules/config/SkillCfg";
import { PsychicRankCfg } from "../../src/modules/config/StarRankCfg";
import type { SkinRecord } from "../../src/modules/ride/messages";
import * as messages from "../../src/modules/tongling/messages";
import type { AttrPair } from "../../src/utils/attr/attributes";
import { onCard } from "../game/card";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { eachPerson } from "../game/people";
import { NO_ROOM } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { fightOf, strengthens, tellAttributes } from "./attributes";
import { give, hasRoom } from "./bag";
import { type Fed, sumOf, timesOf } from "./companions";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { daysPlayed, growth } from "./player";
import * as skinGrowth from "./skinGrowth";
import {
  type Growing,
  type Growth,
  type OwnedSkin,
  ownedSkins,
  REFUSED,
  reachedSkill,
  refineRecords,
  sprout,
} from "./skinGrowth";

const [TASKS, RANKS, SKINS] = [315, 316, 317];
/**
 * Tasks are taken to have the ids 1 to 4. hasSpirit compares only the number of claims, so an id
 * must not enter the list twice.
 */
const TASK_COUNT = 4;
const [UNDER_WAY, CLAIMABLE, CLAIMED] = [0, 1, 2];
const POINTS_PER_STAR = 2;

export interface Artefact {
  /** The trial that waits, from 1. */
  tier: number;
  /**
   * Multiplies what the artefact gives; at 0 the trial may be won but nothing has been raised yet.
   */
  level: number;
}

/** The spirit companion of a role. */
export const spiritOf = rolePart("spiritCompanion", () => ({
  ...sprout(),
  claimed: [] as number[],
  /** Levels by slots. */
  talents: {} as Record<number, number>,
  /** By skins and slots: "6001_2". */
  souls: {} as Record<string, Fed>,
  artefacts: {} as Record<number, Artefact>,
  formations: {} as Record<number, number>,
}));
export type Spirit = ReturnType<typeof spiritOf>;

/**
 * A function and not a constant, because the tables would otherwise be read when the module is
 * imported, before a caller such as a test has loaded them.
 */
export const growthOf = (): Growth => ({
  rankFuncID: RANKS,
  skinFuncID: SKINS,
  maxStar: PsychicRankCfg.instance.maxStar,
  rankOf: (star) => PsychicRankCfg.instance.getRankCfgBySt(star),
  skins: PsychicSkinCfg.instance,
  refines: PsychicRefineCfg.instance,
});

/** It comes when all tasks are claimed. */
export const hasSpirit = (player: Player): boolean => spiritOf(player).claimed.length >= TASK_COUNT;
export const mayUse = (player: Player, funcId: number): boolean => hasSpirit(player) && isFunctionOpen(player, funcId);

/** What the companion looks like: the skin that it wears, or what its rank has made of it. */
export function spiritLook(player: Player): number {
  const { worn, star } = spiritOf(player);
  const { showIds, showStars } = PsychicRankCfg.instance;
  // A worn skin wins; 0 means none. Otherwise the last look whose star has been passed counts. If
  // showStars were 0, 10, 20, star 10 would still show the first look and star 11 the second.
  // Index 0 matches without a condition, so a low star has a look, too.
  return worn || (showIds.findLast((_, i) => i === 0 || (showStars[i] ?? 0) < star) ?? 0);
}

export const numbered = (values: Readonly<Record<number, number>>): [id: number, value: number][] =>
  Object.entries(values).map(([id, value]) => [Number(id), value]);
export const powerOf = (player: Player, attrs: readonly AttrPair[]): number => fightOf(attrs, growth(player).level);

// ---- what it gives

export const skillAttrs = (skillId = 0): readonly AttrPair[] => SkillCfg.instance.getCfgById(skillId)?.tipAttrs ?? [];
/**
 * The row of the present star replaces the earlier ones, while the skills of all rows up to it add
 * up.
 */
const rankAttrs = ({ star }: Growing): AttrPair[] => [
  ...(PsychicRankCfg.instance.getRankCfgBySt(star)?.attrs ?? []),
  ...PsychicRankCfg.instance.cfgs.flatMap((row) => (row.star <= star ? skillAttrs(row.skill[0]) : [])),
];
/**
 * Each level has a row of its own, so a higher level replaces the skill of the lower one instead
 * of adding to it.
 */
export const talentSkill = (slotId: number, level: number): readonly number[] =>
  DataCfg.getCfgByKeys("psychic_talent", slotId, level)?.skill ?? [];
const talentAttrs = ({ talents }: Spirit): AttrPair[] =>
  numbered(talents).flatMap(([slotId, level]) => skillAttrs(talentSkill(slotId, level)[0]));

export const soulRow = (crestId: number, slot: number) => DataCfg.getCfgByKeys("psychic_god_soul", crestId, slot);

/** The levels of an origin teach skills besides; a better one takes the place of the last. */
function soulAttrs(crestId: number, slot: number, level: number): AttrPair[] {
  // Takes the last matching row, so the rows of a slot have to stand in rising order of level.
  const learnt = DataCfg.rows("psychic_god_soul_skill").findLast(
    (row) => row.crestId === crestId && row.slot === slot && row.level <= level,
  );
  return [...timesOf(soulRow(crestId, slot)?.attrs ?? [], level), ...skillAttrs(learnt?.skill[0])];
}
const soulsOf = ({ souls }: Spirit): [crestId: number, slot: number, fed: Fed][] =>
  Object.entries(souls).map(([key, fed]) => {
    // The key "6001_2" becomes skin 6001 and slot 2.
    const [crestId = 0, slot = 0] = key.split("_").map(Number);
    return [crestId, slot, fed];
  });

const artefactAttrs = (id: number, level: number): AttrPair[] =>
  timesOf(PsychicArtifactCfg.instance.getCfg(id)?.attrs ?? [], level);

/** All that it gives its role. */
function attrsOf(player: Player): AttrPair[] {
  // Skins or souls may already be in the record, but they give nothing before the companion has
  // come.
  if (!hasSpirit(player)) return [];
  const own = spiritOf(player);
  return sumOf([
    rankAttrs(own),
    ...ownedSkins(own).map(([id, skin]) => skinGrowth.skinAttrs(growthOf(), id, skin)),
    talentAttrs(own),
    ...soulsOf(own).map(([crestId, slot, { level }]) => soulAttrs(crestId, slot, level)),
    ...Object.entries(own.artefacts).map(([id, { level }]) => artefactAttrs(Number(id), level)),
    ...numbered(own.formations).map(([id, level]) => PsychicFormationCfg.instance.getCfg(id, level)?.attrs ?? []),
  ]);
}
strengthens(attrsOf, "通灵");

// ---- what is told

export function skinRecord(player: Player, showId: number, skin: OwnedSkin): SkinRecord {
  return [showId, skin.star, powerOf(player, skinGrowth.skinAttrs(growthOf(), showId, skin)), refineRecords(skin)];
}

export const rankRecord = ({ star, blessing }: Growing) =>
  [star, blessing, reachedSkill(PsychicRankCfg.instance.cfgs, star)] as const;

function taskRecord(player: Player, id: number): messages.TaskRecord {
  // Progress stops at the need: 5 days played for a need of 3 are told as 3. An unknown id has a
  // need of 0 and so looks claimable, which is why claim() also asks for an award.
  const need = PsychicTaskCfg.instance.getById(id)?.condition[0] ?? 0;
  const progress = Math.min(need, daysPlayed(player).count);
  if (spiritOf(player).claimed.includes(id)) return [id, progress, CLAIMED];
  return [id, progress, progress >= need ? CLAIMABLE : UNDER_WAY];
}

export const artefactRecord = (player: Player, id: number, { tier, level }: Artefact): messages.ArtefactRecord => [
  id,
  tier,
  level,
  powerOf(player, artefactAttrs(id, level)),
];

/** Stars of skins bring points; what has been learnt has taken some. */
export function talentPoints({ talents, ...own }: Spirit): number {
  // Worked out anew each time, so a reset only has to empty the talents. Two stars earn 4 points;
  // levels that cost 1 and 2 leave 1.
  const earned = ownedSkins(own).reduce((sum, [, { star }]) => sum + star * POINTS_PER_STAR, 0);
  return earned - numbered(talents).reduce((sum, [slotId, level]) => sum + talentCost(slotId, level), 0);
}
/**
 * Adds up the price of each level from 1 to the present one, since a row holds the cost of its own
 * step alone.
 */
const talentCost = (slotId: number, level: number): number =>
  Array.from({ length: level }, (_, before) => DataCfg.getCfgByKeys("psychic_talent", slotId, before + 1)).reduce(
    (sum, row) => sum + (row?.costPoint ?? 0),
    0,
  );

/** Tells everything. Pages that are open begin anew then: after single steps their answers say enough. */
export function tellSpirit(player: Player): void {
  const own = spiritOf(player);
  const attrs = attrsOf(player);
  // The receiver reads these by position, so their order must stay.
  player.send(messages.psychicInfo, [
    rankRecord(own),
    ownedSkins(own).map(([id, skin]) => skinRecord(player, id, skin)),
    own.worn,
    powerOf(player, attrs),
    attrs,
    Array.from({ length: TASK_COUNT }, (_, before) => taskRecord(player, before + 1)),
    numbered(own.talents).map(([slotId, level]): TalentEntry => {
      const skill = talentSkill(slotId, level);
      return [slotId, level, powerOf(player, skillAttrs(skill[0])), skill];
    }),
    soulsOf(own).map(([crestId, slot, { level, count }]): messages.GodSoulEntry => {
      const given = soulAttrs(crestId, slot, level);
      return [crestId, slot, level, count, powerOf(player, given), given];
    }),
    talentPoints(own),
    Object.entries(own.artefacts).map(([id, artefact]) => artefactRecord(player, Number(id), artefact)),
    numbered(own.formations),
  ]);
}
answer(messages.askPsychic, tellSpirit);

/** Progress in days changes by itself only while there is no companion. */
keepsTold((player) => {
  if (!hasSpirit(player)) tellSpirit(player);
});

/** What has made the role stronger is told before the answer. Answers the code. */
export function finish(player: Player, code: number): number {
  // A refusal has changed nothing, so it passes through without any message.
  if (code !== 0) return code;
  tellAttributes(player);
  const attrs = attrsOf(player);
  player.send(messages.psychicPower, [powerOf(player, attrs), attrs]);
  return code;
}

// ---- what wakes it

/** Hears when a companion has come. */
export const onSpirit: ((player: Player) => void)[] = [];

function claim(player: Player, taskId: number): number {
  const { claimed } = spiritOf(player);
  const award = PsychicTaskCfg.instance.getById(taskId)?.award ?? [];
  const [, , state] = taskRecord(player, taskId);
  if (award.length === 0 || state !== CLAIMABLE || !isFunctionOpen(player, TASKS)) return REFUSED;
  // Checked before the claim is noted; otherwise a full bag would cost the role its award.
  if (!hasRoom(player, award)) return NO_ROOM;
  claimed.push(taskId);
  give(player, award, TOLD);
  // Becomes true with the fourth claim, and claimed tasks are refused from then on, so this does
  // not run again for them. The hooks come first so that the attributes and the state told
  // afterwards include what they add.
  if (hasSpirit(player)) {
    for (const hear of onSpirit) hear(player);
    tellAttributes(player);
    tellSpirit(player);
  }
  return 0;
}
answer(messages.claimTask, (player, [taskId]) => player.send(messages.taskClaimed, [claim(player, taskId), taskId]));

// ---- what others see

onCard(8, (person) => {
  const own = spiritOf(person);
  return hasSpirit(person) ? [spiritLook(person), own.star, ownedSkins(own).map(([id]) => id)] : null;
});

/**
 * A skin has several rows, one for each star; taking the row of star 0 names it once.
 */
const skinIds = (): number[] =>
  DataCfg.rows("psychic_skin").flatMap(({ showId, star }) => (star === 0 ? [showId] : []));
/**
 * Several records below share this one array, so it must not be changed in place. claim() refuses
 * these ids for them before it reaches its push.
 */
const TASK_IDS = Array.from({ length: TASK_COUNT }, (_, before) => before + 1);

/** His companion is a step before its next star. One skin is at its top, one wants to awake, one can be activated. */
veteran((player) => {
  const own = spiritOf(player);
  const [top = 0, middle = 0, waking = 0] = skinIds();
  const row = PsychicRankCfg.instance.getRankCfgBySt(19);
  Object.assign(own, { star: 19, blessing: (row?.blessing ?? 0) - (row?.items[2] ?? 0), worn: top, claimed: TASK_IDS });
  const refines = { 1: { level: 1, blessing: 12 }, 2: { level: 2, blessing: 35 }, 3: { level: 3, blessing: 100 } };
  own.skins[top] = { star: 10, refines };
  own.skins[middle] = { star: 3, refines: {} };
  own.skins[waking] = { star: 5, refines: { 1: { level: 1, blessing: 6 } } };
  // Stars of 10, 3 and 5 make 18 and so earn 36 points, from which these levels are paid.
  Object.assign(own.talents, { 1: 3, 2: 3, 3: 1, 4: 1 });
  // The index is the slot. The origin at 0 has level 2 and the lowest around it has 3, so it can
  // still be raised by one.
  const levels = [2, 3, 4, 3, 6, 3, 7, 5, 4];
  for (const [slot, level] of levels.entries()) own.souls[`${top}_${slot}`] = { level, count: slot % 3 };
  const artefact = (skinId: number): number => PsychicArtifactCfg.instance.getCfgByPsyhic(skinId)?.showId ?? 0;
  own.artefacts[artefact(top)] = { tier: 5, level: 3 };
  own.artefacts[artefact(middle)] = { tier: 3, level: 2 };
  // The claims were written directly, so the hooks that claim() would call have to be called here.
  for (const hear of onSpirit) hear(player);
});

/** The strongest have woken one, too. */
eachPerson((person, place) => {
  const ids = skinIds();
  if (place > 7) return;
  // Stars fall by 2 a place, down to 2 at place 7; a larger limit above would bring them to 0 and
  // below.
  Object.assign(spiritOf(person), { claimed: TASK_IDS, star: 16 - 2 * place, worn: ids[place % ids.length] });
  for (const id of ids.slice(0, 1 + (place % 3))) spiritOf(person).skins[id] = { star: 1, refines: {} };
  // Comes after the loop, so that the worn skin is owned even if the loop left it out, and has
  // star 2 even if the loop gave it 1.
  spiritOf(person).skins[ids[place % ids.length] ?? 0] = { star: 2, refines: {} };
});
