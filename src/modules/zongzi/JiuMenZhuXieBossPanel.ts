/*
 * Shows the bosses of a timed realm, their rewards, the tries left and a clock to the next opening
 * or closing, and lets the player in while it is open. The first boss of the list stands in front
 * and feeds the rewards and the switches, and the next two stand behind it. Tries are redrawn by
 * events, whereas the clock reads the dungeon model once a second from opening until the listeners
 * are removed.
 */
import { GlobalData } from "../../base/GlobalData";
import { ruleHelp } from "../common/alerts";
import { getColorByQuality } from "../common/colours";
import { formatItemData } from "../common/items";
import { timeStampToHHMMSS } from "../common/timeFormats";
import { DataCfg } from "../config/DataCfg";
import { SceneCopyCloudlandCfg } from "../config/SceneCopyCloudlandCfg";
import { WindowManager } from "../core/WindowManager";
import { CLOUD_DREAM, CLOUD_DREAM_MAP } from "../dungeon/bossPlaces";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { DungeonModel } from "../dungeon/DungeonModel";
import { BaseItem } from "../item/BaseItem";
import { showBoss } from "../lilian/showBoss";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { vipFacts } from "../vip/facts";
import { AvatarClip } from "../widgets/AvatarClip";
import { CustomList } from "../widgets/CustomList";
import { YunMengMiJingCtrl } from "../yunmeng/YunMengMiJingCtrl";
import { YunMengMiJingModel } from "../yunmeng/YunMengMiJingModel";
import { BossStage } from "./BossStage";
import { BossSwitches } from "./BossSwitches";
import { ButtonLight } from "./ButtonLight";
import { FIELD_PAGES, linkPages } from "./linkPages";
import { previewBoss } from "./previewBoss";
import { JiuMenZhuXieBossViewUI } from "./ui/JiuMenZhuXieBossViewUI";

const [MORE_TIMES, SOLD_HERE, RULE] = [70, 59, 901224];
const SECOND = 1000;
/**
 * The quality whose colour marks a count of no tries.
 */
const USED_UP = 5;
/**
 * Scale of the two models at the sides, so that they look further away.
 */
const BEHIND = 0.72;
/**
 * The one scene state in which the player may enter and the clock counts to the end.
 */
const OPEN = 2;
/**
 * What the formatted clock is compared with to tell that no time is left.
 */
const OVER = "00:00:00";

/**
 * Turns the player's era level into the level of this map, both for choosing the bosses and for
 * entering.
 */
const levelOfEra = (): number =>
  SceneCopyCloudlandCfg.instance.getLevelByEra(CLOUD_DREAM_MAP, PlayerModel.instance.eraLevel);

/** The way into the cloud-dream realm, which opens and closes. */
export class JiuMenZhuXieBossPanel extends JiuMenZhuXieBossViewUI {
  private readonly _list = CustomList.create<CustomList<ItemRecord>>("v", 92, 768, 620, 210, BaseItem, 10, 5);
  /**
   * Read once, when the panel is built, with the era level of that moment. An unknown level gives
   * an empty list.
   */
  private readonly _bossOCCList = SceneCopyCloudlandCfg.instance.getOccBy(CLOUD_DREAM_MAP, levelOfEra()) ?? [];
  /**
   * The list's first boss is the one that is followed or fought; an empty list gives 0, on which
   * the switches do nothing.
   */
  private readonly switches = new BossSwitches(this, () => this._bossOCCList[0] ?? 0);
  /**
   * There must be one for each side holder, as they are paired by index.
   */
  private readonly followers = [AvatarClip.create(), AvatarClip.create()];
  private stage: BossStage | null = null;
  private _tenBtnBtnClip: ButtonLight | null = null;

  protected override initialize(): void {
    super.initialize();
    for (const [i, holder] of [this.leftAvatar, this.rightAvatar].entries()) {
      const follower = this.followers[i];
      if (follower) holder.addChild(follower);
      holder.scale(BEHIND, BEHIND);
    }
    this.stage = new BossStage(this, this.conAvatar);
    this.addChild(this._list);
    this._tenBtnBtnClip = new ButtonLight(this.joinBtn);
    const style = { color: "#b8bfc9", font: "SimHei", fontSize: 24, align: "left" };
    Object.assign(this.txtHtmlCondition.style, style);
    const dots = [this.singleBossDot, this.multiBossDot, this.yunMengBossDot];
    linkPages(FIELD_PAGES, 2, [this.singleBoss, this.multiBoss, this.yunMengBoss], dots);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.switches.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "YUNMENGMIJING_UPDATE", this, this.showDrawNum);
    this.addAutoListener(GlobalData.dispatcher, "UPDATE_PRIVILEGE", this, this.showDrawNum);
    this.addAutoListener(this.joinBtn, "click", this, this.joinBtnHandler);
    this.addAutoListener(this.addBtn, "click", this, () => WindowManager.instance.openDialog(SOLD_HERE, MORE_TIMES));
    this.addAutoListener(this.helpBtn, "click", this, () => ruleHelp(RULE));
    this.addAutoListener(this.yulanBtn, "click", this, () =>
      previewBoss(this.rewards, "秘境首领掉落以下奖励", "秘境开启期间，击败首领消耗1次奖励次数"),
    );
  }

  protected override removeListeners(): void {
    // The loop is begun in onOpened, not in addListeners, but it has to end here with the other
    // subscriptions.
    this.clearTimer(this, this.loopHandler);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    const [first = 0, ...others] = this._bossOCCList;
    this._list.datas = formatItemData(this.rewards);
    this.txtHtmlCondition.innerHTML = `${DataCfg.getCfgById("scene", CLOUD_DREAM_MAP)?.name ?? ""}限时开启，秘境首领掉落：`;
    this.stage?.selectShowModel(first);
    // With fewer than three bosses the empty places are given id 0.
    for (const [i, clip] of this.followers.entries()) showBoss(clip, others[i] ?? 0);
    this.switches.show();
    this.showDrawNum();
    this.timerLoop(SECOND, this, this.loopHandler);
    // The loop first fires after a second, so the clock is drawn once by hand.
    this.loopHandler();
    YunMengMiJingCtrl.instance.GetCloudland();
  }

  /**
   * The rewards of the first boss stand for the whole realm, in the list as well as in the
   * preview.
   */
  private get rewards(): readonly (readonly [itemId: number, count: number])[] {
    return SceneCopyCloudlandCfg.instance.GetCfgByOcc(this._bossOCCList[0] ?? 0)?.rewards ?? [];
  }

  private showDrawNum(): void {
    const { remainTimes, totalCiShu } = YunMengMiJingModel.instance;
    this.timesTxt.text = `${remainTimes}/${totalCiShu}`;
    this.timesTxt.color = remainTimes > 0 ? "#ffffff" : getColorByQuality(USED_UP);
    // Gives both whether the tip about buying more tries is shown and its words.
    const [isShown, text] = vipFacts.checkCanBuyTime(MORE_TIMES, CLOUD_DREAM_MAP);
    this.goTipTime.visible = isShown;
    this.txtTipTIme.text = text;
    // The light follows the realm's own state from its model, not the number of tries shown above.
    this._tenBtnBtnClip?.show(YunMengMiJingModel.instance.getState());
  }

  /** Counts to the next opening in red, to the end in green. */
  private loopHandler(): void {
    // The third entry is the state and the fourth the moment counted to. Without a record both are
    // 0 and the clock stays hidden.
    const [, , state = 0, next = 0] = DungeonModel.instance.getCopySceneStateByType(CLOUD_DREAM) ?? [];
    const isOpen = state === OPEN;
    const left = timeStampToHHMMSS(next);
    // While open the clock is always shown. In states 1 and 3 it shows only while time is left:
    // state 1 with 00:10:00 gives a red clock to the opening, and at 00:00:00 it disappears.
    this.m_sj_bg1.visible = isOpen || ((state === 1 || state === 3) && left !== OVER);
    this.m_sj_img1.skin = `common/icon_zongzi_shijian${isOpen ? "green" : "red"}.png`;
    this.m_sj1.text = `${left}${isOpen ? "关闭" : "开启"}`;
    this.m_sj1.color = isOpen ? "#2be45e" : "#ef432c";
  }

  private joinBtnHandler(): void {
    // Reads the state anew at the tap. A missing record differs from OPEN too, so the player gets
    // the notice and stays here.
    if (DungeonModel.instance.getCopySceneStateByType(CLOUD_DREAM)?.[2] !== OPEN) {
      SystemNoticeManager.instance.addNotice("当前活动暂未开启。", true);
      return;
    }
    // The level is put into the model before the scene is requested, and both take the current era
    // level.
    DungeonModel.instance.reqZhuXieMapLevel = levelOfEra();
    void DungeonCtrl.instance.reqEnterScene(CLOUD_DREAM_MAP, levelOfEra());
  }
}
