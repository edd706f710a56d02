/*
 * Packs a message id and a body into one binary frame and takes such a frame apart again. Bodies
 * are written by msgpack but read by ValueReader, which accepts fewer kinds and at most 32 nested
 * lists. So a body that encodes may still be refused on arrival.
 */
import { encode } from "@msgpack/msgpack";
import { ValueReader } from "./ValueReader";

/** What a message may carry: no records with named fields. */
export type Value = number | string | boolean | null | readonly Value[];
export type Body = readonly Value[] | null;

export interface Message {
  readonly id: number;
  readonly body: Body;
}

export const ID_BYTES = 4;

export const encodeBody = (body: Body): Uint8Array => encode(body);

/** A frame is the id as u32, little-endian, and the body. Throws on anything else. */
export function decodeMessage(frame: ArrayBuffer | Uint8Array): Message {
  const bytes = frame instanceof Uint8Array ? frame : new Uint8Array(frame);
  // Even a null body takes one byte, so no valid frame has fewer than five.
  if (bytes.length <= ID_BYTES) throw new Error(`a message of ${bytes.length} bytes`);
  // The frame may be a view into a larger buffer, hence the offset.
  const id = new DataView(bytes.buffer, bytes.byteOffset).getUint32(0, true);
  const reader = new ValueReader(bytes.subarray(ID_BYTES));
  const body = reader.value();
  if (!reader.isAtEnd) throw new Error(`message ${id} goes on behind its end`);
  if (body !== null && typeof body !== "object") throw new Error(`message ${id} carries no list`);
  return { id, body };
}

export function encodeMessage(id: number, body: Body): Uint8Array<ArrayBuffer> {
  const content = encodeBody(body);
  const frame = new Uint8Array(ID_BYTES + content.length);
  new DataView(frame.buffer).setUint32(0, id, true);
  frame.set(content, ID_BYTES);
  return frame;
}
