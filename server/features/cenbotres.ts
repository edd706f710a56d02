/*
 * Runs events in which claimed tasks bring points and enough points bring rewards of their own.
 * One class serves each event, with its rows picked from a shared table by function id and its
 * claims kept by the base class. Progress is worked out anew from deeds and claims whenever states
 * are sent or a reward is asked for. Requests, deeds and claims lead to messages with an event's
 * points and states.
 */
import type { RowOf } from "../../content/table";
import * as messages from "../../src/modules/cenbotres/messages";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { keepsTold } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { give, hasRoom } from "./bag";
import { onDeed } from "./deeds";
import { EventTasks } from "./eventTasks";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { openDay } from "./player";
import { sendUnclaimed } from "./unclaimed";

/**
 * The table has no such column: rowsOf derives it, so rows must come from there and not straight
 * from the table.
 */
type Row = RowOf<"cenbo_sevenday"> & { readonly need: number };

const [UNDER_WAY, REACHED] = [1, 2];
const CLAIMED = 2;
/** The day of what the points of all days bring. */
const MILESTONES = 0;

/**
 * The first number of the first node is what a task needs; a row without nodes needs 0 and so
 * counts as reached.
 */
function rowsOf(func: number): Row[] {
  return DataCfg.rows("cenbo_sevenday")
    .filter((row) => row.func === func)
    .map((row) => ({ ...row, need: row.nodes[0]?.[1][0] ?? 0 }));
}

/**
 * Reached but unclaimed tasks bring nothing yet: of two rows worth 10 and 20, with only the second
 * claimed, the sum is 20.
 */
const pointsFor = (rows: readonly Row[], claimed: readonly number[]): number =>
  rows.reduce((sum, { id, points }) => (claimed.includes(id) ? sum + points : sum), 0);
const milestonesAt = (rows: readonly Row[], points: number): readonly Row[] =>
  rows.filter(({ day, need }) => day === MILESTONES && need <= points);

/** Tasks that open day by day; who claims them collects points, and the points bring rewards, too. */
class TreasureDays extends EventTasks<Row> {
  constructor(
    private readonly func: number,
    name: string,
    title: string,
  ) {
    super(
      name,
      () => rowsOf(func),
      (player) => (isFunctionOpen(player, func) ? "on" : ""),
      (player, due, _edition, claimed) => {
        // Due tasks count as claimed here, so their points can still reach a milestone: 40 claimed
        // and 20 due reach one that needs 60, and its award is sent along. Milestones claimed
        // before are left out.
        const done = [...claimed, ...due.map(({ id }) => id)];
        const reached = milestonesAt(this.rows(), pointsFor(this.rows(), done));
        const items = [...due, ...reached.filter(({ id }) => !claimed.includes(id))].flatMap(({ award }) => award);
        sendUnclaimed(player, title, items);
      },
    );
  }

  pointsOf(player: Player): number {
    return pointsFor(this.rows(), this.claimedBy(player));
  }

  private progressOf(player: Player, row: Row): number {
    // The cap keeps surplus out of the messages: 7 deeds of 5 needed show as 5.
    return Math.min(row.need, row.day === MILESTONES ? this.pointsOf(player) : this.done(player, row.deed));
  }

  states(player: Player): [tasks: messages.TaskState[], awards: messages.AwardState[]] {
    const rows = this.rows();
    const claimed = this.claimedBy(player);
    return [
      rows.map((row) => {
        const progress = this.progressOf(player, row);
        return [row.id, progress >= row.need ? REACHED : UNDER_WAY, progress];
      }),
      rows.map(({ id }) => [id, claimed.includes(id) ? CLAIMED : 0]),
    ];
  }

  take(player: Player, id: number): number {
    // An unknown id finds no row and is refused. Milestones have day 0, so the day check doesn't
    // hold them back.
    const row = this.rows().find((each) => each.id === id);
    const isDue =
      row !== undefined &&
      isFunctionOpen(player, this.func) &&
      row.day <= openDay(player) &&
      !this.claimedBy(player).includes(id) &&
      this.progressOf(player, row) >= row.need;
    if (!isDue) return REFUSED;
    // Checked before the claim is recorded, so a full bag leaves the reward to be claimed later.
    if (!hasRoom(player, row.award)) return NO_ROOM;
    this.claim(player, row);
    give(player, row.award, TOLD);
    return 0;
  }
}

/** The event of a server's first week, and the one that follows it. */
const events = new Map([
  [410, new TreasureDays(410, "sevenDays", "七日寻宝")],
  [474, new TreasureDays(474, "halfMonth", "半月寻宝")],
]);

answer(messages.askEvent, (player, [func]) => {
  const event = isFunctionOpen(player, func) ? events.get(func) : undefined;
  // An event that is closed or unknown is answered with empty lists and 0 points.
  const [tasks, awards] = event?.states(player) ?? [[], []];
  player.send(messages.eventState, [event ? [tasks] : [], awards, event?.pointsOf(player) ?? 0, func]);
});

function tell(player: Player): void {
  for (const [func, event] of events) {
    if (isFunctionOpen(player, func)) {
      player.send(messages.eventChanged, [func, event.pointsOf(player), ...event.states(player)]);
    }
  }
}
keepsTold(tell);

const told = new WeakMap<Player, string>();
/** Only what is further than before is news: monsters fall every second. */
onDeed.push((player, deed) => {
  for (const [func, event] of events) {
    if (!player.session || !isFunctionOpen(player, func) || !rowsOf(func).some((row) => row.deed === deed)) continue;
    // Ids, states and capped progress joined to one text. A sixth deed of 5 needed leaves it as it
    // was, so nothing is sent.
    const news = `${event.states(player)[0]}`;
    if (told.get(player) === news) continue;
    told.set(player, news);
    player.send(messages.eventChanged, [func, event.pointsOf(player), ...event.states(player)]);
  }
});

answer(messages.claimTask, (player, [func, id]) => {
  // Code 0 survives the "??", which steps in only for an unknown event.
  player.send(messages.taskClaimed, [events.get(func)?.take(player, id) ?? REFUSED]);
  tell(player);
});

/** He has claimed what the first two days brought. */
veteran((player) => {
  for (const [func, event] of events) {
    // Day 0 would bring in milestones. The six are the first in table order.
    const first = rowsOf(func)
      .filter(({ day }) => day > 0)
      .slice(0, 6);
    for (const row of first) event.claim(player, row);
  }
});
