import type { Cfgs, RowOf, TableName } from "../../../content/table";
import { ByteReader } from "../../utils/ByteReader";
import { ConfigTable, type TableData } from "./ConfigTable";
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
  /** Where tables lie that nobody has taken in. */
  elsewhere: (name: string) => TableData | null = () => null;
  private readonly data = new Map<string, TableData>();
  private readonly decoded = new Map<string, ConfigTable | null>();
  /** The table that answers for each name on the chosen server. */
  private readonly answering = new Map<string, ConfigTable | null>();
  private switches: ReadonlyMap<unknown, AnyRow> | null = null;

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

  loadTable(name: string, data: TableData): void {
    this.take(name, data);
    this.status = 1;
    this.dataSize += data.length;
  }

  has(name: string): boolean {
    return this.data.has(name);
  }

  /** The rows in table order. */
  rows<N extends TableName>(name: N): readonly RowOf<N>[] {
    return (this.table(name)?.list ?? []) as readonly RowOf<N>[];
  }

  all<N extends TableName>(name: N): Cfgs<N> {
    return (this.table(name)?.all ?? {}) as Cfgs<N>;
  }

  row<N extends TableName>(name: N, key: string | number): RowOf<N> | null {
    return (this.table(name)?.get(key) ?? null) as RowOf<N> | null;
  }

  /** The switch row of a table, if it has one. */
  switchOf(name: string): AnyRow | null {
    if (!name || name === "changeAB") return null;
    this.switches ??= new Map((this.decode("changeAB")?.list ?? []).map((row) => [row.TA, row]));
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
    this.answering.clear();
  }

  private table(name: string): ConfigTable | null {
    let table = this.answering.get(name);
    if (table === undefined) {
      table = this.decode(this.nameToRead(name));
      if (this.status === 1) this.answering.set(name, table);
    }
    return table;
  }

  private take(name: string, data: TableData): void {
    this.data.set(name, data);
    this.decoded.delete(name);
    this.forgetSwitches();
  }

  /** A table that is missing or damaged counts as empty and is named once in the log. */
  private decode(name: string): ConfigTable | null {
    const known = this.decoded.get(name);
    if (known !== undefined) return known;
    const data = this.data.get(name) ?? this.elsewhere(name);
    if (data === null && this.status === 0) return null;
    let table: ConfigTable | null = null;
    try {
      if (data === null) console.warn("there is no table", name);
      else table = new ConfigTable(name, data);
    } catch (error) {
      console.error("table", name, error);
    }
    this.decoded.set(name, table);
    return table;
  }
}

export const configStore = new ConfigStore();
