/*
 * Shows three bonuses as percentages over the rest of the game, and explains two of them when
 * their buttons are tapped. The numbers come from FactionModel.copyData, which FactionCtrl fills
 * before it raises FACTION_COPY_DATA; the panel redraws on that event and once on opening. It
 * sends no request itself.
 */
import { GlobalData } from "../../base/GlobalData";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { FactionModel } from "./FactionModel";
import { inspiredShare } from "./inspired";
import { FactionCopyRBViewUI } from "./ui/FactionCopyRBViewUI";

const OVER_THE_WORLD = 3;
const BOTTOM = 420;
const INSPIRE = 901855;

/**
 * Rounds to whole percents: a share of 0.125 becomes 12.5 and is shown as 13%.
 */
const perCent = (share: number): string => `${Math.round(share * 100)}%`;
const explain = (text: string): void => SystemNoticeManager.instance.addNotice(text);

/** What makes the player stronger against the clan's boss: its level, all members together, and he himself. */
export class FactionCopyRBPanel extends FactionCopyRBViewUI {
  protected override initialize(): void {
    super.initialize();
    this.layer = OVER_THE_WORLD;
    this.closeByOthers = false;
    this.right = 0;
    this.bottom = BOTTOM;
    this.luxianBtn.on("click", this, () => explain("家族等级越高，攻击越强"));
    this.allComeOnBtn.on("click", this, () => explain("同门今日每次鼓舞，都会增强全员伤害"));
    this.comeOnBtn.on("click", this, () => WindowManager.instance.openDialog(INSPIRE));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "FACTION_COPY_DATA", this, this.showShares);
  }

  override onOpened(): void {
    super.onOpened();
    this.showShares();
  }

  private showShares(): void {
    const { copyData } = FactionModel.instance;
    // Until the server has told of the inspirations there is nothing to show, and the texts stay
    // as they are.
    if (!copyData) return;
    const [[byLevel, byAll], copper, ingots] = copyData;
    this.luxianTxt.text = `攻击+${perCent(byLevel)}`;
    this.allComeOnTxt.text = `伤害+${perCent(byAll)}`;
    // The server sends counts of copper and ingot inspirations here, not a share, so they are
    // converted first.
    this.comeOnTxt.text = `伤害+${perCent(inspiredShare(copper, ingots))}`;
  }
}
