/*
 * Lets a guild's members work towards shared goals and lets each claim the rewards for himself.
 * Progress is not stored but summed from the members' deeds whenever it is needed. A deed that
 * changes how many goals are reached makes the whole guild hear of it, while claims are kept with
 * the role.
 */
import type { RowOf } from "../../content/table";
import * as messages from "../../src/modules/activityFamily/messages";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { personOf } from "../game/people";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { give, hasRoom } from "./bag";
import { doneSince, onDeed } from "./deeds";
import { taskInfo } from "./festivalTasks";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { guildOf, guilds } from "./guilds";

const NAMING = 902275;
const [UNDER_WAY, DONE, CLAIMED] = [0, 1, 2];

const claimed = rolePart("familyName", () => ({ rows: [] as number[] }));

/** What all members have reached together. */
function progressOf(player: Player, { deed, need }: RowOf<"family_name">): number {
  // Without a guild the sum is 0, and a member who can't be found adds nothing.
  const members = guildOf(player)?.members ?? [];
  const sum = members.reduce((all, { id }) => {
    const member = personOf(id);
    return all + (member ? doneSince(member, deed) : 0);
  }, 0);
  // Capped for display: 60 and 50 towards 100 show as 100.
  return Math.min(need, sum);
}

function tell(player: Player): void {
  if (!isFunctionOpen(player, NAMING) || !guildOf(player)) return;
  const goals = DataCfg.rows("family_name").map((row) => {
    const progress = progressOf(player, row);
    // Claimed is tested first, so a goal stays claimed even if the sum falls when members leave.
    const state = claimed(player).rows.includes(row.id) ? CLAIMED : progress >= row.need ? DONE : UNDER_WAY;
    return [row.id, taskInfo([row.id, state, progress], row.need)] as const;
  });
  player.send(messages.goals, [0, goals]);
}
keepsTold(tell);
answer(messages.askGoals, tell);

/** How many goals each guild had reached when its members last heard of it. */
const told = new Map<string, number>();
onDeed.push((player, name) => {
  const guild = guildOf(player);
  // Other deeds end here, before the sum over all members is made.
  if (!guild || !["level", "gate"].includes(name)) return;
  const reached = DataCfg.rows("family_name").filter((row) => progressOf(player, row) >= row.need).length;
  // Compares the number of goals reached, not the progress, so most steps stay silent. A guild not
  // yet in the map is told even at 0.
  if (told.get(guild.id) === reached) return;
  told.set(guild.id, reached);
  for (const member of guilds.membersOf(guild)) tell(member);
});

function claim(player: Player, id: number): number {
  const row = DataCfg.getCfgById("family_name", id);
  const { rows } = claimed(player);
  // Level 0 stands for no guild and fails any limit of 1 or more.
  const level = guildOf(player)?.level ?? 0;
  if (!row || rows.includes(id) || level < row.limit || !isFunctionOpen(player, NAMING)) return REFUSED;
  if (progressOf(player, row) < row.need) return REFUSED;
  if (!hasRoom(player, row.award)) return NO_ROOM;
  // Marked before tell runs, so the list sent there already shows the goal as claimed.
  rows.push(id);
  give(player, row.award, TOLD);
  tell(player);
  return 0;
}
answer(messages.claimGoal, (player, [id]) => player.send(messages.goalClaimed, [claim(player, id)]));
