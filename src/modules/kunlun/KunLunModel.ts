import { ModulesUtil } from "../common/ModulesUtil";
import { BlendCfg } from "../config/BlendCfg";
import type { ItemRecord } from "../player/messages";

const P = { longest: 30001, catches: 30002, bar: 30004, buff: 30006, speed: 30009 } as const;
const parameter = (id: number): number => BlendCfg.instance.getIntParam(id)?.[0] ?? 0;

/** The party of the guilds, as the server has told it last. */
export class KunLunModel {
  static get instance(): KunLunModel {
    return ModulesUtil.getInstance(KunLunModel);
  }

  /** When the player's bath and his double rewards end, on the server's clock. */
  time = 0;
  buffTime = 0;
  /** Soaps that he has tried to catch. */
  count = 0;
  /** The part of the bar that counts double, in its units. */
  startPos = 0;
  le = 0;
  /** 1: the last catch was excellent. */
  result = 0;
  awardList: readonly ItemRecord[] = [];
  /** What has just been gained. */
  gains: readonly ItemRecord[] = [];
  readonly maxSwimmingTime = parameter(P.longest);
  readonly gameMaxNum = parameter(P.catches);
  readonly MaxLengNum = parameter(P.bar);
  readonly buffMaxTime = parameter(P.buff);
  /** How long a soap takes for a unit of the bar. */
  readonly speedNum = parameter(P.speed);

  get catchesLeft(): number {
    return Math.max(0, this.gameMaxNum - this.count);
  }
}
