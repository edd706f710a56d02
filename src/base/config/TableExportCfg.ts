/** What the table build and the client agree on. */
export const TableExportCfg = {
  /** The bundles that hold all tables. */
  cfgNameList: ["configBytesk.obj", "configByteso.obj", "configBytesp.obj", "configBytesz.obj"],
  /** Tables that a zip archive holds as row bytes, not as JSON. */
  rowByteTablesAry: [] as string[],
  /** Columns of a table whose texts may be language keys. Tables name their own; what stands here goes first. */
  langHeadObject: {} as Record<string, readonly number[]>,
} as const;
