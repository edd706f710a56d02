/*
 * Plays server records of the spirit pet into the real controllers and models, then checks what
 * comes out: published requests, opened dialogs, red points and the texts of the panels. Requests
 * and dialogs are caught by spies, so nothing is sent and no dialog really opens. The tables and
 * controllers are set up once for all tests, while the models and spies start afresh before each
 * one.
 */
import { afterAll, beforeAll, beforeEach, expect, it, vi } from "vitest";
import petRows from "../../../content/rows/magicPet";
import { GameLine } from "../../../test/GameLine";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import type { RedPoint } from "../../base/GameEvents";
import { Stage } from "../../engine/stage/Stage";
import { Channel } from "../../net/Channel";
import { BagModel } from "../bag/BagModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { WindowManager } from "../core/WindowManager";
import { IllusionCtrl } from "../illusion/IllusionCtrl";
import { IllusionModel } from "../illusion/IllusionModel";
import { illusionRaised, raiseIllusion, showIllusion } from "../illusion/messages";
import { PetIllusionPanel } from "../illusion/PetIllusionPanel";
import { registerBag } from "../player/bag";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { MagicPetAutomaticPayAlert } from "./MagicPetAutomaticPayAlert";
import { MagicPetCtrl } from "./MagicPetCtrl";
import { MagicPetModel } from "./MagicPetModel";
import { MagicPetRankPanel } from "./MagicPetRankPanel";
import { MagicPetRefinePanel } from "./MagicPetRefinePanel";
import { advance, type PetRecord, petRecord, refine } from "./messages";

/**
 * Dust ids run on with the kind of root: the one for kind 2 is FIRST_DUST + 2, or 17630013.
 */
const [FRUIT, DEW, FIRST_DUST, EARRING] = [17630001, 17630002, 17630011, 17730001];
const line = new GameLine();
const publish = vi.spyOn(Channel.instance, "publish").mockImplementation(() => {});
const openDialog = vi.spyOn(WindowManager.instance, "openDialog").mockImplementation(() => {});

/**
 * What a test wants to differ from a new pet; record fills in the rest.
 */
interface Part {
  readonly level?: number;
  readonly fed?: number;
  readonly star?: number;
  readonly illusions?: PetRecord[2][0];
  readonly refines?: PetRecord[3][0];
}
/**
 * Builds a whole record, with the shown appearance following from the star: star 10 gives 2001 and
 * star 11 gives 2002. Star 0 would come out one below the first rank, so Math.max holds it at
 * 2001.
 */
const record = ({ level = 1, fed = 0, star = 0, illusions = [], refines = [] }: Part): PetRecord => [
  [level, fed, []],
  [star, 0, 0, [], 0],
  [illusions, 0, []],
  [refines, 0, []],
  [0, [], [], 0],
  2001 + Math.max(0, Math.ceil(star / 10) - 1),
];
const tell = (part: Part): void => line.say(petRecord, record(part));
/**
 * Puts items into bag 0, each at its own place counted from 2, so that several in one call don't
 * share one.
 */
const hold = (...items: readonly (readonly [id: number, count: number])[]): void =>
  BagModel.instance.addItemsByBagId(
    0,
    items.map(([id, count], i) => [id, count, i + 2, null]),
  );
const isLit = (name: RedPoint): boolean => RedPointCtrl.instance.getRPProperty(name);

beforeAll(async () => {
  await useTables(petRows);
  registerBag(() => BagModel.instance);
  line.logIn();
  MagicPetCtrl.instance.setup();
  IllusionCtrl.instance.setup();
});
afterAll(() => useTables({}));

beforeEach(() => {
  // Fresh models empty the bag and forget the last record, so no star or item leaks into the next
  // test.
  for (const Class of [BagModel, MagicPetModel, IllusionModel]) ModulesUtil.reInstance(Class);
  for (const spy of [publish, openDialog]) spy.mockClear();
  // Level 70 is what keeps the first root at 24 in the refining test, where 72 is asked for.
  vi.spyOn(PlayerModel.instance, "level", "get").mockReturnValue(70);
  // The red point controller isn't made anew, so a light left on by an earlier test has to be put
  // out by hand.
  RedPointCtrl.instance.setRPProperty("petFeedMatRP", false);
});

// Stars 0, 1 and 10 open nothing. Star 11 begins the second rank and opens 2002, its repetition
// stays silent, and star 21 opens 2003.
it("celebrates the appearance of each new rank but the first, once", () => {
  for (const star of [0, 1, 10, 11, 11, 21]) tell({ star });
  expect(openDialog.mock.calls).toEqual([
    [92, [2002, 6]],
    [92, [2003, 6]],
  ]);
});

// With 41 of 60 already fed, one fruit reaches 51 and stays dark, while two reach 61 and light the
// point.
it("lights for fruit that fills the level, and no longer at the last one", () => {
  // Level 1 takes 60, a fruit gives 10.
  const cases: readonly (readonly [Part, held: number, boolean])[] = [
    [{ fed: 41 }, 1, false],
    [{ fed: 41 }, 2, true],
    [{ level: 40 }, 999, false],
  ];
  for (const [part, held, lit] of cases) {
    // Without a new bag the fruit of the earlier cases would add to this one.
    ModulesUtil.reInstance(BagModel);
    hold([FRUIT, held]);
    tell(part);
    expect(isLit("petFeedMatRP")).toBe(lit);
  }
});

// An empty bag first leads to dialog 106 and no request. With buying ticked the request carries 1;
// with the tick removed and one dew in the bag it carries 0.
it("gains stars for what the bag has, and without it only when missing dew is bought", () => {
  tell({ star: 1 });
  const panel = Stage.instance.addChild(MagicPetRankPanel.create());
  tap(panel.step.goBtn);
  expect([publish.mock.calls, openDialog.mock.lastCall?.[0]]).toEqual([[], 106]);
  // Set beforehand so that the tick takes effect without the price dialog being confirmed in this
  // test.
  MagicPetModel.instance._bollTips = true;
  tap(panel.ziDongBtn);
  tap(panel.step.goBtn);
  expect(publish.mock.calls).toEqual([[advance, [1]]]);
  tap(panel.ziDongBtn);
  hold([DEW, 1]);
  tap(panel.step.goBtn);
  expect(publish.mock.lastCall).toEqual([advance, [0]]);
  panel.destroy();
});

// Ticking the toggle and confirming must set both flags on the model, which outlives the dialog.
it("shows the price before missing dew is bought, and keeps what the player decides", () => {
  const dialog = Stage.instance.addChild(MagicPetAutomaticPayAlert.create());
  dialog.setOpenParamInterface([DEW, 0, 0, null]);
  expect(dialog.moneyTxt.text).toBe("5");
  tap(dialog.toggleBtn);
  tap(dialog.okBtn);
  const { _bollZiDong, _bollTips } = MagicPetModel.instance;
  expect([_bollZiDong, _bollTips]).toEqual([true, true]);
  dialog.destroy();
});

// Star 14 lies in the second rank, so the panel opens there. The third rank can be looked at but
// neither worn nor switched to, and the first one offers the switch.
it("looks at the appearances of its ranks, and one rank ahead", () => {
  tell({ star: 14 });
  const panel = Stage.instance.addChild(MagicPetRankPanel.create());
  const seen = (): unknown[] => [panel.petNameTxt.text, panel.useImg.visible, panel.switchBtn.visible];
  expect(seen()).toEqual(["二阶·踏月灵狐", true, false]);
  tap(panel.nextBtn);
  expect([...seen(), panel.nextBtn.disabled]).toEqual(["三阶·三尾赤狐", false, false, true]);
  tap(panel.lastBtn);
  tap(panel.lastBtn);
  expect([...seen(), panel.lastBtn.visible]).toEqual(["一阶·青丘幼狐", false, true, false]);
  tap(panel.switchBtn);
  expect(publish.mock.lastCall).toEqual([showIllusion, [2001]]);
  panel.destroy();
});

// Root 0 stands at 24/24 and only dust for root 2 is held, so the panel selects root 2 by itself.
// Choosing root 0 by hand hides the button and names level 72.
it("goes on to the first root that can be refined, and names the level that holds one back", () => {
  hold([FIRST_DUST + 2, 50]);
  tell({ refines: [[0, 24]] });
  const panel = Stage.instance.addChild(MagicPetRefinePanel.create());
  expect([panel.refineTxt.text, panel.type0Txt.text, panel.redDotImg_2.visible]).toEqual(["根骨 0级", "24/24", true]);
  tap(panel.step.goBtn);
  expect(publish.mock.calls).toEqual([[refine, [2]]]);
  tap(panel.type0Btn);
  expect([panel.step.goBtn.visible, panel.refineConTxt.text]).toEqual([
    false,
    "悟性修炼已达上限，主角达到72级可突破上限。",
  ]);
  panel.destroy();
});

// The first record with 2101 at level 1 opens dialog 92 and puts it on. The second, at level 2,
// must add neither a dialog nor a request.
it("puts on an illusion that has just been activated, and leaves a raised one where it is", () => {
  hold([EARRING, 2]);
  tell({});
  const panel = Stage.instance.addChild(PetIllusionPanel.create());
  tap(panel.box.step.goBtn);
  expect(publish.mock.calls).toEqual([[raiseIllusion, [2101]]]);
  for (const star of [1, 2]) {
    tell({ illusions: [[2101, star]] });
    line.say(illusionRaised, [0]);
  }
  // The first published call is the raise request checked above, so slice(1) leaves just what the
  // replies set off.
  expect([openDialog.mock.calls, publish.mock.calls.slice(1)]).toEqual([[[92, [2101, 4]]], [[showIllusion, [2101]]]]);
  panel.destroy();
});
