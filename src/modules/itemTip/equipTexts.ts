/*
 * Turns an item record and its EquipDetail into coloured HTML for the tips. Levels and ids from
 * the record select rows in the config tables, and the texts of those rows are joined by lines. A
 * missing detail counts as level 0 or as no entries, and a missing row gives no text, so callers
 * need no checks of their own. Where names and values come back as a pair, they are meant for two
 * columns standing side by side.
 */
import { AttrUtil } from "../common/AttrUtil";
import { getColorByQuality } from "../common/colours";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getPartById } from "../common/itemIds";
import { getColorById, getIconById, getNameById } from "../common/items";
import { AttrItemCfg } from "../config/AttrItemCfg";
import { DataCfg } from "../config/DataCfg";
import { EquipmentZhuHunCfg } from "../config/EquipmentZhuHunCfg";
import { IntensiveCfg } from "../config/IntensiveCfg";
import { ItemEquipCfg, ItemStoneCfg } from "../config/itemTables";
import { PrivilegeCfg } from "../config/PrivilegeCfg";
import { getAttriStr } from "../item/ItemUtil";
import type { EquipDetail, ItemRecord } from "../player/messages";
import { vipFacts } from "../vip/facts";

/** What a piece of equipment carries, as lines of HTML; "" for nothing. */

const STRENGTHENED = 5;
/**
 * An index into EquipDetail, like STRENGTHENED, and not a level itself.
 */
const SOUL_LEVEL = 8;
const LAST_PIT_PRIVILEGE = 9;
const GREEN = "#2be45e";
const GREY = "#b8bfc9";

/**
 * Empty texts are dropped before joining, so a missing row leaves no blank line.
 */
const lines = (texts: readonly string[]): string => texts.filter(Boolean).join("<br>");

/**
 * Level 0 stands in when the record has no detail; without a matching row the result is an empty
 * list.
 */
const strengthOf = ([id, , , detail]: ItemRecord) =>
  IntensiveCfg.instance.getCfgByPart(getPartById(id), detail?.[STRENGTHENED] ?? 0)?.attrs ?? [];

/** Its own attributes, and beside each what strengthening adds to it. */
export function baseAttributes(record: ItemRecord): readonly [names: string, values: string] {
  const strength = strengthOf(record);
  const columns = (ItemEquipCfg.instance.getItemCfgById(record[0])?.attrs ?? []).map((attr) => {
    const [name, value] = getAttriStr([attr]);
    const gain = AttrUtil.getAttrValueByType(attr[0], strength);
    return [name, value + (gain > 0 ? `&nbsp;&nbsp;${formatHtmlStrByColor(GREEN, `(强化+${gain})`)}` : "")] as const;
  });
  return [lines(columns.map(([name]) => name)), lines(columns.map(([, value]) => value))];
}

/**
 * The strengthening gains alone, where baseAttributes shows them in brackets behind the base
 * values.
 */
export const strengthening = (record: ItemRecord): readonly [names: string, values: string] =>
  getAttriStr(strengthOf(record));

/** The best group comes first. */
export function bestAttributes(detail: EquipDetail | null): string {
  const [first, second, third] = detail ?? [[], [], []];
  const rows = [...third, ...second, ...first].map(([poolId]) => DataCfg.getCfgById("item_attr_pool", poolId));
  return lines(rows.map((row) => (row ? formatHtmlStrByColor(getColorByQuality(row.quality), row.text) : "")));
}

/**
 * A line is attribute id, value and grade; null lines and unknown attributes are left out. Shares
 * are fractions, so 0.0125 reads 1.25%, while other values are rounded to whole numbers. Grades
 * count one higher than the qualities that pick the colour.
 */
export const refinedAttributes = (detail: EquipDetail | null): string =>
  lines(
    (detail?.[3] ?? []).map((line) => {
      const row = line && AttrItemCfg.instance.getCfgById(line[0]);
      if (!line || !row) return "";
      const [, value, grade] = line;
      const amount = row.isShare ? `${(value * 100).toFixed(2)}%` : Math.round(value);
      return formatHtmlStrByColor(getColorByQuality(grade - 1), `${row.name}+${amount}`);
    }),
  );

/** All pits of a piece, set or empty. */
export function gemsIn(detail: EquipDetail | null): string {
  // An id of 0 marks an empty pit, so the array's length is the number of pits and its last index
  // is the one that may need a VIP level.
  const pits = detail?.[4][1] ?? [];
  return lines(pits.map((gemId, i) => (gemId > 0 ? gemText(gemId) : emptyPit(i === pits.length - 1))));
}

/**
 * The pattern is greedy: it cuts up to the last full-width comma, so of several clauses only the
 * final one remains, without its full stop.
 */
function gemText(gemId: number): string {
  // "镶嵌于装备，攻击+10。": the player knows where he has set it.
  const effect = (ItemStoneCfg.instance.getItemCfgById(gemId)?.desc ?? "").replace(/^.*，|。$/g, "");
  const icon = `<img src='${getIconById(gemId)}' width='50' height='50'/>`;
  const name = formatHtmlStrByColor(getColorById(gemId), getNameById(gemId));
  return `${icon}&nbsp;${name}&nbsp;&nbsp;${formatHtmlStrByColor(GREY, effect)}`;
}

/** The last pit takes gems from a VIP level on. */
function emptyPit(isLast: boolean): string {
  // Level 0 for the other pits keeps the hint away, as no VIP level lies below it. With 4
  // required, players at 0 to 3 see the hint.
  const level = isLast ? (PrivilegeCfg.instance.getOpenFuncByType(LAST_PIT_PRIVILEGE) ?? 0) : 0;
  const hint = vipFacts.vipLevel() < level ? `&nbsp;&nbsp;${formatHtmlStrByColor("#c96300", `SVIP${level}开启`)}` : "";
  return `<img src='common/dt_tips_01.png' width='50' height='50'/>&nbsp;${formatHtmlStrByColor(GREY, "未镶嵌")}${hint}`;
}

/**
 * Takes the level from the detail and writes each attribute as name and value with a colon
 * between, such as 攻击:11.
 */
export function soulAttributes([id, , , detail]: ItemRecord): string {
  const row = EquipmentZhuHunCfg.instance.getDateByPartAndLevel(getPartById(id), detail?.[SOUL_LEVEL] ?? 0);
  return lines(
    (row?.attrs ?? []).map((attr) => formatHtmlStrByColor("#cbcade", AttrUtil.getResultByAttr(attr).join(":"))),
  );
}
