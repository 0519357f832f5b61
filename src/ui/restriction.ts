import { type ErrorRecord, RESTClient } from "#core/RESTClient";
import { goTo } from "#core/screen/goTo";
import { closeThen, showBox } from "#core/screen/showBox";

/** Tells that the staff keep the player from a feature, and where to read why. */
const showRestriction = (title: string, message: string): void =>
  showBox(title, message, {
    buttonText: "Back to Camp",
    buttonCallback: closeThen(() => goTo("camp")),
    extraButtons: [
      {
        buttonText: "View Info",
        buttonClassName: "blue medium fluid",
        buttonCallback: closeThen(() => goTo("settings/accountstatus")),
      },
    ],
  });

/** For a request's failure: if a restriction is the reason, tells the player; else returns false. */
export const explainRestriction =
  (title: string, message: string) =>
  (record: ErrorRecord): boolean => {
    const isRestricted = RESTClient.isUserAccessError(record);
    if (isRestricted) showRestriction(title, message);
    return isRestricted;
  };
