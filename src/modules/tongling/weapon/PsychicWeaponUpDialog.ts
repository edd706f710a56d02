/*
 * Raises one artefact and lists its trials, on two tabs. Every change of tab, preview or data goes
 * through freshUI, which looks the artefact up again and draws the visible tab. A tap on the
 * upgrade button passes refusalOf, then the payment in the cost slot, then a request through
 * PsychicCtrl; the answer arrives as an event in upEffect. The skin's id is the one link to the
 * data, so it must be set before anything is drawn.
 */
import { GlobalData } from "../../../base/GlobalData";
import { ScenePsychicArtifactCfg } from "../../config/psychicTables";
import { WindowManager } from "../../core/WindowManager";
import { SystemNoticeManager } from "../../notice/SystemNoticeManager";
import { AvatarClip } from "../../widgets/AvatarClip";
import { BtnGroup } from "../../widgets/BtnGroup";
import { PsychicCtrl } from "../PsychicCtrl";
import { PsychicModel } from "../PsychicModel";
import { PsychicWeaponUpUI } from "../ui/PsychicWeaponUpUI";
import { type Artefact, artefactOf, attrTexts } from "./artefacts";

/**
 * Each dialog expects its own parameter: BONUS takes the artefact's id and a level, TOTALS the
 * attributes per level, the power and the level.
 */
const [BONUS, TOTALS] = [2713, 2715];
/**
 * The least time between two requests, measured on the server's clock.
 */
const PAUSE_MS = 500;
/** The level that the preview shows. */
const PREVIEW = 10;
/**
 * The index of btn2 in the group, so it depends on the order given to setBtns.
 */
const TRIALS = 1;

/** Raises the artefact of a spirit, as far as the spirit's stars and the artefact's trials allow. */
export class PsychicWeaponUpDialog extends PsychicWeaponUpUI {
  private readonly tabs = new BtnGroup();
  private readonly model = AvatarClip.create();
  private skinId = 0;
  private isPreview = false;
  /**
   * Server time of the last request sent; 0 lets the first one through.
   */
  private lastTime = 0;

  protected override initialize(): void {
    super.initialize();
    this.compPower.setShowBtnAtt(false);
    this.bg.addChild(this.model).pos(180, 330);
    this.tabs.setBtns(this.btn1, this.btn2);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "PSYCHIC_INFO", this, this.freshUI);
    this.addAutoListener(GlobalData.dispatcher, "PSYCHIC_WEAPON_UP", this, this.upEffect);
    this.addAutoListener(this.tabs, "change", this, this.freshUI);
    this.addAutoListener(this.upBtn, "click", this, this.upHandler);
    this.addAutoListener(this.maxBtn, "click", this, this.togglePreview);
    this.addAutoListener(this.allBtn, "click", this, this.allHandler);
  }

  protected override setOpenParam(skinId: number | null): void {
    // Set first, since freshUI reads the artefact through it. The preview and the tab go back to
    // their start, so nothing carries over from an earlier opening.
    this.skinId = skinId ?? 0;
    this.isPreview = false;
    this.tabs.selectedIndex = 0;
    this.freshUI();
  }

  protected override onDestroy(): void {
    // The group is no child of the dialog, so it has to be destroyed by hand.
    this.tabs.destroy();
    super.onDestroy();
  }

  private get artefact(): Artefact | null {
    return artefactOf(this.skinId);
  }

  private freshUI(): void {
    const { artefact } = this;
    if (!artefact) return;
    const isTrials = this.tabs.selectedIndex === TRIALS;
    this.growBox.visible = !isTrials;
    this.list.visible = isTrials;
    this.titleTxt.text = artefact.name;
    const [canTry, canPay] = PsychicModel.instance.checkWeaponRp1(this.skinId);
    this.trialDot.visible = canTry;
    // Materials alone don't light the dots: the level must also lie below the star and below the
    // number of passed trials, tier - 1.
    this.upDot.visible = this.btnDot.visible = canPay && artefact.level < Math.min(artefact.star, artefact.tier - 1);
    if (isTrials) this.updateList(artefact);
    else this.showGrowth(artefact);
  }

  /** Begins with the trial that waits. */
  private updateList({ tier }: Artefact): void {
    const trials = ScenePsychicArtifactCfg.instance.getType(this.skinId) ?? [];
    this.list.array = trials;
    // Keeps the index inside the list: tier 1 would give -1 and becomes 0, a tier past the end
    // stops at the last row, and an empty list gives 0.
    this.list.scrollTo(Math.max(0, Math.min(tier - 2, trials.length - 1)));
  }

  private showGrowth({ row, star, tier, level, power }: Artefact): void {
    // Judged by the real level even during a preview, so the cost and button still match what can
    // be done now.
    const isFull = level >= row.levelLimit;
    const shown = this.isPreview ? PREVIEW : level;
    this.model.reset(row.showId);
    this.lvTex.text = `${shown}阶`;
    this.maxBtn.label = this.isPreview ? "返回当前" : "满阶预览";
    // The preview has no stored power, so it multiplies the row's figure for one level by 10.
    this.compPower.setValue(this.isPreview ? row.fighting * PREVIEW : power);
    const now = attrTexts(row.attrs, shown);
    // An empty list leaves out the arrows, both at the limit and in the preview.
    const next = isFull || this.isPreview ? [] : attrTexts(row.attrs, level + 1);
    [this.attr1.text = "", this.attr2.text = ""] = now.map(([name, value], i) =>
      next[i] ? `${name}　${value}　→　${next[i][1]}` : `${name}　${value}`,
    );
    this.limitTxt.text = isFull ? "" : `等级不超过幻化星级（${star}）与切磋阶数（${tier - 1}）`;
    this.item.visible = this.upBtn.visible = !isFull;
    this.maxImg.visible = isFull;
    const [itemId = 0, count = 0] = row.items;
    this.item.setCost([itemId, count]);
  }

  private togglePreview(): void {
    this.isPreview = !this.isPreview;
    this.freshUI();
  }

  // ---- what the player does

  private upHandler(): void {
    const { artefact } = this;
    if (!artefact) return;
    const refusal = this.refusalOf(artefact);
    if (refusal) SystemNoticeManager.instance.addNotice(refusal, true);
    else {
      // The pause and the request belong in the callback: a press that refusalOf turns down never
      // gets here and so doesn't start the pause.
      this.item.pay(() => {
        this.lastTime = GlobalData.serverTime;
        // The request names the artefact's own id, not the skin's id that the dialog holds.
        PsychicCtrl.instance.UpPsychicArtifactLv(artefact.row.showId);
      });
    }
  }

  private refusalOf({ star, tier, level }: Artefact): string {
    // The order decides which message appears: haste first, then the star, then the trials. An
    // empty string means that nothing hinders the level.
    if (GlobalData.serverTime - this.lastTime < PAUSE_MS) return "操作过于频繁";
    if (level >= star) return "当前神器等级已达最大值，请先提升当前幻化星级~";
    return level >= tier - 1 ? "当前神器等级已达瓶颈，先切磋再来升级吧~" : "";
  }

  /** What has just woken is presented. */
  private upEffect(code: number): void {
    const { artefact } = this;
    // The level is read from the model, so the model must hold the new record before the event is
    // sent. Level 1 after a success means that the artefact was just activated.
    if (code === 0 && artefact?.level === 1) WindowManager.instance.openDialog(BONUS, [artefact.row.showId, 1]);
    this.freshUI();
  }

  private allHandler(): void {
    const { artefact } = this;
    if (artefact) WindowManager.instance.openDialog(TOTALS, [artefact.row.attrs, artefact.power, artefact.level]);
  }
}
