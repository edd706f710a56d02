/*
 * Draws the talent tree of one group of the spirit companion and passes raises and resets on to
 * PsychicCtrl. Opening first collects the top level of each slot and only then draws, because the
 * keys of that map are the list of slots the tree gets. From then on the replies on the dispatcher
 * cause the redraw, so a request for a raise or a reset changes nothing here by itself.
 */
import type { RowOf } from "../../../../content/table";
import { GlobalData } from "../../../base/GlobalData";
import { alert, ruleHelp } from "../../common/alerts";
import { type TalentOwner, talentPlaces } from "../../companion/talentPlaces";
import { DataCfg } from "../../config/DataCfg";
import { talentTip } from "../../growthDialogs/liveTips";
import { SystemNoticeManager } from "../../notice/SystemNoticeManager";
import type { TalentsReset } from "../messages";
import { PsychicCtrl } from "../PsychicCtrl";
import { PsychicModel } from "../PsychicModel";
import { PsychicTalentUI } from "../ui/PsychicTalentUI";

const RULES = 20066;
const LABELS = ["通灵天赋点:", "防御天赋点:", "辅助天赋点:"];

/** The talents of the spirit companion as a tree. */
export class PsychicTalentPanel extends PsychicTalentUI {
  private readonly group = 1;
  /** How many levels each slot has. */
  private readonly tops = new Map<number, number>();

  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    this.bg.skin = `partner_talent/bg_tianfu_${this.group}.png`;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "PSYCHIC_INFO", this, this.updateViewData);
    this.addAutoListener(dispatcher, "PSYCHIC_TALNET_REPLY", this, this.talentsReset);
    this.addAutoListener(dispatcher, "PSYCHIC_TALNET_UP_REPLY", this, this.updateViewData);
    this.addAutoListener(this.btnRefresh, "click", this, this.resetTalentHandler);
    this.addAutoListener(this.btnDetail, "click", this, () => ruleHelp(RULES));
  }

  override onOpened(): void {
    super.onOpened();
    for (const { slotId, groupType, level } of DataCfg.rows("psychic_talent")) {
      // The larger level wins, so rows may come in any order: levels 1 and 2 of slot 1 leave 2.
      if (groupType === this.group) this.tops.set(slotId, Math.max(level, this.tops.get(slotId) ?? 0));
    }
    this.updateViewData();
  }

  private get owner(): TalentOwner<RowOf<"psychic_talent">> {
    const model = PsychicModel.instance;
    return {
      rowOf: (slotId, level) => DataCfg.getCfgByKeys("psychic_talent", slotId, level),
      topOf: (slotId) => this.tops.get(slotId) ?? 0,
      levelOf: (slotId) => model.getTalentInfoBySlotId(slotId)?.level ?? 0,
      obstacleOf: (slotId) => model.checkCanUpTalent(slotId),
      raise: (slotId) => PsychicCtrl.instance.c2sUpPsychicTalent(slotId),
    };
  }

  private updateViewData(): void {
    const model = PsychicModel.instance;
    // The panel can open before the model has data; PSYCHIC_INFO then brings the first drawing.
    if (!model.hasData) return;
    this.tree.showTalents(talentPlaces(this.owner, [...this.tops.keys()]));
    talentTip.refresh();
    // Groups count from 1 and labels from 0, so group 1 takes the first label.
    this.pointTxt.text = `${LABELS[this.group - 1]}${model.getTalentPoint()}`;
  }

  /**
   * The notice appears for a reset of any group, the redraw only for this one.
   */
  private talentsReset(_code: TalentsReset[0], group: number): void {
    SystemNoticeManager.instance.addNotice("重置成功");
    if (group === this.group) this.updateViewData();
  }

  /**
   * The tap sends nothing; the request waits in the callback given to alert. The 200 is plain text
   * here and isn't part of the request.
   */
  private resetTalentHandler(): void {
    alert("提示", "是否花费200绑定元宝重置该天赋技能?", [() => PsychicCtrl.instance.c2sResetPsychicTalent(this.group)]);
  }
}
