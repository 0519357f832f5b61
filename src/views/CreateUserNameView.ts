import { Client } from "#core/Client";
import { RESTClient } from "#core/RESTClient";
import { Session } from "#core/Session";
import { showBox } from "#core/showBox";
import type { UserModel } from "#models/UserModel";
import { createUserName, type LoginField, type Step } from "#templates/views/CreateUserNameView";
import { markup } from "#ui/markup";
import { View } from "#ui/View";

interface LoginReply {
  login_token?: string;
  account_name?: string;
  email?: string;
  password_changed?: boolean;
}

const NAME = /^[\w-]{6,}$/;
const EMAIL = /[\w.+]+@[\w.+]+/;

/** Gives a guest's account a login, so that the player can go on with it on any device. */
export class CreateUserNameView extends View {
  protected override taps = {
    ".signUpButton, .errorMessageOk": () => this.show("form"),
    ".facebookButton": () => Session.connectToFacebook(),
    ".submitButton": this.onCreateAccountSubmitClick,
  };
  protected override inputs = {
    input: (_event: Event, element: HTMLElement) => {
      const { name, value } = element as HTMLInputElement;
      this.fields[name as LoginField] = value;
    },
  };
  private step: Step = "prompt";
  /** After a failed try, what was typed then. The password is never stored. */
  private readonly fields: Record<LoginField, string>;

  constructor(private readonly options: { model: UserModel }) {
    super("createUserNameView");
    this.fields = {
      username: Client.localStorage.getItem("account_name") ?? "",
      password: "",
      email: Client.localStorage.getItem("email") ?? options.model.get("email") ?? "",
    };
  }

  protected override content() {
    return createUserName(this.step, this.fields, !Session.isFacebookConnected());
  }

  private onCreateAccountSubmitClick(): void {
    const { username, password, email } = this.fields;
    const mistake = findMistake(this.fields);
    if (mistake) {
      this.show(mistake);
      return;
    }
    Client.localStorage.setItem("account_name", username);
    Client.localStorage.setItem("email", email);
    this.show("loading");
    RESTClient.post<LoginReply>("action/changelogin", {
      data: { username, password, email },
      success: reply => this.onLoginCreated(reply),
      error: ({ message }) =>
        showBox("Error", markup(`${message} No changes have been made to your account`)),
    });
  }

  private onLoginCreated(reply: LoginReply): void {
    const { login_token, account_name, email, password_changed } = reply;
    const { model } = this.options;
    const changes = [
      account_name !== model.get("account_name") && "Your username has been changed.",
      password_changed === true && "Your password has been changed.",
      email !== model.get("email") && "Your email has been changed.",
    ];
    Client.localStorage.removeItem("account_name");
    Client.localStorage.removeItem("email");
    Session.setAnonymous(false);
    if (login_token) Session.setLoginToken(login_token);
    model.set({ account_name, email });
    showBox("Success!", markup(changes.filter(Boolean).join("<br>")));
  }

  private show(step: Step): void {
    this.step = step;
    this.render();
  }
}

/** The first thing that is wrong with what was typed. */
function findMistake({ username, password, email }: Record<LoginField, string>): Step | undefined {
  const checks: [isWrong: boolean, title: string, message: string][] = [
    [!username, "Enter a username", "Please enter a username."],
    [!password, "Enter a password", "Please enter a password."],
    [!email, "Enter your email", "Please enter your email address."],
    [
      !NAME.test(username),
      "Invalid Username",
      "Usernames must have at least 6 characters and no special characters.",
    ],
    [
      !NAME.test(password),
      "Invalid Password",
      "Passwords must have at least 6 characters and no special characters.",
    ],
    [!EMAIL.test(email), "Invalid Email", "Please enter a valid email address."],
  ];
  const [, title, message] = checks.find(([isWrong]) => isWrong) ?? [];
  return title && message ? { title, message } : undefined;
}
