using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game569;

/// <summary>On the coast, the child reads the clock, and a dolphin leaps through the sea right on time.</summary>
public sealed class Game569Scene() : GuidedScene(569, Setting.Coast, new ReadTheClock(level: 2))
{
    private const float Shore = -1.15f;

    /// <summary>Holds up the clock, which hides its upper end. Its foot is at the bottom.</summary>
    private static readonly Sprite Post = Drawn
        .Sprite(
            "clock post",
            s =>
            {
                s.Bold(Box(-9, -96, 18, 190, 6), Paints.Steel, 3);
                s.Bold(Box(-34, 80, 68, 16, 7), Paints.Steel, 3);
            }
        )
        .WithPivot(0.5f, 0);

    protected override Line Story => new("When will the dolphin jump?", "¿A qué hora saltará el delfín?");

    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_569_ChallangeController());
        stage.Subjects(new() { IsBare = true, Area = Bounds.Around(new Vector2(0, 2.7f), new Vector2(3.6f)) });
        stage.Prop(Post, new Vector2(0, Shore), order: -12);
        stage.FramedOptions(game, FrameProps.Billboard, new() { Layout = Layout.Ground(-3.8f) });
        stage.DemonstratesBySignal(game);
        var dolphin = stage.Prop(Pictures.Dolphin, new Vector2(6, 0.3f), size: 1.6f, order: -15).Animated(Motions.Bob);
        // It stops on either side of the post, and not behind it.
        stage.Travels(dolphin, new Vector2(-10, 0.3f), Sounds.Splash, hop: 1.4f);
    }
}
