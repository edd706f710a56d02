/*
 * Shows one amulet with its pieces and attributes, and activates or raises it. setOpenParam picks
 * the amulet and updateAddItem draws everything from TalismanModel and TalismanCfg. The button
 * only sends the request through TalismanCtrl; the display changes when UPDATE_AMULET_INFO_REPLAY
 * arrives. That event redraws the dialog and closes it once the next level can't be paid.
 */
import { GlobalData } from "../../base/GlobalData";
import { openLackPropAlert } from "../bag/BagUtil";
import { AttrUtil } from "../common/AttrUtil";
import { creatEff } from "../common/creatEff";
import { getColorById, getIconById, getItemCfgById, getItemQualityById, getNameById } from "../common/items";
import { getPartnerBGByQuality } from "../common/qualityPictures";
import { TalismanCfg } from "../config/TalismanCfg";
import { WindowManager } from "../core/WindowManager";
import { isOffered } from "../main/entries";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { TalismanCtrl } from "./TalismanCtrl";
import { TalismanModel } from "./TalismanModel";
import { TalismanAlertUI } from "./ui/TalismanAlertUI";

const LAST_LIGHT = 15;
/**
 * Width of the full progress bar.
 */
const BAR = 212;
const TREASURE_HUNT = 91;
/**
 * At the highest level the button, the arrow and the link to sources are hidden, so the dialog is
 * shorter.
 */
const [HEIGHT, HEIGHT_AT_THE_TOP] = [803, 700];
/**
 * Bounds the search through the levels in setRiseAttrs, should the rows not end earlier.
 */
const MOST_STEPS = 50;
const GAIN = "#2be45c";
const LATER = "#ff9b37";

/** One amulet: activated with its first pieces, then raised with further ones. */
export class TalismanAlert extends TalismanAlertUI {
  private readonly light = creatEff(null, "btnLight", LAST_LIGHT);
  private id = 0;

  /**
   * 0 for an amulet that isn't activated yet.
   */
  private get level(): number {
    return TalismanModel.instance.GetAmuletById(this.id)?.[1] ?? 0;
  }

  protected override initialize(): void {
    super.initialize();
    this.light.pos(0, -9).scale(1.08, 1);
    // The light covers the button and must not take its clicks.
    this.light.mouseEnabled = false;
    this.upBtn.addChild(this.light);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.closeBtn, "click", this, this.close);
    this.addAutoListener(this.upBtn, "click", this, this.upBtnHandler);
    this.addAutoListener(this.getTalisman, "click", this, this.showSources);
    this.addAutoListener(GlobalData.dispatcher, "UPDATE_AMULET_INFO_REPLAY", this, this.refined);
  }

  /**
   * An id without an item row throws before anything is stored. The id also goes to the model's
   * _itemId, so opening the dialog changes shared state.
   */
  protected override setOpenParam(id: number | null): void {
    if (id === null) return;
    if (!getItemCfgById(id)) throw new Error(`不存在的道具ID：${id}`);
    this.id = TalismanModel.instance._itemId = id;
    this.talismanBg.skin = getPartnerBGByQuality(getItemQualityById(id));
    this.talismanIcon.skin = getIconById(id);
    this.updateAddItem();
  }

  /** Stays open only while another level can be paid. */
  private refined(): void {
    if (this.updateAddItem()) this.close();
  }

  /** Answers whether nothing is left to do here. */
  private updateAddItem(): boolean {
    const { id, level } = this;
    const [held, needed] = TalismanModel.instance.piecesOf(id);
    // piecesOf reports 0 needed when there is no further level. This has to be known before the
    // division below.
    const isMax = needed === 0;
    const canPay = !isMax && held >= needed;
    this.upBtn.label = level > 0 ? "升级" : "激活";
    this.talismaLevel.text = `${getNameById(id)}  Lv.${level}`;
    this.talismaLevel.color = getColorById(id);
    this.upBtn.visible = this.getTalisman.visible = this.arrowImg.visible = !isMax;
    this.height = isMax ? HEIGHT_AT_THE_TOP : HEIGHT;
    this.nowExp.text = isMax ? "已满级" : `${held}/${needed}`;
    // 3 of 10 pieces give 212 * 0.3 = 63.6; 12 of 10 stay at the full 212.
    this.expPro.width = isMax ? BAR : BAR * Math.min(1, held / needed);
    this.light.visible = canPay;
    if (canPay) this.light.play();
    else this.light.stop();
    this.setNormalAttrs(level);
    this.setRiseAttrs(level);
    return !canPay;
  }

  /**
   * Puts each present value beside that of the next level. Without a row for the present level the
   * left values are 0; at the highest level the right column is blank.
   */
  private setNormalAttrs(level: number): void {
    const cfg = TalismanCfg.instance;
    const [now, next] = [cfg.getCfgByIdLevel(this.id, level), cfg.getCfgByIdLevel(this.id, level + 1)];
    // Values are paired by position, so the attrs of neighbouring levels must be listed in the
    // same order.
    const lines = (next ?? now)?.attrs.map(([attrId, value], i) => {
      const [name, before] = AttrUtil.getResultByAttr([attrId, now?.attrs[i]?.[1] ?? 0]);
      return [`${name} ${before}`, next ? AttrUtil.getResultByAttr([attrId, value]).join(" ") : "", GAIN];
    });
    // 修为值 isn't among the attrs and is added as the last row.
    this.normalList.array = [...(lines ?? []), [`修为值 ${now?.value ?? 0}`, next ? `修为值 ${next.value}` : "", GAIN]];
  }

  /** What grows at some levels only: each step once, with the level that brings it. */
  private setRiseAttrs(level: number): void {
    const cfg = TalismanCfg.instance;
    const steps: [string, string, string][] = [];
    for (let at = 0; at < MOST_STEPS; at++) {
      const [before, after] = [cfg.getCfgByIdLevel(this.id, at), cfg.getCfgByIdLevel(this.id, at + 1)];
      // The first gap ends the search, so the rows must run on without one from level 0; a missing
      // level 0 leaves the list empty.
      if (!before || !after) break;
      for (const attr of after.riseAttrs) {
        // Only a growth counts as a step: with 5 at level 3 and 8 at level 4, the 8 is listed for
        // level 4, while an equal value at level 5 is passed over.
        if (attr[1] <= AttrUtil.getAttrValueByType(attr[0], before.riseAttrs)) continue;
        // At level 2 the step of level 4 reads "4级激活"; from level 4 on the note is blank.
        const when = level < after.level ? `${after.level}级激活` : "";
        steps.push([AttrUtil.getResultByAttr(attr).join(" "), when, LATER]);
      }
    }
    this.riseList.array = steps;
  }

  /**
   * Checked again at the click, since the button stays visible without enough pieces and only
   * loses its light.
   */
  private upBtnHandler(): void {
    if (TalismanModel.instance.canRefine(this.id)) TalismanCtrl.instance.refine(this.id);
    else SystemNoticeManager.instance.addNotice("法宝数量不足", true);
  }

  private showSources(): void {
    // The lack is asked for as at least 1: 3 of 10 pieces ask for 7, while 12 of 10 would give -2
    // and ask for 1.
    const [held, needed] = TalismanModel.instance.piecesOf(this.id);
    if (isOffered(TREASURE_HUNT)) WindowManager.instance.openByActionId(TREASURE_HUNT);
    else openLackPropAlert(this.id, Math.max(1, needed - held));
    // Closes in both cases, to make way for the window just opened.
    this.close();
  }
}
