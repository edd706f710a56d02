/*
 * Follows the real-name dialog from the host's check to the claimed reward. The channel is
 * replaced by a spy, so nothing is sent and the tests read what would have gone out. The server's
 * side is played by writing its answers straight into the reward model.
 */
import { beforeAll, beforeEach, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { PlatParams } from "../../base/platform/PlatParams";
import { Channel } from "../../net/Channel";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { LayerManager } from "../layer/LayerManager";
import { drawReward, type StoredValue, storeValue } from "../onceReward/messages";
import { OnceRewardModel } from "../onceReward/OnceRewardModel";
import { RealNameAlert } from "./RealNameAlert";
import { RealNameCtrl } from "./RealNameCtrl";

const REWARD = 46001;
const publish = vi.spyOn(Channel.instance, "publish").mockReturnValue();

const open = (): RealNameAlert => {
  const dialog = RealNameAlert.create();
  LayerManager.instance.dialogManager.open(dialog, true, false, false);
  return dialog;
};
/**
 * Null for claimed means that the list has not come yet, while an empty list means that nothing
 * was claimed.
 */
const serverTells = (values: readonly StoredValue[], claimed: readonly number[] | null = []): void => {
  OnceRewardModel.instance.gotAwardIds = claimed;
  OnceRewardModel.instance.datas = values;
};

beforeAll(async () => {
  LayerManager.instance.init();
  // The reward's numbers are pairs of item and amount, three in all, which is why the fourth item
  // stays hidden.
  await useTables({
    action_open: [{ id: 228, name: "实名认证" }],
    blend: [{ id: REWARD, numbers: [90140001, 50, 90240001, 200, 90330001, 5000] }],
  });
  RealNameCtrl.instance.setup();
});
beforeEach(() => {
  // Clears only the recorded calls; the replacement that keeps messages from being sent stays.
  publish.mockClear();
  serverTells([]);
});

it("sets the rewards in the middle of their row", () => {
  const { item1, item2, item3, item4 } = open();
  expect([item1, item2, item3].map(({ x, visible }) => [x, visible])).toEqual([277, 391, 505].map((x) => [x, true]));
  expect([item4.visible, item2.itemData]).toEqual([false, [90240001, 200, 0, null]]);
});

it("leads from the host's check to the reward and closes its entry", () => {
  const check = vi.spyOn(PlatParams, "playerRealName");
  const { getBtn } = open();
  // An answer of 1 is a failed check: the label stays and nothing is published.
  check.mockImplementation((answered) => answered(1, null));
  tap(getBtn);
  expect([getBtn.label, publish.mock.calls.length]).toEqual(["我要领取", 0]);
  check.mockImplementation((answered) => answered(0, { name: "沈" }));
  tap(getBtn);
  // Passing the check only stores "1" under the reward's id; the reward is drawn by a later tap,
  // once the server has told that value back.
  expect(publish).toHaveBeenLastCalledWith(storeValue, ["1", REWARD]);

  serverTells([["1", REWARD]]);
  tap(getBtn);
  expect(getBtn.label).toBe("领取奖励");
  expect(publish).toHaveBeenLastCalledWith(drawReward, [REWARD]);
  expect(FuncOpenModel.instance.getFuncIsOpen(228)).toBe(true);
  OnceRewardModel.instance.drawOnceRewardReply(REWARD);
  expect(FuncOpenModel.instance.getFuncIsOpen(228)).toBe(false);
});

it("waits for the list of claimed rewards, and takes nothing but 1 for a proof", () => {
  const { getBtn } = open();
  // The proof is there, but without the claimed list the dialog cannot know whether the reward was
  // taken, so a tap sends nothing.
  serverTells([["1", REWARD]], null);
  tap(getBtn);
  expect(publish).not.toHaveBeenCalled();
  serverTells([["0", REWARD]]);
  expect(getBtn.label).toBe("我要领取");
});
