using Tembra.App.Hub.Staging;
using Tembra.Playtesting.Players;
using Tembra.Server;

namespace Tembra.Playtesting;

/// <summary>Short ways into the child's hub, at any point of the journey.</summary>
public static class HubVisits
{
    /// <summary>Enough passed games to complete any world.</summary>
    public const int WholeWorld = 1000;

    /// <summary>
    /// Makes a child play who has an avatar, and has been through the welcome and the first introduction.
    /// </summary>
    /// <param name="reached">The last world that the child has arrived in.</param>
    /// <param name="passed">The games passed there.</param>
    public static TestApp PlayReturningChild(
        this TestApp app,
        Zone reached = Zone.TreeHouse,
        int passed = 0,
        int childId = DemoSchool.EnglishChildId
    )
    {
        app.PlayAs(childId);
        app.Db.Execute($"INSERT OR REPLACE INTO journeys VALUES ({childId}, {(int)reached}, {passed}, {(int)reached})");
        foreach (var type in new[] { SessionType.Welcome, SessionType.Guided })
            app.Db.Execute(
                $"""
                INSERT OR IGNORE INTO sessions (child_id, user_id, game_id, session_type, language, start_date, end_date,
                                      duration, percent, passed, raw_data)
                VALUES ({childId}, {app.Store.user!.id}, {type}, {type}, 1, '2020-01-01 09:00:00', '2020-01-01 09:01:00', 60, 100, 1, '')
                """
            );
        app.GiveAvatar();
        return app;
    }

    /// <summary>Runs child loading, and on until that screen has been entered.</summary>
    public static TestApp LoadInto(this TestApp app, UIState state)
    {
        app.Router.GoToChildLoadingState();
        app.RunUntil(() => app.State() == UIState.childLoadingState);
        app.Reach(state);
        return app;
    }

    public static UIState ScreenOf(Zone zone) =>
        zone == Zone.TreeHouse ? UIState.treeHouseState : UIState.sovisBeachState + (zone - Zone.Beach);

    public static bool CanTouch(this TestApp app, string name) =>
        World.FindByName(name) is { } thing && (thing.Get<Touchable>()?.IsOn ?? thing.Tag == FocusTags.StopButton);

    /// <summary>
    /// Waits until the thing answers touches, and taps it, or walks to it with the arrows and presses Enter.
    /// </summary>
    public static void Touch(this TestApp app, string name, bool byKeyboard = false) =>
        app.Perform(name, byKeyboard, Move.Tap);

    public static void Carry(this TestApp app, string name, string onto, bool byKeyboard = false) =>
        app.Perform(name, byKeyboard, thing => Move.Drag(thing, app.Find(onto)));

    /// <summary>Runs until the hosts have finished speaking.</summary>
    public static void Listen(this TestApp app)
    {
        app.Step(2);
        app.RunUntil(() => World.Find<TimeLineManager>() is { isTimelinePaused: true });
    }

    private static void Perform(this TestApp app, string name, bool byKeyboard, Func<SceneObject, Move> move)
    {
        app.RunUntil(() => app.CanTouch(name), what: $"{name} can be touched");
        var hands = byKeyboard ? new KeyboardHands(app) : new Hands(app);
        if (hands.Perform(move(app.Find(name))) is { } trouble)
            throw new InvalidOperationException($"{SceneLoader.Active.Name} {trouble}.");
    }
}
