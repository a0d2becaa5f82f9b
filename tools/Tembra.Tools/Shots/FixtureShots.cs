/*
 * Shows game fixtures on a headless host, then the scene picker in a full app. OnStage plays one
 * continuous scene, with taps and controller calls between the pictures, and then loads a second
 * scene for the hats. Its shots capture the host's state at rendering time, so they have to be
 * rendered one by one while enumerating.
 */
using Tembra.App.Avatars;
using Tembra.Art.Backdrops;
using Tembra.Art.Characters;
using Tembra.Art.Children;
using Tembra.Engine.UI;
using Tembra.Headless;
using Tembra.Playtesting;

namespace Tembra.Tools.Shots;

/// <summary>The fixtures of a game scene, at rest and in use.</summary>
internal sealed class FixtureShots() : ShotSource("fixtures")
{
    public override IEnumerable<Shot> Shots() => OnStage().Concat(Picker());

    private static IEnumerable<Shot> OnStage()
    {
        using var host = new TestHost();
        // Time passes here, during enumeration, and adds up between calls: "check-up" is seen 2.3
        // seconds after loading.
        Shot After(double seconds, string name)
        {
            host.Run(seconds);
            return new Shot(name, () => host.Screenshot());
        }

        // Assigned inside the load callback and used only after the first pictures, hence the
        // null-forgiving start value.
        SceneObject panel = null!;
        host.Load(() =>
        {
            Setting.Beach.Build();
            Fixtures.AddToGame();
            Fixtures.DoneButton(new Vector2(5, -3));
            Fixtures.Rewards();
            panel = Fixtures.SkillCheckUpPanel().Owner;
        });
        yield return After(0.3, "opening");
        yield return After(2, "check-up");

        // Takes the check-up panel off the stage before the other fixtures are used.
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
        // Unlike the earlier call, this one asks for the button's object to be disabled, before
        // the star sequence starts.
        StopButtonController.Instance.StopStopButtonAnimation(shoulDisableObject: true);
        World.Find<StarProgressionManager>()!.StartStarSequence();
        yield return After(0.2, "closing");
        // The star pictures fall 3.1 and 4.6 seconds after the sequence starts, counting the 0.2
        // for "closing"; changing one wait shifts those after it.
        yield return After(2.9, "star");
        yield return After(1.5, "star-landed");

        host.Load(() =>
        {
            Setting.TreeHouse.Build();
            // Two hairstyles, each worn beside a Zuvo standing 2.5 units to the right, so the
            // pairs span x -4 to 4.
            foreach (var (hairdo, x) in new[] { (8, -4f), (17, 1.5f) })
            {
                var look = AvatarDataObject.Default();
                look.AvatarHairstyle = hairdo;
                look.AvatarHairMainColor = Wardrobe.UnderHat.Main;
                var (zuvo, avatar) = (Character.Zuvo.Create(), AvatarRig.Create(ChildView.Side, look: look));
                (avatar.Owner.Position, zuvo.Owner.Position) = (new Vector2(x, -3.5f), new Vector2(x + 2.5f, -3.5f));
                WelcomeToTembraZuvoController.AddTo(zuvo, avatar);
            }
        });
        yield return After(0.2, "hats");
    }

    private static IEnumerable<Shot> Picker()
    {
        // The app is created only when enumeration gets here, after OnStage has finished and
        // disposed its host.
        using var app = new TestApp();
        app.SignIn();
        app.Router.GoToGameState();
        app.Load(Constants.TP_LOADER_SCENE);
        World.Find<Dropdown>()!.Value = 4;
        app.Type("29");
        app.Run(1);
        yield return new Shot("picker", () => app.Screenshot());
    }
}
