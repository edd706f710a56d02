/*
 * Opens the window of a mini-game when its entry is clicked; the last two entries only give a
 * notice.
 */
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { MiniGameListViewUI } from "./ui/MiniGameListViewUI";

/**
 * Window numbers, not the game numbers 3 and 4 that games.ts exports under the same names.
 */
const [BRONZE_GATE, ZOMBIES] = [902602, 902603];

/** All that can be played beside the world. */
export class MiniGameListView extends MiniGameListViewUI {
  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    this.level1.on("click", this, () => WindowManager.instance.open(BRONZE_GATE));
    this.level2.on("click", this, () => WindowManager.instance.open(ZOMBIES));
    for (const game of [this.level3, this.level4]) {
      game.on("click", this, () => SystemNoticeManager.instance.addNotice("敬请期待"));
    }
  }
}
