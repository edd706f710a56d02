/*
 * Explains the four stages: a click on a tab shows its text, while a marker stays with the stage
 * the league has reached.
 */
import { BlendCfg } from "../config/BlendCfg";
import { JiazuGameModel } from "./JiazuGameModel";
import { FINAL, FIRST_FINAL, NO_LEAGUE, P } from "./params";
import { JiazuGameShowDialogUI } from "./ui/JiazuGameShowDialogUI";

const OVER_TAB = 28;

/** What the stages of the league are, and which one it is now. */
export class JiazuGameShowDialog extends JiazuGameShowDialogUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.decTex.style, { fontSize: 24, color: "#d8e4e0", leading: 10, wordWrap: true });
    for (const [i, tab] of this.stages.entries()) tab.on("click", this, this.show, [i]);
  }

  override onOpened(): void {
    super.onOpened();
    this.show(this.current);
  }

  private get stages() {
    return [this.bg1, this.bg2, this.bg3, this.bg4] as const;
  }

  private get current(): number {
    const { _curNum: now } = JiazuGameModel.instance;
    // NO_LEAGUE is 8 and so above FINAL; it must be tested first or it would count as the last
    // stage. Otherwise match 3 gives 1, match 5 gives 2 and match 6 gives 3.
    if (now === NO_LEAGUE) return 0;
    return now < FIRST_FINAL ? 1 : now < FINAL ? 2 : 3;
  }

  private show(shown: number): void {
    // Placed by the current stage, not by the one shown.
    const stage = this.stages[this.current];
    if (stage) this.setImg.x = stage.x + OVER_TAB;
    for (const [i, tab] of this.stages.entries()) {
      tab.skin = `jiazuliansai/img_jmls_saishi${i === shown ? 1 : 2}.png`;
    }
    this.decTex.innerHTML = BlendCfg.instance.getStringParam(P.stages + shown)?.join("<br>") ?? "";
  }
}
