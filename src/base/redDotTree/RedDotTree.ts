/*
 * Gives callers access by path to a tree of counters and leaves the counting to the nodes. A
 * changed leaf makes its parents recount, and a node whose count changes calls its listener.
 * Parents must be added before their children.
 */
import { RedDotTreeNode } from "./RedDotTreeNode";

/** Counters addressed by "$"-separated paths. */
export class RedDotTree {
  readonly rootNode = new RedDotTreeNode("", false);

  addNode(path: string, isNum = true): RedDotTreeNode | null {
    return this.rootNode.addNode(path, isNum);
  }

  registerCallback(path: string, callback: ((count: number) => void) | null): boolean {
    const node = this.rootNode.getNode(path);
    if (!node) return false;
    if (node.setCallback(callback)) return true;
    RedDotTreeNode.logError(`RedDotTree: ${path} override existing callback failed:`);
    return false;
  }

  unRegisterCallback(path: string): boolean {
    return this.registerCallback(path, null);
  }

  /** -1 when no node has that path. */
  getRedDotNum(path: string): number {
    return this.rootNode.getNode(path)?.redNum ?? -1;
  }

  /**
   * False for a missing node, an unchanged count, or a node with children, which ignores the
   * write.
   */
  changeRedDotNum(path: string, count: number): boolean {
    const node = this.rootNode.getNode(path);
    const before = node?.redNum;
    if (node) node.redNum = count;
    return node?.redNum !== before;
  }

  getRedDotState(path: string): boolean {
    return this.getRedDotNum(path) > 0;
  }

  /**
   * A missing leaf is first created as a boolean node; without its parent nothing is made and the
   * answer is false.
   */
  setRedDotState(path: string, on: boolean): boolean {
    if (!this.rootNode.getNode(path)) this.addNode(path, false);
    return this.changeRedDotNum(path, on ? 1 : 0);
  }
}
