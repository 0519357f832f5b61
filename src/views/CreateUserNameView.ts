/*
 * Leads a guest to a new login, or a player who has one through changing it. show() sets the step
 * and renders, and content() draws that step. A submit stores the typed fields, stops at the first
 * mistake and otherwise posts them; a success goes through onLoginChanged(), which updates the
 * session, the model and the local storage. Until then the storage keeps the username and email
 * for the next popup.
 */
import { changeLogin } from "#actions/changeLogin";
import { connectToFacebook } from "#actions/connect";
import { Client } from "#core/Client";
import { Session } from "#core/Session";
import { showBox, showReason } from "#core/screen/showBox";
import { type Action, runAction } from "#core/server/runAction";
import type { UserAttributes, UserModel } from "#models/UserModel";
import { createUserName, type LoginFields, type Step } from "#templates/views/CreateUserNameView";
import { readForm } from "#ui/form";
import { View } from "#ui/View";
import { markup } from "#utils/markup";
import { optional, type Read, record, text, yes } from "#utils/read";

/**
 * It has to accept an empty record too, because withoutReply builds its result from one.
 */
const readLogin = record({
  login_token: text,
  account_name: optional(text),
  email: optional(text),
  password_changed: yes,
});

/**
 * At least six letters, digits, underscores or hyphens: "ab_123" passes, "ab-12" is too short. A
 * new login's password has to match it as well.
 */
const NAME = /^[\w-]{6,}$/;
/**
 * Not tied to the start or end, so it asks only for an @ with a fitting character on both sides.
 */
const EMAIL = /[\w.+]+@[\w.+]+/;

/**
 * Gives a guest's account a login, so that the player can go on with it on any device. A player who has a
 * login can change it.
 */
export class CreateUserNameView extends View {
  protected override taps = {
    ".signUpButton, .errorMessageOk": () => this.show("form"),
    ".facebookButton": () => connectToFacebook(),
    ".submitButton": this.onCreateAccountSubmitClick,
  };
  private readonly model: UserModel;
  private readonly isChange: boolean;
  private step: Step;
  /** What was typed in a failed try. The password is never stored. */
  private fields: LoginFields;

  constructor({ model }: { model: UserModel }) {
    super("createUserNameView");
    this.model = model;
    // Decided once, so the popup keeps its wording and checks even after the login is made.
    this.isChange = !Session.isAnonymous() && model.hasAccountName() && model.hasEmail();
    this.step = this.isChange ? "form" : "prompt";
    const typed = (field: string) => Client.localStorage.getItem(field);
    // The model's account name counts only when there is an email too; otherwise the name from an
    // earlier try is offered. For the email it is the other way round: the typed one goes before
    // the model's.
    this.fields = {
      username: (model.hasEmail() ? model.get("account_name") : typed("account_name")) ?? "",
      password: "",
      email: typed("email") ?? model.get("email"),
    };
  }

  protected override content() {
    const { step, fields, isChange } = this;
    return createUserName({ step, fields, isChange, canConnect: !Session.isFacebookConnected() });
  }

  private onCreateAccountSubmitClick(): void {
    // Read before any show(), which draws the form anew. Fields that the form lacks keep their
    // values.
    this.fields = { ...this.fields, ...readForm(this.element) };
    const { username, password, email } = this.fields;
    const mistake = findMistake(this.fields, this.isChange);
    if (mistake) {
      this.show(mistake);
      return;
    }
    // A copy, because the reply may change the player's record.
    const before = { ...this.model.attributes };
    // Compares both the name and the email with the copy, so a change of either one makes it
    // false.
    const hasName = (login: Partial<UserAttributes>) =>
      login.account_name === before.account_name && login.email === before.email;
    // Also chooses the proof: a new name or email can be seen in the model, but if both stay the
    // same, the proof has to come from the caller of post().
    const isSameName = hasName({ account_name: username, email });
    // An empty password means that the old one stays, so with the same name and email there is
    // nothing to send.
    if (this.isChange && isSameName && !password) {
      showBox(
        "No changes have been made",
        "Your username, password, and email are the same as they were before",
      );
      return;
    }
    // Stored before the request, so both survive a failed try; onLoginChanged() removes them.
    Client.localStorage.setItem("account_name", username);
    Client.localStorage.setItem("email", email);
    this.show("loading");
    const post = (proof: Action["proof"]) =>
      runAction("action/changelogin", {
        read: readLogin,
        data: { username, password, email },
        success: reply => this.onLoginChanged(reply, before),
        failed: ({ message }) =>
          showReason("Error", `${message} No changes have been made to your account`),
        // The empty record brings no name or email, so the typed ones are taken as the new ones.
        // Whether the password changed is told by whether one was typed.
        withoutReply: () =>
          this.onLoginChanged({ ...readLogin({}), password_changed: password !== "" }, before),
        // The player's record doesn't tell of a new password.
        proof: isSameName ? proof : () => !hasName(this.model.attributes),
        ended: () => this.show("form"),
      });
    // With a password, changeLogin() calls post() and supplies the proof. Without one, "none" is
    // passed directly; that happens only when the name or the email is new, so the proof from the
    // model is used instead.
    if (password) changeLogin(username, password, post);
    else post("none");
  }

  private onLoginChanged(
    {
      login_token,
      account_name = this.fields.username,
      email = this.fields.email,
      password_changed,
    }: Read<typeof readLogin>,
    before: Partial<UserAttributes>,
  ): void {
    // Compared with the copy from before the request, because the model may hold the new values by
    // now. Each entry is a sentence or false, and the false ones are dropped: if only the email is
    // new, just its sentence is shown.
    const changes = [
      account_name !== before.account_name && "Your username has been changed.",
      password_changed && "Your password has been changed.",
      email !== before.email && "Your email has been changed.",
    ];
    Client.localStorage.removeItem("account_name");
    Client.localStorage.removeItem("email");
    Session.keepLogin(login_token, this.model);
    this.model.set({ account_name, email });
    showBox("Success!", markup(changes.filter(Boolean).join("<br>")));
  }

  private show(step: Step): void {
    this.step = step;
    this.render();
  }
}

/** The first mistake in the fields. When the login is changed, an empty password leaves the old one. */
function findMistake(
  { username, password, email }: LoginFields,
  isChange: boolean,
): Step | undefined {
  // The order decides which message appears. An empty username also fails the test of NAME, but
  // "Enter a username" stands first.
  const checks: [isWrong: boolean, title: string, message: string][] = [
    [!username, "Enter a username", "Please enter a username."],
    [!isChange && !password, "Enter a password", "Please enter a password."],
    [!email, "Enter your email", "Please enter your email address."],
    [
      !NAME.test(username),
      "Invalid Username",
      "Usernames must have at least 6 characters and no special characters.",
    ],
    [
      !isChange && !NAME.test(password),
      "Invalid Password",
      "Passwords must have at least 6 characters and no special characters.",
    ],
    [!EMAIL.test(email), "Invalid Email", "Please enter a valid email address."],
  ];
  // When no check fails, the empty list leaves title and message undefined, and the result is
  // undefined.
  const [, title, message] = checks.find(([isWrong]) => isWrong) ?? [];
  return title && message ? { title, message } : undefined;
}
