/*
 * Announces an activity with its picture, time and rewards. Going there closes it at once, while
 * other ways of closing first shrink it towards the spot of the next announcements. The flight
 * field guards that tween, and land ends it and restores the size, both before new content and
 * after closing.
 */
import type { RowOf } from "../../../content/table";
import { Sprite } from "../../engine/display/Sprite";
import { Tween } from "../../engine/time/Tween";
import { actionPreviewModel, specialAniPoin } from "../preview/actionPreviewModel";
import { ActivityAllModel } from "./ActivityAllModel";
import { goToActivity } from "./goToActivity";
import { ActivityAllAlertUI } from "./ui/ActivityAllAlertUI";

const FLY_MS = 600;
const SMALL = 0.1;

/** Tells that an activity begins. Who doesn't go sees it fly to where the next ones are announced. */
export class ActivityAllAlert extends ActivityAllAlertUI {
  private activity: RowOf<"activity_all"> | null = null;
  private flight: Tween<ActivityAllAlert> | null = null;

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.receiveBtn, "click", this, this.go);
  }

  protected override setOpenParam(activity: RowOf<"activity_all"> | null): void {
    this.land();
    this.closeOnSide = true;
    if (!activity) return;
    this.activity = activity;
    this.textImg.skin = `resources/icon/activity/${activity.picture}.png`;
    this.m_lblTime.text = activity.time;
    const slots = [this.item1, this.item2, this.item3, this.item4];
    // The filter also sets visible, so slots beyond the awards are hidden and the rest are kept.
    const shown = slots.filter((slot, i) => (slot.visible = i < activity.awards.length));
    // Centres the row without the gap after its last slot: three slots take 3 × 109 - 10 = 317.
    const left = (this.width - shown.length * STEP + GAP) / 2;
    for (const [i, slot] of shown.entries()) {
      const [id, count] = activity.awards[i] as readonly [number, number];
      slot.dataSource = [id, count, 0, null];
      slot.x = left + i * STEP;
    }
  }

  private go(): void {
    const { activity } = this;
    if (activity) goToActivity(activity.reminds, activity.remindsOf, activity.sceneType);
    // Calls super.close to skip the flight.
    super.close();
  }

  override close(type?: string): void {
    // A second close during the flight would start another tween.
    if (this.flight) return;
    const target = actionPreviewModel.instance.getPosSprite(specialAniPoin.yugao);
    const { parent } = this;
    // Without a spot to fly to, or a parent to measure from, it closes at once.
    if (!target || !(parent instanceof Sprite)) {
      super.close(type);
      return;
    }
    this.closeOnSide = false;
    // The tween moves x and y within the parent, so the spot is converted to its coordinates.
    const { x, y } = parent.globalToLocal(target);
    this.flight = new Tween<ActivityAllAlert>(this)
      .to({ x, y, scaleX: SMALL, scaleY: SMALL }, FLY_MS)
      .onComplete(() => super.close(type))
      .start();
  }

  override onClosed(type?: string): void {
    this.land();
    super.onClosed(type);
    // Reported after the window has closed, by whichever way.
    ActivityAllModel.instance.closed();
  }

  private land(): void {
    this.flight?.stop();
    this.flight = null;
    // The flight leaves the scale at 0.1, and the next opening would begin that small.
    this.scale(1, 1);
  }
}

const GAP = 10;
/**
 * From one slot's left edge to the next, GAP included.
 */
const STEP = 109;
