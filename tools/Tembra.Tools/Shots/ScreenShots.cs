using Tembra.App.Screens.Overlay;
using Tembra.Playtesting;
using Tembra.Server;

namespace Tembra.Tools.Shots;

/// <summary>Every screen from the landing page to child selection, and the overlay.</summary>
internal sealed class ScreenShots() : ShotSource("screens")
{
    public override IEnumerable<Shot> Shots()
    {
        using var app = new TestApp().Start();
        foreach (var name in SignIn(app).Concat(Selection(app)).Concat(Notices(app)).Concat(Overlays(app)))
        {
            app.Step();
            yield return new Shot(name, () => app.Screenshot());
        }
    }

    private static IEnumerable<string> SignIn(TestApp app)
    {
        app.Run(0.6);
        yield return "landing";
        app.OpenSignIn();
        yield return "sign-in";
        app.TypeSignIn(password: "short");
        yield return "sign-in-invalid";
        app.TypeSignIn(password: "not-the-password");
        yield return "sign-in-refused";
        app.Tap("Forgot your password?");
        yield return "reset-password";
        app.Fill("Email", DemoSchool.ParentEmail);
        app.Press(Key.Enter);
        yield return "reset-password-sent";
        app.Router.GoToCreateNewPassword("temporary");
        yield return "create-password";
        app.Router.GoToLoginState();
        app.TypeSignIn();
        yield return "eula";
        app.AcceptEula();
        app.RunUntil(() => app.Shows("Loading Child Photos..."));
        yield return "loading";
    }

    private static IEnumerable<string> Selection(TestApp app)
    {
        app.RunUntil(() => World.FindByName("Touch to Play") is not null);
        app.Run(1);
        yield return "title-opening";
        app.Run(2.1);
        yield return "title";

        var teacher = app.Store.user!;
        teacher.schools.Add(new School { school_id = 90, school_name = "Colegio San José de la Montaña y del Río" });
        teacher.classrooms.Add(
            new ClassRoom
            {
                classroom_id = 90,
                class_school_id = 90,
                childs = [.. Enumerable.Range(0, 40).Select(i => teacher.classrooms[i % 2].childs[i / 2 % 6])],
            }
        );
        app.Tap("Touch to Play");
        yield return "schools";
        app.Tap($"{DemoSchool.SchoolId}");
        app.Press(Key.Right);
        yield return "classes";
        app.Press(Key.Enter);
        yield return "children";
        app.Tap($"{DemoSchool.SpanishChildId}");
        yield return "children-again";
        app.Press(Key.LeftControl);
        app.Run(1);
        yield return "children-gear";
        app.Store.play_classroom_id = 90;
        app.Router.GoToChildLogin();
        yield return "children-forty";
        var room = teacher.classrooms[^1];
        room.childs = [.. room.childs.Take(28)];
        room.childs[3] = new Child
        {
            id = 903,
            first_name = "Anneliese-Katharina",
            picture_path = "none",
        };
        app.Router.GoToChildLogin();
        yield return "children-full";
        room.childs = [.. room.childs.Skip(3).Take(1)];
        app.Router.GoToChildLogin();
        yield return "children-alone";
        (app.Store.IsChildLock, app.Store.play_child_id_login) = (true, DemoSchool.EnglishChildId);
        app.Router.GoToChildLogin();
        yield return "children-locked";
    }

    private static IEnumerable<string> Notices(TestApp app)
    {
        app.Store.UpdateConfigurableScreensToShowList([
            new MasterMessageSetting
            {
                header_txt = "New Games Have Arrived",
                sub_header_txt = "Counting and first sounds",
                body_txt =
                    "Twelve new games download the next time you log in. Your children keep all of their progress.",
                hyperlink_txt = "See what is new|~|https://tembra.example/news",
                button_txt = "Continue",
                button_type = 1,
                is_active = 1,
                frequency_type_id = MessageFrequency.Always,
            },
        ]);
        app.Router.GoToDashboardState();
        yield return "message";
        app.Network.Cut();
        app.Router.GoToNoInternetState(NoInternetState.UserType.Adult);
        app.Run(0.2);
        yield return "no-internet";
        app.Router.GoToNoInternetState(NoInternetState.UserType.Child);
        yield return "no-internet-child";
        app.Router.GoToParentMissingChildInfoState();
        yield return "missing-child-info";
        app.Router.GoToParentChildValidationState(UserChildValidation.ChildValidationState.NO_CHILD_STATE);
        yield return "account-validation";
        app.Tap("Go to Orvalis");
        yield return "grown-up-gate";
        app.Tap("Cancel");
        app.Tap("Privacy Policy");
        yield return "privacy-policy";
        app.Press(Key.Escape);
    }

    private static IEnumerable<string> Overlays(TestApp app)
    {
        app.Overlay.childLockPopup.ShowChildLockPopUp(ChildLockFunctionality.ChildLockState.dashboardState);
        yield return "child-lock";
        app.Overlay.childLockPopup.CloseChildLockPopup();
        app.Overlay.ShowMessage("", "The server could not find the next games.");
        yield return "pop-up";
        app.Overlay.popUpWindow.Hide();
        app.Overlay.loadingBar.SetAllOptions(new("Loading, please wait.", "Caching Tembra experiences…"));
        app.Overlay.loadingBar.changeSlideValue(0.42f);
        app.Overlay.popupNotification.SetPopUpSucessAction();
        yield return "loading-bar";
        app.Overlay.loadingBar.FinishedLoading();
        app.Overlay.popupNotification.ClosePopUp();
        app.Overlay.ShowSyncing();
        yield return "please-wait";
        app.Overlay.HideText();
        app.Overlay.SetPrepareToTembr(true);
        yield return "preparing";
    }
}
