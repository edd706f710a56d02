/*
 * Tests the upgrade dialog and the trial rows against the real tables and models. Sending, opening
 * dialogs and notices are replaced by spies, and the server's clock by a fixed value that a test
 * moves on. Each test puts a star and an artefact record into PsychicModel with tell, then acts
 * and reads what the spies or the row's parts show.
 */
import { beforeEach, expect, it, vi } from "vitest";
import spiritRows from "../../../../content/rows/spirits";
import { useTables } from "../../../../tools/tables/useTables";
import { GlobalData } from "../../../base/GlobalData";
import { Stage } from "../../../engine/stage/Stage";
import { Channel } from "../../../net/Channel";
import { BagModel } from "../../bag/BagModel";
import { ModulesUtil } from "../../common/ModulesUtil";
import { ScenePsychicArtifactCfg } from "../../config/psychicTables";
import { WindowManager } from "../../core/WindowManager";
import { SystemNoticeManager } from "../../notice/SystemNoticeManager";
import { registerBag } from "../../player/bag";
import { type ArtefactRecord, raiseArtefact } from "../messages";
import { PsychicModel } from "../PsychicModel";
import "../../../../test/views";
import { ArtefactTrial } from "./ArtefactTrial";
import { PsychicWeaponUpDialog } from "./PsychicWeaponUpDialog";

const [KUN, BELL, ESSENCE] = [6001, 6101, 16750031];
const publish = vi.spyOn(Channel.instance, "publish").mockImplementation(() => {});
const openDialog = vi.spyOn(WindowManager.instance, "openDialog").mockImplementation(() => {});
const say = vi.spyOn(SystemNoticeManager.instance, "addNotice").mockReturnValue();
/**
 * Far enough from the dialog's initial 0 that the first press doesn't fall into the pause.
 */
const serverTime = vi.spyOn(GlobalData, "serverTime", "get").mockReturnValue(10_000);

/**
 * Star 0 leaves the skin out, and null leaves the artefact without a record. Both come in one
 * message, as skins in the second place and artefacts in the last but one.
 */
function tell(star: number, artefact: ArtefactRecord | null): void {
  const artefacts = artefact ? [artefact] : [];
  const skins = star > 0 ? [[KUN, star, 100, []] as const] : [];
  PsychicModel.instance.initPsychicInfo([[0, 0, []], skins, 0, 0, [], [], [], [], 0, artefacts, []]);
}

beforeEach(async () => {
  await useTables(spiritRows);
  ModulesUtil.reset();
  registerBag(() => BagModel.instance);
  // Enough of the material that the payment never stands in the way of an upgrade.
  BagModel.instance.addItemsByBagId(0, [[ESSENCE, 99, 1, null]]);
  for (const spy of [publish, openDialog, say]) spy.mockClear();
});

it("refuses a level that star or trials don't allow, the star first, and waits between two", () => {
  const dialog = Stage.instance.addChild(PsychicWeaponUpDialog.create());
  dialog.setOpenParamInterface(KUN);
  // Clears earlier notices, presses, and returns the first notice, or undefined if the press was
  // let through.
  const press = (): unknown => {
    say.mockClear();
    dialog.upBtn.event("click");
    return say.mock.calls[0]?.[0];
  };
  // Level 3 breaks both rules, as the star is 3 and only two trials are passed, so this shows that
  // the star is named first.
  tell(3, [BELL, 3, 3, 0]);
  expect(press()).toBe("当前神器等级已达最大值，请先提升当前幻化星级~");
  // Without a record the artefact counts as tier 1 and level 0: no trial is passed, so even the
  // first level is refused.
  tell(6, null);
  expect(press()).toBe("当前神器等级已达瓶颈，先切磋再来升级吧~");
  expect(publish).not.toHaveBeenCalled();
  tell(6, [BELL, 3, 0, 0]);
  // What was refused has not begun the pause.
  expect(press()).toBeUndefined();
  expect(publish.mock.calls).toEqual([[raiseArtefact, [BELL]]]);
  // 300 ms after the request is within the pause of 500; the 600 further down is past it.
  serverTime.mockReturnValue(10_300);
  expect(press()).toBe("操作过于频繁");
  serverTime.mockReturnValue(10_600);
  press();
  expect(publish).toHaveBeenCalledTimes(2);
  // Only the first level is presented.
  for (const level of [1, 2]) {
    // The model is set before the event, because upEffect reads the level from there.
    PsychicModel.instance.setWeapon([BELL, 3, level, 90]);
    GlobalData.dispatcher.event("PSYCHIC_WEAPON_UP", [0, [BELL, 3, level, 90]]);
  }
  expect(openDialog.mock.calls).toEqual([[2713, [BELL, 1]]]);
  dialog.destroy();
});

it("offers the trial whose turn it is, once the skin has its star", () => {
  const states = (star: number): string[] => {
    // Tier 2 means that the first trial is passed and the second waits.
    tell(star, [BELL, 2, 0, 0]);
    return (ScenePsychicArtifactCfg.instance.getType(KUN) ?? []).slice(0, 3).map((trial) => {
      const row = ArtefactTrial.create();
      row.data = trial;
      return [row.stateImg.visible && "done", row.getBtn.visible && "try", row.noTex.visible && "not yet"]
        .filter(Boolean)
        .join();
    });
  };
  expect(states(3)).toEqual(["done", "try", "not yet"]);
  // With one star the second trial is closed although its turn has come, while the first stays
  // done.
  expect(states(1)).toEqual(["done", "not yet", "not yet"]);
});
