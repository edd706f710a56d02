/*
 * Plays a dialogue as lines that write themselves letter by letter, with the speaker lit and the
 * other one darkened. One timer adds letters; when a line is full, a second one waits and moves
 * on, unless a tap does so sooner. Running out of lines closes the panel, and closing is the
 * single place where the end is announced.
 */
import { CommonConfig } from "../../base/CommonConfig";
import { GlobalData } from "../../base/GlobalData";
import { DataCfg } from "../config/DataCfg";
import { StoryPanelUI } from "./ui/StoryPanelUI";

const LAYER = 9;
const VEIL = "rgba(6,14,18,0.55)";
/** Who listens stands in the dark. */
const SHADE = 0.45;
/**
 * A colour matrix of four rows by five: red, green and blue are multiplied by the shade, so 200
 * becomes 90, while alpha stays as it is.
 */
const LISTENS = [SHADE, 0, 0, 0, 0, 0, SHADE, 0, 0, 0, 0, 0, SHADE, 0, 0, 0, 0, 0, 1, 0];
/** Letters appear one by one; a line stays for whoever reads slowly. */
const LETTER_MS = 35;
const STAY_MS = 6000;
const NAMES = ["女学者", "老猎户"];

/** Tells a story line by line. Its end is an event, whether it was read or skipped. */
export class StoryPanel extends StoryPanelUI {
  private dialogueId = 0;
  private lines: readonly (readonly [who: number, text: string])[] = [];
  private line = 0;
  private letters = 0;

  protected override preinitialize(): void {
    super.preinitialize();
    this.layer = LAYER;
    this.closeByOthers = this.needOpenOrCloseAnim = false;
  }

  protected override initialize(): void {
    super.initialize();
    this.centerX = 0;
    this.bottom = 0;
    this.mouseEnabled = true;
    // Every point counts as a hit, so a tap outside the panel's own box also moves the story on.
    this.hitArea = { contains: () => true };
    this.skipTxt.mouseEnabled = true;
    this.hunterImg.scaleX = -1;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this, "click", this, this.goOn);
    this.addAutoListener(this.skipTxt, "click", this, this.close);
    this.addAutoListener(GlobalData.dispatcher, "RESIZE_UI", this, this.darken);
  }

  protected override setOpenParam(id: number): void {
    this.dialogueId = id;
    // An unknown dialogue gives no lines. The panel then closes as soon as it opens and still
    // reports its end, so nobody waits in vain.
    this.lines = DataCfg.getCfgById("dialogue", id)?.lines ?? [];
  }

  override onOpened(): void {
    super.onOpened();
    this.darken();
    this.say(0);
  }

  /** Whoever has closed it: others wait for its end. */
  protected override onCloseed(): void {
    super.onCloseed();
    this.clearTimer(this, this.write);
    this.clearTimer(this, this.goOn);
    const { dialogueId } = this;
    // Cleared before the event goes out: a second close sends nothing, and a listener may open the
    // next dialogue without having its id wiped afterwards.
    this.dialogueId = 0;
    if (dialogueId > 0) GlobalData.dispatcher.event("dialoge_complete", dialogueId);
  }

  private say(line: number): void {
    // Otherwise the wait of the line before could cut this one short.
    this.clearTimer(this, this.goOn);
    this.line = line;
    this.letters = 0;
    const [who] = this.lines[line] ?? [];
    // Compared with undefined because 0 is a valid speaker.
    if (who === undefined) {
      this.close();
      return;
    }
    this.nameTxt.text = NAMES[who] ?? "";
    for (const [i, image] of [this.scholarImg, this.hunterImg].entries())
      image.colorMatrix = i === who ? null : LISTENS;
    this.wordsTxt.text = "";
    this.timerLoop(LETTER_MS, this, this.write);
  }

  private write(): void {
    const text = this.lines[this.line]?.[1] ?? "";
    this.wordsTxt.text = text.slice(0, ++this.letters);
    if (this.letters < text.length) return;
    this.clearTimer(this, this.write);
    this.timerOnce(STAY_MS, this, this.goOn);
  }

  /** The first tap shows the whole line, the next one the next line. */
  private goOn(): void {
    const { length = 0 } = this.lines[this.line]?.[1] ?? {};
    if (this.letters >= length) {
      this.say(this.line + 1);
      return;
    }
    // One short of the end, since `write` adds one: for four letters, 3 becomes 4. The line thus
    // ends the usual way, with its timer stopped and the wait started.
    this.letters = length - 1;
    this.write();
  }

  private darken(): void {
    const { viewWidth, viewHeight } = CommonConfig;
    this.graphics.clear();
    // Drawn in the panel's own coordinates, centred and flush with its bottom. A panel 720 wide in
    // a view of 1000 starts the veil at -140.
    this.graphics.drawRect((this.width - viewWidth) / 2, this.height - viewHeight, viewWidth, viewHeight, VEIL);
  }
}
