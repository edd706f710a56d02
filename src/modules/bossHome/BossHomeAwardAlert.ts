/*
 * Shows two lists of items: a preview of what the current layer offers and the contents of the
 * spoils bag. The preview is filled once on opening, while the bag list, the empty text and the
 * button with its light are renewed on every BAG_UPDATE. A click on the button asks for the spoils
 * through ShenYuBossCtrl and closes the window at once, without waiting for an answer.
 */
import { GlobalData } from "../../base/GlobalData";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { BagModel } from "../bag/BagModel";
import type { CustomClip } from "../common/CustomClip";
import { creatEff } from "../common/creatEff";
import { formatItemData } from "../common/items";
import { ClasSsceneTempleBossCfg } from "../config/ClasSsceneTempleBossCfg";
import { SceneHomeBossCfg } from "../config/SceneHomeBossCfg";
import { HOLY_DOMAIN } from "../dungeon/bossPlaces";
import { BaseItem } from "../item/BaseItem";
import type { ItemRecord } from "../player/messages";
import { ShenYuBossCtrl } from "../sheng_yu/ShenYuBossCtrl";
import { CustomList } from "../widgets/CustomList";
import { BossHomeAwardAlertUI } from "./ui/BossHomeAwardAlertUI";

const SPOILS = 7;
const LAST_LIGHT = 15;

/** What the player has won from bosses since he came, and what else there is to win in the layer. */
export class BossHomeAwardAlert extends BossHomeAwardAlertUI {
  private readonly preview = CustomList.create("h", 64, 139, 532, 100, BaseItem, 8) as CustomList<ItemRecord>;
  private readonly won = CustomList.create("v", 64, 315, 532, 270, BaseItem, 8, 5) as CustomList<ItemRecord>;
  private light!: CustomClip;

  protected override initialize(): void {
    super.initialize();
    this.won.spaceY = 5;
    this.addChildren(this.preview, this.won);
    this.light = creatEff(this.btn, "btnLight", LAST_LIGHT);
    this.light.pos(-25, -17);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "BAG_UPDATE", this, this.refresh);
    this.addAutoListener(this.btn, "click", this, () => {
      ShenYuBossCtrl.instance.PickTempReward();
      this.close();
    });
  }

  override onOpened(): void {
    super.onOpened();
    const layer = SceneUtil.currSceneLevel;
    this.txt.text = `(${layer}层)`;
    // The holy domain finds its rewards by grade and takes the first boss of it; every other scene
    // is looked up as a home, by its first layer. A layer without a row leaves the preview empty.
    const rewards =
      SceneUtil.currScene === HOLY_DOMAIN
        ? ClasSsceneTempleBossCfg.instance.getBossInfoByGrade(layer)[0]?.rewards
        : SceneHomeBossCfg.instance.getCfgByFirstLayer(layer)?.tempRewards;
    this.preview.datas = formatItemData(rewards ?? []);
    // Needed here too, since BAG_UPDATE reports only later changes.
    this.refresh();
  }

  private refresh(): void {
    const records = BagModel.instance.getItemsByBagId(SPOILS);
    // Without records for this bag the lists and the button stay as they are; an empty array, in
    // contrast, shows the empty text and disables the button.
    if (!records) return;
    this.won.datas = records.map(([id, count]) => [id, count, 0, null]);
    const hasAny = records.length > 0;
    this.emptyTxt.visible = !hasAny;
    this.btn.disabled = !hasAny;
    if (hasAny) this.light.play();
    else this.light.stop();
    this.light.visible = hasAny;
  }
}
