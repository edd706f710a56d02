import { DataCfg } from "../../src/modules/config/DataCfg";
import { claimLoginDays, loginDaysClaimed } from "../../src/modules/login_reward/messages";
import type { Player } from "../game/Player";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { give, hasRoom } from "./bag";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { daysPlayed, tellDaysPlayed } from "./player";

const CUMULATIVE = 2401;
const FUNCTION = 902341;

/** Pays for all days that haven't been paid yet. */
function claim(player: Player): number {
  const played = daysPlayed(player);
  const due = DataCfg.rows("day_gift").filter(
    ({ kind, day }) => kind === CUMULATIVE && day > played.rewarded && day <= played.count,
  );
  if (due.length === 0 || !isFunctionOpen(player, FUNCTION)) return REFUSED;
  const sums = new Map<number, number>();
  for (const [id, count] of due.flatMap(({ reward }) => reward)) sums.set(id, (sums.get(id) ?? 0) + count);
  const gains = [...sums];
  if (!hasRoom(player, gains)) return NO_ROOM;
  played.rewarded = played.count;
  give(player, gains, TOLD);
  return 0;
}

answer(claimLoginDays, (player) => {
  player.send(loginDaysClaimed, [claim(player)]);
  tellDaysPlayed(player);
});
