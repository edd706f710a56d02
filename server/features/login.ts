/*
 * Connects a session with a role. Authenticating finds the server and the role and leaves the
 * account on the session; creating a role depends on that account, so it can only come second.
 * Both ways end in enter, which ties session and player together and sends an older connection
 * away. The reply goes out before entered and tellAnew run, so the player learns of the role first
 * and of its state afterwards.
 */
import { isValidName } from "../../src/modules/createRole/nameRule";
import {
  authenticate,
  authenticated,
  createRole,
  heartbeat,
  kick,
  LOGGED_IN_ELSEWHERE,
  roleCreated,
  visibility,
} from "../../src/modules/login/messages";
import { clock } from "../game/clock";
import { tellAnew } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { people } from "../game/people";
import { answerAtGate, entered } from "../game/requests";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import { type ServerRecord, servers } from "../servers";
import { baseTuple } from "./player";

const NOT_PROVED = 10002;
const NO_SERVER = 10004;
const NO_ROLE = 11001;
const NAME_TAKEN = 11002;
const NAME_LENGTH = 11004;
const NAME_CHARACTERS = 15;
const LOGGED_IN_ALREADY = 11008;
const LOGIN_LOST = 10005;
const BANNED = 10007;
const NOT_OPEN = 32;
const MAINTENANCE = 33;
const ONLINE_FULL = 10013;
/** After these the server ends the connection. */
const FINAL = [BANNED, NOT_OPEN, MAINTENANCE, ONLINE_FULL];
/** How long a lost connection can be taken up again. */
const RESUME_MS = 60_000;

answerAtGate(authenticate, (session, [userId, , serverNum, , , , , , resumes]) => {
  // The number may arrive as text, so it is converted; something that is no number matches no
  // server.
  const server = servers.find((record) => record.server_num === Number(serverNum));
  if (!server) {
    refuse(session, [NO_SERVER]);
    return;
  }
  const refusal = userId ? refusalOf(server) : NOT_PROVED;
  if (refusal) {
    refuse(session, [refusal]);
    return;
  }
  const role = World.instance.store.find(userId, server.server_id);
  // A connection belongs to one role: the first would stay in the world with nobody to end it.
  if (session.player && session.player.role !== role) {
    refuse(session, [LOGGED_IN_ALREADY]);
    return;
  }
  // Set before the role is known to exist, since createRole needs it in exactly the case where
  // there is none.
  session.account = { name: userId, serverId: server.server_id };
  if (!role) {
    session.send(authenticated, [NO_ROLE]);
    return;
  }
  // Undefined means no ban, 0 a ban without end, and any other value the moment it ends.
  if (role.bannedUntil !== undefined && (role.bannedUntil === 0 || role.bannedUntil > clock.now())) {
    refuse(session, [BANNED, role.bannedUntil]);
    return;
  }
  const player = World.instance.take(role);
  if (resumes === true && !canResume(player)) {
    // Only this answer is sent and the connection stays open, so the page can log in afresh on it.
    session.send(authenticated, [LOGIN_LOST]);
    return;
  }
  // Read before enter, which overwrites it with the present moment.
  const previousLogin = role.lastLogin;
  enter(session, player);
  session.send(authenticated, [0, player.id, baseTuple(player), null, role.serverId, previousLogin, 0]);
  entered(player);
  player.sendWaiting();
  tellAnew(player);
});

answerAtGate(createRole, (session, [name, sex]) => {
  const { account } = session;
  // Without a prior login, or with a role already in play, the request is dropped without an
  // answer.
  if (!account || session.player) return;
  const { store } = World.instance;
  let role = store.find(account.name, account.serverId);
  // A second page of the same player has been faster: both mean the same role.
  if (!role) {
    const refusal = nameRefusal(name, account.serverId);
    if (refusal || (sex !== 1 && sex !== 2)) {
      // A wrong sex has no code of its own. The refusal is 0 then, and NAME_CHARACTERS takes its
      // place.
      session.send(roleCreated, [refusal || NAME_CHARACTERS]);
      return;
    }
    role = store.create({ account: account.name, serverId: account.serverId, name, sex });
  }
  const player = World.instance.take(role);
  enter(session, player);
  session.send(roleCreated, [0, player.id, baseTuple(player)]);
  entered(player);
  tellAnew(player);
});

answerAtGate(heartbeat, () => {});
answerAtGate(visibility, () => {});

function refusalOf({ open_time, status }: ServerRecord): number {
  // The table holds seconds, the clock milliseconds.
  if (open_time * 1000 > clock.now()) return NOT_OPEN;
  if (status === 0) return MAINTENANCE;
  // Status 3 counts as full as soon as one player is online.
  return status === 3 && World.instance.online.length > 0 ? ONLINE_FULL : 0;
}

function refuse(session: Session, answer: readonly [code: number] | readonly [code: number, banEnd: number]): void {
  session.send(authenticated, answer);
  // Other refusals, such as NO_SERVER, leave the connection open for another try.
  if (FINAL.includes(answer[0])) session.close();
}

/** Why a role can't have this name; 0 when it can. */
export function nameRefusal(name: string, serverId: number): number {
  // Length is counted in UTF-16 units, from 1 to 6.
  if (name.length < 1 || name.length > 6) return NAME_LENGTH;
  if (!isValidName(name)) return NAME_CHARACTERS;
  // Both the people of the server and the stored roles are searched, since a name may be taken in
  // either.
  const isTaken =
    people(serverId).some(({ role }) => role.name === name) || World.instance.store.hasName(name, serverId);
  return isTaken ? NAME_TAKEN : 0;
}

/**
 * Possible while the old connection still stands, or within a minute of losing it: after 59
 * seconds yes, after 60 no. An offlineSince of 0 doesn't count as a loss.
 */
const canResume = (player: Player): boolean =>
  player.session !== null || (player.offlineSince > 0 && clock.now() - player.offlineSince < RESUME_MS);

/** One role has one connection: whoever was there before is sent away. */
function enter(session: Session, player: Player): void {
  const old = player.session;
  if (old && old !== session) {
    // Cleared before closing, so that the old session no longer leads to the player who has moved
    // on.
    old.player = null;
    old.send(kick, [LOGGED_IN_ELSEWHERE]);
    old.close();
  }
  session.player = player;
  player.session = session;
  player.role.lastLogin = clock.now();
}
