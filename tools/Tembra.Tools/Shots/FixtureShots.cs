using Tembra.Art.Backdrops;
using Tembra.Testing;

namespace Tembra.Tools.Shots;

/// <summary>The fixtures of a game scene, at rest and in use.</summary>
internal sealed class FixtureShots() : ShotSource("fixtures")
{
    public override IEnumerable<Shot> Shots()
    {
        using var host = new TestHost();
        Shot After(double seconds, string name)
        {
            host.Run(seconds);
            return new Shot(name, () => host.Screenshot());
        }

        SceneObject panel = null!;
        host.Load(() =>
        {
            Setting.Beach.Build();
            Fixtures.AddToGame();
            Fixtures.DoneButton(new Vector2(5, -3));
            Fixtures.Hand(new Vector2(-3, -2.5f)).Active = true;
            Fixtures.Rewards();
            panel = Fixtures.SkillCheckUpPanel().Owner;
        });
        yield return After(0.3, "opening");
        yield return After(2, "check-up");

        panel.Active = false;
        host.Tap("Done Button");
        World.Find<RewardPlayer>()!.PlayRewardsWithAsync(Vector2.Zero);
        host.Run(0.35);
        host.Tap("Stop Sign");
        yield return After(0.2, "stop-and-done");

        StopButtonController.Instance!.StopStopButtonAnimation(shoulDisableObject: false);
        host.Tap("Gear");
        yield return After(1, "gear");

        host.Tap("Gear");
        host.Run(1);
        StopButtonController.Instance.StopStopButtonAnimation(shoulDisableObject: true);
        World.Find<StarProgressionManager>()!.StartStarSequence();
        yield return After(0.2, "closing");
        yield return After(2.9, "star");
        yield return After(1.5, "star-landed");
    }
}
