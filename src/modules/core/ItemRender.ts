import type { PointerInfo } from "../../engine/stage/PointerInfo";
import { timer } from "../../engine/time/Timer";
import { BaseView } from "./BaseView";

const TAP_DISTANCE = 5;
const TAP_MS = 300;

/** The base of list rows and other repeated cells: `layout(ItemRender<Mail>, ...)` has rows of mails. */
export class ItemRender<T = unknown> extends BaseView {
  /** The place in the list; set before the data. */
  index = -1;
  selectEnable = true;
  /** Raised on the row with its index when it is tapped. */
  clickEventType: string | null = null;
  private value: T | null = null;
  private chosen = false;
  private press: { x: number; y: number; time: number } | null = null;

  get data(): T | null {
    return this.value;
  }

  set data(value: T | null) {
    this.setData(value);
    this.findGuideComp(this);
  }

  override get dataSource(): T | null {
    return this.value;
  }

  /** As `data`, but an empty value leaves the row as it is. */
  override set dataSource(value: T | null) {
    if (value !== null && value !== undefined) this.data = value;
  }

  get selected(): boolean {
    return this.chosen;
  }

  set selected(value: boolean) {
    this.setSelected(value);
  }

  setData(value: T | null): void {
    this.value = value;
  }

  setSelected(value: boolean): void {
    this.chosen = value;
  }

  /** What a list hands to all of its rows before their data. */
  setExternalData(_value: unknown): void {}

  clickHandler(): void {
    if (this.clickEventType) this.event(this.clickEventType, this.index);
  }

  longPressHandler(): void {}

  getGuideTag(): string {
    return this.index >= 0 ? `${this.index}` : "";
  }

  /** Runs each time the row leaves the stage. */
  override close(): void {}

  protected override addListeners(): void {
    super.addListeners();
    this.on("mousedown", this, this.pressed);
    this.on("mouseup", this, this.released);
    this.on("mousemove", this, this.moved);
    this.on("mouseout", this, this.endPress);
  }

  protected override removeListeners(): void {
    this.off("mousedown", this, this.pressed);
    this.off("mouseup", this, this.released);
    this.off("mousemove", this, this.moved);
    this.off("mouseout", this, this.endPress);
    this.endPress();
    super.removeListeners();
  }

  protected override onCloseed(): void {
    super.onCloseed();
    this.close();
  }

  private pressed(info: PointerInfo): void {
    this.press = { x: info.stageX, y: info.stageY, time: timer.now };
    timer.after(TAP_MS, this, this.longPressHandler);
  }

  private moved(info: PointerInfo): void {
    if (this.press && !this.isNear(info)) this.endPress();
  }

  private released(info: PointerInfo): void {
    const tapped = this.press && this.isNear(info) && timer.now - this.press.time < TAP_MS;
    this.endPress();
    if (tapped) this.clickHandler();
  }

  private isNear({ stageX, stageY }: PointerInfo): boolean {
    const press = this.press;
    return !!press && Math.abs(stageX - press.x) < TAP_DISTANCE && Math.abs(stageY - press.y) < TAP_DISTANCE;
  }

  private endPress(): void {
    this.press = null;
    timer.clear(this, this.longPressHandler);
  }
}
