/*
 * Lists the rivals around the bosses, taken anew from rivalsHere at each refresh. Three boss
 * events ask for a refresh through refreshLater, while opening does it directly. Apart from that,
 * a timer lets the rows shown look for their roles once a second, without a new list.
 */
import { GlobalData } from "../../base/GlobalData";
import { BossDungeonModel } from "../bossDungeon/BossDungeonModel";
import { type PlayerRow, rivalsHere } from "../bossDungeon/rivals";
import { CustomList } from "../widgets/CustomList";
import { ZDchaoxueViewUI } from "./ui/ZDchaoxueViewUI";
import { ZDchaoxueItem } from "./ZDchaoxueItem";

const SECOND = 1000;

/** Who else is after the bosses of the holy domain. */
export class ZDChaoxueZongziView extends ZDchaoxueViewUI {
  private readonly list = CustomList.create("v", 0, 38, 240, 259, ZDchaoxueItem, 2) as CustomList<PlayerRow>;

  protected override initialize(): void {
    super.initialize();
    this.list.fadeInTween = false;
    this.addChild(this.list);
  }

  protected override addListeners(): void {
    super.addListeners();
    for (const event of ["BOSS_OWN_UPDATE", "BOSS_ATTACK_UPDATE", "BOSS_SHOW_PLAYER_INFO"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.refreshLater);
    }
  }

  override onOpened(): void {
    super.onOpened();
    BossDungeonModel.instance.isInScene = true;
    this.refresh();
    this.timerLoop(SECOND, this, this.findRoles);
  }

  protected override removeListeners(): void {
    // Has to name the same owner and method as timerLoop in onOpened, or the rows would be
    // searched on after closing.
    this.clearTimer(this, this.findRoles);
    super.removeListeners();
  }

  private findRoles(): void {
    for (const item of this.list.items) if (item instanceof ZDchaoxueItem) item.findRole();
  }

  /** Blows come by the dozen. */
  private refreshLater(): void {
    // Put off, so a burst of events doesn't have to rebuild the list for each one.
    this.callLater(this.refresh);
  }

  private refresh(): void {
    const rows = rivalsHere();
    // The title goes when there are no rivals, so it never stands over an empty list.
    this.titleBox.visible = rows.length > 0;
    this.list.datas = rows;
  }
}
