/*
 * Draws one level row as not open, locked or playable, and answers a click on it. setData keeps
 * the row and switches the parts of the layout; goClick, which the list's select handler calls,
 * reads the kept row and asks the model afresh, so a click goes by the unlock state of that moment
 * and not by what was drawn.
 */
import type { RowOf } from "../../../content/table";
import { WindowManager } from "../core/WindowManager";
import { MiniGameModel } from "../miniGame/MiniGameModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { MiniGameSubListRenderUI } from "./ui/MiniGameSubListRenderUI";

const [LEVEL, OPEN] = [2853, 1];

/** A level of the festival's game. */
export class MiniGameSubListItem extends MiniGameSubListRenderUI {
  private row: RowOf<"mini_game_lv"> | null = null;

  override setData(row: RowOf<"mini_game_lv"> | null): void {
    super.setData(row);
    this.row = row;
    // A null row is still kept, which makes goClick do nothing; the parts below are not touched.
    if (!row) return;
    const model = MiniGameModel.instance;
    const { game, level, rewards } = row;
    const isOpen = row.open === OPEN;
    const isComplete = isOpen && model.isGameLvComplete(game, level);
    // A completed level counts as unlocked without asking the model.
    const isUnlocked = isComplete || model.isGameLvUnLock(game, level);
    this.goUnOpen.visible = !isOpen;
    this.goLvDetail.visible = this.imgLvBg.visible = isOpen;
    this.goLock.visible = isOpen && !isUnlocked;
    this.goScore.visible = isOpen && isUnlocked;
    this.imgComplete.visible = isComplete;
    this.txtMaxScore.text = `${model.getLevelScore(game, level)}`;
    this.imgName.skin = `resources/ui/mini_game/name${game}_${level}.png`;
    this.imgLvBg.skin = `resources/ui/mini_game/bg${game}_${level}.png`;
    for (const [i, slot] of [this.reward, this.reward1].entries()) {
      // A missing reward becomes id 0, which hides its slot: with one reward in the row, reward
      // shows and reward1 does not.
      const [id, count] = rewards[i] ?? [0, 0];
      slot.visible = id > 0;
      if (id > 0) slot.dataSource = [id, count, 0, null];
    }
  }

  goClick(): void {
    if (!this.row) return;
    const { game, level, taskCond, open } = this.row;
    const notices = SystemNoticeManager.instance;
    if (open !== OPEN) notices.addNotice("敬请期待");
    else if (!MiniGameModel.instance.isGameLvUnLock(game, level)) {
      notices.addNotice(taskCond > 0 ? "继续完成主线任务可解锁" : "通关上一层后解锁");
    } else WindowManager.instance.openDialog(LEVEL, level);
  }
}
