/*
 * Turns a reply's two lists of invitations into typed records; both kinds share the sender's
 * shape, and the exported type follows from the reader.
 */
import { list, type Read, record, text } from "#utils/read";

const from = { name: text };
const teamInvite = {
  messageId: text,
  messageData: { from, data: { teamid: text, teamname: text } },
};
/**
 * The bare `text` is both the field's name and its reader; team invitations declare no such field.
 */
const tournamentInvite = {
  messageId: text,
  messageData: { from, text, data: { tournamentId: text } },
};

/** Invitations to teams and to tournaments. */
export const readInvitations = record({
  teamNotification: list(teamInvite),
  tournamentNotification: list(tournamentInvite),
});
export type Invitations = Read<typeof readInvitations>;
