/*
 * Unpacks each arriving message into commands and has one RoutineActor execute them in order. The
 * two kinds of completion command go the other way, packed and posted back one to a message. Both
 * directions use the host's object where the global scope has one, and the scope itself otherwise.
 */
import { DecodeCompleteCommand, InitCompleteCommand } from "../base/background/commands";
import { type Message, pack, unpack } from "../base/background/wire";
import { RoutineActor } from "./RoutineActor";

/** The background worker itself. Mini-game hosts hand it an object of their own to talk through. */
interface WorkerScope {
  onmessage: ((event: { readonly data: Message }) => void) | null;
  postMessage(message: Message, moved: ArrayBuffer[]): void;
  readonly worker?: {
    onMessage(told: (message: Message) => void): void;
    postMessage(message: Message): void;
  };
}

const scope = globalThis as unknown as WorkerScope;
const { worker: host } = scope;
const actor = new RoutineActor();

function receive(message: Message): void {
  for (const command of unpack(message, actor.classes)) actor.executeCommand(command);
}

for (const Class of [InitCompleteCommand, DecodeCompleteCommand]) {
  actor.addCommandHandler<InitCompleteCommand | DecodeCompleteCommand>(Class, (command) => {
    const { message, moved } = pack([command]);
    // The host's postMessage takes no transfer list, so the moved buffers are named in the other
    // branch alone.
    if (host) host.postMessage(message);
    else scope.postMessage(message, moved);
  });
}

if (host) host.onMessage(receive);
else scope.onmessage = ({ data }) => receive(data);
