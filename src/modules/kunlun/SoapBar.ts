import type { Sprite } from "../../engine/display/Sprite";
import { KunLunModel } from "./KunLunModel";
import { Soap, type SoapWay } from "./Soap";

/** Sends soaps along a bar, one at a time. */
export class SoapBar {
  private readonly pool: Soap[] = [];
  private current: Soap | null = null;
  private isAlive = true;

  constructor(
    private readonly bar: Sprite,
    private readonly range: Sprite,
    private readonly way: SoapWay,
    private readonly missed: () => void,
  ) {}

  private get unit(): number {
    return this.bar.width / Math.max(1, KunLunModel.instance.MaxLengNum);
  }

  /** Where the soap is now, in units of the bar; -1 when there is none to catch. */
  get place(): number {
    const soap = this.current;
    if (!soap?.visible || soap.caught || soap.finished) return -1;
    return Math.round((soap.x - this.way.from[0]) / this.unit);
  }

  /** Marks the part of the bar that counts double. */
  showRange(): void {
    const { startPos, le } = KunLunModel.instance;
    this.range.x = startPos * this.unit + this.way.from[0];
    this.range.width = le * this.unit;
  }

  send(): void {
    this.settle();
    const soap = this.pool.shift() ?? this.bar.addChildAt(new Soap(this.way, (rested) => this.rest(rested)), 0);
    const { speedNum, MaxLengNum } = KunLunModel.instance;
    soap.start(speedNum * MaxLengNum, this.missed);
    this.current = soap;
  }

  /** The player has caught it: it is gone, and nobody has missed it. */
  caught(): void {
    if (!this.current) return;
    this.current.caught = true;
    this.current.stop();
  }

  destroy(): void {
    this.isAlive = false;
    this.current?.destroy();
    for (const soap of this.pool.splice(0)) soap.destroy();
    this.current = null;
  }

  /** One that hasn't come to its end gives way to the next. */
  private settle(): void {
    const soap = this.current;
    this.current = null;
    if (!soap || this.pool.includes(soap)) return;
    soap.caught = true;
    if (!soap.finished) soap.destroy();
  }

  private rest(soap: Soap): void {
    if (this.isAlive) this.pool.push(soap);
  }
}
