/*
 * Runs two passes of levels that start over each month, one for couples and one for single
 * players, with one class for both. Deeds move tasks forward, claimed tasks bring experience,
 * experience brings levels, and levels bring rewards in a normal row and, once activated, an extra
 * one. Nothing is reset by a timer: periodOf notices a new day, week or month when it is next
 * asked, so methods call it before they rely on the stored part. Requests go through done, which
 * sends the new state when the action has succeeded.
 */
import type { RowOf } from "../../content/table";
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { PASS_EXP } from "../../src/modules/marriage/items";
import * as messages from "../../src/modules/pass_token/messages";
import { isWeeklyReward, type Pass, passes } from "../../src/modules/pass_token/passes";
import { INGOT } from "../../src/modules/player/currencies";
import { summed } from "../../src/utils/summed";
import { clock } from "../game/clock";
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
import { sendsUnclaimed } from "./unclaimed";

type Amounts = readonly (readonly [itemId: number, count: number])[];
type Task = RowOf<"pass_task">;

const { AwardState } = messages;
const [PRICE, PRICE_OF_LEVEL] = [901712, 901713];
const SINGLE = 17106;
const EDITIONS = 2;
const [DAY, WEEK, MONTH] = [1, 2, 3] as const;
const NEW_WEEK_AT = 5;

/**
 * What a new month sets back. It is a function so that each reset gets lists of its own.
 */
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
  /**
   * Totals by name of deed at the time the period was first seen; progress is what has come on
   * top.
   */
  before: Record<string, number>;
  claimed: number[];
}

/**
 * The periods and the time of the weekly reward outlast the change of month.
 */
const kept = () => ({ ...fresh(), periods: {} as Record<number, Period>, weeklyAt: 0 });

/** Names the day, the week or the month that runs now. */
const nameOf = (cycle: number): string => (cycle === MONTH ? months : cycle === WEEK ? weeks() : days()).name;
/**
 * The two editions take turns: January is 1, February 2, March 1 again.
 */
const month = (): number => 1 + (new Date(months.begin).getMonth() % EDITIONS);
const priceOf = (param: number): number => BlendCfg.instance.getIntParam(param)?.[0] ?? 0;

/** A pass that begins anew each month. That of couples asks for a partner, and both work for it. */
class MonthPass {
  /**
   * The finished tasks found at the last deed, as a string of ids; it is held in memory and not
   * stored with the role.
   */
  private readonly told = new WeakMap<Player, string>();

  constructor(
    private readonly pass: Pass,
    readonly partOf: (player: Player) => ReturnType<typeof kept>,
    private readonly isOfCouples: boolean,
  ) {
    // Compares the stored name itself instead of calling periodOf, which would wipe the levels of
    // a past month while they are being asked for.
    sendsUnclaimed(months, pass.name, (player) =>
      this.partOf(player).periods[MONTH]?.begun === nameOf(MONTH) ? this.dueOf(player).awards : [],
    );
  }

  private mateOf(player: Player): Player | null {
    return this.isOfCouples ? partnerOf(player) : null;
  }

  /** A new month begins the pass anew. */
  periodOf(player: Player, cycle: number): Period {
    const part = this.partOf(player);
    const known = part.periods[cycle];
    const begun = nameOf(cycle);
    // As long as the name fits, the same record is returned, so callers may change its claimed
    // list directly.
    if (known?.begun === begun) return known;
    // The very first month has nothing to set back. The part is changed in place, so a reference
    // taken before stays valid.
    if (cycle === MONTH && known) Object.assign(part, fresh());
    const before = Object.fromEntries(this.tasks.map(({ deed }) => [deed, doneSince(player, deed)]));
    return (part.periods[cycle] = { begun, before, claimed: [] });
  }

  // ---- tasks

  private get rows(): readonly Task[] {
    return DataCfg.rows("pass_task").filter(({ passId }) => passId === this.pass.id);
  }

  private get tasks(): readonly Task[] {
    return this.rows.filter((row) => !isWeeklyReward(row));
  }

  private ownDeeds(player: Player, { cycle, deed }: Task): number {
    // A deed that is missing from before counts with its whole total.
    return doneSince(player, deed, this.periodOf(player, cycle).before[deed]);
  }

  /** What lasts a month both do together; sample people keep pace. */
  private progressOf(player: Player, task: Task): number {
    const own = this.ownDeeds(player, task);
    const partner = task.cycle === MONTH ? this.mateOf(player) : null;
    if (!partner) return own;
    // A partner without an account counts as having done the same: 2500 of one's own make 5000. A
    // partner with an account adds his real deeds.
    return own + (partner.role.account === "" ? own : this.ownDeeds(partner, task));
  }

  private stateOf(player: Player, task: Task): number {
    if (this.periodOf(player, task.cycle).claimed.includes(task.taskId)) return AwardState.claimed;
    // A task without a parameter is finished by a single deed.
    return this.progressOf(player, task) >= (task.param[0] ?? 1) ? AwardState.claimable : AwardState.notYet;
  }

  // ---- levels

  private get levels(): readonly RowOf<"pass_level">[] {
    return DataCfg.rows("pass_level").filter((row) => row.passId === this.pass.id && row.month === month());
  }

  private get highest(): number {
    // The 0 is needed for an empty table, where the maximum would otherwise be minus infinity.
    return Math.max(0, ...this.levels.map(({ level }) => level));
  }

  private gain(player: Player, exp: number): void {
    const part = this.partOf(player);
    part.exp += exp;
    // The row at index level - 1 says what it costs to leave the level, so rows must be sorted
    // from level 1 without gaps. If levels 3 and 4 cost 100 each, 170 at level 3 become 70 at
    // level 4. The increment comes after the lookup and thus fetches the row of the level just
    // reached. At the highest level, experience piles up without effect.
    for (let row = this.levels[part.level - 1]; row && part.exp >= row.exp && part.level < this.highest; ) {
      part.exp -= row.exp;
      row = this.levels[part.level++];
    }
  }

  /** The partner's pass makes one's own cheaper. */
  private isHalfPrice(player: Player): boolean {
    const partner = this.mateOf(player);
    // Partners without an account don't lower the price.
    return partner !== null && partner.role.account !== "" && this.partOf(partner).isActivated;
  }

  private dataOf(player: Player): messages.PassData {
    // Must come before the part is read below, or the first look in a new month would show last
    // month's levels.
    this.periodOf(player, MONTH);
    const { id } = this.pass;
    // The default serves stored parts that have no weeklyAt.
    const { level, exp, isActivated, normal, extra, weeklyAt = 0 } = this.partOf(player);
    const states = (claimed: readonly number[]): messages.LevelStates =>
      this.levels
        .filter((row) => row.level <= level)
        .map((row) => [row.level, claimed.includes(row.level) ? AwardState.claimed : AwardState.claimable]);
    const reached = [id, level, exp, isActivated, states(normal), states(extra), months.end] as const;
    return [
      [[...reached, weeklyAt, null, month(), this.isHalfPrice(player)]],
      this.tasks.map((task) => [id, task.taskId, this.stateOf(player, task), this.progressOf(player, task)]),
      null,
      this.isOfCouples
        ? this.tasks.filter(({ cycle }) => cycle === MONTH).map((task) => [task.taskId, this.progressOf(player, task)])
        : [],
    ];
  }

  tell(player: Player): void {
    player.send(messages.passData, [this.pass.id, this.dataOf(player)]);
  }

  isOpen(player: Player): boolean {
    return isFunctionOpen(player, this.pass.funcId);
  }

  /** Only what finishes a task is news. */
  hear(player: Player, name: string): void {
    if (!player.session || !this.isOpen(player)) return;
    const due = this.tasks.filter((task) => task.deed === name && this.stateOf(player, task) === AwardState.claimable);
    const news = due.map(({ taskId }) => taskId).join();
    // The same list twice in a row is sent once. An empty list isn't sent but is remembered, so a
    // task that is finished again the next day is news again.
    if (news !== "" && this.told.get(player) !== news) this.tell(player);
    this.told.set(player, news);
  }

  // ---- what is asked; each answers with the code that the client gets

  /** Why the player can't do anything with the pass; 0 when he can. */
  private refusalOf(player: Player): number {
    if (!this.isOpen(player)) return REFUSED;
    return this.isOfCouples && !partnerOf(player) ? SINGLE : 0;
  }

  /** The levels that wait, and the sums of what they bring. */
  private dueOf(player: Player) {
    const part = this.partOf(player);
    const due = (claimed: readonly number[]) =>
      this.levels.filter(({ level }) => level <= part.level && !claimed.includes(level));
    // The rows keep separate lists of claimed levels. Whoever activates at level 23 therefore gets
    // all 23 extra rewards at once, even if the normal ones are long claimed.
    const [normal, extra] = [due(part.normal), part.isActivated ? due(part.extra) : []];
    // Of each level only the first entry of its award counts.
    const awards = summed([
      ...normal.flatMap(({ award }) => award.slice(0, 1)),
      ...extra.flatMap((row) => row.extraAward.slice(0, 1)),
    ]);
    return { normal, extra, awards };
  }

  claimLevels(player: Player): [code: number, awards: Amounts] {
    const refusal = this.refusalOf(player);
    if (refusal !== 0) return [refusal, []];
    this.periodOf(player, MONTH);
    const part = this.partOf(player);
    const { normal, extra, awards } = this.dueOf(player);
    if (normal.length + extra.length === 0) return [REFUSED, []];
    if (!hasRoom(player, awards)) return [NO_ROOM, []];
    // Marked after the check for room, so that a refused claim leaves every level waiting.
    part.normal.push(...normal.map(({ level }) => level));
    part.extra.push(...extra.map(({ level }) => level));
    give(player, awards, LISTED);
    return [0, awards];
  }

  claimTask(player: Player, taskId: number): number {
    const task = this.tasks.find((row) => row.taskId === taskId);
    // Weekly tasks of couples need an activated pass; the other pass has no such lock.
    const isLocked = this.isOfCouples && task?.cycle === WEEK && !this.partOf(player).isActivated;
    const isDue = task && !isLocked && this.stateOf(player, task) === AwardState.claimable;
    // A refusal of the whole pass goes before that of the task, since 0 falls through to the
    // second check.
    const code = this.refusalOf(player) || (isDue ? 0 : REFUSED);
    if (code !== 0 || !task) return code;
    this.periodOf(player, task.cycle).claimed.push(taskId);
    // Experience for the pass doesn't go into the bag but is summed up and handed to gain; the
    // other items are given as usual.
    const others = task.award.filter(([itemId]) => itemId !== PASS_EXP);
    this.gain(
      player,
      task.award.reduce((sum, [itemId, count]) => (itemId === PASS_EXP ? sum + count : sum), 0),
    );
    if (others.length > 0) give(player, others, TOLD);
    return 0;
  }

  claimWeekly(player: Player): number {
    const part = this.partOf(player);
    const award = this.rows.find(isWeeklyReward)?.award ?? [];
    this.periodOf(player, MONTH);
    // The time of the last claim is compared with the start of the current week. As it isn't set
    // back with the month, a month that changes within a week brings no second reward.
    const isTaken = (part.weeklyAt ?? 0) >= weeks(NEW_WEEK_AT).begin;
    if (award.length === 0 || !part.isActivated || isTaken) return REFUSED;
    if (!hasRoom(player, award)) return NO_ROOM;
    part.weeklyAt = clock.now();
    give(player, award, TOLD);
    return 0;
  }

  buyLevels(player: Player, count: number): number {
    this.periodOf(player, MONTH);
    const part = this.partOf(player);
    // Demanding a positive count also keeps a negative one from turning the price into a gain.
    const isPossible = count > 0 && part.level + count <= this.highest;
    const refusal = this.refusalOf(player) || (isPossible ? 0 : REFUSED);
    if (refusal !== 0) return refusal;
    // Spending is the last condition, because it takes the ingots when it succeeds. The experience
    // gathered so far stays.
    if (!spend(player, [[INGOT, count * priceOf(PRICE_OF_LEVEL)]])) return NO_INGOTS;
    part.level += count;
    return 0;
  }

  activate(player: Player): number {
    this.periodOf(player, MONTH);
    const part = this.partOf(player);
    const price = priceOf(PRICE) / (this.isHalfPrice(player) ? 2 : 1);
    const refusal = this.refusalOf(player) || (part.isActivated ? REFUSED : 0);
    if (refusal !== 0) return refusal;
    // Half of an odd price is rounded up: 99 becomes 50.
    if (!spend(player, [[INGOT, Math.ceil(price)]])) return NO_INGOTS;
    part.isActivated = true;
    return 0;
  }
}

const couples = new MonthPass(passes.marriage, rolePart("couplePass", kept), true);
const soaring = new MonthPass(passes.soaring, rolePart("soaringPass", kept), false);
const all = [couples, soaring];
const passOf = (id: number): MonthPass | undefined =>
  id === passes.marriage.id ? couples : id === passes.soaring.id ? soaring : undefined;

// An unknown id gets no reply here, while the actions below answer it with a refusal.
answer(messages.askPass, (player, [id]) => passOf(id)?.tell(player));
keepsTold((player) => {
  for (const pass of all) if (pass.isOpen(player)) pass.tell(player);
});
onDeed.push((player, name) => {
  for (const pass of all) pass.hear(player, name);
});

/** The new state comes before the answer. */
function done(player: Player, id: number, act: (pass: MonthPass) => number): number {
  const pass = passOf(id);
  const code = pass ? act(pass) : REFUSED;
  if (code === 0) pass?.tell(player);
  return code;
}

answer(messages.claimLevels, (player, [id]) => {
  // The list leaves the callback through this variable, since done passes on just the code.
  let awards: Amounts = [];
  const code = done(player, id, (pass) => {
    const [result, gains] = pass.claimLevels(player);
    awards = gains;
    return result;
  });
  player.send(messages.levelsClaimed, [code, awards]);
});
answer(messages.claimTask, (player, [id, taskId]) =>
  player.send(messages.taskClaimed, [done(player, id, (pass) => pass.claimTask(player, taskId))]),
);
answer(messages.claimWeekly, (player, [id]) =>
  player.send(messages.weeklyClaimed, [done(player, id, (pass) => pass.claimWeekly(player))]),
);
answer(messages.buyLevels, (player, [id, count]) =>
  player.send(messages.levelsBought, [done(player, id, (pass) => pass.buyLevels(player, count))]),
);
answer(messages.activatePass, (player, [id]) =>
  player.send(messages.passActivated, [done(player, id, (pass) => pass.activate(player))]),
);

/** He is on his way with both, and hasn't made up his mind about the gold tokens. */
veteran((player) => {
  for (const pass of all) {
    // Without earlier totals, everything he has ever done counts for the running periods.
    for (const cycle of [DAY, WEEK, MONTH]) pass.periodOf(player, cycle).before = {};
    // Levels 1 to 20 are claimed and he stands at 23, so three normal rewards wait.
    Object.assign(pass.partOf(player), { level: 23, exp: 40, normal: Array.from({ length: 20 }, (_, i) => i + 1) });
  }
});
