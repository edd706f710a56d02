/*
 * Lists the 50 places of those who have helped one receiver, with the player's own place below.
 * The receiver comes as the opening parameter; the dialog first draws empty places, then asks, and
 * the reply's event carries the helpers straight into `show`.
 */
import { GlobalData } from "../../base/GlobalData";
import { showRankPlace } from "../widgets/showRankPlace";
import { ActivityCizhouFlowerGameCtrl } from "./ActivityCizhouFlowerGameCtrl";
import { ActivityCizhouFlowerGameModel } from "./ActivityCizhouFlowerGameModel";
import type { Helper, Helpers } from "./messages";
import { FlowerHelpersUI, FlowerHelperUI } from "./ui/FlowerDialogsUI";

const PLACES = 50;

class HelperRow extends FlowerHelperUI {
  override setData(helper: Helper | null): void {
    super.setData(helper);
    if (!helper) return;
    const [role, name, flowers, place] = helper;
    showRankPlace(place, this.rankImg, this.rankTxt);
    // Role 0 marks a place that `show` has filled in because nobody holds it.
    this.nameTxt.text = role > 0 ? name : "虚位已待...";
    // Without flowers the row names what the place requires instead of a score.
    this.scoreTxt.text =
      flowers > 0 ? `${flowers}` : `上榜条件：${ActivityCizhouFlowerGameModel.instance.getHelperRankInfo(place)}`;
  }
}

/** Who has given a receiver most. */
export class ActivityCizhouFlowerHelperRankDialog extends FlowerHelpersUI {
  private receiver = 0;

  protected override initialize(): void {
    super.initialize();
    this.list.cell = HelperRow;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ActivityCizhouFlowerHelpRankInfo", this, this.show);
  }

  protected override setOpenParam(param: readonly [receiver: number | null] | null): void {
    this.receiver = param?.[0] ?? 0;
  }

  override onOpened(): void {
    super.onOpened();
    // Clears the rows of the receiver looked at before, until the new answer arrives.
    this.show([[], 0, 0]);
    // When no leader was known the parameter is null and becomes 0, and nothing is asked.
    if (this.receiver > 0) ActivityCizhouFlowerGameCtrl.instance.getSenderRank(this.receiver);
  }

  private show([helpers, ownPlace, ownFlowers]: Helpers): void {
    this.list.array = Array.from({ length: PLACES }, (_, i): Helper => {
      // Matched by the place field, not by order: if nobody has place 3, the row becomes `[0, "",
      // 0, 3]`.
      return helpers.find(([, , , place]) => place === i + 1) ?? [0, "", 0, i + 1];
    });
    this.ownRankTxt.text = `我的排名：${ownPlace > 0 ? ownPlace : "未上榜"}`;
    this.ownScoreTxt.text = `我赠送的：${ownFlowers}`;
  }
}
