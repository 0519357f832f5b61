/*
 * Draws the player's account form and carries out its changes: login data, profile picture,
 * newsletter and a request for deletion. Handlers write what they learn into the shared `account`
 * record and a few flags, then call `render`, which hands them to the template again. Picture
 * changes end in `showPicture`, which also copies the thumbnail to the user model, and a change of
 * that model redraws the view. A `proof` callback checks whether the wanted change can be seen in
 * the data.
 */
import { changeLogin } from "#actions/changeLogin";
import { type Mistakes, type SaveOptions, saveAccount } from "#actions/saveAccount";
import { Dispatcher } from "#core/Dispatcher";
import { HelpShiftManager } from "#core/HelpShiftManager";
import { Session } from "#core/Session";
import { openOutside } from "#core/screen/openOutside";
import { showBox, showReason } from "#core/screen/showBox";
import { lookUp } from "#core/server/lookUp";
import { runAction } from "#core/server/runAction";
import { globals } from "#globals";
import {
  type Account,
  type PictureSource,
  readAccount,
  readSubscription,
  type SavedAccount,
} from "#models/AccountRecords";
import type { UserModel } from "#models/UserModel";
import {
  deletionWarning,
  gravatarHint,
  personalInfo,
} from "#templates/views/PersonalInfoSettingView";
import { ask } from "#ui/ask";
import { focusMistake, readForm } from "#ui/form";
import { showPopup } from "#ui/showPopup";
import { View } from "#ui/View";
import { ChangeEmailPopupView } from "#views/ChangeEmailPopupView";
import { ChangePasswordPopupView } from "#views/ChangePasswordPopupView";

/** Fields that a form doesn't always have. The server wants all of them. */
const LOGIN_FIELDS = { username: "", current_password: "", new_password: "", confirm_password: "" };

const goToGravatar = () => openOutside(globals.gravatarLink);

/** The player's personal data and their account. */
export class PersonalInfoSettingView extends View {
  protected override taps = {
    ".portrait": this.onProfilePictureThumbnailClicked,
    ".chooseProfilePictureButton": () => {
      this.isChoosingPicture = !this.isChoosingPicture;
      this.render();
    },
    ".pictureSource": this.onProfilePictureSelectClicked,
    ".emailRow": () => showPopup(new ChangeEmailPopupView(pictures => this.takePictures(pictures))),
    ".changePasswordButton": () => showPopup(new ChangePasswordPopupView(this.model)),
    ".saveButton": this.onSaveButtonClicked,
    ".newsletter": this.onNewsletterSliderButtonClicked,
    ".deleteAccountButton": this.onDeleteAccountButtonClicked,
  };
  private mistakes: Mistakes = {};
  private isChoosingPicture = false;
  /**
   * True from the tap on the newsletter switch until that request has ended; taps in between are
   * ignored.
   */
  private isSubscribing = false;
  private numSaves = 0;

  constructor(
    private readonly model: UserModel,
    /** The server's answer, with all that has changed since. */
    private readonly account: Account,
  ) {
    super("personalInfoSettingView screen");
    // Done before the listener is added, so that this write doesn't trigger a redraw from within
    // the constructor.
    if (account.thumbnail) model.set({ thumbnail: account.thumbnail });
    this.listenTo(model, "change", this.redraw);
  }

  protected override content() {
    const { model, account, mistakes, isChoosingPicture, numSaves } = this;
    return personalInfo({ model, account, mistakes, isChoosingPicture, numSaves });
  }

  protected override onDOM(): void {
    Dispatcher.trigger("user.profileOpened");
  }

  private showMistakes(mistakes: Mistakes): void {
    this.mistakes = mistakes;
    this.render();
    // The focus waits until the loader is gone: before that nothing can have it.
    this.later(0, () => focusMistake(this.element));
  }

  private onSaveButtonClicked(): void {
    // The defaults come first, so a field found in the form replaces its default and a missing one
    // keeps it. The form is read before `showMistakes` renders, while it still holds what the
    // player typed.
    const form = { ...LOGIN_FIELDS, ...readForm(this.element) };
    this.showMistakes({});
    const { username, new_password } = form;
    // A new name together with a new password goes through `changeLogin` first, and the save runs
    // as its callback. There the proof is that the model's `account_name` equals the typed name.
    if (username && new_password)
      changeLogin(username, new_password, () =>
        this.saveInfo(form, () => this.model.get("account_name") === username),
      );
    else this.saveInfo(form);
  }

  private saveInfo(
    form: typeof LOGIN_FIELDS,
    proof: SaveOptions["proof"] = "none",
  ): Promise<boolean> {
    return saveAccount("save_account_info", form, {
      message: "Saving...",
      proof,
      saved: reply => {
        if (form.username) Session.keepLogin(reply.login_token, this.model);
        if (reply.can_subscribe) this.account.can_subscribe = true;
        this.numSaves += 1;
        // Typed passwords live in the inputs and not in the view's state, so they are emptied
        // there once the save is accepted.
        for (const input of this.element.querySelectorAll<HTMLInputElement>("[type=password]"))
          input.value = "";
        if (this.model.hasEmail()) {
          this.account.has_multi_picture_selector = true;
          this.setGravatar(reply.gravatar_profile_picture);
        }
        // `setGravatar` has rendered already if there is an email; this call covers the account
        // without one.
        this.render();
      },
      refused: mistakes => this.showMistakes(mistakes),
      reload: async () => {
        // Copies into the existing object, as the field is readonly. If the look-up yields
        // nothing, `Object.assign` skips it and the old data stay.
        Object.assign(this.account, await lookUpAccount());
        this.render();
      },
    });
  }

  /** Shows the pictures that belong to a new address. */
  private takePictures({
    gravatar_profile_picture: gravatar,
    random_mouse_thumbnail: mouse,
  }: SavedAccount): void {
    if (gravatar) this.setGravatar(gravatar);
    // Without a mouse the preferred source stays as it was. With one, the gravatar is cleared even
    // if it was just set, and the random mouse becomes the source.
    if (!mouse) return;
    // Stored first, because `setGravatar` may fall back to the random mouse and then needs this
    // thumbnail.
    this.account.random_mouse_thumbnail = mouse;
    this.setGravatar("");
    this.showPicture("random_mouse");
  }

  private setGravatar(picture: string): void {
    const { account } = this;
    account.has_setup_gravatar = picture !== "";
    account.gravatar_thumbnail = picture;
    const source = account.profile_picture_preference;
    // With "gravatar" preferred and no picture, the source becomes "random_mouse"; with "facebook"
    // preferred it stays "facebook". Only the local record changes, no request is sent.
    this.showPicture(source === "gravatar" && !picture ? "random_mouse" : source);
  }

  private showPicture(source: PictureSource | undefined): void {
    const { account } = this;
    account.profile_picture_preference = source;
    const thumbnail = source && pictureOf(account, source);
    if (thumbnail) this.model.set({ thumbnail });
    // The preference is kept in `account`, not in the model, so this render is needed even when no
    // thumbnail was set.
    this.render();
  }

  private setProfilePicturePreference(value: PictureSource): void {
    runAction("action/accountsetting", {
      data: { action: "set_profile_picture", value },
      message: "Changing Profile Picture...",
      success: () => this.showPicture(value),
      refusesAll: true,
      proof: async () => {
        const now = await lookUpAccount();
        return now && now.profile_picture_preference === value;
      },
    });
  }

  private onProfilePictureSelectClicked({ dataset }: HTMLElement): void {
    const source = dataset.source as PictureSource;
    if (source === "gravatar" && !this.account.has_setup_gravatar)
      ask(
        "Invalid Gravatar Email",
        "Your email is not registered with Gravatar. Register an account or provide a valid Gravatar email in order to customize your profile picture.",
        { yes: "Go to Gravatar", no: "Cancel", staysOpen: true },
        goToGravatar,
      );
    else this.setProfilePicturePreference(source);
  }

  /** Leads to where the profile picture can be changed. */
  private onProfilePictureThumbnailClicked(): void {
    const { model, account } = this;
    const source = account.profile_picture_preference;
    if (source === "facebook")
      openOutside(`${globals.facebookProfileLink}${model.get("sn_user_id")}`);
    else if (source === "gravatar") {
      if (model.hasEmail()) goToGravatar();
      else this.showMistakes({ email: gravatarHint });
    } else if (source === "random_mouse") this.explainRandomMouse();
  }

  /**
   * Picks one of three answers: no email gives a plain box, a gravatar that is set up offers to
   * switch to it at once, and an email without one leads to the Gravatar site.
   */
  private explainRandomMouse(): void {
    const title = "Cannot Change Random Mouse";
    if (!this.model.hasEmail())
      showBox(
        title,
        "Add a Gravatar email to your account in order to customize your profile picture",
        { showCloseButton: true },
      );
    else if (this.account.has_setup_gravatar)
      ask(
        title,
        "Switch Profile Picture Source to Gravatar in order to customize your profile",
        { yes: "Switch to Gravatar", no: "Cancel" },
        () => this.setProfilePicturePreference("gravatar"),
      );
    else
      ask(
        title,
        "Setup a Gravatar account with your current email in order to customize your profile picture",
        { yes: "Create Gravatar", no: "Cancel", staysOpen: true },
        goToGravatar,
      );
  }

  /** Switches the newsletter. The switch moves at once, and back if the server refuses. */
  private onNewsletterSliderButtonClicked(): void {
    const { account } = this;
    // The request says toggle and names no target value, so a second one sent meanwhile would undo
    // the first.
    if (this.isSubscribing) return;
    const setSubscribed = (isSubscribed: boolean) => {
      account.is_subscribed = isSubscribed;
      this.render();
    };
    const refusal = "Action Failed";
    const before = account.is_subscribed;
    this.isSubscribing = true;
    setSubscribed(!before);
    runAction("action/newslettersubscription", {
      read: readSubscription,
      data: { action: "toggle_subscription" },
      success: ({ error_code, message, is_subscribed }) => {
        if (error_code) showReason(refusal, message);
        else setSubscribed(is_subscribed);
      },
      refusal,
      refusesAll: true,
      // Restores the old value, so `success` and `withoutReply` must run after it to have the last
      // word. From true, the switch shows false at once, returns to true here, and `success` then
      // sets what the reply says; with an `error_code` it stays true.
      ended: () => {
        this.isSubscribing = false;
        setSubscribed(before);
      },
      withoutReply: () => setSubscribed(!before),
      proof: async () => {
        const now = await lookUpAccount();
        return now && now.is_subscribed !== before;
      },
    });
  }

  private onDeleteAccountButtonClicked(): void {
    // Nothing is deleted here: a yes only opens a conversation with a prepared request.
    ask(
      "Are you sure?",
      deletionWarning,
      {
        yes: "Request Account Deletion",
        yesClassName: "red medium fluid",
        no: "Cancel",
        staysOpen: true,
      },
      () => HelpShiftManager.showConversation("Hi, I would like to delete my Zanderfell account."),
    );
  }
}

/**
 * Reads the account afresh for the proofs and the reload. The result may be missing, which is why
 * the proofs test it first.
 */
const lookUpAccount = () => lookUp("get/accountsetting", readAccount);

const pictureOf = (account: Account, source: PictureSource) =>
  ({
    facebook: account.fb_thumbnail,
    gravatar: account.gravatar_thumbnail,
    random_mouse: account.random_mouse_thumbnail,
  })[source];
