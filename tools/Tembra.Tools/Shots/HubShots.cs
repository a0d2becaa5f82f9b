using Tembra.Playtesting;
using Tembra.Server;

namespace Tembra.Tools.Shots;

/// <summary>The child's hub along the journey, and the adults' screens that lead into games.</summary>
internal sealed class HubShots() : ShotSource("hub")
{
    public override IEnumerable<Shot> Shots()
    {
        using var app = new TestApp();
        foreach (
            var name in Worlds(app).Concat(Antics(app)).Concat(Delivery(app)).Concat(Reward(app)).Concat(Adults(app))
        )
            yield return new Shot(name, () => app.Screenshot());
    }

    private static IEnumerable<string> Worlds(TestApp app)
    {
        foreach (var zone in Enum.GetValues<Zone>())
        {
            app.PlayReturningChild(zone, passed: 5 * (int)zone * ((int)zone - 1))
                .LoadInto(HubVisits.ScreenOf(zone))
                .Run(2.5);
            yield return $"world-{zone}";
        }
    }

    /// <summary>Each world in Spanish and with captions, while its props are on the move.</summary>
    private static IEnumerable<string> Antics(TestApp app)
    {
        (Zone Zone, string[] Props)[] antics =
        [
            (Zone.TreeHouse, ["Plant"]),
            (Zone.Beach, ["Coconut", "Beach Ball", "Whale"]),
            (Zone.Farm, ["Apple 1", "Rooster", "Tractor"]),
            (Zone.City, ["Taxi", "Pigeon 1"]),
            (Zone.MagicalForest, ["Frog", "Wrenli", "Qaro"]),
            (Zone.LunarWorkshop, ["Robot Arm", "Bookshelf", "Zuvo"]),
        ];
        foreach (var (zone, props) in antics)
        {
            app.PlayReturningChild(zone, childId: DemoSchool.SpanishChildId).LoadInto(HubVisits.ScreenOf(zone)).Run(1);
            World.Find<SwitchToggle>()!.OnSwitch(true);
            app.Run(2);
            foreach (var prop in props)
                app.Touch(prop);
            app.Run(0.8);
            yield return $"antics-{zone}";
        }
    }

    private static IEnumerable<string> Delivery(TestApp app)
    {
        app.PlayReturningChild(Zone.MagicalForest, HubVisits.WholeWorld, DemoSchool.SpanishChildId);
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

        app.PlayReturningChild(Zone.TreeHouse, HubVisits.WholeWorld).LoadInto(UIState.treehouseBasecampState).Run(3);
        yield return "base-camp-first";

        app.PlayReturningChild(Zone.Farm, passed: 54).LoadInto(UIState.borroFarmState).Touch("Door 2");
        app.Run(0.5);
        yield return "leap";
        app.RunUntil(() => app.Overlay.blackCanvas.Visible);
        yield return "on-the-way";
        app.LoadInto(UIState.borroFarmState).Touch("Child Photo");
        app.Run(3);
        yield return "map";
    }

    private static IEnumerable<string> Reward(TestApp app)
    {
        app.Router.GoToRewardScreenState();
        app.Run(2.5);
        yield return "reward-chest";
        app.Run(4);
        yield return "reward-choice";
        app.Run(26);
        yield return "reward-given";
        app.Reach(UIState.classSelectionState);
    }

    private static IEnumerable<string> Adults(TestApp app)
    {
        app.Router.GoToTimeToPlayState(DemoSchool.EnglishChildId);
        app.Step(2);
        yield return "time-to-play";
        app.Network.Delay("avatar", 5);
        app.Tap("Play");
        app.Run(1);
        yield return "loading";
        app.Router.GoToExploreTembraState(ExploreState.parentTeacher);
        app.Step(2);
        yield return "explore";
        app.Tap("Guided Practice");
        app.Run(1);
        yield return "explore-games";
    }
}
