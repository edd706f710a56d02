import { unzipSync } from "fflate";
import type { RowOf, TableName } from "../../../content/table";
import { WxZipReader } from "../platform/WxZipReader";
import { configStore } from "./ConfigStore";
import type { AnyRow } from "./rows";
import { TableExportCfg } from "./TableExportCfg";

/** The tables' part of `GlobalData`: how they come in, and whole tables by name. */
export class ConfigTables {
  /** The tables come as one zip archive; the preload decides before it starts. */
  static useZip = true;

  /** On mini-game hosts: how many bytes the file of each table has. */
  static get tableLength(): Readonly<Record<string, number>> {
    return WxZipReader.tableLength;
  }

  static get configStatus(): number {
    return configStore.status;
  }

  static get configDataSize(): number {
    return configStore.dataSize;
  }

  /** Takes in a bundle of tables. A damaged one throws and changes nothing. */
  static loadConfiguration(data: ArrayBuffer | Uint8Array): void {
    configStore.loadBundle(data);
  }

  static initConfigurationByZip(tableName: string, data: ArrayBuffer | Uint8Array): void {
    configStore.loadTable(tableName, data instanceof Uint8Array ? data : new Uint8Array(data));
  }

  static initConfigurationByZipJson(tableName: string, data: string): void {
    configStore.loadTable(tableName, data);
  }

  /** Takes in the archive of all tables; false when it can't be opened. */
  static loadArchive(data: ArrayBuffer | Uint8Array): boolean {
    const start = performance.now();
    try {
      for (const [name, bytes] of Object.entries(unzipSync(new Uint8Array(data)))) {
        if (TableExportCfg.rowByteTablesAry.includes(name)) ConfigTables.initConfigurationByZip(name, bytes);
        else ConfigTables.initConfigurationByZipJson(name, new TextDecoder().decode(bytes));
      }
    } catch (error) {
      console.error("Error while unzipping file:config", error);
      return false;
    }
    console.log("tables cost:", performance.now() - start);
    return true;
  }

  /** On mini-game hosts the tables stay in files on the device and are read when they are asked for. */
  static wxInitConfiguration(): void {
    const lengths = WxZipReader.getStringData("_lengthTable");
    WxZipReader.tableLength = lengths ? JSON.parse(lengths) : {};
    configStore.status = 1;
    configStore.elsewhere = (name) => {
      if (!ConfigTables.isRowBytes(name)) return WxZipReader.getStringData(name);
      const bytes = WxZipReader.getData(name);
      return bytes && new Uint8Array(bytes);
    };
  }

  static isConfigReady(): boolean {
    return configStore.status === 1;
  }

  static hasConfig(tableName: string): boolean {
    return configStore.has(tableName);
  }

  static isRowBytes(tableName: string): boolean {
    return ConfigTables.useZip && TableExportCfg.rowByteTablesAry.includes(tableName);
  }

  /** The rows in table order; they answer by column number and by name. */
  static getConfig<N extends TableName>(tableName: N): readonly RowOf<N>[] {
    return configStore.rows(tableName);
  }

  /** The row that switches a table by the server's opening date, if it has one. */
  static getChangeAGCfg(tableName: string): AnyRow | null {
    return configStore.switchOf(tableName);
  }

  static getChangeABName(tableName: string): string {
    return configStore.nameToRead(tableName);
  }
}
