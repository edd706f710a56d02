import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import { int, text } from "../../src/net/message";
import { clock } from "./clock";
import type { RoleData } from "./Player";

const FIRST_ID = 100_000_001;
const SAVE_AFTER_MS = 1000;
/** A disk that is full, or a folder that is closed, gets another chance. */
const TRY_AGAIN_AFTER_MS = 10_000;

/** All roles, kept in one file that is always whole. The file before it stays beside it. */
export class Store {
  /** All roles of this machine. */
  readonly roles: RoleData[];
  /** What belongs to no single role, by the names of `worldPart`. */
  readonly world: Record<string, unknown>;
  private nextId: number;
  private timer: NodeJS.Timeout | null = null;

  /** Without a file everything is forgotten at the end. */
  constructor(private readonly file: string | null) {
    const { roles, world } = file ? keptIn(file) : NOTHING;
    this.roles = [...roles];
    this.world = { ...world };
    this.nextId = Math.max(FIRST_ID, ...this.roles.map(({ id }) => id + 1));
  }

  find(account: string, serverId: number): RoleData | null {
    return this.roles.find((role) => role.account === account && role.serverId === serverId) ?? null;
  }

  hasName(name: string, serverId: number): boolean {
    return this.roles.some((role) => role.name === name && role.serverId === serverId);
  }

  /** A new role takes the place of the one that the account had on this server. */
  create(role: Omit<RoleData, "id" | "createdAt" | "lastLogin" | "parts">): RoleData {
    const old = this.find(role.account, role.serverId);
    if (old) this.roles.splice(this.roles.indexOf(old), 1);
    const made = { ...role, id: this.nextId++, createdAt: clock.now(), lastLogin: 0, parts: {} };
    this.roles.push(made);
    this.changed();
    return made;
  }

  /** Writes soon; many changes make one file. */
  changed(): void {
    this.saveAfter(SAVE_AFTER_MS);
  }

  /** Writes now. Where that fails the game goes on, and the next try comes by itself. */
  save(): void {
    if (this.timer) clearTimeout(this.timer);
    this.timer = null;
    if (!this.file) return;
    try {
      mkdirSync(dirname(this.file), { recursive: true });
      writeFileSync(halfOf(this.file), JSON.stringify({ roles: this.roles, world: this.world }));
      move(this.file, lastOf(this.file));
      renameSync(halfOf(this.file), this.file);
    } catch (error) {
      console.error("the players could not be saved, the next try follows:", error);
      this.saveAfter(TRY_AGAIN_AFTER_MS);
    }
  }

  private saveAfter(ms: number): void {
    if (!this.file || this.timer) return;
    this.timer = setTimeout(() => this.save(), ms);
    this.timer.unref();
  }
}

const halfOf = (file: string): string => `${file}.new`;
const lastOf = (file: string): string => `${file}.last`;
const brokenOf = (file: string): string => `${file}.broken`;

function move(from: string, to: string): void {
  if (existsSync(from)) renameSync(from, to);
}

interface Kept {
  readonly roles: readonly RoleData[];
  readonly world: Readonly<Record<string, unknown>>;
}
const NOTHING: Kept = { roles: [], world: {} };

/** What a file holds. What is broken stays aside and comes, where it can, from the file before. */
function keptIn(file: string): Kept {
  // The end came while a save changed the names.
  if (!existsSync(file)) move(halfOf(file), file);
  if (!existsSync(file)) return NOTHING;
  const { roles, world, fault } = read(file);
  if (!fault) return { roles, world };
  move(file, brokenOf(file));
  const older = existsSync(lastOf(file)) ? read(lastOf(file)) : NOTHING;
  const lost = older.roles.filter(({ id }) => !roles.some((role) => role.id === id));
  console.error(
    `${brokenOf(file)} keeps a file of players that is broken: ${fault}; ${lost.length} came from an older one`,
  );
  return { roles: [...roles, ...lost], world: { ...older.world, ...world } };
}

function read(file: string): Kept & { readonly fault: unknown } {
  try {
    // Editors may put a mark of byte order before what they save.
    const content = Object(JSON.parse(readFileSync(file, "utf8").replace(/^\uFEFF/, ""))) as Record<string, unknown>;
    const { roles } = content;
    const world = Object(content.world) as Kept["world"];
    if (!Array.isArray(roles)) return { roles: [], world, fault: "it has no list of roles" };
    const whole = roles.filter(isRole);
    return {
      roles: whole,
      world,
      fault: whole.length < roles.length && `only ${whole.length} of ${roles.length} roles are whole`,
    };
  } catch (error) {
    return { ...NOTHING, fault: error };
  }
}

function isRole(value: unknown): value is RoleData {
  const { id, account, serverId, name, sex, createdAt, lastLogin, parts } = Object(value) as Record<string, unknown>;
  const isNamed = text(account) && text(name);
  return isNamed && [id, serverId, sex, createdAt, lastLogin].every(int) && Object(parts) === parts;
}
