/*
 * Lists the fighting team in three fixed places, refreshed on opening and whenever combat begins.
 */
import { GlobalData } from "../../base/GlobalData";
import { teamBattleFacts } from "./facts";
import { ZDCompTeamUI } from "./ui/ZDCompTeamUI";

const MAIN_UI = 3;
const [TITLE, EACH] = [40, 127];

/** The team at the right edge, while it fights. */
export class ZDTeamView extends ZDCompTeamUI {
  protected override initialize(): void {
    super.initialize();
    this.layer = MAIN_UI;
    this.closeByOthers = false;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "DUNGEON_BROADCAST_BEGIN_COMBAT", this, this.showTeam);
  }

  override onOpened(): void {
    super.onOpened();
    this.showTeam();
  }

  private showTeam(): void {
    const members = teamBattleFacts.members();
    // Past the end of the list members[place] is undefined, which makes show hide that place.
    for (const [place, slot] of [this.role1, this.role2, this.role3].entries()) slot.show(members[place]);
    // Two members give 40 + 127 * 2 = 294; an empty list still gets the height of one, 167.
    this.imgBg.height = TITLE + EACH * Math.max(1, members.length);
  }
}
