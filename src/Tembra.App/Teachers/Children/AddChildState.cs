/*
 * Leads through adding a child in one screen that swaps its content: introduction, form and
 * confirmation, with the photo screen between the last two. AddChild checks the form and Send
 * passes the child to the backend; AddChildDataResponse then opens the photo screen, whose
 * callback builds the confirmation. From there the adult can play, edit the child or return to the
 * form for another. Setting confirmChild on the first success ends the onboarding and supplies the
 * class and language of the next form.
 */
using System.Globalization;
using Tembra.App.Avatars.Photos;
using Tembra.App.Screens.Opening;
using Tembra.App.Screens.Overlay;
using Tembra.App.Screens.Pages;
using Tembra.App.Teachers.Controls;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Children;

/// <summary>Adds a child: a word of introduction, the form, the photo, and what has been saved.</summary>
[ScreenOf(UIState.addChildState)]
public sealed class AddChildState : TeacherScreen<AddChildArguments>
{
    private const int StartingAge = 3;
    /// <summary>
    /// The longest time that PlayWith waits for a picture, on the scale of Clock.RealTime.
    /// </summary>
    private const double Patience = 3;

    // The form does not ask for these, and sends the backend's codes for "not specified" and "none".
    private const int NoGender = 3;
    private const int NoEthnicity = 6;
    private const int NoMainEthnicity = 3;
    private const int NoSupportPlan = 1;

    /// <summary>
    /// Each of the three views sets this before it calls Show, because FirstFocus reads it.
    /// </summary>
    private Control? firstFocus;

    /// <summary>The next child starts in the same class and language as this one.</summary>
    private Child? confirmChild;

    public override Control? FirstFocus => firstFocus;

    /// <summary>With the first child the account is set up: the next are added as on any other day.</summary>
    protected override bool IsOnboarding =>
        Arguments.State == ChildAdditionState.ONBOARD_ADDCHILD && confirmChild is null;

    private ADDCHILD currentPanel => Arguments.Panel;

    protected override void AddUIFunctions()
    {
        // Only addChildPanel skips the introduction; the other panels explain something first.
        if (currentPanel == ADDCHILD.addChildPanel)
            GoToAddChild();
        else
            GoToAddChildUIIntroFunctions();
    }

    private static void OnClickBackButton() => controller.GoToDashboardState();

    private static string DetailsOf(Child child, string confirmedSchoolName, string confirmedClassName)
    {
        // A birth date that cannot be read is shown just as the backend sent it.
        var born =
            ChildForm.BirthDateOf(child)?.ToString("MM/dd/yyyy", CultureInfo.InvariantCulture) ?? child.birth_date;
        return $"{confirmedSchoolName}\n{confirmedClassName}\n DOB: {born}\nLanguage: {LanguageOf(child)}";
    }

    private static string LanguageOf(Child child) => child.user_language == ChildForm.Spanish ? "Spanish" : "English";

    private void GoToAddChildUIIntroFunctions()
    {
        var intro = AddChildIntro.For(currentPanel, IsOnboarding);
        // On a detour the adult cannot add a child right away or is still setting up the account,
        // so the card offers the exit instead of the way to the teacher area.
        var isDetour = IsOnboarding || currentPanel is ADDCHILD.missingChildInfoPanel or ADDCHILD.AutoRosterPanel;
        var addInOrvali_btn = new SecondaryButton("Go to Orvalis", Icons.External)
        {
            Clicked = () => Prompts.BehindGate(PortalLinks.OpenReports),
        };
        var goToAddChild_btn = firstFocus = new PrimaryButton(intro.Action) { MinWidth = 160, Clicked = FollowIntro };
        var card = intro.Card(
            isDetour ? PageActions.ExitButton() : TeacherAreaButton(GoToControlPanel),
            addInOrvali_btn,
            goToAddChild_btn
        );
        card.Add(PageActions.LogOutLink()).AlignSelf = Align.Center;
        OfferBack(null);
        Show(card);
    }

    private void FollowIntro()
    {
        // The cases match those in AddChildIntro, so the button does what its text says. Outside
        // onboarding introAddClassPanel has the ordinary "Add Child" text, and here it falls
        // through to the form.
        if (currentPanel == ADDCHILD.introAddClassPanel && IsOnboarding)
            controller.GoToCreateClassState(ClassCreationState.ONBOARD_CREATECLASS, -1, "");
        else if (currentPanel == ADDCHILD.missingChildInfoPanel)
            controller.GoToDashboardState();
        else if (currentPanel == ADDCHILD.AutoRosterPanel)
            controller.GoToParentChildValidationState(
                UserChildValidation.ChildValidationState.ONE_ROSTR_CLASS_NO_CHILD
            );
        else
            GoToAddChild();
    }

    private void GoToAddChild()
    {
        // Only a starting value for the date field. From 29 February it lands on 28 February, as
        // three years before a leap year there is no leap day.
        var born = Clock.Now.Date.AddYears(-StartingAge);
        var form = new ChildForm(Account);
        form.Fill(
            new Child
            {
                birth_date = born.ToString(ChildForm.DateFormat, CultureInfo.InvariantCulture),
                school_id = Account.SchoolIdOf(Arguments.School, Arguments.ClassId),
                classroom_id = confirmChild?.classroom_id ?? Arguments.ClassId,
                user_language = confirmChild?.user_language ?? ChildForm.English,
            }
        );

        // Cancelling leads to the introduction, not off the screen. Once a child has been added
        // that is the ordinary introduction, because IsOnboarding is false by then.
        void Leave() => Prompts.Leave(form.HasChanges, GoToAddChildUIIntroFunctions);
        var superBackButton = new SecondaryButton("Cancel") { Clicked = Leave };
        var addNextButton = new PrimaryButton("Next") { MinWidth = 160, Clicked = () => AddChild(form) };
        var explanation = confirmChild is null
            ? "The photo comes next."
            : $"{confirmChild.first_name}'s class and language ({LanguageOf(confirmChild)}) are kept. The photo comes next.";
        firstFocus = form.FirstField;
        OfferBack(Leave);
        Show(
            new TeacherPage(
                new PageHeader("Add a Child", explanation),
                new Card { Children = [form] },
                Layout.Buttons(superBackButton, addNextButton)
            )
        );
    }

    private void AddChild(ChildForm form)
    {
        // Nothing is sent while the form has a problem, and the form stays as it was filled in.
        if (!form.Check(button: "Continue"))
            return;
        var savingChild = new Child
        {
            gender = NoGender,
            ethnicity = NoEthnicity,
            main_ethnicity = NoMainEthnicity,
            IFSP_id = NoSupportPlan,
            parents = [new(), new()],
        };
        Send(form.AddFormDataToSavingChild(savingChild));
    }

    /// <summary>
    /// The same object is kept for the answer, so that a child reported as similar can be sent
    /// again unchanged after the adult has confirmed it.
    /// </summary>
    private void Send(Child savingChild) =>
        StartRoutine(async () =>
            AddChildDataResponse(await new TeacherService().AddChild(savingChild).Awaited(), savingChild)
        );

    private void AddChildDataResponse(AddChildResponse answer, Child savingChild)
    {
        if (answer.HasData)
        {
            // From here on IsOnboarding is false, and a further form takes its class and language
            // from this child.
            var child = confirmChild = answer.Data;
            Account.Accept(child);
            dataController.recentlyUsedChildId = $"{child.id}";
            // The child is saved now, so the form is taken away and cannot be sent a second time.
            Page.Children = [];
            // Reads Arguments.State rather than IsOnboarding, which the assignment to confirmChild
            // has just turned false. The photo of the first child still belongs to the onboarding.
            var purpose =
                Arguments.State == ChildAdditionState.ONBOARD_ADDCHILD
                    ? PhotoAdditionState.ONBOARD_ADDCHILD_PHOTO
                    : PhotoAdditionState.ADDCHILD_PHOTO;
            GoToPhotoTake(purpose, -1, photo => GoToAddChildUIConfirmation(child, photo));
        }
        else if (answer.statusCode == SimilarChild.StatusCode)
            SimilarChild.Confirm(answer.Reason(), savingChild, () => Send(savingChild));
        else
            answer.ReportFailure(button: "Continue");
    }

    /// <summary>
    /// A backend can give a child without a photo a picture of its own, by which the child has to find their place.
    /// </summary>
    private static async Task ShowDrawnPicture(Child child, SummaryCard summary)
    {
        // The adult may have left the confirmation while the pictures were loading, so the summary
        // is touched only if it still exists.
        await new TeacherService().GetAndSaveAllUserImages(MissingPhotos.Of(Account));
        if (summary.IsAlive())
            summary.Picture = CachedPicture.Of(child);
    }

    /// <summary>A child without any picture could not be chosen, so the photo gets a moment to arrive.</summary>
    private async Task PlayWith(Child child)
    {
        var end = Clock.RealTime + Patience;
        // The waiting overlay appears only if there is something to wait for. The loop ends when
        // the picture has arrived, when no photo is pending any more, or when the time is up.
        if (AwaitsPicture())
            using (overlayController.ShowWaiting(OverlayController.Dimmed))
                await Wait.While(() => AwaitsPicture() && Clock.RealTime < end);
        // The screen may have been left during the wait, and play must not start from a screen
        // that is no longer showing.
        if (!IsCurrent)
            return;

        // Tested again because the wait can also end by timeout. Play then starts after the
        // message, without this child among the pictures.
        if (AwaitsPicture())
            Prompts.Tell(
                "Photo Not Sent Yet",
                $"Tembra could not send the photo yet, and keeps trying. Until it has arrived, {child.first_name} is not among the pictures.",
                "Continue",
                Play
            );
        else
            Play();

        // Both conditions are needed. A child who already has a picture can play at once, and
        // without a pending photo there is nothing that waiting could bring.
        bool AwaitsPicture() =>
            child.picture_path == "" && dataController.newPhotos.Pending.Any(photo => photo.child_id == child.id);

        static void Play() => PlayUnlessLocked(ChildLockFunctionality.ChildLockState.AddChildState);
    }

    private void GoToAddChildUIConfirmation(Child child, NewPhoto? photo)
    {
        // The upload goes on wherever the adult goes next.
        if (photo is not null)
            dataController.newPhotos.AddAndSend(child, photo);

        // If the class is not among the account's classes, the school comes from the child's own
        // school_id and the class line stays empty. An unknown school likewise gives an empty
        // line.
        var room = Account.getClassroom(child.classroom_id);
        var childInfo_txt = DetailsOf(
            child,
            Account.getSchool(room?.class_school_id ?? child.school_id)?.school_name ?? "",
            room?.name ?? ""
        );
        // With a photo there is no warning. Without one, the text depends on whether the backend
        // gave the child a picture: an empty picture_path means that the child cannot play yet.
        var photoWarningText = new Notice(Tone.Warning)
        {
            Text =
                photo is not null ? ""
                : child.picture_path == "" ? "A child needs a photo to play. Choose Edit Child to add one."
                : "Until there is a photo, the child plays under this picture. Choose Edit Child to add one.",
        };
        var editChild_btn = new SecondaryButton("Edit Child", Icons.Edit)
        {
            Clicked = () => controller.GoToEditChildState(child.id),
        };
        var viewChildInOrvali_btn = new SecondaryButton("View in Orvalis", Icons.External)
        {
            Clicked = () => Prompts.BehindGate(PortalLinks.OpenChild),
        };
        var addAnotherChild_btn = firstFocus = new SecondaryButton("Add Another Child", Icons.Plus)
        {
            Clicked = GoToAddChild,
        };
        var playTembra_btn = new PrimaryButton("Play Tembra", Icons.Play)
        {
            Clicked = () => StartRoutine(() => PlayWith(child)),
        };
        var summary = new SummaryCard(
            photo?.Sprite ?? StandIns.Child,
            child.getName(),
            childInfo_txt,
            photoWarningText,
            new Row { Gap = Space.Medium, Children = [editChild_btn, viewChildInOrvali_btn] }
        );
        if (photo is null)
            StartRoutine(() => ShowDrawnPicture(child, summary));
        OfferBack(null);
        Show(
            new TeacherPage(
                new PageHeader("Child Added", "What would you like to do next?"),
                summary,
                Layout.Buttons(
                    new SecondaryButton("Return to Dashboard", Icons.Back) { Clicked = OnClickBackButton },
                    new Spacer(),
                    addAnotherChild_btn,
                    playTembra_btn
                )
            )
        );
    }
}
