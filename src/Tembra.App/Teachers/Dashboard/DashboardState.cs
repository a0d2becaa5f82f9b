/*
 * Puts together the home screen for the role of whoever is signed in, and keeps it up to date.
 * AddUIFunctions sends an admin elsewhere, gives a teacher the sidebar with a ChildBoard, and
 * gives other roles a menu page. It then adds the TeacherDataLoop, whose results come back through
 * RefreshDashBoardUI or, on failure, through the board's ShowStored. Choosing a child leads
 * straight to play or first to the photo screen, during which the loop is switched off. Regaining
 * the window's focus restarts the loop.
 */
using Tembra.App.Avatars.Photos;
using Tembra.App.Core.Widgets;
using Tembra.App.Screens.Overlay;
using Tembra.App.Screens.Pages;
using Tembra.App.Teachers.Controls;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Dashboard;

/// <summary>A grown-up's home: a teacher's board of children beside the menu, or for a family the menu alone.</summary>
[ScreenOf(UIState.dashboardState)]
public sealed class DashboardState : TeacherScreen
{
    private const float SidebarWidth = 264;
    /// <summary>
    /// Contains markup, so a pop-up showing it needs hasMarkup, which RemindOfMissingInformation
    /// sets.
    /// </summary>
    private const string MissingInfo =
        "<b>One or more of your children are missing\ninformation required in order to play Tembra.</b>\n\n";

    private readonly Button playTembraButton = new PrimaryButton("Play Tembra", Icons.Play)
    {
        Clicked = OnCLickPlayTembra,
    };
    /// <summary>
    /// Does nothing until AddUIFunctions adds it to the owner; from then on, enabling it restarts
    /// the fetching and disabling it stops it.
    /// </summary>
    private readonly TeacherDataLoop teacherData = new();
    /// <summary>
    /// Set by whichever canvas is built, so that a refresh can rewrite the name without knowing the
    /// layout. For an admin neither is built, but then the loop that would use it is not added
    /// either.
    /// </summary>
    private Label userNameTxt = null!;
    /// <summary>
    /// Stays null for any role but a teacher, which is why calls to it are conditional.
    /// </summary>
    private ChildBoard? board;
    /// <summary>
    /// The photo screen opened last, or null before the first. While it is alive, regained focus
    /// must not start a fetch.
    /// </summary>
    private TakePhotoState? photoScreen;

    public override Control? FirstFocus => playTembraButton;

    public override void OnInteractionTimeOut()
    {
        dataController.IsChildLock = false;
        base.OnInteractionTimeOut();
    }

    protected override void AddUIFunctions()
    {
        // Read and cleared before the roles part, so that the reminder comes up once for each time
        // it was requested, and an admin does not leave the request behind.
        var shouldShowPopUp = controller.shouldShowPopupAfterGearSequence;
        controller.shouldShowPopupAfterGearSequence = false;
        dataController.EndPlay();
        if (Account.role == UserRole.Admin)
        {
            // Returns before anything is shown: no canvas, no board and no fetching for an admin.
            controller.GoToAdminState();
            return;
        }

        Show(Account.role == UserRole.Teacher ? TeacherCanvas() : ParentCanvas());
        // Fills the lists straight away, while the tiles wait behind the spinner for the first
        // result of the loop.
        board?.SetSchoolDashboardUI();
        (teacherData.Refreshed, teacherData.Failed) = (RefreshDashBoardUI, () => board?.ShowStored());
        // Comes after the canvas and both handlers are in place, since the results of a fetch are
        // written into them.
        Owner.Add(teacherData);
        if (shouldShowPopUp)
            RemindOfMissingInformation();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        // Paired with the removal in OnDisable, so that a screen that is switched off does not
        // react to focus and is not called twice after being enabled again.
        WindowFocus.Current.Changed += OnApplicationFocus;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        WindowFocus.Current.Changed -= OnApplicationFocus;
    }

    private static void OnCLickPlayTembra() => PlayUnlessLocked(ChildLockFunctionality.ChildLockState.dashboardState);

    private static void OnCLickManageChildrun() => GoToControlPanel();

    /// <summary>
    /// A family changes children in the portal, behind the gate, where a teacher goes to the
    /// control panel instead.
    /// </summary>
    private static void OnCLickManageChildrunParent() => Prompts.BehindGate(PortalLinks.OpenHome);

    private static void OnCLickExploreTembra() => controller.GoToExploreTembraState(ExploreState.parentTeacher);

    private static void OnCLickViewReports() => Prompts.BehindGate(PortalLinks.OpenReports);

    private static void OnClickGetHelp() => controller.GoToGetHelpScreenState(FromState.dashboardState);

    private static void OnCLickDeviceInfoUpdates() =>
        controller.GoToDeviceInformationState(DeviceInfoCurrentState.parentTeacher);

    private static Button DeviceUpdatesButton() =>
        new LinkButton("Device Info and Updates", Icons.Tablet) { Clicked = OnCLickDeviceInfoUpdates };

    /// <summary>
    /// The state lives in dataController and the toggle only mirrors it, so a newly built dashboard
    /// shows the lock as it was left.
    /// </summary>
    private static Row ChildLock()
    {
        var childLock = new ChildLockToggle
        {
            Name = "Child Lock",
            IsOn = dataController.IsChildLock,
            Changed = on => dataController.IsChildLock = on,
        };
        return new()
        {
            Gap = Space.Small + Space.Tiny,
            Children = [new Label("Child Lock", TypeScale.Label), childLock],
        };
    }

    private static void RemindOfMissingInformation()
    {
        // Only for teachers who are not roster users; for everyone else it is empty and the texts
        // below end without it.
        var orHere =
            Account.role == UserRole.Teacher && !IsRosterUser
                ? "\nYou can also do it here, under Manage Children."
                : "";
        var lacksPhotos = Account.GetChildCountWithoutPhoto() > 0;
        // The first case that fits wins, so a teacher with both a missing photo and an empty class
        // hears only of the photo. A parent is never told of empty classes, and gets null when no
        // photo is missing.
        var reminder = Account.role switch
        {
            UserRole.Parent when lacksPhotos => new(
                "Missing Child Info",
                MissingInfo + "Please contact your teacher.",
                "Continue"
            ),
            UserRole.Teacher or UserRole.Child when lacksPhotos => ToPortal(
                "Missing Child Info",
                MissingInfo + "Please visit the Orvalis website to complete their setup." + orHere
            ),
            UserRole.Teacher or UserRole.Child when Account.GetClassroomWithNoChildPresent() is not null => ToPortal(
                "Empty Class Detected",
                "<b>One or more of your classes has no\nchildren assigned.</b>\n\nPlease visit Orvalis to complete your class setup."
                    + orHere
            ),
            _ => null,
        };
        // Adds what all the reminders share to a copy, so the cases above need not repeat it.
        if (reminder is not null)
            overlayController.ShowPopUP(reminder with { showcloseButton = true, hasMarkup = true });

        static PopUpOtions ToPortal(string heading, string text) =>
            new(heading, text, "Go to Orvalis", "Not Now")
            {
                button1Callback = PortalLinks.OpenReports,
                button2Callback = overlayController.popUpWindow.Hide,
            };
    }

    /// <summary>
    /// BeginPlay has its counterpart in AddUIFunctions, which calls EndPlay whenever this screen is
    /// set up again.
    /// </summary>
    private static void Play(int childId)
    {
        controller.GoToTimeToPlayState(childId);
        dataController.BeginPlay(childId);
    }

    /// <summary>
    /// The text serves as both the label and the name of the button.
    /// </summary>
    private static Button MenuLine(string text, Sprite icon, Action clicked) =>
        new()
        {
            Name = text,
            Look = Looks.Quiet,
            Height = Space.ControlHeight,
            Padding = new(Space.Small, 0),
            Clicked = clicked,
            Children =
            [
                new Row
                {
                    Gap = Space.Small,
                    Children = [new Icon(icon, Shades.PrimaryDeep, 22), new Label(text, TypeScale.Button)],
                },
            ],
        };

    private Row TeacherCanvas()
    {
        userNameTxt = new Label(Account.getName(), TypeScale.Heading.Centered())
        {
            MaxLines = 2,
            Padding = new(0, 0, 0, Space.Medium),
        };
        var manageChildrunButton = MenuLine("Manage Children", Icons.People, OnCLickManageChildrun);
        var exploreTembraButton = MenuLine("Explore Tembra", Icons.Compass, OnCLickExploreTembra);
        var viewReportsButton = MenuLine("View Reports", Icons.Chart, OnCLickViewReports);
        var getHelpButton = MenuLine("Get Help", Icons.Help, OnClickGetHelp);
        var sidebar = new Card
        {
            Width = SidebarWidth,
            Padding = new(Space.Medium, Space.Large),
            Gap = Space.Small,
            Children =
            [
                new Image(Brand.Logo) { Height = 60 },
                userNameTxt,
                playTembraButton,
                manageChildrunButton,
                exploreTembraButton,
                viewReportsButton,
                getHelpButton,
                new Spacer(),
                new Divider(),
                new Column
                {
                    AlignItems = Align.Start,
                    Children = [DeviceUpdatesButton(), PageActions.LogOutLink(), PageActions.ExitLink()],
                },
            ],
        };
        // Each rebuild puts off the next fetch: the loop waits until 45 seconds have passed since
        // the last one. Changing class 40 seconds after a refresh moves the next fetch to 85
        // seconds after it, so tiles are not replaced just after the teacher chose a class.
        board = new ChildBoard(ChildLock(), OnChildChosen) { Rebuilt = teacherData.NoteBoardRefresh };
        return new()
        {
            Gap = Space.Large,
            AlignItems = Align.Stretch,
            Padding = new(Space.Wide, Space.Large, Space.Wide, FooterState.Thickness + Space.Small),
            Children = [sidebar, board],
        };
    }

    private TeacherPage ParentCanvas()
    {
        var manageChildrunParentButton = new MenuTile(
            "Manage Children",
            "Your child's teacher can change a name or a photo.",
            Icons.People,
            OnCLickManageChildrunParent
        );
        var exploreTembraParentButton = new MenuTile(
            "Explore Tembra",
            "Try any game yourself.",
            Icons.Compass,
            OnCLickExploreTembra
        );
        // Hidden for the Child role, and the menu below then has two columns instead of three, so
        // that no gap is left.
        var getHelpParentButton = new MenuTile("Get Help", "Answers and training.", Icons.Help, OnClickGetHelp)
        {
            Visible = Account.role != UserRole.Child,
        };
        var header = new PageHeader(
            "Dashboard",
            Account.getName(),
            DeviceUpdatesButton(),
            PageActions.LogOutLink(),
            PageActions.ExitLink()
        );
        // The header's second line holds the name here, so this is what a refresh has to rewrite.
        userNameTxt = header.Explanation;
        return new TeacherPage(
            header,
            Layout.Menu(
                columns: Account.role == UserRole.Child ? 2 : 3,
                manageChildrunParentButton,
                exploreTembraParentButton,
                getHelpParentButton
            ),
            // The lock keeps other children out, so where there is only one it can at most be taken off.
            dataController.IsChildLock
            || Account.GetChildCountForUser() != 1
                ? Layout.Buttons(ChildLock(), new Spacer(), playTembraButton)
                : Layout.Buttons(playTembraButton)
        );
    }

    /// <summary>
    /// Runs after each successful fetch, and a second time if avatars had to be downloaded. For a
    /// family only the name changes.
    /// </summary>
    private void RefreshDashBoardUI()
    {
        userNameTxt.Text = Account.getName();
        board?.RefreshDashBoardUI();
    }

    /// <summary>
    /// A child without a recorded photo cannot go straight to play; the photo is asked for first.
    /// </summary>
    private void OnChildChosen(Child child)
    {
        if (child.picture_path != "")
            Play(child.id);
        else
            StartRoutine(() => AskForPhoto(child.id));
    }

    /// <summary>Fetching rests meanwhile, so that an older record cannot take the new photo away.</summary>
    private async Task AskForPhoto(int editedChildId)
    {
        // Disabling stops the fetch in progress as well as the waits between fetches.
        teacherData.Enabled = false;
        photoScreen = GoToPhotoTake(
            PhotoAdditionState.DASHBOARD_PHOTO,
            editedChildId,
            photo => StartRoutine(() => ShowImageOnUI(editedChildId, photo))
        );
        // Waits for the screen to go, however it was left, so that fetching resumes even if no
        // photo was taken.
        await Wait.While(() => photoScreen.IsAlive());
        // Starts the loop afresh, with its first fetch 2 seconds from now.
        teacherData.Enabled = true;
    }

    /// <summary>
    /// Play begins only once the upload has succeeded. With no photo, or after a failed upload, the
    /// adult stays on the dashboard.
    /// </summary>
    private static async Task ShowImageOnUI(int childId, NewPhoto? photo)
    {
        if (photo is not null && await photo.UploadFor(childId, failureHeading: "").Awaited())
            Play(childId);
    }

    /// <summary>The adult may be coming back from changing something in the portal.</summary>
    private void OnApplicationFocus(bool focus)
    {
        // Losing focus is of no interest, and the photo screen has paused the loop on purpose;
        // restarting it here would undo that.
        if (!focus || photoScreen.IsAlive() || !teacherData.IsLive)
            return;
        overlayController.SetSchoolChange(false);
        Settings.DebugLog("###########Got focus");
        // Hides the tiles until the restarted loop reports back. A failure ends the wait too,
        // because this clears the flag that ShowStored looks at.
        board?.AwaitFetch();
        // Drops whatever fetch or wait was under way, so the record is asked for after 2 seconds
        // rather than after the rest of the usual pause.
        teacherData.Restart();
        dataController.FetchMasterData(shouldDownloadExperiances: false);
    }
}
