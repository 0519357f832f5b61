/*
 * Checks the settings with their boxes and subpages, and the way out: `Logout` to the title
 * screen, then the login.
 */
import { checkScreens } from "../checkScreens";

checkScreens([
  ["#/settings", ".settingsView"],
  ["#/settings", ".messageBox", "Connect With Facebook"],
  ["#/settings/personalinfo", ".personalInfoSettingView"],
  ["#/settings", ".messageBox", "Credits"],
  ["#/settings/sounds", ".switchRow"],
  ["#/settings/accountstatus", ".accountStatusView"],
  ["#/settings", ".titleScreen", "Logout"],
  ["#/login", ".loginView"],
]);
