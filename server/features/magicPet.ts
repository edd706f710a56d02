/*
 * Keeps a role's pet on the server: its level, stars, skills, illusions, refinings and circles,
 * all in one role part reached through `petOf`. A request that raises something checks what stands
 * in its way, takes the price if there is one, changes the part and passes its code through
 * `finish`, which tells the new attributes and the record before the answer leaves. The same part
 * feeds the attributes that strengthen the player and the look that others see. Limits of skills
 * aren't stored but worked out from level and stars by `taught`.
 */
import { getSkillPureIdById } from "../../src/modules/common/itemIds";
import { PetFazhenCfg } from "../../src/modules/config/IllusionCfg";
import { ItemMaterialCfg } from "../../src/modules/config/itemTables";
import { PetFeedCfg } from "../../src/modules/config/PetFeedCfg";
import { PetMagicShowCfg } from "../../src/modules/config/PetMagicShowCfg";
import { PetRefineCfg } from "../../src/modules/config/PetRefineCfg";
import { SkillCfg } from "../../src/modules/config/SkillCfg";
import { PetRankCfg } from "../../src/modules/config/StarRankCfg";
import { StoreCfg } from "../../src/modules/config/StoreCfg";
import { illusionRaised, illusionShown, raiseIllusion, showIllusion } from "../../src/modules/illusion/messages";
import * as messages from "../../src/modules/magicPet/messages";
import type { MessageId } from "../../src/net/message";
import type { AttrPair } from "../../src/utils/attr/attributes";
import { summed } from "../../src/utils/summed";
import { type Player, rolePart } from "../game/Player";
import { NO_INGOTS, REFUSED, TOO_POOR } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { looks } from "../scene/showRecord";
import { fightOf, strengthens, tellAttributes } from "./attributes";
import { countOf, spend } from "./bag";
import { isFunctionOpen } from "./functions";
import { growth } from "./player";
import { tellLooks } from "./scene";

type Amounts = readonly (readonly [itemId: number, count: number])[];
type Priced = { readonly cost: readonly number[] } | null | undefined;

const [FEEDING, ADVANCE, REFINING, CIRCLES] = [2, 44, 4, 122];
const STARS_OF_RANK = 10;

/**
 * Zero stars and empty records stand for a pet that has gained nothing yet; the requests that
 * raise something treat a missing key as level 0.
 */
const petOf = rolePart("magicPet", () => ({
  level: 1,
  experience: 0,
  star: 0,
  blessing: 0,
  /** Levels by classes, of both kinds of skills. */
  skills: {} as Record<number, number>,
  /** Stars, levels and levels by what they belong to. */
  illusions: {} as Record<number, number>,
  refines: {} as Record<number, number>,
  circles: {} as Record<number, number>,
  circle: 0,
  /** What it goes about in; 0 for the appearance of its first day. */
  shown: 0,
}));
type Pet = ReturnType<typeof petOf>;

const numbered = (values: Readonly<Record<number, number>>): [id: number, value: number][] =>
  Object.entries(values).map(([id, value]) => [Number(id), value]);

// ---- skills

/** What levels and stars have made possible so far: how far each skill can go. */
function taught(pet: Pet): Map<number, number> {
  const limits = new Map<number, number>();
  // A later row overwrites an earlier one of the same class, so the rows must rise by level for
  // the highest reached rank to win.
  for (const { level, skill } of PetFeedCfg.instance.cfgs) {
    const [id = 0, rank = 0] = skill;
    if (id > 0 && level <= pet.level) limits.set(getSkillPureIdById(id), rank);
  }
  // Skills of the star table get limit 1 as soon as their star is reached, whatever rank the row
  // names.
  for (const { star, skill } of PetRankCfg.instance.cfgs) {
    const [id = 0] = skill;
    if (id > 0 && star <= pet.star) limits.set(getSkillPureIdById(id), 1);
  }
  return limits;
}

/**
 * Class 1601 gives 16010001 at level 1 and also at level 0, so that a skill not learned yet can
 * still be shown.
 */
const skillAt = (skillClass: number, level: number): number => skillClass * 10_000 + Math.max(1, level);

function skillRecords(pet: Pet, classes: readonly number[]): messages.PetSkill[] {
  const limits = taught(pet);
  return classes.map((skillClass) => {
    const level = pet.skills[skillClass] ?? 0;
    return [skillAt(skillClass, level), level, Math.max(0, (limits.get(skillClass) ?? 0) - level)];
  });
}

const rankSkills = (): number[] => PetRankCfg.instance.skillIds.map(getSkillPureIdById);

// ---- what it gives

const skillAttrs = (pet: Pet, classes: readonly number[]): AttrPair[] =>
  classes.flatMap((skillClass) => {
    // Level 0 must be sorted out here, for `skillAt` would answer the id of level 1 and give its
    // attributes for nothing.
    const level = pet.skills[skillClass] ?? 0;
    return level > 0 ? [...(SkillCfg.instance.getCfgById(skillAt(skillClass, level))?.tipAttrs ?? [])] : [];
  });

const feedAttrs = (pet: Pet): AttrPair[] => [
  ...(PetFeedCfg.instance.getPetFeedCfgByLv(pet.level)?.attrs ?? []),
  ...skillAttrs(pet, PetFeedCfg.instance.skillIds),
];
const rankAttrs = (pet: Pet): AttrPair[] => [
  ...(PetRankCfg.instance.getPetRankCfgBySt(pet.star)?.attrs ?? []),
  ...skillAttrs(pet, rankSkills()),
];
const illusionAttrs = ({ illusions }: Pet): AttrPair[] =>
  numbered(illusions).flatMap(([id, star]) => PetMagicShowCfg.instance.getCfgByIdAndLv(id, star)?.attrs ?? []);
const refineAttrs = ({ refines }: Pet): AttrPair[] =>
  numbered(refines).flatMap(([kind, level]) => PetRefineCfg.instance.getCfgByTypeAndLv(kind, level)?.attrs ?? []);
const circleAttrs = ({ circles }: Pet): AttrPair[] =>
  numbered(circles).flatMap(([id, level]) => PetFazhenCfg.instance.getHuanhuaCfgByIdAndLev(id, level)?.attrs ?? []);

strengthens((player) => {
  if (!isFunctionOpen(player, FEEDING)) return [];
  const pet = petOf(player);
  return [feedAttrs, rankAttrs, illusionAttrs, refineAttrs, circleAttrs].flatMap((attrsOf) => attrsOf(pet));
});

// ---- how it looks

/** The appearances that its ranks have brought: the first one is there from the start, each other with a first star. */
const rankLooks = ({ star }: Pet): number[] =>
  PetRankCfg.instance.showIds.filter((_, rank) => rank === 0 || star > rank * STARS_OF_RANK);

/**
 * 0 falls back to the first look in the table, so a new pet needs no entry of its own.
 */
const shownOf = (pet: Pet): number => pet.shown || (PetRankCfg.instance.showIds[0] ?? 0);

/** Beside a role it walks in a smaller likeness. */
const WALKING = 600_000;
looks.push((player) => (isFunctionOpen(player, FEEDING) ? { pet: WALKING + shownOf(petOf(player)) } : {}));

// ---- what is told

function recordOf(player: Player): messages.PetRecord {
  const pet = petOf(player);
  const { level } = growth(player);
  const worth = (attrs: readonly AttrPair[]): [power: number, attrs: AttrPair[]] => [
    fightOf(attrs, level),
    summed(attrs),
  ];
  const [rankPower] = worth(rankAttrs(pet));
  return [
    [pet.level, pet.experience, skillRecords(pet, PetFeedCfg.instance.skillIds)],
    [pet.star, pet.blessing, 0, skillRecords(pet, rankSkills()), rankPower],
    [numbered(pet.illusions), ...worth(illusionAttrs(pet))],
    [numbered(pet.refines), ...worth(refineAttrs(pet))],
    [...worth(circleAttrs(pet)), numbered(pet.circles), pet.circle],
    shownOf(pet),
  ];
}

/** Is asked when the pet comes, too: from then on everybody sees it. */
answer(messages.askPet, (player) => {
  player.send(messages.petRecord, recordOf(player));
  tellLooks(player);
});

/** Tells what has changed before the answer: the client celebrates what it knows by then. */
function finish(player: Player, code: number): number {
  if (code === 0) {
    tellAttributes(player);
    player.send(messages.petRecord, recordOf(player));
  }
  return code;
}

// ---- what is asked

/** Pays a step; answers a code, 0 when it is done. */
function pay(player: Player, funcId: number, row: Priced, next: object | null | undefined): number {
  // A row without a complete cost and a missing next row both end in a refusal before anything is
  // spent; the missing next row is how the top level is noticed.
  const [itemId, count] = row?.cost ?? [];
  if (!itemId || !count || !next || !isFunctionOpen(player, funcId)) return REFUSED;
  return spend(player, [[itemId, count]]) ? 0 : TOO_POOR;
}

/** How many items fill what is missing, in whole presses and as far as the bag reaches. */
function portion(player: Player, [itemId = 0, press = 1, gain = 1]: readonly number[], missing: number): number {
  // With 100 missing, 10 gained by each item and presses of 5, two presses are wanted, which makes
  // 10 items; a bag of 7 holds only one whole press, so 5.
  const wanted = Math.ceil(missing / (gain * press));
  return Math.min(wanted, Math.floor(countOf(player, itemId) / press)) * press;
}

/** Feeds the pet until it rises or the bag is empty; what it has eaten too much counts for the next level. */
function feed(player: Player): number {
  const pet = petOf(player);
  const table = PetFeedCfg.instance;
  const row = table.getPetFeedCfgByLv(pet.level);
  if (!row || !table.getPetFeedCfgByLv(pet.level + 1) || !isFunctionOpen(player, FEEDING)) return REFUSED;
  const [itemId = 0, , gain = 0] = row.cost;
  const count = portion(player, row.cost, row.exp - pet.experience);
  if (count <= 0 || !spend(player, [[itemId, count]])) return TOO_POOR;
  pet.experience += count * gain;
  if (pet.experience >= row.exp) {
    // What is left over is less than one press gives, because `portion` stops at the first press
    // that fills the level. One request raises one level at most.
    pet.experience -= row.exp;
    pet.level++;
  }
  return 0;
}

/** What the shop asks for material; what it doesn't sell can't be paid. */
function priceOf(itemId: number, count: number): Amounts {
  const mallId = ItemMaterialCfg.instance.getItemCfgById(itemId)?.mallId ?? 0;
  const [currency, price] = StoreCfg.instance.getCfgByitemId(mallId)?.price ?? [];
  return currency && price ? [[currency, price * count]] : [[itemId, Number.MAX_SAFE_INTEGER]];
}

/** Blesses the pet until it gains a star or the bag is empty. Who lets it buy gets what a single press still lacks. */
function advance(player: Player, buysMissing: boolean): number {
  const pet = petOf(player);
  const table = PetRankCfg.instance;
  const row = table.getPetRankCfgBySt(pet.star);
  if (!row || pet.star >= table.maxStar || !isFunctionOpen(player, ADVANCE)) return REFUSED;
  const [itemId = 0, press = 1, gain = 0] = row.cost;
  let count = portion(player, row.cost, row.blessing - pet.blessing);
  if (count > 0) {
    if (!spend(player, [[itemId, count]])) return TOO_POOR;
  } else if (buysMissing) {
    const held = countOf(player, itemId);
    // With 2 held of a press of 5, the 2 are used up and 3 are bought, both in one call. The
    // bought ones never enter the bag, which is why `count` is then set to a full press.
    if (!spend(player, [[itemId, held], ...priceOf(itemId, press - held)])) return NO_INGOTS;
    count = press;
  } else return TOO_POOR;
  pet.blessing += count * gain;
  if (pet.blessing < row.blessing) return 0;
  pet.blessing -= row.blessing;
  // Stars 11, 21 and so on open a rank. Star 1 is left out, since the first look was there from
  // the beginning and nothing new would show.
  pet.star++;
  // A new rank shows itself.
  if (pet.star > STARS_OF_RANK && pet.star % STARS_OF_RANK === 1) wear(player, rankLooks(pet).at(-1) ?? 0);
  return 0;
}

function refine(player: Player, kind: number): number {
  const pet = petOf(player);
  const level = pet.refines[kind] ?? 0;
  const table = PetRefineCfg.instance;
  const row = table.getCfgByTypeAndLv(kind, level);
  // The row of the present level names the role level that the next step needs.
  if (!row || row.needLevel > growth(player).level) return REFUSED;
  const code = pay(player, REFINING, row, table.getCfgByTypeAndLv(kind, level + 1));
  if (code === 0) pet.refines[kind] = level + 1;
  return code;
}

function raiseSkill(player: Player, skillClass: number): number {
  const pet = petOf(player);
  const level = pet.skills[skillClass] ?? 0;
  // A class that nothing has taught yet has limit 0 and is refused here, so an unknown number from
  // the client never gets into the record.
  if (level >= (taught(pet).get(skillClass) ?? 0)) return REFUSED;
  pet.skills[skillClass] = level + 1;
  return 0;
}

/**
 * Callers make sure that the look is owned; here it is set and told at once.
 */
function wear(player: Player, showId: number): void {
  petOf(player).shown = showId;
  tellLooks(player);
}

/** Requests that are answered with nothing but a code. */
const plain = <T extends null | readonly number[]>(
  request: MessageId<T>,
  reply: MessageId<readonly [code: number]>,
  act: (player: Player, body: T) => number,
): void => answer(request, (player, body) => player.send(reply, [finish(player, act(player, body as T))]));

plain(messages.feed, messages.fed, feed);
plain(messages.advance, messages.advanced, (player, [buysMissing]) => advance(player, buysMissing === 1));
plain(messages.refine, messages.refined, (player, [kind]) => refine(player, kind));

answer(messages.raisePetSkill, (player, [skillClass]) => {
  // `finish` runs while the answer is being put together, so the record still goes out first. The
  // class is repeated for the client even on a refusal.
  player.send(messages.petSkillRaised, [finish(player, raiseSkill(player, skillClass)), skillClass]);
});

answer(messages.raiseCircle, (player, [skinId]) => {
  const { circles } = petOf(player);
  const level = circles[skinId] ?? 0;
  // The row of the present level holds the price and the next one must exist; a circle not owned
  // yet starts from the row of level 0.
  const [row, next] = [level, level + 1].map((at) => PetFazhenCfg.instance.getHuanhuaCfgByIdAndLev(skinId, at));
  const code = pay(player, CIRCLES, row, next);
  if (code === 0) circles[skinId] = level + 1;
  player.send(messages.circleRaised, [finish(player, code), skinId]);
});

answer(messages.showCircle, (player, [skinId]) => {
  const pet = petOf(player);
  const isOwned = !!pet.circles[skinId];
  // A refused request leaves the old circle, and the answer names it, so the client learns which
  // one still holds.
  if (isOwned) pet.circle = skinId;
  player.send(messages.circleShown, [isOwned ? 0 : REFUSED, pet.circle]);
});

answer(raiseIllusion, (player, [showId]) => {
  const { illusions } = petOf(player);
  const star = illusions[showId] ?? 0;
  const [row, next] = [star, star + 1].map((at) => PetMagicShowCfg.instance.getCfgByIdAndLv(showId, at));
  const code = pay(player, ADVANCE, row, next);
  if (code === 0) illusions[showId] = star + 1;
  player.send(illusionRaised, [finish(player, code)]);
});

answer(showIllusion, (player, [showId]) => {
  const pet = petOf(player);
  // Owned are illusions with at least one star and the looks that ranks have brought; the latter
  // follow from the stars and need no entry.
  const isOwned = !!pet.illusions[showId] || rankLooks(pet).includes(showId);
  if (isOwned) wear(player, showId);
  player.send(illusionShown, [isOwned ? 0 : REFUSED, shownOf(pet)]);
});

/** Everything about the pet has come to another point; a lesson of each kind waits, and a line of refining for his level. */
veteran((player) => {
  const pet = petOf(player);
  const isOpenTo = (kind: number, level: number): boolean =>
    (PetRefineCfg.instance.getCfgByTypeAndLv(kind, level)?.needLevel ?? Number.MAX_VALUE) <= growth(player).level;
  // Must come first: the skill limits and the looks below are worked out from this level and star.
  // 25 stars mean the third look, since 25 is over 20 but not over 30.
  Object.assign(pet, { level: 18, experience: 60, star: 25, blessing: 30 });
  for (const [skillClass, limit] of taught(pet)) pet.skills[skillClass] = limit;
  // Takes one level back after all were filled to their limits; ahead of that loop it would be
  // overwritten.
  for (const skillClass of [PetFeedCfg.instance.skillIds[0], rankSkills()[1]]) {
    if (skillClass) pet.skills[skillClass] = Math.max(0, (pet.skills[skillClass] ?? 1) - 1);
  }
  Object.assign(pet.refines, { 0: 12, 1: 5, 3: 0 });
  // Ends at the first row that asks for more than the role's level, or after the last row, where
  // the missing one counts as a level out of reach.
  while (isOpenTo(3, pet.refines[3] ?? 0)) pet.refines[3] = (pet.refines[3] ?? 0) + 1;
  // The number is the star and its position the entry in the tables: the second illusion and the
  // second circle get 5.
  for (const [place, star] of [3, 5, 1].entries()) {
    const [illusion, circle] = [
      PetMagicShowCfg.instance.getShowIds()[place],
      PetFazhenCfg.instance.getSkinsArr()[place]?.[0],
    ];
    if (illusion) pet.illusions[illusion] = star;
    if (circle) pet.circles[circle] = star;
  }
  pet.shown = rankLooks(pet).at(-1) ?? 0;
  pet.circle = PetFazhenCfg.instance.getSkinsArr()[1]?.[0] ?? 0;
});
