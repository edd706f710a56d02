/*
 * Shows which bonuses a team gets for members of the same guild, as counted by checkGuildInTeam
 * when the window opens. Both bonuses are listed even if not reached.
 */
import { FamilyLevelConfig } from "../config/familyTables";
import { EMPTY, FILLED, haloLines, styleHalo } from "./haloLines";
import { TeamBattleModel } from "./TeamBattleModel";
import { TeamBuffGuildAlertUI } from "./ui/TeamBuffGuildAlertUI";

const [TWO, THREE] = [2, 3];

/** What members of one guild give to their team. */
export class TeamBuffGuildAlert extends TeamBuffGuildAlertUI {
  protected override initialize(): void {
    super.initialize();
    for (const text of [this.txtContent1, this.txtContent2]) styleHalo(text);
    this.btnSure.on("click", this, this.close);
  }

  override onOpened(): void {
    super.onOpened();
    this.updateList();
  }

  private updateList(): void {
    const [count, level] = TeamBattleModel.Instance.checkGuildInTeam();
    // The level is that of the largest guild in the team, or 1 when no two members share one, so
    // the texts still have bonuses to show.
    const { twoHaloAttr = [], threeHaloAttr = [] } = FamilyLevelConfig.instance.getConfigByLevel(level) ?? {};
    this.txtTeamNum.text = `${count}/${THREE}`;
    // The first icon fills at two members and the second at three: a count of 2 gives "2/3", one
    // filled icon and the first bonus in effect.
    this.iconMarriage1.skin = count >= TWO ? FILLED : EMPTY;
    this.iconMarriage2.skin = count >= THREE ? FILLED : EMPTY;
    this.txtContent1.innerHTML = `同帮会2人组队：<br>${haloLines(twoHaloAttr, count >= TWO)}`;
    this.txtContent2.innerHTML = `同帮会3人组队：<br>${haloLines(threeHaloAttr, count >= THREE)}`;
  }
}
