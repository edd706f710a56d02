import { PlayerModel } from "../player/PlayerModel";

/** Team copies, and the room in which the player waits for his team. */
export const teamBattleFacts = {
  isWaiting: (): boolean => false,
  /** Who fights in the player's team; he is alone where no other has joined him. */
  members: (): readonly number[] => [PlayerModel.instance.actorId],
  /** Asks whether he leaves the room; answers false when he stays. */
  leave: async (): Promise<boolean> => true,
  /** He leaves a team copy, and with it his room and his team, without a question. */
  quit: (): void => {},
  /** Calls into copies that wait for an answer. */
  invitations: (): number => 0,
  /** From now on the experience of the copy is counted. */
  onTeamExpStart: (): void => {},
  /** A scene where one fights as a team is over for the player. */
  levelTeamScene: (): void => {},
};
