/*
 * Fills the dialog that celebrates a new rank: its picture, the names of the old and the new rank,
 * and up to four attributes with what each has gained.
 */
import { AttrUtil } from "../common/AttrUtil";
import { XianweiRiseCfg } from "../config/XianweiRiseCfg";
import { MagicPositionAlertUI } from "./ui/MagicPositionAlertUI";

const picture = (name = ""): string => (name ? `resources/icon/position/${name}.png` : "");

/** The player has risen in rank. */
export class MagicPositionAlter extends MagicPositionAlertUI {
  protected override initialize(): void {
    super.initialize();
    this.clickCD = true;
  }

  protected override setOpenParam(rankId: number | null): void {
    const cfg = XianweiRiseCfg.instance;
    const now = cfg.getCfgById(rankId ?? 0);
    if (!now) return;
    // Missing below the lowest rank; the old name and all gains then stay blank.
    const before = cfg.getXianweiRiseByLevel(now.id, -1);
    this.rankImg.skin = picture(now.panelPic);
    this.nameImg1.skin = picture(before?.alertPic);
    this.nameImg2.skin = picture(now.alertPic);
    const names = [this.nameTex1, this.nameTex2, this.nameTex3, this.nameTex4];
    const gains = [this.curTex1, this.curTex2, this.curTex3, this.curTex4];
    for (const [i, nameTxt] of names.entries()) {
      const [old, attr] = [before?.attrs[i], now.attrs[i]];
      // Compares attributes by place, so both ranks must list them in the same order. A value
      // going from 100 to 150 is shown as +50.
      const [name, gain] = old && attr ? AttrUtil.getResultByAttr([attr[0], attr[1] - old[1]]) : ["", ""];
      nameTxt.text = name;
      const gainTxt = gains[i];
      // An empty gain stays empty instead of turning into a lone plus sign.
      if (gainTxt) gainTxt.text = gain && `+${gain}`;
    }
  }
}
