/*
 * Reuses the parent's medals and grounds for a row of name and place, and hides what needs a
 * player.
 */
import { GutongjingBattleAreaRankItem } from "./GutongjingBattleAreaRankItem";

/** Only a name in its place. */
export class GutongjingBattleAreaRankItem3 extends GutongjingBattleAreaRankItem {
  /**
   * The never type lets this override take another row shape, and the cast below restores it. The
   * parent's setData is not called, as it would take the name for a player and unpack its letters.
   */
  override setData(row: never): void {
    const [name = "", place = 0] = (row ?? []) as readonly [name?: string, place?: number];
    this.showPlace(place, true);
    this.playername.text = name;
    this.playername.pos(90, 40);
    this.playername.width = 420;
    this.playername.align = "center";
    this.StatementHTML.visible = this.compHead.visible = this.btnView.visible = this.curImg.visible = false;
  }
}
