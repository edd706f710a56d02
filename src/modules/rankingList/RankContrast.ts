/*
 * Shows the player's model and a list of parts, taken from the breakdown reply that
 * PlayerRankingModel keeps. The look and the numbers are handed over separately, so getShowRank
 * and the two show methods don't depend on each other's order. Names and values are joined by
 * position alone.
 */
import { pownerNumToString } from "../common/numbers";
import { AvatarClip } from "../widgets/AvatarClip";
import { dress } from "../widgets/dress";
import type { RankLook } from "./messages";
import { PlayerRankingModel } from "./PlayerRankingModel";
import { RankContrastUI } from "./ui/RankContrastUI";

const MODEL_SCALE = 0.68;
const [MARGIN, BELOW_TITLE] = [12, 64];
const INACTIVE = "未激活";

type Part = readonly [name: string, value: string];

/** The player himself, and what his power or his experience is made of. */
export class RankContrast extends RankContrastUI {
  private readonly model = AvatarClip.create(1560, 1560, 850);

  protected override initialize(): void {
    super.initialize();
    this.model.avatarScale = MODEL_SCALE;
    this.model.mouseEnabled = false;
    this.modelBox.addChild(this.model);
  }

  getShowRank(look: RankLook): void {
    const [, clothes, weapon, wing, , , , occ, , , , dragon, tattoo] = look;
    dress(this.model, { occ, clothes, weapon, wing, tattoo, dragon });
  }

  showPower(): void {
    const model = PlayerRankingModel.instance;
    const names = model._namesText[0] ?? [];
    // Names are paired before the sorting, because afterwards the position no longer tells which
    // part a value belongs to.
    const parts = model.sortFunc(model.powerAndExp?.[2] ?? [], 0).map((value, i) => [names[i] ?? "", value] as const);
    const sorted = parts.sort(([, a], [, b]) => b - a);
    this.list(sorted.map(([name, value]) => [name, pownerNumToString(value)]));
  }

  showExperience(): void {
    const model = PlayerRankingModel.instance;
    const names = model._namesText[1] ?? [];
    // [12, 5000, 0.2, 0] puts 12 into the title and lists the earned 5000, then 20% and 未激活. The
    // title stands for the first name, hence names[i + 1] below.
    const [tomb, earned, ...bonuses] = model.sortFunc(model.powerAndExp?.[1] ?? [], 1);
    this.titleName.text = "倒斗";
    this.titleValue.text = `${tomb ?? 0}号墓`;
    const values = [pownerNumToString(earned), ...bonuses.map((bonus) => (bonus > 0 ? `${bonus * 100}%` : INACTIVE))];
    this.list(
      values.map((value, i) => [names[i + 1] ?? "", value]),
      true,
    );
  }

  private list(parts: readonly Part[], hasTitle = false): void {
    this.titleImg.visible = hasTitle;
    this.conList.y = hasTitle ? BELOW_TITLE : MARGIN;
    // At a height of 400 the list gets 376 without the title and 324 with it.
    this.conList.height = this.height - MARGIN - this.conList.y;
    this.conList.array = parts;
  }
}
