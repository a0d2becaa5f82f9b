using Tembra.Games.Guided.Sets.HandLed;
using Tembra.Games.Sets.Skies;
using static Tembra.Art.Props.OutdoorArt;

namespace Tembra.Games.Guided.Game532;

/// <summary>Clouds drift over the hills. A pale rainbow comes out, and each right one brightens a band of it.</summary>
public sealed class Game532Scene() : GuidedScene(532, Setting.Hills, new KindsOfWeather(level: 4))
{
    private const float RainbowSize = 1.6f;

    /// <summary>Of the colors that are still to be won.</summary>
    private const float Paleness = 0.5f;

    /// <summary>Of what stands before the rainy sky.</summary>
    private static readonly Color RainyShade = Color.Hex("#6F86A8").WithAlpha(0.42f);
    private static readonly Vector2 Horizon = new(0, -1.7f);

    public override Sprite Icon => Pictures.Rainbow;

    protected override Line Story => new("The clouds are hiding a rainbow!", "¡Las nubes esconden un arcoíris!");

    /// <summary>
    /// The rainbow is asked for while none of it has come out yet, and later no storm would let it stand.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        (challenge == 1) == Equals(round.Right[0].Value, Pictures.Rainbow)
        && !Equals(round.Right[0].Value, Pictures.Storm);

    protected override void Build(Stage stage)
    {
        var frames = new Frames(
            stage,
            FrameShapes.Cloud,
            new()
            {
                Size = new(3.4f, 2.8f),
                Layout = Layout.Arc(0.9f, rise: 1),
                Motion = Motions.Bob,
            }
        );
        var game = stage.Controller(
            new Override_GP_Game_532_ChallengeController { greenFrame = frames.Green, frameSprites = frames.ByRound }
        );
        stage.LeadsByHand(game);
        stage.RocksHint(game.InfiniteWiggle);

        // Its question is what we see when the sun shines through the rain.
        var first = stage.Rounds[0];
        stage.CloudsOver(first, Pictures.Rain);
        foreach (var round in stage.Rounds)
            if (IsWindy(round.Right.Choice.Value))
                stage.CloudsOver(round, Pictures.Wind);
        stage.Prop(Pictures.Sun, new Vector2(4.4f, 3.7f), size: 1.9f, first.Group, order: -12);
        foreach (var side in (float[])[-1, 1])
        {
            var foot = new Vector2(side * 3.55f, -2.5f);
            stage.Standing(Greenery.Bush, foot, size: 2.6f, order: -10);
            stage.Standing(Greenery.Bush.Silhouette(RainyShade), foot, size: 2.6f, first.Group, order: -9);
        }
        // What pops up is at its own size by the end, so its parent makes it large.
        var rainbow = new SceneObject("Rainbow", stage.Play) { Position = Horizon, Scale = new(RainbowSize) };
        var pale = new SceneObject("Pale rainbow", rainbow).Hidden();
        foreach (var round in stage.Rounds)
            Stripe(round, pale, order: -12);
        pale.Opacity = Paleness;
        first.Solved.Before.Show(pale);
        stage.Earns(round => Stripe(round, rainbow, order: -11), Sounds.Magic);
        stage.Reunites(
            round => Cards.Picture(round.Right.Choice.Picture, Frames.HueOf(stage, round)),
            level: -4.05f,
            size: 1.5f
        );

        // The innermost comes together with the last.
        SceneObject Stripe(StagedRound round, SceneObject parent, int order)
        {
            var stripe = stage.Prop(Band(stage.Rounds.Count - round.Index), Horizon, parent: parent, order: order);
            if (round.Number == stage.Rounds.Count)
                stage.Prop(Band(0), Horizon, parent: stripe, order: order);
            return stripe;
        }
    }

    private static bool IsWindy(object answer) => answer == Pictures.Kite || answer == Pictures.Wind;
}
