/*
 * Stages a game of counting fruit in crates, with a helicopter as courier. The helicopter comes
 * first because the controller takes its load as birdOption. The controller in turn lends its
 * methods as callbacks, one to wiggle a crate as the prompt points at it and one to take away the
 * right crate.
 */
using Tembra.Games.Guided.Sets.Airlifts;

namespace Tembra.Games.Guided.Game414;

/// <summary>At the harbour, the child finds the crate with so many things, and a helicopter lifts them out.</summary>
public sealed class Game414Scene() : GuidedScene(414, Setting.Harbour, new FindTheGroup(level: 1, Pictures.Pineapple))
{
    /// <summary>It leaves a margin round two rows.</summary>
    private static readonly Holder Crate = new(Bags.OpenCrate, Composed.Around(0, 0, 152, 152));

    public override Sprite Icon => Pictures.Helicopter;

    protected override Line Story =>
        new("The helicopter has come for the fruit!", "¡El helicóptero vino por la fruta!");

    protected override void Build(Stage stage)
    {
        var helicopter = new Courier(stage, Aircraft.Lifter, perch: new Vector2(0, 1.8f), size: 2.8f);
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
        // The courier that fetches the single answers is used again here, so both calls must be
        // given the same helicopter.
        stage.LiftsAllCrates(helicopter);
    }
}
