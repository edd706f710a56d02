/*
 * Fills one row of the trial list and enters its dungeon on a tap. The row compares its trial with
 * the live star of the skin and the tier of that skin's artefact, then shows one of three states.
 */
import { ExteriorCfg } from "../../config/ExteriorCfg";
import { WindowManager } from "../../core/WindowManager";
import { DungeonCtrl } from "../../dungeon/DungeonCtrl";
import { PsychicModel } from "../PsychicModel";
import { ArtefactTrialUI, type Trial } from "../ui/ArtefactTrialUI";
import { artefactOf } from "./artefacts";

const UPGRADE = 901607;

/** A row of the trials, among those of its artefact. */
export class ArtefactTrial extends ArtefactTrialUI {
  protected override initialize(): void {
    super.initialize();
    this.getBtn.on("click", this, this.enter);
  }

  override setData(trial: Trial | null): void {
    super.setData(trial);
    if (!trial) return;
    // Two fields differ by a letter order: psychic is the helper named in the hint, psyhic the
    // skin whose star and artefact decide the state.
    const { name, condition, psychic, award, level, psyhic } = trial;
    this.titleTex.text = `${name}达到${condition}星`;
    const helper = ExteriorCfg.instance.getCfgById(psychic)?.name ?? "";
    this.upTex.text = `使用${helper}幻化达到超强增益`;
    this.upTex.visible = psychic > 0;
    for (const [i, slot] of [this.item1, this.item2, this.item3].entries()) {
      const [itemId, count] = award[i] ?? [];
      // Hides the slots beyond the award's length, which an earlier trial may have filled.
      slot.visible = itemId !== undefined;
      if (itemId && count) slot.dataSource = [itemId, count, 0, null];
    }
    const star = PsychicModel.instance.getSkinInfoById(psyhic)?.[1] ?? 0;
    const tier = artefactOf(psyhic)?.tier ?? 1;
    // Exactly one of the three parts shows. With tier 2 and enough stars, trial 1 is done, trial 2
    // can be entered and trial 3 waits; with too few stars noTex shows whatever the tier.
    const isReached = star >= condition;
    this.getBtn.visible = isReached && tier === level;
    this.stateImg.visible = isReached && tier > level;
    this.noTex.visible = !isReached || tier < level;
  }

  private enter(): void {
    if (!this.data) return;
    void DungeonCtrl.instance.reqEnterScene(this.data.mapId, this.data.level);
    WindowManager.instance.close(UPGRADE);
  }
}
