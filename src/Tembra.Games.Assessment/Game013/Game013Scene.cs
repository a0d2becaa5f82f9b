/*
 * Builds the savanna scene, where zebras are dragged into the pond before the child is asked to
 * count them. The bath comes first, since the controller's round data and the hand are made from
 * it; only then can Direct connect the bath to the finished controller.
 */
using Tembra.Games.Assessment.Sets.Bathing;

namespace Tembra.Games.Assessment.Game013;

/// <summary>On the savanna, the child leads zebras into the pond and then counts them.</summary>
public sealed class Game013Scene() : CheckUpScene(13, Setting.Savanna, new HowMany(level: 1, Pictures.Zebra))
{
    private const int MostDrags = 3;

    private static readonly Line Question = new(
        "How many zebras are in the pond?",
        "¿Cuántas cebras hay en el estanque?"
    );

    protected override Line Story => new("The zebras are thirsty!", "¡Las cebras tienen sed!");

    public override Sprite Icon => Pictures.Zebra;

    /// <summary>The story tells of several.</summary>
    protected override bool Suits(Round round, int challenge) => challenge > 1 || round.Quantities[0].Count > 1;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        var bath = new ZebraBath(
            stage,
            new() { OnHue = Holders.Balloon, Size = new(1.95f, 2.4f) },
            kind => new Refresh_EE_Game_013InteractionManager { optionType = kind }
        );
        var game = stage.Controller(
            new Refresh_EE_Game_013ChallengeController
            {
                oppData = stage.Each(round =>
                {
                    var count = round.Lesson.Quantities[0].Count;
                    // At most three zebras are left to drag, and the rest are passed on as the
                    // other part of the count. A count of 5 gives 2 and 3, while a count of 2
                    // gives 0 and 2.
                    var joining = Math.Min(count, MostDrags);
                    return bath.Round(round, count - joining, joining, Line.Empty, Question);
                }),
                waterSplash = Sounds.Splash,
                sparkle = Fx.Sparkle.Create(),
                tutorialHand = bath.Hand(),
            }
        );
        bath.Direct(game, setsHerdRunning: _ => true);
    }
}
