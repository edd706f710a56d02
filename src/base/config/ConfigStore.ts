import type { Cfgs, RowOf, TableName } from "../../../content/table";
import { ByteReader } from "../../utils/ByteReader";
import { ConfigTable, plainKey } from "./ConfigTable";
import type { AnyRow } from "./rows";

const EARLIEST_SWITCH = 2024;
const LATEST_SWITCH = 2038;

/** Every configuration table of the game. Nothing in it can be changed. */
export class ConfigStore {
  /** 1 as soon as the first table data is in. */
  status = 0;
  dataSize = 0;
  /** When the chosen server opened, in milliseconds: some tables have another version for newer servers. */
  serverOpenTime: () => number = () => 0;
  private readonly blocks = new Map<string, Uint8Array>();
  private readonly tables = new Map<string, ConfigTable | null>();
  private switches: Map<string, AnyRow> | null = null;

  /** Takes in a bundle of tables. A damaged one throws and changes nothing. */
  loadBundle(data: ArrayBuffer | Uint8Array): void {
    const bytes = data instanceof Uint8Array ? data : new Uint8Array(data);
    const reader = new ByteReader(bytes);
    const taken: [name: string, block: Uint8Array][] = [];
    for (let left = reader.u16(); left > 0; left--) taken.push([reader.shortText(), reader.block()]);
    for (const [name, block] of taken) this.take(name, block);
    this.status = 1;
    this.dataSize += bytes.length;
  }

  loadTable(name: string, data: ArrayBuffer | Uint8Array): void {
    const bytes = data instanceof Uint8Array ? data : new Uint8Array(data);
    this.take(name, bytes);
    this.status = 1;
    this.dataSize += bytes.length;
  }

  /** The rows in table order. */
  rows<N extends TableName>(name: N): readonly RowOf<N>[] {
    return (this.table(name)?.list ?? []) as readonly RowOf<N>[];
  }

  all<N extends TableName>(name: N): Cfgs<N> {
    return (this.table(name)?.all ?? {}) as Cfgs<N>;
  }

  row<N extends TableName>(name: N, key: string | number): RowOf<N> | null {
    return (this.table(name)?.byKey.get(plainKey(key)) ?? null) as RowOf<N> | null;
  }

  /** The switch row of a table, if it has one. */
  switchOf(name: string): AnyRow | null {
    if (!name || name === "changeAB") return null;
    this.switches ??= new Map((this.read("changeAB")?.list ?? []).map((row) => [`${row.TA}`, row]));
    return this.switches.get(name) ?? null;
  }

  /** The table to read in place of another: servers opened on or after a date have their own. */
  nameToRead(name: string): string {
    const row = this.switchOf(name);
    const start = row?.st as readonly number[] | undefined;
    if (!row || !start || start.length < 3) return name;
    const [year = 0, month = 1, day = 1] = start;
    if (year < EARLIEST_SWITCH || year >= LATEST_SWITCH) return name;
    return this.serverOpenTime() >= new Date(year, month - 1, day).getTime() ? `${row.TB}` : name;
  }

  /** Forgets which tables are switched, for another server. */
  forgetSwitches(): void {
    this.switches = null;
  }

  private table(name: string): ConfigTable | null {
    return this.read(this.nameToRead(name));
  }

  private take(name: string, block: Uint8Array): void {
    this.blocks.set(name, block);
    this.tables.delete(name);
    if (name === "changeAB") this.forgetSwitches();
  }

  /** A table that is missing or damaged counts as empty and is named once in the log. */
  private read(name: string): ConfigTable | null {
    const known = this.tables.get(name);
    if (known !== undefined) return known;
    const block = this.blocks.get(name);
    let table: ConfigTable | null = null;
    try {
      if (block) table = new ConfigTable(name, block, undefined);
      else if (this.status === 0) return null;
      else console.warn("there is no table", name);
    } catch (error) {
      console.error("table", name, error);
    }
    this.tables.set(name, table);
    return table;
  }
}

export const configStore = new ConfigStore();
