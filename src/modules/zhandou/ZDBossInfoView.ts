import { GlobalData } from "../../base/GlobalData";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { bossesHere } from "../bossDungeon/bossesHere";
import { allBossMaps } from "../bossMaps/allBossMaps";
import { isListed, openBossList } from "./bossList";
import { FoldingList } from "./FoldingList";
import { ZDBossInfoItem } from "./ZDBossInfoItem";

const [ROW, MOST] = [34, 4];

/** The bosses of the scene. */
export class ZDBossInfoView extends FoldingList<number> {
  protected override readonly row = ZDBossInfoItem;

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "DUNGEON_BOSS_UPDATE", this, this.refresh);
    this.addAutoListener(this.btn1, "click", this, openBossList);
  }

  override onOpened(): void {
    super.onOpened();
    this.left = 312;
    this.bottom = 239;
    this.decTex.text = "首领列表";
    this.btn1.visible = isListed(SceneUtil.currScene);
    this.refresh();
  }

  /** The rows follow their bosses themselves: only others need a new list. */
  private refresh(): void {
    const ids = [...bossesHere(), ...allBossMaps.flatMap((maps) => maps.placesHere())];
    if (String(ids) !== String(this.list.datas)) this.list.datas = ids;
    // The dark ground ends with the last row.
    this.bgImg.height = Math.min(ROW * MOST, ROW * ids.length);
  }
}
