/*
 * Shows the boss's leading fighter, the player's summed attack bonus and a sample reward. On
 * opening all three are drawn from DungeonModel and the config; later, events redraw the bonus and
 * the leader, but not the reward. The arrows only fold the part about damage and don't touch the
 * data.
 */
import { GlobalData } from "../../base/GlobalData";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { bigNumToString } from "../common/numbers";
import { SceneMultiBossCfg } from "../config/bossTables";
import { WindowManager } from "../core/WindowManager";
import { DungeonModel } from "../dungeon/DungeonModel";
import { BaseItem } from "../item/BaseItem";
import { ZDshijiezongziViewUI } from "./ui/ZDshijiezongziViewUI";

const FIELD_BOSSES = 4;
const INSPIRE = 51;
const SLOT = 0.84;

/** A boss that everybody fights together: who does most, what there is to win, and how to do more. */
export class ZDShijieZongziView extends ZDshijiezongziViewUI {
  private item: BaseItem | null = null;

  protected override initialize(): void {
    super.initialize();
    this.icon.showVip(false);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(this.inspireBtn, "click", this, () => WindowManager.instance.open(INSPIRE));
    this.addAutoListener(dispatcher, "DUNGEON_INSPIRE_UPDATE", this, this.showInspiration);
    this.addAutoListener(dispatcher, "DUNGEON_BOSS_RANKS_UPDATE", this, this.showFirst);
    // Both arrows share one method, which goes by what is visible and not by which arrow was
    // tapped.
    for (const arrow of [this.leftBTN, this.rightBTN]) this.addAutoListener(arrow, "click", this, this.fold);
  }

  override onOpened(): void {
    super.onOpened();
    // Written first because showInspiration leaves the text alone when there are no inspirations.
    this.damagePerTxt.text = "攻击+0%";
    this.showInspiration();
    this.showFirst();
    this.showReward();
  }

  private fold(): void {
    const isShown = !this.HURT_INFO_NODE.visible;
    this.HURT_INFO_NODE.visible = this.leftBTN.visible = isShown;
    this.rightBTN.visible = !isShown;
  }

  private showInspiration(): void {
    const { inspires } = DungeonModel.instance;
    if (inspires.length === 0) return;
    // The third field of each entry is a share: 0.1 and 0.2 add up to "攻击+30%". Rounding removes
    // the rest that adding fractions leaves.
    const share = inspires.reduce((sum, [, , more]) => sum + more, 0);
    this.damagePerTxt.text = `攻击+${Math.round(share * 100)}%`;
  }

  private showFirst(): void {
    const [first] = DungeonModel.instance.ranking.ranksNew;
    // An empty ranking hides the whole node, so no former leader stays in view.
    this.shanghaidiyiNode.visible = first !== undefined;
    if (!first) return;
    const [, name, damage, icon, occ, frame] = first;
    this.icon.setHeadIcon(icon, occ);
    this.icon.setHeadBg(frame);
    this.HURT_INFO_NAME.text = name;
    this.HURT_INFO_VALUE.text = `伤害 ${bigNumToString(damage)}`;
    this.HURT_INFO_ZONGMEN.text = `共${DungeonModel.instance.ranking.ranksNew.length}人参战`;
  }

  private showReward(): void {
    const isField = SceneUtil.currScene === FIELD_BOSSES;
    // Only FIELD_BOSSES has a reward to show; elsewhere the id falls back to 0.
    const row = isField ? SceneMultiBossCfg.instance.getCfgByLv(SceneUtil.currSceneLevel) : null;
    const [id = 0, count = 0] = row?.shownReward ?? [];
    // A slot made earlier is hidden when there is no reward now.
    if (this.item) this.item.visible = id > 0;
    if (!id) return;
    // Made at the first reward and used again afterwards, so rewardBox never gets a second slot
    // from here.
    this.item ??= this.newSlot();
    this.item.dataSource = [id, count, 0, null];
  }

  private newSlot(): BaseItem {
    const slot = this.rewardBox.addChild(BaseItem.create());
    slot.scale(SLOT, SLOT);
    slot.nameVisible = false;
    return slot;
  }
}
