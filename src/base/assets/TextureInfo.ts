/*
 * Turns the bytes of a KTX or DDS file into a pixi CompressedSource. A parse method checks the
 * header and keeps format, size, data offset and buffer on the instance; the upload method for
 * that container then finds the one level, and both uploads end in the same check of its length.
 * Parsing has to come first, since an upload without a buffer throws. A successful upload lets go
 * of the buffer, so each one needs a parse before it.
 */
import { CompressedSource, type TEXTURE_FORMATS } from "pixi.js";
import { EngineGPU } from "./EngineGPU";
import { TextureFormat } from "./TextureFormat";

/** What a compressed texture file holds. */
export enum TextureType {
  RGBA = 0,
  /** ASTC blocks. */
  Ktx = 1,
  /** S3TC blocks. */
  KtxPC = 2,
  DDS = 3,
}

const KTX_MARK = [0xab, 0x4b, 0x54, 0x58, 0x20, 0x31, 0x31, 0xbb, 0x0d, 0x0a, 0x1a, 0x0a];
const SAME_ENDIAN = 0x04030201;
const KTX_HEADER = 64;
const DDS_MARK = 0x20534444;
const FOUR_CC = 0x4;
const MIPMAP_COUNT = 0x20000;
const DXT: Readonly<Record<string, TextureFormat>> = { DXT1: TextureFormat.DXT1, DXT5: TextureFormat.DXT5 };

/** How the renderer calls a format, and the pixels and bytes of one of its blocks. */
interface Blocks {
  readonly name: TEXTURE_FORMATS;
  readonly width: number;
  readonly height: number;
  readonly bytes: number;
}

const S3TC = { width: 4, height: 4 };
/** In the order of their GL numbers. */
const ASTC_BLOCKS = ["4x4", "5x4", "5x5", "6x5", "6x6", "8x5", "8x6", "8x8", "10x5", "10x6", "10x8"]
  .concat("10x10", "12x10", "12x12")
  .map((size): Blocks => {
    const [width = 0, height = 0] = size.split("x").map(Number);
    return { name: `astc-${size}-unorm` as TEXTURE_FORMATS, width, height, bytes: 16 };
  });
const GL_DXT1 = 0x83f1;
const GL_DXT5 = 0x83f3;
const GL_ASTC = 0x93b0;
/** The same blocks, marked as colours for the eye: unpacked as such they would come out too dark here. */
const GL_ASTC_SRGB = 0x93d0;

/**
 * An index outside the table gives undefined, so the second lookup takes over. 0x93d4 is index 36
 * in the first, which misses, and index 4 in the second: 6x6. Undefined from both means that the
 * format isn't ASTC.
 */
const astcOf = (glFormat: number): Blocks | undefined =>
  ASTC_BLOCKS[glFormat - GL_ASTC] ?? ASTC_BLOCKS[glFormat - GL_ASTC_SRGB];

const S3TC_BLOCKS: Readonly<Record<number, Blocks>> = {
  33776: { name: "bc1-rgba-unorm", bytes: 8, ...S3TC },
  [GL_DXT1]: { name: "bc1-rgba-unorm", bytes: 8, ...S3TC },
  33778: { name: "bc2-rgba-unorm", bytes: 16, ...S3TC },
  [GL_DXT5]: { name: "bc3-rgba-unorm", bytes: 16, ...S3TC },
};

/** The header of a compressed texture file, and its way to the GPU. */
export class TextureInfo {
  static readonly ETC_HEADER_LENGTH = 13;
  static readonly ETC_HEADER_FORMAT = 4;
  static readonly ETC_HEADER_WIDTH = 6;
  static readonly ETC_HEADER_HEIGHT = 7;
  static readonly ETC_HEADER_MIPMAPCOUNT = 11;
  static readonly ETC_HEADER_METADATA = 12;

  _format: TextureFormat = TextureFormat.KTXTEXTURE;
  glFormat = 0;
  _width = 0;
  _height = 0;
  _dataOffset = 0;
  mipLevels = 1;
  /** Bytes of the file that have gone to the GPU, header included. */
  _memory = 0;
  private _buff: ArrayBuffer | null = null;

  /** The bytes of one level. */
  static _calcualatesCompressedDataSize(format: TextureFormat, width: number, height: number): number {
    // Adding 3 before the shift rounds up to whole 4 × 4 blocks: 10 × 6 pixels make 3 × 2 blocks,
    // 96 bytes as DXT5.
    const blocks = ((width + 3) >> 2) * ((height + 3) >> 2);
    switch (format) {
      case TextureFormat.DXT1:
        return blocks * 8;
      case TextureFormat.DXT5:
        return blocks * 16;
      case TextureFormat.PVRTCRGB_4BPPV:
      case TextureFormat.PVRTCRGBA_4BPPV:
        // Small pictures still fill a minimum area: 4 × 4 pixels count as 8 × 8 and take 32 bytes.
        return Math.floor((Math.max(width, 8) * Math.max(height, 8) * 4 + 7) / 8);
      case TextureFormat.PVRTCRGB_2BPPV:
      case TextureFormat.PVRTCRGBA_2BPPV:
        return Math.floor((Math.max(width, 16) * Math.max(height, 8) * 2 + 7) / 8);
      default:
        return 0;
    }
  }

  parseKtx(buffer: ArrayBuffer, kind: TextureType): void {
    // The length is capped because a view past the end of a short buffer would throw a RangeError
    // before the check below.
    const mark = new Uint8Array(buffer, 0, Math.min(12, buffer.byteLength));
    if (buffer.byteLength < KTX_HEADER || KTX_MARK.some((value, i) => mark[i] !== value))
      throw new Error("no KTX file");
    const view = new DataView(buffer);
    // The words start behind the 12 bytes of the mark, so word 6, the width, is at byte 36.
    const header = Array.from({ length: TextureInfo.ETC_HEADER_LENGTH }, (_, i) => view.getUint32(12 + i * 4, true));
    if (header[0] !== SAME_ENDIAN) throw new Error("a KTX file of the other byte order");
    this.glFormat = header[TextureInfo.ETC_HEADER_FORMAT] ?? 0;
    const astc = astcOf(this.glFormat);
    // The content must fit the kind asked for: ASTC blocks under KtxPC are refused, and so is
    // anything else under Ktx.
    if ((astc !== undefined) !== (kind === TextureType.Ktx))
      throw new Error(`unknown texture format: ${this.glFormat}`);
    // ASTC leaves _format as it was. The upload of a KTX file goes by glFormat alone.
    if (!astc) this._format = this.glFormat === GL_DXT5 ? TextureFormat.DXT5 : TextureFormat.DXT1;
    this._width = header[TextureInfo.ETC_HEADER_WIDTH] ?? 0;
    this._height = header[TextureInfo.ETC_HEADER_HEIGHT] ?? 0;
    this.mipLevels = header[TextureInfo.ETC_HEADER_MIPMAPCOUNT] ?? 1;
    // Metadata lies between header and level: 32 bytes of it move the offset from 64 to 96.
    this._dataOffset = KTX_HEADER + (header[TextureInfo.ETC_HEADER_METADATA] ?? 0);
    this._buff = buffer;
  }

  parseDDS(buffer: ArrayBuffer): void {
    const view = new DataView(buffer);
    // Counts 32-bit words from the start of the file, mark included: word 4, the width, is at byte
    // 16.
    const header = (index: number): number => view.getInt32(index * 4, true);
    if (header(0) !== DDS_MARK) throw new Error("Invalid magic number in DDS header");
    if (!(header(20) & FOUR_CC)) throw new Error("Unsupported format, must contain a FourCC code");
    const fourCC = String.fromCharCode(...new Uint8Array(buffer, 84, 4));
    const format = EngineGPU.instance()._compressedTextureS3tc ? DXT[fourCC] : undefined;
    if (EngineGPU.instance()._compressedTextureS3tc && format === undefined) throw new Error("unknown texture format.");
    // The flag alone is enough for refusal, whatever the count says, so mipLevels isn't read here.
    if (header(2) & MIPMAP_COUNT) throw new Error("the mipmap is not same with Texture2D.");
    if (format === undefined) throw new Error("unknown texture format.");
    this._format = format;
    this.glFormat = format === TextureFormat.DXT1 ? GL_DXT1 : GL_DXT5;
    this._height = header(3);
    this._width = header(4);
    // The size in the header leaves out the 4 bytes of the mark: 124 gives an offset of 128.
    this._dataOffset = header(1) + 4;
    this._buff = buffer;
  }

  /** The level of a KTX file: its size, then its blocks, padded to whole words. */
  uploadImage(): CompressedSource {
    if (this.mipLevels > 1) throw new Error(`ktx mipLevels:${this.mipLevels}`);
    const size = new DataView(this.bytes).getUint32(this._dataOffset, true);
    const from = this._dataOffset + 4;
    this._memory = Math.ceil((from + size) / 4) * 4;
    return this.toSource(from, size);
  }

  _upLoadDDSCompressedTex(): CompressedSource {
    if (this.mipLevels > 1) throw new Error(`dds mipLevels:${this.mipLevels}`);
    // Unlike in KTX, no size stands before the level, so it is worked out from the format and the
    // dimensions.
    const size = TextureInfo._calcualatesCompressedDataSize(this._format, this._width, this._height);
    this._memory = this._dataOffset + size;
    console.log("dds:", this._memory);
    return this.toSource(this._dataOffset, size);
  }

  private get bytes(): ArrayBuffer {
    if (!this._buff) throw new Error("the texture has been uploaded");
    return this._buff;
  }

  /** What the GPU would refuse is refused here: it would leave a black picture that counts as loaded. */
  private toSource(from: number, size: number): CompressedSource {
    const { bytes, _width: width, _height: height } = this;
    const astc = astcOf(this.glFormat);
    const blocks = astc ?? S3TC_BLOCKS[this.glFormat];
    if (!blocks) throw new Error("unknown texture format.");
    // Blocks cut by the edge count whole: 100 × 50 pixels in 8x5 blocks need 13 × 10 × 16 = 2080
    // bytes.
    const wanted = Math.ceil(width / blocks.width) * Math.ceil(height / blocks.height) * blocks.bytes;
    if (size !== wanted || from + size > bytes.byteLength) throw new Error(`a level of ${size} bytes, not ${wanted}`);
    if (!astc && (width % 4 || height % 4)) throw new Error(`blocks can't fill ${width} × ${height}`);
    // Cleared only after the checks, so a refused upload keeps its buffer. The source below views
    // the same memory without copying it, through the local reference taken above.
    this._buff = null;
    return new CompressedSource({
      resource: [new Uint8Array(bytes, from, size)],
      width,
      height,
      format: blocks.name,
      alphaMode: "premultiplied-alpha",
      autoGenerateMipmaps: false,
      addressMode: "clamp-to-edge",
    });
  }
}
