/*
 * Keeps the points and grades of an event in which tasks bring points and points reach grades with
 * rewards. While the event runs, a player claims both by himself, and each claim is answered with
 * a code and then the whole state. Once it is over, `settle` adds the points of tasks still due
 * and sends the rewards of unclaimed grades by letter. Points are never spent, so `grades` alone
 * tells what has been handed out.
 */
import type { RowOf } from "../../content/table";
import { DataCfg } from "../../src/modules/config/DataCfg";
import * as messages from "../../src/modules/the_carnival/messages";
import { ClaimState } from "../../src/modules/widgets/Claimable";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { give, hasRoom } from "./bag";
import { EventTasks } from "./eventTasks";
import { isFunctionOpen, runningActivities } from "./functions";
import { TOLD } from "./gains";
import { tellsWithActivities } from "./schedule";
import { sendUnclaimed } from "./unclaimed";

const HAPPY = 244;
type Grade = RowOf<"happy_grade">;

/** A server has it once, so nothing begins anew. */
const own = rolePart("happyPoints", () => ({ points: 0, grades: [] as number[] }));
const isRunning = (player: Player): boolean => isFunctionOpen(player, HAPPY);

const tasks = new EventTasks<RowOf<"happy_task">>(
  "happyTasks",
  () => DataCfg.rows("happy_task"),
  (player) => (isRunning(player) ? "happy" : ""),
  (player, due) => settle(player, due),
);

const gradeState = (player: Player, { grade, need }: Grade): ClaimState => {
  // Has to be asked first, since the points still reach the need after a grade is claimed.
  if (own(player).grades.includes(grade)) return ClaimState.claimed;
  return own(player).points >= need ? ClaimState.ready : ClaimState.notYet;
};

/** Points that were due count, and every grade that was reached comes by letter. */
function settle(player: Player, due: readonly RowOf<"happy_task">[]): void {
  // The points come before the grades are looked up: with 90 points, a due task of 20 still brings
  // a grade that needs 100.
  own(player).points += due.reduce((sum, { points }) => sum + points, 0);
  const grades = DataCfg.rows("happy_grade").filter((row) => gradeState(player, row) === ClaimState.ready);
  // Marks the grades as claimed, so that settling again finds none of them ready and pays nothing
  // twice.
  own(player).grades.push(...grades.map(({ grade }) => grade));
  const rewards = grades.flatMap((row) => row.rewards);
  sendUnclaimed(player, "全民狂嗨", rewards);
}

function tell(player: Player): void {
  // Without a running activity the end is 0, and the time left that is sent below becomes 0
  // instead of a negative number.
  const end = runningActivities.get(HAPPY)?.(player)[4] ?? 0;
  player.send(messages.happyInfo, [
    isRunning(player) ? 1 : 0,
    tasks.records(player),
    DataCfg.rows("happy_grade").map((row) => [row.grade, gradeState(player, row)] as const),
    HAPPY,
    own(player).points,
    Math.max(0, end - clock.now()),
  ]);
}
answer(messages.askHappyInfo, tell);
tellsWithActivities(HAPPY, tell);
keepsTold((player) => {
  // No tasks are handed over here, only grades that were reached and not claimed. It may run any
  // number of times, as `settle` marks what it sends.
  if (!isRunning(player)) settle(player, []);
});
tasks.onProgress((player, record) => {
  if (player.session && isRunning(player)) player.send(messages.happyTask, [record]);
});

answer(messages.claimHappyTask, (player, [id]) => {
  // No row means that the event is over or the task isn't due. Both are refused alike.
  const row = isRunning(player) ? tasks.dueOf(player, id) : null;
  if (row) {
    tasks.claim(player, row);
    // Only the points grow here. A grade reached by them waits until it is claimed or settled.
    own(player).points += row.points;
  }
  player.send(messages.happyTaskClaimed, [row ? 0 : REFUSED]);
  tell(player);
});

answer(messages.claimHappyGrade, (player, [grade]) => {
  const row = DataCfg.rows("happy_grade").find((one) => one.grade === grade);
  const isDue = row && isRunning(player) && gradeState(player, row) === ClaimState.ready;
  // An unknown grade, one not reached and one already claimed are refused before the bag is looked
  // at. With a full bag the grade isn't marked, so he can claim it again later.
  const code = !isDue ? REFUSED : hasRoom(player, row.rewards) ? 0 : NO_ROOM;
  if (row && code === 0) {
    own(player).grades.push(grade);
    give(player, row.rewards, TOLD);
  }
  player.send(messages.happyGradeClaimed, [code]);
  tell(player);
});

/** He is past two grades, and has claimed one. */
veteran((player) => {
  Object.assign(own(player), { points: 130, grades: [1] });
});
