import { int, none, reply, request, tuple } from "../../net/message";

/** Before she is won, pieces of her portrait are uncovered. */
export type SecretaryRecord = readonly [id: number, level: number, pieces: number];
export type Secretaries = readonly [
  records: readonly SecretaryRecord[],
  activeBonds: readonly number[],
  /** Those that can be activated now. */
  readyBonds: readonly number[],
];

export const askSecretaries = request(2119696, none);
export const secretaries = reply<Secretaries>(16804128);
export const raiseSecretary = request(2119697, tuple(int));
export const secretaryRaised = reply<readonly [code: number]>(16804129);
export const activateBond = request(2119698, tuple(int));
export const bondActivated = reply<readonly [code: number]>(16804130);
