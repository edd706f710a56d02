/*
 * Shows a floor's number between two pictures for one second and then closes itself. The kind
 * given on opening picks the number and the right-hand picture from KINDS; the pictures are placed
 * by the number's width and placed again when that changes.
 */
import { LilianModel } from "../lilian/LilianModel";
import { RuneCopyModel } from "../rune_copy/RuneCopyModel";
import { BigTowerModel } from "./BigTowerModel";
import { BigTowerLevelViewUI } from "./ui/BigTowerLevelViewUI";

const FLOOR = "big_tower/zi_shengli_ceng.png";
const GATE = "big_tower/msz_tianguan_2.png";
const SHOWN_MS = 1000;
const [LEFT, RIGHT] = [80, 30];

/** Which floor this is, for a moment, as its guardian comes. */
const KINDS: Readonly<Record<number, () => readonly [floor: number, picture: string]>> = {
  // These are functions so that the floor is read at opening, not at loading. With 4 floors
  // finished, the banner says 5.
  0: () => [BigTowerModel.instance.finishLevel + 1, FLOOR],
  1: () => [RuneCopyModel.instance.currLv, GATE],
  2: () => [LilianModel.instance.getTargetLvInfo() + 1, FLOOR],
};

export class BigTowerLevelPanle extends BigTowerLevelViewUI {
  private kind = 0;

  protected override setOpenParam(kind: number | null): void {
    this.kind = kind ?? 0;
  }

  protected override initialize(): void {
    super.initialize();
    this.mouseEnabled = false;
    this.levelClip.on("resize", this, this.arrange);
  }

  override onOpened(): void {
    super.onOpened();
    // A kind without an entry shows 0 and leaves the picture of the layout.
    const [floor, picture] = KINDS[this.kind]?.() ?? [0, null];
    this.levelClip.value = String(floor);
    if (picture) this.levelImg2.skin = picture;
    this.arrange();
    this.timerOnce(SHOWN_MS, this, this.close);
  }

  /**
   * Takes x as the middle of the number: at x 300 and width 100 the pictures go to 170 and 380.
   */
  private arrange(): void {
    const { x, width } = this.levelClip;
    this.levelImg1.x = x - width / 2 - LEFT;
    this.levelImg2.x = x + width / 2 + RIGHT;
  }
}
