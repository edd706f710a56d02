/*
 * Lists the openers of the packet kept in RedBagModel.award, so it shows the state of the last
 * reply and asks the server for nothing. Each opener is joined with a flag for the luckiest, the
 * pair that RedBagOpenerItem takes. A line of thanks is picked by chance on opening and again on a
 * tap of the dice.
 */
import { BlendCfg } from "../config/BlendCfg";
import { redEnvelopeCfg } from "../config/redEnvelopeCfg";
import { RedBagModel } from "./RedBagModel";
import { RedBagListDialogUI } from "./ui/RedBagListDialogUI";

const BLESSING = 2;
const THANKS = 97000;

/** Everybody who has opened the packet, with the luckiest of them. */
export class RedBagListDialog extends RedBagListDialogUI {
  protected override initialize(): void {
    super.initialize();
    this.diceImg.on("click", this, this.rollThanks);
    this.sureBtn.on("click", this, () => this.close());
  }

  override onOpened(): void {
    super.onOpened();
    const [, , openers = [], kind = 0] = RedBagModel.instance.award ?? [];
    const row = redEnvelopeCfg.getCfg(kind);
    const most = Math.max(0, ...openers.map(([, , ingots]) => ingots));
    // The first wins a tie: 5, 9 and 9 mark index 1. Without openers this is -1 and no row is
    // marked.
    const luckiest = openers.findIndex(([, , ingots]) => ingots === most);
    this.bgImg.skin = `hongbao/img_lt_kaiqi${row?.type === BLESSING ? "hong" : "huang"}.png`;
    this.countTex.text = `当前已领取：${openers.length}/${row?.packNum ?? 0}`;
    this.list.array = openers.map((opener, i) => [opener, i === luckiest] as const);
    this.rollThanks();
  }

  private rollThanks(): void {
    const texts = BlendCfg.instance.getStringParam(THANKS) ?? [];
    // Without texts the index is 0 and the line stays empty.
    this.thanksTex.text = texts[Math.floor(Math.random() * texts.length)] ?? "";
  }
}
