import {
  ExtensionType,
  extensions,
  type GLTextureUploader,
  type GlRenderingContext,
  type GlTexture,
  TextureSource,
} from "pixi.js";

interface Area {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

/** With more changes than this, one large piece reaches the GPU faster than many small ones. */
const MOST_PIECES = 8;

/** A canvas that sends only what has been drawn on it since the last time to the GPU. */
export class PageSource extends TextureSource<HTMLCanvasElement> {
  private readonly pen: CanvasRenderingContext2D;
  private changes: Area[] = [];

  constructor(width: number, height: number) {
    const canvas = document.createElement("canvas");
    canvas.width = width;
    canvas.height = height;
    // Kept in memory: from there small pieces reach the GPU without waiting for it.
    const pen = canvas.getContext("2d", { willReadFrequently: true });
    if (!pen) throw new Error("there is no canvas to draw texts on");
    super({ resource: canvas, width, height, autoGarbageCollect: false, alphaMode: "premultiply-alpha-on-upload" });
    this.uploadMethodId = uploader.extension.name;
    this.pen = pen;
  }

  /** Clears a rectangle and draws on it, from its top left corner. */
  draw(x: number, y: number, width: number, height: number, paint: (pen: CanvasRenderingContext2D) => void): void {
    const { pen } = this;
    pen.save();
    pen.beginPath();
    pen.rect(x, y, width, height);
    pen.clip();
    pen.clearRect(x, y, width, height);
    pen.translate(x, y);
    paint(pen);
    pen.restore();
    this.changes.push({ x, y, width, height });
  }

  sendChanges(): void {
    if (this.changes.length > 0) this.update();
  }

  /** @internal What the GPU has not seen yet. */
  takeChanges(): readonly Area[] {
    const { changes } = this;
    this.changes = [];
    if (changes.length <= MOST_PIECES) return changes;
    const x = Math.min(...changes.map((area) => area.x));
    const y = Math.min(...changes.map((area) => area.y));
    const right = Math.max(...changes.map((area) => area.x + area.width));
    const bottom = Math.max(...changes.map((area) => area.y + area.height));
    return [{ x, y, width: right - x, height: bottom - y }];
  }
}

const uploader = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: "text-page" },
  id: "text-page",
  upload(source: TextureSource, texture: GlTexture, gl: GlRenderingContext, version: number): void {
    const page = source as PageSource;
    const changes = page.takeChanges();
    const { target, format, type } = texture;
    const { width, height } = page.resource;
    const isNew = texture.width !== width || texture.height !== height;
    if (isNew || version < 2) {
      gl.texImage2D(target, 0, texture.internalFormat, format, type, page.resource);
      texture.width = width;
      texture.height = height;
      return;
    }
    for (const area of changes) {
      gl.pixelStorei(gl.UNPACK_SKIP_PIXELS, area.x);
      gl.pixelStorei(gl.UNPACK_SKIP_ROWS, area.y);
      gl.texSubImage2D(target, 0, area.x, area.y, area.width, area.height, format, type, page.resource);
    }
    gl.pixelStorei(gl.UNPACK_SKIP_PIXELS, 0);
    gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
  },
} satisfies GLTextureUploader & { extension: object };

extensions.add(uploader);
