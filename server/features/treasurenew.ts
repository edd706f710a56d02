/*
 * Gives rewards for the number of treasure draws ever made, and for daily tasks. The score comes
 * from the "hunt" deed, and `lastClaimed` marks how far its rewards have been taken. `tell` sends
 * score, mark and tasks together, after each hunt as well as when asked.
 */
import { TreasureTaskCfg } from "../../src/modules/config/TreasureTaskCfg";
import * as messages from "../../src/modules/treasurenew/messages";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { give, hasRoom } from "./bag";
import { DayTasks } from "./dayTasks";
import { doneSince, onDeed } from "./deeds";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";

const TARGETS = 491;
const HUNT = "hunt";

const tasks = new DayTasks("huntTasks", () => TreasureTaskCfg.instance.getTaskList());
const kept = rolePart("huntTargets", () => ({ lastClaimed: 0 }));

/** One for each draw ever made. */
const scoreOf = (player: Player): number => doneSince(player, HUNT);

function tell(player: Player): void {
  if (!isFunctionOpen(player, TARGETS)) return;
  player.send(messages.targets, [scoreOf(player), kept(player).lastClaimed, tasks.records(player)]);
}

keepsTold(tell);
onDeed.push((player, name) => {
  if (name === HUNT) tell(player);
});
answer(messages.askTargets, tell);

answer(messages.claimTarget, (player, [id]) => {
  const part = kept(player);
  // One claim takes all that is due up to the id asked for. With 1 claimed, 4 asked, a score of 30
  // and rows 2, 3 and 4 at 10, 20 and 50, rows 2 and 3 are paid.
  const due = TreasureTaskCfg.instance
    .getRewardList()
    .filter((row) => row.id > part.lastClaimed && row.id <= id && row.specialReward <= scoreOf(player));
  const rewards = due.flatMap(({ award }) => award);
  // The rewards must fit together; if they do not, none is given and the mark stays.
  const code = due.length === 0 || !isFunctionOpen(player, TARGETS) ? REFUSED : hasRoom(player, rewards) ? 0 : NO_ROOM;
  if (code === 0) {
    // Takes the last row as the highest, so the reward list must be in ascending order of id.
    part.lastClaimed = due.at(-1)?.id ?? part.lastClaimed;
    give(player, rewards, TOLD);
  }
  player.send(messages.targetClaimed, [code, part.lastClaimed]);
});

answer(messages.claimTask, (player, [id]) => {
  const row = isFunctionOpen(player, TARGETS) ? tasks.dueOf(player, id) : null;
  const code = !row ? REFUSED : hasRoom(player, row.award) ? 0 : NO_ROOM;
  if (row && code === 0) {
    tasks.claim(player, row);
    give(player, row.award, TOLD);
  }
  player.send(messages.taskClaimed, [code]);
  // Sent after a refusal too, so the client gets the state as it stands.
  tell(player);
});

/** He has taken the first reward. */
veteran((player) => {
  kept(player).lastClaimed = TreasureTaskCfg.instance.getRewardList()[0]?.id ?? 0;
});
