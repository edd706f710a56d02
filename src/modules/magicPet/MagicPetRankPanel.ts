/*
 * Shows the star, blessing, attributes, skills and cost of the pet's rank, and lets the player
 * browse the appearances that ranks bring. Model events lead to updateAdvancedPanel, which redraws
 * the progress from MagicPetModel and stores the drawn star in _upgradeStar. The browsing part
 * works from that stored star and from _modelShowIndex, so the star has to be stored before an
 * appearance is chosen. Presses go to the controllers, and the panel changes when their events
 * come back; just the switch for automatic buying writes to the model here.
 */
import { GlobalData } from "../../base/GlobalData";
import { creatEff } from "../common/creatEff";
import { STAR_GAINED, SuccessEffectCtrl } from "../common/SuccessEffectCtrl";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { PetRankCfg } from "../config/StarRankCfg";
import { WindowManager } from "../core/WindowManager";
import { IllusionCtrl } from "../illusion/IllusionCtrl";
import { IllusionModel } from "../illusion/IllusionModel";
import { ADVANCE } from "./functions";
import { MagicPetCtrl } from "./MagicPetCtrl";
import { MagicPetModel } from "./MagicPetModel";
import { MagicPetSkillItem } from "./MagicPetSkillItem";
import { PetFrame } from "./PetFrame";
import { PetStage } from "./PetStage";
import { rankOf, rankTitle, starsInRank } from "./ranks";
import { MagicPetRankViewUI } from "./ui/MagicPetRankViewUI";

const COLUMN_OF_ATTRS = 6;
const [SKILL_DIALOG, AUTOMATIC_PAY, ILLUSIONS] = [25, 361, 901461];
/** What the payments of the day offer is told by systems. */
const MAGIC_PETS = 2;
const FEET = 520;
const LAST_GLOW = 15;
const STARS = 10;

/** Raises the spirit pet star by star; each rank brings an appearance, and some stars a skill. */
export class MagicPetRankPanel extends MagicPetRankViewUI {
  private frame!: PetFrame;
  private readonly _modelClip = PetStage.create().stand(FEET);
  private readonly _magicClip = creatEff(null, "activityEnter", LAST_GLOW);
  /** The star that shows; -1 after opening. */
  private _upgradeStar = -1;
  /** The star at which the last rank began. */
  private _startLv = 0;
  /** Which of the ranks' appearances stands in the middle. */
  private _modelShowIndex = 0;

  protected override initialize(): void {
    super.initialize();
    this.frame = new PetFrame(this, ADVANCE);
    this.rankBox.addChild(this._modelClip);
    this.powerNum.setShowBtnAtt(false);
    this._magicClip.pos(-6, -6);
    this._magicClip.mouseEnabled = false;
    this.illusionBtn.addChild(this._magicClip);
    this.regGuideSpr(25, this.step.goBtn);
    this.step.take = () => MagicPetCtrl.instance.advancePet();
    this.ziDongBtn.on("click", this, this.ziDongBtnHandler);
    this.nextBtn.on("click", this, this.selectSkin, [true]);
    this.lastBtn.on("click", this, this.selectSkin, [false]);
    this.switchBtn.on("click", this, () => IllusionCtrl.instance.changeMagicShow([this.browsedLook]));
    this.illusionBtn.on("click", this, () => WindowManager.instance.open(ILLUSIONS));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.frame.addListeners(this.updateAdvancedPanel);
    this.addAutoListener(GlobalData.dispatcher, "MAGIC_PET_HUANHUA_SHOWID", this, this.showStar);
    this.addAutoListener(GlobalData.dispatcher, "MAGIC_PET_ZIDONG", this, this.showZiDong);
    this.addAutoRegisteRedPoint(this.hhDotImg, ["petIllusionRP"]);
  }

  override onOpened(): void {
    super.onOpened();
    // With -1 the next update sets the blessing bar directly, so stars gained while the panel was
    // closed don't play as a fresh success.
    this._upgradeStar = -1;
    this._magicClip.play(0);
    this.frame.open();
    this.showZiDong();
    this.updateAdvancedPanel();
    // Has to follow updateAdvancedPanel, because nextRank compares against the _upgradeStar that
    // is stored there.
    this.searchFirstShowModel();
  }

  protected override onCloseed(): void {
    this._magicClip.stop();
    super.onCloseed();
  }

  protected override onDestroy(): void {
    this.frame.destroy();
    super.onDestroy();
  }

  private updateAdvancedPanel(): void {
    const { rank, _star: star, _blessing: blessing, upgradeSkills } = MagicPetModel.instance;
    if (!rank) return;
    const table = PetRankCfg.instance;
    const row = table.getPetRankCfgBySt(star);
    const next = table.getPetRankCfgBySt(star + 1);
    // True once for each rank entered: at star 21 with _startLv 11, 21 % 10 is 1 and 2 > 1.
    // Afterwards _startLv is 21, so another update at that star gives 2 > 2, and the appearance
    // that the player is browsing isn't reset. Star 1 doesn't count while _startLv is 0, since 0 >
    // 0 fails.
    const isNewRank = star % STARS === 1 && Math.floor(star / STARS) > Math.floor(this._startLv / STARS);
    const max = row?.blessing ?? 1;
    if (this._upgradeStar !== -1 && star !== this._upgradeStar) {
      // A new rank has a dialog of its own.
      this.blessing.pass(blessing, max, () => {
        if (!isNewRank) SuccessEffectCtrl.instance.play(STAR_GAINED);
      });
    } else this.blessing.setBlessing(blessing, max);
    // Stored after the comparison above, which needs the previous star, and before showStar and
    // searchFirstShowModel, which read the new one.
    this._upgradeStar = star;
    this.powerNum.setValue(rank[4]);
    this.attrLines.setRows(row, next, COLUMN_OF_ATTRS);
    // At the last star there is no next row, so no cost is passed, and the blessing and the switch
    // for automatic buying are hidden below.
    this.step.setStep(next && row && [row.cost[0] ?? 0, row.cost[1] ?? 0], "一键进阶");
    this.blessTxt.visible = this.blessing.visible = this.ziDongBtn.visible = !!next;
    for (const [i, skill] of upgradeSkills.entries()) {
      const icon = this.skillBox.getChildAt(i);
      if (icon instanceof MagicPetSkillItem) icon.setPetSkill(skill, SKILL_DIALOG);
    }
    this.payOffer.offer(MAGIC_PETS, star);
    this.showStar();
    if (!isNewRank) return;
    this.searchFirstShowModel();
    this._startLv = star;
  }

  // ---- the appearances of the ranks

  private get browsedLook(): number {
    return PetRankCfg.instance.showIds[this._modelShowIndex] ?? 0;
  }

  /** The place of the appearance that the next rank brings. */
  private get nextRank(): number {
    const { showStars } = PetRankCfg.instance;
    // If showStars held 0, 10 and 20, star 11 would give place 2, and searchFirstShowModel would
    // open at 1. Past the last entry findIndex gives -1, and the length stands in for it, so that
    // the last appearance is opened.
    const next = showStars.findIndex((star) => this._upgradeStar <= star);
    return next < 0 ? showStars.length : next;
  }

  /** Shows what the pet's rank has brought. */
  private searchFirstShowModel(): void {
    this._modelShowIndex = Math.max(0, this.nextRank - 1);
    this.selectShowModel();
  }

  /** The player can look one rank ahead. */
  private selectSkin(isForward: boolean): void {
    this._modelShowIndex += isForward ? 1 : -1;
    this.selectShowModel();
  }

  private selectShowModel(): void {
    const { _modelShowIndex: index, nextRank } = this;
    // selectSkin changes the index without a check; hiding the arrows at both ends is what keeps
    // it within showIds.
    this.lastBtn.visible = index > 0;
    this.nextBtn.visible = index < PetRankCfg.instance.showIds.length - 1;
    // With nextRank 3 the panel opens at 2, and one step to 3 disables the button. The minimum of
    // 1 lets the second appearance be seen even when nextRank is 0.
    this.nextBtn.disabled = index >= Math.max(1, nextRank);
    this._modelClip.showLook(this.browsedLook);
    const name = ExteriorCfg.instance.getCfgById(this.browsedLook)?.name ?? "";
    this.petNameTxt.text = `${rankTitle(index)}·${name}`;
    this.showStar();
  }

  /** The stars of the shown rank, and whether its appearance is worn or can be. */
  private showStar(): void {
    const [first = 0] = PetRankCfg.instance.showIds;
    const rank = rankOf(this._upgradeStar);
    // Ranks below the pet's are full and those above are empty; just the pet's own rank counts
    // single stars. The row takes the count less one: 9 for a full rank, -1 for an empty one.
    const lit = this._modelShowIndex < rank ? STARS : this._modelShowIndex > rank ? 0 : starsInRank(this._upgradeStar);
    this.starRow.show(lit - 1, false);
    // While no illusion is set the id is 0, and the first appearance counts as worn.
    const isWorn = this.browsedLook === (IllusionModel.instance.magicShowId || first);
    this.useImg.visible = isWorn;
    // The first appearance is there before the first star.
    this.switchBtn.visible = !isWorn && (this._modelShowIndex <= rank || this.browsedLook === first);
  }

  // ---- buying what is missing

  private ziDongBtnHandler(): void {
    const model = MagicPetModel.instance;
    // Switching off needs no question. Switching on is immediate just when the player has declined
    // further questions; otherwise the dialog opens with the item of the current star's cost, and
    // the flag stays off here. MAGIC_PET_ZIDONG redraws the switch later.
    if (model._bollZiDong) model._bollZiDong = false;
    else if (model._bollTips) model._bollZiDong = true;
    else {
      const [itemId = 0] = PetRankCfg.instance.getPetRankCfgBySt(model._star)?.cost ?? [];
      WindowManager.instance.openDialog(AUTOMATIC_PAY, [itemId, 0, 0, null]);
    }
    this.showZiDong();
  }

  private showZiDong(): void {
    this.ziDongBtn.selected = this.step.isMissingBought = MagicPetModel.instance._bollZiDong;
  }
}
