/*
 * Plays the whole way of learning a skill, with tables, bag and server replies supplied by the
 * test. `GameLine` speaks for the server, while requests, dialogs and banners are caught by spies.
 * Icons, list and tip are the real ones, so the test covers how they work together through events
 * and shared models.
 */
import { afterAll, beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { Channel } from "../../net/Channel";
import { BagModel } from "../bag/BagModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { SuccessEffectCtrl } from "../common/SuccessEffectCtrl";
import { WindowManager } from "../core/WindowManager";
import { SkillPassiveTip } from "../itemTip/SkillPassiveTip";
import { registerBag } from "../player/bag";
import { learnSkill, skillChange, skills } from "./messages";
import { SkillCtrl } from "./SkillCtrl";
import { SkillIcon } from "./SkillIcon";
import { SkillItemList } from "./SkillItemList";

/**
 * The id 14110001 has the class 1411, which is what the messages below carry.
 */
const [BOOK, RIDER, CHARGE] = [14740001, 14110001, 14120001];
const FUNCTION = 45;

/**
 * The spies stand in for the real calls, so nothing is opened, played or sent.
 */
const openDialog = vi.spyOn(WindowManager.instance, "openDialog").mockReturnValue(undefined);
const play = vi.spyOn(SuccessEffectCtrl.instance, "play").mockReturnValue(undefined);
const publish = vi.spyOn(Channel.instance, "publish").mockReturnValue(undefined);
let line: GameLine;

beforeEach(async () => {
  // The costs are 10 books for `RIDER` and 20 for `CHARGE`; the bag gets 10, enough for the first
  // alone.
  await useTables({
    item_material: [{ id: BOOK, stack: 99 }],
    skill: [RIDER, CHARGE].map((id) => ({ id, icon: "a", kind: 1 })),
    skill_active: [RIDER, CHARGE].map((id, i) => ({ id, funcId: FUNCTION, cost: [BOOK, 10 * (i + 1)] })),
  });
  // Comes before the bag is registered and `setup` subscribes, so that they attach to the fresh
  // models.
  ModulesUtil.reset();
  registerBag(() => BagModel.instance);
  SkillCtrl.instance.setup();
  line = new GameLine();
  line.say(skills, [[], [], 0]);
  BagModel.instance.addItemsByBagId(0, [[BOOK, 10, 1, null]]);
});
afterAll(() => useTables({}));

it("learns a skill for items: its icon beckons, the tip pays, a banner tells when it has come", () => {
  // Three icons for two rows: the last shows that an icon without a skill stays untouched.
  const icons = [SkillIcon.create(), SkillIcon.create(), SkillIcon.create()];
  const shown = () => icons.map(({ dotImg, maskImg, lvlBox }) => [dotImg.visible, maskImg.visible, lvlBox.visible]);
  const list = new SkillItemList();
  list.setSkillList(icons);
  list.funcId = FUNCTION;
  list.init();
  const untouched = [false, false, false];
  expect(shown()).toEqual([[true, true, false], [false, true, false], untouched]);

  const tip = SkillPassiveTip.create();
  const pay = (icon: SkillIcon | undefined): void => {
    tip.setOpenParamInterface([icon?.skillInfo]);
    tip.step.btnActive.event("click");
  };
  // `CHARGE` can't be paid for, so a dialog opens and no request is sent.
  pay(icons[1]);
  expect(openDialog.mock.lastCall).toEqual([106, [BOOK, 10]]);
  pay(icons[0]);
  expect(publish.mock.lastCall).toEqual([learnSkill, [1411]]);
  // Paying alone brings no banner; it waits for the server's word.
  expect(play).not.toHaveBeenCalled();

  line.say(skillChange, [1411, 1]);
  // The books are still there, yet the dot is gone, because a learnt skill gets no points.
  expect(shown()).toEqual([[false, false, true], [false, true, false], untouched]);
  expect(play.mock.calls.map(([title]) => title)).toEqual(["resources/icon/title/font_jihuochenggong.png"]);
  // The pending id was cleared by the first change, so a further level plays nothing.
  line.say(skillChange, [1411, 2]);
  expect(play).toHaveBeenCalledOnce();
  list.destroy();
});
