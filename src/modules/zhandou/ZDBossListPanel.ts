/*
 * Fills a list with one ZDBossListItem for each boss id given on opening. The scene type that
 * comes with the ids decides whether they are used, replaced or dropped.
 */
import { BossHomeModel } from "../bossHome/BossHomeModel";
import { GUIDED_HOME } from "../dungeon/bossPlaces";
import { CustomList } from "../widgets/CustomList";
import { YunMengMiJingModel } from "../yunmeng/YunMengMiJingModel";
import { isListed } from "./bossList";
import { ZDBossListViewUI } from "./ui/ZDBossListViewUI";
import { ZDBossListItem } from "./ZDBossListItem";

/** All bosses of a scene, large enough to choose one by its face. */
export class ZDBossListPanel extends ZDBossListViewUI {
  private readonly list = CustomList.create("v", 0, 0, 569, 742, ZDBossListItem, 10) as CustomList<number>;

  protected override initialize(): void {
    super.initialize();
    this.listBox.addChild(this.list);
  }

  override onClosed(type?: string): void {
    // Emptied in place, so whoever holds the same array sees it empty too.
    YunMengMiJingModel.instance.getAllBossJudgeAward.length = 0;
    super.onClosed(type);
  }

  protected override setOpenParam(param: readonly [sceneType: number, ids: readonly number[]] | null): void {
    const [sceneType, ids] = param ?? [0, []];
    // A scene type that isn't listed empties the list, whatever ids came along. For GUIDED_HOME
    // the ids come from BossHomeModel and those passed in are ignored.
    if (!isListed(sceneType)) this.list.datas = [];
    else this.list.datas = sceneType === GUIDED_HOME ? BossHomeModel.instance.getFakeBossIds() : ids;
  }
}
