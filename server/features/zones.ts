import { servers } from "../servers";

export const ZONES = 4;

/** The servers of a zone meet. */
export const zoneOf = (serverId: number): number => ((serverId - 1) % ZONES) + 1;
export const serversOf = (zone: number): number[] =>
  servers.map(({ server_id }) => server_id).filter((id) => zoneOf(id) === zone);
