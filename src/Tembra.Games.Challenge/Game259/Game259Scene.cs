/*
 * Sets four easels before a parrot on a swing and lets a note appear for each solved round.
 * Game_259_Override only marks the first of two right pictures, so the parrot's hop and the note
 * wait for the second. All pairs return in rows for the ending.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game259;

/// <summary>
/// In the tree house, the parrot sings for every two pictures that rhyme, and its song grows note by note.
/// </summary>
public sealed class Game259Scene() : ChallengeScene(259, Setting.TreeHouse, new RhymingPairs(level: 3))
{
    /// <summary>
    /// The swing, the parrot and the notes take their heights from this, so they move together.
    /// </summary>
    private const float Perch = 1.3f;

    private static readonly Sprite Swing = Drawn.Sprite(
        "the parrot's swing",
        s =>
        {
            s.Line("M-300-310V8M370-310V8", new Ink(Palette.Brown), 6);
            s.Bold(Forms.Box(-320, 0, 710, 20, 10), new Ink(Palette.Wood), 4);
        }
    );

    public override Sprite Icon => Pictures.Parrot;

    protected override Line Story =>
        new("The parrot needs rhymes for a new song!", "¡El loro necesita rimas para su nueva canción!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game_259_Override());
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.Easel,
                Size = new(2.6f, 3.2f),
                Layout = Layout.Ground(y: -3.6f, width: 10.6f),
            }
        );
        // Three pairs fit in a row: with 5 rounds, the first three stand at level -3.7 and the
        // other two at -1.8.
        foreach (var (row, rounds) in stage.Rounds.Chunk(3).Index())
            stage.Reunites(rounds.Select(round => round.Answers), level: 1.9f * row - 3.7f, step: 3.3f, size: 2.8f);
        stage.Prop(Swing, new Vector2(0, Perch), order: -8);
        var parrot = stage
            .Standing(Pictures.Parrot, new Vector2(3.2f, Perch - 0.1f), size: 2.3f)
            .Animated(Motions.Breathe);
        stage.Every(round => round.Correct.Before).Play(parrot, Motions.Hop);
        // The notes run leftwards from the parrot and alternate in height: (1.5, 2.8), (0.4, 2.3),
        // (-0.7, 2.8) and so on.
        stage.Gathers(
            round =>
                stage
                    .Prop(
                        Holders.Bubble.With(Pictures.Note),
                        new Vector2(1.5f - 1.1f * round.Index, Perch + 1.5f - 0.5f * (round.Index % 2)),
                        size: 1
                    )
                    .Animated(Motions.Bob),
            Sounds.Chirp
        );
    }
}
