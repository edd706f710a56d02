import { GlobalData } from "../../base/GlobalData";
import type { Text } from "../../engine/text/Text";
import { timer } from "../../engine/time/Timer";
import { DungeonModel } from "../dungeon/DungeonModel";
import type { BossRow } from "../dungeon/messages";

const SECOND = 1000;
const two = (value: number): string => `${Math.trunc(value)}`.padStart(2, "0");

/** Hours have as many digits as they need. */
export const toClock = (ms: number): string =>
  [ms / 3_600_000, (ms / 60_000) % 60, (ms / SECOND) % 60].map(two).join(":");

/** Says of a boss that it is there, or when it comes back. All rows of boss lists have one. */
export class ReviveClock {
  /** Counts as dead until it is reported alive, even when its time is over. */
  isDead = false;
  private revives = 0;

  constructor(
    private readonly hereTxt: Text,
    private readonly timeTxt: Text,
    private readonly rowOf = (id: number): BossRow | null => DungeonModel.instance.bosses.getBossInfoById(id),
  ) {}

  /** Another boss: it is there until the server says otherwise. */
  show(bossId: number): void {
    this.isDead = false;
    this.revives = 0;
    this.rest();
    this.update(bossId);
  }

  update(bossId: number): void {
    const [isDead, , revives] = this.rowOf(bossId)?.[2] ?? [this.isDead, 0, 0];
    if (isDead && !this.isDead) {
      if (revives <= GlobalData.serverTime) return;
      this.isDead = true;
      this.revives = revives;
      this.hereTxt.visible = false;
      this.timeTxt.visible = true;
      timer.every(SECOND, this, this.tick);
      this.tick();
    } else if (!isDead && this.isDead) {
      this.isDead = false;
      this.rest();
    }
  }

  stop(): void {
    timer.clear(this, this.tick);
  }

  private tick(): void {
    const left = this.revives - GlobalData.serverTime;
    if (left > 0) this.timeTxt.text = toClock(left);
    else this.rest();
  }

  private rest(): void {
    this.stop();
    this.hereTxt.visible = true;
    this.timeTxt.visible = false;
  }
}
