/*
 * Turns chat content into rich text and its links into actions. parseBroadcaset finds the row
 * through parseChatType, fills the escaped texts into its template and appends a link whose target
 * reads "id#param". linkHandler takes such a target apart and follows the table of ways, or else
 * opens the id as a function. A share link has id 0 and a packed param, which ShareUtil unpacks
 * for linkIdHandler, and that ends in goToKill or helpInTomb.
 */
import { escapeHtml } from "../../engine/html/escapeHtml";
import { COLOR_GREEN } from "../common/colours";
import { BroadcastCfg } from "../config/BroadcastCfg";
import { openIfBuilt } from "../core/openIfBuilt";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { readyToEnterScene } from "../dungeon/readyToEnterScene";
import { factionFacts } from "../faction/facts";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { vaultlogsFacts } from "../vaultlogs/facts";
import { channels } from "./channels";
import { ChatChannel, type ChatContent, Kind } from "./messages";
import { ShareUtil } from "./ShareUtil";

/**
 * In a text message, the number behind this mark is the id of a broadcast that the message stands
 * for.
 */
const PERSONAL = "###";
/** The broadcast of all that players show off. */
export const SHOW_OFF = 901791;
const TOMB = 46;
const SHARE = 0;
/** Where a link leads that doesn't simply open a function. */
const ways: Readonly<Record<number, (param: string) => void>> = {
  159: (param) => factionFacts.join(Number.parseInt(param, 10)),
  901849: (param) => factionFacts.help(Number.parseInt(param, 10)),
  186: (param) => openIfBuilt(279, param),
  187: () => openIfBuilt(280),
  326: (param) => openIfBuilt(1008, param),
  80000: () => openIfBuilt(902311),
  459: () => WindowManager.instance.openByActionId(459, [true]),
  // The arrow puts off the use of ChatUtil, which is declared further down and can't be read yet
  // while this table is built.
  [SHARE]: (param) => ChatUtil.linkIdHandler(...ShareUtil.parseShareInfoFromString(param)),
};

/** What the texts of the chat mean, and where their links lead. */
export class ChatUtil {
  static linkHandler(target: string): void {
    // "159#12" gives "159" and "12". Whatever follows a second "#" is dropped, so a param must not
    // contain one.
    const [link = "", param = ""] = target.split("#");
    const id = Number.parseInt(link, 10);
    const way = ways[id];
    // The table is asked before the test for a positive id, or share links with their id 0 would
    // lead nowhere. An unreadable id is NaN and matches neither branch.
    if (way) way(param);
    else if (id > 0) WindowManager.instance.openByActionId(id);
  }

  static linkIdHandler(kind: number, numbers: readonly number[], texts: readonly string[]): void {
    if (kind === 1) goToKill(numbers);
    else if (kind === 2) helpInTomb(numbers, texts);
  }

  static async goEnterScene(mapId = 0, level = 1): Promise<void> {
    // The request goes out only if the check, which is awaited, says yes.
    if (await readyToEnterScene(mapId, level)) await DungeonCtrl.instance.reqEnterScene(mapId, level);
  }

  static getChatPanelByChatType(channel: number): number | undefined {
    return channels[channel]?.panelId;
  }

  /** Fills "#0#", "#1#" ..., each once. */
  static formatStr(text: string, ...values: readonly (string | number)[]): string {
    // The value is handed over by a function because replace gives "$&" and the like a special
    // meaning in a plain replacement string.
    return values.reduce<string>((filled, value, i) => filled.replace(`#${i}#`, () => `${value}`), text);
  }

  /**
   * The text "###901791" gives [Kind.broadcast, 901791, true]. A text without the mark, and every
   * other kind, keep their own kind and id. A number that can't be read becomes 0.
   */
  static parseChatType([, kind, id, text]: ChatContent): readonly [kind: number, id: number, isPersonal: boolean] {
    const [, personal] = kind === Kind.text ? text.split(PERSONAL) : [];
    if (personal === undefined) return [kind, id, false];
    return [Kind.broadcast, Number.parseInt(personal, 10) || 0, true];
  }

  /**
   * The rich text of a broadcast, or of a line that the game itself has written. What players have typed is no markup:
   * theirs are the texts that are filled in.
   */
  static parseBroadcaset(content: ChatContent): string {
    const [channel, , , text, , numbers, texts] = content;
    const [kind, id] = ChatUtil.parseChatType(content);
    if (kind !== Kind.broadcast) return text;
    const row = BroadcastCfg.instance.getCfgById(id);
    if (!row) return "";
    // The server channel prefers content and the others prefer chat; each falls back on the other
    // when its own is empty.
    const template = (channel === ChatChannel.server ? row.content : row.chat) || row.chat || row.content;
    // Escaping has to come before the filling, as afterwards it would also hit the template's own
    // markup.
    const filled = ChatUtil.formatStr(template, ...texts.map(escapeHtml));
    return filled + (id === SHOW_OFF ? ShareUtil.getChatShowName(numbers, texts) : linkOf(id, numbers, texts));
  }
}

/** The link behind a broadcast, as its row has it. */
export function linkOf(broadcastId: number, numbers: readonly number[], texts: readonly string[]): string {
  const [label, actionId, shareKind] = BroadcastCfg.instance.getCfgById(broadcastId)?.link ?? [];
  if (!label) return "";
  // Without a share kind only the first number travels: action 459 with numbers [7, 8] gives
  // "459#7". With one, the action is left out and the kind, all numbers and the texts are packed
  // behind id 0.
  const target = shareKind
    ? `${SHARE}#${ShareUtil.parseShareInfotoString([shareKind, ...numbers], texts)}`
    : `${actionId}#${numbers[0] ?? ""}`;
  return `<a href="${escapeHtml(target)}"><span style="color:${COLOR_GREEN}">${label}</span></a>`;
}

function goToKill([, mapId = 0, level = 1, killer = 0, x = 0, y = 0]: readonly number[]): void {
  const guildPage = channels[ChatChannel.guild]?.panelId ?? 0;
  WindowManager.instance.close(guildPage);
  // The target to assist is chosen before the scene is asked for; nothing here waits for the
  // entry.
  PlayerModel.instance.selectAssist(killer, { x, y });
  void ChatUtil.goEnterScene(mapId, level);
}

function helpInTomb([, asking = 0]: readonly number[], [layer = "", name = ""]: readonly string[]): void {
  // A missing or zero id means that nobody asks, so it ends without a notice.
  if (!asking) return;
  const refuse = (text: string): void => SystemNoticeManager.instance.addNotice(text, true);
  const level = Number.parseInt(layer, 10);
  if (asking === PlayerModel.instance.actorId) refuse("您不能帮助自己");
  else if (level > vaultlogsFacts.currentLayer()) refuse("你尚未通关该倒斗关卡，无法协助");
  else vaultlogsFacts.helpOthers(TOMB, asking, level, name);
}
