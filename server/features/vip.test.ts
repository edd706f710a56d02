/*
 * Follows one player from no paid level to the fifth and checks what attempts he may buy on the
 * way. A bare session stands in for a connection: it collects each message sent, and the helpers
 * read the newest one of a kind. Purchases go through the same dispatch as real requests, so the
 * answers are checked together with the purse and the rows that are told.
 */
import { beforeEach, expect, it } from "vitest";
import copyRows from "../../content/rows/dailyCopies";
import privilegeRows from "../../content/rows/privileges";
import rechargeRows from "../../content/rows/recharge";
import { buyTimes, times, timesBought } from "../../src/modules/dungeon/messages";
import { INGOT } from "../../src/modules/player/currencies";
import { privilegesChanged, vipChanged } from "../../src/modules/vip/messages";
import type { Body } from "../../src/net/codec";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { dispatch } from "../game/requests";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import "./dailyCopies";
import { growth } from "./player";
import { amountOf, earn } from "./purse";
import { paid } from "./recharge";
import "./vip";

const [MOUNT_COPY, MOUNT_PRIVILEGE, MOUNT_MAP] = [7, 64, 2071];
const [CARD_OF_98, INGOTS_FOR_648] = [2, 206];
const [TOO_POOR, NOTHING_LEFT, REFUSED] = [12016, 42631, 10001];

let told: (readonly [id: number, body: Body])[] = [];
let player: Player;
/**
 * Searched from the end, because the same message comes again after each payment or purchase.
 */
const heard = (id: number): Body | undefined => told.findLast(([known]) => known === id)?.[1];
const pay = (index: number): void => paid(player, index);

function buy(sceneType = MOUNT_COPY): unknown {
  if (player.session) dispatch(player.session, buyTimes, [sceneType]);
  return (heard(timesBought) as readonly number[])[0];
}

beforeEach(async () => {
  const { scene, shilian } = copyRows;
  await useTables({ scene, shilian, privilege: privilegeRows.privilege, recharge: rechargeRows.recharge });
  World.open(null);
  // The list is shared by the whole file; without a new one, messages of an earlier test could be
  // taken for answers.
  told = [];
  player = World.instance.take(World.instance.store.create({ account: "甲", serverId: 3, name: "甲", sex: 1 }));
  const send = (id: number, body: Body): void => void told.push([id, body]);
  // Only what the code under test touches is there, hence the cast.
  player.session = { player, isInScene: true, send } as unknown as Session;
});

it("sells attempts to who has paid enough, as often as his level allows and at rising prices", () => {
  // Without a paid level the limit is 0, so nothing is left to buy. No privilege sells attempts
  // for scene type 99, which is refused instead.
  expect([buy(), buy(99)]).toEqual([NOTHING_LEFT, REFUSED]);
  pay(CARD_OF_98);
  expect(heard(vipChanged)).toEqual([2, 98, [], false]);
  // The purse is emptied so that the next purchase passes the limit of level 2 and fails on its
  // price.
  growth(player).ingot = 0;
  expect(buy()).toBe(TOO_POOR);
  pay(INGOTS_FOR_648);
  // The sums add up: 98 + 648 = 746, which reaches level 5.
  expect(heard(vipChanged)).toEqual([5, 746, [], false]);
  earn(player, [[INGOT, 1000]], 0);
  const before = amountOf(player, INGOT);
  // Level 5 allows two a day. The third is turned down before anything is paid, so the cost stays
  // at 50 for the first and 100 for the second.
  expect([buy(), buy(), buy()]).toEqual([0, 0, NOTHING_LEFT]);
  expect(before - amountOf(player, INGOT)).toBe(50 + 100);
  const [rows] = heard(privilegesChanged) as [readonly (readonly number[])[]];
  expect(rows.find(([type]) => type === MOUNT_PRIVILEGE)).toEqual([MOUNT_PRIVILEGE, 2, MOUNT_MAP]);
  const [copies] = heard(times) as [readonly (readonly number[])[]];
  // Column 6 holds the attempts left: 3 of the map's own and the 2 bought.
  expect(copies.find(([mapId]) => mapId === MOUNT_MAP)?.[6]).toBe(3 + 2);
});
