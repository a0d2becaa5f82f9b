/*
 * Sets up a word-reading game with the word on a cloud and the pictures on flowers in a row along
 * the ground. Build registers a controller that adds nothing but play rules, then the subjects,
 * the options and the closing show. Round indexes tie the butterflies to their places in the sky.
 */
namespace Tembra.Games.Challenge.Game631;

/// <summary>
/// In the glade, the child reads a word and finds its picture on a flower, from which a butterfly takes wing.
/// </summary>
public sealed class Game631Scene() : ChallengeScene(631, Setting.MushroomGlade, new ReadTheWord(level: 3))
{
    /// <summary>
    /// Read by round index, so it needs a place for each round: five places serve indexes 0 to 4,
    /// and a sixth round would be out of range.
    /// </summary>
    private static readonly Vector2[] Sky =
    [
        new(-3.3f, 3.1f),
        new(3.2f, 3.4f),
        new(-3, 1.5f),
        new(4.1f, 2.4f),
        new(3, 1.5f),
    ];

    public override Sprite Icon => Pictures.Butterfly;

    protected override Line Story =>
        new("Reading wakes the butterflies in these flowers!", "¡Al leer despertamos a las mariposas de estas flores!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new Override_Game_631_ChallengeController());
        Fixtures.SharedRewards();
        stage.Subjects(
            new()
            {
                On = Holders.Cloud,
                Area = Bounds.Around(new Vector2(0, 2.6f), new Vector2(5, 3)),
                Motion = Motions.Bob,
            }
        );
        stage.Options(
            new()
            {
                OnHue = Holders.Flower,
                Size = new(3.2f, 4.6f),
                Layout = Layout.Ground(-3.8f, width: 10.4f),
                Motion = Motions.Sway,
            }
        );
        stage.Gathers(
            round => stage.Prop(Pictures.Butterfly, Sky[round.Index], size: 0.85f, order: 30).Animated(Motions.Bob),
            Sounds.Magic
        );
        stage.Reunites(round => round.Answer, level: -3.7f, size: 2.6f);
        // Takes the first shown item of each round's lesson and sets it on a cloud again, as in
        // play.
        stage.Exhibits(
            Mounting.All(stage.Each(round => round.Lesson.Shown[0]), _ => Holders.Cloud).Select(word => word.Whole),
            new Vector2(0, -0.3f),
            step: 1.9f
        );
    }
}
