/*
 * Stages syllable counting with a band that grows around a monkey. The frames and the controller
 * are made first and joined by LeadsByHand, after which the controller's methods are passed on for
 * the rocking hint and the last reveal. The subjects are kept in a variable because MarksParts
 * works on them. Each round's index picks its instrument from Band.
 */
using Tembra.Games.Guided.Sets.Clapping;
using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game589;

/// <summary>
/// On the savanna, the child claps out words, and each right count adds an instrument to the monkey's drum.
/// </summary>
public sealed class Game589Scene() : GuidedScene(589, Setting.Savanna, new Syllables(level: 2))
{
    /// <summary>All different, and close around the monkey, so that nobody takes them for something to count.</summary>
    private static readonly (Thing Instrument, Vector2 Feet, float Size)[] Band =
    [
        (Pictures.Guitar, new(2, -0.55f), 1.5f),
        (Pictures.Xylophone, new(-2.4f, -0.6f), 1.15f),
        (Pictures.Trumpet, new(3.2f, -0.6f), 1),
        (Pictures.Maracas, new(-3.5f, -0.55f), 0.9f),
        (Pictures.Violin, new(4.3f, -0.6f), 1.1f),
    ];

    public override Sprite Icon => Pictures.Drum;

    protected override Line Story => new("The monkey is starting a band!", "¡El mono va a formar una banda!");

    protected override void Build(Stage stage)
    {
        var frames = new Frames(
            stage,
            FrameShapes.Signpost,
            new() { Size = new(2.6f), Layout = Layout.Ground(-3.8f, width: 9) }
        );
        var game = stage.Controller(new Override_GP_Game_589_ChallengeController());
        stage.LeadsByHand(game, frames);
        stage.RocksHint(game.InfiniteWiggle);
        // Passed as a method to be called later, so nothing fades in while the scene is being
        // built.
        stage.RevealsLastApart(game.FadeInBigOptions);
        var words = stage.Subjects(
            new()
            {
                On = Holders.Cloud,
                Area = FrameStaging.HighUp,
                Motion = Motions.Bob,
            }
        );
        stage.MarksParts(words);

        var monkey = stage.Standing(Pictures.Monkey, new Vector2(0.3f, -0.55f), size: 1.95f);
        // The drum is there from the start and is no reward, so it is not listed in Band.
        stage.Standing(Pictures.Drum, new Vector2(-1.1f, -0.65f), size: 1.25f, order: 2);
        // Band has five entries and is read by round index, so valid indices are 0 to 4. More
        // rounds would need more instruments.
        stage.Earns(
            round =>
                stage.Standing(Band[round.Index].Instrument, Band[round.Index].Feet, Band[round.Index].Size, order: 2),
            Sounds.Drum
        );
        stage.Every(round => round.Correct.Before).Play(monkey, Motions.Hop);
        // Each cloud pairs the word that was asked about with the picture of its right count.
        stage.Exhibits(
            stage.Each(round => Holders.Cloud.With(Groups.Line(round.Lesson.Shown[0], round.Right.Choice.Picture))),
            new Vector2(0, 3),
            step: 2.2f
        );
    }
}
