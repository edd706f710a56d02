/*
 * Turns a fixed talk into chat messages for whatever senders the caller gives. A speaker is a
 * place in that list counted from 1; 0, or a place beyond its end, gives a message with null as
 * its sender.
 */
import type { ChatContent, ChatMessage, ChatSender } from "../../src/modules/chat/messages";
import { ChatChannel, Kind, virtualItem } from "../../src/modules/chat/messages";

const { world, cross, own, system } = ChatChannel;

type Line = readonly [speaker: number, channel: number, kind: number, what: string | number, texts?: readonly string[]];

/** A talk of the sample people, for who wants to see the chat filled. */
const talk: readonly Line[] = [
  [3, world, Kind.text, "昆仑墟三层组队，来会解阵的[墨镜]"],
  [5, world, Kind.text, "刚从古墓里爬出来，机关还是老样子"],
  [1, cross, Kind.text, "今晚跨服首领，哪个服的一起？"],
  [8, own, Kind.text, "本服的兄弟们，圣域已经开了"],
  [7, world, Kind.phrase, 3],
  [2, world, Kind.face, 3006],
  [2, world, Kind.text, "恭喜恭喜，见者有份[财迷][财迷]"],
  [0, system, Kind.broadcast, 901793, ["慕容惊鸿", "160"]],
  [9, own, Kind.phrase, 4],
  [4, world, Kind.text, "有人知道青铜神树的第二层怎么走吗？绕了三圈又回到原地了"],
  [6, world, Kind.text, "顺着灯油的气味走[偷笑]"],
  [4, world, Kind.face, 3005],
  [11, cross, Kind.text, "那只九尾我要定了[得意]"],
  [1, cross, Kind.face, 3003],
  [10, world, Kind.phrase, 8],
  [3, world, Kind.text, "别灰心，先去把装备强化一遍"],
];

export function sampleTalk(senders: readonly ChatSender[]): ChatMessage[] {
  return talk.map(([speaker, channel, kind, what, texts = []]) => {
    const id = typeof what === "number" ? what : 0;
    // A number in `what` becomes the id and leaves the text empty: `[7, world, Kind.phrase, 3]`
    // gives id 3 and "". A broadcast has "###" instead, and its names and figures travel in
    // `texts`.
    const text = kind === Kind.broadcast ? "###" : typeof what === "string" ? what : "";
    const content: ChatContent = [channel, kind, id, text, virtualItem, [], texts];
    return [senders[speaker - 1] ?? null, content];
  });
}
