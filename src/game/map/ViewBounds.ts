/** In pixels, or in tiles. */
export interface Rect {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

const EMPTY: Rect = { x: 0, y: 0, width: 0, height: 0 };

/** The window through which the maps of a scene are seen. It never looks beyond them; y runs up. */
export class ViewBounds {
  /** The view has moved since its owner has looked at it. */
  force = true;
  /** Maps that are smaller than the screen are drawn larger, until they fill it. */
  zoom = 1;
  private screen = { width: 0, height: 0 };
  private outer = EMPTY;
  private inner = EMPTY;
  private x = 0;
  private y = 0;
  private width = 0;
  private height = 0;

  /** The size of the screen, in pixels. */
  set viewport(screen: Pick<Rect, "width" | "height">) {
    this.screen = screen;
    this.reset(this.outer);
  }

  /** The area that all maps cover together. */
  reset(outer: Rect): void {
    const { screen } = this;
    this.outer = outer;
    this.zoom = outer.width > 0 ? Math.max(1, screen.width / outer.width, screen.height / outer.height) : 1;
    this.width = Math.floor(screen.width / this.zoom);
    this.height = Math.floor(screen.height / this.zoom);
    const width = Math.min(this.width, outer.width);
    const height = Math.min(this.height, outer.height);
    this.inner = {
      x: outer.x + (width >> 1),
      y: outer.y + (height >> 1),
      width: outer.width - width,
      height: outer.height - height,
    };
    this.force = true;
  }

  updateOffset(x: number, y: number): void {
    const { inner } = this;
    const nextX = Math.trunc(Math.max(inner.x, Math.min(inner.x + inner.width, x)));
    const nextY = Math.trunc(Math.max(inner.y, Math.min(inner.y + inner.height, -y)));
    if (nextX === this.x && nextY === this.y) return;
    this.x = nextX;
    this.y = nextY;
    this.force = true;
  }

  get offsetX(): number {
    return this.x;
  }

  get offsetY(): number {
    return -this.y;
  }

  get showArea(): Rect {
    const { width, height } = this;
    return { x: this.x - (width >> 1), y: this.y - (height >> 1), width, height };
  }

  /** The tiles of a map that can be seen; none when it lies elsewhere. */
  getViewArea(tileWidth: number, tileHeight: number, map: Rect): Rect {
    const [w, h] = [this.width >> 1, this.height >> 1];
    const [x, y] = [this.x - map.x, this.y - map.y];
    if (x + w < 0 || x - w > map.width || y + h < 0 || y - h > map.height) return EMPTY;
    const left = Math.max(0, Math.floor((x - w) / tileWidth));
    const top = Math.max(0, Math.floor((y - h) / tileHeight));
    const right = Math.min(Math.ceil(map.width / tileWidth), Math.ceil((x + w) / tileWidth));
    const bottom = Math.min(Math.ceil(map.height / tileHeight), Math.ceil((y + h) / tileHeight));
    return { x: left, y: top, width: right - left, height: bottom - top };
  }
}
