/*
 * Offers one or two ways on buttons and counts down on those that ask for it. Taps and the clock
 * meet in `act`, which closes the result, runs the handler of the way and then sends the request
 * that its type calls for.
 */
import { DungeonCtrl } from "../../dungeon/DungeonCtrl";
import { type CompBtnLeaveVO, TypeLeave, TypeNext } from "../resultData";
import { closeResult } from "../resultWindows";
import { CompBtnLeaveUI } from "../ui/CompBtnLeaveUI";

const SECOND = 1000;
const MIDDLE = 260;
const BESIDE = 130;

/** One or two ways to go on after a result; one of them goes by itself in the end. */
export class CompBtnLeave extends CompBtnLeaveUI {
  private ways: readonly CompBtnLeaveVO[] = [];
  private seconds = 0;
  private hasActed = false;

  /** The way that the game would take comes last, on the golden button. */
  setData(ways: readonly CompBtnLeaveVO[]): void {
    this.ways = ways;
    this.otherBtn.visible = ways.length > 1;
    this.otherBtn.x = MIDDLE - BESIDE;
    this.mainBtn.x = ways.length > 1 ? MIDDLE + BESIDE : MIDDLE;
    for (const [i, way] of ways.entries()) this.buttonOf(i).on("click", this, this.act, [way]);
    this.seconds = Math.round((ways.find(({ countsDown }) => countsDown)?.time ?? 0) / SECOND);
    // Counts once right away, so the full time is on the button before the first tick. From 3000
    // ms the label runs 3, 2, 1, and the way is taken on the third tick.
    this.count();
    this.timerLoop(SECOND, this, this.count);
  }

  private buttonOf(index: number) {
    // The last way gets the main button, so a single way does too.
    return index === this.ways.length - 1 ? this.mainBtn : this.otherBtn;
  }

  private count(): void {
    for (const [i, way] of this.ways.entries()) {
      this.buttonOf(i).label = way.countsDown ? `${way.label}(${this.seconds})` : way.label;
      if (way.countsDown && this.seconds <= 0) this.act(way);
    }
    this.seconds--;
  }

  private act(way: CompBtnLeaveVO): void {
    // The timer and a tap can both arrive here; only the first one counts.
    if (this.hasActed) return;
    this.hasActed = true;
    closeResult();
    way.handler?.();
    if (way.type === TypeLeave && way.isLeave) void DungeonCtrl.instance.reqEnterScene();
    else if (way.type === TypeNext) DungeonCtrl.instance.reqEnterNextLevel();
  }
}
