import { BaseCtrl } from "../common/BaseCtrl";
import { BlendCfg } from "../config/BlendCfg";

const MOUNTS = 39001;
const MAGIC_PETS = 39002;
const FIELDS = 4;

/** On which days the ranks of mounts and magic pets show a further way to what they need. */
export class tipDateCtrl extends BaseCtrl {
  static get instance(): tipDateCtrl {
    return BaseCtrl.single(tipDateCtrl);
  }

  private readonly dates = [MOUNTS, MAGIC_PETS].map(byTier);

  /** Part 1 for mounts, 2 for magic pets. Answers [tier, day since the server's opening, tier of payment, item id]. */
  getDateByPartAndLevel(part: number, tier: number): readonly number[] | null {
    return this.dates[part - 1]?.get(tier) ?? null;
  }
}

/** Groups for the same tier follow each other in one list. */
function byTier(paramId: number): Map<number, number[]> {
  const numbers = BlendCfg.instance.getIntParam(paramId) ?? [];
  const tiers = new Map<number, number[]>();
  for (let i = 0; i < numbers.length; i += FIELDS) {
    const group = numbers.slice(i, i + FIELDS);
    const [tier = 0] = group;
    tiers.set(tier, [...(tiers.get(tier) ?? []), ...group]);
  }
  return tiers;
}
