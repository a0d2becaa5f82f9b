/*
 * Lays out a rhyme game with four globes to choose from, two layers of falling snow and a snowman
 * that grows. Build sets up the controller and options first, then the rows in which the found
 * pairs meet again, and last the snow, whose flakes are enlarged by a signal from one round's
 * question.
 */
namespace Tembra.Games.Challenge.Game195;

/// <summary>
/// On the ice, the child finds the two snow globes that rhyme. It snows harder and harder, and a snowman grows.
/// </summary>
public sealed class Game195Scene() : ChallengeScene(195, Setting.Ice, new RhymingPairs(level: 3))
{
    /// <summary>
    /// Counted from one, so Build takes one off to index Rounds.
    /// </summary>
    private const int RoundOfHeavySnow = 3;

    public override Sprite Icon => Pictures.Snowman;

    protected override Line Story =>
        new(
            "Rhymes make it snow, and snow makes a snowman!",
            "¡Las rimas hacen nevar, y con la nieve haremos un muñeco!"
        );

    /// <summary>Stars mark what the child has chosen.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Offers(Pictures.Star);

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game195_OverrideScript());
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.Globe,
                Layout = Layout.Ground(-3.6f),
                Mark = size => Marks.Star(0.85f * size),
            }
        );
        // Three rounds share a row: the first row stands at -2.65, the second at -4.1.
        foreach (var (row, rhymes) in stage.Rounds.Chunk(3).Index())
            stage.Reunites(rhymes.Select(round => round.Answers), level: -2.65f - 1.45f * row, step: 3, size: 2.5f);
        // The slow layer at -14 falls behind the snowman at -6 and the fast one at -3 in front,
        // which gives depth.
        var snow = stage.Backdrop.Add(
            new SnowFallScript
            {
                snowFall = [Snow(stage, speed: 1.2f, order: -14), Snow(stage, speed: 1.8f, order: -3)],
            }
        );
        stage.Rounds[RoundOfHeavySnow - 1].Question.Before.Signal(snow.IncSize);
        stage.Grows(stage.Prop(Snowmen.Whole, new Vector2(0, -0.85f), order: -6), Sounds.SlideUp);
    }

    private static ParticleEmitter Snow(Stage stage, float speed, int order) =>
        new SceneObject("Snowfall", stage.Backdrop) { Position = new Vector2(0, 5.3f) }.Add(
            new ParticleEmitter
            {
                Sprites = [Specks.Glint, Specks.Dot],
                Rate = 5,
                Loops = true,
                Area = new(16, 0),
                Direction = -90,
                Spread = 25,
                Speed = (speed, speed),
                Size = (0.15f, 0.22f),
                Lifetime = (4, 6),
                Order = order,
            }
        );
}
