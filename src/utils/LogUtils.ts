/** Details of single subjects, by number: 0 loading of files, 7 missing item icons. Silent until one is switched on. */
export class LogUtils {
  private static readonly enabled = new Set<number>();

  static enable(subject: number): void {
    LogUtils.enabled.add(subject);
  }

  /** Goes the way of plain console lines, which formal builds silence. */
  static info(subject: number, ...text: readonly unknown[]): void {
    if (LogUtils.enabled.has(subject)) console.log(...text);
  }
}
