/*
 * Plays packets, the rain and the fetching back of missed deeds through the same messages that a
 * client sends, with the real tables and a faked clock. The first question about packets on a day
 * fills the list, so whatever should show in it from the start, such as a guild, has to exist
 * before. Tests move the clock forward to reach a rain or the next day.
 */
import { beforeEach, expect, it, vi } from "vitest";
import * as packets from "../../src/modules/redbag/messages";
import { OWN_PACKET, packetKinds } from "../../src/modules/redbag/packets";
import * as missed from "../../src/modules/resBack/messages";
import type { Body } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";
import { ask, newRole } from "../../test/serverAnswers";
import { loadRows } from "../../tools/tables/build";
import { useTables } from "../../tools/tables/useTables";
import "../game/features";
import { tellAnew } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { give } from "./bag";
import { deed } from "./deeds";
import { guilds } from "./guilds";
import { topsSince } from "./mirror";
import { growth } from "./player";

const NOON = new Date(2026, 11, 24, 12, 30);
const DAY = 86_400_000;
const [OK, REFUSED, NOTHING_LEFT, TOO_FEW] = [0, 10001, 11046, 12003];
let player: Player;

const told = <T extends Body, R extends Body>(id: MessageId<T>, body: T, reply: MessageId<R>): R =>
  ask(player, id, body).get(reply) as R;

beforeEach(async () => {
  vi.useFakeTimers({ now: NOON });
  await useTables(...(await loadRows()));
  // There are no maps here: bosses can't tell where they are.
  vi.spyOn(console, "error").mockReturnValue();
  player = newRole();
  growth(player).level = 70;
  growth(player).ingot = 10_000;
  player.role.parts.gates = { passed: 60, waves: 0, rewards: [], chapters: [] };
  return () => vi.useRealTimers();
});

it("shares out each packet to the last ingot, once to everybody, as often a day as the player may", () => {
  const [list, openings] = told(packets.askPackets, [], packets.packets);
  // A row holds the uid first, the givers' names second, the kind third and the shares left fifth.
  const full = list.filter(([, , , , left]) => left > 0).map(([uid]) => uid);
  const empty = list.find(([, , , , left]) => left === 0)?.[0] ?? 0;
  const open = (uid = 0) => told(packets.openPacket, [uid], packets.packetOpened);
  // Asking an emptied packet for a share costs no opening: three more succeed below.
  expect([openings, open(empty)[0]]).toEqual([3, NOTHING_LEFT]);
  const [code, gains, openers] = open(full[0]);
  // The player's share stands in the last row of openers, because the opening is recorded before
  // the answer is built.
  expect([code, gains[0]?.[1], open(full[0])[0]]).toEqual([OK, openers.at(-1)?.[2], REFUSED]);
  // With the third opening the day's allowance is used up, so the fourth packet answers that
  // nothing is left although it has shares.
  expect([open(full[1])[0], open(full[2])[0], open(full[3])[0]]).toEqual([OK, OK, NOTHING_LEFT]);
  const log = told(packets.askLog, [], packets.log)[0];
  // The emptied packet is put up first, so the first ten lines of its kind are its ten shares.
  // They add up to its whole amount of 500.
  const emptied = log.filter(([, , kind]) => kind === 4).slice(0, 10);
  expect(emptied.reduce((sum, line) => sum + line[3], 0)).toBe(500);
});

it("shows members the packet of their guild, and no other guild's", () => {
  // Guild packets are put up together with the sample ones, so the guild is founded before the
  // first question.
  guilds.found(player, "提灯人");
  const [list] = told(packets.askPackets, [], packets.packets);
  const ofGuilds = list.filter(([, , kind]) => kind === packetKinds.guild);
  expect(ofGuilds.map(([, names]) => names)).toEqual([[[player.role.name]]]);
});

it("puts up a packet in the player's own name for an item", () => {
  const put = (): number => told(packets.givePacket, [OWN_PACKET], packets.packetGiven)[0];
  expect(put()).toBe(TOO_FEW);
  give(player, [[OWN_PACKET, 1]], 0);
  expect([put(), put()]).toEqual([OK, TOO_FEW]);
  // New packets go to the end of the list.
  expect(told(packets.askPackets, [], packets.packets)[0].at(-1)?.[1]).toEqual([[player.role.name]]);
});

it("rains for a while after somebody has come to the top of the mirror", () => {
  const tap = (): number => told(packets.catchPacket, [], packets.packetCaught)[0];
  const [, rainsAt = 0] = topsSince(new Date(2026, 11, 24).getTime(), player.role.serverId).at(-1) ?? [];
  expect([rainsAt > 0, tap()]).toEqual([true, NOTHING_LEFT]);
  vi.setSystemTime(rainsAt + 1000);
  // One tap more than a rain allows: 30 succeed and the last is refused.
  const taps = Array.from({ length: 31 }, tap);
  expect(taps.filter((code) => code === OK)).toHaveLength(30);
  vi.setSystemTime(rainsAt + 10 * 60_000);
  const rain = () => told(packets.askRain, [], packets.rain)[0];
  expect(rain()[0]).toBe(0);
  // Who comes there shortly before midnight has his rain, too.
  vi.setSystemTime(new Date(2026, 11, 25, 0, 6));
  // Eleven minutes have passed since the top was reached and a rain lasts three, so this one
  // begins after midnight for a top of the day before.
  player.role.parts.mirror = { ...(player.role.parts.mirror as object), top: new Date(2026, 11, 24, 23, 55).getTime() };
  expect(rain()[2]).toBe(player.role.name);
});

it("lets the player fetch back what he didn't do on the day before", () => {
  const left = (): unknown =>
    told(missed.askMissed, null, missed.missed)[0].find(([kind, id]) => kind === 1 && id === 2);
  const fetch = (times: number): number => told(missed.fetchBack, [1, 2, times], missed.fetchedBack)[0];
  tellAnew(player);
  expect(left()).toBeUndefined();
  deed("boss")(player, 1);
  vi.setSystemTime(NOON.getTime() + DAY);
  // Two times are left to fetch back, at 40 ingots each.
  expect(left()).toEqual([1, 2, 2, 40]);
  const { ingot } = growth(player);
  // Asking for more than is left is refused as a whole, so the two times are still there for the
  // next call.
  expect([fetch(3), fetch(2), fetch(1)]).toEqual([NOTHING_LEFT, OK, NOTHING_LEFT]);
  expect(ingot - growth(player).ingot).toBe(80);
});
