/*
 * Tests the skill window and the hatching dialog through taps on real views, with the models
 * filled by hand. Outgoing messages, notices and dialogs are replaced by spies, so each test reads
 * from them what the player's taps have set off.
 */
import { afterAll, beforeAll, beforeEach, expect, it, vi } from "vitest";
import petRows from "../../../content/rows/pets";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import { BagModel } from "../bag/BagModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { registerBag } from "../player/bag";
import { hatchEgg, type PetRecord, rollSkills } from "./messages";
import { PetHatch } from "./PetHatch";
import { PetModel } from "./PetModel";
import { PetSkill } from "./PetSkill";
import { PetSkillItem } from "./PetSkillItem";

const [FOX, WOLF] = [4201, 4202];
const [ROLL, LOCK] = [17030001, 17030002];
const publish = vi.spyOn(Channel.instance, "publish").mockImplementation(() => {});
const notice = vi.spyOn(SystemNoticeManager.instance, "addNotice").mockImplementation(() => {});
const openDialog = vi.spyOn(WindowManager.instance, "openDialog").mockImplementation(() => {});

/**
 * Builds a full record; without `rolled` no roll is waiting.
 */
const pet = (
  id: number,
  skills: readonly number[],
  power: number,
  rolled: readonly number[] = [],
  gain = 0,
): PetRecord => [id, 1, 10, [], null, null, skills, power, rolled, gain, []];
/**
 * The bodies of all requests sent with this message id, in order.
 */
const asked = (id: number): unknown[] => publish.mock.calls.flatMap(([sent, body]) => (sent === id ? [body] : []));

beforeAll(async () => {
  await useTables(petRows);
  registerBag(() => BagModel.instance);
});
afterAll(() => useTables({}));
beforeEach(() => {
  // Fresh models keep one test's pets and items from the next. `mockClear` forgets the calls but
  // leaves the replacements in place.
  for (const Class of [BagModel, PetModel]) ModulesUtil.reInstance(Class);
  for (const spy of [publish, notice, openDialog]) spy.mockClear();
});

it("keeps all but one skill if the player wants it, and asks before a better roll is given up", () => {
  BagModel.instance.addItemsByBagId(0, [
    [ROLL, 3, 2, null],
    [LOCK, 9, 3, null],
  ]);
  PetModel.instance.setListData([pet(FOX, [1, 2, 3, 4], 500)]);
  const panel = Stage.instance.addChild(PetSkill.create());
  panel.onOpened();
  // Four taps on four cells: three lock, and the fourth is refused because one skill has to stay
  // free.
  for (const cell of panel.cells.items) if (cell instanceof PetSkillItem) tap(cell.lockBox);
  expect([panel.getLockList(), notice.mock.lastCall?.[0], panel.tipTxt2.text]).toEqual([
    [1, 2, 3],
    "无法锁定所有技能",
    "3",
  ]);
  tap(panel.btn1);
  // The last 0 stands for the normal roll.
  expect(asked(rollSkills)).toEqual([[FOX, [1, 2, 3], 0]]);
  // The waiting roll is worth 620 against 500, so the next tap opens a question and the count of
  // requests stays at 1.
  PetModel.instance.setListData([pet(FOX, [1, 2, 3, 4], 500, [1, 2, 3, 5], 620)]);
  expect([panel.txtTitle.text, panel.btnReplace.disabled]).toEqual(["新技能", false]);
  tap(panel.btn1);
  expect(asked(rollSkills).length).toBe(1);
  expect(openDialog).toHaveBeenCalled();
  panel.destroy();
});

it("begins with the first position that has a pet, and says where there is none", () => {
  // The wolf's position is found without a tap; the third tab has no pet and hides the buttons.
  PetModel.instance.setListData([pet(WOLF, [1], 100)]);
  const panel = Stage.instance.addChild(PetSkill.create());
  panel.onOpened();
  expect([panel.txtTitle.text, panel.btn1.visible]).toEqual(["当前技能", true]);
  tap(panel.btnGroup3);
  expect([panel.txtTitle.text, panel.btn1.visible]).toEqual(["无已激活宠物", false]);
  panel.destroy();
});

it("breaks the egg before it asks the server for what is in it, once", () => {
  vi.spyOn(PetModel.instance, "getFudanLeftTime").mockReturnValue(0);
  const dialog = Stage.instance.addChild(PetHatch.create());
  dialog.setOpenParamInterface(null);
  expect([dialog.boxHatch.visible, dialog.imgComplete.visible]).toEqual([false, true]);
  tap(dialog.btnHatch);
  // The second tap must not lead to a second request.
  tap(dialog.btnHatch);
  // After 1400 ms nothing has been sent yet; by 1600 ms exactly one request has.
  timer.advance(1400);
  expect(asked(hatchEgg).length).toBe(0);
  timer.advance(200);
  expect(asked(hatchEgg).length).toBe(1);
  dialog.destroy();
});
