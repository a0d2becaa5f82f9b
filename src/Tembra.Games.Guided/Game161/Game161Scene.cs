using Tembra.Games.Sets.Packing;

namespace Tembra.Games.Guided.Game161;

/// <summary>
/// By the waterfall, the child finds what belongs to each season and packs it for a trip round the year.
/// </summary>
public sealed class Game161Scene() : GuidedScene(161, Setting.Waterfall, new Seasons(level: 1))
{
    private static readonly Line SunnyQuestion = new(
        "What protects our eyes from the summer sun?",
        "¿Qué nos protege los ojos del sol en verano?"
    );

    public override Sprite Icon => Pictures.Backpack;

    protected override Line Story => SeasonBackpack.Story;

    /// <summary>Ice cream is nothing to pack.</summary>
    protected override Round Adapted(Round round, int challenge) =>
        !Equals(round.Right[0].Value, Pictures.IceCream)
            ? round
            : round with
            {
                Question = SunnyQuestion,
                Reminder = SunnyQuestion + round.Hint,
                Explanation = new(
                    "Sunglasses protect our eyes in summer.",
                    "Los lentes de sol nos protegen los ojos en verano."
                ),
                Right = [Choices.Of(Pictures.Sunglasses)],
            };

    protected override void Build(Stage stage)
    {
        var backpack = stage.Backpack();
        var packing = new Delivery(stage);
        var game = stage.Controller(new GP_Game_161ChallengeController { birdOption = packing.Load });
        stage.Options(
            new()
            {
                On = Holders.Bubble,
                Layout = Layout.Arc(y: 1, rise: 1.2f),
                Motion = Motions.Bob,
                Children = OptionStyle.Cards,
            }
        );
        packing.Feeds(backpack, game.DeactivateCorrectOption, Sounds.Snap);
        stage.KeepsPacked(backpack);
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        stage.Ending.Before.Signal(game.SwitchtoFirstMouthResolver);
    }
}
