/*
 * Turns raw drop and fight records into HTML lines for the log dialog. Both builders take a
 * positional tuple, look up ids in the config tables, colour the names through the same helper and
 * wrap the result with its time. An id without a config row leaves an empty name instead of
 * failing.
 */
import { escapeHtml } from "../../engine/html/escapeHtml";
import { getColorByQuality } from "../common/colours";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getItemNameById, getItemQualityById } from "../common/items";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { NpcCfg } from "../config/NpcCfg";
import { SceneCfg } from "../config/SceneCfg";
import { PlayerModel } from "../player/PlayerModel";
import { CommonLogDialogueItemInfo } from "./logs";

const GATHERED = 2;
/**
 * Escaping comes before colouring: the other way round, the colour markup itself would be escaped
 * and show as text.
 */
const named = (text: string): string => formatHtmlStrByColor("#ffd592", escapeHtml(text));
const mapName = (mapId: number): string => SceneCfg.instance.getCfgById(mapId)?.name ?? "";

type Drop = readonly [time: number, mapId: number, occ: number, kind: number, itemId: number, count: number];
type Fight = readonly [time: number, mapId: number, killerId: number, killer: string, victimId: number, victim: string];

/** Something rare that the player has found on linked boss maps. */
export function dropLine([time, mapId, occ, kind, itemId, count]: Drop): CommonLogDialogueItemInfo {
  // Decides which table occ is an id in: NPCs for kind 2, monsters for any other kind.
  const isGathered = kind === GATHERED;
  const target = (isGathered ? NpcCfg : MonsterResCfg).instance.getCfgById(occ)?.name ?? "";
  const colour = getColorByQuality(getItemQualityById(itemId));
  const item = formatHtmlStrByColor(colour, `${getItemNameById(itemId)}*${count}`);
  const deed = `${isGathered ? "采集" : "击败"}${named(target)}`;
  return new CommonLogDialogueItemInfo(time, `${named("你")}在${mapName(mapId)}中${deed},获得稀有道具${item}!`);
}

/** Who has struck down whom there. */
export function fightLine([time, mapId, killerId, killer, victimId, victim]: Fight): CommonLogDialogueItemInfo {
  // Compares ids, not names, so a namesake of the player is not addressed as "你".
  const called = (id: number, name: string): string => named(id === PlayerModel.instance.actorId ? "你" : name);
  const text = `${called(killerId, killer)}在${mapName(mapId)}中击败${called(victimId, victim)}`;
  return new CommonLogDialogueItemInfo(time, text);
}
