import { BossHomeModel } from "../bossHome/BossHomeModel";
import { CustomList } from "../widgets/CustomList";
import { YunMengMiJingModel } from "../yunmeng/YunMengMiJingModel";
import { ZDBossListViewUI } from "./ui/ZDBossListViewUI";
import { ZDBossListItem } from "./ZDBossListItem";

const GUIDED_HOME = 44;
/** Other scenes have no such list. */
const LISTED = [12, 21, 31, GUIDED_HOME];

/** All bosses of a scene, large enough to choose one by its face. */
export class ZDBossListPanel extends ZDBossListViewUI {
  private readonly list = CustomList.create("v", 0, 0, 569, 742, ZDBossListItem, 10) as CustomList<number>;

  protected override initialize(): void {
    super.initialize();
    this.listBox.addChild(this.list);
  }

  override onClosed(type?: string): void {
    YunMengMiJingModel.instance.getAllBossJudgeAward.length = 0;
    super.onClosed(type);
  }

  protected override setOpenParam(param: readonly [sceneType: number, ids: readonly number[]] | null): void {
    const [sceneType, ids] = param ?? [0, []];
    if (!LISTED.includes(sceneType)) this.list.datas = [];
    else this.list.datas = sceneType === GUIDED_HOME ? BossHomeModel.instance.getFakeBossIds() : ids;
  }
}
