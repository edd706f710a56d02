/*
 * Fills a list with the levels of one game and writes the tries that are left beside a button for
 * buying more. Opening sends a request and draws at once from what the models already hold;
 * ActivityMoonUpdate then draws again through the same method. A selected cell is asked to handle
 * the click itself, so the panel knows nothing of locks.
 */
import { GlobalData } from "../../base/GlobalData";
import { BlendCfg } from "../config/BlendCfg";
import { MiniGameCfg } from "../config/MiniGameCfg";
import { WindowManager } from "../core/WindowManager";
import { SHOOTING } from "../miniGame/games";
import { MoonCtrl } from "../moonday/MoonCtrl";
import { MoonModel } from "../moonday/MoonModel";
import type { MiniGameSubListItem } from "./MiniGameSubListItem";
import { MiniGameSubListViewUI } from "./ui/MiniGameSubListViewUI";

const [MOST_TRIES, BUYING] = [310001, 310002];
const [TASKS, BUY_TRIES] = [2854, 10300];

/** The levels of the festival's game, with the player's best scores and the tries that are left today. */
export class MiniGameSubListPnl extends MiniGameSubListViewUI {
  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    this.imgTitle.skin = "resources/ui/mini_game/title_xyx_mingcheng01.png";
    this.list.selectEnable = true;
    // The optional call drops the selection when there is no cell for the index.
    this.list.selectHandler = (index) => (this.list.getCell(index) as MiniGameSubListItem | null)?.goClick();
    this.targetBtn.on("click", this, () => WindowManager.instance.openDialog(TASKS));
    this.addBtn.on("click", this, () => WindowManager.instance.openDialog(BUY_TRIES));
    this.addAutoRegisteRedPoint(this.targetRp, ["moonAward"]);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ActivityMoonUpdate", this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    MoonCtrl.instance.AvtivtyMiniGameDataReq();
    this.show();
  }

  private show(): void {
    this.list.array = MiniGameCfg.instance.getLvListByGameId(SHOOTING);
    // Without the parameter the limit falls back to 0, so 2 tries left would read 2/0.
    const [most = 0] = BlendCfg.instance.getIntParam(MOST_TRIES) ?? [];
    this.timeTex.text = `每日挑战次数:${MoonModel.instance.triesLeft}/${most}`;
    const [canBuy = 0] = BlendCfg.instance.getIntParam(BUYING) ?? [];
    // A missing parameter counts as 0 and hides the button, just as a 0 in the table does.
    this.addBtn.visible = canBuy > 0;
  }
}
