/*
 * Tests the panel against a simulated server line and small tables. Each test puts letters in the
 * bag, lets the server send a state and looks at what the panel shows or asks for. Dialogs are
 * only recorded, and atlases count as loaded at once, so results can be read without waiting.
 */
import { afterAll, beforeAll, beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { loader } from "../../engine/loader/LoaderManager";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { BagModel } from "../bag/BagModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { WindowManager } from "../core/WindowManager";
import { registerBag } from "../player/bag";
import * as messages from "./messages";
import { SecretaryCtrl } from "./SecretaryCtrl";
import { SecretaryPanel } from "./SecretaryPanel";

const LETTER = 14540001;
const line = new GameLine();
const openDialog = vi.spyOn(WindowManager.instance, "openDialog").mockImplementation(() => {});
let panel: SecretaryPanel;

beforeAll(async () => {
  // Calls back immediately, so the skins are already set when a test reads them.
  vi.spyOn(loader, "load").mockImplementation(((_: string, done: () => void) => done()) as never);
  await useTables({
    blend: [{ id: 61003, numbers: [5000] }],
    exterior: [{ id: 1 }],
    secretary: [1, 2].flatMap((ID) => [
      { ID, level: 0, items: [LETTER, 20], modelId: 1, puzzle: [3, 1, 2] },
      { ID, level: 1, items: [LETTER, 5], attr: [[1, 100]], modelId: 1 },
      { ID, level: 2, attr: [[1, 300]], modelId: 1 },
    ]),
  });
  registerBag(() => BagModel.instance);
  line.logIn();
  SecretaryCtrl.instance.setup();
});
afterAll(() => useTables({}));

// Bag and panel are new for each test, but SecretaryModel is not: the state sent in the first test
// is still there when the second begins.
beforeEach(() => {
  ModulesUtil.reInstance(BagModel);
  panel?.destroy();
  panel = Stage.instance.addChild(SecretaryPanel.create());
});

const hold = (count: number): void => BagModel.instance.addItemsByBagId(0, [[LETTER, count, 2, null]]);

it("begins to uncover her portrait with a single letter", () => {
  tap(panel.btnLvUp);
  // With nothing held of a cost of 20, the tap opens the dialog for lacking items instead of
  // sending a request.
  expect(openDialog.mock.lastCall).toEqual([106, [LETTER, 20]]);
  hold(3);
  line.say(messages.secretaries, [[[1, 0, 2]], [], []]);
  // The order is 3, 1, 2 and two pieces are uncovered, so piece 3 (img02) is open and piece 2
  // (img01) is still covered.
  expect([panel.btnLvUp.label, panel.imgRp.visible, panel.card.img02.skin, panel.card.img01.skin]).toEqual([
    "激 活",
    true,
    "secretary1/img_mishu01_jiesuo03.png",
    "secretary1/img_mishu01_weijiesuo02.png",
  ]);
  // With 2 of 20 pieces and 100 at the next level, the blend comes to 5 under the table given
  // above.
  expect(panel.compAtt.array).toMatchObject([{ value: 5, nextValue: 100 }]);
  tap(panel.btnLvUp);
  expect(line.askedFor(messages.raiseSecretary)).toEqual([[1]]);
});

it("lets her step out once she is won, and lights up when her next level can be paid", () => {
  // She has to be drawn at level 0 first, because the panel notices a win only by comparing with
  // what it drew last.
  line.say(messages.secretaries, [[[1, 0, 19]], [], []]);
  openDialog.mockClear();
  line.say(messages.secretaries, [[[1, 1, 0]], [], []]);
  // The portrait still stands while the effect has its moment; after 800 ms the dialog opens and
  // the model takes over.
  expect(panel.card.visible).toBe(true);
  timer.advance(800);
  expect([openDialog.mock.calls, panel.card.visible]).toEqual([[[2621, 1]], false]);
  // Level 2 costs 5 letters and the new bag holds none.
  expect(panel.imgRp.visible).toBe(false);
  hold(5);
  line.say(messages.secretaries, [[[1, 1, 0]], [], []]);
  expect([panel.btnLvUp.label, panel.imgRp.visible]).toEqual(["升 阶", true]);
});
