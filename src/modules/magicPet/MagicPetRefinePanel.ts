/*
 * Shows the four roots of the pet with their levels, and the attributes, cost and level limit of
 * the chosen one. The selected index of _typeGroup is the state that the rest follows: its change
 * event runs updateRefinePanel, and the step button refines the kind at that index. Pet events and
 * a new player level go through searchOneType, which may move the selection, while a change of the
 * bag just redraws. Levels and readiness come from MagicPetModel, rows from PetRefineCfg.
 */
import { GlobalData } from "../../base/GlobalData";
import { PetRefineCfg } from "../config/PetRefineCfg";
import { showTotals } from "../growthDialogs/totals";
import { IllusionModel } from "../illusion/IllusionModel";
import { PlayerModel } from "../player/PlayerModel";
import { BtnGroup } from "../widgets/BtnGroup";
import { REFINING } from "./functions";
import { MagicPetCtrl } from "./MagicPetCtrl";
import { MagicPetModel, REFINE_KINDS } from "./MagicPetModel";
import { PetFrame } from "./PetFrame";
import { PetStage } from "./PetStage";
import { MagicPetRefineViewUI } from "./ui/MagicPetRefineViewUI";

const COLUMN_OF_ATTRS = 5;
const _refineTypeNames = ["悟性", "潜能", "根骨", "灵体"];
const FEET = 520;
const SIZE = 0.8;
const FRAME_MARGIN = 12;

/** Refines the four roots of the spirit pet, as far as the player's level allows. */
export class MagicPetRefinePanel extends MagicPetRefineViewUI {
  private frame!: PetFrame;
  private readonly stage = PetStage.create().stand(FEET, SIZE);
  private readonly _typeGroup = new BtnGroup();

  protected override initialize(): void {
    super.initialize();
    this.frame = new PetFrame(this, REFINING);
    this.refineBox.addChild(this.stage);
    this.powerNum.setShowBtnAtt(false);
    this._typeGroup.setBtns(this.type0Btn, this.type1Btn, this.type2Btn, this.type3Btn);
    this.regGuideSpr(27, this.step.goBtn);
    this.step.take = () => MagicPetCtrl.instance.riseRefinePet(this._typeGroup.selectedIndex);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.frame.addListeners(this.searchOneType, "PLAYER_UPDATE_LEVEL");
    this.addAutoListener(GlobalData.dispatcher, "BAG_UPDATE", this, this.updateRefinePanel);
    this.addAutoListener(this._typeGroup, "change", this, this.updateRefinePanel);
    this.addAutoListener(this.sumAttrBtn, "click", this, this.showTotals);
    // Comes after the change listener is added, so that the listener is in place when the first
    // root is selected.
    this._typeGroup.selectedIndex = 0;
  }

  override onOpened(): void {
    super.onOpened();
    this.frame.open();
    this.stage.showLook(IllusionModel.instance.magicShowId);
    this.searchOneType();
  }

  protected override onDestroy(): void {
    this.frame.destroy();
    this._typeGroup.destroy();
    super.onDestroy();
  }

  /** Stays with a root that can be refined, or goes on to the first that can. */
  private searchOneType(): void {
    const model = MagicPetModel.instance;
    const chosen = this._typeGroup.selectedIndex;
    // The chosen root is tried first, then all in order: with 2 chosen and just 1 and 3 ready, the
    // result is 1. When none is ready the choice stays. Kind 0 is a valid result, which is why the
    // next line uses ?? and not ||.
    const ready = [chosen, ...REFINE_KINDS].find((kind) => model.canRefine(kind));
    this._typeGroup.selectedIndex = ready ?? chosen;
  }

  private updateRefinePanel(): void {
    const model = MagicPetModel.instance;
    const table = PetRefineCfg.instance;
    const kind = this._typeGroup.selectedIndex;
    const button = this._typeGroup.selectedBtn;
    if (button) this.selectedImg.pos(button.x - FRAME_MARGIN, button.y - FRAME_MARGIN);
    this.showRoots();
    const level = model.refineLevel(kind);
    const row = table.getCfgByTypeAndLv(kind, level);
    const next = table.getCfgByTypeAndLv(kind, level + 1);
    this.refineTxt.text = `${_refineTypeNames[kind]} ${level}级`;
    this.powerNum.setValue(model._refine?.[1] ?? 0);
    this.attrLines.setRows(row, next, COLUMN_OF_ATTRS);
    this.step.setStep(next && row && [row.cost[0] ?? 0, row.cost[1] ?? 0], "修炼");
    // With needLevel 80 a player of level 79 sees the hint in place of the button, and at 80 the
    // button returns. canRefine asks for a level above needLevel, so the red point waits until 81.
    // At the last level neither button nor hint shows.
    const isCapped = !!next && !!row && row.needLevel > PlayerModel.instance.level;
    this.step.goBtn.visible = !!next && !isCapped;
    this.refineConTxt.visible = isCapped;
    this.refineConTxt.text = `${_refineTypeNames[kind]}修炼已达上限，主角达到${row?.needLevel ?? 0}级可突破上限。`;
  }

  private showRoots(): void {
    const model = MagicPetModel.instance;
    const texts = [this.type0Txt, this.type1Txt, this.type2Txt, this.type3Txt];
    const dots = [this.redDotImg_0, this.redDotImg_1, this.redDotImg_2, this.redDotImg_3];
    for (const kind of REFINE_KINDS) {
      const level = model.refineLevel(kind);
      const [text, dot] = [texts[kind], dots[kind]];
      // Without a known maximum the level stands on both sides, as in 12/12.
      if (text) text.text = `${level}/${PetRefineCfg.instance.getMaxLvByLv(kind, level) ?? level}`;
      if (dot) dot.visible = model.canRefine(kind);
    }
  }

  private showTotals(): void {
    // Before the server has told of refining, the defaults give a power of 0 and no attributes.
    const [, power = 0, attrs = []] = MagicPetModel.instance._refine ?? [];
    showTotals("灵宠修炼总属性", power, attrs, PetRefineCfg.instance.attrIndices);
  }
}
