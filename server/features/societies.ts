import { words } from "../../content/words";
import { isValidName } from "../../src/modules/createRole/nameRule";
import { clock } from "../game/clock";
import { completed, type Player } from "../game/Player";
import { personOf } from "../game/people";
import { REFUSED } from "../game/refusals";
import { World, worldPart } from "../game/World";
import { servers } from "../servers";
import { fightAttributes } from "./attributes";

/** Why a society says no; the words stand in `content/rows/errors.ts`. */
export const No = {
  badName: 43201,
  nameTaken: 43202,
  member: 43203,
  full: 43204,
  weak: 43205,
  closed: 43206,
  stranger: 43207,
  notLeader: 43208,
  leader: 43209,
  busy: 43210,
  leaderIsHere: 43211,
} as const;

export interface Member {
  readonly id: number;
  readonly since: number;
}

/** What every society has. Each kind adds its own. */
export interface Society {
  /** Digits above 1000: as a number it is a camp, too, and 0 and 1 belong to roles that are led. */
  readonly id: string;
  readonly serverId: number;
  name: string;
  /** In the order of their joining; the first leads. */
  members: Member[];
  applications: number[];
  /** Who wants to join needs so much. */
  power: number;
  /** Whoever may join is let in at once. */
  approves: boolean;
  /** Nobody may apply. */
  closed: boolean;
}

interface Rules<T extends Society> {
  /** Where they are kept. */
  readonly name: string;
  /** How many it holds. */
  room(society: T): number;
  /** What a new one has of its own. */
  fresh(): Omit<T, keyof Society>;
  /** Those of the sample people of a server, made when somebody first asks. */
  samples(serverId: number): readonly (Partial<T> & Pick<Society, "name" | "members">)[];
  /** Somebody has come or gone. */
  moved?(player: Player, society: T, isIn: boolean): void;
  /** The society of this member has another name. */
  renamed?(member: Player): void;
  /** Anything of it is different now. */
  changed?(society: T): void;
  /** Why nobody may go or change its head right now. */
  isBusy?(society: T): boolean;
}

const FIRST_ID = 1001;
const [SHORTEST, LONGEST] = [2, 7];

/** One series of ids for all kinds, so that each id is a camp of its own. */
const ids = worldPart("societyIds", () => ({ next: FIRST_ID }));

/**
 * All societies of one kind: who belongs to which, who wants in, who leads. A role is in one of a kind at most. What asks
 * for an answer gives a refusal, 0 when it is done.
 */
export class Societies<T extends Society> {
  private readonly kept: () => { all: Record<string, T>; made: number[] };
  /** The society of each member, by his id. */
  private index = new Map<number, string>();
  private indexed: object | null = null;

  constructor(private readonly rules: Rules<T>) {
    this.kept = worldPart(rules.name, () => ({ all: {}, made: [] }));
  }

  /** The society that a player belongs to. */
  of({ id, role }: Pick<Player, "id" | "role">): T | null {
    this.settle(role.serverId);
    return this.kept().all[this.index.get(id) ?? ""] ?? null;
  }

  get(id: string): T | null {
    return this.kept().all[id] ?? null;
  }

  /** Those of one server, the oldest first. */
  on(serverId: number): readonly T[] {
    this.settle(serverId);
    return Object.values(this.kept().all).filter((each) => each.serverId === serverId);
  }

  /** Those of all servers that have opened. */
  everywhere(): readonly T[] {
    const open = servers.filter(({ open_time }) => open_time * 1000 <= clock.now());
    return open.flatMap(({ server_id }) => this.on(server_id));
  }

  /** The first one leads. Whose account has begun a new role there isn't known any more. */
  membersOf(society: T): Player[] {
    return society.members.flatMap(({ id }) => personOf(id) ?? []);
  }

  applicantsOf(society: T): Player[] {
    return society.applications.flatMap((id) => personOf(id) ?? []);
  }

  leaderOf(society: T): Player | undefined {
    return this.membersOf(society)[0];
  }

  isLeader(player: Player, society: T | null = this.of(player)): boolean {
    return society !== null && this.leaderOf(society)?.id === player.id;
  }

  isFull(society: T): boolean {
    return this.membersOf(society).length >= this.rules.room(society);
  }

  nameRefusal(name: string, serverId: number): number {
    const isClean = isValidName(name, LONGEST) && !words.some((word) => name.includes(word));
    if (name.length < SHORTEST || !isClean) return No.badName;
    return this.on(serverId).some((other) => other.name === name) ? No.nameTaken : 0;
  }

  // ---- what players do

  /** The name has been asked for a refusal, and the price is paid. */
  found(player: Player, name: string, own: Partial<T> = {}): T {
    const society = this.make(player.role.serverId, { ...own, name, members: [] });
    this.join(player, society);
    return society;
  }

  rename(society: T, name: string): void {
    society.name = name;
    for (const member of this.membersOf(society)) this.rules.renamed?.(member);
    this.changed(society);
  }

  /** Why a player may not join. */
  entryRefusal(player: Player, society: T): number {
    if (this.of(player)) return No.member;
    if (society.serverId !== player.role.serverId) return REFUSED;
    if (society.closed) return No.closed;
    if (fightAttributes(player).convertFight() < society.power) return No.weak;
    return this.isFull(society) ? No.full : 0;
  }

  /** Asks several at once: the first that lets him in takes him. Refused only when none of them hears him. */
  apply(player: Player, societyIds: readonly string[]): number {
    const asked = societyIds.flatMap((id) => this.get(id) ?? []);
    const refusals = asked.map((society) => this.entryRefusal(player, society));
    const open = asked.filter((_, i) => refusals[i] === 0);
    if (open.length === 0) return refusals[0] ?? REFUSED;
    const ready = open.find(({ approves }) => approves);
    if (ready) this.join(player, ready);
    for (const society of ready ? [] : open) {
      if (society.applications.includes(player.id)) continue;
      society.applications.push(player.id);
      this.changed(society);
    }
    return 0;
  }

  /** The one who answers has been asked whether he may. */
  decide(society: T, applicantId: number, isWelcome: boolean): number {
    if (!society.applications.includes(applicantId)) return No.stranger;
    const applicant = personOf(applicantId);
    if (isWelcome && this.isFull(society)) return No.full;
    society.applications = society.applications.filter((id) => id !== applicantId);
    if (isWelcome && applicant && !this.of(applicant)) this.join(applicant, society);
    else this.changed(society);
    return 0;
  }

  join(player: Player, society: T): void {
    const known = society.members.filter(({ id }) => personOf(id));
    society.members = [...known, { id: player.id, since: clock.now() }];
    this.index.set(player.id, society.id);
    for (const other of this.on(society.serverId)) {
      if (!other.applications.includes(player.id)) continue;
      other.applications = other.applications.filter((id) => id !== player.id);
      if (other !== society) this.changed(other);
    }
    this.rules.moved?.(player, society, true);
    this.changed(society);
  }

  /** Who leads others hands over before he goes. */
  quit(player: Player): number {
    const society = this.of(player);
    if (!society) return No.stranger;
    if (this.isLeader(player, society)) return No.leader;
    return this.part(player, society);
  }

  remove(leader: Player, memberId: number): number {
    const society = this.of(leader);
    const member = personOf(memberId);
    if (!society || !this.isLeader(leader, society)) return No.notLeader;
    if (!member || member === leader || this.of(member) !== society) return No.stranger;
    return this.part(member, society);
  }

  dissolve(leader: Player): number {
    const society = this.of(leader);
    if (!society || !this.isLeader(leader, society)) return No.notLeader;
    if (this.rules.isBusy?.(society)) return No.busy;
    const members = this.membersOf(society);
    for (const { id } of society.members) this.index.delete(id);
    delete this.kept().all[society.id];
    World.instance.store.changed();
    for (const member of members) this.rules.moved?.(member, society, false);
    return 0;
  }

  handOver(leader: Player, memberId: number): number {
    const society = this.of(leader);
    if (!society || !this.isLeader(leader, society)) return No.notLeader;
    return this.lead(society, memberId);
  }

  /** Lets a member lead from now on. */
  lead(society: T, memberId: number): number {
    const member = society.members.find(({ id }) => id === memberId);
    if (!member || !personOf(memberId)) return No.stranger;
    if (this.rules.isBusy?.(society)) return No.busy;
    society.members = [member, ...society.members.filter((other) => other !== member)];
    this.changed(society);
    return 0;
  }

  /** To be called when a feature has changed something of it. */
  changed(society: T): void {
    World.instance.store.changed();
    this.rules.changed?.(society);
  }

  // ---- how they are kept

  /** Who sends a member away has been asked whether he may. */
  part(member: Player, society: T): number {
    if (this.rules.isBusy?.(society)) return No.busy;
    society.members = society.members.filter(({ id }) => id !== member.id);
    this.index.delete(member.id);
    this.rules.moved?.(member, society, false);
    this.changed(society);
    return 0;
  }

  private make(serverId: number, own: Partial<T> & Pick<Society, "name" | "members">): T {
    const id = `${ids().next++}`;
    const common = { id, serverId, applications: [], power: 0, approves: false, closed: false };
    const society = { ...common, ...this.rules.fresh(), ...own } as unknown as T;
    this.kept().all[id] = society;
    for (const member of society.members) this.index.set(member.id, id);
    World.instance.store.changed();
    return society;
  }

  /** Reads who belongs where after a start, and lets the sample people of a server found theirs. */
  private settle(serverId: number): void {
    const kept = this.kept();
    if (this.indexed !== kept) {
      this.indexed = kept;
      this.index = new Map(
        Object.values(kept.all).flatMap(({ id, members }) => members.map((member) => [member.id, id] as const)),
      );
      // Roles that are replaced leave nobody behind.
      for (const society of Object.values(kept.all)) {
        if (this.membersOf(society).length === 0) delete kept.all[society.id];
        else kept.all[society.id] = completed(society, this.rules.fresh() as T);
      }
    }
    if (kept.made.includes(serverId)) return;
    kept.made.push(serverId);
    for (const sample of this.rules.samples(serverId)) this.make(serverId, sample);
  }
}
