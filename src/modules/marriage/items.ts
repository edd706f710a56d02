/** Marries without the other's word. */
export const PROPOSAL_TOKEN = 17840007;
/** What couples earn together. */
export const KNOT = 17830004;
/** Blesses the ring. */
export const DEW = 17840101;
/** Lets a couple spar once more. */
export const SPARRING_TICKET = 17840102;
/** Ten of them, or one charm, draw a child. */
export const PETAL = 17840103;
export const CHARM = 17850104;
/** Lifts the couples' pass; it is never held. */
export const PASS_EXP = 17840107;
