/*
 * Lets the player spend tickets on attacking the guard, and shows its life, the boxes and the time
 * until the next ticket. JIUMENDUOBAO_INFO draws the whole page, while the events for attacks,
 * help and the bag draw just their own part. A started or claimed box and a ticket that falls due
 * make the page ask for the info again, which leads back to the full draw.
 */
import { GlobalData } from "../../base/GlobalData";
import { Tween } from "../../engine/time/Tween";
import { openLackPropAlert } from "../bag/BagUtil";
import { creatEff } from "../common/creatEff";
import { formatItemData } from "../common/items";
import { bigNumToString } from "../common/numbers";
import { timeStampToMMSS } from "../common/timeFormats";
import { openAlert } from "../commonAlert/openAlert";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { WindowManager } from "../core/WindowManager";
import { showBoss } from "../lilian/showBoss";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { AvatarClip } from "../widgets/AvatarClip";
import { MOST_TICKETS } from "./demons";
import { JiuMenZhenYaoCtrl } from "./JiuMenZhenYaoCtrl";
import { JiuMenZhenYaoModel } from "./JiuMenZhenYaoModel";
import { showTicket } from "./showTicket";
import { JiuMenDuoBaoViewUI } from "./ui/JiuMenDuoBaoViewUI";

const [FULL, SECOND, LAST_FLASH] = [455, 1000, 9];
const [SPEED_UP, RANKS] = [2413, 901943];
const PREVIEW = 551;
const [BRIGHT, BRIGHT_MS] = [0.5, 120];

/** What guards the treasures, and the boxes that the player has taken from it. */
export class JiuMenDuoBaoPanel extends JiuMenDuoBaoViewUI {
  private readonly guard = AvatarClip.create(1024, 1024, 1024);
  /**
   * Brightens the guard to 0.5 in 120 ms and goes back in as long again. One tween is kept and
   * started at each attack.
   */
  private readonly guardFlash = new Tween(this.guard.avatar as { colorOffset: number })
    .to({ colorOffset: BRIGHT }, BRIGHT_MS)
    .yoyo()
    .repeat(1);

  private get model(): JiuMenZhenYaoModel {
    return JiuMenZhenYaoModel.instance;
  }

  protected override initialize(): void {
    super.initialize();
    this.conAvatar.addChild(this.guard);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    const { instance: windows } = WindowManager;
    const { instance: ctrl } = JiuMenZhenYaoCtrl;
    this.addAutoListener(dispatcher, "JIUMENDUOBAO_INFO", this, this.refresh);
    this.addAutoListener(dispatcher, "JIUMENDUOBAO_ATT_REP", this, this.updateLife);
    this.addAutoListener(dispatcher, "JIUMENDUOBAO_Assist_REP", this, this.updateSlots);
    // These two events draw nothing themselves; the page changes when the info they ask for
    // arrives.
    for (const change of ["JIUMENDUOBAO_START_BOX_TIME", "JIUMENDUOBAO_LINGQU_REP"] as const) {
      this.addAutoListener(dispatcher, change, this, () => ctrl.c2sJiuMenDuoBaoInfo());
    }
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.updateTickets);
    this.addAutoListener(this.killBtn, "click", this, this.kill);
    this.addAutoListener(this.AWARD_ICON, "click", this, this.preview);
    this.addAutoListener(this.XIEZHU_BTN, "click", this, () => windows.openDialog(SPEED_UP));
    this.addAutoListener(this.PAIHANGBANG_BTN, "click", this, () => windows.openPanel(RANKS));
    this.addAutoRegisteRedPoint(this.redXIezhu, ["jiumenDuobaoAssistRp"]);
  }

  protected override removeListeners(): void {
    // The timer is started by updateTickets and not as a listener, so it has to be stopped here,
    // or it would go on ticking and could still send requests.
    this.clearTimer(this, this.tick);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    // refresh closes the page when there is no guard. Before the first info there is none yet, so
    // calling it unchecked would shut the page at once.
    if (this.model.guard) this.refresh();
    JiuMenZhenYaoCtrl.instance.c2sJiuMenDuoBaoInfo();
    JiuMenZhenYaoCtrl.instance.c2sNinedoorBoxListReq();
  }

  private refresh(): void {
    const row = this.model.guard;
    // By now the info has arrived, so a missing guard means there is nothing to attack and the
    // page closes.
    if (!row) {
      this.close();
      return;
    }
    showBoss(this.guard, row[2]);
    this.NAME_TXT.text = MonsterResCfg.instance.getCfgById(row[2])?.name ?? "";
    this.updateLife();
    this.updateTickets();
    this.updateSlots();
  }

  private updateLife(): void {
    const { boxMonsterHp: life, guard } = this.model;
    // Without a guard the divisor is 1. A life of 500 out of 2000 gives a width of 455 * 500 /
    // 2000 = 113.75; the width never falls below 1, so at 0 the bar is hidden instead.
    const most = guard?.[3] ?? 1;
    this.HP_IMG.width = Math.max(1, (FULL * life) / most);
    this.HP_IMG.visible = life > 0;
    this.HP_TXT.text = `${bigNumToString(life)}/${bigNumToString(most)}`;
  }

  private updateSlots(): void {
    // The page has four slots whatever the length of boxList; a slot past its end is given
    // undefined.
    for (const [i, slot] of [this.BOX1, this.BOX2, this.BOX3, this.BOX4].entries()) slot.show(i, this.model.boxList[i]);
  }

  private updateTickets(): void {
    const [id, held] = this.model.getFengYaoItemInfo(2);
    this.ATTACK_NUM.text = `${held}/${MOST_TICKETS}`;
    showTicket(this.ICON, id);
    this.killRP.visible = this.model.canKill();
    this.timeTex.visible = held < MOST_TICKETS;
    // This runs at each change of the bag, so the old timer goes first. With all tickets held it
    // stays off; otherwise tick is also called directly, so that the text doesn't wait a second.
    this.clearTimer(this, this.tick);
    if (held >= MOST_TICKETS) return;
    this.timerLoop(SECOND, this, this.tick);
    this.tick();
  }

  /** A ticket comes by itself now and then. */
  private tick(): void {
    const { rewardTm } = this.model;
    this.timeTex.text = rewardTm > 0 ? `${timeStampToMMSS(rewardTm)}后+1` : "";
    // A time of 0 leaves the text empty and the timer running, and a time still ahead just updates
    // the text. Once it is reached, the timer stops before the request, so one request goes out
    // instead of one a second; the refresh that follows starts it again if tickets are still
    // lacking.
    if (rewardTm === 0 || rewardTm > GlobalData.serverTime) return;
    this.clearTimer(this, this.tick);
    JiuMenZhenYaoCtrl.instance.c2sJiuMenDuoBaoInfo();
  }

  private kill(): void {
    const [id, held] = this.model.getFengYaoItemInfo(2);
    // Without a ticket nothing is sent: the player gets a notice and the window for the lacking
    // item.
    if (held < 1) {
      SystemNoticeManager.instance.addNotice("道具不足", true);
      openLackPropAlert(id, 1);
      return;
    }
    // Both flashes start without waiting for the server. The life bar moves later, when
    // JIUMENDUOBAO_ATT_REP comes in.
    const flash = creatEff(this, "NineGatesSeizeTreasuresLight", LAST_FLASH, 0, false);
    flash.pos(160, 330);
    flash.autoRemove = true;
    flash.play();
    this.guardFlash.start();
    JiuMenZhenYaoCtrl.instance.c2sNinedoorBoxAtkReq();
  }

  private preview(): void {
    // Without a guard or awards the list is empty, and no window opens.
    const items = formatItemData(this.model.guard?.openAward ?? []);
    if (items.length > 0) openAlert(PREVIEW, [items, "获得预览"]);
  }
}
