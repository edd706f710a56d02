import type { Sprite } from "../../engine/display/Sprite";

/** A node, the room after it, and how far it is raised above the middle of its row. */
type Element = readonly [node: Sprite, space?: number, padding?: number];

interface Placed {
  readonly node: Sprite;
  readonly x: number;
  readonly y: number;
}

/** Rows of texts and pictures, stacked upwards from a point and centred over it. */
export class TitleLayout {
  private readonly rows: { readonly space: number; readonly layer: readonly Element[] }[] = [];
  private placed: readonly Placed[] | null = null;

  /** Adds what is there of a row, so far above the row before. */
  pushLayout(space: number, ...elements: readonly (Element | readonly [undefined, ...number[]])[]): void {
    const layer = elements.filter((element): element is Element => element[0] !== undefined);
    if (layer.length > 0) this.rows.push({ space, layer });
  }

  get isStale(): boolean {
    return this.placed === null;
  }

  /** An element has another size. */
  stale(): void {
    this.placed = null;
  }

  moveTo(x: number, y: number): void {
    this.placed ??= this.place();
    for (const { node, x: left, y: top } of this.placed) node.pos(x + left, y + top);
  }

  /** In whole pixels, so that letters stay sharp. */
  private place(): Placed[] {
    let bottom = 0;
    return this.rows.flatMap(({ space, layer }) => {
      const heights = layer.map(([node]) => node.height);
      const height = Math.max(...heights);
      const top = bottom - space - height;
      bottom = top;
      let left = -layer.reduce((sum, [node, after = 0]) => sum + node.width + after, 0) / 2;
      return layer.map(([node, after = 0, padding = 0], i) => {
        const x = Math.round(left);
        left += node.width + after;
        return { node, x, y: Math.round(top + (height - (heights[i] ?? 0)) / 2 - padding) };
      });
    });
  }
}
