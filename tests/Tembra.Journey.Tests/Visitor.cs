using Tembra.App.Avatars.Creation;
using Tembra.Engine.UI;
using Tembra.Playtesting;
using Tembra.Playtesting.Players;
using Tembra.Server;
using static Tembra.App.Screens.UIState;

namespace Tembra.Journey.Tests;

/// <summary>A teacher and a child who do whatever the screen in front of them asks for, through real input.</summary>
internal sealed class Visitor(TestApp app, int childId = DemoSchool.EnglishChildId, bool byKeyboard = false)
{
    /// <summary>Longer than any request with all its retries. A longer wait counts as endless.</summary>
    private const double Patience = 15 * 60;
    private const int MostDeeds = 400;
    private const int MostPresses = 40;

    /// <summary>
    /// Ends each game after a few seconds instead of playing it, for tests of what lies between games.
    /// </summary>
    public bool Hurries { get; init; }

    /// <summary>Called when the screen says that something has gone wrong, before anything is done about it.</summary>
    public Action? Told { get; init; }

    /// <summary>The scenes of the games that were finished.</summary>
    public List<string> Played { get; } = [];

    private static GearController Gear => World.Find<GearController>()!;

    /// <summary>Starts the application, if need be, and goes on until the goal is reached.</summary>
    public void GoOnUntil(Func<bool> goal)
    {
        if (!dataController.IsAlive())
            app.Launch();
        for (var deeds = 0; deeds < MostDeeds; deeds++)
        {
            Action? deed = null;
            app.RunUntil(() => goal() || (deed = NextDeed()) is not null, Patience, $"a way on from {app.State()}");
            if (deed is null)
                return;
            deed();
            app.Step(2);
        }
        Assert.Fail($"Went round in circles: {string.Join(", ", app.Store.SCREEN_FLOW_LIST.TakeLast(20))}.");
    }

    public bool IsAtTheDoors() => app.CanTouch("Door 1");

    /// <summary>Waits a few seconds. False when something has taken the child away from the doors meanwhile.</summary>
    public bool StaysAtTheDoors()
    {
        app.Run(10);
        return IsAtTheDoors();
    }

    /// <summary>The gate takes keys on the adults' screens, to which the stop sign leads.</summary>
    public void LeaveByTheGear()
    {
        if (byKeyboard)
        {
            app.Touch("Stop Sign", byKeyboard);
            app.Run(1);
            app.Touch("Stop Sign", byKeyboard);
            app.Reach(classSelectionState);
        }
        PassTheGate();
        app.Reach(dashboardState);
    }

    private Action? NextDeed()
    {
        if (overlayController is not { } overlay)
            return null;
        if (overlay.popUpWindow.Visible)
            return () => Heed(() => Use(overlay.popUpWindow.Buttons.Children.First(button => button.Visible).Name!));
        if (overlay.blackCanvas.Visible)
            return null;

        return app.State() switch
        {
            landingPageState => Offer("Log In"),
            loginState when Has("Email") => SignIn,
            eulaState when Has("Accept") => AcceptEula,
            splashAnimationState => Offer("Touch to Play"),
            classSelectionState => Offer($"{app.Store.user!.getChild(childId)!.classroom_id}", Key.Right),
            childLoginState => Offer($"{childId}", Key.Right),
            avatarCreationState when World.Find<CloudPanel>() is { Answer: null } clouds => () => Choose(clouds),
            treeHouseState when IsAtTheDoors() => () => app.Touch("Door 1", byKeyboard),
            gameState when World.Find<GameController>() is not null && !IsScored() => Play,
            rewardScreenState when app.CanTouch("Left Reward") => () => app.Touch("Left Reward", byKeyboard),
            dressingRoomState => Offer("Done", Key.Down, Key.Right, Key.Right, Key.Right, Key.Right, Key.Right),
            noInternetState => () => Heed(AwaitTheBackend),
            _ => null,
        };
    }

    private static bool Has(string name) => World.FindByName(name) is not null;

    private static bool IsScored() => World.Find<GameProgressData>()!.gameStatus != "";

    private Action? Offer(string control, params Key[] onward) => Has(control) ? () => Use(control, onward) : null;

    private void Heed(Action reaction)
    {
        Assert.True(Told is not null, $"{app.State()} reports a problem.");
        Told();
        reaction();
    }

    /// <param name="onward">
    /// The keys that lead to the control, pressed in rotation; Tab unless others are given.
    /// </param>
    private void Use(string control, params Key[] onward)
    {
        if (!byKeyboard)
        {
            app.Tap(control);
            return;
        }
        for (var presses = 0; Focus.Selected?.Owner.Name != control; presses++)
        {
            Assert.True(presses < MostPresses, $"The keys do not reach {control} in {app.State()}.");
            app.Press(onward is [] ? Key.Tab : onward[presses % onward.Length]);
        }
        app.Press(Key.Enter);
    }

    private void SignIn()
    {
        if (byKeyboard)
        {
            app.Type(DemoSchool.TeacherEmail);
            app.Press(Key.Tab);
            app.Type(TestApp.Password);
            app.Press(Key.Enter);
        }
        else
            app.TypeSignIn();
        AwaitAnswer(loginState, () => World.Find<Tembra.Art.Theme.Notice>() is { Text: not "" });
    }

    private void AcceptEula()
    {
        if (byKeyboard)
        {
            app.Press(Key.End);
            Use("Accept");
        }
        else
            app.AcceptEula();
        AwaitAnswer(eulaState, () => false);
    }

    private void AwaitAnswer(UIState form, Func<bool> isRefused)
    {
        app.RunUntil(() => app.State() != form || isRefused(), Patience, $"an answer in {form}");
        if (app.State() == form)
            Heed(() => app.Step());
    }

    private void Choose(CloudPanel clouds)
    {
        app.Run(1);
        Use(clouds.Children[1].Name!, Key.Right);
    }

    private void Play()
    {
        // Sooner than this, an end would be taken for the last game ending twice.
        const double shortestGame = 10;
        var scene = SceneLoader.Active.Name;
        app.Step();
        if (Hurries)
        {
            app.Run(shortestGame);
            World.Find<GameController>()!.EndGameAnimFinished();
        }
        else
            new Playtester(app, Playtester.Find(scene), byKeyboard ? Style.Keyboard : Style.Perfect).PlayUntil(
                IsScored
            );
        Played.Add(scene);
    }

    /// <summary>
    /// A child fetches a grown-up, whose screen then waits for the backend and starts the application again.
    /// </summary>
    private void AwaitTheBackend()
    {
        var screen = World.Find<NoInternetState>()!;
        if (screen.user == NoInternetState.UserType.Child)
            PassTheGate();
        app.RunUntil(() => !screen.IsAlive(), Patience, "the no-internet screen goes");
    }

    private void PassTheGate()
    {
        if (byKeyboard)
            app.Press(Key.LeftControl);
        else
            app.Tap("Gear");
        app.Run(1);
        foreach (var number in Gear.clickOrder)
            Use($"Number {number}", Key.Right);
    }
}
