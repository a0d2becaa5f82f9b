/*
 * Sets up a riddle game in which a solved round plants a mushroom on one of five beds that are
 * laid out beforehand. The fairy bobs in their middle, and the cue that opens a right answer makes
 * her spin.
 */
namespace Tembra.Games.Challenge.Game331;

/// <summary>
/// In the magical forest, each riddle that the child solves makes a mushroom spring up around the fairy.
/// </summary>
public sealed class Game331Scene() : ChallengeScene(331, Setting.MagicalForest, new Riddles(level: 4))
{
    /// <summary>
    /// Indexed by round, so it needs a place for every round; a sixth would run past the end. The
    /// order alternates left and right and closes the ring in front.
    /// </summary>
    private static readonly Vector2[] Ring =
    [
        new(-1.9f, -3.7f),
        new(1.9f, -3.7f),
        new(-3.1f, -2.7f),
        new(3.1f, -2.7f),
        new(0, -3.85f),
    ];

    public override Sprite Icon => Actor.Fairy.Portrait;

    protected override Line Story =>
        new("The fairy is growing a ring of mushrooms!", "¡El hada siembra un círculo de hongos!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game331_ChallengeController());
        stage.Options(
            new()
            {
                On = Holders.Bubble,
                Size = new(3),
                Layout = Layout.Arc(1.3f, rise: 1.1f),
                Motion = Motions.Bob,
                Mark = Marks.Star,
            }
        );
        stage.Exhibits(stage.Each(round => round.Answer), new Vector2(0, 1.9f), step: 1.9f);
        var fairy = stage
            .Prop(Actor.Fairy.Portrait, new Vector2(0, -1.2f), size: 2.2f)
            .Animated(Motions.Bob, Motions.Spin);
        // Triggered by name, so Spin has to be among the motions given to Animated above.
        stage.Every(round => round.Correct.Before).Trigger(fairy, Motions.Spin.Name);
        Array.ForEach(Ring, place => stage.Prop(PlaygroundArt.Bed, place, size: 1.1f, order: -12));
        stage.Earns(round => stage.Standing(Pictures.Mushroom, Ring[round.Index], size: 1.4f), Sounds.Magic);
    }
}
