import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { CustomList } from "../widgets/CustomList";
import { SixSectsCtrl } from "./SixSectsCtrl";
import { SixSectsLevelRewardItem } from "./SixSectsLevelRewardItem";
import { SixSectsModel } from "./SixSectsModel";
import { SixSectsLevelRewardUI } from "./ui/SixSectsLevelRewardUI";

const SOUL_SKILL = 3049;

/** What the soul skills of several sects bring together. It leads back to the skill that it was opened from. */
export class SixSectsLevelRewardAlert extends SixSectsLevelRewardUI {
  private readonly list = CustomList.create("v", 0, 0, 555, 636, SixSectsLevelRewardItem, 8) as CustomList<number>;
  private type = 0;

  protected override initialize(): void {
    super.initialize();
    this.listBox.addChild(this.list);
  }

  protected override setOpenParam(type: number | null): void {
    this.type = type ?? 0;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "SIX_DAO_REWARD_REPLY", this, this.showRewards);
  }

  override onOpened(): void {
    super.onOpened();
    this.list.datas = [];
    SixSectsCtrl.instance.reqSixdaoReward();
  }

  override close(type?: string): void {
    super.close(type);
    if (this.type > 0) WindowManager.instance.openDialog(SOUL_SKILL, this.type);
  }

  /** What waits to be claimed comes first, what has been claimed last. */
  private showRewards(): void {
    const keysOf = ({ id, task: [needed = 0, level = 0] }: RowOf<"six_karma_award">) => ({
      id,
      taken: Number(SixSectsModel.instance.isLevelRewardGetted(id)),
      missing: Number(SixSectsCtrl.instance.getHunJiNumByLevel(level) < needed),
    });
    this.list.datas = DataCfg.rows("six_karma_award")
      .map(keysOf)
      .sort((a, b) => a.taken - b.taken || a.missing - b.missing || a.id - b.id)
      .map(({ id }) => id);
    this.list.scrollTo(0);
  }
}
