/*
 * Runs the six sects on the server: opening them, gear and levels by position, skills, rewards,
 * elixirs, advancement of pieces and conversion between sects. Requests check that the function is
 * open and that the player can pay, change the player's part, and then send the new state ahead of
 * the reply with its code. Most gear requests share `change` and `settle` for this. `recordOf` is
 * the common view of a sect, from which come the client's list, the attributes, the power and the
 * reward conditions. Gear moves between the bag and `worn`, so a piece has to leave one as it
 * enters the other.
 */
import { compareGear } from "../../src/modules/common/items";
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { ComposeCfg } from "../../src/modules/config/ComposeCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { SIX, SixKarmaCfg } from "../../src/modules/config/SixKarmaCfg";
import * as messages from "../../src/modules/sixsects/messages";
import {
  cheapestStep,
  fitsSlot,
  isPieceFor,
  pieceOfSect,
  SECT_BAG,
  sectAttrs,
  skillTop,
  slotsOf,
} from "../../src/modules/sixsects/sectRules";
import type { AttrPair } from "../../src/utils/attr/attributes";
import { type Player, rolePart } from "../game/Player";
import { NO_ROOM, REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { fightOf, strengthens, tellAttributes } from "./attributes";
import { give, hasRoom, itemsIn, spend, takeHeld } from "./bag";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { gateGifts } from "./gates";
import { growth } from "./player";

/**
 * Ids for `isFunctionOpen`: each group of requests asks for its own one.
 */
const [GEAR, ELIXIRS, ADVANCEMENT, CONVERSION] = [901610, 901611, 901612, 901613];
const SILENT = 0;
const GONE = 17004;

interface Sect {
  /** Gear by positions. */
  readonly worn: Record<number, number>;
  /** Levels by positions, from 1 on. */
  readonly levels: Record<number, number>;
  readonly skills: [soul: number, power: number];
}

/** The sects that are open, the levels of the elixirs, and the rewards that have been claimed. */
const sects = rolePart("sects", () => ({
  open: {} as Record<number, Sect>,
  elixirs: {} as Record<number, number>,
  rewards: [] as number[],
}));

/**
 * Builds new objects at each call, so that no two sects share their gear or levels.
 */
const newSect = (): Sect => ({ worn: {}, levels: {}, skills: [0, 0] });
/**
 * Follows the order of `SIX`, not the order in which the sects were opened. `gateGifts` counts on
 * a steady order.
 */
const openSects = (player: Player): readonly number[] => SIX.filter((type) => sects(player).open[type]);

/**
 * Fills the gaps of the stored record: a position never raised is at level 1, one without gear
 * wears 0.
 */
const positionsOf = ({ worn, levels }: Sect): messages.SectPosition[] =>
  SIX.map((position) => [position, levels[position] ?? 1, worn[position] ?? 0]);

/** A skill that has lost its pieces waits at the level that they allow. */
function recordOf(player: Player, type: number): messages.Sect {
  const sect = sects(player).open[type] ?? newSect();
  const positions = positionsOf(sect);
  // Index 0 is skill 1, hence `i + 1`. A stored 4 with pieces for 2 shows as 2 and comes back to 4
  // when the pieces do.
  const skills = sect.skills.map((level, i) => Math.min(level, skillTop(i + 1, positions)));
  const record = (power: number): messages.Sect => [type, positions, 1, [skills[0] ?? 0, skills[1] ?? 0], power];
  // The power needs the attributes, and those need a record, so one with power 0 is made first and
  // a second one carries the result.
  return record(fightOf(sectAttrs(record(0)), growth(player).level));
}

// Sects count through `recordOf`, with skills held down to what their pieces allow. Elixirs count
// apart from the sects: a value of 5 at elixir level 12 adds 60, whether a sect is open or not.
strengthens((player): AttrPair[] => [
  ...openSects(player).flatMap((type) => sectAttrs(recordOf(player, type))),
  ...DataCfg.rows("six_karma_refine").flatMap(({ type, attrs }) =>
    attrs.map(([id, value]): AttrPair => [id, value * (sects(player).elixirs[type] ?? 0)]),
  ),
]);

// ---- what the client knows

const tellSects = (player: Player): void =>
  player.send(messages.sects, [openSects(player).map((type) => recordOf(player, type))]);

/**
 * Lists each elixir of the table, with 0 for those not yet taken.
 */
const tellElixirs = (player: Player): void =>
  player.send(messages.elixirs, [
    DataCfg.rows("six_karma_refine").map(({ type }) => [type, sects(player).elixirs[type] ?? 0] as const),
  ]);

const tellRewards = (player: Player): void => player.send(messages.rewards, [sects(player).rewards]);

answer(messages.askSects, (player) => {
  tellSects(player);
  tellElixirs(player);
  tellRewards(player);
});
answer(messages.askRewards, tellRewards);

/** The client knows what has come of a change before it hears that it has worked. */
function settle(player: Player, code: number): readonly [code: number] {
  // A refusal has changed nothing, so the code alone goes back.
  if (code === 0) {
    tellAttributes(player);
    tellSects(player);
  }
  return [code];
}

/**
 * Finds the open sect and hands it to `run`, which changes it in place and returns a code. A
 * closed function or sect is refused without calling `run`.
 */
function change(player: Player, type: number, run: (sect: Sect) => number): readonly [code: number] {
  const sect = isFunctionOpen(player, GEAR) ? sects(player).open[type] : undefined;
  return settle(player, sect ? run(sect) : REFUSED);
}

// ---- gear

answer(messages.unlock, (player, [type]) => player.send(messages.unlocked, settle(player, unlock(player, type))));

/** A sect welcomes its new member with a weapon. */
function unlock(player: Player, type: number): number {
  // The price is named by a parameter row; without one the token is 0 and the unlocking is refused
  // below.
  const [token = 0] = BlendCfg.instance.getIntParam(SixKarmaCfg.instance.paoDaoItemBlendID) ?? [];
  const isThere = SIX.some((known) => known === type);
  if (!isThere || sects(player).open[type] || !isFunctionOpen(player, GEAR) || token === 0) return REFUSED;
  const weapon = plainPiece(type, 1);
  // Room is asked before the token is spent, so a full bag doesn't cost one.
  if (!hasRoom(player, [[weapon, 1]])) return NO_ROOM;
  if (!spend(player, [[token, 1]])) return TOO_FEW;
  // The weapon goes into the bag, not onto the sect: all positions start bare.
  sects(player).open[type] = newSect();
  give(player, [[weapon, 1]], TOLD);
  return 0;
}

answer(messages.wear, (player, [type, position, uid]) =>
  player.send(
    messages.worn,
    change(player, type, (sect) =>
      uid > 0 ? wear(player, sect, type, position, uid) : takeOff(player, sect, position),
    ),
  ),
);

/** The old piece goes back into the bag. */
function wear(player: Player, sect: Sect, type: number, position: number, uid: number): number {
  // The check of sect and position is made while the piece is taken, so one that doesn't fit is
  // answered like one that isn't there.
  const [piece] = takeHeld(player, SECT_BAG, [uid], ([itemId]) => isPieceFor(itemId, type, position)) ?? [];
  if (!piece) return GONE;
  const old = sect.worn[position];
  sect.worn[position] = piece[0];
  // Unlike `takeOff`, this asks for no room: a piece has just left the bag for the one that comes
  // back.
  if (old) give(player, [[old, 1]], SILENT);
  return 0;
}

function takeOff(player: Player, sect: Sect, position: number): number {
  const old = sect.worn[position];
  if (!old) return REFUSED;
  // Comes before the deletion, or a piece without room in the bag would be lost.
  if (!hasRoom(player, [[old, 1]])) return NO_ROOM;
  delete sect.worn[position];
  give(player, [[old, 1]], SILENT);
  return 0;
}

answer(messages.wearAll, (player, [type]) =>
  player.send(
    messages.allWorn,
    change(player, type, (sect) => {
      // The choice for all positions is made before any piece moves, since each `wear` changes the
      // bag that is read here.
      const better = SIX.flatMap((position) => {
        const [best] = itemsIn(player, SECT_BAG)
          .filter(([itemId]) => isPieceFor(itemId, type, position))
          .sort(([a], [b]) => compareGear(b, a));
        // A bare position is compared as item 0. The uid at index 2 goes along, because `wear`
        // takes a piece by uid, not by item id.
        return best && compareGear(best[0], sect.worn[position] ?? 0) > 0 ? [[position, best[2]] as const] : [];
      });
      // Its codes aren't looked at; the answer is 0 as soon as there was something better to put
      // on.
      for (const [position, uid] of better) wear(player, sect, type, position, uid);
      return better.length > 0 ? 0 : GONE;
    }),
  ),
);

// Goes its own way past `change`: a raise alters one position, so that one and the power are sent
// in place of the whole list.
answer(messages.raise, (player, [type]) => {
  const sect = isFunctionOpen(player, GEAR) ? sects(player).open[type] : undefined;
  const step = sect && cheapestStep(type, positionsOf(sect));
  // No step at all is a refusal; a step that can't be paid is too few.
  const code = !sect || !step ? REFUSED : spend(player, [step.cost]) ? 0 : TOO_FEW;
  if (sect && step && code === 0) {
    // Level 1 isn't stored, so the first raise writes 2.
    sect.levels[step.position] = (sect.levels[step.position] ?? 1) + 1;
    tellAttributes(player);
    // Read after the raise, so that the position and the power sent are the new ones.
    const [, positions, , , power] = recordOf(player, type);
    const changed = positions.find(([position]) => position === step.position);
    if (changed) player.send(messages.positionChanged, [type, changed, power]);
  }
  player.send(messages.raised, [code]);
});

answer(messages.raiseSkill, (player, [type, kind]) =>
  player.send(
    messages.skillRaised,
    change(player, type, (sect) => {
      const level = sect.skills[kind - 1];
      // Measures the stored level against the pieces worn now. Skill numbers other than 1 and 2
      // have no entry and end here as well. Nothing is spent: the pieces are the condition.
      if (level === undefined || level >= skillTop(kind, positionsOf(sect))) return REFUSED;
      sect.skills[kind - 1] = level + 1;
      return 0;
    }),
  ),
);

// ---- what stands around it

answer(messages.claimRewards, (player) => {
  const code = claim(player);
  // The list of claimed rewards goes out before the code, as with the gear.
  if (code === 0) tellRewards(player);
  player.send(messages.rewardsClaimed, [code]);
});

function claim(player: Player): number {
  // Takes the first skill as the pieces allow it, so a sect that took its gear off may no longer
  // count.
  const souls = openSects(player).map((type) => recordOf(player, type)[3][0]);
  // A task is how many sects and at which level: [2, 3] needs two open sects with the first skill
  // at 3 or more.
  const reached = DataCfg.rows("six_karma_award").filter(
    ({ id, task: [count = 0, level = 0] }) =>
      !sects(player).rewards.includes(id) && souls.filter((soul) => soul >= level).length >= count,
  );
  const items = reached.flatMap(({ award }) => award);
  if (reached.length === 0) return REFUSED;
  // Everything reached is claimed together. If the bag can't take it all, nothing is marked and
  // the player can ask again.
  if (!hasRoom(player, items)) return NO_ROOM;
  sects(player).rewards.push(...reached.map(({ id }) => id));
  give(player, items, TOLD);
  return 0;
}

answer(messages.takeElixir, (player, [type]) => {
  const row = SixKarmaCfg.instance.getCfgRefineById(type);
  const level = sects(player).elixirs[type] ?? 0;
  // `blessing` is the highest level: with 10, an elixir at 9 can be taken once more and at 10 no
  // longer.
  const mayTake = !!row && level < row.blessing && isFunctionOpen(player, ELIXIRS);
  // The first item of the row is the price for one level; further ones aren't charged.
  const code = !mayTake ? REFUSED : spend(player, row.items.slice(0, 1)) ? 0 : TOO_FEW;
  if (code === 0) {
    sects(player).elixirs[type] = level + 1;
    tellAttributes(player);
    tellElixirs(player);
  }
  player.send(messages.elixirTaken, [code]);
});

answer(messages.advance, (player, [advancementId, itemIds]) => {
  const row = ComposeCfg.instance.getComposeCfgById(advancementId);
  // The table holds other compositions too. This lets a row through if the six sects' data, looked
  // up by its first material, gives back that same row.
  const code =
    row && ComposeCfg.instance.getSixData()[row.materials[0]?.[0] ?? 0] === row
      ? advance(player, row, itemIds)
      : REFUSED;
  player.send(messages.advanced, [code, code === 0 ? (row?.itemId ?? 0) : 0]);
});

type Advancement = NonNullable<ReturnType<ComposeCfg["getComposeCfgById"]>>;

function advance(player: Player, row: Advancement, itemIds: readonly number[]): number {
  const slots = slotsOf(row);
  // Pieces are matched to slots by their order, and the equal length makes sure that none is left
  // over or missing.
  const isFilled = itemIds.length === slots.length && slots.every((slotId, i) => fitsSlot(slotId, itemIds[i] ?? 0));
  if (!isFilled || !isFunctionOpen(player, ADVANCEMENT)) return REFUSED;
  // Pieces and material are paid in one call. The material is the second of `extras`; a row with
  // fewer adds none. The same item named twice has to be held twice.
  if (!spend(player, [...itemIds.map((itemId) => [itemId, 1] as const), ...row.extras.slice(1, 2)])) return TOO_FEW;
  give(player, [[row.itemId, 1]], TOLD);
  return 0;
}

answer(messages.convert, (player, [from, to]) =>
  player.send(messages.converted, settle(player, convert(player, from, to))),
);

/** All that a sect has goes over to the other one, and the other way round. */
function convert(player: Player, from: number, to: number): number {
  const { open } = sects(player);
  // Both are read before `open` changes, as the deletion below would otherwise take the source
  // away.
  const [source, target] = [open[from], open[to]];
  const [letter = 0] = BlendCfg.instance.getIntParam(SixKarmaCfg.instance.zhuanHuanItemBlendID) ?? [];
  const isThere = SIX.some((type) => type === to);
  if (!source || !isThere || from === to || letter === 0 || !isFunctionOpen(player, CONVERSION)) return REFUSED;
  if (!spend(player, [[letter, 1]])) return TOO_FEW;
  // If the other sect wasn't open, this one stays closed and needs a new token; if it was, its
  // place is filled again two lines on.
  delete open[from];
  open[to] = asSect(source, to);
  if (target) open[from] = asSect(target, from);
  return 0;
}

/**
 * Levels and skills move over as they are, while each piece becomes its counterpart in the new
 * sect: 62050111 turns into 62050131 for sect 3.
 */
const asSect = ({ worn, levels, skills }: Sect, type: number): Sect => ({
  worn: Object.fromEntries(Object.entries(worn).map(([position, itemId]) => [position, pieceOfSect(itemId, type)])),
  levels,
  skills,
});

// ---- where pieces come from

const PLAIN = [3, 0] as const;
/**
 * The leading five digits of an id are 62, quality and star: quality 5 with star 0 looks for
 * 62050, as in 62050111. The rest is left to `isPieceFor`. Without such a row the result is 0.
 */
const piece = (type: number, position: number, [quality, star]: readonly [quality: number, star: number]): number =>
  DataCfg.rows("item_material").find(
    ({ id }) => Math.floor(id / 1000) === 62_000 + quality * 10 + star && isPieceFor(id, type, position),
  )?.id ?? 0;
const plainPiece = (type: number, position: number): number => piece(type, position, PLAIN);

/** Gates bring gear for the open sects in turn, now and then a better piece. */
gateGifts.push((player, gate) => {
  const open = openSects(player);
  // With no open sect the remainder is NaN, which finds nothing, so the gate brings no gear.
  const type = open[gate % open.length];
  if (type === undefined) return [];
  // Moves on by one position after each round of the sects. With three open, gate 23 gives the
  // third sect, and 7 full rounds lead to position 2.
  const position = 1 + (Math.floor(gate / open.length) % SIX.length);
  // Tens are asked first, so gate 20 brings quality 5 although 4 divides it too.
  const quality = gate % 10 === 0 ? 5 : gate % 4 === 0 ? 4 : 3;
  return [[piece(type, position, [quality, 0]), 1]];
});

/** One sect is far, one has just begun; better pieces and material for an advancement lie in the bag. */
veteran((player) => {
  const [first, third] = [newSect(), newSect()];
  for (const position of SIX.slice(0, 4)) {
    // Positions 1 and 2 get quality 5, the next two quality 4, and odd positions a star. Their
    // levels fall from 8 to 5.
    first.worn[position] = piece(1, position, [position < 3 ? 5 : 4, position % 2]);
    first.levels[position] = 9 - position;
    // No levels are set for this sect, so its positions count as level 1.
    third.worn[position] = piece(3, position, [position === 1 ? 6 : 4, 1]);
  }
  first.skills[0] = 4;
  first.skills[1] = 1;
  third.skills[0] = 2;
  // Replaces the three records as a whole; whatever the role had in them before is gone.
  Object.assign(sects(player), { open: { 1: first, 3: third }, elixirs: { 1: 12, 2: 5, 3: 30 }, rewards: [1] });
  const spare = [
    ...SIX.map((position) => piece(1, position, [5, 0])),
    ...[4, 5].map((position) => piece(3, position, [5, 1])),
    ...SIX.map((type) => piece(type, 2, [4, 0])),
    ...[2, 5, 6].map((type) => piece(type, 3, [3, 0])),
  ];
  give(
    player,
    spare.map((itemId) => [itemId, 1]),
    SILENT,
  );
});
