/*
 * Runs the events that reward paying or spending within a period, by tiers read from the table
 * pay_tier. An event whose period is a server's opening or turn gets one run for each entry of
 * that list, while a weekly or daily event gets a single run for everybody. A run hands its
 * counting rule to payEvent and uses what comes back both for claims and for the standing sent to
 * the player. Days that were made up for are kept with the role and added to the days really paid.
 * Requests go to the first run whose isFor accepts the player, and are answered with REFUSED where
 * there is none.
 */
import type { RowOf } from "../../content/table";
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { ALL, type Standing } from "../../src/modules/payEvents/forms";
import { type PayEvent, payEvents } from "../../src/modules/payEvents/payEvents";
import { INGOT } from "../../src/modules/player/currencies";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { days, Period, weeks } from "../game/periods";
import { REFUSED, TOO_POOR } from "../game/refusals";
import { answer } from "../game/requests";
import { type ServerRecord, servers } from "../servers";
import { isFunctionOpen } from "./functions";
import { payEvent, type Span } from "./payEvents";
import { openDay } from "./player";
import { pay } from "./purse";
import { paidSince, paymentsOf } from "./recharge";
import { turnOf, turnPeriods } from "./serverTurns";
import { spentSince } from "./spending";

type Tier = RowOf<"pay_tier">;

const OPENING_DAYS = 7;
const DAY = 86_400_000;

/**
 * Gives local midnight, moved by whole calendar days. The Date constructor carries an overflow, so
 * the 28th of January plus 7 becomes the 4th of February. Adding multiples of DAY instead would
 * miss midnight when the clocks change in between.
 */
const dayOf = (time: number, later = 0): number => {
  const date = new Date(time);
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + later).getTime();
};

/** On how many days somebody has paid so much. */
function daysPaid(player: Player, yuan: number, { begin, end }: Span): number {
  // Payments are summed by local day before they are compared, so 30 and 40 on one day reach a
  // grade of 60 together and count as one day.
  const sums = new Map<number, number>();
  for (const [time, , price] of paymentsOf(player, begin, end)) {
    sums.set(dayOf(time), (sums.get(dayOf(time)) ?? 0) + price);
  }
  // A grade of 0 would otherwise count days whose payments add up to nothing.
  return [...sums.values()].filter((sum) => sum > 0 && sum >= yuan).length;
}

/** Days that were made up for, by what should have been paid on them; of the period that began then. */
const madeUp = rolePart("madeUpDays", (): Record<string, { begin: number; days: Record<number, number> }> => ({}));
function madeUpIn(player: Player, name: string, begin: number): Record<number, number> {
  // What was made up for in an earlier period has another begin and reads as nothing. So no reset
  // is needed when a period ends; the old entry is replaced by the next day that is made up for.
  const known = madeUp(player)[name];
  return known?.begin === begin ? known.days : {};
}

type Others = Exclude<PayEvent["counted"], "days">;
/**
 * How many times a tier is earned within a span. Sums of yuan or ingots earn it once at most, but
 * single payments earn it once for each payment of exactly that price: with a need of 30, payments
 * of 30, 30 and 68 earn it twice.
 */
const earned: Record<Others, (player: Player, tier: Tier, within: Span) => number> = {
  yuan: (player, { need }, { begin, end }) => (paidSince(player, begin, end) >= need ? 1 : 0),
  ingots: (player, { need }, { begin, end }) => (spentSince(player, begin, end) >= need ? 1 : 0),
  payments: (player, { need }, { begin, end }) =>
    paymentsOf(player, begin, end).filter(([, , yuan]) => yuan === need).length,
};

/** The first days of a server, and all that comes after them. */
function openingOf(server: ServerRecord): Period {
  // Two spans that touch: a server opened on the 1st at 15:00 has its first from midnight of the
  // 1st to midnight of the 8th, and the second goes on from there without a real end. open_time is
  // in seconds, hence the factor.
  return new Period(`opening ${server.server_id}`, (time) => {
    const [begin, end] = [dayOf(server.open_time * 1000), dayOf(server.open_time * 1000, OPENING_DAYS)];
    return time < end ? [begin, end] : [end, Number.MAX_SAFE_INTEGER];
  });
}
const openings = servers.map((server) => [server.server_id, openingOf(server)] as const);

for (const event of payEvents) {
  const tiersOf = (): readonly Tier[] => DataCfg.rows("pay_tier").filter((tier) => tier.event === event.name);

  // The distinct needs in table order. Their position is the grade that a player sends to make up
  // for a day, and the lists of days, missing days and prices go by the same positions, so
  // reordering rows shifts all of them.
  const gradesOf = (): number[] => [...new Set(tiersOf().map(({ need }) => need))];
  const daysOf = (player: Player, yuan: number, within: Span): number =>
    daysPaid(player, yuan, within) + (madeUpIn(player, event.name, within.begin)[yuan] ?? 0);
  const reached = (player: Player, tier: Tier, within: Span): number =>
    daysOf(player, tier.need, within) >= tier.days ? 1 : 0;

  /** Only days that are over can be missing. */
  function missingOf(player: Player, yuan: number, { begin: start }: Span): number {
    const today = dayOf(clock.now());
    // Rounded because a change of the clocks makes the difference a little more or less than whole
    // days. With a start on Monday it is 3 on Thursday; one day paid and one made up for leave one
    // missing.
    const passed = Math.round((today - start) / DAY);
    return event.makeUp ? Math.max(0, passed - daysOf(player, yuan, { begin: start, end: today })) : 0;
  }

  function begin(name: string, period: Period, isFor: (player: Player) => boolean) {
    // Reads running, which is assigned further down, so nothing may call this or tell before
    // payEvent has returned.
    const standingOf = (player: Player): Standing => ({
      isRunning: isFunctionOpen(player, event.funcId),
      total:
        event.counted === "ingots"
          ? spentSince(player, period.begin, period.end)
          : paidSince(player, period.begin, period.end),
      tiers: tiersOf().map((tier) => [tier.id, ...running.timesOf(player, tier)]),
      end: period.end,
      openDay: openDay(player),
      line: turnOf(player).type,
      days: gradesOf().map((yuan) => daysOf(player, yuan, period)),
      missing: gradesOf().map((yuan) => missingOf(player, yuan, period)),
    });
    const tell = (player: Player): void =>
      player.send(event.changed, event.form.write(standingOf(player), clock.now()));
    // Events that count days take the local function reached, as it needs the made-up days of this
    // very event; the others share the rules in earned. Counting ingots follows spending,
    // everything else follows payments.
    const running = payEvent({
      name,
      funcId: event.funcId,
      period,
      tiers: tiersOf,
      title: event.title,
      isFor,
      tell,
      hears: event.counted === "ingots" ? "spending" : "payments",
      earned: event.counted === "days" ? reached : earned[event.counted],
    });
    /** Stops at the first that finds no room. */
    function claimAll(player: Player): number {
      // Stays REFUSED when no tier has anything left to claim.
      let code: number = REFUSED;
      for (const tier of tiersOf()) {
        // The number left is read once for each tier and counted down here, so a tier earned twice
        // is claimed twice. Any code but 0 ends the whole run through the tiers, and what was
        // claimed before it stays claimed.
        for (let left = running.timesOf(player, tier)[0]; left > 0; left--) {
          code = running.claim(player, tier.id);
          if (code !== 0) return code;
        }
      }
      return code;
    }
    const claim = (player: Player, id: number): number => (id === ALL ? claimAll(player) : running.claim(player, id));
    function makeUp(player: Player, grade: number): number {
      const yuan = gradesOf()[grade];
      const price = BlendCfg.instance.getIntParam(event.makeUp?.prices ?? 0)?.[grade];
      // A grade outside the list has no yuan or no price and ends here. All refusals come before
      // pay, so that ingots are taken only for a day that will be added.
      if (yuan === undefined || price === undefined || !isFunctionOpen(player, event.funcId)) return REFUSED;
      if (missingOf(player, yuan, period) === 0) return REFUSED;
      if (!pay(player, [[INGOT, price]])) return TOO_POOR;
      // Copied and written back together with the begin, because madeUpIn may return a fresh empty
      // object that belongs to no record; changing that alone would lose the day.
      const days = { ...madeUpIn(player, event.name, period.begin) };
      days[yuan] = (days[yuan] ?? 0) + 1;
      madeUp(player)[event.name] = { begin: period.begin, days };
      tell(player);
      return 0;
    }
    return { isFor, tell, claim, makeUp };
  }

  // A week or a day gives null, which leads to the single run below.
  const byServer = { opening: openings, turn: turnPeriods, week: null, day: null }[event.period];
  const runs = byServer
    ? byServer.map(([id, period]) => begin(`${event.name}${id}`, period, ({ role }) => role.serverId === id))
    : [begin(event.name, event.period === "week" ? weeks() : days(), () => true)];
  const runFor = (player: Player) => runs.find(({ isFor }) => isFor(player));
  const tell = (player: Player): void => {
    if (isFunctionOpen(player, event.funcId)) runFor(player)?.tell(player);
  };
  if (event.ask) answer(event.ask, tell);
  keepsTold(tell);
  const { makeUp } = event;
  if (makeUp) {
    answer(makeUp.ask, (player, [grade]) => {
      player.send(makeUp.answered, [runFor(player)?.makeUp(player, grade) ?? REFUSED]);
    });
  }
  answer(event.claim, (player, name) => {
    player.send(event.claimed, [runFor(player)?.claim(player, event.form.idOf(name)) ?? REFUSED]);
  });
}
