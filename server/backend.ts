/*
 * Answers the client's first questions in JSON: the recommended server, the zones with their
 * servers and the player's history, and notices by level. webBackend chooses by path and returns
 * false, with nothing sent, for a path it doesn't know. Servers and zones come from the fixed
 * lists, the history from the roles in the world's store.
 */
import type { HistoryEntry, ServerRecord as ListedServer } from "../src/boot/login/backend";
import { growth } from "./features/player";
import { clock } from "./game/clock";
import { World } from "./game/World";
import { type Route, sendJson } from "./http";
import { news } from "./notices";
import { type ServerRecord, servers, zones } from "./servers";

const USER_AGREEMENT = 99;
const PRIVACY = 100;

/**
 * Entries are picked by their index in news, so a change of order there changes which notice a
 * level shows.
 */
const page = (...chosen: readonly number[]): string =>
  chosen.map((i) => `<b>【${news[i]?.title}】</b><br/>${news[i]?.text}`).join("<br/><br/>");

const notices: Readonly<Record<number, string>> = {
  1: page(0, 1),
  2: page(2),
  3: page(3),
  [USER_AGREEMENT]: `<b>一、总则</b><br/>欢迎您使用本游戏。进入游戏即表示您已阅读并同意本协议。<br/><br/><b>二、账号</b><br/>请妥善保管您的账号，因保管不当造成的损失由您自行承担。<br/><br/><b>三、行为规范</b><br/>请文明游戏，不得使用外挂等破坏公平的手段。`,
  [PRIVACY]: `<b>一、我们收集的信息</b><br/>本地服务器只保存您的账号名、角色与游戏进度。<br/><br/><b>二、信息的使用</b><br/>这些信息只用于让您继续游戏，不会提供给任何第三方。`,
};

/**
 * Both are in seconds, while the clock counts ms. As long as some server has status 0, EndTime
 * lies 3725 s ahead (1 h 2 min 5 s), counted afresh at each request; otherwise it is 0.
 */
const times = (): { NowTime: number; EndTime: number } => {
  const now = Math.floor(clock.now() / 1000);
  return { NowTime: now, EndTime: servers.some(({ status }) => status === 0) ? now + 3725 : 0 };
};

/** Answers what the login screen asks before a game server is chosen. */
export const webBackend: Route = (request, response, url) => {
  // Each listed server gets the port on which this request came in.
  const port = request.socket.localPort ?? 0;
  const listed = (server: ServerRecord): ListedServer => ({
    ...server,
    login_host: "127.0.0.1",
    login_port: port,
    sign: "",
  });
  switch (url.pathname) {
    case "/Ny_serverMgr/getNy_recentlyLogin": {
      const server = servers.find(({ is_recommand }) => is_recommand === 1);
      const list = { server: server && listed(server), new_register: 0, is_submission: 0 };
      return sendJson(response, { code: 0, data: { ...times(), list } });
    }
    case "/Ny_serverMgr/getNy_serverNewList": {
      const infos = Object.fromEntries(
        zones.map(([zone_id, zone_name]) => [
          zone_id,
          { zone_id, zone_name, servers: servers.filter(({ zone }) => zone === zone_id).map(listed) },
        ]),
      );
      const history_servers = historyOf(listed);
      return sendJson(response, { code: 0, data: { ...times(), list: { infos, history_servers } } });
    }
    case "/gameNotice/getGameAllNotices": {
      // A missing level becomes 0, which has no notice, so it gives an empty list just as an
      // unknown level does.
      const text = notices[Number(url.searchParams.get("level"))];
      return sendJson(response, { code: 0, data: { list: text ? [{ text }] : [] } });
    }
    default:
      return false;
  }
};

/** The machine's player sees on each server the role that he has played last; nothing while he has none. */
function historyOf(listed: (server: ServerRecord) => ListedServer): Record<string, HistoryEntry> | undefined {
  const history: Record<string, HistoryEntry> = {};
  const played = World.instance.store.roles.filter(({ lastLogin }) => lastLogin > 0);
  // Oldest first, so that a later role overwrites an earlier one under the same dc_server_id. The
  // filter above has made a new array, so sorting leaves the store's order alone.
  for (const role of played.sort((a, b) => a.lastLogin - b.lastLogin)) {
    const server = servers.find(({ server_id }) => server_id === role.serverId);
    if (!server) continue;
    const { level } = growth({ role });
    history[server.dc_server_id] = {
      server: listed(server),
      user_info: { name: role.name, grade: 0, level, time: Math.floor(role.lastLogin / 1000) },
    };
  }
  return Object.keys(history).length > 0 ? history : undefined;
}
