/*
 * Fills a form from the signed-in account, saves the edited values through the teacher service and
 * then uploads a new photo, if one was chosen. OnCLickSubmitButton checks the form and sends a
 * copy of the account; OnEditProfileResponse takes the values over into the real account only when
 * the backend has accepted them. Until then the photo waits in editedPhoto, which HasChanges also
 * reads to decide whether leaving needs a question. For a roster account the texts are locked,
 * while photo and password can still be changed.
 */
using System.Net;
using Tembra.App.Avatars.Photos;
using Tembra.App.Screens.Pages;
using Tembra.App.Screens.SignIn;
using Tembra.App.Teachers.Controls;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Accounts;

/// <summary>Changes the signed-in adult's own address, name, photo and password.</summary>
[ScreenOf(UIState.editProfileState)]
public sealed class EditProfileState : TeacherScreen
{
    /// <summary>
    /// The boxes start from the same account values that HasChanges compares with, so an untouched
    /// form counts as unchanged.
    /// </summary>
    private readonly TextBox emailText = new() { ContentType = ContentType.EmailAddress, Text = Account.email };
    private readonly NameBox firstNameText = new() { Text = Account.first_name };
    private readonly NameBox lastNameText = new() { Text = Account.last_name, IsLastName = true };
    private readonly Button changePasswordButton = new SecondaryButton("Change Password", Icons.Lock)
    {
        AlignSelf = Align.Start,
    };
    private readonly FormField firstName;
    private readonly FormField lastName;
    private readonly FormField email;
    private readonly PhotoColumn teacherPic;
    private NewPhoto? editedPhoto;

    public EditProfileState()
    {
        (firstName, lastName) = (new("First name", firstNameText), new("Last name", lastNameText));
        email = new FormField("Email", emailText);
        var buttonAddChildImage = new SecondaryButton("Change Photo", Icons.Camera) { Clicked = OnClickAddPhotoBUtton };
        teacherPic = new PhotoColumn(CachedPicture.Of(Account), buttonAddChildImage);
    }

    /// <summary>
    /// In a roster account the text boxes cannot be used, so the focus starts on the password
    /// button.
    /// </summary>
    public override Control? FirstFocus => firstNameText.Interactable ? firstNameText : changePasswordButton;

    /// <summary>
    /// A chosen photo is a change by itself. The texts are compared as they stand in the boxes, so
    /// typing a letter and deleting it again leaves no change.
    /// </summary>
    private bool HasChanges =>
        editedPhoto is not null
        || (emailText.Text, firstNameText.Text, lastNameText.Text)
            != (Account.email, Account.first_name, Account.last_name);

    protected override void AddUIFunctions()
    {
        emailText.Interactable = firstNameText.Interactable = lastNameText.Interactable = !Account.is_roster;
        emailText.Submitted = firstNameText.Submitted = lastNameText.Submitted = OnCLickSubmitButton;
        changePasswordButton.Clicked = () => Page.Add(new ChangePasswordPanel());
        var rosterNotice = new Notice(Tone.Warning)
        {
            Text = Account.is_roster ? "Your organization manages your name and email address." : "",
        };
        var fields = new Column
        {
            Gap = Space.Medium,
            Children = [rosterNotice, Layout.Pair(firstName, lastName), email, changePasswordButton],
        };
        var OrvaliButton = new LinkButton("View in Orvalis", Icons.External) { Clicked = OnClickOrvaliButton };
        var submitButton = new PrimaryButton("Save Changes") { Clicked = OnCLickSubmitButton };
        OfferBack(Leave);
        Show(
            new TeacherPage(
                new PageHeader("Edit Profile", "Your name, photo and password."),
                Layout.FormCard(fields, teacherPic),
                Layout.Buttons(OrvaliButton, new Spacer(), TeacherAreaButton(Leave), submitButton)
            )
        );
    }

    private static void OnClickOrvaliButton() => Prompts.BehindGate(PortalLinks.OpenProfile);

    private void Leave() => Prompts.Leave(HasChanges, GoToControlPanel);

    private void OnClickAddPhotoBUtton() =>
        GoToPhotoTake(
            PhotoAdditionState.EDITPROFILE_PHOTO,
            Account.id,
            photo =>
            {
                // Coming back without a photo keeps an earlier choice. Otherwise the photo to
                // upload and the picture on show are replaced together, and nothing is uploaded
                // before the form is saved.
                if (photo is not null)
                    (editedPhoto, teacherPic.Picture) = (photo, photo.Sprite);
            }
        );

    private void OnCLickSubmitButton()
    {
        // The edits go into a copy, so a refused or failed save leaves the signed-in account as it
        // was.
        var savingUser = Json.Copy(Account);
        (savingUser.email, savingUser.first_name, savingUser.last_name) = (
            emailText.Text,
            firstNameText.Text.Collapsed(),
            lastNameText.Text.Collapsed()
        );
        if (Prompts.RefuseBlank([firstName, lastName], heading: Prompts.ErrorHeading))
            return;

        // The login page would refuse the address as well, and lock its owner out.
        if (emailText.Interactable && CredentialRules.EmailProblem(emailText.Text) is { Length: > 0 } problem)
            Prompts.Refuse(email, problem, Prompts.ErrorHeading);
        else
            StartRoutine(async () =>
                await OnEditProfileResponse(await new TeacherService().EditProfile(savingUser).Awaited(), savingUser)
            );
    }

    private async Task OnEditProfileResponse(EditProfileResponse answer, LoginUser savingUser)
    {
        // The names have been checked before, so what is wrong with the form is the address.
        if (answer.statusCode == (int)HttpStatusCode.BadRequest)
        {
            Prompts.Refuse(email, answer.Reason(), Prompts.ErrorHeading);
            return;
        }
        // ReportFailure leads to the no-internet screen when there was no answer at all, and
        // otherwise shows the reason and stays on the form.
        if (!answer.success)
        {
            answer.ReportFailure();
            return;
        }

        // Only the three edited values are carried over. The account is stored before the upload
        // starts, so a failed upload does not lose them.
        var teacher = Account;
        (teacher.email, teacher.first_name, teacher.last_name) = (
            savingUser.email,
            savingUser.first_name,
            savingUser.last_name
        );
        StoredSignIn.SetUser(teacher);
        // If the upload fails the form stays open with editedPhoto still set, so saving again
        // tries the photo once more.
        if (editedPhoto is null || await editedPhoto.UploadFor(teacher.id).Awaited())
            GoToControlPanel();
    }
}
