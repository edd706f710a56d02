import { HallOfFrameModel } from "./HallOfFrameModel";
import { HallOfFameMarkedWordsViewUI } from "./ui/HallOfFameMarkedWordsViewUI";

/** The messages that can be left in the hall of fame. A tap beside them closes the choice. */
export class HallOfFameMarkedWordsPanel extends HallOfFameMarkedWordsViewUI {
  protected override setOpenParam(param: readonly [category: number, anonymous: number] | null): void {
    if (!param) return;
    const [category, anonymous] = param;
    this.list.datas = HallOfFrameModel.instance.getAllMessage.flatMap((text, i) =>
      text ? [[text, i, category, anonymous] as const] : [],
    );
  }
}
