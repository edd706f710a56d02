/*
 * Draws one set at the level that is worked on: what it wants, what it gives, its power, a card
 * per member and the buttons for the next step. `setData` passes on only the set's id. The row is
 * looked up anew in `refresh`, because an update may have moved the set to another level.
 */
import { GlobalData } from "../../base/GlobalData";
import { pownerNumToString } from "../common/numbers";
import type { SetLevel } from "../config/ElevenWarehouseCfg";
import { CardItem, type CardVO } from "../widgets/CardItem";
import { CustomList } from "../widgets/CustomList";
import { ElevenWarehouseCardItem, type MemberTap } from "./ElevenWarehouseCardItem";
import { ElevenWarehouseModel } from "./ElevenWarehouseModel";
import { givesText, wantsText } from "./levelTexts";
import { memberStars } from "./memberStars";
import { type Member, membersOf } from "./setMembers";
import { ElevenWarehouseSuitItemUI } from "./ui/ElevenWarehouseSuitItemUI";

const GAP = 3;

/** A set with a card for each of its members. */
export class ElevenWarehouseSuitItem extends ElevenWarehouseSuitItemUI {
  private readonly cards = CustomList.create<CustomList<CardVO<MemberTap>>>(
    "h",
    0,
    0,
    474,
    226,
    ElevenWarehouseCardItem,
    GAP,
  );

  protected override initialize(): void {
    super.initialize();
    this.cards.selectEnable = true;
    this.cards.fadeInTween = false;
    this.itemPanel.addChild(this.cards);
    Object.assign(this.nameTxt.style, { color: "#ffd592", fontSize: 24, bold: true });
    Object.assign(this.attrTxt.style, { color: "#b8bfc9", fontSize: 20 });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ELEVEN_WAREHOUSE_UPDATE", this, this.refresh);
  }

  override setData(setId: number | null): void {
    super.setData(setId);
    this.refresh();
  }

  protected override onDestroy(): void {
    // The list is created by this class and not by the layout, so it is destroyed here too.
    this.cards.destroy();
    super.onDestroy();
  }

  private refresh(): void {
    const model = ElevenWarehouseModel.instance;
    const row = model.getCurrentRow(this.data ?? 0);
    // A set without a current row leaves the former contents standing.
    if (!row) return;
    this.nameTxt.innerHTML = wantsText(row);
    // This is the power of the whole set, not of the shown row: while level 3 is still being lit,
    // levels 1 and 2 count, and level 3 joins once its state gets to `READY`.
    this.scoreTxt.value = pownerNumToString(model.getFight(row.Id));
    this.attrTxt.innerHTML = givesText(row);
    // Members without a card drop out here, so there may be fewer cards than members.
    this.cards.datas = membersOf(row).flatMap((member) => cardOf(row, member) ?? []);
    this.step.show(row);
  }
}

/** Nothing where the rows of the member are missing. */
function cardOf(row: SetLevel, member: Member): CardVO<MemberTap> | null {
  const model = ElevenWarehouseModel.instance;
  const source = memberStars.get(row.conType);
  const star = source?.starOf(member.id) ?? 0;
  const face = source?.faceOf?.(member.id, star);
  if (!face) return null;
  // `getActiveprogressById3` is true while the member is not lit. A lit member therefore stays
  // unveiled even at 0 stars.
  const isVeiled = star === 0 && model.getActiveprogressById3(row.keyId, member.id);
  // If 3 stars are wanted, 2 are not enough; 3 are, until the member is lit.
  const canLight = model.canLight(row, member);
  const tap = { keyid: row.keyId, paramid: member.id, canLight, itemId: face.itemId };
  return CardItem.GetItemVO(face.quality, star, face.picture, isVeiled, isVeiled, tap, canLight);
}
