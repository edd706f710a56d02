/*
 * Shows the prizes of the lottery and who has won them, in a list of two columns. Opening the
 * dialog asks the server through the controller and at once draws what the model already holds;
 * when the answer is announced by an event, the list is drawn again.
 */
import { GlobalData } from "../../base/GlobalData";
import { getColorById, getNameByItemId } from "../common/items";
import type { SoaringPrize } from "./messages";
import { SoaringSpecialGiftCtrl } from "./SoaringSpecialGiftCtrl";
import { SoaringSpecialGiftModel } from "./SoaringSpecialGiftModel";
import { SoaringLotteryItemUI, SoaringLotteryUI } from "./ui/SoaringLotteryUI";

const GAP = 10;

class SoaringLotteryItem extends SoaringLotteryItemUI {
  override setData(prize: SoaringPrize | null): void {
    super.setData(prize);
    // A row may be given null; the base class has been told by then, and there is nothing to take
    // apart.
    if (!prize) return;
    const [itemId, count, server, player] = prize;
    this.itemReward.dataSource = [itemId, count, 0, null];
    this.htmlName.innerHTML = `<span style='color:${getColorById(itemId)}'>${getNameByItemId(itemId)}</span>`;
    this.txtNone.visible = player === "";
    this.txtServer.text = server;
    this.txtName.text = player;
  }
}

/** What is drawn among all who have bought something beside the ranking by points. */
export class SoaringLotteryDialog extends SoaringLotteryUI {
  protected override initialize(): void {
    super.initialize();
    this.list.itemRender = SoaringLotteryItem;
    this.list.hCount = 2;
    this.list.spaceX = GAP;
    this.list.spaceY = GAP;
  }

  protected override addListeners(): void {
    super.addListeners();
    // The same method serves the opening and the update, so it must not ask the server itself, or
    // each answer would bring the next question.
    this.addAutoListener(GlobalData.dispatcher, "SOARING_LOTTERY_UPDATE", this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    SoaringSpecialGiftCtrl.instance.getLottery();
    this.show();
  }

  private show(): void {
    this.list.datas = SoaringSpecialGiftModel.instance.prizes;
  }
}
