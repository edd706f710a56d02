/*
 * Lets a role call for help at its gates, be helped by another player or by one of the server's
 * people, and thank the helpers. Calls and helpers lie in one record per role, reached through
 * `assistsOf`. Both ways of helping end in `help`, which enters the helper, finishes the waves and
 * tells the client. A call has to come first: `helpSomeone` refuses for a role whose count of
 * calls is 0.
 */
import * as assists from "../../src/modules/vaultlogs/assists";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { people, personOf } from "../game/people";
import { dayPart } from "../game/periods";
import { REFUSED, SOLD_OUT } from "../game/refusals";
import { answer } from "../game/requests";
import { looksOf } from "../scene/showRecord";
import { isFunctionOpen } from "./functions";
import { finishWaves, passedGates } from "./gates";
import { shownVips } from "./vip_new";

const HELP = 1072;
const PER_DAY = 3;
/** One of the server's people comes when no player does. */
const PATIENCE_MS = 8000;

/** Those who have lent a hand on the latest day, and how often the role has asked. */
const assistsOf = dayPart("assists", () => ({ calls: 0, helpers: [] as assists.Helper[] }));

function cardOf(player: Player): assists.HelperCard {
  const { id, name, sex } = player.role;
  const { headIcon = 0, headShot = 0 } = looksOf(player);
  return [id, name, sex, Number(headIcon), Number(headShot), ...shownVips(player)];
}

function tell(player: Player): void {
  const { helpers } = assistsOf(player);
  const log = helpers.map(([role, time, , [, name]]) => [role, time, passedGates(player) + 1, name] as const);
  player.send(assists.helpersChanged, [helpers, log]);
}

answer(assists.askHelpers, tell);
keepsTold(tell);

/** With another pair of hands the way to the next gate is free. */
function help(player: Player, helper: Player): boolean {
  const { helpers } = assistsOf(player);
  if (helpers.length >= PER_DAY || helpers.some(([id]) => id === helper.id)) return false;
  helpers.push([helper.id, clock.now(), 0, cardOf(helper)]);
  finishWaves(player);
  tell(player);
  return true;
}

answer(assists.callForHelp, (player) => {
  const mine = assistsOf(player);
  const code = !isFunctionOpen(player, HELP) ? REFUSED : mine.calls >= PER_DAY ? SOLD_OUT : 0;
  if (code === 0) {
    const before = mine.helpers.length;
    // The count is read before it goes up, so a day's three calls take places 0, 1 and 2 of the
    // list. Where the list is shorter, `someone` is undefined and nobody comes.
    const [someone] = people(player.role.serverId).slice(mine.calls++);
    clock.after(PATIENCE_MS, () => {
      // A player who helped during the wait has made the list longer than `before`, and then
      // nobody else is sent.
      if (someone && assistsOf(player).helpers.length === before) help(player, someone);
    });
  }
  player.send(assists.helpCalled, [code]);
});

answer(assists.helpSomeone, (player, [, id]) => {
  const asking = id === player.id ? undefined : personOf(id);
  // A helper must have passed at least as many gates as the one who asks.
  const canHelp = asking !== undefined && passedGates(player) >= passedGates(asking) && assistsOf(asking).calls > 0;
  player.send(assists.someoneHelped, [canHelp && help(asking, player) ? 0 : REFUSED]);
});

answer(assists.thankHelpers, (player) => {
  const mine = assistsOf(player);
  // This must be read before the next line sets every mark to 1, or no thanks would ever count.
  const canThank = mine.helpers.some(([, , isThanked]) => isThanked === 0);
  mine.helpers = mine.helpers.map(([id, time, , card]) => [id, time, 1, card]);
  if (canThank) tell(player);
  player.send(assists.helpersThanked, [canThank ? 0 : REFUSED]);
});
