/*
 * Fills one cell of a list of looks with picture, name, star and state. The list must call
 * setExternalData before setData, because setData asks that source for the star, the readiness and
 * the appearance. Without a source, an id or a table row, setData stops after the base call and
 * the widgets keep what they showed before.
 */
import { getColorByQuality } from "../common/colours";
import { ExteriorCfg } from "../config/ExteriorCfg";
import type { Looks } from "./looks";
import { SbItemUI } from "./ui/SbItemUI";

const WAITING = "#F4F1BB";
const READY = "#00ad35";
/** Frames begin above the qualities that no look has. */
const PLAIN = 2;

/** A look in the list: its star, or what is missing to activate it. The list hands it the looks that it belongs to. */
export class SBItem extends SbItemUI {
  private looks: Looks | null = null;

  override setExternalData(looks: Looks): void {
    this.looks = looks;
  }

  override setSelected(value: boolean): void {
    super.setSelected(value);
    this.frameImg.visible = value;
  }

  override setData(showId: number | null): void {
    super.setData(showId);
    const { looks } = this;
    // The table is keyed by appearance, not by look id, so a look that differs by sex finds the
    // row of the right one.
    const look = showId && ExteriorCfg.instance.getCfgById(looks?.appearanceOf(showId) ?? 0);
    if (!looks || !showId || !look) return;
    const star = looks.starOf(showId);
    const isReady = looks.isLookReady(showId);
    const isGrey = star === 0 && !isReady;
    // Quality 3 takes picture 1, quality 5 takes picture 3.
    this.qualityImg.skin = `common/dt_tongyong_${look.quality - PLAIN}.png`;
    this.iconImg.skin = `assets/icon/skin/${look.icon}.png`;
    this.qualityImg.gray = this.iconImg.gray = isGrey;
    this.gradeImg.visible = look.rarity > 0;
    if (look.rarity > 0) this.gradeImg.skin = `common/xiyou${look.rarity}.png`;
    this.nameTxt.text = look.name;
    this.nameTxt.color = getColorByQuality(look.quality);
    this.usingTxt.visible = looks.isShown(showId);
    this.maskImg.visible = star === 0;
    this.dotImg.visible = isReady;
    this.wayTxt.text = star > 0 ? `${star}阶` : isReady ? "可激活" : (looks.wayTo(showId)[0] ?? "未激活");
    this.wayTxt.color = star === 0 && isReady ? READY : WAITING;
    this.wayTxt.fontSize = star > 0 ? 20 : 18;
  }
}
