/*
 * Shows the teacher menu, unless the user comes from the dashboard without a recent sign-in, in
 * which case it goes to the login screen and builds nothing. The tiles on offer depend on account
 * flags: roster accounts cannot add children or classes, and the learning track needs its own
 * permission. Most tiles navigate directly, but the class tiles first check for a restriction, and
 * the track tile fetches its data before moving on. Changing the school updates the shared
 * selection and the label, whose text is passed on to the next screens.
 */
using Tembra.App.Screens.Overlay;
using Tembra.App.Screens.Pages;
using Tembra.App.Screens.SignIn;
using Tembra.App.Teachers.Controls;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers;

/// <summary>
/// The teacher area: the menu from which children, classes, the profile and learning tracks are managed.
/// </summary>
[ScreenOf(UIState.controlPanelState)]
public sealed class ControlPanelState : TeacherScreen
{
    /// <summary>
    /// Compared with the absolute distance between now and the last sign-in, and only a greater
    /// distance counts. Exactly 15 minutes still passes, 16 minutes in either direction does not,
    /// and a time 5 minutes ahead of the clock still passes as recent.
    /// </summary>
    private const int userTimeOutMinutes = 15;

    /// <summary>The code with which the backend says that there is no class to set a track for.</summary>
    private const int NoTracks = 203;

    /// <summary>
    /// Also holds the school name that the menu hands to other screens, since School reads this
    /// text. Whatever changes the label changes those arguments too.
    /// </summary>
    private readonly Label schoolNameText = new(Account.GetCurrentSchoolName(), TypeScale.Button)
    {
        MaxLines = 1,
        MaxWidth = 800,
    };

    public override Control? FirstFocus => Page.Find<MenuTile>();

    /// <summary>
    /// The flag of CLT_user wins when there is one, even if it is false. The account's own flag is
    /// only the fallback.
    /// </summary>
    private static bool shouldShowCLT =>
        dataController.CLT_user?.is_custom_learning_track_enabled ?? Account.is_custom_learning_track_enabled;

    /// <summary>
    /// Anyone can reach the dashboard, so the way on from there needs a recent sign-in. One that lies in the future,
    /// since the clock has been set back, is none.
    /// </summary>
    private static bool NeedsSignIn =>
        controller.stateManager.Origin == UIState.dashboardState
        && (Clock.UtcNow - dataController.userLastLogin).Duration() > TimeSpan.FromMinutes(userTimeOutMinutes)
        && !StoredSignIn.IsWithCode
        && !ProcessDeepLinkMngr.Instance.HasCode;

    private string School => schoolNameText.Text;

    public override void OnBackKey() => OnCLickBackButton();

    protected override void AddUIFunctions()
    {
        // Straight to the form: by way of the message screen, the stored sign-in would be taken up unasked.
        if (NeedsSignIn)
        {
            controller.GoToLoginState(
                LoginState.LoginScreenState.LOGIN_MANAGE_CHILDERN,
                checkForConfigurableScreen: false
            );
            return;
        }

        var backBelowButton = new SecondaryButton("Return to Dashboard", Icons.Back) { Clicked = OnCLickBackButton };
        var playBelowButton = new PrimaryButton("Play Tembra", Icons.Play) { Clicked = OnPlayButtonClick };
        Show(
            new TeacherPage(
                new PageHeader("Teacher Area", Account.getName(), PageActions.LogOutLink(), PageActions.ExitLink()),
                SchoolChangePanel(),
                Menu(),
                Layout.Buttons(backBelowButton, new Spacer(), playBelowButton)
            )
        );
    }

    private static void OnCLickBackButton() => controller.GoToDashboardState();

    private static void OnEditProfileButtonClick() => controller.GoToEditProfileState();

    private static void OnPlayButtonClick() =>
        PlayUnlessLocked(ChildLockFunctionality.ChildLockState.controlPanelState);

    /// <summary>
    /// Guards both class tiles at the moment of the click. The tiles stay visible for a restricted
    /// account, which gets an explanation instead of the screen.
    /// </summary>
    private static void UnlessClassRestricted(Action open)
    {
        if (Account.is_class_restricted)
            ShowAccessDeniedMessage();
        else
            open();
    }

    private static void ShowAccessDeniedMessage() =>
        Prompts.Tell(
            "Classes Are Managed for You",
            "Your organization adds and edits your classes. Please ask your administrator for any change."
        );

    private static void OnTeacherCustomLearningTrackResponse(CustomLearningTrackGetResponse res)
    {
        // NoTracks opens the track screen as well, though it is not a success: the screen then
        // gets the error message, and an empty track if the answer has no data. Setting the track
        // before navigating keeps one from an earlier visit from showing. Status 0 leads to the
        // no-internet screen, and any other failure is only logged, so the menu stays open.
        if (res.success || res.statusCode == NoTracks)
        {
            dataController.customLearningTrack = res.HasData ? res.Data : new();
            controller.GoToCustomLearingTrackState(res.success ? "" : res.error.message);
        }
        else if (res.statusCode == 0)
            controller.GoToNoInternetState(NoInternetState.UserType.Adult);
        else
            Settings.DebugLog("ControlPanelState || GetCustomLearningTrack || " + res.getError());
    }

    private Grid Menu()
    {
        // Only adding is withheld from roster accounts. The edit tiles stay, and the class form
        // limits what can be changed there.
        var adds = !Account.is_roster;
        var addChildButton = new MenuTile(
            "Add Child",
            "Enter a new child and take a photo.",
            Icons.Plus,
            OnAddChildButtonClick
        )
        {
            Visible = adds,
        };
        var addClassButton = new MenuTile(
            "Add Class",
            "Name a new class and pick its picture.",
            Icons.School,
            OnAddClassButtonClick
        )
        {
            Visible = adds,
        };
        var customLearingTrackButton = new MenuTile(
            "Learning Track",
            "Choose what a class practices, and when.",
            Icons.Compass,
            GetCustomLearningTrack
        )
        {
            Visible = shouldShowCLT,
        };
        var editChildButton = new MenuTile(
            "Edit Child",
            "Change details, photo or captions.",
            Icons.People,
            OnEditChildButtonClick
        );
        var editClassButton = new MenuTile(
            "Edit Class",
            "Change the picture, curriculum and more.",
            Icons.Edit,
            OnEditClassButtonClick
        );
        var editProfileButton = new MenuTile(
            "Edit Profile",
            "Your name, photo and password.",
            Icons.Person,
            OnEditProfileButtonClick
        );
        MenuTile[] tiles =
        [
            addChildButton,
            addClassButton,
            customLearingTrackButton,
            editChildButton,
            editClassButton,
            editProfileButton,
        ];
        // Only visible tiles count. All six, or five without the track, use 3 columns. A roster
        // account with the track has 4, which make two rows of 2 instead of a row of 3 and a
        // single tile. Without the track it has 3, which fill one row.
        return Layout.Menu(columns: tiles.Count(tile => tile.Visible) == 4 ? 2 : 3, tiles);
    }

    private Row SchoolChangePanel()
    {
        var schoolChangeButton = new LinkButton("Change School") { Clicked = OnClickChangeSchool };
        // Shown only to a teacher with at least two schools that have a class, as with one there
        // is nothing to change to. The same list is offered in OnClickChangeSchool.
        return new()
        {
            Gap = Space.Small,
            Visible = Account.role == UserRole.Teacher && Account.GetAllSchoolIDsWithAtLeastOneClass().Count > 1,
            Children = [new Icon(Icons.School, Shades.Muted), schoolNameText, schoolChangeButton],
        };
    }

    private void OnAddChildButtonClick() =>
        controller.GoToAddChildState(ChildAdditionState.ADDCHILD, ADDCHILD.introAddChildPanel, -1, School);

    private void OnEditChildButtonClick() => controller.GoToChooseChildToState(School, -1);

    private void OnAddClassButtonClick() =>
        UnlessClassRestricted(() => controller.GoToCreateClassState(ClassCreationState.CREATE_CLASS, -1, School));

    private void OnEditClassButtonClick() => UnlessClassRestricted(() => controller.GoToEditClassChooseState(School));

    private void GetCustomLearningTrack()
    {
        // An id of 0 or below is taken as not signed in, and no request is sent.
        if (Account.id > 0)
            StartRoutine(async () =>
                OnTeacherCustomLearningTrackResponse(await new TeacherService().FetchCustomLearningTrack().Awaited())
            );
        else
            Settings.DebugLog("Not logged in, Unable to find teacher to get custom learning track");
    }

    private void OnClickChangeSchool() =>
        ChangeSchoolController.Offer(Account.GetAllSchoolIDsWithAtLeastOneClass(), SelectSchool);

    private void SelectSchool(int schoolID)
    {
        // The dashboard opens on the class that was looked at last, and so on its school.
        dataController.currentSchoolSelected = schoolID;
        // Falls back to 0 when the school has no class, so that the class of the previous school
        // does not stay selected.
        dataController.classroom_id = Account.getClassroomForSchool(schoolID).FirstOrDefault()?.classroom_id ?? 0;
        // The name is asked for without an id, so the selection has to be stored first for the
        // label to follow it.
        schoolNameText.Text = Account.GetCurrentSchoolName();
    }
}
