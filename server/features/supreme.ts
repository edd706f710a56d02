/*
 * Keeps for each role the time at which a paid privilege ends, and tells the client the
 * milliseconds left on entry and after a purchase. Other features ask isSupreme, which compares
 * that end with the clock on each call, so expiry needs no timer.
 */
import { supremePrivilege } from "../../src/modules/shangyehua/messages";
import { clock } from "../game/clock";
import { type Player, rolePart } from "../game/Player";
import { onEntry } from "../game/requests";
import { veteran } from "../game/veteran";
import { sells } from "./recharge";

const CARD = 2;
const DAY_MS = 86_400_000;
const DAYS = 30;

const privilege = rolePart("supreme", () => ({ end: 0 }));
const leftOf = (player: Player): number => Math.max(0, privilege(player).end - clock.now());

/** What is done by itself for those who have paid for it. */
export const isSupreme = (player: Player): boolean => leftOf(player) > 0;

function prolong(player: Player): void {
  // Time left is carried over: with 10 days remaining a purchase gives 40, while a lapsed end
  // counts as 0 and gives 30.
  privilege(player).end = clock.now() + leftOf(player) + DAYS * DAY_MS;
}
veteran(prolong);

const tell = (player: Player): void => player.send(supremePrivilege, [leftOf(player)]);
onEntry(tell);

sells((index) => index === CARD, {
  bought: (player) => {
    prolong(player);
    tell(player);
  },
});
