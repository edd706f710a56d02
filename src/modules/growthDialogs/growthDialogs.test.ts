/*
 * Checks how the growth dialogs get and present their records: that a live tip asks again on
 * refresh, which skill a new grade names, and what the showcase displays. The window manager is
 * replaced by spies, while the showcase is really created and filled from a small exterior table.
 */
import { afterAll, beforeAll, expect, it, vi } from "vitest";
import "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { WindowManager } from "../core/WindowManager";
import { PlayerModel } from "../player/PlayerModel";
import { ExteriorActiveAlert } from "./ExteriorActiveAlert";
import { talentTip } from "./liveTips";
import { gradeUpOf } from "./results";
import { registerShowcase } from "./showcases";

// Row 1 points to row 2 as its female form, which the last test relies on.
beforeAll(() =>
  useTables({
    exterior: [
      { id: 1, name: "男装", femaleRes: 2, quality: 5 },
      { id: 2, name: "女装", quality: 6 },
    ],
  }),
);
// Empties the tables again, so that these rows don't outlast the tests here.
afterAll(() => useTables({}));

it("fills an open tip anew with what its feature says now", () => {
  const windows = WindowManager.instance;
  const openDialog = vi.spyOn(windows, "openDialog").mockReturnValue(undefined);
  const open = vi.spyOn(windows, "open").mockReturnValue(undefined);
  const isOpened = vi.spyOn(windows, "isOpened").mockReturnValue(false);
  const talent = { skill: 14110001, level: 0, condition: "", isFull: false };
  talentTip.show(() => null);
  expect(openDialog).not.toHaveBeenCalled();
  // Hands out a copy at each call, so the record from the first showing keeps level 0 after the
  // level changes below.
  talentTip.show(() => ({ ...talent }));
  talent.level = 1;
  talentTip.refresh();
  // The tip counts as closed until here, so the refresh must do nothing.
  expect(open).not.toHaveBeenCalled();
  isOpened.mockReturnValue(true);
  talentTip.refresh();
  expect([openDialog.mock.lastCall, open.mock.lastCall]).toEqual([
    [513, { ...talent, level: 0 }],
    [513, talent],
  ]);
});

it("names the skill that rises with a grade, wherever in the ten stars before it stands", () => {
  // Star 10 has no skill, so grade 2, which looks at stars 1 to 10, falls back to star 9 and names
  // 10. Grade 3 looks at 11 to 20, finds no star and yields 0.
  const ranks = [0, 9, 10, 25, 31].map((star) => ({ star, skill: star === 10 ? [] : [star + 1] }));
  expect([1, 2, 3, 4, 5].map((grade) => gradeUpOf(grade, ranks).skill)).toEqual([1, 10, 0, 26, 32]);
});

it("presents an appearance as the player will wear it, and a thing without a model by its picture", () => {
  vi.spyOn(PlayerModel.instance, "isFemale").mockReturnValue(true);
  registerShowcase(11, () => ({ exterior: 0, thing: { name: "昆仑秘录", icon: "a.png" } }));
  registerShowcase(8, (id) => ({ exterior: id, attrs: [[184, 500]] }));
  const alert = ExteriorActiveAlert.create();
  // One alert shows all three in turn, so each must also undo the one before: the worth of kind 8
  // has to vanish for kind 11. Kind -1 has no source and counts as a plain appearance.
  const shown = [-1, 8, 11].map((kind) => {
    alert.setOpenParamInterface([1, kind]);
    return [alert.nameTXt.text, alert.compSHenjia.visible, alert.imgShenqiBg.visible];
  });
  expect(shown).toEqual([
    ["女装", false, false],
    ["女装", true, false],
    ["昆仑秘录", false, true],
  ]);
});
