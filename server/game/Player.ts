import type { Body } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";
import { clock } from "./clock";
import type { Session } from "./Session";

/** What is kept of a role from run to run. */
export interface RoleData {
  readonly id: number;
  readonly account: string;
  readonly serverId: number;
  name: string;
  readonly sex: number;
  readonly createdAt: number;
  lastLogin: number;
  bannedUntil?: number;
  /** One entry for each feature that keeps something. */
  readonly parts: Record<string, unknown>;
}

/** Pushes for a player who has lost the connection wait this long. */
const KEEP_PUSHES_MS = 600_000;

/** A role in play. It outlives its connection for a while, so that a lost one can be taken up again. */
export class Player {
  session: Session | null = null;
  offlineSince = 0;
  private waiting: (readonly [id: number, body: Body])[] = [];

  constructor(readonly role: RoleData) {}

  get id(): number {
    return this.role.id;
  }

  /** When he who isn't there now was there last. */
  get lastSeen(): number {
    return this.offlineSince || this.role.lastLogin || this.role.createdAt;
  }

  /** Sends now, or after the next login when the player is away for a moment. Totals that miss their end are worthless. */
  send<T extends Body>(id: MessageId<T>, body: T): void {
    if (this.session) this.session.send(id, body);
    else if (clock.now() - this.offlineSince < KEEP_PUSHES_MS) this.waiting.push([id, body]);
    else this.waiting = [];
  }

  sendWaiting(): void {
    for (const [id, body] of this.waiting.splice(0)) this.session?.send(id as MessageId, body);
  }
}

/** Names what a feature keeps of every role: `const bag = rolePart("bag", () => ({ items: [] }))`, then `bag(player)`. */
export function rolePart<T extends object>(
  name: string,
  fresh: (role: RoleData) => T,
): (player: Pick<Player, "role">) => T {
  const known = new WeakSet<RoleData>();
  return ({ role }) => {
    if (!known.has(role)) role.parts[name] = completed(role.parts[name], fresh(role));
    known.add(role);
    return role.parts[name] as T;
  };
}

/** What was saved, with all that the feature has learnt to keep since. */
export function completed<T extends object>(saved: unknown, fresh: T): T {
  if (Array.isArray(fresh)) return Array.isArray(saved) ? (saved as typeof fresh) : fresh;
  return Object.assign(fresh, saved);
}
