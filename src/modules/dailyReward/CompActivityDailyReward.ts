/*
 * Shows a gift at the place its config row gives, reveals it through a growing mask and sends the
 * claim when tapped. setRewardCfg starts it all: it stores the row, decides on visibility, places
 * the gift and then plays the reveal. Whether a gift is due is asked of MainCtrl, so no claimed
 * state is kept here.
 */
import type { RowOf } from "../../../content/table";
import { Sprite } from "../../engine/display/Sprite";
import { Tween } from "../../engine/time/Tween";
import { MainCtrl } from "../main/MainCtrl";
import { CompActivityDailyAwardUI } from "./ui/CompActivityDailyAwardUI";

const WAIT_MS = 150;
const REVEAL_MS = 250;
const SWING_MS = 300;
const SWING = 20;
const WIDTH = 320;
const HEIGHT = 138;

/** The gift that a function gives once a day, hung into its window. A tap claims it. */
export class CompActivityDailyReward extends CompActivityDailyAwardUI {
  private readonly cover = new Sprite();
  /**
   * A plain object for the tween to change; drawCover turns its width into the mask's rectangle.
   */
  private readonly uncovered = { width: 0 };
  private row: RowOf<"action_login_reward"> | null = null;
  private moving: Tween | null = null;

  protected override initialize(): void {
    super.initialize();
    this.contentBox.mask = this.cover;
    this.contentBox.on("click", this, this.claim);
  }

  setRewardCfg(row: RowOf<"action_login_reward">): void {
    this.row = row;
    // Must come before reveal, which plays nothing for a hidden gift.
    this.visible = this.checkVisible();
    const [x = 0, y = 0] = row.pos;
    this.pos(x, y);
    this.reveal();
  }

  checkVisible(): boolean {
    return this.row !== null && MainCtrl.instance.checkHasLoginReward(this.row.actionId);
  }

  protected override onCloseed(): void {
    this.moving?.stop();
    super.onCloseed();
  }

  private claim(): void {
    // Sends the request and leaves the gift on show; hiding it is up to whoever learns the result.
    if (this.row) MainCtrl.instance.getActionLoginReward(this.row.actionId);
  }

  /** Uncovers the gift from left to right; then it swings. */
  private reveal(): void {
    // The row can be set again while a reveal still runs, so the old tween is stopped and the
    // start state restored first.
    this.moving?.stop();
    this.btnReward.rotation = 0;
    this.uncovered.width = 0;
    this.drawCover();
    if (!this.visible) return;
    // Chained, so it starts when the reveal ends, 150 + 250 = 400 ms after the start. Each swing
    // to 20 degrees or back takes 300 ms, without end.
    const swing = new Tween(this.btnReward).to({ rotation: SWING }, SWING_MS).yoyo().repeat(Number.POSITIVE_INFINITY);
    this.moving = new Tween(this.uncovered)
      .to({ width: WIDTH }, REVEAL_MS)
      .delay(WAIT_MS)
      .onUpdate(() => this.drawCover())
      .chain(swing)
      .start();
  }

  private drawCover(): void {
    this.cover.graphics.clear();
    this.cover.graphics.drawRect(0, 0, this.uncovered.width, HEIGHT, "#ffffff");
  }
}
