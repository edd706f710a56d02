/*
 * Draws one guild of a list and lets a player without a guild apply to it. setData unpacks the
 * guild tuple by index, and apply later takes the id from the same data, so a click concerns the
 * row that was set last.
 */
import { pownerNumToString } from "../common/numbers";
import { showRankPlace } from "../widgets/showRankPlace";
import { JiazuCtrl } from "./JiazuCtrl";
import { JiazuModel } from "./JiazuModel";
import type { Guild } from "./messages";
import { showEmblem } from "./showEmblem";
import { JiazuJiazuRankItemUI } from "./ui/JiazuJiazuRankItemUI";

/** A guild among all others. */
export class JiazuJiazuRankItem extends JiazuJiazuRankItemUI {
  protected override initialize(): void {
    super.initialize();
    this.applyBtn.on("click", this, this.apply);
  }

  override setData(guild: Guild | null): void {
    super.setData(guild);
    if (!guild) return;
    const { 1: name, 5: level, 7: power, 8: members, 14: leader, 15: rank } = guild;
    // The || lets a rank of 0 fall back to the text as well.
    showRankPlace(rank || "未上榜", this.rankImg, this.rankTxt);
    showEmblem(this, guild);
    this.nameTxt.text = `LV${level} ${name}`;
    this.txt_zzname.text = `帮会长:${leader}`;
    this.txt_rs.text = `人数:  ${members}/${JiazuModel.instance.getMaxPopulationByLevel(level)}`;
    this.txt_pingfen.text = pownerNumToString(power);
    this.applyBtn.visible = !JiazuModel.instance.hasJiazu;
  }

  private apply(): void {
    // The request takes a list of ids, hence the array around a single one.
    if (this.data) JiazuCtrl.instance.familyApplyReq([this.data[0]]);
  }
}
