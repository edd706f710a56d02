/*
 * Shows the skill and the artefact that belong to one spirit skin. The owner calls show for each
 * chosen skin; it stores the id first, because both drawing methods and the artefact button work
 * from it.
 */
import { ExteriorCfg } from "../config/ExteriorCfg";
import { PsychicSkinCfg } from "../config/PsychicSkinCfg";
import { PsychicArtifactCfg } from "../config/psychicTables";
import { WindowManager } from "../core/WindowManager";
import { PsychicModel } from "./PsychicModel";
import { SpiritGiftsUI } from "./ui/SpiritGiftsUI";

const ARTEFACT = 901607;
const SKILL_PREVIEW = 901608;
const SPIRIT_SKILL = 4;
const LOCKED = "#f6554d";

/** The divine skill of a spirit and its artefact; a tap leads to either. */
export class SpiritGifts extends SpiritGiftsUI {
  private showId = 0;

  protected override initialize(): void {
    super.initialize();
    this.skillBox.on("click", this, this.previewSkill);
    // The id is read at the moment of the click, so the dialog opens for the skin shown last.
    this.weapBtn.on("click", this, () => WindowManager.instance.openDialog(ARTEFACT, this.showId));
  }

  show(showId: number): void {
    this.showId = showId;
    this.showSkill();
    this.showArtefact();
  }

  private showSkill(): void {
    const skins = PsychicSkinCfg.instance;
    // A skin that isn't owned, or has star 0, is looked up as if it had one star.
    const star = PsychicModel.instance.getSkinInfoById(this.showId)?.[1] || 1;
    const skill = skins.getSkillIdByLevel(skins.getHuanhuaCfgByIdAndLev(this.showId, star), star);
    // The list begins with a skill and the star that unlocks it. While no skill is learnt, that
    // first one stands in, gray but still open to a preview: with a list of 500 and 3, the icon
    // shows skill 500 and the text asks for star 3.
    const [first = 0, from = 0] = skins.getSkinSkillBySkinID(this.showId)?.skillIDList ?? [];
    this.jineng.setSkill([skill || first, 1, 0], SPIRIT_SKILL);
    this.jineng.gray = this.decImg.visible = skill === 0;
    this.skillTex.text = skill > 0 ? "神通预览" : `${from}星解锁`;
    this.skillTex.color = skill > 0 ? "#ffffff" : LOCKED;
  }

  private previewSkill(): void {
    const id = this.jineng.skillId;
    if (id > 0 && WindowManager.instance.canOpen(SKILL_PREVIEW)) WindowManager.instance.openDialog(SKILL_PREVIEW, id);
  }

  private showArtefact(): void {
    const model = PsychicModel.instance;
    const row = PsychicArtifactCfg.instance.getCfgByPsyhic(this.showId);
    // The button needs both an artefact for this skin and a window that may open.
    this.weapBtn.visible = this.weapTex.visible = !!row && WindowManager.instance.canOpen(ARTEFACT);
    this.redImg.visible = model.checkWeaponRp1(this.showId).includes(true);
    // Without a row the text is hidden already, so its old content can stay.
    if (!row) return;
    const name = ExteriorCfg.instance.getCfgById(row.showId)?.name ?? "";
    this.weapTex.text = `${name} ${model.getWeapon(row.showId)?.[2] ?? 0}阶`;
  }
}
