/*
 * Tries out forging, dismantling and the box by asking as a client does and comparing codes and
 * counts in the bag. The tables are small: one recipe of sword, shield and two stones, and essence
 * costs that rise with the steps of a rune. Each case starts with a new player, but within a case
 * the requests build on one another.
 */
import { beforeEach, expect, it } from "vitest";
import attributes from "../../content/rows/attributes";
import * as runes from "../../src/modules/rune/messages";
import * as messages from "../../src/modules/runeCompose/messages";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { countOf, give, itemsIn } from "./bag";
import "./runeForge";

const [ESSENCE, STONE] = [91740001, 14640001];
/**
 * Adding 1 or 2 to such an id gives the same rune one or two steps higher.
 */
const [SWORD, SHIELD, FORGED] = [71030001, 72040001, 71540001];
const [REFUSED, GONE, SHORT] = [10001, 17004, 12003];
let player: Player;

/**
 * A rune that isn't in the bag gives uid 0, which the requests below then turn down.
 */
const uidOf = (id: number): number => itemsIn(player, 5).find(([held]) => held === id)?.[2] ?? 0;
/**
 * Runes from the bag go by uid, worn ones by item id.
 */
const forge = (uids: number[], worn: number[] = []): unknown =>
  ask(player, messages.composeRune, [FORGED, uids, worn]).get(messages.runeComposed as never);

beforeEach(async () => {
  await useTables(
    {
      item_rune: [SWORD, SHIELD, FORGED].map((id) => ({ id: id - 1, stack: 1 })),
      rune_refine: [SWORD, SHIELD, FORGED].flatMap((id) =>
        [0, 1, 2].map((i) => ({ id: id + i, cost: [ESSENCE, 10 * (i + 1)] })),
      ),
      rune_compose: [{ id: FORGED, needRunes: [[SWORD], [SHIELD]], needItems: [STONE, 2], mClass: 1, sClass: 4 }],
      rune_box: [0, 1].map((stage) => ({ stage })),
      item_material: [{ id: STONE, stack: 99 }],
      action_open: [163, 901322, 901311].map((id) => ({ id })),
      blend: [...[10001, 10002, 10008].map((id) => ({ id, numbers: [99] })), { id: 901301, texts: ["[1#0]"] }],
    },
    attributes,
  );
  player = newRole();
});

it("two runes become one, from the bag or from their places, and the essence in them comes back", () => {
  give(
    player,
    [
      [SWORD + 2, 1],
      [SHIELD, 1],
    ],
    0,
  );
  // The runes would do, but there are no stones yet; both runes must still be there for what
  // follows.
  expect(forge([uidOf(SWORD + 2), uidOf(SHIELD)])).toEqual([SHORT]);
  give(player, [[STONE, 2]], 0);
  // Moves the sword out of the bag, so from here on it has to be named among the worn ones.
  ask(player, runes.inlay, [1, uidOf(SWORD + 2)]);
  // In turn: a rune too few, a sword at a step that isn't worn, and one worn rune named twice.
  expect([
    forge([uidOf(SHIELD)]),
    forge([uidOf(SHIELD)], [SWORD]),
    forge([uidOf(SHIELD)], [SWORD + 2, SWORD + 2]),
  ]).toEqual([[REFUSED], [GONE], [GONE]]);
  expect(forge([uidOf(SHIELD)], [SWORD + 2])).toEqual([0]);
  // The sword stood two steps above what the recipe asks for; the steps cost 10 and 20, so 30
  // essence come back.
  expect([FORGED, SHIELD, STONE, ESSENCE].map((id) => countOf(player, id))).toEqual([1, 0, 0, 30]);
  expect(ask(player, runes.askRunes, null).get(runes.runes as never)).toEqual([[], []]);
  const dismantle = (uid: number): unknown =>
    ask(player, messages.dismantleRune, [[uid]]).get(messages.runeDismantled as never);
  expect([dismantle(0), dismantle(uidOf(FORGED))]).toEqual([[REFUSED], [0]]);
  // The sword returns at the step of the recipe, since its extra essence was paid out when it was
  // forged.
  expect([SWORD, SHIELD, STONE].map((id) => countOf(player, id))).toEqual([1, 1, 2]);
});

it("the box takes five forged runes, gives one back, and rises when it is full", () => {
  give(
    player,
    [
      [FORGED, 5],
      [SWORD, 1],
    ],
    0,
  );
  const put = (place: number, id = FORGED): unknown =>
    ask(player, messages.stageUp, [place, uidOf(id)]).get(messages.stagedUp as never);
  const rise = (): unknown => ask(player, messages.riseUp, null).get(messages.risenUp as never);
  // In turn: a rune that isn't forged, a free place, the same place again, a place beyond the
  // fifth, and a box that isn't full.
  expect([put(1, SWORD), put(1), put(1), put(6), rise()]).toEqual([[GONE], [0], [REFUSED], [REFUSED], [REFUSED]]);
  ask(player, messages.stageDismantle, [1]);
  expect(countOf(player, FORGED)).toBe(5);
  for (const place of [1, 2, 3, 4, 5]) put(place);
  // The second rise finds the box empty, because the first one used up the five runes.
  expect([rise(), rise(), countOf(player, FORGED)]).toEqual([[0], [REFUSED], 0]);
  expect(ask(player, messages.askBox, null).get(messages.box as never)).toEqual([0, 1, []]);
});
