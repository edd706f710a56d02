/*
 * Gives pages a common frame of tabs, a card strip, a large look and five stars. Subclasses fill
 * it through the protected methods: setCards supplies the ids, select marks one by its place among
 * them, and showLook and setStarLv draw what was chosen. Choosing a card does not redraw the look
 * by itself.
 */
import type { RedPoint } from "../../../base/GameEvents";
import { getIconGradeByQuality } from "../../common/qualityPictures";
import { ExteriorCfg } from "../../config/ExteriorCfg";
import { CustomList } from "../../widgets/CustomList";
import { SkinModel } from "../SkinModel";
import { CardPageUI } from "../ui/CardPageUI";
import { CardListRender } from "./CardListRender";

const STAR = "ride/icon_zuoqi_jihuo.png";
const NO_STAR = "ride/icon_zuoqi_weijihuo.png";
/** So many cards show at once. */
const IN_VIEW = 4;
const LIST_WIDTH = 635;
const CARD_STEP = 149;
const FIRST_GAP = 10;

/** A page on which something is chosen from a strip of cards, looked at, and given stars. */
export class CardPage extends CardPageUI {
  protected readonly skinModel = SkinModel.create();
  protected readonly list = CustomList.create<CustomList<number>>("h", 0, 0, LIST_WIDTH, 205, CardListRender, 3);

  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    this.conAvatar.addChild(this.skinModel);
    this.listCon.addChild(this.list);
    this.list.selectEnable = true;
  }

  protected setTabs(labels: readonly string[], redPoints: readonly RedPoint[], groups: readonly number[]): void {
    this.compPageTab.setValue(labels, redPoints, groups);
    // Centred after setValue, since the width is read from the tab list that the labels fill.
    this.compPageTab.x = (this.width - this.compPageTab.listTab.width) / 2;
  }

  /** A few cards stand in the middle, more of them begin at the left. */
  protected setCards(showIds: readonly number[]): void {
    // Two cards leave (635 - 298) / 2 = 168.5 on the left; five exceed the view and start at 10.
    this.list.startXGap = showIds.length > IN_VIEW ? FIRST_GAP : (LIST_WIDTH - showIds.length * CARD_STEP) / 2;
    this.list.datas = showIds;
  }

  protected select(index: number): void {
    this.list.selectedIndex = index;
    // Indexes 0 to 3 leave the scroll position alone.
    if (index >= IN_VIEW) this.list.scrollToIndex(index);
  }

  protected showLook(lookId: number, shareType = 0): void {
    this.txtRideName.text = this.skinModel.show(lookId, shareType);
    const quality = ExteriorCfg.instance.getQualityById(lookId);
    this.partnerQualityBG.skin = `ride/img_guanghuan_${quality}.png`;
    this.partnerQualityIcon.skin = getIconGradeByQuality(quality);
  }

  protected setStarLv(star: number): void {
    const { iconStar1, iconStar2, iconStar3, iconStar4, iconStar5 } = this;
    for (const [i, image] of [iconStar1, iconStar2, iconStar3, iconStar4, iconStar5].entries()) {
      // Star 3 lights the first three; a count above 5 lights all five.
      image.skin = i < star ? STAR : NO_STAR;
    }
  }
}
