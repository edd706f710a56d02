import type { Sprite } from "../../engine/display/Sprite";
import type { Text } from "../../engine/text/Text";
import type { AttrPair } from "../../utils/attr/attributes";
import { AttrItemCfg } from "../config/AttrItemCfg";

/** An attribute on a list: its colour is given when it differs from the others. */
export type AttrLine = readonly [attrId: number, value: number, colour?: string];

type Row = Readonly<Record<number, unknown>>;

const GAIN = "#2be45c";

const isPercentage = (attrId: number): boolean => AttrItemCfg.instance.getCfgById(attrId)?.isShare === 1;

const valueText = ([attrId, value]: AttrLine): string =>
  isPercentage(attrId) ? `${AttrUtil.formatFloatNum(value)}%` : `${Math.round(value)}`;

const attrsOf = (row: Row | null | undefined, column: number): readonly AttrPair[] =>
  (row?.[column] as readonly AttrPair[] | undefined) ?? [];

/** Attributes as the player reads them. */
export const AttrUtil = {
  /** A share as the number before "%". */
  formatFloatNum: (share: number): string => `${Math.round(share * 10_000) / 100}`,

  /** The attributes that have a name, as they are listed; `isActive` says that they count already. */
  getAttrShowList: (attrs: readonly AttrLine[] | null | undefined, isActive: boolean | null = null): AttrLine[] =>
    (attrs ?? [])
      .filter(([attrId, value]) => value !== 0 && AttrItemCfg.instance.getCfgById(attrId))
      .map(([attrId, value, colour]) => {
        const shown = colour ?? (isActive ? GAIN : undefined);
        return shown ? [attrId, value, shown] : [attrId, value];
      }),

  getAttrByType: (attrId: number, attrs: readonly AttrPair[] | null | undefined): AttrPair | null =>
    attrs?.find(([id]) => id === attrId) ?? null,

  getAttrValueByType: (attrId: number, attrs: readonly AttrPair[] | null | undefined): number =>
    AttrUtil.getAttrByType(attrId, attrs)?.[1] ?? 0,

  getResultByAttr: (attr: AttrLine): [name: string, value: string] => [
    AttrItemCfg.instance.getCfgById(attr[0])?.name ?? "",
    valueText(attr),
  ],

  /**
   * Fills lines with the attributes of a row and what the next row adds to them, hides the lines that are left and
   * answers how many it has filled. Without texts for the values the names carry them.
   */
  setAttrTxts(
    row: Row | null | undefined,
    nextRow: Row | null | undefined,
    nameTxts: readonly Text[],
    valueTxts: readonly Text[] | null,
    arrows: readonly Sprite[],
    gainTxts: readonly Text[],
    column: number,
  ): number {
    const [now, next] = [attrsOf(row, column), attrsOf(nextRow, column)];
    // Before the first level there is nothing yet: its attributes all stand at 0.
    const shown = now.length > 0 ? now : next.map(([attrId]): AttrPair => [attrId, 0]);
    for (const [i, nameTxt] of nameTxts.entries()) {
      const attr = shown[i];
      const gain = attr ? AttrUtil.getAttrValueByType(attr[0], next) - attr[1] : 0;
      const [name, value] = attr ? AttrUtil.getResultByAttr(attr) : ["", ""];
      const valueTxt = valueTxts?.[i];
      nameTxt.text = valueTxt || !attr ? name : `${name}：${value}`;
      if (valueTxt) valueTxt.text = value;
      const gainTxt = gainTxts[i];
      const arrow = arrows[i];
      const hasGain = !!attr && gain > 0;
      if (gainTxt) gainTxt.text = hasGain ? valueText([attr[0], gain]) : "";
      if (arrow) arrow.visible = hasGain;
    }
    return Math.min(shown.length, nameTxts.length);
  },
};

/** The first list with the second one added to it; neither changes. */
export function calcAttr(attrs: readonly AttrPair[], more: readonly AttrPair[]): AttrPair[] {
  const sum = attrs.map(([id, value]): [number, number] => [id, value]);
  for (const [id, value] of more) {
    const same = sum.filter((pair) => pair[0] === id);
    for (const pair of same) pair[1] += value;
    if (same.length === 0) sum.push([id, value]);
  }
  return sum;
}
