/*
 * Runs the partners on top of the shared companion server, which handles members, stars and
 * positions, and adds what only partners have: story rewards, awakening, cores and star-signs.
 * These extras live in the role's `deeds` part and flow back into the shared server through
 * `record` and `attrs`, so a change to them alters a partner's entry or the player's attributes.
 * Whoever changes something that gives attributes must call `tellAttributes` afterwards, as the
 * handlers here do. The last part fills sample roles and the veteran with a believable state.
 */
import type { RowOf } from "../../content/table";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { PartnerCfg } from "../../src/modules/config/PartnerCfg";
import { coreFactor } from "../../src/modules/partner/cores";
import * as messages from "../../src/modules/partner/messages";
import { partners } from "../../src/modules/partner/partners";
import type { AttrPair } from "../../src/utils/attr/attributes";
import { onCard } from "../game/card";
import { type Player, rolePart } from "../game/Player";
import { eachPerson } from "../game/people";
import { NO_ROOM, REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { fightOf, tellAttributes } from "./attributes";
import { countOf, give, hasRoom, spend } from "./bag";
import { type Fed, feed, serveCompanions, skillAttrs, sumOf, timesOf } from "./companions";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { growth } from "./player";
import { amountOf, pay } from "./purse";

const FORTUNES = 901503;
/** What the veteran holds something for. */
const OWN_FUNCTIONS = [300, 301, 901501, 901502, 901503, 901505];
const REFINING = 901505;
const CORE_ABOVE_STAR = 50219;

const deeds = rolePart("partnerDeeds", () => ({
  /** The stars whose story has paid, by partners. */
  claimed: {} as Record<number, number[]>,
  awakened: [] as number[],
  cores: {} as Record<number, number>,
  /** By crests and slots: "1_0". */
  fortunes: {} as Record<string, Fed>,
}));

const cfg = (): PartnerCfg => PartnerCfg.instance;
const awakening = (id: number): RowOf<"partner_awaken"> | null => DataCfg.getCfgById("partner_awaken", id);

// ---- cores

const coreAttrs = (player: Player): AttrPair[] =>
  Object.entries(deeds(player).cores).flatMap(([id, level]) => {
    // A core whose row isn't in the table gives nothing.
    const row = DataCfg.getCfgById("partner_lianhua", id);
    return row ? timesOf(row.attrs, coreFactor(row, level)) : [];
  });

// ---- star-signs

const fortuneAttrs = (player: Player, key: string): AttrPair[] => {
  // The key "3_1" is crest 3, slot 1.
  const [crestId = 0, slot = 0] = key.split("_").map(Number);
  // A sign that was never fed counts as level 0, and a missing row as no attributes.
  return timesOf(cfg().getFortuneCfg(crestId, slot)?.attrs ?? [], deeds(player).fortunes[key]?.level ?? 0);
};

const server = serveCompanions("partners", partners, {
  power: "伙伴",
  // The client reads the record by position, so the fields that aren't used here are sent as null
  // to keep the later ones in place.
  record: (player, [id, star, power, attrs]): messages.PartnerRecord => {
    const { claimed, awakened, cores } = deeds(player);
    return [id, star, power, attrs, null, null, claimed[id] ?? [], awakened.includes(id) ? 1 : 0, null, cores[id] ?? 0];
  },
  attrs: (player) =>
    sumOf([
      coreAttrs(player),
      ...Object.keys(deeds(player).fortunes).map((key) => fortuneAttrs(player, key)),
      ...deeds(player).awakened.map((id) => skillAttrs(awakening(id)?.skill ?? 0)),
    ]),
});
/**
 * Looks the partner up in the member list, whose third field is the power; one the player doesn't
 * have counts as 0.
 */
export const partnerPower = (player: Player, id: number): number =>
  server.members(player).find(([member]) => member === id)?.[2] ?? 0;
export const partnerStar = (player: Player, id: number): number => server.part(player).stars[id] ?? 0;

/** By positions. */
export const standingPartners = server.standing;
onCard(3, standingPartners);

answer(partners.messages.askMembers, (player) => player.send(partners.messages.members, [server.members(player)]));

answer(messages.deployPartner, (player, [id]) => {
  const type = cfg().getCfgByOccId(id)?.groupType ?? 0;
  player.send(partners.messages.deployed, [server.deploy(player, id, type)]);
});

answer(messages.askFortunes, (player) => {
  const { fortunes } = deeds(player);
  const entries = Object.entries(fortunes).map(([key, { level, count }]): messages.FortuneEntry => {
    const [crestId = 0, slot = 0] = key.split("_").map(Number);
    const attrs = fortuneAttrs(player, key);
    return [crestId, slot, level, count, fightOf(attrs, growth(player).level), attrs];
  });
  player.send(messages.fortunes, [entries]);
});

answer(messages.raiseFortune, (player, [crestId, slot, auto]) => {
  const { fortunes } = deeds(player);
  // An unfed sign gets a fresh object that isn't stored yet. `raise` puts it into the part only
  // after `feed` succeeds, so a failed try leaves no empty entry.
  const fedAt = (at: number): Fed => fortunes[`${crestId}_${at}`] ?? { level: 0, count: 0 };
  // Leaves out the first of the crest's slots, the main one.
  const subSigns = cfg().getCfgPartnerFortuneSlotList(crestId).slice(1);
  /** The main one stays below all others. */
  const raise = (at: number): boolean => {
    const row = cfg().getFortuneCfg(crestId, at);
    const fed = fedAt(at);
    // The main sign can be fed while its level is below the lowest of the others: with those at 3
    // and 4 it may go from 2 to 3, then it waits. Without other signs the minimum is Infinity and
    // nothing holds it.
    const isHeld = at === 0 && fed.level >= Math.min(...subSigns.map((sign) => fedAt(sign.slot).level));
    // `feed` stands last, so it isn't tried for a sign that is held or has no row.
    if (!row || isHeld || !feed(player, fed, row.costItemId, row.needCount, row.level)) return false;
    fortunes[`${crestId}_${at}`] = fed;
    return true;
  };
  // The main sign comes last, so it can already profit from levels the others gain in the same
  // request.
  const slots = auto === 1 ? [...subSigns.map((sign) => sign.slot), 0] : [slot];
  const mayRaise = isFunctionOpen(player, FORTUNES);
  // `filter` does the feeding here, slot by slot in this order, and keeps the slots where it
  // worked.
  const raised = mayRaise ? slots.filter(raise) : [];
  // The reply has room for one sign: the last one fed whose count now stands at 0, else the last
  // one fed, else the one asked for.
  const told = raised.findLast((at) => fedAt(at).count === 0) ?? raised.at(-1) ?? slot;
  if (raised.length > 0) tellAttributes(player);
  const code = raised.length > 0 ? 0 : mayRaise ? TOO_FEW : REFUSED;
  player.send(messages.fortuneRaised, [code, crestId, told, fedAt(told).level, fedAt(told).count]);
});

function takeStoryAward(player: Player, id: number, star: number): number {
  const row = cfg()
    .getStarStoryAwardCfgByOcc(id)
    .find((each) => each.star === star);
  const { claimed } = deeds(player);
  const known = claimed[id] ?? [];
  // A story pays for a star the partner has reached, once each: star 3 is refused while he has 2.
  if (!row || star > partnerStar(player, id) || known.includes(star)) return REFUSED;
  // A full bag is answered before the star is noted, so the reward can still be taken later.
  if (!hasRoom(player, row.storyAward)) return NO_ROOM;
  claimed[id] = [...known, star];
  give(player, row.storyAward, TOLD);
  return 0;
}

answer(messages.takeStoryAward, (player, [id, star]) =>
  player.send(messages.storyAwardTaken, [takeStoryAward(player, id, star)]),
);

function awaken(player: Player, id: number): number {
  const row = awakening(id);
  const { awakened } = deeds(player);
  if (!row || partnerStar(player, id) < row.condition || awakened.includes(id)) return REFUSED;
  awakened.push(id);
  return 0;
}

function refine(player: Player, id: number): number {
  const row = DataCfg.getCfgById("partner_lianhua", id);
  const { cores } = deeds(player);
  const level = cores[id] ?? 0;
  if (!row || level >= row.lv_limit || !isFunctionOpen(player, REFINING)) return REFUSED;
  // A core may rise up to its partner's stars: at 6 stars level 5 goes to 6, and the next try is
  // refused.
  if (level >= partnerStar(player, id)) return CORE_ABOVE_STAR;
  const [itemId = 0, count = 0] = row.actItem;
  // Spending is the last condition, so a refusal for any other reason costs nothing.
  if (!spend(player, [[itemId, count]])) return TOO_FEW;
  cores[id] = level + 1;
  return 0;
}

answer(messages.doDeed, (player, [id, deed]) => {
  const { awaken: AWAKEN, refine: REFINE } = messages.Deed;
  const code = deed === AWAKEN ? awaken(player, id) : deed === REFINE ? refine(player, id) : REFUSED;
  // Awakening and refining both change attributes and the partner's entry, so these are sent
  // before the reply.
  if (code === 0) {
    tellAttributes(player);
    player.send(partners.messages.members, [server.members(player)]);
  }
  player.send(messages.deedDone, [code]);
});

/** He has met all but two; nobody defends him yet, though somebody could. */
eachPerson((person, place) => {
  // These are the role's own objects, so the assignments below change its part directly.
  const { stars, positions } = server.part(person);
  for (const type of [1, 2, 3]) {
    const fitting = DataCfg.rows("partner").filter(({ groupType }) => groupType === type);
    // Spreads the partners over the places: with four of a type, place 5 gets the one at index 1.
    // A type without partners yields 0 and is skipped.
    const member = fitting[place % fitting.length]?.occ ?? 0;
    if (!member) continue;
    stars[member] = 1;
    // The level falls with the place, 22 at place 0 and 12 at place 10, but not below 1.
    positions[type] = { level: Math.max(1, 22 - place), exp: 0, member };
  }
});

veteran((player) => {
  const own = server.part(player);
  // Picks by table order and passes over the third row, so another order in the table changes who
  // gets what.
  const [thief = 0, general = 0, , princess = 0, healer = 0] = DataCfg.rows("partner").map(({ occ }) => occ);
  for (const [id, stars] of [
    [thief, 6],
    [general, 3],
    [healer, 2],
  ] as const) {
    // `giveStar` is called once for each star, six times for the first of them.
    for (let star = 0; star < stars; star++) server.giveStar(player, id);
  }
  Object.assign(own.positions, {
    1: { level: 25, exp: 60, member: thief },
    2: { level: 12, exp: 0, member: 0 },
    3: { level: 3, exp: 20, member: healer },
  });
  Object.assign(own.equips, {
    ...Object.fromEntries(
      [1, 2, 3].map((slot) => [`${thief}_${slot}`, { level: [10, 6, 4][slot - 1] ?? 1, count: 0 }]),
    ),
    [`${general}_1`]: { level: 2, count: 3 },
  });
  Object.assign(own.talents, { 101: 3, 102: 1, 103: 2, 104: 1, 301: 1 });
  const { claimed, cores, fortunes } = deeds(player);
  claimed[thief] = [2];
  // Below his six stars, so the core can still be refined.
  cores[thief] = 4;
  // The other signs get 4, 5, 3 in turn, so the lowest is 3 and the main sign at 2 isn't held.
  for (let slot = 0; slot <= 8; slot++) fortunes[`1_${slot}`] = { level: slot === 0 ? 2 : 3 + (slot % 3), count: 0 };
  fortunes["3_1"] = { level: 1, count: 2 };
  stockUp(player, OWN_FUNCTIONS, [princess], partners.points);
});

/** The veteran can pay for something on every page, but some members stay locked, and talent points are few. */
export function stockUp(
  player: Player,
  functions: readonly number[],
  locked: readonly number[],
  points: readonly number[],
): void {
  // Goes by the supply table to find which items the given functions use.
  const eaten = DataCfg.rows("gate_supply").filter(({ funcId }) => functions.includes(funcId));
  give(
    player,
    eaten.map(({ itemId }) => [itemId, 50]),
    0,
  );
  // Runs after the giving, which may have added these very items: taking away what the first star
  // costs keeps the member locked. The ids may be partners or pets, hence the two tables.
  for (const id of locked) {
    const { actItem = [] } =
      DataCfg.getCfgByKeys("partner_star", id, 1) ?? DataCfg.getCfgByKeys("pet_star", id, 1) ?? {};
    const [itemId = 0] = actItem;
    spend(player, [[itemId, countOf(player, itemId)]]);
  }
  // Leaves at most 5 of each: of 20 points 15 are paid, and of 3 none.
  for (const point of points) pay(player, [[point, Math.max(0, amountOf(player, point) - 5)]]);
}
