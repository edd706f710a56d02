/*
 * When a player enters, sends a notice to the others online on the same server, with the closest
 * tie each of them has to him, unless they have muted arrivals or he was away for less than a
 * minute.
 */
import { onlineNotice } from "../../src/modules/main/messages";
import { clock } from "../game/clock";
import { onEntry } from "../game/requests";
import { World } from "../game/World";
import { showRecord } from "../scene/showRecord";
import { guildOf } from "./guilds";
import { partnerOf } from "./marriage";
import { QUIET_ARRIVALS, settingOf } from "./settings";
import { shownVips } from "./vip_new";

const FELLOW = 1;
const GUILD_MATE = 2;
const PARTNER = 3;
/** Whose line was only broken has not been away. */
const AWAY_MS = 60_000;

/** Everybody on a server hears who comes online there. */
onEntry((player) => {
  // A break of 40 seconds stays silent; an `offlineSince` of 0 doesn't count as a break.
  if (player.offlineSince > 0 && clock.now() - player.offlineSince < AWAY_MS) return;
  const partner = partnerOf(player);
  const guild = guildOf(player);
  for (const other of World.instance.online) {
    if (other === player || other.role.serverId !== player.role.serverId) continue;
    if (settingOf(other, QUIET_ARRIVALS) === 1) continue;
    // Without the null test two players without a guild would pass for mates.
    const isMate = guild !== null && guildOf(other) === guild;
    const kind = other === partner ? PARTNER : isMate ? GUILD_MATE : FELLOW;
    other.send(onlineNotice, [kind, showRecord(player), ...shownVips(player)]);
  }
});
