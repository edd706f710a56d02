/*
 * Shows the player's own zone: three heads at the top and one list with three pages below. Opening
 * selects the first page, asks for zones and teams, and draws what the model already holds; the
 * replies draw again through their events. The zones event redraws heads and list, while the teams
 * event and a change of page redraw just the list. Each page has its own row class and row shape,
 * which showList sets together.
 */
import { GlobalData } from "../../base/GlobalData";
import { pownerNumToString } from "../common/numbers";
import { WindowManager } from "../core/WindowManager";
import { BtnGroup } from "../widgets/BtnGroup";
import { GuTongJingCtrl } from "./GuTongJingCtrl";
import { GuTongJingModel } from "./GuTongJingModel";
import { GutongjingBattleAreaRankItem } from "./GutongjingBattleAreaRankItem";
import { GutongjingBattleAreaRankItem2 } from "./GutongjingBattleAreaRankItem2";
import { GutongjingBattleAreaRankItem3 } from "./GutongjingBattleAreaRankItem3";
import type { ZonePlayer } from "./messages";
import { ALL_ZONES } from "./mirror";
import { GutongjingBattleAreaUI } from "./ui/GutongjingBattleAreaUI";
import { isOfOwnServer } from "./viewPlayer";

const TITLES = ["区主", "左使", "右使"];
/**
 * The order follows the buttons given to setBtns, since the selected index picks the row class.
 */
const ROWS = [GutongjingBattleAreaRankItem, GutongjingBattleAreaRankItem2, GutongjingBattleAreaRankItem3] as const;
const [STRONG, LEADERS] = [0, 1];

/** The player's own zone: who leads it, who is strong there, who leads its servers, and who came to the top today. */
export class GutongjingBattleAreaRank extends GutongjingBattleAreaUI {
  private readonly pages = new BtnGroup();

  protected override initialize(): void {
    super.initialize();
    this.pages.setBtns(this.btnStrong, this.btnLeaders, this.btnTops);
    this.list.spaceY = 6;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "GUTONGJING_ZONES", this, this.show);
    this.addAutoListener(GlobalData.dispatcher, "GUTONGJING_TEAM_RES", this, this.showList);
    this.addAutoListener(this.pages, "change", this, this.showList);
    this.addAutoListener(this.allBtn, "click", this, () => WindowManager.instance.open(ALL_ZONES));
  }

  override onOpened(): void {
    super.onOpened();
    // Set before show, because showList reads the index to choose the rows.
    this.pages.selectedIndex = STRONG;
    GuTongJingCtrl.instance.askZones();
    GuTongJingCtrl.instance.ReqPassTeam();
    this.show();
  }

  /**
   * The button group is created by this class, so it is also destroyed here.
   */
  protected override onDestroy(): void {
    this.pages.destroy();
    super.onDestroy();
  }

  /**
   * Stays 0 until the zones have arrived; getCrossName then gives an empty string, and the title
   * remains blank.
   */
  private get ownZone(): number {
    return GuTongJingModel.instance.serverRankInfo?.[0] ?? 0;
  }

  private get players(): readonly ZonePlayer[] {
    return GuTongJingModel.instance.zonePlayers.get(this.ownZone) ?? [];
  }

  private show(): void {
    const name = GuTongJingModel.instance.getCrossName(this.ownZone);
    this.zoneTxt.text = name ? `${name}战区` : "";
    for (const [i, head] of [this.head1, this.head2, this.head3].entries()) {
      // The server's order is the ranking: index 0 takes the first title. A zone with two players
      // hides the third head.
      const player = this.players[i];
      head.visible = player !== undefined;
      if (!player) continue;
      const [full, frame, icon, occ, power, , , svip, vip] = player;
      head.txtTitle.text = TITLES[i] ?? "";
      head.txtName.text = full;
      head.txtPower.text = `战力 ${pownerNumToString(power)}`;
      head.objCurServer.visible = isOfOwnServer(player);
      head.compHead.setHeadIcon(icon, occ);
      head.compHead.setHeadBg(frame);
      head.compHead.setVip(vip, svip);
    }
    this.showList();
  }

  private showList(): void {
    const { ownZone, players } = this;
    const page = this.pages.selectedIndex;
    // Renderer and row shape must change together: the first class expects player, two zone ids
    // and place, the second the same without place, the third name and place.
    this.list.itemRender = ROWS[page] ?? GutongjingBattleAreaRankItem;
    // Both zone ids are the player's own, so the rows' comparison of the two holds when a player
    // is viewed.
    if (page === STRONG) this.list.datas = players.map((player, i) => [player, ownZone, ownZone, i + 1]);
    else if (page === LEADERS) {
      // One player is kept for each value of player[5]. A later entry replaces an earlier one in
      // the Map, so going through the players backwards leaves the one listed first: of places 1
      // and 3 from one server, place 1 stays.
      const leaders = new Map([...players].reverse().map((player) => [player[5], player]));
      this.list.datas = [...leaders.values()].reverse().map((player) => [player, ownZone, ownZone]);
    } else this.list.datas = GuTongJingModel.instance.teamData.map(([name], i) => [name, i + 1]);
    // Covers an empty page as well as one whose reply is still on its way.
    this.noneTxt.visible = this.list.datas.length === 0;
  }
}
