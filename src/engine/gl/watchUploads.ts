import { Resource } from "../resource/Resource";

/** What a texture without a note turns out to be, once it is filled or gets its size. */
export type UploadTold = (texture: WebGLTexture, kind: string, bytes: number) => void;

/** Tells of every picture that the context takes for a flat texture, also of those that the renderer makes by itself. */
export function watchUploads(gl: WebGL2RenderingContext, told: UploadTold): void {
  const upload = gl.texImage2D as (...args: unknown[]) => void;
  gl.texImage2D = (...args: unknown[]) => {
    upload.apply(gl, args);
    const [target, level] = args;
    const texture: WebGLTexture | null = gl.getParameter(gl.TEXTURE_BINDING_2D);
    if (target !== gl.TEXTURE_2D || level !== 0 || !texture) return;
    // With its size in the call it comes from numbers or stays empty, else from a picture.
    const source = args.at(-1);
    if (args.length > 6) told(texture, source ? "DataTexture2D" : "RenderTexture", sizeOf(args[3], args[4]));
    else told(texture, isCanvas(source) ? "WebGLCanvas" : "Texture2D", sizeOfPicture(source));
  };
}

const sizeOf = (width: unknown, height: unknown): number => Resource.getResourceSize(Number(width), Number(height));

function sizeOfPicture(source: unknown): number {
  return source instanceof Object && "width" in source && "height" in source ? sizeOf(source.width, source.height) : 0;
}

const isCanvas = (source: unknown): boolean => source instanceof Object && "getContext" in source;
