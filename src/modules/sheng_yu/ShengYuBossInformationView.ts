/*
 * Shows on the main screen how many chances for spoils are left in the holy domain, and a tick for
 * the automatic use of pills. Both are read from models in one refresh, at opening and after the
 * two update events. A click on the tick sends a request and leaves the picture as it is until a
 * refresh finds the new setting.
 */
import { GlobalData } from "../../base/GlobalData";
import { WindowManager } from "../core/WindowManager";
import { HOLY_DOMAIN } from "../dungeon/bossPlaces";
import { DungeonModel } from "../dungeon/DungeonModel";
import { RenameCtrl } from "../rename/RenameCtrl";
import { RenameModel } from "../rename/RenameModel";
import { offerPill, TAKES_PILLS } from "./pills";
import { ShengYuBossInformationViewUI } from "./ui/ShengYuBossInformationViewUI";

const WHO_IS_HERE = 901228;

/** How often the player may still win something in the holy domain, and whether his role takes pills for more. */
export class ShengYuBossInformationView extends ShengYuBossInformationViewUI {
  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "DUNGEON_BOSS_TIMES_UPDATE", this, this.refresh);
    this.addAutoListener(dispatcher, "SETTING_RES", this, this.refresh);
    this.addAutoListener(this.addBtn, "click", this, offerPill);
    this.addAutoListener(this.listBtn, "click", this, () => WindowManager.instance.open(WHO_IS_HERE));
    // The two pictures are the ticked and the unticked state, and one of them is visible at a
    // time, so both must answer a click.
    for (const tick of [this.ziDongBtn, this.ziDongBtnNULL]) this.addAutoListener(tick, "click", this, this.turn);
  }

  override onOpened(): void {
    super.onOpened();
    this.refresh();
  }

  private refresh(): void {
    // A record with 20 in second place and 10 in third is shown as 10/20 in white. Without a
    // record it is 0/0 in red.
    const [, most = 0, left = 0] = DungeonModel.instance.bosses.getBossTimesBySceneType(HOLY_DOMAIN) ?? [];
    this.drawNum.text = `${left}/${most}`;
    this.drawNum.color = left > 0 ? "#ffffff" : "#ff3e3e";
    this.ziDongBtn.visible = RenameModel.instance.getSettingInfoByID(TAKES_PILLS) === 1;
    this.ziDongBtnNULL.visible = !this.ziDongBtn.visible;
  }

  /**
   * Takes the present state from the visible picture, so it relies on refresh having run: 0 is
   * sent when ziDongBtn shows, else 1.
   */
  private turn(): void {
    RenameCtrl.instance.getSettingSetReq(TAKES_PILLS, this.ziDongBtn.visible ? 0 : 1);
  }
}
