/*
 * Shows the levels of one of two games as a column of steps; panelId picks the game from the
 * table. Opening resets the choice, sends a request and draws at once from the model, and
 * minigame_rwdList_responce draws again. Drawing derives the state of each level from passedLevel
 * and hands every row a Step, whose callbacks lead back to choose or on to the game's play. Rows
 * are kept and reused between drawings, the first being the prefab from the layout.
 */
import { GlobalData } from "../../base/GlobalData";
import { MiniGameCfg } from "../config/MiniGameCfg";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { showRewards } from "../lilian/showRewards";
import { BRONZE_GATE, ZOMBIES } from "../miniGame/games";
import { MiniGameCtrl } from "../miniGame/MiniGameCtrl";
import { MiniGameModel } from "../miniGame/MiniGameModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { LevelState, MiniQtmLevelChooseItem, type Step } from "./MiniQtmLevelChooseItem";
import { MiniQtmLevelChooseUI } from "./ui/MiniQtmLevelChooseUI";

const [SHOP, BRONZE_GATE_WINDOW] = [75, 3101];
const [STEP, FIRST_STEP] = [106, 50];

interface Game {
  readonly id: number;
  readonly title: string;
  readonly picture: string;
  play(level: number): void;
}

/**
 * The keys are the window ids under which feature.ts registers this view. The cast in the game
 * getter relies on panelId being one of them.
 */
const games: Readonly<Record<number, Game>> = {
  902602: {
    id: BRONZE_GATE,
    title: "倒斗秘境",
    picture: "mini_game/img_guanka_mijing.png",
    play: (level) => {
      WindowManager.instance.open(BRONZE_GATE_WINDOW, [level, MiniGameModel.instance.hasReward(BRONZE_GATE, level)]);
    },
  },
  902603: {
    id: ZOMBIES,
    title: "粽子狂潮",
    picture: "mini_game/img_guanka_kuangchao.png",
    play: (level) => {
      const mapId = MiniGameCfg.instance.getMapIdByGameId(ZOMBIES, level);
      void DungeonCtrl.instance.reqEnterScene(mapId, 1, [ZOMBIES, level]);
    },
  },
};

/** The levels of a game, one behind the other. */
export class MiniLevelChooseView extends MiniQtmLevelChooseUI {
  /**
   * Grows on demand and is never shortened; rows past the end of the list are hidden instead.
   */
  private readonly rows: MiniQtmLevelChooseItem[] = [];
  /**
   * A level number, not an index. 0 means that nothing is chosen yet, which makes show pick a
   * level and scroll to it.
   */
  private chosen = 0;

  private get game(): Game {
    return games[this.panelId] as Game;
  }

  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    this.btnShop.on("click", this, () => WindowManager.instance.openByActionId(SHOP));
    this.addAutoRegisteRedPointByFuncID(this.rpHongdian, SHOP);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "minigame_rwdList_responce", this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    this.chosen = 0;
    this.titleTxt.text = this.game.title;
    this.bg.skin = this.game.picture;
    MiniGameCtrl.instance.gameLevelInfoReq();
    this.show();
  }

  private show(): void {
    const levels = MiniGameCfg.instance.getLvListByGameId(this.game.id);
    const passed = MiniGameModel.instance.passedLevel(this.game.id);
    // With 3 of 10 passed this is 4; with all 10 passed it stays 10 instead of pointing past the
    // end.
    const next = Math.min(passed + 1, levels.length);
    const isFirst = this.chosen === 0;
    if (isFirst) this.chosen = next;
    for (const [i, row] of levels.entries()) {
      // A row that is not open is coming soon whatever its number. Otherwise, with 3 passed, level
      // 3 is passed, 4 is open and 5 is locked.
      const state =
        row.open !== 1
          ? LevelState.comingSoon
          : row.level <= passed
            ? LevelState.passed
            : row.level === passed + 1
              ? LevelState.open
              : LevelState.locked;
      const step: Step = {
        row,
        state,
        choose: () => this.choose(row.level, state),
        play: () => this.game.play(row.level),
      };
      const item = this.rowAt(i);
      item.show(step);
      item.selected = row.level === this.chosen;
    }
    // This also reveals the prefab, which the layout starts hidden.
    for (const [i, item] of this.rows.entries()) item.visible = i < levels.length;
    // The bars span the gaps between steps, one fewer than the steps themselves: for next = 4 the
    // bar is 3 * 106 + 14 = 332 high.
    const length = (count: number): number => Math.max(0, count - 1) * STEP;
    this.barBg.height = length(levels.length) + 20;
    this.bar.height = length(next) + 14;
    // Only the first drawing scrolls, so a click or an update leaves the player's position alone.
    // For next = 5 it scrolls to 212, with two steps above the fifth; up to 3 it stays at the top.
    if (isFirst) this.pnl.scrollTo(0, Math.max(0, (next - 3) * STEP));
    // Relies on levels being numbered from 1 in list order, so that the number less 1 is the
    // index.
    showRewards(this.listReward, levels[this.chosen - 1]?.rewards ?? []);
  }

  private choose(level: number, state: Step["state"]): void {
    // A notice does not end the choice: locked levels can be chosen too, and their rewards are
    // shown.
    if (state === LevelState.locked) SystemNoticeManager.instance.addNotice("通关上一层后解锁");
    if (state === LevelState.comingSoon) SystemNoticeManager.instance.addNotice("敬请期待");
    this.chosen = level;
    this.show();
  }

  private rowAt(i: number): MiniQtmLevelChooseItem {
    const known = this.rows[i];
    if (known) return known;
    const row = i === 0 ? this.prefab : this.pnl.addChild(MiniQtmLevelChooseItem.create());
    // FIRST_STEP and the 50 cancel out, so the rows stand at 0, 106, 212 and so on.
    row.y = i * STEP - FIRST_STEP + 50;
    this.rows[i] = row;
    return row;
  }
}
