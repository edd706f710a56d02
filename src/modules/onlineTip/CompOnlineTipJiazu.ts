/*
 * Shows an invitation to join a guild for six seconds, sharing its place with the other field
 * cards. Opening announces the card "guild" and closing withdraws it; in between, each
 * FIELD_CARDS_CHANGE decides whether it is seen.
 */
import { GlobalData } from "../../base/GlobalData";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { isFrontCard, setFieldCard } from "../core/fieldCards";
import { WindowManager } from "../core/WindowManager";
import { jiazuFacts } from "../jiazu/facts";
import { GUILD_LIST } from "./onlineTips";
import { CompOnlineTipJiazuUI } from "./ui/CompOnlineTipJiazuUI";

const MAIN_UI = 3;
const ABOVE_OTHER_TIPS = 11;
const SHOWN_MS = 6000;
const GUILD = 456;

/** Invites who has no guild to look for one. */
export class CompOnlineTipJiazu extends CompOnlineTipJiazuUI {
  protected override initialize(): void {
    super.initialize();
    this.layer = MAIN_UI;
    this.zOrder = ABOVE_OTHER_TIPS;
    this.btnClose.on("click", this, this.close);
    this.btnJoin.on("click", this, this.join);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "FIELD_CARDS_CHANGE", this, this.giveWay);
  }

  override onOpened(): void {
    super.onOpened();
    // Announced first, so that giveWay judges with this card counted.
    setFieldCard("guild", true);
    this.giveWay();
    this.rise({ bottom: 100 }, { bottom: 400 }, 150);
    // giveWay only hides the card and leaves this timer alone, so a card that had to give way
    // still closes on time.
    this.timerOnce(SHOWN_MS, this, this.close);
  }

  protected override onCloseed(): void {
    this.clearTimer(this, this.close);
    super.onCloseed();
    // Runs on closing by button and by timer alike; a card left announced could keep others from
    // the front.
    setFieldCard("guild", false);
  }

  private giveWay(): void {
    this.visible = isFrontCard("guild");
  }

  /** A guild may have taken the player in meanwhile. */
  private join(): void {
    this.close();
    if (jiazuFacts.guildName()) BottomTabCtrl.instance.openTabByFunc(GUILD);
    else WindowManager.instance.open(GUILD_LIST);
  }
}
