/*
 * Runs the rules that partners and pets share: stars, positions, equipment and talents.
 * `serveCompanions` is called once for a kind, with the messages and tables of that kind and, in
 * `own`, what sets it apart; it registers the answers and returns functions for the caller's own
 * messages. The role part stores just levels, counts and who stands where, while attributes and
 * power are worked out from the tables whenever they are needed. Requests check first, then pay,
 * then change the part and call `tellAttributes`, so a refused one costs nothing.
 */
import { getItemSubTypeById, getItemTypeById } from "../../src/modules/common/itemIds";
import { getItemQualityById } from "../../src/modules/common/items";
import type { CompanionKind } from "../../src/modules/companion/CompanionKind";
import type {
  EquipEntry,
  MemberHead,
  PositionEntry,
  SuitEntry,
  TalentEntry,
} from "../../src/modules/companion/messages";
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { type MemberStar, POSITIONS, type PositionLevel } from "../../src/modules/config/CompanionCfg";
import { SkillCfg } from "../../src/modules/config/SkillCfg";
import type { PowerPart } from "../../src/modules/rankingList/powerParts";
import type { AttrPair } from "../../src/utils/attr/attributes";
import { summed } from "../../src/utils/summed";
import { type Player, rolePart } from "../game/Player";
import { REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { fightOf, strengthens, tellAttributes } from "./attributes";
import { countOf, give, spend } from "./bag";
import { mark } from "./deeds";
import { isFunctionOpen } from "./functions";
import { growth } from "./player";
import { amountOf } from "./purse";

const SILENT = 0;
const MATERIAL = 1;
const TALENT_POINTS_PER_STAR = 2;
/** How often a payment counts twice. */
const LUCK = 0.1;
/**
 * The fewest slots that make a suit, even if a member's table lists fewer.
 */
const PLAIN_SLOTS = 3;

/**
 * How far something fed has come. The owner keeps the object, and `feed` changes it in place.
 */
export interface Fed {
  level: number;
  /** Items paid toward the next level. */
  count: number;
}

/**
 * What is stored for a role. A member is owned as soon as it has an entry in `stars`.
 */
export interface Companions {
  /** By type. */
  readonly positions: Record<number, { level: number; exp: number; member: number }>;
  /** By members. */
  readonly stars: Record<number, number>;
  /** By members and slots: "4101_2". */
  readonly equips: Record<string, Fed>;
  /**
   * By talent slots. A reset deletes entries instead of setting them to 0.
   */
  readonly talents: Record<number, number>;
}

/** What only partners or only pets have. */
interface Own<M extends MemberHead> {
  /** The whole record, for which the beginning is known. */
  record(player: Player, head: readonly [id: number, star: number, power: number, attrs: AttrPair[]]): M;
  /** Whether anything may be asked at all. */
  isReady?(player: Player): boolean;
  /**
   * Also names the deed that reports the highest position.
   */
  readonly power: PowerPart;
  /** What strengthens besides. */
  attrs(player: Player): AttrPair[];
  /** What a star brings besides; the first one is the activation. */
  risen?(player: Player, id: number, star: number): void;
}

export const sumOf = (lists: readonly (readonly AttrPair[])[]): AttrPair[] => summed(lists.flat());
export const timesOf = (attrs: readonly AttrPair[], factor: number): AttrPair[] =>
  attrs.map(([id, value]) => [id, value * factor]);
export const skillAttrs = (skillId: number): readonly AttrPair[] =>
  SkillCfg.instance.getCfgById(skillId)?.tipAttrs ?? [];

/**
 * Pays what the bag has toward the next level of something that is fed piece by piece. Answers whether it has taken
 * anything.
 */
export function feed(player: Player, fed: Fed, itemId: number, needed: number, top: number): boolean {
  // No more than the level still lacks. With 8 in the bag and 5 needed, one call takes 5 and
  // raises the level; the next takes the other 3, which then wait in `count`.
  const count = Math.min(countOf(player, itemId), needed - fed.count);
  // The payment is tried last, so at the top level or with an empty bag nothing is taken.
  if (fed.level >= top || count <= 0 || !spend(player, [[itemId, count]])) return false;
  fed.count += count;
  // The count can go back to 0 because a payment never exceeds what was missing. One call raises
  // one level at most.
  if (fed.count >= needed) Object.assign(fed, { level: fed.level + 1, count: 0 });
  return true;
}

/** Keeps partners or pets of every role and answers what is asked of them; `own` adds what the others don't have. */
export function serveCompanions<M extends MemberHead>(name: string, kind: CompanionKind<M>, own: Own<M>) {
  const { messages } = kind;
  // Asked for at each use, since the tables may be loaded after a kind has been set up.
  const cfg = () => kind.cfg.instance;
  const part = rolePart(
    name,
    (): Companions => ({
      positions: Object.fromEntries(POSITIONS.map((type) => [type, { level: 1, exp: 0, member: 0 }])),
      stars: {},
      equips: {},
      talents: {},
    }),
  );
  // A kind without `isReady` counts as ready.
  const mayUse = (player: Player, funcId: number): boolean =>
    isFunctionOpen(player, funcId) && (own.isReady?.(player) ?? true);

  // ---- what they give

  function memberAttrs(player: Player, id: number): AttrPair[] {
    const star = part(player).stars[id] ?? 0;
    // A skill counts from the star given beside it; the others stay out until the member gets
    // there.
    const skills = cfg()
      .getSkillList(id)
      .filter(([, from]) => from <= star);
    return sumOf([cfg().getSkinAttr(cfg().getStarCfg(id, star), star), ...skills.map(([skill]) => skillAttrs(skill))]);
  }

  // The list alternates between ids and levels, and a missing last level is 1: [501, 3, 502]
  // becomes [[501, 3], [502, 1]].
  const skillsOf = ({ skills }: PositionLevel): [skillId: number, level: number][] =>
    skills.flatMap((id, i): [number, number][] => (i % 2 === 0 ? [[id, skills[i + 1] ?? 1]] : []));

  /** A position counts while somebody stands there, who counts once more then. */
  function positionAttrs(player: Player, type: number): AttrPair[] {
    const { level, member } = positionOf(player, type);
    const row = cfg().getLevelCfg(type, level);
    if (!row || member === 0) return [];
    // The member's star and skills are repeated here, but not its equipment or suit.
    return sumOf([row.attrs, ...skillsOf(row).map(([skill]) => skillAttrs(skill)), memberAttrs(player, member)]);
  }

  function equipEntry(player: Player, id: number, slot: number): EquipEntry | null {
    const row = cfg().getEquipCfg(id, slot);
    const fed = part(player).equips[`${id}_${slot}`];
    // A slot that was never fed has no entry, and neither has one without a row.
    if (!row || !fed) return null;
    // The plain attributes grow with the level, while the others come once, from level 1 on. At
    // level 3 a value of 50 gives 150.
    const attr = timesOf(row.attrs, fed.level);
    const actAttr = fed.level > 0 ? row.actAttrs : [];
    return [id, slot, fed.level, fed.count, fightOf([...attr, ...actAttr], growth(player).level), attr, actAttr];
  }

  const equipsOf = (player: Player, id: number): EquipEntry[] =>
    cfg()
      .getEquipCfgs(id)
      .map(({ slot }) => equipEntry(player, id, slot))
      .filter((entry) => entry !== null);

  /** All slots of a member together give as much again as the first one does at their lowest star. */
  function suitOf(player: Player, id: number): SuitEntry | null {
    const equips = equipsOf(player, id);
    // Slots at levels 4, 2 and 3 make a suit of star 2, which gives twice the attributes of slot
    // 1. Without any equipment this is Infinity, which the length check below keeps out.
    const star = Math.min(...equips.map(([, , level]) => level));
    const isWhole = equips.length >= Math.max(PLAIN_SLOTS, cfg().getEquipCfgs(id).length) && star > 0;
    if (!isWhole) return null;
    const attr = timesOf(cfg().getEquipCfg(id, 1)?.attrs ?? [], star);
    return [id, star, attr, [], fightOf(attr, growth(player).level)];
  }

  const ownedBy = (player: Player): number[] => Object.keys(part(player).stars).map(Number);
  // Just the first skill of a talent level counts; 0 stands for none.
  const talentSkill = (slotId: number, level: number): number => cfg().getTalentCfg(slotId, level)?.skill[0] ?? 0;
  const learnt = (player: Player): [slotId: number, level: number][] =>
    Object.entries(part(player).talents).map(([slotId, level]) => [Number(slotId), level]);

  // Registers everything that strengthens the player through this kind. Members count whether they
  // stand somewhere or not; those at a position are added again by `positionAttrs`.
  strengthens(
    (player) =>
      ownedBy(player)
        .flatMap((id) => [
          ...memberAttrs(player, id),
          ...equipsOf(player, id).flatMap(([, , , , , attr, actAttr]) => [...attr, ...actAttr]),
          ...(suitOf(player, id)?.[2] ?? []),
        ])
        .concat(
          POSITIONS.flatMap((type) => positionAttrs(player, type)),
          learnt(player).flatMap(([slotId, level]) => skillAttrs(talentSkill(slotId, level))),
          own.attrs(player),
        ),
    own.power,
  );

  // Vacant positions count with their level too. This callback and the one above use `positionOf`,
  // a const set further down, so they mustn't be run before the set-up has passed it.
  mark(`rank of ${own.power}`, (player) => Math.max(...POSITIONS.map((type) => positionOf(player, type).level)));

  // ---- what is told

  const positionOf = (player: Player, type: number) =>
    (part(player).positions[type] ??= { level: 1, exp: 0, member: 0 });

  answer(messages.askPositions, (player) => {
    const positions = POSITIONS.map((type): PositionEntry => {
      const { level, exp, member } = positionOf(player, type);
      const attrs = positionAttrs(player, type);
      const row = cfg().getLevelCfg(type, level);
      return [type, level, null, exp, member, fightOf(attrs, growth(player).level), row ? skillsOf(row) : [], attrs];
    });
    player.send(messages.positions, [positions]);
  });

  // Builds the records without sending them. The beginning is the same for both kinds, and
  // `own.record` completes it.
  const members = (player: Player): M[] =>
    ownedBy(player).map((id) => {
      const attrs = memberAttrs(player, id);
      return own.record(player, [id, part(player).stars[id] ?? 0, fightOf(attrs, growth(player).level), attrs]);
    });

  answer(messages.askEquips, (player) => {
    const owned = ownedBy(player);
    const suits = owned.map((id) => suitOf(player, id)).filter((suit) => suit !== null);
    player.send(messages.equips, [owned.flatMap((id) => equipsOf(player, id)), suits]);
  });

  // Tells the points left along with the talents, which is why a new star sends this as well.
  const tellTalents = (player: Player): void =>
    player.send(messages.talents, [
      learnt(player).map(([slotId, level]): TalentEntry => {
        const skill = talentSkill(slotId, level);
        return [slotId, level, fightOf(skillAttrs(skill), growth(player).level), [skill]];
      }),
      kind.points.map((point) => [point, amountOf(player, point)] as const),
    ]);
  answer(messages.askTalents, tellTalents);

  // ---- stars

  /** Gives a member its next star, without asking for anything. */
  function giveStar(player: Player, id: number): number {
    // An unowned member counts as star 0, so its first star is the activation. `tellAttributes` is
    // left to the caller.
    const { stars } = part(player);
    const star = (stars[id] ?? 0) + 1;
    // Groups count from 1: group 2 earns the second kind of point. A member without a group, or
    // with an unknown one, earns the first.
    const point = kind.points[(cfg().getCfgByOccId(id)?.groupType ?? 1) - 1] ?? kind.points[0];
    // Stored before `own.risen` is called, so that it finds the new star in place.
    stars[id] = star;
    own.risen?.(player, id, star);
    give(player, [[point, TALENT_POINTS_PER_STAR]], SILENT);
    tellTalents(player);
    return star;
  }

  /** The ticked pieces: of the right kind, and as many of each quality as the star asks for. */
  function payAwakening(player: Player, { awake }: MemberStar, ticked: readonly number[]): boolean {
    const isFit = ticked.every((id) => getItemTypeById(id) === MATERIAL && getItemSubTypeById(id) === kind.materials);
    const isEnough = awake.every(([quality, count]) => {
      return ticked.filter((id) => getItemQualityById(id) === quality).length === count;
    });
    // The total keeps out pieces of a quality that isn't asked for. If two of quality 4 are
    // needed, two of them and one of quality 5 pass the check above but fail here, as 3 isn't 2.
    const needed = awake.reduce((sum, [, count]) => sum + count, 0);
    // Paying comes last, after the whole choice has been found to fit. A piece ticked twice is
    // also charged twice.
    return (
      isFit &&
      isEnough &&
      ticked.length === needed &&
      spend(
        player,
        ticked.map((id) => [id, 1]),
      )
    );
  }

  function raiseStar(player: Player, id: number, ticked: readonly number[]): number {
    const star = (part(player).stars[id] ?? 0) + 1;
    const row = cfg().getStarCfg(id, star);
    // No row means that there is no such star. The activation and the later stars open with
    // different functions.
    if (!row || !mayUse(player, star === 1 ? kind.funcId : kind.functions.stars)) return REFUSED;
    const [itemId = 0, count = 0] = row.actItem;
    // A star with a fixed item ignores what was ticked; the others are paid with the ticked
    // pieces. A choice that doesn't fit is answered like an empty bag.
    const isPaid = itemId > 0 ? spend(player, [[itemId, count]]) : payAwakening(player, row, ticked);
    if (!isPaid) return TOO_FEW;
    giveStar(player, id);
    tellAttributes(player);
    return 0;
  }

  answer(messages.raiseStar, (player, [id, ticked]) => {
    const code = raiseStar(player, id, ticked ?? []);
    // The star is read afterwards, so a refusal reports the one the member still has.
    player.send(messages.starRaised, [code, id, part(player).stars[id] ?? 0]);
  });

  // ---- positions

  function raisePosition(player: Player, type: number, isAll: boolean): readonly [code: number, gains: number[]] {
    // Checked before `positionOf`, which would otherwise create an entry for an unknown type.
    if (!POSITIONS.some((known) => known === type)) return [REFUSED, []];
    const at = positionOf(player, type);
    const row = cfg().getLevelCfg(type, at.level);
    // The last level has no row after it and can't be raised.
    const isFit = row && cfg().getLevelCfg(type, at.level + 1) && at.member > 0 && mayUse(player, kind.funcId);
    if (!isFit) return [REFUSED, []];
    // If the item doesn't say how much experience it brings, one payment fills the level.
    const [itemId = 0, count = 0, exp = row.nextNeedExp] = row.items;
    const costs = itemId > 0 ? [[itemId, count] as const, ...row.speItems] : row.speItems;
    const gains: number[] = [];
    // Experience carried over may already be enough for the level, but at least one payment is
    // still asked for.
    while (at.exp < row.nextNeedExp || gains.length === 0) {
      // When the bag runs dry, what has been paid so far stays and counts.
      if (costs.length === 0 || !spend(player, costs)) break;
      const isLucky = Math.random() < LUCK;
      // A lucky payment is listed as two gains: [10, 10] and not [20].
      gains.push(...(isLucky ? [exp, exp] : [exp]));
      at.exp += isLucky ? 2 * exp : exp;
      if (!isAll) break;
    }
    if (gains.length === 0) return [TOO_FEW, []];
    // One request raises one level at most, and the surplus is kept. At 25 of 30 a lucky payment
    // of 10 makes 45, which leaves 15 at the next level.
    if (at.exp >= row.nextNeedExp) {
      at.exp -= row.nextNeedExp;
      at.level++;
      tellAttributes(player);
    }
    return [0, gains];
  }

  answer(messages.raisePosition, (player, [type, auto]) => {
    player.send(messages.positionRaised, raisePosition(player, type, auto === 1));
  });

  /** Puts a member at a position; who stood elsewhere leaves that place. */
  function deploy(player: Player, id: number, type: number): number {
    const { stars, positions } = part(player);
    if (!stars[id] || !POSITIONS.some((known) => known === type) || !mayUse(player, kind.funcId)) return REFUSED;
    // Clearing comes before placing, or it would remove the member from its new place too. Whoever
    // stood at the new place is simply replaced.
    for (const at of Object.values(positions)) if (at.member === id) at.member = 0;
    positionOf(player, type).member = id;
    tellAttributes(player);
    return 0;
  }

  // ---- divine equipment

  answer(messages.raiseEquip, (player, [id, slot]) => {
    const { equips, stars } = part(player);
    // Slot 0 asks for all slots of the member.
    const rows = cfg()
      .getEquipCfgs(id)
      .filter((row) => slot === 0 || row.slot === slot);
    const isFit = rows.length > 0 && stars[id] && mayUse(player, kind.functions.equips);
    // The filter does the feeding and keeps the rows that took something. Slots that cost the same
    // item are served in table order until it runs out.
    const fed = !isFit
      ? []
      : rows.filter((row) => {
          const key = `${id}_${row.slot}`;
          const piece = equips[key] ?? { level: 0, count: 0 };
          const hasEaten = feed(player, piece, row.costItemId, row.needCount, row.star);
          // Stored just when something was paid, so an unfed slot stays without an entry.
          if (hasEaten) equips[key] = piece;
          return hasEaten;
        });
    // Of several slots that have been fed one that has risen is told of.
    const levelOf = (at: number): Fed => equips[`${id}_${at}`] ?? { level: 0, count: 0 };
    // A slot that was fed and now has a count of 0 has risen. If slots 1 to 3 were fed and slot 2
    // rose, slot 2 is told; if none rose, the last one fed is.
    const told = fed.findLast((row) => levelOf(row.slot).count === 0) ?? fed.at(-1);
    const { level, count } = levelOf(told?.slot ?? slot);
    if (told) tellAttributes(player);
    player.send(messages.equipRaised, [told ? 0 : isFit ? TOO_FEW : REFUSED, id, told?.slot ?? slot, level, count]);
  });

  // ---- talents

  function raiseTalent(player: Player, slotId: number): number {
    const { talents } = part(player);
    const row = cfg().getTalentCfg(slotId, (talents[slotId] ?? 0) + 1);
    // A required talent must have been learnt even where the required level is 0.
    const isFit = row && (row.reqId === 0 || (talents[row.reqId] ?? 0) >= Math.max(1, row.reqLevel));
    if (!isFit || !mayUse(player, kind.functions.talents)) return REFUSED;
    const [point = 0, count = 0] = row.costItemId;
    if (!spend(player, [[point, count]])) return TOO_FEW;
    talents[slotId] = row.level;
    tellAttributes(player);
    return 0;
  }

  answer(messages.raiseTalent, (player, [slotId]) => {
    const code = raiseTalent(player, slotId);
    player.send(messages.talentRaised, [code, slotId, part(player).talents[slotId] ?? 0]);
  });

  /** Gives all points of a tree back. */
  function resetTalents(player: Player, type: number): number {
    const { talents } = part(player);
    // Lists every level that was bought, not just the present one, because each had its own price.
    // A talent at level 3 whose levels cost 1, 2 and 3 points gives back 6.
    const rows = learnt(player).flatMap(([slotId, level]) =>
      Array.from({ length: level }, (_, before) => cfg().getTalentCfg(slotId, before + 1)),
    );
    const own = rows.flatMap((row) => (row?.groupType === type ? [row] : []));
    const [itemId = 0, count = 0] = BlendCfg.instance.getIntParam(kind.resetCost) ?? [];
    // With nothing learnt in this tree the reset is refused before its price is taken.
    if (own.length === 0 || !mayUse(player, kind.functions.talents)) return REFUSED;
    if (!spend(player, [[itemId, count]])) return TOO_FEW;
    // A slot comes up once per level; deleting it again does no harm.
    for (const { slotId } of own) delete talents[slotId];
    give(
      player,
      own.map(({ costItemId: [point = 0, points = 0] }) => [point, points]),
      SILENT,
    );
    tellAttributes(player);
    return 0;
  }

  answer(messages.resetTalents, (player, [type]) => player.send(messages.talentsReset, [resetTalents(player, type)]));

  /** Who stands at the positions, in their order; 0 for nobody. */
  const standing = (player: Player): number[] => POSITIONS.map((type) => positionOf(player, type).member);

  return { part, members, deploy, standing, giveStar, mayUse };
}
