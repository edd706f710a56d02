/*
 * Shows one level's name, rewards, best score and the tries left today, and starts the level. The
 * level comes in through setOpenParam(), and show() draws from it on opening and again on each
 * moon update. The start button leads to the game, or to the shop for tries when none are left.
 */
import { GlobalData } from "../../base/GlobalData";
import { MiniGameCfg } from "../config/MiniGameCfg";
import { WindowManager } from "../core/WindowManager";
import { showRewards } from "../lilian/showRewards";
import { SHOOTING } from "../miniGame/games";
import { MiniGameModel } from "../miniGame/MiniGameModel";
import { MoonModel } from "../moonday/MoonModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { ShootingLevelDialogUI } from "./ui/ShootingLevelDialogUI";

const BUY_TRIES = 10300;

/** What a level on the river brings, and the way there. */
export class ShootingLevelDialog extends ShootingLevelDialogUI {
  private level = 0;

  protected override initialize(): void {
    super.initialize();
    this.startBtn.on("click", this, this.start);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ActivityMoonUpdate", this, this.show);
  }

  protected override setOpenParam(level: number): void {
    this.level = level;
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
  }

  private show(): void {
    // A level without a row shows an empty title and no rewards.
    const row = MiniGameCfg.instance.getCfgByGameId(SHOOTING, this.level);
    const { triesLeft } = MoonModel.instance;
    this.titleTxt.text = row?.name ?? "";
    showRewards(this.listReward, row?.rewards ?? []);
    this.scoreTxt.text = `最高得分：${MiniGameModel.instance.getLevelScore(SHOOTING, this.level)}`;
    this.timesTxt.text = `今日剩余次数：${triesLeft}`;
    this.startBtn.label = triesLeft > 0 ? "开始挑战" : "购买次数";
  }

  private start(): void {
    // A new week may have begun over the open dialog.
    if (!MiniGameModel.instance.isGameLvUnLock(SHOOTING, this.level)) {
      SystemNoticeManager.instance.addNotice("通关上一层后解锁");
      return;
    }
    // Must agree with the button's label in show(), which switches to buying at the same bound of
    // 0.
    if (MoonModel.instance.triesLeft <= 0) {
      WindowManager.instance.openDialog(BUY_TRIES);
      return;
    }
    // Reached with the level unlocked and a try left; buying leaves this dialog open.
    this.close();
    MiniGameModel.instance.openGame(SHOOTING, this.level);
  }
}
