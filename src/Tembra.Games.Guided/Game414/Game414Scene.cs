using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game414;

/// <summary>At the harbour, the child finds the crate with so many things, and a helicopter lifts them out.</summary>
public sealed class Game414Scene() : GuidedScene(414, Setting.Harbour, new FindTheGroup(level: 1, Pictures.Pineapple))
{
    /// <summary>It leaves a margin round two rows.</summary>
    private static readonly Holder Crate = new(Bags.OpenCrate, Composed.Around(0, 0, 152, 152));

    private static readonly Sprite Harvest = Composed.Painted(
        "crate of pineapples on ropes",
        200,
        230,
        canvas =>
        {
            var s = new Sketch(canvas);
            s.Line("M0-112L-82 40M0-112L82 40", Paints.Timber.Dark(), 5);
            for (var x = -48; x <= 48; x += 48)
                canvas.DrawFitted(Pictures.Pineapple, Composed.Around(x, 6, 92, 92));
            s.Bold(Box(-92, 28, 184, 74, 8), Paints.Timber, 5);
            s.Line("M-88 65H88", Paints.Timber.Dark(), 4);
        }
    );

    public override Sprite Icon => Pictures.Helicopter;

    protected override Line Story =>
        new("The helicopter has come for the fruit!", "¡El helicóptero vino por la fruta!");

    protected override void Build(Stage stage)
    {
        var helicopter = new Courier(stage, Aircraft.Lifter, perch: new Vector2(2.5f, 1.8f), size: 2.8f);
        var game = stage.Controller(new GP_Game_414ChallengeController { birdOption = helicopter.Load });
        stage.Options(
            new()
            {
                On = Crate,
                Size = new(3.4f),
                Layout = Layout.Ground(),
                Children = OptionStyle.Cards,
            }
        );

        stage.Intro.After.Signal(game.SwitchMouthResolver);
        stage.PointsAtOptionsWith(game.Option_Wiggle);
        helicopter.FetchesRightAnswers(game.DeactivateCorrectOption);
        stage
            .Ending.Before.Signal(
                () =>
                {
                    helicopter.Load.Sprite = Harvest;
                    helicopter.Load.Owner.LocalPosition = new(0, -1.7f);
                },
                "lift all the fruit"
            )
            .Show(helicopter.Load.Owner);
    }
}
