import { mkdirSync, readFileSync, renameSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import type { RoleData } from "./Player";

interface Saved {
  nextId: number;
  roles: RoleData[];
}

const SAVE_AFTER_MS = 1000;

/** All roles, kept in one file that is always whole. */
export class Store {
  private readonly saved: Saved;
  private timer: NodeJS.Timeout | null = null;

  /** Without a file everything is forgotten at the end. */
  constructor(private readonly file: string | null) {
    this.saved = this.read() ?? { nextId: 100_000_001, roles: [] };
  }

  find(account: string, serverId: number): RoleData | null {
    return this.saved.roles.find((role) => role.account === account && role.serverId === serverId) ?? null;
  }

  hasName(name: string, serverId: number): boolean {
    return this.saved.roles.some((role) => role.name === name && role.serverId === serverId);
  }

  /** All roles of this machine, the one played last at the end. */
  get roles(): readonly RoleData[] {
    return [...this.saved.roles].sort((a, b) => a.lastLogin - b.lastLogin);
  }

  create(role: Omit<RoleData, "id" | "createdAt" | "lastLogin" | "parts">): RoleData {
    const made = { ...role, id: this.saved.nextId++, createdAt: Date.now(), lastLogin: 0, parts: {} };
    this.saved.roles.push(made);
    this.changed();
    return made;
  }

  /** Writes soon; many changes make one file. */
  changed(): void {
    if (!this.file || this.timer) return;
    this.timer = setTimeout(() => this.save(), SAVE_AFTER_MS);
    this.timer.unref();
  }

  save(): void {
    if (this.timer) clearTimeout(this.timer);
    this.timer = null;
    if (!this.file) return;
    mkdirSync(dirname(this.file), { recursive: true });
    const half = `${this.file}.new`;
    writeFileSync(half, JSON.stringify(this.saved));
    renameSync(half, this.file);
  }

  private read(): Saved | null {
    if (!this.file) return null;
    try {
      return JSON.parse(readFileSync(this.file, "utf8")) as Saved;
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code === "ENOENT") return null;
      const broken = `${this.file}.broken`;
      renameSync(this.file, broken);
      console.error(`the saved players can't be read and were put aside as ${broken}:`, error);
      return null;
    }
  }
}
