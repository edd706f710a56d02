/*
 * Runs the real panels and models of the weapon and fashion lines against table rows, with
 * sending, dialogs and banners replaced by silent spies. Each test puts items in the bag, saves a
 * server record in a model, taps a button, and then reads the widgets or the spies' calls. Models
 * are made anew and the spies' calls dropped before each test, so no test leans on another.
 */
import { afterAll, beforeAll, beforeEach, expect, it, vi } from "vitest";
import fashionRows from "../../../content/rows/fashion";
import weaponRows from "../../../content/rows/immortals";
import { GameLine } from "../../../test/GameLine";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { Stage } from "../../engine/stage/Stage";
import { Channel } from "../../net/Channel";
import { BagModel } from "../bag/BagModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { SuccessEffectCtrl } from "../common/SuccessEffectCtrl";
import { WindowManager } from "../core/WindowManager";
import { FashionHuanHuaPanel } from "../fashion/FashionHuanHuaPanel";
import { FashionModel } from "../fashion/FashionModel";
import { ImmortalFuhunPanel } from "../immortals/ImmortalFuhunPanel";
import { ImmortalHuanhuaPanel } from "../immortals/ImmortalHuanhuaPanel";
import { ImmortalShengjiPanel } from "../immortals/ImmortalShengjiPanel";
import { ImmortalsCtrl } from "../immortals/ImmortalsCtrl";
import { ImmortalsModel } from "../immortals/ImmortalsModel";
import { registerBag } from "../player/bag";
import { PlayerModel } from "../player/PlayerModel";
import { lines } from "./lines";
import type { LineRecord } from "./messages";

/**
 * HALBERD is the item behind look 5004, which the second test expects in the request.
 */
const [FEED, SOUL, SWORD, HALBERD] = [14130001, 14440001, 11730001, 11740004];
const { messages } = lines.immortals;
const line = new GameLine();
const publish = vi.spyOn(Channel.instance, "publish").mockImplementation(() => {});
const openDialog = vi.spyOn(WindowManager.instance, "openDialog").mockImplementation(() => {});
const banner = vi.spyOn(SuccessEffectCtrl.instance, "play").mockImplementation(() => {});

/**
 * Builds a whole LineRecord by position from the few parts a test cares about; the rest stay zero
 * or empty.
 */
const record = (part: { level?: number; shown?: number; looks?: LineRecord[4]; souls?: LineRecord[7] }): LineRecord => [
  part.level ?? 0,
  [],
  0,
  part.shown ?? 0,
  part.looks ?? [],
  0,
  [],
  part.souls ?? [],
  0,
  [],
];
/**
 * The third number of each entry counts up from 2, so entries of one call differ in it, while a
 * later call starts at 2 again.
 */
const hold = (...items: readonly (readonly [id: number, count: number])[]): void =>
  BagModel.instance.addItemsByBagId(
    0,
    items.map(([id, count], i) => [id, count, i + 2, null]),
  );

beforeAll(async () => {
  // The tables are awaited first, so that login and setup already find their rows.
  await useTables(weaponRows, fashionRows);
  registerBag(() => BagModel.instance);
  line.logIn();
  ImmortalsCtrl.instance.setup();
});
afterAll(() => useTables({}));

beforeEach(() => {
  for (const Class of [BagModel, ImmortalsModel, FashionModel]) ModulesUtil.reInstance(Class);
  // mockClear forgets the calls but keeps the empty implementations, so still nothing is sent or
  // opened.
  for (const spy of [publish, openDialog, banner]) spy.mockClear();
  // The last test rests on this level: a soul held back at 53 names 54 as the level that frees it.
  vi.spyOn(PlayerModel.instance, "level", "get").mockReturnValue(53);
});

it("feeds the weapon when the stones are there, else shows where to get them", () => {
  const panel = Stage.instance.addChild(ImmortalShengjiPanel.create());
  hold([FEED, 1]);
  ImmortalsModel.instance.saveData(record({}));
  tap(panel.step.goBtn);
  // One stone is too few, so nothing is sent and one dialog opens instead.
  expect([publish.mock.calls, openDialog.mock.calls.length]).toEqual([[], 1]);
  hold([FEED, 2]);
  tap(panel.step.goBtn);
  expect(publish.mock.calls).toEqual([[messages.feed]]);
  ImmortalsModel.instance.saveData(record({ level: 40 }));
  expect([panel.step.goBtn.visible, panel.tipTxtBox.visible]).toEqual([false, false]);
  panel.destroy();
});

it("opens on the look that an item activates, and celebrates each star its own way", () => {
  const panel = ImmortalHuanhuaPanel.create();
  hold([SWORD, 1], [HALBERD, 1]);
  const model = ImmortalsModel.instance;
  model.saveData(record({}));
  // The parameter is an item id and is set before the panel joins the stage, so the panel opens on
  // the halberd's look although the bag holds the sword's item too.
  panel.setOpenParamInterface(HALBERD);
  Stage.instance.addChild(panel);
  expect([panel.box.NameTxt.text, panel.box.step.goBtn.label, panel.box.changeImg.visible]).toEqual([
    "龙吟戟",
    "激活",
    false,
  ]);
  tap(panel.box.step.goBtn);
  expect(publish.mock.calls).toEqual([[messages.raiseLook, [5004]]]);
  // The reply carries only a code and no star, so the new star has to be in the model before the
  // reply arrives. Star 1 then opens dialog 92, while star 2 plays the banner and leaves the
  // dialog count at 1.
  const succeed = (star: number): void => {
    model.saveData(record({ looks: [[5004, star]] }));
    line.say(messages.lookRaised, [0]);
  };
  succeed(1);
  expect([openDialog.mock.calls[0]?.[0], banner.mock.calls.length, panel.box.changeImg.visible]).toEqual([92, 0, true]);
  succeed(2);
  expect([openDialog.mock.calls.length, banner.mock.calls.length]).toEqual([1, 1]);
  panel.destroy();
});

it("marks the fashion that the player's own sex wears", () => {
  const panel = Stage.instance.addChild(FashionHuanHuaPanel.create());
  vi.spyOn(PlayerModel.instance, "occ", "get").mockReturnValue(2);
  // The fashion line adds the sex to the look's id: 39010 + 2 = 39012, the appearance that the
  // record shows as worn.
  FashionModel.instance.saveData(record({ shown: 39012, looks: [[39010, 1]] }));
  expect([panel.box.useImg.visible, panel.box.changeImg.visible]).toEqual([true, false]);
  panel.destroy();
});

it("goes on to the first soul that can be raised, and names the level that holds one back", () => {
  const panel = ImmortalFuhunPanel.create();
  hold([SOUL, 50]);
  ImmortalsModel.instance.saveData(
    record({
      souls: [
        [0, 3],
        [1, 1],
      ],
    }),
  );
  Stage.instance.addChild(panel);
  // Kind 0 at level 3 can't rise, so the panel passes over it to kind 1, whose name is the second
  // in soulNames.
  expect(panel.soulTxt.text).toBe("幽天兵魂 1级");
  tap(panel.binghun_1);
  expect([panel.step.goBtn.visible, panel.refineConTxt.text]).toEqual([
    false,
    "刑天兵魂附魂已达上限，主角达到54级可突破上限。",
  ]);
  panel.destroy();
});
