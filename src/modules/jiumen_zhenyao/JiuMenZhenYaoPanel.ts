/*
 * Shows the called demons, the first of the demon ranking and the number of demon tickets held. It
 * draws from the model as soon as it opens and then asks the server for fresh data, whose arrival
 * is announced by events that lead back to the same update methods. The ticket id found while
 * drawing is kept for the quick-buy button.
 */
import { GlobalData } from "../../base/GlobalData";
import { bigNumToString } from "../common/numbers";
import { WindowManager } from "../core/WindowManager";
import { PlayerRankingCtrl } from "../rankingList/PlayerRankingCtrl";
import { PlayerRankingModel } from "../rankingList/PlayerRankingModel";
import { DEMON_RANK } from "./demons";
import { JiuMenZhenYaoCtrl } from "./JiuMenZhenYaoCtrl";
import { JiuMenZhenYaoItem } from "./JiuMenZhenYaoItem";
import { JiuMenZhenYaoModel } from "./JiuMenZhenYaoModel";
import type { Demon } from "./messages";
import { showTicket } from "./showTicket";
import { JiuMenZhenYaoViewUI } from "./ui/JiuMenZhenYaoViewUI";

const [RANKS, QUICK_BUY, THIS_SERVER] = [2416, 106, 0];
/**
 * The string id is what makes the row treat this as a demon still to be called. The owner field
 * then serves as the title, kind 1 supplies the head icon, and life 100 fills the bar.
 */
const NONE_YET: Demon = ["--", 0, "我的召唤", 20, 1, 100];

/** The demons that the player and others have called. */
export class JiuMenZhenYaoPanel extends JiuMenZhenYaoViewUI {
  /**
   * Set by updateTicket and read when ADD_BTN is clicked, so the dialog gets the id that is on
   * show.
   */
  private ticketId = 0;

  protected override initialize(): void {
    super.initialize();
    this.list.itemRender = JiuMenZhenYaoItem;
    this.list.spaceY = 8;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    const { instance: windows } = WindowManager;
    this.addAutoListener(dispatcher, "JIUMENZHENYAO_INFO", this, this.refresh);
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.updateTicket);
    this.addAutoListener(dispatcher, "RANK_UPDATE", this, this.updateFirst);
    this.addAutoListener(this.PAIHANGBANG_BTN, "click", this, () => windows.openPanel(RANKS));
    this.addAutoListener(this.ADD_BTN, "click", this, () => windows.openDialog(QUICK_BUY, [this.ticketId, 1, false]));
  }

  override onOpened(): void {
    super.onOpened();
    // Draws what the model already holds, so the list need not stay empty until the reply comes.
    this.refresh();
    PlayerRankingCtrl.instance.getRank(DEMON_RANK, THIS_SERVER);
    JiuMenZhenYaoCtrl.instance.c2sNinedoorKillListReq();
  }

  /** Who is weakest comes first, but the place for the own one before all. */
  private refresh(): void {
    const { selfKill, killList } = JiuMenZhenYaoModel.instance;
    // The spread makes a new array, so the sort leaves the model's killList in its order. An own
    // demon is sorted in with the rest: lives of 100, 0 and 40 come out as 0, 40 and 100.
    const all = [...(selfKill ? [selfKill] : []), ...killList].sort((a, b) => a[5] - b[5]);
    this.updateFirst();
    this.updateTicket();
    this.list.datas = selfKill ? all : [NONE_YET, ...all];
  }

  private updateFirst(): void {
    const first = PlayerRankingModel.instance.getRankFirstByType(DEMON_RANK, THIS_SERVER);
    // With nobody in the ranking the head is hidden and the fields below keep their old values.
    this.goHead.visible = first !== undefined;
    if (!first) return;
    const [, occ, name, svip, , score, vip, , head] = first;
    this.NAME_TXT.text = name;
    this.compHead.setHeadIcon(head, occ);
    this.compHead.setVip(vip, svip);
    this.JIFEN.text = bigNumToString(score);
  }

  private updateTicket(): void {
    const [id, held] = JiuMenZhenYaoModel.instance.getFengYaoItemInfo(1);
    this.ticketId = id;
    this.VALUE.text = `${held}`;
    this.ADD_BTN.visible = false;
    showTicket(this.iconTicket, id);
  }
}
