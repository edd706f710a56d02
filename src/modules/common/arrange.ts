import { Sprite } from "../../engine/display/Sprite";

/** Sets nodes side by side, from the first one's place on. */
export function chainArr(nodes: readonly Sprite[], gap = 0): void {
  let x = nodes[0]?.x ?? 0;
  for (const node of nodes) {
    node.x = x;
    x += node.displayWidth + gap;
  }
}

/** Sets nodes side by side in the middle of a width. */
export function centerChainArr(width: number, nodes: readonly Sprite[], gap = 0): void {
  const [first] = nodes;
  if (!first) return;
  const total = nodes.reduce((sum, node) => sum + node.displayWidth + gap, -gap);
  first.x = (width - total) / 2;
  chainArr(nodes, gap);
}

/** Sets all children of a container side by side in its middle, as wide as they are without their scale. */
export function childrenCenterH(container: Sprite, gap = 10): void {
  const nodes: Sprite[] = [];
  for (let i = 0; i < container.numChildren; i++) {
    const child = container.getChildAt(i);
    if (child instanceof Sprite) nodes.push(child);
  }
  const total = nodes.reduce((sum, node) => sum + node.width + gap, -gap);
  let x = (container.width - total) / 2;
  for (const node of nodes) {
    node.x = x;
    x += node.width + gap;
  }
}
