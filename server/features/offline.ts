import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { askOfflineEarnings, offlineEarnings } from "../../src/modules/Offline/messages";
import { COPPER, EXPERIENCE } from "../../src/modules/player/currencies";
import { onCard } from "../game/card";
import { clock } from "../game/clock";
import { type Player, rolePart } from "../game/Player";
import { answer, onEntry } from "../game/requests";
import { veteran } from "../game/veteran";
import { Room } from "../scene/Room";
import { give } from "./bag";
import { incomePerHour } from "./idleIncome";
import { AWAY_INCOME, settingOf } from "./settings";

const SECOND = 1000;
const MINUTE = 60_000;
const RULE = 15101;
const SILENT = 0;

/** When the role was last in the world; 0 for one that has never been there. */
const lastSeen = rolePart("offline", () => ({ at: 0 }));

/** Sample people are never there; they are said to have been. */
onCard(25, (person) => Math.floor((lastSeen(person).at || person.role.lastLogin) / SECOND));

/** What has been paid and not been said yet. */
const told = new WeakMap<Player, readonly [experience: number, copper: number, minutes: number]>();

Room.guests.push({
  tick: (room) => {
    for (const { player } of room.fighters.values()) if (player.session) lastSeen(player).at = clock.now();
  },
});

/** The world goes on while a role is away: it is paid as if it had stood on the field, up to a limit. */
onEntry((player) => {
  const seen = lastSeen(player);
  const [most = 0] = BlendCfg.instance.getIntParam(RULE) ?? [];
  const minutes = seen.at > 0 ? Math.min(most, Math.floor((clock.now() - seen.at) / MINUTE)) : 0;
  seen.at = clock.now();
  // A connection that comes back within the minute takes nothing from what has been earned before.
  if (minutes < 1 || settingOf(player, AWAY_INCOME) !== 1) return;
  const { exp = 0, copper = 0 } = incomePerHour(player) ?? {};
  const earned = [exp, copper].map((perHour) => Math.floor((perHour * minutes) / 60)) as [number, number];
  give(
    player,
    [
      [EXPERIENCE, earned[0]],
      [COPPER, earned[1]],
    ],
    SILENT,
  );
  told.set(player, [...earned, minutes]);
});

/** Once for each absence: who comes back at once has heard of it. */
answer(askOfflineEarnings, (player) => {
  player.send(offlineEarnings, told.get(player) ?? [0, 0, 0]);
  told.delete(player);
});

/** Not long enough to be greeted with it. */
veteran((player) => {
  lastSeen(player).at = clock.now() - 8 * MINUTE;
});
