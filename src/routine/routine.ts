import { DecodeCompleteCommand, InitCompleteCommand } from "../base/background/commands";
import { type Message, pack, unpack } from "../base/background/wire";
import { RoutineActor } from "./RoutineActor";

interface WorkerScope {
  onmessage: ((event: { readonly data: Message }) => void) | null;
  postMessage(message: Message, moved: ArrayBuffer[]): void;
}

/** The background worker itself. */
const scope = globalThis as unknown as WorkerScope;
const actor = new RoutineActor();

for (const Class of [InitCompleteCommand, DecodeCompleteCommand]) {
  actor.addCommandHandler<InitCompleteCommand | DecodeCompleteCommand>(Class, (command) => {
    const { message, moved } = pack([command]);
    scope.postMessage(message, moved);
  });
}

scope.onmessage = ({ data }) => {
  for (const command of unpack(data, actor.classes)) actor.executeCommand(command);
};
