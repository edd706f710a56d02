import { decode, encode } from "@msgpack/msgpack";
import type { Command, CommandClass } from "./commands";

/** The first entry holds the encoded commands, the others are their buffers. All are moved to the receiver. */
export type Message = (ArrayBuffer | Uint8Array)[];

export function pack(commands: readonly Command[]): { message: Message; moved: ArrayBuffer[] } {
  const message: Message = [new ArrayBuffer(0)];
  const bytes = encode(commands.map((command) => [command.opcode, command.writeTo(message)]));
  // The encoder answers a view of a larger buffer.
  message[0] = bytes.slice().buffer;
  return { message, moved: message as ArrayBuffer[] };
}

/** Commands of classes that are not known are skipped. */
export function unpack(message: Message, classes: ReadonlyMap<number, CommandClass>): Command[] {
  const [first] = message;
  if (!first) return [];
  const pairs = decode(first) as readonly (readonly [opcode: number, tuple: readonly unknown[]])[];
  return pairs.flatMap(([opcode, tuple]) => classes.get(opcode)?.readTo(tuple, message) ?? []);
}
