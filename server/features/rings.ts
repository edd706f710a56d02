/*
 * Keeps a player's ring: stars that rise by blessing, and looks with levels and refinements of
 * their own. It all lies in one role part, from which the attributes, the card and the message
 * tuples are worked out. Blessing, raising and refining check first, then spend, then change the
 * part, and end with tellAttributes because the attributes depend on it. The actions return a code
 * and send no answer themselves, which is left to the caller.
 */
import type { RowOf } from "../../content/table";
import { MarriageRingSkinCfg } from "../../src/modules/config/MarriageRingSkinCfg";
import { MarrigeRingRefineCfg } from "../../src/modules/config/marriageTables";
import { SkillCfg } from "../../src/modules/config/SkillCfg";
import { MarriageRingBlessCfg } from "../../src/modules/config/StarRankCfg";
import {
  Bless,
  type RingBless,
  type RingSkill,
  type RingSkin,
  type RingSkins,
} from "../../src/modules/marriage/messages";
import type { AttrPair } from "../../src/utils/attr/attributes";
import { onCard } from "../game/card";
import { type Player, rolePart } from "../game/Player";
import { eachPerson } from "../game/people";
import { REFUSED, TOO_POOR } from "../game/refusals";
import { veteran } from "../game/veteran";
import { fightOf, strengthens, tellAttributes } from "./attributes";
import { countOf, spend } from "./bag";
import { deed } from "./deeds";
import { isFunctionOpen } from "./functions";
import { growth } from "./player";

const RING = 401;
const LOOKS = 404;
const CLASS = 10_000;

/**
 * The blessing adds up over the levels and isn't lowered when one is reached, unlike the blessing
 * of the ring, which starts again after a star.
 */
interface Refined {
  level: number;
  blessing: number;
}
/**
 * Having an entry at all means owning the look; raiseLook creates it and brings it to level 1 in
 * the same call.
 */
interface Look {
  level: number;
  readonly refines: Record<number, Refined>;
}

/** The ring stays with its player, whatever becomes of the couple. */
const ring = rolePart("ring", () => ({ star: 0, blessing: 0, shown: 0, looks: {} as Record<number, Look> }));
export const BLESSING = "ringBless";
const blessed = deed(BLESSING);

const ownedLooks = (player: Player): [showId: number, look: Look][] =>
  Object.entries(ring(player).looks).map(([id, look]) => [Number(id), look]);

// ---- what it gives

/** The last skill that its stars have brought. */
function skillsAt(star: number): RingSkill[] {
  // Relies on rows in rising order of stars. Rows without a skill are passed over, so the stars
  // between two skills keep the earlier one.
  const id = MarriageRingBlessCfg.instance.cfgs.findLast((row) => row.star <= star && row.skill.length > 0)?.skill[0];
  // The remainder keeps the last four digits of the id: 1230005 gives 5.
  return id ? [[id, id % CLASS, 0]] : [];
}

const blessAttrs = (star: number): AttrPair[] => [
  ...(MarriageRingBlessCfg.instance.getRingBlessCfgBySt(star)?.attrs ?? []),
  ...skillsAt(star).flatMap(([id]) => SkillCfg.instance.getCfgById(id)?.tipAttrs ?? []),
];

const lookAttrs = (showId: number, { level, refines }: Look): AttrPair[] => [
  ...(MarriageRingSkinCfg.instance.getHuanhuaCfgByIdAndLev(showId, level)?.attrs ?? []),
  ...Object.entries(refines).flatMap(([kind, refined]) => {
    const attrs = MarrigeRingRefineCfg.instance.getCfgByTypeAndLv(showId, Number(kind), refined.level)?.attrs ?? [];
    // The table's values are for one point of blessing: 12 with a blessing of 32 gives 384.
    return attrs.map(([id, value]): AttrPair => [id, value * refined.blessing]);
  }),
];

/** Who has never blessed a ring has none. */
strengthens((player) => {
  const { star, blessing } = ring(player);
  return [
    ...(star > 0 || blessing > 0 ? blessAttrs(star) : []),
    ...ownedLooks(player).flatMap(([id, look]) => lookAttrs(id, look)),
  ];
}, "缘戒");

// ---- what is told

export function ringOf(player: Player): RingBless {
  const { star, blessing } = ring(player);
  return [null, blessing, star, skillsAt(star), fightOf(blessAttrs(star), growth(player).level)];
}

export const ringSkinsOf = (player: Player): RingSkins => [
  ring(player).shown,
  ownedLooks(player).map(([id, look]): RingSkin => {
    const refines = Object.entries(look.refines).map(
      ([kind, { level, blessing }]) => [Number(kind), level, blessing] as const,
    );
    return [id, look.level, fightOf(lookAttrs(id, look), growth(player).level), refines];
  }),
];

onCard(20, (person) => [null, ownedLooks(person).map(([id, { level }]) => [id, level])]);

// ---- what is asked; each answers with the code for the client

/** Once, or up to the next star and as far as the dew reaches. */
export function bless(player: Player, way: number): number {
  const own = ring(player);
  const ranks = MarriageRingBlessCfg.instance;
  const row = ranks.getRingBlessCfgBySt(own.star);
  // The zeros stand in for a missing row or item, and the next line refuses them; a gain of 0
  // would otherwise be divided by.
  const [itemId = 0, count = 0, gain = 0] = row?.items ?? [];
  if (!row || !isFunctionOpen(player, RING) || own.star >= ranks.maxStar || count <= 0 || gain <= 0) return REFUSED;
  // With 100 asked for, 60 there and a gain of 15, 40 are missing and that takes 3 uses.
  const wanted = way === Bless.toNextStar ? Math.max(1, Math.ceil((row.expValue - own.blessing) / gain)) : 1;
  // Partial uses don't count: 7 items at 2 a use are enough for 3.
  const uses = Math.min(wanted, Math.floor(countOf(player, itemId) / count));
  if (uses <= 0 || !spend(player, [[itemId, uses * count]])) return TOO_POOR;
  own.blessing += uses * gain;
  // The row must move along with the star, as each star has its own threshold. What is over
  // carries on: 60 and 45 make 105, so a threshold of 100 leaves 5 for the next star. One gain may
  // pass several stars.
  for (let next: RowOf<"marriage_ring_bless"> | undefined = row; next && own.blessing >= next.expValue; ) {
    // At the last star the rest of the blessing stays as it is.
    if (own.star >= ranks.maxStar) break;
    own.blessing -= next.expValue;
    next = ranks.getRingBlessCfgBySt(++own.star);
  }
  // Counts the uses and not the requests, so a run up to the next star counts as several.
  blessed(player, uses);
  tellAttributes(player);
  return 0;
}

export function raiseLook(player: Player, showId: number): number {
  const { looks } = ring(player);
  const skins = MarriageRingSkinCfg.instance;
  // A look that isn't owned counts as level 0, and the row of level 0 holds its price. Getting a
  // look and raising it thus go the same way.
  const level = looks[showId]?.level ?? 0;
  const [itemId, count] = skins.getHuanhuaCfgByIdAndLev(showId, level)?.items ?? [];
  const hasNext = skins.getHuanhuaCfgByIdAndLev(showId, level + 1) !== null;
  if (!itemId || !count || !hasNext || !isFunctionOpen(player, LOOKS)) return REFUSED;
  if (!spend(player, [[itemId, count]])) return TOO_POOR;
  // Created after the payment, since showLook takes the mere entry as proof of ownership.
  const look = (looks[showId] ??= { level: 0, refines: {} });
  look.level++;
  tellAttributes(player);
  return 0;
}

export function showLook(player: Player, showId: number): number {
  if (!ring(player).looks[showId]) return REFUSED;
  ring(player).shown = showId;
  return 0;
}

export const shownLook = (player: Player): number => ring(player).shown;

/** Takes as much as leads to the next level; there it ends, so that nobody spends more than he sees. */
export function refineLook(player: Player, kind: number, showId: number): number {
  const look = ring(player).looks[showId];
  const table = MarrigeRingRefineCfg.instance;
  // The fallback is a copy for reckoning; nothing is stored until the payment has gone through.
  const { level, blessing } = look?.refines[kind] ?? { level: 0, blessing: 0 };
  const [row, next] = [0, 1].map((step) => table.getCfgByTypeAndLv(showId, kind, level + step));
  const [itemId, count] = row?.items ?? [];
  // The level of the look itself has to keep up with the refinement, as the current row demands.
  const mayRefine = look && row && next && isFunctionOpen(player, LOOKS) && look.level >= row.ringLevel;
  if (!mayRefine || !itemId || !count) return REFUSED;
  // One use is one point. From 32 to 50 takes 18 uses, and 30 items at 2 each cut that to 15.
  const uses = Math.min(next.blessing - blessing, Math.floor(countOf(player, itemId) / count));
  if (uses <= 0 || !spend(player, [[itemId, uses * count]])) return TOO_POOR;
  const reached = blessing + uses;
  // The uses end at the threshold, so one call gains one level at most.
  look.refines[kind] = { level: reached >= next.blessing ? level + 1 : level, blessing: reached };
  tellAttributes(player);
  return 0;
}

/** A full star short of the third stage; looks at several levels, the best one refined. */
veteran((player) => {
  const own = ring(player);
  const [first, second, third] = MarriageRingSkinCfg.instance.getSkinCfgs().keys();
  // Set before the check below, so the stars are there even if the table has fewer than three
  // looks.
  Object.assign(own, { star: 19, blessing: 60 });
  if (!first || !second || !third) return;
  own.looks[first] = { level: 5, refines: { 1: { level: 1, blessing: 32 }, 2: { level: 0, blessing: 12 } } };
  own.looks[second] = { level: 2, refines: {} };
  own.looks[third] = { level: 1, refines: {} };
  own.shown = third;
});

/** Some of the strong wear a ring that is worth a look. */
eachPerson((person, place) => {
  const ids = [...MarriageRingSkinCfg.instance.getSkinCfgs().keys()];
  const showId = ids[place % ids.length];
  // With no looks in the table the remainder is NaN and showId undefined, which ends here too.
  if (!showId || place > 14) return;
  ring(person).looks[showId] = { level: 1 + (place % 3), refines: {} };
  ring(person).shown = showId;
});
