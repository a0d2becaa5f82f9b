/*
 * Keeps edits in form and snapImg until the backend has accepted them. AddUIFunctions fills the
 * form from the stored child, lays a draft brought back from the captions page over it, and builds
 * the page. Save checks the form and passes a filled copy to SaveEditedChild, which updates the
 * account, uploads a new photo and leaves for the control panel. OpenCaptions takes unsaved edits
 * along as a draft, so they survive the detour.
 */
using Tembra.App.Avatars.Photos;
using Tembra.App.Screens.Opening;
using Tembra.App.Screens.Pages;
using Tembra.App.Teachers.Controls;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Children;

/// <summary>Changes a child's details and photo, and leads to the child's captions and page in the portal.</summary>
[ScreenOf(UIState.editChildState)]
public sealed class EditChildState : TeacherScreen<ChildArguments>
{
    private readonly ChildForm form = new(Account);
    private PhotoColumn child_img = null!;
    /// <summary>
    /// Null until a new photo is taken or comes back with a draft. Any value counts as a change and
    /// is uploaded on saving.
    /// </summary>
    private NewPhoto? snapImg;

    public int ChildId => Arguments.ChildId;

    public override Control? FirstFocus => form.FirstField;

    private bool HasChanges => form.HasChanges || snapImg is not null;

    protected override void AddUIFunctions()
    {
        if (Account.getChild(ChildId) is not { } child)
        {
            Settings.DebugLog("child is null", Settings.DEBUG_ERROR);
            GoToControlPanel();
            return;
        }

        dataController.recentlyUsedChildId = $"{child.id}";
        form.Fill(child);
        // Fill must come first: it sets the values that HasChanges compares with, and Show leaves
        // them alone. A first name changed before the visit to the captions thus still counts as
        // unsaved afterwards.
        if (Arguments.Unsaved is { } draft)
        {
            form.Show(draft.Typed);
            snapImg = draft.Photo;
        }

        form.SetInputFeildInteractivity(IsRosterUser);
        form.Submitted = Save;
        var changeChildImage_btn = new SecondaryButton("Change Photo", Icons.Camera)
        {
            Clicked = () => GoToPhotoTake(PhotoAdditionState.EDITCHILD_PHOTO, 0, ShowNewPhoto),
        };
        var acessibilityBtn = new SecondaryButton("Captions", Icons.Captions) { Clicked = OpenCaptions };
        child_img = new PhotoColumn(snapImg?.Sprite ?? CachedPicture.Of(child), changeChildImage_btn, acessibilityBtn);
        var viewChildInOrvali_btn = new LinkButton("View in Orvalis", Icons.External)
        {
            Clicked = () => Prompts.BehindGate(PortalLinks.OpenChild),
        };
        var exit_btn = TeacherAreaButton(Leave);
        var saveAndExit_btn = new PrimaryButton("Save and Exit") { Clicked = Save };
        OfferBack(Leave);
        Show(
            new TeacherPage(
                new PageHeader(
                    "Edit Child",
                    IsRosterUser
                        ? "Your organization manages this child's details. You can change the language, photo and captions."
                        : child.getName()
                ),
                Layout.FormCard(form, child_img),
                Layout.Buttons(viewChildInOrvali_btn, new Spacer(), exit_btn, saveAndExit_btn)
            )
        );
    }

    private void Leave() => Prompts.Leave(HasChanges, GoToControlPanel);

    private void OpenCaptions() =>
        controller.GoToCloseCaptionState(ChildId, HasChanges ? new ChildDraft(form.Typed, snapImg) : null);

    private void ShowNewPhoto(NewPhoto? photo)
    {
        // Without a photo, an earlier new one stays in place.
        if (photo is not null)
            (snapImg, child_img.Picture) = (photo, photo.Sprite);
    }

    /// <summary>A copy is sent, so that the stored record changes only when the backend has accepted it.</summary>
    private void Save()
    {
        // Check shows its own complaint, so nothing more is said here.
        if (!form.Check(button: "Okay") || Account.getChild(ChildId) is not { } child)
            return;
        var savingChild = form.AddFormDataToSavingChild(Json.Copy(child));
        savingChild.child_user_id = ChildId;
        StartRoutine(() => SaveEditedChild(savingChild));
    }

    /// <summary>
    /// Runs a second time with the same savingChild if the backend answers 299 and the adult
    /// continues; Confirm has by then set continue_adding_child on it.
    /// </summary>
    private async Task SaveEditedChild(Child savingChild)
    {
        var answer = await new TeacherService().EditChild(savingChild).Awaited();
        if (answer.HasData)
        {
            Account.Accept(answer.Data);
            dataController.newPhotos.Follow(before: savingChild, after: answer.Data);
            // The photo goes up under the id in the answer, so only after the details are
            // accepted. If the upload fails, the page stays open with snapImg still set, although
            // the account already has the new details.
            if (snapImg is not null && !await snapImg.UploadFor(answer.Data.id).Awaited())
                return;

            // Where another child of the new class has the same drawn picture, the backend draws a new one.
            _ = Routine.Start(() => new TeacherService().GetAndSaveAllUserImages(MissingPhotos.Of(Account)));
            GoToControlPanel();
        }
        else if (answer.statusCode == SimilarChild.StatusCode)
            SimilarChild.Confirm(
                "Looks like there’s already another user with this information!\nContinue?",
                savingChild,
                () => StartRoutine(() => SaveEditedChild(savingChild))
            );
        else
            answer.ReportFailure();
    }
}
