/*
 * Runs three offers: rewards for coming in a week with a payment, tasks of the week that give
 * points and an item, and a fund that pays out by the days since its purchase. The first two rest
 * on state kept for the week, while the fund keeps its own in the role, tied to its latest
 * payment. Claims are checked against that state, and the tell functions send the whole picture of
 * an offer rather than single changes.
 */
import type { RowOf } from "../../content/table";
import { DataCfg } from "../../src/modules/config/DataCfg";
import * as messages from "../../src/modules/week/messages";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { days, weekPart, weeks } from "../game/periods";
import { NO_ROOM, REFUSED, SOLD_OUT } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { onAttributes } from "./attributes";
import { give, hasRoom } from "./bag";
import { beforeDeed, doneSince, onDeed } from "./deeds";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { payEvent, TierState } from "./payEvents";
import { boughtBefore, paidSince, paymentsOf, sells } from "./recharge";

const [PAYING, TASKS, FUND_FUNCTION] = [5600, 479, 902310];
const DAY_MS = 86_400_000;
const tiersOf = (event: string): readonly RowOf<"pay_tier">[] =>
  DataCfg.rows("pay_tier").filter((tier) => tier.event === event);

const ofWeek = weekPart("week", () => ({
  /** The days on which the player came. */
  days: [] as string[],
  /** What had been done when the week began for him. */
  before: null as Record<string, number> | null,
}));

/** On how many days of this week the player has been here. */
export function daysCome(player: Player): number {
  // Asking also records today, but only for a player with a session. Each day is entered once, so
  // more calls on the same day give the same count.
  const part = ofWeek(player);
  if (player.session && !part.days.includes(days().name)) part.days.push(days().name);
  return part.days.length;
}

// ---- for who has paid something this week

const logins = payEvent({
  name: "loginPay",
  funcId: PAYING,
  period: weeks(),
  title: "每周直购",
  hears: "payments",
  tiers: () => tiersOf("loginPay"),
  earned: (player, tier, { begin, end }) =>
    paidSince(player, begin, end) > 0 && daysCome(player) >= tier.days ? 1 : 0,
  tell: tellLogins,
});
function tellLogins(player: Player): void {
  player.send(messages.loginPay, [logins.states(player), paidSince(player, weeks().begin)]);
}
answer(messages.claimLoginPay, (player, [id]) => player.send(messages.loginPayClaimed, [logins.claim(player, id)]));

// ---- for being active

const tasks = () => DataCfg.rows("week_task");
function before(player: Player): Record<string, number> {
  // Taken at the first call of the week and then kept: progress is what has been done beyond these
  // counts. Tasks with the same deed share one start.
  const part = ofWeek(player);
  return (part.before ??= Object.fromEntries(tasks().map(({ deed }) => [deed, doneSince(player, deed)])));
}
// Taken any later, the start would already hold the first deed of the week, and that deed would be
// lost to the tasks.
beforeDeed.push(before);

const progressOf = (player: Player, { deed }: RowOf<"week_task">): number =>
  doneSince(player, deed, before(player)[deed]);
const isDone = (player: Player, task: RowOf<"week_task">): boolean => progressOf(player, task) >= task.need;
const pointsOf = (player: Player): number =>
  tasks().reduce((sum, task) => sum + (isDone(player, task) ? task.points : 0), 0);

const active = { funcId: TASKS, period: weeks(), title: "每周狂欢", hears: "payments", tell: tellTasks } as const;
const points = payEvent({
  ...active,
  name: "weekPoints",
  tiers: () => tiersOf("weekPoints"),
  earned: (player, { need }) => (pointsOf(player) >= need ? 1 : 0),
});
const item = payEvent({
  ...active,
  name: "weekItem",
  tiers: () => tiersOf("weekItem"),
  earned: (player) => (tasks().every((task) => isDone(player, task)) ? 1 : 0),
});

/** Each task is told in so many steps: of two thousand beasts not every one is news. */
const STEPS = 20;
/**
 * With a need of 2000 a step is 100 beasts: 150 killed give floor(20 * 150 / 2000) = 1. What goes
 * beyond the need is cut off, so a finished task makes no more news.
 */
const stepsOf = (player: Player): string =>
  tasks()
    .map((task) => Math.floor((STEPS * Math.min(task.need, progressOf(player, task))) / task.need))
    .join();
const toldSteps = new WeakMap<Player, string>();

function tellTasks(player: Player): void {
  toldSteps.set(player, stepsOf(player));
  const states = tasks().map((task) => [task.id, isDone(player, task) ? 1 : 0, progressOf(player, task)] as const);
  const claimed = points.states(player).flatMap(([id, state]) => (state === TierState.claimed ? [id] : []));
  // Only the state of the first item tier is told; without any tier it is notYet.
  const [[, itemState = TierState.notYet] = []] = item.states(player);
  player.send(messages.weekTasks, [pointsOf(player), states, claimed, itemState]);
}
answer(messages.claimWeekPoints, (player, [id]) => player.send(messages.weekPointsClaimed, [points.claim(player, id)]));
answer(messages.claimWeekItem, (player) =>
  player.send(messages.weekItemClaimed, [item.claim(player, tiersOf("weekItem")[0]?.id ?? 0)]),
);

onDeed.push((player, name) => {
  if (!player.session || !isFunctionOpen(player, TASKS) || !tasks().some((task) => task.deed === name)) return;
  if (toldSteps.get(player) !== stepsOf(player)) tellTasks(player);
});

// ---- the fund

const fund = rolePart("weekFund", () => ({ begun: 0, claimed: [] as number[] }));

/** The latest one; it begins with the day of its payment. */
function fundOf(player: Player) {
  // The time of the payment identifies the fund: when it differs from begun, the claims start
  // again from empty. 0 stands for never paid.
  const [paidAt = 0] = paymentsOf(player).findLast(([, index]) => index === messages.FUND) ?? [];
  const part = fund(player);
  if (part.begun !== paidAt) Object.assign(part, { begun: paidAt, claimed: [] });
  return part;
}

function infoOf(player: Player): messages.Fund {
  const { begun, claimed } = fundOf(player);
  // It can be begun again once everything is claimed.
  if (begun === 0 || claimed.length >= tiersOf("weekFund").length) return [0, 0, []];
  const first = new Date(begun).setHours(0, 0, 0, 0);
  // Counted between midnights: for a payment on Thursday at noon, Thursday is day 1 and Friday day
  // 2. Rounding evens out days of 23 or 25 hours.
  return [1, Math.round((days().begin - first) / DAY_MS) + 1, claimed];
}
const tellFund = (player: Player): void => player.send(messages.fund, infoOf(player));
answer(messages.askFund, tellFund);
sells((index) => index === messages.FUND, {
  refusal: (player) => (!isFunctionOpen(player, FUND_FUNCTION) ? REFUSED : infoOf(player)[0] === 1 ? SOLD_OUT : 0),
  bought: tellFund,
});

function claimFund(player: Player, id: number): number {
  const tier = tiersOf("weekFund").find((one) => one.id === id);
  const [isPaid, day, claimed] = infoOf(player);
  if (!tier || isPaid !== 1 || day < tier.days || claimed.includes(id)) return REFUSED;
  if (!hasRoom(player, tier.rewards)) return NO_ROOM;
  // Entered only after the checks, so a full bag leaves the day to be claimed later. After the
  // last claim tellFund reports no running fund.
  fundOf(player).claimed.push(id);
  give(player, tier.rewards, TOLD);
  tellFund(player);
  return 0;
}
answer(messages.claimFund, (player, [id]) => player.send(messages.fundClaimed, [claimFund(player, id)]));

const told = new WeakSet<Player>();
function tellAll(player: Player): void {
  // He isn't marked as told while this is closed, so a later change of his attributes tries again.
  if (!isFunctionOpen(player, PAYING)) return;
  told.add(player);
  tellLogins(player);
  tellTasks(player);
}
keepsTold((player) => {
  // Today is entered first, even while the payments are closed, so that the states told next
  // include it.
  daysCome(player);
  tellAll(player);
  tellFund(player);
});
// Clients don't ask: they hear of the week when it opens to them.
onAttributes.push((player) => {
  if (player.session && !told.has(player)) tellAll(player);
});

/** He has put something into the fund three days ago, and been active. */
veteran((player) => {
  boughtBefore(player, 3, messages.FUND);
  // The payment has to be there before this: fundOf empties the claims when it meets a new one.
  fundOf(player).claimed = [1, 2];
  before(player).gate = -12;
  before(player).copy = -16;
  before(player).boss = -4;
  // Monday keeps none of the two, Tuesday one, Wednesday to Saturday both. The max turns Sunday's
  // -1 into 0, since slice would count it from the end.
  ofWeek(player).days = ["1", "2"].slice(0, Math.max(0, new Date(clock.now()).getDay() - 1));
});
