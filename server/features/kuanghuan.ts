/*
 * Runs the revelry: a gift for the day, login tasks, a path walked with dice, and limited tasks.
 * Claims and rolls are refused unless the activity is open to the player. Rewards must fit into
 * the bag before anything is marked or spent, so a full bag costs the player nothing, and the
 * answers carry a code beside the refreshed state. What is left when the activity has ended, dice
 * as well as limited tasks reached in time, is paid through sendUnclaimed.
 */
import type { RowOf } from "../../content/table";
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import * as messages from "../../src/modules/kuanghuan/messages";
import { ClaimState } from "../../src/modules/widgets/Claimable";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { dayPart, days } from "../game/periods";
import { NO_ROOM, REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { countOf, give, hasRoom, spend } from "./bag";
import { DayTasks } from "./dayTasks";
import { mark } from "./deeds";
import { EventTasks } from "./eventTasks";
import { isFunctionOpen, runningActivities } from "./functions";
import { TOLD } from "./gains";
import { tellsWithActivities } from "./schedule";
import { sendUnclaimed } from "./unclaimed";

type Items = readonly (readonly [itemId: number, count: number])[];
const [REVELRY, GIFT, DICE] = [272, 272001, 18242402];
const FACES = 6;
const TITLE = "全民狂欢";
const SILENT = 0;
const HOUR = 3_600_000;

const own = rolePart("revelry", () => ({ field: 0, since: 0 }));
const today = dayPart("revelryDay", () => ({ isClaimed: false }));
const isRunning = (player: Player): boolean => isFunctionOpen(player, REVELRY);

/**
 * Gives all the rewards or none. Callers mark their claim only on 0, because after NO_ROOM the
 * player must be able to try again.
 */
function take(player: Player, rewards: Items, source = TOLD): number {
  if (!hasRoom(player, rewards)) return NO_ROOM;
  give(player, rewards, source);
  return 0;
}

// ---- the gift of the day

const giftOf = (): Items => {
  // The parameter is a flat list of item and count in turn, and a missing last count is read as 1:
  // [7, 3, 8] becomes [[7, 3], [8, 1]].
  const parts = BlendCfg.instance.getIntParam(GIFT) ?? [];
  return parts.flatMap((id, i) => (i % 2 === 0 ? [[id, parts[i + 1] ?? 1] as const] : []));
};
const revelryOf = (player: Player): messages.Revelry => {
  const end = runningActivities.get(REVELRY)?.(player)[4] ?? 0;
  // The claim is looked at first, so a gift taken today still shows as claimed when the revelry is
  // no longer running.
  const state = today(player).isClaimed ? ClaimState.claimed : isRunning(player) ? ClaimState.ready : ClaimState.notYet;
  return [Math.max(0, end - clock.now()), state];
};
answer(messages.askRevelry, (player) => player.send(messages.revelry, revelryOf(player)));
answer(messages.claimRevelryGift, (player) => {
  // The gift is handed over before the day is marked, and the mark is set before the state is
  // sent, so the player sees the result of this very claim.
  const code = isRunning(player) && !today(player).isClaimed ? take(player, giftOf()) : REFUSED;
  if (code === 0) today(player).isClaimed = true;
  player.send(messages.revelryChanged, revelryOf(player));
  player.send(messages.revelryGiftClaimed, [code]);
});

// ---- login tasks bring dice

mark("login", () => 1);
type Task = RowOf<"revelry_task"> & { readonly id: number };
/**
 * The task lists work with an id, while these tables call theirs taskID.
 */
const withId = <T extends { readonly taskID: number }>(row: T) => ({ ...row, id: row.taskID });
const logins = new DayTasks<Task>("revelryTasks", () => DataCfg.rows("revelry_task").map(withId));

function tellLogins(player: Player): void {
  // The records hold state before progress, but the message wants progress before state.
  const tasks = logins.records(player).map(([id, state, progress]) => [id, progress, state] as const);
  player.send(messages.loginTasks, [tasks]);
}
answer(messages.askLoginTasks, tellLogins);
logins.onProgress((player) => {
  if (player.session && isRunning(player)) tellLogins(player);
});
answer(messages.claimLoginTask, (player, [id]) => {
  const row = isRunning(player) ? logins.dueOf(player, id) : null;
  const code = row ? take(player, row.rewards) : REFUSED;
  if (row && code === 0) logins.claim(player, row);
  player.send(messages.loginTaskClaimed, [code]);
  // The rewards can hold dice, so the count on the path is told again.
  tellPath(player);
});

// ---- the dice path

const tellPath = (player: Player): void => player.send(messages.dicePath, [countOf(player, DICE), own(player).field]);
answer(messages.askDicePath, tellPath);

function roll(player: Player): readonly [points: number, field: number, prizes: Items] {
  const fields = DataCfg.rows("revelry_field");
  const points = 1 + Math.floor(Math.random() * FACES);
  // The path is a ring. With 30 fields, 5 points from field 28 lead to (28 + 5) % 30 = 3. The
  // lower bound of 1 keeps an empty table from giving NaN.
  const field = (own(player).field + points) % Math.max(1, fields.length);
  return [points, field, fields[field]?.rewards ?? []];
}

answer(messages.rollDice, (player) => {
  // Rolled before anything is paid, because the room needed in the bag depends on the field
  // reached. The roll itself stores nothing; the new field is kept further down, once the code is
  // 0.
  const [points, field, rewards] = roll(player);
  const isAllowed = isRunning(player) && hasRoom(player, rewards);
  // Spending stands last in the chain, so a die leaves the bag only when the revelry runs and the
  // prize fits.
  const code = !isRunning(player) ? REFUSED : !isAllowed ? NO_ROOM : spend(player, [[DICE, 1]]) ? 0 : TOO_FEW;
  if (code === 0) {
    own(player).field = field;
    // The client shows the prize when its light has arrived.
    give(player, rewards, SILENT);
  }
  player.send(messages.diceRolled, [code, points, field, code === 0 ? rewards : []]);
  tellPath(player);
});

/** Dice that are left when the revelry is over roll by themselves. */
keepsTold((player) => {
  const left = countOf(player, DICE);
  // All dice are spent at once before the first roll, so a later call finds none left and pays
  // nothing twice.
  if (left === 0 || isRunning(player) || !spend(player, [[DICE, left]])) return;
  const prizes = Array.from({ length: left }, () => {
    const [, field, rewards] = roll(player);
    // Stored within the loop because the next roll starts from this field.
    own(player).field = field;
    return rewards;
  });
  sendUnclaimed(player, TITLE, prizes.flat());
});

// ---- limited tasks

type Limited = RowOf<"limit_task"> & { readonly id: number };
const limited = new EventTasks<Limited>(
  "revelryLimited",
  () => DataCfg.rows("limit_task").map(withId),
  (player) => (isRunning(player) ? "revelry" : ""),
  (player, due) => {
    // Tasks that were finished after their hours had passed are left out here too.
    const rewards = due.filter(({ id }) => reachedInTime(player, id)).flatMap((row) => row.rewards);
    sendUnclaimed(player, TITLE, rewards);
  },
);

/** Their hours count from the day on which the role has met the revelry. */
function endOf(player: Player, { hours }: Limited): number {
  const part = own(player);
  // Set on the first call and kept from then on, so this read also writes. A task of 48 hours ends
  // 172,800,000 ms after the beginning of that day, and one with 0 hours has no end, which is
  // returned as 0.
  if (part.since === 0) part.since = days().begin;
  return hours > 0 ? part.since + hours * HOUR : 0;
}
const limitOf = (player: Player, row: Limited): messages.LimitTask => {
  const [id, state, progress] = limited.recordOf(player, row);
  const end = endOf(player, row);
  // A task finished after its end is shown as not yet reached. One that was recorded in time keeps
  // its ready state however late it is claimed.
  const isLate = state === ClaimState.ready && end > 0 && end < clock.now() && !reachedInTime(player, id);
  return [id, end, isLate ? ClaimState.notYet : state, progress];
};
/** What was reached in time stays claimable. */
const reached = rolePart("revelryReached", () => ({ ids: [] as number[] }));
const reachedInTime = (player: Player, id: number): boolean => reached(player).ids.includes(id);

/**
 * Records the tasks reached in time before it sends the list, since both the states sent here and
 * later claims depend on that record. A ready task counts as in time when it has no end or when
 * the end has not passed.
 */
function tellLimited(player: Player): void {
  const rows = DataCfg.rows("limit_task").map(withId);
  for (const row of rows) {
    const [, state] = limited.recordOf(player, row);
    const end = endOf(player, row);
    const isInTime = state === ClaimState.ready && (end === 0 || end >= clock.now());
    if (isInTime && !reachedInTime(player, row.id)) reached(player).ids.push(row.id);
  }
  player.send(messages.limitTasks, [rows.map((row) => limitOf(player, row))]);
}
limited.onProgress((player) => {
  // Progress has to pass through here while the hours still run: this is where a finished task
  // gets its record, even if the player claims it much later.
  if (isRunning(player)) tellLimited(player);
});
answer(messages.claimLimitTask, (player, [id]) => {
  // Being due is not enough; without the record made by tellLimited the claim is refused.
  const row = isRunning(player) && reachedInTime(player, id) ? limited.dueOf(player, id) : null;
  const code = row ? take(player, row.rewards) : REFUSED;
  if (row && code === 0) limited.claim(player, row);
  tellLimited(player);
  player.send(messages.limitTaskClaimed, [code]);
});

tellsWithActivities(REVELRY, (player) => {
  player.send(messages.revelryChanged, revelryOf(player));
  tellLogins(player);
  tellPath(player);
  tellLimited(player);
});

veteran((player) => give(player, [[DICE, 5]], SILENT));
