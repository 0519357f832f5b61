/*
 * Checks teams, tournaments and the train. The tabs of the team page have no address here, so the
 * rows name them by `data-tabname`; tournament 300 and train 309 are named in the path.
 */
import { checkScreens } from "../checkScreens";

checkScreens([
  ["#/teamandtournament", ".teamAndTournamentView"],
  ["#/team", ".teamMemberPopupView", "[data-tabname=members]", "Otto Brandt"],
  ["#/teamedit/create", ".form"],
  ["#/team", ".messageCorkboardView", ".corkboardButton"],
  ["#/teamedit", ".strip", "[data-tabname=sigil]"],
  ["#/team", ".claimButton", "[data-tabname=activity]"],
  ["#/teaminvite", ".acceptButton"],
  ["#/tournament", ".joinTournamentButton"],
  ["#/tournament/detail/300", ".tournamentHead"],
  ["#/tournament/detail/300/leaders", ".leaders"],
  ["#/tournamentinvite", ".acceptButton"],
  ["#/train/309", ".joinedMembers", ".boardButton"],
]);
