import type { RowOf } from "../../content/table";
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { PASS_EXP } from "../../src/modules/marriage/items";
import * as messages from "../../src/modules/pass_token/messages";
import { passes } from "../../src/modules/pass_token/passes";
import { INGOT } from "../../src/modules/player/currencies";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { days, months, weeks } from "../game/periods";
import { NO_INGOTS, NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { give, hasRoom, spend } from "./bag";
import { doneSince, onDeed } from "./deeds";
import { isFunctionOpen } from "./functions";
import { LISTED, TOLD } from "./gains";
import { partnerOf } from "./marriage";

type Amounts = readonly (readonly [itemId: number, count: number])[];
type Task = RowOf<"pass_task">;

const { AwardState } = messages;
const PASS = passes.marriage.id;
const COUPLE_PASS = passes.marriage.funcId;
const [PRICE, PRICE_OF_LEVEL] = [901712, 901713];
const SINGLE = 17106;
const EDITIONS = 2;
const [DAY, WEEK, MONTH] = [1, 2, 3] as const;

const fresh = () => ({
  level: 1,
  exp: 0,
  isActivated: false,
  normal: [] as number[],
  extra: [] as number[],
});

/** What had been done when a day, week or month began, and which of its tasks are claimed. */
interface Period {
  begun: string;
  before: Record<string, number>;
  claimed: number[];
}

const pass = rolePart("couplePass", () => ({
  ...fresh(),
  periods: {} as Record<number, Period>,
}));

// ---- time

/** Names the day, the week or the month that runs now. */
const nameOf = (cycle: number): string => (cycle === MONTH ? months : cycle === WEEK ? weeks() : days()).name;

/** A new month begins the pass anew. */
function periodOf(player: Player, cycle: number): Period {
  const part = pass(player);
  const known = part.periods[cycle];
  const begun = nameOf(cycle);
  if (known?.begun === begun) return known;
  if (cycle === MONTH && known) Object.assign(part, fresh());
  const before = Object.fromEntries(tasks().map(({ deed }) => [deed, doneSince(player, deed)]));
  return (part.periods[cycle] = { begun, before, claimed: [] });
}

// ---- tasks

const tasks = (): readonly Task[] => DataCfg.rows("pass_task").filter(({ passId }) => passId === PASS);

const ownDeeds = (player: Player, { cycle, deed }: Task): number =>
  doneSince(player, deed, periodOf(player, cycle).before[deed]);

/** What lasts a month both do together; sample people keep pace. */
function progressOf(player: Player, task: Task): number {
  const own = ownDeeds(player, task);
  const partner = task.cycle === MONTH ? partnerOf(player) : null;
  if (!partner) return own;
  return own + (partner.role.account === "" ? own : ownDeeds(partner, task));
}

function stateOf(player: Player, task: Task): number {
  if (periodOf(player, task.cycle).claimed.includes(task.taskId)) return AwardState.claimed;
  return progressOf(player, task) >= (task.param[0] ?? 1) ? AwardState.claimable : AwardState.notYet;
}

// ---- levels

const month = (): number => 1 + (new Date(months.begin).getMonth() % EDITIONS);
const levels = (): readonly RowOf<"pass_level">[] =>
  DataCfg.rows("pass_level").filter((row) => row.passId === PASS && row.month === month());
const highest = (): number => Math.max(0, ...levels().map(({ level }) => level));

function gain(player: Player, exp: number): void {
  const part = pass(player);
  part.exp += exp;
  for (let row = levels()[part.level - 1]; row && part.exp >= row.exp && part.level < highest(); ) {
    part.exp -= row.exp;
    row = levels()[part.level++];
  }
}

/** The partner's pass makes one's own cheaper. */
function isHalfPrice(player: Player): boolean {
  const partner = partnerOf(player);
  return partner !== null && partner.role.account !== "" && pass(partner).isActivated;
}

function dataOf(player: Player): messages.PassData {
  periodOf(player, MONTH);
  const { level, exp, isActivated, normal, extra } = pass(player);
  const states = (claimed: readonly number[]): messages.LevelStates =>
    levels()
      .filter((row) => row.level <= level)
      .map((row) => [row.level, claimed.includes(row.level) ? AwardState.claimed : AwardState.claimable]);
  const reached = [PASS, level, exp, isActivated, states(normal), states(extra), months.end] as const;
  return [
    [[...reached, 0, null, month(), isHalfPrice(player)]],
    tasks().map((task) => [PASS, task.taskId, stateOf(player, task), progressOf(player, task)]),
    null,
    tasks()
      .filter(({ cycle }) => cycle === MONTH)
      .map((task) => [task.taskId, progressOf(player, task)]),
  ];
}

const tell = (player: Player): void => player.send(messages.passData, [PASS, dataOf(player)]);

// ---- what is asked

answer(messages.askPass, (player, [id]) => {
  if (id === PASS) tell(player);
});
keepsTold((player) => {
  if (isFunctionOpen(player, COUPLE_PASS)) tell(player);
});

const told = new WeakMap<Player, string>();
/** Only what finishes a task is news. */
onDeed.push((player, name) => {
  if (!player.session || !isFunctionOpen(player, COUPLE_PASS)) return;
  const due = tasks().filter((task) => task.deed === name && stateOf(player, task) === AwardState.claimable);
  const news = due.map(({ taskId }) => taskId).join();
  if (news !== "" && told.get(player) !== news) tell(player);
  told.set(player, news);
});
/** Why the player can't do anything with the pass; 0 when he can. */
const refusalOf = (player: Player, id: number): number =>
  id !== PASS || !isFunctionOpen(player, COUPLE_PASS) ? REFUSED : partnerOf(player) ? 0 : SINGLE;

answer(messages.claimLevels, (player, [id]) => {
  const [code, awards] = claimLevels(player, id);
  if (code === 0) tell(player);
  player.send(messages.levelsClaimed, [code, awards]);
});

function claimLevels(player: Player, id: number): [code: number, awards: Amounts] {
  const refusal = refusalOf(player, id);
  if (refusal !== 0) return [refusal, []];
  periodOf(player, MONTH);
  const part = pass(player);
  const due = (claimed: readonly number[]) =>
    levels().filter(({ level }) => level <= part.level && !claimed.includes(level));
  const [normal, extra] = [due(part.normal), part.isActivated ? due(part.extra) : []];
  const awards = [
    ...normal.flatMap(({ award }) => award.slice(0, 1)),
    ...extra.flatMap((row) => row.extraAward.slice(0, 1)),
  ];
  if (normal.length + extra.length === 0) return [REFUSED, []];
  if (!hasRoom(player, awards)) return [NO_ROOM, []];
  part.normal.push(...normal.map(({ level }) => level));
  part.extra.push(...extra.map(({ level }) => level));
  const sums = new Map<number, number>();
  for (const [itemId, count] of awards) sums.set(itemId, (sums.get(itemId) ?? 0) + count);
  give(player, [...sums], LISTED);
  return [0, [...sums]];
}

answer(messages.claimTask, (player, [id, taskId]) => {
  const task = tasks().find((row) => row.taskId === taskId);
  const isLocked = task?.cycle === WEEK && !pass(player).isActivated;
  const isDue = task && !isLocked && stateOf(player, task) === AwardState.claimable;
  const code = refusalOf(player, id) || (isDue ? 0 : REFUSED);
  if (code === 0 && task) {
    periodOf(player, task.cycle).claimed.push(taskId);
    const others = task.award.filter(([itemId]) => itemId !== PASS_EXP);
    gain(
      player,
      task.award.reduce((sum, [itemId, count]) => (itemId === PASS_EXP ? sum + count : sum), 0),
    );
    if (others.length > 0) give(player, others, TOLD);
    tell(player);
  }
  player.send(messages.taskClaimed, [code]);
});

const priceOf = (param: number): number => BlendCfg.instance.getIntParam(param)?.[0] ?? 0;

answer(messages.buyLevels, (player, [id, count]) => {
  periodOf(player, MONTH);
  const part = pass(player);
  const isPossible = count > 0 && part.level + count <= highest();
  const refusal = refusalOf(player, id) || (isPossible ? 0 : REFUSED);
  const code = refusal || (spend(player, [[INGOT, count * priceOf(PRICE_OF_LEVEL)]]) ? 0 : NO_INGOTS);
  if (code === 0) {
    part.level += count;
    tell(player);
  }
  player.send(messages.levelsBought, [code]);
});

answer(messages.activatePass, (player, [id]) => {
  periodOf(player, MONTH);
  const part = pass(player);
  const price = priceOf(PRICE) / (isHalfPrice(player) ? 2 : 1);
  const refusal = refusalOf(player, id) || (part.isActivated ? REFUSED : 0);
  const code = refusal || (spend(player, [[INGOT, Math.ceil(price)]]) ? 0 : NO_INGOTS);
  if (code === 0) {
    part.isActivated = true;
    tell(player);
  }
  player.send(messages.passActivated, [code]);
});

/** He is on his way, and hasn't made up his mind about the gold token. */
veteran((player) => {
  for (const cycle of [DAY, WEEK, MONTH]) periodOf(player, cycle).before = {};
  Object.assign(pass(player), { level: 23, exp: 40, normal: Array.from({ length: 20 }, (_, i) => i + 1) });
});
