/*
 * Draws one step of the level column and passes its clicks on. The owner works out the state and
 * the callbacks and hands them over in a Step; the item itself decides nothing about progress. The
 * click handlers are bound once and read the stored step, so a reused row acts on the newest one
 * and ignores clicks before the first.
 */
import type { RowOf } from "../../../content/table";
import { MiniQtmLevelChooseItemUI } from "./ui/MiniQtmLevelChooseItemUI";

export const LevelState = { passed: 0, open: 1, locked: 2, comingSoon: 3 } as const;
type State = (typeof LevelState)[keyof typeof LevelState];

export interface Step {
  readonly row: RowOf<"mini_game_lv">;
  readonly state: State;
  readonly choose: () => void;
  readonly play: () => void;
}

/**
 * Record over State makes the compiler demand words for any state that is added.
 */
const WORDS: Readonly<Record<State, string>> = {
  [LevelState.passed]: "已通关，可再次挑战",
  [LevelState.open]: "首次通关有奖",
  [LevelState.locked]: "通关上一层后解锁",
  [LevelState.comingSoon]: "敬请期待",
};

export class MiniQtmLevelChooseItem extends MiniQtmLevelChooseItemUI {
  private step: Step | null = null;

  protected override initialize(): void {
    super.initialize();
    this.on("click", this, () => this.step?.choose());
    this.playBtn.on("click", this, () => this.step?.play());
  }

  show(step: Step): void {
    const { row, state } = step;
    const { passed, open } = LevelState;
    this.step = step;
    this.numberTxt.text = `${row.level}`;
    // Picture 2 is for passed, 1 for open, and 0 for both locked and coming soon.
    this.numberImg.skin = `mini_game/img_guanka${state === passed ? 2 : state === open ? 1 : 0}.png`;
    this.nameTxt.text = row.name;
    this.nameTxt.color = state === passed || state === open ? "#ffe9b8" : "#8795a3";
    this.stateTxt.text = WORDS[state];
    this.stateTxt.color = state === open ? "#2be45c" : "#b8bfc9";
    this.playBtn.visible = state === open || state === passed;
    this.playBtn.label = state === passed ? "再玩" : "挑战";
    this.playBtn.skin = `common/btn_common_${state === passed ? "lv" : "huang"}.png`;
    this.passedImg.visible = state === passed;
    // The button begins at 462; the mark is 96 wide in the layout, so from 356 it ends at 452 and
    // stays clear of it.
    this.passedImg.x = 356;
    this.lockImg.visible = !this.playBtn.visible;
  }

  /**
   * The frame follows the choice alone, so a locked step can carry it as well.
   */
  override setSelected(value: boolean): void {
    super.setSelected(value);
    this.chosenImg.visible = value;
  }
}
