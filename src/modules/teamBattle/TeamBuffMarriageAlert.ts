/*
 * Shows the bonus that a married couple gives to the whole team, and whether the current team has
 * one. The check comes from TeamBattleModel, the bonus from BlendCfg, both read when the window
 * opens.
 */
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { BlendCfg } from "../config/BlendCfg";
import { EMPTY, FILLED, haloLines, styleHalo } from "./haloLines";
import { TeamBattleModel } from "./TeamBattleModel";
import { TeamBuffMarriageAlertUI } from "./ui/TeamBuffMarriageAlertUI";

const HALO = 88012;

/** What a couple gives to its team. */
export class TeamBuffMarriageAlert extends TeamBuffMarriageAlertUI {
  protected override initialize(): void {
    super.initialize();
    styleHalo(this.txtContent);
    this.btnSure.on("click", this, this.close);
  }

  override onOpened(): void {
    super.onOpened();
    this.updateList();
  }

  private updateList(): void {
    const isCouple = TeamBattleModel.Instance.checkMarriageInTeam();
    const numbers = BlendCfg.instance.getIntParam(HALO) ?? [];
    // The entry is a flat list of id and value in turn: 1, 500, 2, 300 becomes the pairs (1, 500)
    // and (2, 300). A last id without a value gets 0.
    const attrs = numbers.flatMap((id, i) => (i % 2 === 0 ? [[id, numbers[i + 1] ?? 0] as const] : []));
    this.txtTeamNum.text = isCouple ? "(2/2)" : "(1/2)";
    this.iconMarriage1.skin = isCouple ? FILLED : EMPTY;
    const all = formatHtmlStrByColor("#ffd592", "队伍全员");
    this.txtContent.innerHTML = `队伍内存在一对伴侣时，${all}获得加成：<br>${haloLines(attrs, isCouple)}`;
  }
}
