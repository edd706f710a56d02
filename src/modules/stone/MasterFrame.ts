/*
 * Draws one master on a page from the entry at `kind` in `masters`, and opens the master window
 * with the same kind on a tap. The owner hands over ready display pieces and has to call show()
 * whenever the numbers may have changed, since nothing here listens for game events. Each call
 * reads the entry afresh; a kind without an entry leaves the pieces as they were.
 */
import type { Text } from "../../engine/text/Text";
import type { Image } from "../../engine/ui/Image";
import { creatEff } from "../common/creatEff";
import { WindowManager } from "../core/WindowManager";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import { masters } from "./masters";
import { MASTER_BAR } from "./ui/masterParts";

const MASTER_PANEL = 901004;
const LAST_GLOW = 11;

interface Pieces {
  readonly frame: Image;
  readonly title: Text;
  readonly bar: Image;
  readonly value: Text;
  readonly dot: Image;
}

/** A master on the page of its system: how far it is, and whether it can rise. A tap opens its panel. */
export class MasterFrame {
  private readonly progress: ProgressBarCtrl;
  private readonly glow = creatEff(null, "strengthenmaster", LAST_GLOW);

  constructor(
    private readonly pieces: Pieces,
    private readonly kind: number,
  ) {
    this.progress = ProgressBarCtrl.createProgressBar(pieces.bar, MASTER_BAR, pieces.value);
    this.glow.pos(-8, -8);
    this.glow.mouseEnabled = this.glow.visible = false;
    pieces.frame.addChild(this.glow);
    pieces.frame.on("click", this, () => WindowManager.instance.open(MASTER_PANEL, kind));
  }

  show(): void {
    const master = masters[this.kind];
    if (!master) return;
    const [level, canRise] = master.state();
    // No row above the current level means that the last one is reached; then dot and glow stay
    // off, whatever canRise says.
    const isLast = !master.rowAt(level + 1);
    const [value, needed] = master.progress(level);
    this.pieces.title.text = `${master.title}${level}阶`;
    this.progress.setProgress(value, needed);
    this.pieces.dot.visible = this.glow.visible = canRise && !isLast;
    if (this.glow.visible) this.glow.play();
    else this.glow.stop();
  }
}
