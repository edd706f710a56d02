/*
 * Pays out daily rewards that were bought in advance: a card of 30 days and passes whose days add
 * up. The card's start is derived from the list of payments, while a pass is a stored record that
 * grows with each purchase. Both register with sells what refuses a purchase and what follows one.
 * A claim checks what is due, marks it, gives the reward and sends the new state. The card also
 * earns rewards for fallen bosses, which are counted when the boss falls and paid on request.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import { PrivilegeCfg } from "../../src/modules/config/PrivilegeCfg";
import * as messages from "../../src/modules/monthCard/messages";
import { BOUND_INGOT, INGOT } from "../../src/modules/player/currencies";
import { ClaimState } from "../../src/modules/widgets/Claimable";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { dayPart, days } from "../game/periods";
import { NO_ROOM, REFUSED, SOLD_OUT } from "../game/refusals";
import { answer } from "../game/requests";
import { BACHELOR, veteran } from "../game/veteran";
import { give, hasRoom } from "./bag";
import { onFallen } from "./bossFights";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { openDay } from "./player";
import { paymentsOf, sells } from "./recharge";
import { monthPass } from "./soloBosses";

const DAY_MS = 86_400_000;
const [CARD, CARD_PRIVILEGES, DAYS] = [1, 101, 30];
const [CARD_FUNCTION, PASSES] = [40, 902105];
const KILLS_A_DAY = 10;
const CARD_SHARE = 0.2;

/**
 * Local midnight, moved by whole calendar days. The Date constructor carries a day that is too
 * large into the next month, so June 3 plus 30 gives July 3, and a day of 23 or 25 hours does no
 * harm as it would when adding milliseconds.
 */
const midnight = (time: number, later = 0): number => {
  const date = new Date(time);
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + later).getTime();
};
/** Whole days from one midnight to the next; the clocks of some countries change between them. */
const daysBetween = (from: number, to: number): number => Math.round((midnight(to) - midnight(from)) / DAY_MS);

// ---- the card

/** The days that were claimed of the card that began then. */
const card = rolePart("monthCard", () => ({ begun: 0, claimed: [] as number[] }));
/** Rewards for bosses: how many wait, and how many of today's were earned. */
const kills = rolePart("monthCardKills", () => ({ earned: 0, given: 0 }));
const killsToday = dayPart("monthCardKillsToday", () => ({ count: 0 }));

/** The latest card: the day of its payment is its first. */
function cardOf(player: Player) {
  const payment = paymentsOf(player).findLast(([, index]) => index === CARD);
  const begun = payment ? midnight(payment[0]) : 0;
  const part = card(player);
  // A new payment is noticed here, at the first look after it, and empties the list of claimed
  // days. Nothing is lost by that, since the card can't be sold again while a day still waits.
  if (part.begun !== begun) Object.assign(part, { begun, claimed: [] });
  return part;
}

export function hasMonthCard(player: Player): boolean {
  const { begun } = cardOf(player);
  // The end is exclusive: a card paid on June 3 at 22:00 holds until July 3 at 0:00.
  return begun > 0 && clock.now() < midnight(begun, DAYS);
}

/** So much more do copies and the field bring while the card is held. */
export const cardShare = (player: Player): number => (hasMonthCard(player) ? CARD_SHARE : 0);

function dayState(player: Player, day: number): ClaimState {
  const { begun, claimed } = cardOf(player);
  if (claimed.includes(day)) return ClaimState.claimed;
  // There is no upper limit in time, so a missed day stays ready after the card has run out.
  return begun > 0 && clock.now() >= midnight(begun, day) ? ClaimState.ready : ClaimState.notYet;
}

const cardDays = (player: Player) => Array.from({ length: DAYS }, (_, day) => [day, dayState(player, day)] as const);
const cardInfo = (player: Player): messages.MonthCardInfo => {
  const isHeld = hasMonthCard(player);
  return [isHeld ? 1 : 0, cardDays(player), isHeld ? midnight(cardOf(player).begun, DAYS) : 0];
};
const tellCard = (player: Player): void => player.send(messages.monthCardChanged, cardInfo(player));
const tellKills = (player: Player): void => {
  const { earned, given } = kills(player);
  player.send(messages.bossKills, [earned, given]);
};

answer(messages.askMonthCard, (player) => player.send(messages.monthCard, cardInfo(player)));
answer(messages.askBossKills, tellKills);
keepsTold(tellCard);
keepsTold(tellKills);

sells((index) => index === CARD, {
  refusal(player) {
    if (!isFunctionOpen(player, CARD_FUNCTION)) return REFUSED;
    // Unclaimed days block the sale as well, because the next card would wipe them.
    return hasMonthCard(player) || cardDays(player).some(([, state]) => state === ClaimState.ready) ? SOLD_OUT : 0;
  },
  bought: tellCard,
});

/** The ingots of a day, and those for a boss. */
function worth(): readonly [day: number, kill: number] {
  // Takes the third and fourth column of the first node; a missing configuration makes both 0.
  const [, , day = 0, kill = 0] = PrivilegeCfg.instance.getCfgByType(CARD_PRIVILEGES)?.nodes[0] ?? [];
  return [day, kill];
}

answer(messages.claimCardDay, (player, [day]) => {
  // The range must be checked here: dayState would call day -1 ready, and day 30 too once its
  // midnight has passed.
  const isDue = day >= 0 && day < DAYS && dayState(player, day) === ClaimState.ready;
  if (isDue) {
    cardOf(player).claimed.push(day);
    give(player, [[INGOT, worth()[0]]], TOLD);
  }
  player.send(messages.cardDayClaimed, [isDue ? 0 : REFUSED]);
  tellCard(player);
});

onFallen.push(({ ranked }) => {
  for (const [player] of ranked) {
    // Today's count stops at 10, while earned goes on growing over the days until it is claimed.
    if (!hasMonthCard(player) || killsToday(player).count >= KILLS_A_DAY) continue;
    killsToday(player).count++;
    kills(player).earned++;
    tellKills(player);
  }
});

answer(messages.claimBossKills, (player) => {
  const part = kills(player);
  const waiting = part.earned - part.given;
  // Both numbers are running totals, and their difference is what waits: 7 earned and 4 given pay
  // for 3 bosses. Setting them equal before the reward is given keeps a second claim from paying
  // again.
  part.given = part.earned;
  if (waiting > 0) give(player, [[BOUND_INGOT, waiting * worth()[1]]], TOLD);
  player.send(messages.bossKillsClaimed, [waiting > 0 ? 0 : REFUSED]);
  tellKills(player);
});

// ---- the passes

const [MONTH, SEASON] = [1, 2];
/** The season pass is cheaper during the first days of a server. */
const DISCOUNT_DAYS = 7;

interface Pass {
  /** Midnight of the first day. */
  begun: number;
  /** In days. */
  bought: number;
  /**
   * Stays at or below bought; when the two meet, passOf treats the pass as gone.
   */
  claimed: number;
}
const held = rolePart("monthlyPasses", (): Record<number, Pass> => ({}));
const passToday = dayPart("monthlyPassesToday", () => ({ claimed: [] as number[] }));

/**
 * Counts all days that have come, claimed ones included, with the first day as 1. A pass begun on
 * June 3 gives 3 on June 5, but no more than were bought.
 */
const claimable = ({ begun, bought }: Pass): number => Math.min(bought, daysBetween(begun, clock.now()) + 1);
/**
 * On open day 1 this is the midnight seven days ahead, on day 7 the coming one. On day 8 it is the
 * midnight just past, so the discount is over.
 */
const discountEnd = (player: Player): number => midnight(clock.now(), DISCOUNT_DAYS - openDay(player) + 1);
const hasDiscount = (player: Player): boolean => discountEnd(player) > clock.now();

const passOf = (player: Player, id: number): Pass | undefined => {
  const pass = held(player)[id];
  return pass && pass.bought > pass.claimed ? pass : undefined;
};
monthPass.isOwned = (player) => passOf(player, MONTH) !== undefined;

function tellPasses(player: Player): void {
  const records = [MONTH, SEASON].flatMap((id): messages.PassRecord[] => {
    const pass = passOf(player, id);
    const isClaimed = passToday(player).claimed.includes(id) ? 1 : 0;
    return pass ? [[id, pass.bought, pass.claimed, claimable(pass), isClaimed]] : [];
  });
  player.send(messages.passes, [records, hasDiscount(player) ? discountEnd(player) : 0]);
}
answer(messages.askPasses, tellPasses);
keepsTold(tellPasses);

const rowBy = (index: number) =>
  DataCfg.rows("monthly_pass").find(({ rechargeId, discountId }) => rechargeId === index || discountId === index);

sells((index) => rowBy(index) !== undefined, {
  refusal(player, index) {
    const row = rowBy(index);
    if (!isFunctionOpen(player, PASSES)) return REFUSED;
    if (row?.discountId === index && !hasDiscount(player)) return SOLD_OUT;
    // The month pass may be bought again at any time and adds up; the season pass must be used up
    // first.
    return row?.ID === SEASON && passOf(player, SEASON) ? SOLD_OUT : 0;
  },
  bought(player, index) {
    const row = rowBy(index);
    if (!row) return;
    // A used-up pass is replaced by a new record that starts today; one with days left is
    // extended.
    const pass = passOf(player, row.ID) ?? { begun: days().begin, bought: 0, claimed: 0 };
    // Days on which it had run out already don't count.
    const passed = daysBetween(pass.begun, clock.now());
    // With 30 days bought and 40 passed, the start moves to 30 days ago. After 30 more are added,
    // 31 have come: the 30 old ones and today. Without the shift, the ten days in between would be
    // claimable too.
    if (passed > pass.bought) pass.begun = midnight(clock.now(), -pass.bought);
    pass.bought += row.days;
    held(player)[row.ID] = pass;
    tellPasses(player);
  },
});

/** One day at a time: first today's, then those that were missed. */
function claimPass(player: Player, id: number): number {
  const pass = passOf(player, id);
  const award = DataCfg.getCfgById("monthly_pass", id)?.award ?? [];
  if (!pass || claimable(pass) <= pass.claimed) return REFUSED;
  // Room is checked before anything is marked, so a full bag costs no day.
  if (!hasRoom(player, award)) return NO_ROOM;
  pass.claimed++;
  // The same id may be listed several times when missed days are caught up; readers only ask
  // whether it is there.
  passToday(player).claimed.push(id);
  give(player, award, TOLD);
  return 0;
}

answer(messages.claimPass, (player, [id]) => {
  player.send(messages.passClaimed, [claimPass(player, id), id]);
  tellPasses(player);
});

veteran((player) => {
  if (player.role.account === BACHELOR) return;
  cardOf(player).claimed = [0, 1, 2, 3, 4, 5, 6, 7];
  // Begun 12 days ago, so 13 days have come and 11 are claimed: two wait.
  held(player)[MONTH] = { begun: midnight(clock.now(), -12), bought: 30, claimed: 11 };
  Object.assign(kills(player), { earned: 7, given: 4 });
});
