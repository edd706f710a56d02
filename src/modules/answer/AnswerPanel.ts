/*
 * Shows the quiz's rewards and rules and leads the player into its hall. Rewards are built anew at
 * each opening, while the button decides at the tap between entering, looking for a guild and a
 * notice that it is too early or too late.
 */
import { ruleHelp } from "../common/alerts";
import { centerChainArr } from "../common/arrange";
import { formatItemData } from "../common/items";
import { ActivityAllCfg } from "../config/ActivityAllCfg";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { DungeonModel } from "../dungeon/DungeonModel";
import { BaseItem } from "../item/BaseItem";
import { jiazuFacts } from "../jiazu/facts";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { QUIZ, QUIZ_MAP, QUIZ_SCENE } from "./AnswerCtrl";
import { AnswerViewUI } from "./ui/AnswerViewUI";

const OPEN = 2;
const FIND_GUILD = 2432;
const GAP = 30;

/** When the quiz is held, what it brings, and the way there. */
export class AnswerPanel extends AnswerViewUI {
  protected override initialize(): void {
    super.initialize();
    this.helpBtn.on("click", this, () => ruleHelp(ActivityAllCfg.instance.getCfgById(QUIZ)?.ruleId ?? 0));
    this.goBtn.on("click", this, this.enter);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoRegisteRedPoint(this.goRp, ["answerRP"]);
  }

  override onOpened(): void {
    super.onOpened();
    // Without this, opening the panel again would add a second set of slots.
    this.m_spAward.destroyChildren();
    const slots = formatItemData(ActivityAllCfg.instance.getCfgById(QUIZ)?.awards ?? []).map((item) => {
      const slot = this.m_spAward.addChild(BaseItem.create());
      slot.data = item;
      return slot;
    });
    // Spacing is worked out over all slots together, so it waits until the last one exists.
    centerChainArr(this.m_spAward.width, slots, GAP);
  }

  private enter(): void {
    // An open quiz without a guild leads to the guild window, and a known state other than open
    // gives the notice, guild or not. If the state is unknown, the request to enter is sent all
    // the same.
    const state = DungeonModel.instance.getCopySceneStateByType(QUIZ_SCENE)?.[2];
    if (state === OPEN && jiazuFacts.guildId() === "") WindowManager.instance.open(FIND_GUILD);
    else if (state !== undefined && state !== OPEN) {
      SystemNoticeManager.instance.addNotice("未在活动开启时间，请耐心等待", true);
    } else void DungeonCtrl.instance.reqEnterScene(QUIZ_MAP);
  }
}
