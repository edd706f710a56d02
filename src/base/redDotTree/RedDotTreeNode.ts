type Callback = (count: number) => void;

/** A counter in a tree. Inner nodes follow their children: a counting node sums them, a boolean node is 1 or 0. */
export class RedDotTreeNode {
  static errorFucntion: (...message: unknown[]) => void = console.error;

  static logError(...message: unknown[]): void {
    RedDotTreeNode.errorFucntion(...message);
  }

  readonly children = new Map<string, RedDotTreeNode>();
  parent: RedDotTreeNode | null = null;
  callback: Callback | null = null;
  private count = 0;

  constructor(
    readonly name: string,
    readonly isNum: boolean,
  ) {}

  get redNum(): number {
    return this.count;
  }

  /** Only nodes without children are set from outside. */
  set redNum(value: number) {
    if (this.children.size === 0) this.changeRedNum(value);
  }

  addNode(subPath: string, isNum = true): RedDotTreeNode | null {
    const parts = subPath.split("$");
    const name = parts.pop() ?? "";
    let parent: RedDotTreeNode = this;
    for (const part of parts) {
      const next = parent.children.get(part);
      if (!next) {
        RedDotTreeNode.logError(`RedDotTree: can't find parent ${part} of path ${subPath}`);
        return null;
      }
      parent = next;
    }
    if (parent.children.has(name)) {
      RedDotTreeNode.logError(`RedDotTree: can't add the same node twice: ${subPath}`);
      return null;
    }
    const node = new RedDotTreeNode(name, isNum);
    node.parent = parent;
    parent.children.set(name, node);
    return node;
  }

  getNode(subPath: string): RedDotTreeNode | null {
    if (!subPath) return null;
    let node: RedDotTreeNode | undefined = this;
    for (const part of subPath.split("$")) node = node?.children.get(part);
    return node ?? null;
  }

  /** The first callback stays until it is taken back; a new one hears the present count at once. */
  setCallback(callback: Callback | null): boolean {
    if (callback && this.callback) return false;
    this.callback = callback;
    this.doCallback();
    return true;
  }

  doCallback(): void {
    this.callback?.(this.count);
  }

  changeRedNum(count: number): void {
    if (count === this.count) return;
    const diff = count - this.count;
    this.count = count;
    this.doCallback();
    this.parent?.changeDiffValueByChild(diff);
  }

  changeDiffValueByChild(diff: number): void {
    if (this.isNum) this.changeRedNum(this.count + diff);
    else this.changeRedNum([...this.children.values()].some((child) => child.count > 0) ? 1 : 0);
  }
}
