/*
 * Throws random input at each screen of the app, and at the game picker, and fails when an
 * exception comes out. For a screen, the test alternates between Open, which brings the app back
 * to a known state and navigates there, and a run of random acts that may lead elsewhere. Open
 * relies on WayTo for the navigation, and WayTo on small helpers for the screens that need data or
 * a running visit first. Since the same app serves the whole test, Open has to undo what earlier
 * input left behind.
 */
using Tembra.App.Screens.SignIn;
using Tembra.Engine.UI;
using Tembra.Headless;
using Tembra.Hosting;
using Tembra.Playtesting;
using Tembra.Playtesting.Players;
using Tembra.Server;
using static Tembra.App.Screens.UIState;

namespace Tembra.Journey.Tests;

public sealed class RandomInputTests
{
    private const int Mia = DemoSchool.EnglishChildId;
    private const int Class = DemoSchool.FirstClassId;
    private const string School = "Maple Grove Preschool";

    /// <summary>
    /// A new member of UIState becomes a case by itself, and fails with the ArgumentException in
    /// WayTo until it is given a way there.
    /// </summary>
    public static TheoryData<UIState> Screens => [.. Enum.GetValues<UIState>().Except([none])];

    /// <summary>The input follows wherever it leads for a while, so the ways out of the screen are tried too.</summary>
    [Theory, MemberData(nameof(Screens))]
    public void A_screen_bears_random_input(UIState screen)
    {
        const double straying = 4;
        using var app = new TestApp(ShortCurriculum.Use) { FrameTime = 1 / 15.0 };
        app.Start();
        _ = new TestPhotoSources(Sprite.Painted("Face", 64, 48, _ => { }).ToImage(64, 48));
        // The screen's own number is the seed, so each screen has its own sequence and a failure
        // can be repeated.
        var fidget = new Fidget(app, seed: (int)screen);

        // The end is fixed before the first opening, so the time spent in Open counts towards the
        // duration too.
        for (var end = Clock.RealTime + Fidget.Duration; Clock.RealTime < end; )
        {
            Open(app, screen);
            // The time runs from when the screen was last seen, not from when it was opened. If it
            // was last seen at second 10, the input may wander until second 14, and then the
            // screen is opened afresh; coming back at second 12 would extend that to 16.
            for (var lastSeen = Clock.RealTime; Clock.RealTime < Math.Min(end, lastSeen + straying); )
            {
                // The failure is reported with the state in which it happened, which may be
                // another than the screen under test, and with the trail of acts that led there.
                if (Record.Exception(fidget.Act) is { } failure)
                    Assert.Fail($"In {app.State()}, after {fidget.Trail}: {failure.Message}");
                lastSeen = app.State() == screen ? Clock.RealTime : lastSeen;
            }
            // The input can stop in the middle of a transition. Opening the next round waits until
            // the black canvas has gone, so that the navigation does not run into it.
            app.RunUntil(() => !app.Overlay.blackCanvas.Visible, what: $"{app.State()} stops waiting");
        }
    }

    [Fact]
    public void The_game_picker_bears_random_input()
    {
        using var host = new TestHost { FrameTime = 1 / 15.0 };
        SceneLoader.Catalog.Add(BuiltScenes.All);
        var fidget = new Fidget(host, seed: 1);
        // No start time is added here, so the duration is measured from the clock's zero.
        while (Clock.RealTime < Fidget.Duration)
        {
            // Loading the picker again after ten acts brings the input back when one of them has
            // left the scene.
            host.Load(Constants.TP_LOADER_SCENE);
            for (var deeds = 0; deeds < 10; deeds++)
                fidget.Act();
        }
    }

    /// <summary>
    /// Brings the app from wherever the input has left it to the given screen: dialogs closed,
    /// teacher signed in, dashboard shown and child chosen, in this order, before the way to the
    /// screen is taken.
    /// </summary>
    private static void Open(TestApp app, UIState screen)
    {
        // Hiding a dialog has to release the trap, or this would not end. It is a loop because
        // another dialog may hold the trap after the first is gone.
        while (Focus.Trap is { } dialog)
            dialog.Visible = false;
        // The random input may have edited the profile, or logged out.
        app.Db.Execute($"UPDATE users SET email = {DemoSchool.TeacherEmail} WHERE id = {DemoSchool.TeacherId}");
        if (!StoredSignIn.Exists)
            app.SignIn();
        app.Store.explore_game_mode = false;
        app.Router.GoToDashboardState(checkForConfigurableScreen: false);
        app.Run(0.5);
        // The child is chosen before the way is taken because Visit plays as whoever is stored as
        // the playing child. The Spanish zone selection needs the Spanish-speaking child.
        app.PlayAs(screen == espZoneSelectionState ? DemoSchool.SpanishChildId : Mia);

        // Taken before navigating, so that an earlier visit to the same screen does not pass for
        // this one: with 12 entries in the list, only the 13th and later count.
        var visited = app.Store.SCREEN_FLOW_LIST.Count;
        // WayTo only picks the action; the second pair of parentheses runs it. Its range of zone
        // screens is turned into zones by distance from the first, so the third screen gives
        // Zone.Beach + 2, and both enums have to keep the same order.
        WayTo(app, screen)();
        // Looks in the list of visited screens and not at the current state, so a screen that
        // moves on by itself still counts as opened.
        app.RunUntil(() => app.Store.SCREEN_FLOW_LIST.Skip(visited).Contains($"{screen}"), what: $"{screen} opens");
    }

    // csharpier-ignore
    private static Action WayTo(TestApp app, UIState screen) => screen switch
    {
        landingPageState => () => app.Router.GoToLandingPage(FromState.dashboardState),
        loginState => () => app.Router.LogOut(),
        resetPasswordState => app.Router.GoToResetPassword,
        createPasswordState => () => app.Router.GoToCreateNewPassword(TestApp.Password),
        eulaState => () => Eula(app),
        configurableScreenState => () => Message(app),
        teacherNxtGamesLoadingState => app.Router.GoToTeacherNxtGamesLoadingState,
        splashAnimationState => () => app.Router.GoToSplashAnimationState(),
        selectSchoolState => () => Schools(app),
        classSelectionState => () => app.Router.GoToSchoolSelectState(),
        childLoginState => () => app.Router.GoToChildLogin(),
        noInternetState => () => app.Router.GoToNoInternetState(NoInternetState.UserType.Child),
        parentsChildValidationState => () => app.Router.GoToParentChildValidationState(UserChildValidation.ChildValidationState.NO_CHILD_STATE),
        parentMissingChildInfo => app.Router.GoToParentMissingChildInfoState,
        dashboardState => () => app.Router.GoToDashboardState(),
        controlPanelState => () => app.Router.GoToTeacherControlPanelState(),
        adminState => app.Router.GoToAdminState,
        getHelpState => () => app.Router.GoToGetHelpScreenState(FromState.dashboardState),
        editProfileState => app.Router.GoToEditProfileState,
        createClassState => () => app.Router.GoToCreateClassState(ClassCreationState.CREATE_CLASS, -1, School),
        createClassSuccessState => () => app.Router.GoToCreateClassSuccessState(Class, fromOnboarding: false),
        editChooseClassToEditState => () => app.Router.GoToEditClassChooseState(School),
        editClasssState => () => app.Router.GoToEditClassState(Class),
        addChildState => () => app.Router.GoToAddChildState(ChildAdditionState.ADDCHILD, ADDCHILD.addChildPanel, Class, School),
        editChooseChildToEditState => () => app.Router.GoToChooseChildToState(School, Class),
        editChildState => () => app.Router.GoToEditChildState(Mia),
        closeCaptionState => () => app.Router.GoToCloseCaptionState(Mia),
        customLearningTrackState => () => app.Router.GoToCustomLearingTrackState(""),
        deviceInformationState => () => app.Router.GoToDeviceInformationState(DeviceInfoCurrentState.parentTeacher),
        exploreTembraState => () => app.Router.GoToExploreTembraState(ExploreState.parentTeacher),
        timeToPlayState => () => app.Router.GoToTimeToPlayState(Mia),
        childLoadingState => () => app.Router.GoToChildLoadingState(),
        avatarCreationState => app.Router.GoToAvatarCreationState,
        treeHouseState => () => Visit(app, Zone.TreeHouse),
        >= sovisBeachState and <= drPlimboLunarWorkshopState => () => Visit(app, Zone.Beach + (screen - sovisBeachState)),
        zoneSelectionState or espZoneSelectionState => () => Visit(app, Zone.City, () => app.Router.GoToZoneSelectionState(bypass: false, handAnim: false)),
        treehouseBasecampState => () => Visit(app, Zone.Farm, () => journey.NavigateToTreehouseBasecamp((int)Zone.Farm)),
        rewardScreenState => () => Visit(app, Zone.TreeHouse, app.Router.GoToRewardScreenState),
        dressingRoomState => () => Visit(app, Zone.TreeHouse, () => app.EnterDressingRoom()),
        gameState => () => Visit(app, Zone.TreeHouse, () => app.Touch("Door 1")),
        _ => throw new ArgumentException($"The test knows no way to {screen}."),
    };

    /// <summary>
    /// Screens inside a zone need a child at play there, so the zone's hub is loaded first. Where
    /// the hub is not itself the goal, the further step starts from it.
    /// </summary>
    private static void Visit(TestApp app, Zone zone, Action? then = null)
    {
        app.PlayReturningChild(zone, childId: app.Store.play_child_id_login).LoadInto(HubVisits.ScreenOf(zone));
        then?.Invoke();
    }

    private static void Eula(TestApp app)
    {
        // Without the stored version, the app has no record on this device of the teacher having
        // accepted. The sign-in is then begun again with the same user and token before the
        // agreement is opened.
        Preferences.DeleteKey($"{DemoSchool.TeacherId}_EULAVersion");
        StoredSignIn.Begin(new(app.Store.user!, StoredSignIn.Token, IsWithCode: false));
        app.Router.GoToEulaAgreementState(EULAState.EULAScreenState.EULA_NORMAL);
    }

    private static void Schools(TestApp app)
    {
        // Open comes here repeatedly, so the big school is added only while the user has a single
        // one. The new sign-in is what loads the changed list into the store.
        if (app.Store.user!.schools.Count == 1)
            app.AddBigSchool().SignIn();
        app.Router.GoToSchoolSelectState();
    }

    private static void Message(TestApp app)
    {
        app.Store.UpdateConfigurableScreensToShowList([
            new()
            {
                button_txt = "Continue",
                button_type = 1,
                is_active = 1,
                frequency_type_id = MessageFrequency.Always,
            },
        ]);
        // The check for configurable screens is left at its default here, whereas Open turns it
        // off, so the message just listed can come up on the way to the dashboard.
        app.Router.GoToDashboardState();
    }
}
