import { type Activity, activities as plan } from "../../content/plan/activities";
import { ActionOpenCfg } from "../../src/modules/config/ActionOpenCfg";
import { type ActivityRow, activities, askActivities } from "../../src/modules/funcOpen/messages";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { weeks } from "../game/periods";
import { answer } from "../game/requests";
import type { Session } from "../game/Session";
import { onAttributes } from "./attributes";
import { fulfils, isFunctionOpen, isRunning, runningActivities } from "./functions";
import { onGate } from "./gates";
import { openDay } from "./player";

type Line = Omit<Activity, "from"> & Partial<Pick<Activity, "from">>;

const [ENDED, RUNS, WEEK, FIRST_EDITION_DAYS] = [0, 1, 7, 7];

const DAY = 86_400_000;

/** 1 for Monday. */
const weekday = (): number => new Date(clock.now()).getDay() || WEEK;

/** The beginning of a day, counted from today. */
function dayAfter(days: number): number {
  const now = new Date(clock.now());
  return new Date(now.getFullYear(), now.getMonth(), now.getDate() + days).getTime();
}

/** Editions change with a Monday: a server that is young then has the first one until the week has ended. */
export function editionOf(player: Player): 1 | 2 {
  const daysOfWeek = Math.round((dayAfter(0) - weeks().begin) / DAY);
  return openDay(player) - daysOfWeek <= FIRST_EDITION_DAYS ? 1 : 2;
}

function isOn(player: Player, { from, days, weekdays }: Line): boolean {
  const [first = 1, last = Number.POSITIVE_INFINITY] = days ?? [];
  const day = openDay(player);
  return (
    day >= first && day <= last && (weekdays?.includes(weekday()) ?? true) && fulfils(player, from ? [[from]] : [])
  );
}

/** With its last day; without one on Monday, or when days come on which it rests. */
function endOf(player: Player, { days, weekdays }: Line): number {
  if (days?.[1]) return dayAfter(days[1] - openDay(player) + 1);
  const left = WEEK - weekday() + 1;
  const rest = Array.from({ length: left }, (_, n) => n).find((n) => weekdays && !weekdays.includes(weekday() + n));
  return dayAfter(rest ?? left);
}

/** Has activities run by their plan. What a feature itself says of one holds, also for its tabs. */
export function schedule(lines: readonly Line[], parent?: Line, editions = false): void {
  for (const line of lines) {
    const hasEditions = editions || (line as Activity).editions === true;
    const byPlan = (player: Player): ActivityRow => {
      const main = parent && runningActivities.get(parent.id)?.(player);
      if ((main && !isRunning(main)) || !isOn(player, line)) return [line.id, 0, 0, ENDED, 0, []];
      const edition = editionOf(player);
      const template = hasEditions ? (line.templates?.[edition - 1] ?? edition) : 0;
      const hasOwnEnd = !main || line.days || line.weekdays;
      const ends = [main?.[4] ?? 0, hasOwnEnd ? endOf(player, line) : 0].filter((end) => end > 0);
      const end = ends.length > 0 ? Math.min(...ends) : 0;
      return [line.id, template, hasEditions ? edition - 1 : 0, RUNS, end, line.extra ?? []];
    };
    if (!runningActivities.has(line.id)) runningActivities.set(line.id, byPlan);
    schedule(line.tabs?.filter(({ id }) => id !== line.id) ?? [], line, hasEditions);
  }
}
schedule(plan);

// ---- what players hear of it

const told = new WeakMap<Session, string>();
const states: (readonly [funcId: number, tell: (player: Player) => void])[] = [];

/** Tells the state of a running activity behind the list: at login, with each new day, and when something opens. */
export function tellsWithActivities(funcId: number, tell: (player: Player) => void): void {
  states.push([funcId, tell]);
}

/** Only those whose features are there. Ended ones are listed, too: that is how the client hears of their end. */
const listOf = (player: Player): ActivityRow[] =>
  [...runningActivities].flatMap(([id, row]) => (ActionOpenCfg.instance.getCfgById(id) ? [row(player)] : []));

function tellAll(player: Player, list = listOf(player)): void {
  if (!player.session) return;
  const news = JSON.stringify(list);
  if (told.get(player.session) !== news) player.send(activities, [list]);
  told.set(player.session, news);
  for (const [funcId, tell] of states) if (isFunctionOpen(player, funcId)) tell(player);
}

/**
 * Tells a player what runs for him when that has changed. Features call it whenever their own rules may say otherwise.
 * Before his client has the first list there is nothing to add to it.
 */
export function tellActivities(player: Player): void {
  const known = player.session && told.get(player.session);
  if (!known) return;
  const list = listOf(player);
  if (known !== JSON.stringify(list)) tellAll(player, list);
}

answer(askActivities, (player) => {
  if (player.session) told.delete(player.session);
  tellAll(player);
});
keepsTold((player) => tellAll(player));
onGate.push(tellActivities);
onAttributes.push(tellActivities);
