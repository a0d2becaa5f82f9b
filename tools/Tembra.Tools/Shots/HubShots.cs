using Tembra.Server;
using Tembra.Testing.App;

namespace Tembra.Tools.Shots;

/// <summary>The child's hub along the journey, and the adults' screens that lead into games.</summary>
internal sealed class HubShots() : ShotSource("hub")
{
    private const int GamesPerZone = 6;

    private static UIController Router => UIController.uiController!;

    public override IEnumerable<Shot> Shots()
    {
        using var app = new TestApp(options => options with { GamesPerZone = GamesPerZone });
        foreach (var name in Worlds(app).Concat(Delivery(app)).Concat(Reward(app)).Concat(Adults(app)))
            yield return new Shot(name, () => app.Screenshot());
    }

    private static IEnumerable<string> Worlds(TestApp app)
    {
        app.PlayReturningChild();
        foreach (var zone in Enum.GetValues<Zone>())
        {
            app.Db.Execute(
                $"UPDATE journeys SET reached = {(int)zone}, last_played = {(int)zone}, passed = {(int)zone - 1}"
            );
            app.LoadInto(HubVisits.ScreenOf(zone)).Run(2.5);
            yield return $"world-{zone}";
        }
    }

    private static IEnumerable<string> Delivery(TestApp app)
    {
        app.PlayReturningChild(Zone.MagicalForest, GamesPerZone, DemoSchool.SpanishChildId);
        app.LoadInto(UIState.qaroMagicalForestState).Run(1);
        World.Find<SwitchToggle>()!.OnSwitch(true);
        app.Run(2);
        yield return "rocket-part";
        app.Touch("Rocket Part");
        app.Reach(UIState.treehouseBasecampState);
        app.RunUntil(() => app.CanTouch("Rocket Part"));
        app.Press(Key.Right);
        app.Press(Key.Right);
        yield return "base-camp";
        app.Drag(app.Find("Rocket Part"), app.Find("Rocket"));
        app.RunUntil(() => app.CanTouch("Child Photo"));
        app.Run(1);
        yield return "base-camp-ready";
        app.Touch("Child Photo");
        app.Run(4);
        yield return "map-to-the-moon";
        app.Touch("LunarWorkshop Zone");
        app.RunUntil(() => World.FindByName("Fire") is not null);
        app.Run(1);
        yield return "flight";

        app.PlayAs();
        app.Db.Execute($"UPDATE journeys SET reached = 3, last_played = 3, passed = 4");
        app.LoadInto(UIState.borroFarmState).Touch("Door 2");
        app.Run(0.5);
        yield return "leap";
        app.LoadInto(UIState.borroFarmState).Touch("Child Photo");
        app.Run(3);
        yield return "map";
    }

    private static IEnumerable<string> Reward(TestApp app)
    {
        Router.GoToRewardScreenState(toLoadCPScene: true);
        app.Run(2.5);
        yield return "reward-chest";
        app.Run(4);
        yield return "reward-choice";
    }

    private static IEnumerable<string> Adults(TestApp app)
    {
        Router.GoToTimeToPlayState(DemoSchool.EnglishChildId);
        app.Step(2);
        yield return "time-to-play";
        app.Network.Delay("avatar", 5);
        app.Tap("Play");
        app.Run(1);
        yield return "loading";
        Router.GoToExploreTembraState(ExploreState.parentTeacher);
        app.Step(2);
        yield return "explore";
        app.Tap("Guided Practice");
        app.Run(1);
        yield return "explore-games";
    }
}
