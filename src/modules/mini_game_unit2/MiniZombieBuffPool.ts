import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import type { Buff } from "./MiniZombieBuffModel";
import { MiniZombieGameModel } from "./MiniZombieGameModel";

const OFFERED = 3;

/** Draws what the player may choose from. */
export class MiniZombieBuffPool {
  static get instance(): MiniZombieBuffPool {
    return ModulesUtil.getInstance(MiniZombieBuffPool);
  }

  /** What was offered last comes back only when there is nothing else. */
  private last: readonly number[] = [];

  /** Three different ones by their weights. What is full already, or for somebody who isn't there, is none of them. */
  draw(countOf: (id: number) => number): readonly Buff[] {
    const fits = ({ id, limit, who }: Buff): boolean =>
      (limit === 0 || countOf(id) < limit) && MiniZombieGameModel.instance.hasPlace(who);
    const left = DataCfg.rows("mini_zombie_buff").filter(fits);
    const weightOf = ({ id, weight }: Buff): number => (this.last.includes(id) ? weight / 4 : weight);
    const drawn: Buff[] = [];
    while (drawn.length < OFFERED && left.length > 0) {
      let at = Math.random() * left.reduce((sum, buff) => sum + weightOf(buff), 0);
      const found = left.findIndex((buff) => (at -= weightOf(buff)) < 0);
      drawn.push(...left.splice(Math.max(0, found), 1));
    }
    this.last = drawn.map(({ id }) => id);
    return drawn;
  }

  clear(): void {
    this.last = [];
  }
}
