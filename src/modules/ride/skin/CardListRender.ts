import { ExteriorCfg } from "../../config/ExteriorCfg";
import { CardItem } from "../../widgets/CardItem";
import { CardListRenderUI } from "../ui/CardListRenderUI";

/** Whose skins a list shows. */
interface Owner {
  getSkinInfoById(id: number): readonly [id: number, star: number, ...rest: readonly unknown[]] | null | undefined;
  /** Whether something can be done with it now. */
  canActiveByShowID(id: number): boolean;
  checkRefineRp?(id: number): boolean;
  /** The worn one. */
  readonly fazhenId?: number;
}

interface Row {
  readonly items?: readonly number[];
  readonly quality?: number;
  readonly modelId?: number;
}

interface SkinTable {
  getHuanhuaCfgByIdAndLev(id: number, level: number): Row | null | undefined;
}

export type CardSource = readonly [owner: Owner, table: SkinTable, mostStars?: number];

/** Who has come further shows a moon with the number. */
const MOST_STARS = 5;

/** The card of a skin that is known by its id. The list is given a `CardSource` as its external data. */
export class CardListRender extends CardListRenderUI {
  private source: CardSource | null = null;

  override setExternalData(source: CardSource): void {
    this.source = source;
  }

  override setData(id: number | null): void {
    super.setData(id);
    if (!this.source || id === null) return;
    const [owner, table, mostStars = MOST_STARS] = this.source;
    const star = owner.getSkinInfoById(id)?.[1] ?? 0;
    const row = table.getHuanhuaCfgByIdAndLev(id, 0);
    const look = ExteriorCfg.instance.getCfgById(ExteriorCfg.instance.getShowID(row?.modelId || id) ?? id);
    const canDo = owner.canActiveByShowID(id) || (owner.checkRefineRp?.(id) ?? false);
    this.card.data = CardItem.GetItemVO(
      row?.quality || look?.quality || 0,
      star > mostStars ? 0 : star,
      `assets/icon/skin/${look?.icon}.png`,
      false,
      false,
      row,
      canDo,
      look?.name,
    );
    this.moonImg.visible = star > mostStars;
    this.moonTxt.text = `${star}`;
    const isWorn = star > 0 && owner.fazhenId === id;
    this.stateImg.skin = isWorn ? "ride/img_shiyongzhong.png" : "ride/img_weijihuo.png";
    this.stateImg.visible = isWorn || star === 0;
  }

  override setSelected(value: boolean): void {
    super.setSelected(value);
    this.card.selected = value;
  }
}
