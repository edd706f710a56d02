import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { openLackPropAlert } from "../bag/BagUtil";
import { ruleHelp } from "../common/alerts";
import { numToUpperCase } from "../common/numbers";
import { msToDayHourMin } from "../common/timeFormats";
import { DataCfg } from "../config/DataCfg";
import { showRewards } from "../lilian/showRewards";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import { QingtongTreeCtrl } from "./QingtongTreeCtrl";
import { QingtongTreeModel } from "./QingtongTreeModel";
import { QingTongTreeViewUI } from "./ui/QingTongTreeViewUI";
import { waysOf } from "./waysOf";

const RULE = 901220;
const [LOOKS, LEVELS_EACH] = [5, 2];
const MOST_AT_ONCE = 10;

/** The bronze tree: how far it has grown, and what lets it grow on. */
export class QingTongTreePanel extends QingTongTreeViewUI {
  private growth: ProgressBarCtrl | null = null;

  protected override initialize(): void {
    super.initialize();
    this.growth = ProgressBarCtrl.createProgressBar(this.expBar, this.expBar.width);
    for (const [i, button] of [this.feedBtn1, this.feedBtn2, this.feedBtn3].entries()) {
      button.on("click", this, this.feed, [i + 1]);
    }
    this.helpBtn.on("click", this, () => ruleHelp(RULE));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "QingTongTreeUpdate", this, this.update);
    this.addAutoListener(GlobalData.dispatcher, "BAG_UPDATE", this, this.update);
  }

  override onOpened(): void {
    super.onOpened();
    this.update();
  }

  private update(): void {
    const { level, exp, remainedTime } = QingtongTreeModel.instance;
    const row = DataCfg.getCfgById("tree", level);
    if (!row) return;
    this.treeImg.skin = `qingtongtree/img_tree_${Math.min(LOOKS, Math.ceil(level / LEVELS_EACH))}.png`;
    this.levelTxt.text = `神树·${numToUpperCase(level)}级`;
    this.timeTxt.text = remainedTime > 0 ? `活动剩余 ${msToDayHourMin(remainedTime, 1)}` : "活动已结束";
    const isGrown = row.need === 0;
    this.growth?.setProgress(isGrown ? 1 : exp, isGrown ? 1 : row.need);
    this.expTxt.text = isGrown ? "已长成" : `${exp}/${row.need}`;
    this.nextTxt.text = isGrown ? "神树已长成，硕果累累" : `升至${level + 1}级结出硕果`;
    showRewards(this.rewardBox, DataCfg.getCfgById("tree", level + 1)?.rewards ?? [], 8);
    const items = [this.item1, this.item2, this.item3];
    const gains = [this.gainTxt1, this.gainTxt2, this.gainTxt3];
    for (const [i, [id = 0, , gain = 0]] of waysOf(row).entries()) {
      const [item, text] = [items[i], gains[i]];
      if (item) item.dataSource = [id, BagModel.instance.getItemCountById(id), 0, null];
      if (text) text.text = `每份经验+${gain * row.pow}`;
    }
  }

  /** Ten at once, or what the player has. */
  private feed(way: number): void {
    const row = DataCfg.getCfgById("tree", QingtongTreeModel.instance.level);
    const [id = 0] = (row && waysOf(row)[way - 1]) || [];
    const count = Math.min(MOST_AT_ONCE, BagModel.instance.getItemCountById(id));
    if (count > 0) QingtongTreeCtrl.instance.feed(way, count);
    else openLackPropAlert(id, 1);
  }
}
