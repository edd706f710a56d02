/*
 * Tests the pages where partners gain stars and levels, the awakening and story dialogs, and two
 * plain helpers for stars and cores. Models are filled with server tuples, pages are put on the
 * stage and tapped, and the requests are read from the spy on `publish`. Since `openDialog` does
 * nothing here, a test that needs the dialog creates it and hands over the recorded parameter
 * itself. Later server news is imitated by setting the model again or by sending an event while
 * the page is open.
 */
import { beforeEach, expect, it, vi } from "vitest";
import partnerRows from "../../../content/rows/partners";
import petRows from "../../../content/rows/pets";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { Stage } from "../../engine/stage/Stage";
import { Image } from "../../engine/ui/Image";
import { Channel } from "../../net/Channel";
import { BagModel } from "../bag/BagModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { coreFactor } from "../partner/cores";
import { type PartnerRecord, partnerMessages, takeStoryAward } from "../partner/messages";
import { PartnerAwake } from "../partner/PartnerAwake";
import { PartnerInfomation } from "../partner/PartnerInfomation";
import { PartnerInfomationItem } from "../partner/PartnerInfomationItem";
import { PartnerModel } from "../partner/PartnerModel";
import { PartnerUpLevel } from "../partner/PartnerUpLevel";
import { PartnerUpStar } from "../partner/PartnerUpStar";
import { registerBag } from "../player/bag";
import type { ItemRecord } from "../player/messages";
import type { AwakeItem } from "./AwakeItem";
import type { PositionEntry } from "./messages";
import { showStars } from "./stars";

const [THIEF, GENERAL] = [4101, 4102];
const [THIEF_TOKEN, GENERAL_TOKEN, OTHER_TOKEN, FOOD] = [15130001, 15150002, 15140003, 17130001];
const publish = vi.spyOn(Channel.instance, "publish").mockImplementation(() => {});
const openDialog = vi.spyOn(WindowManager.instance, "openDialog").mockImplementation(() => {});

const position = (type: number, member = 0): PositionEntry => [type, 1, null, 0, member, 0, [], []];
/**
 * Power is 100 for each star, and `claimed` lists the story chapters that have already been paid.
 */
const partner = (id: number, star: number, claimed: number[] = []): PartnerRecord => [
  id,
  star,
  100 * star,
  [],
  null,
  null,
  claimed,
  0,
  null,
  0,
];

function hold(...items: readonly (readonly [id: number, count: number])[]): void {
  const records = items.map(([id, count], i): ItemRecord => [id, count, i + 2, null]);
  // The first item alone chooses the bag: 0 for food, 8 for anything else. Food and tokens
  // therefore can't be mixed in one call.
  BagModel.instance.addItemsByBagId(items[0]?.[0] === FOOD ? 0 : 8, records);
}

beforeEach(async () => {
  await useTables({ blend: [{ id: 900301, numbers: [51, 61] }] }, partnerRows, petRows);
  registerBag(() => BagModel.instance);
  for (const Class of [BagModel, PartnerModel]) ModulesUtil.reInstance(Class);
  for (const spy of [publish, openDialog]) spy.mockClear();
});

it("turns to what can be done next: whoever can be called first, then the next star", () => {
  const model = PartnerModel.instance;
  // Both tokens are held but only the thief is owned, so the general can be called, and the page
  // has to open on him.
  hold([GENERAL_TOKEN, 1], [THIEF_TOKEN, 1]);
  model.setListData([partner(THIEF, 1)]);
  model.setGroupData([position(1, THIEF), position(2), position(3)]);
  const page = Stage.instance.addChild(PartnerUpStar.create());
  expect([page.nameTxt.text, page.btnActive.label]).toEqual(["顾长锋", "激活"]);
  tap(page.btnActive);
  expect(publish.mock.calls).toEqual([[partnerMessages.raiseStar, [GENERAL, null]]]);
  // The open page follows the model: once the general is owned, the same button offers a star
  // instead of activation.
  model.setListData([partner(THIEF, 3), partner(GENERAL, 1)]);
  expect(page.btnActive.label).toBe("升星");
  page.destroy();
});

it("asks for pieces where a star is gained by awakening, and for no more than it takes", () => {
  const model = PartnerModel.instance;
  const notice = vi.spyOn(SystemNoticeManager.instance, "addNotice").mockReturnValue();
  hold([OTHER_TOKEN, 5]);
  model.setListData([partner(THIEF, 3)]);
  model.setGroupData([position(1, THIEF), position(2, 4103), position(3)]);
  const page = Stage.instance.addChild(PartnerUpStar.create());
  // Turns to the thief's position by hand; the second one is taken by another member.
  page.headGroup.curSelectIndex = 1;
  tap(page.btnActive);
  const [dialogId, param] = openDialog.mock.calls[0] ?? [];
  expect(dialogId).toBe(511);
  page.destroy();
  const dialog = Stage.instance.addChild(PartnerAwake.create());
  // The parameter that the page gave to `openDialog` goes on unchanged, so this also checks that
  // page and dialog agree on its shape.
  dialog.setOpenParamInterface(param as never);
  tap(dialog.btnSure);
  // With no piece chosen the dialog only tells how many are missing, and nothing is sent.
  expect([publish.mock.calls, notice.mock.calls]).toEqual([[], [["还需放入2个碎片", true]]]);
  const cell = dialog.list.items[0] as AwakeItem | undefined;
  cell?.clickHandler();
  // One click puts in the 2 pieces that the star takes, though 5 are held. The request then names
  // the item twice, once for each piece.
  expect([cell?.curNum, cell?.maxNum]).toEqual([2, 5]);
  tap(dialog.btnSure);
  expect(publish.mock.calls).toEqual([[partnerMessages.raiseStar, [THIEF, [OTHER_TOKEN, OTHER_TOKEN]]]]);
  dialog.destroy();
});

it("raises a position step by step, and bursts out when a step has counted twice", () => {
  const model = PartnerModel.instance;
  hold([FOOD, 9]);
  model.setListData([partner(THIEF, 1)]);
  model.setGroupData([position(1, THIEF), position(2), position(3)]);
  const page = Stage.instance.addChild(PartnerUpLevel.create());
  expect([page.nameTxt.text, page.levelTxt.text, page.btnSpe.visible]).toEqual(["燕小七", "攻击阵位　1级", false]);
  // Forgets whatever was sent while the page was being set up, so the list below holds just the
  // two taps.
  publish.mockClear();
  tap(page.btnUpLevel);
  tap(page.btnQuickUpLevel);
  expect(publish.mock.calls).toEqual([0, 1].map((auto) => [partnerMessages.raisePosition, [1, auto]]));
  // Measured once, so `rise` answers the children added since this point and not those of its own
  // event alone.
  const before = page.progressObj.numChildren;
  const rise = (...upList: number[]): number => {
    GlobalData.dispatcher.event("PARTNER_GROUP_UP_RES", { upList });
    return page.progressObj.numChildren - before;
  };
  // A single 10 is an ordinary step and adds nothing; 10 twice is one lucky payment and adds ten
  // children.
  expect([rise(10), rise(10, 10)]).toEqual([0, 10]);
  page.destroy();
});

it("pays each chapter of a story once its star is reached", () => {
  const dialog = Stage.instance.addChild(PartnerInfomation.create());
  const card = { quality: 3, star: 3, icon: "", data: { occ: THIEF } };
  dialog.setOpenParamInterface([card, partner(THIEF, 3)] as never);
  // The archive mixes in rows of other kinds, so only the chapters are picked out.
  const [first, second] = dialog.archive.items.filter((row) => row instanceof PartnerInfomationItem);
  expect([first, second].map((row) => [row?.btnGet.label, row?.rpGet.visible])).toEqual([
    ["领取", true],
    ["未达成", false],
  ]);
  if (first) tap(first.btnGet);
  expect(publish.mock.calls).toEqual([[takeStoryAward, [THIEF, 2]]]);
  // The answer is played by setting the record with chapter 2 claimed. The rows already on show
  // must change: the button goes and the mark appears.
  PartnerModel.instance.setListData([partner(THIEF, 3, [2])]);
  expect([first?.btnGet.visible, first?.ImgGet.visible]).toEqual([false, true]);
  dialog.destroy();
});

it("draws moons above five stars, and counts cores stretch by stretch", () => {
  const places = Array.from({ length: 5 }, () => new Image());
  const shown = (star: number): [number, boolean] => {
    const lit = showStars(places, star);
    return [lit.length, lit[0]?.skin.includes("yueliang") ?? false];
  };
  // Star 6 gives (6 - 1) % 5 + 1 = 1 moon, and star 10 gives 5.
  expect([0, 5, 6, 10].map(shown)).toEqual([
    [0, false],
    [5, false],
    [1, true],
    [5, true],
  ]);
  // `add` is read in pairs: 10 a level from level 1, 20 a level from level 11. Level 15 makes 10 ×
  // 10 + 5 × 20 = 200, and 5 × 200 = 1000.
  const core = { add: [1, 10, 11, 20], lv_limit: 30 };
  expect([0, 1, 10, 15].map((level) => 5 * coreFactor(core, level))).toEqual([0, 50, 500, 1000]);
});

it("begins with the position that has something to do, and leaves no burst behind", () => {
  const model = PartnerModel.instance;
  hold([FOOD, 9]);
  model.setListData([partner(GENERAL, 1)]);
  model.setGroupData([position(1), position(2, GENERAL), position(3)]);
  const page = Stage.instance.addChild(PartnerUpLevel.create());
  // There is food for any position, but only the second has a member, so the page starts there.
  expect(page.headGroup.curSelectIndex).toBe(2);
  const before = page.progressObj.numChildren;
  GlobalData.dispatcher.event("PARTNER_GROUP_UP_RES", { upList: [5, 5] });
  // The page leaves the stage in the middle of the burst without being destroyed. Once it is back,
  // the children added for the burst must be gone.
  page.removeSelf();
  Stage.instance.addChild(page);
  expect(page.progressObj.numChildren).toBe(before);
  page.destroy();
});
