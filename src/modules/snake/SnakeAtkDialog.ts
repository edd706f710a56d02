/*
 * Asks for the battle log on opening and writes each fight as a line of HTML. The list fills when
 * the answer raises SNAKE_ATKLOG_UPDATE, not at opening.
 */
import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { PlayerModel } from "../player/PlayerModel";
import type { Plunder } from "./messages";
import { SnakeCtrl } from "./SnakeCtrl";
import { SnakeModel } from "./SnakeModel";
import { SnakeAtkDialogUI } from "./ui/SnakeAtkDialogUI";

const gold = (text: string | number): string => formatHtmlStrByColor("#ffd592", text);

function lineOf([kind, who, crystals]: Plunder): string {
  // Escaped before the colour is added: the name must show as text, while the colour's own markup
  // must work.
  const name = gold(escapeHtml(who));
  // Kind 0 is a win and 1 a defeat; another kind gives an empty line.
  if (kind === 0) return `你击败了${name},你掠夺${gold(crystals)}龙晶`;
  return kind === 1 ? `${name}击败了你,你被掠夺${gold(crystals)}龙晶` : "";
}

/** Who has won crystals from whom. */
export class SnakeAtkDialog extends SnakeAtkDialogUI {
  protected override initialize(): void {
    super.initialize();
    this.list.color = "#ffffff";
  }

  protected override addListeners(): void {
    super.addListeners();
    // Replaces all lines, so a repeated answer adds no duplicates.
    this.addAutoListener(GlobalData.dispatcher, "SNAKE_ATKLOG_UPDATE", this, () => {
      this.list.texts = SnakeModel.instance.atkLog.map(lineOf);
    });
  }

  override onOpened(): void {
    super.onOpened();
    SnakeCtrl.instance.GetSheKuangBattleLogReq(PlayerModel.instance.actorId);
  }
}
