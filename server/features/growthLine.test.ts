/*
 * Plays the requests of two growth lines, the weapon and fashion, against a fresh role of level 70
 * and checks codes, order of messages and the look that others see. Each test gets its own role,
 * so items and levels don't carry over.
 */
import { beforeEach, expect, it } from "vitest";
import fashionRows from "../../content/rows/fashion";
import weaponRows from "../../content/rows/immortals";
import { lines } from "../../src/modules/growthLine/lines";
import { fightValue } from "../../src/modules/player/messages";
import type { Body } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";
import { ask as askServer, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { showRecord } from "../scene/showRecord";
import { countOf, give } from "./bag";
import "./growthLine";
import { growth } from "./player";

const { immortals, fashion } = lines;
const [FEED, SOUL, SCROLL] = [14130001, 14440001, 11730001];
const WOMAN = 2;
let player: Player;

beforeEach(async () => {
  await useTables(weaponRows, fashionRows);
  player = newRole(WOMAN);
  growth(player).level = 70;
});

const ask = <T extends Body>(id: MessageId<T>, body: T): Map<number, Body> => askServer(player, id, body);

it("raises the weapon for its stones, and tells what it has become before it answers", () => {
  const { messages } = immortals;
  // Without stones the answer is a code alone: no record is sent, since nothing has changed.
  expect([...ask(messages.feed, null)]).toEqual([[messages.fed, [12020]]]);
  give(player, [[FEED, 3]], 0);
  const told = ask(messages.feed, null);
  // A Map keeps the order of insertion, so its keys show the order in which the messages were
  // first sent.
  expect([...told.keys()].filter((id) => [messages.changed, fightValue, messages.fed].includes(id))).toEqual([
    messages.changed,
    fightValue,
    messages.fed,
  ]);
  const [level, skills, power] = told.get(messages.changed) as readonly [number, unknown, number];
  expect([level, skills, power > 0, told.get(messages.fed)]).toEqual([1, [[14710001, 1]], true, [0]]);
  // Two of the three stones paid for the step from level 0 to 1.
  expect(countOf(player, FEED)).toBe(1);
});

it("lets nobody wear what he hasn't activated, and shows the rest on the role", () => {
  const { messages } = fashion;
  const worn = (): unknown => showRecord(player)[7];
  expect(ask(messages.showLook, [39010]).get(messages.lookShown)).toEqual([10001, 0]);
  give(player, [[SCROLL + 30, 2]], 0);
  // A look that this line doesn't have is refused, though scrolls are in the bag.
  expect(ask(messages.raiseLook, [5001]).get(messages.lookRaised)).toEqual([10001]);
  expect(ask(messages.raiseLook, [39010]).get(messages.lookRaised)).toEqual([0]);
  // Activating a look doesn't put it on; the record still shows the plain one.
  expect(worn()).toBe(WOMAN);
  // The role asks for 39010 but gets 39012, because the appearance depends on the sex.
  expect(ask(messages.showLook, [39010]).get(messages.lookShown)).toEqual([0, 39012]);
  expect(worn()).toBe(39012);
});

it("keeps the souls below the level of the role", () => {
  const { messages, souls, cfg } = immortals;
  give(player, [[SOUL, 500]], 0);
  // The level needed for the second step stands in the row of soul level 1, so one level below it
  // the first step succeeds and the second fails.
  const needed = cfg.instance.getFuhunCfgByTypeAndLev(2, 1)?.needLevel ?? 0;
  growth(player).level = needed - 1;
  const codes = [1, 2].map(() => ask(messages.raiseSoul, [2]).get(messages.soulRaised));
  expect(codes).toEqual([[0], [10001]]);
  growth(player).level = needed;
  expect(ask(messages.raiseSoul, [2]).get(messages.soulRaised)).toEqual([0]);
  expect(ask(messages.raiseSoul, [4]).get(messages.soulRaised)).toEqual([10001]);
  expect(souls.funcId).toBe(901321);
});
