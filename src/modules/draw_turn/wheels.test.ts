/*
 * Plays server answers into an open pets' wheel and checks how winnings are told. Opening windows
 * and adding drop notices are replaced by spies, so the tests read calls instead of screens. The
 * tests share one panel and one set of spies and depend on their order.
 */
import { afterAll, beforeAll, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { BagModel } from "../bag/BagModel";
import { WindowConfig } from "../core/WindowConfig";
import { WindowManager } from "../core/WindowManager";
import { DropNoticeManager } from "../notice/DropNoticeManager";
import { DrawTurnCtrl } from "./DrawTurnCtrl";
import { PETS, ROUNDS } from "./DrawTurnModel";
import { DrawTurnPanel } from "./DrawTurnPanel";
import * as messages from "./messages";

const PET_WHEEL = 902518;
const GAINS = 212;
const [STONE, PET] = [10120001, 61100001];
const line = new GameLine();
const open = vi.spyOn(WindowManager.instance, "open").mockReturnValue();
const told = vi.spyOn(DropNoticeManager.instance, "addItems").mockReturnValue();
/**
 * Splicing empties the recorded calls, so each reading sees just what was opened since the one
 * before.
 */
const gains = (): unknown => open.mock.calls.splice(0).flatMap(([id, param]) => (id === GAINS ? [param] : []));
let pets: DrawTurnPanel;

beforeAll(async () => {
  // Unit ids are `turnId * 10 + i`: 10 and 11 belong to the rounds, 30 and 31 to the pets, the
  // stone first and the pet second.
  await useTables({
    item_material: [{ id: STONE }, { id: PET }],
    draw_turn_unit: [ROUNDS, PETS].flatMap((turnId) =>
      [STONE, PET].map((id, i) => ({ unitId: turnId * 10 + i, turnId, roundId: 1, item: [[id, 1]], isDrop: 1 })),
    ),
  });
  line.logIn();
  DrawTurnCtrl.instance.setup();
  // Makes the panel take itself for the pets' wheel when it opens.
  vi.spyOn(WindowConfig.instance, "getFuncIDByPanelId").mockReturnValue(PET_WHEEL);
  pets = Stage.instance.addChild(DrawTurnPanel.create());
  pets.onOpened();
});
afterAll(() => useTables({}));

it("tells at once what the wheel has brought whose page was left for the other wheel's", () => {
  // Unit 10 belongs to the other wheel, so the open panel finds no roll of its own and its light
  // stays hidden.
  line.say(messages.rolled, [0, [ROUNDS * 10], [[STONE, 1]]]);
  expect([told.mock.calls.length, pets.xuanZhonImg.visible]).toEqual([1, false]);
});

it("offers a won pet without listing it, and lists what can't be activated", () => {
  const offer = vi.spyOn(BagModel.instance, "checkShowActiveItem").mockImplementation(([id]) => id === PET);
  const results = [PET, STONE].map((id, i) => {
    BagModel.instance.enterBagTip(1, 174, [id, 1, 1, null]);
    line.say(messages.rolled, [0, [PETS * 10 + i], [[id, 1]]]);
    // Long enough for the light to arrive, since the reward is shown only then.
    timer.advance(20_000);
    return [offer.mock.calls.splice(0).length, gains()];
  });
  expect(results).toEqual([
    [1, []],
    [1, [[[[STONE, 1, 0, null]], null, undefined]]],
  ]);
  // The one call stems from the first test; rolls that the open page took add none.
  expect(told).toHaveBeenCalledTimes(1);
});
