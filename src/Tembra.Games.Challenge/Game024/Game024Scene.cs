/*
 * Sets one drop slot beside the picture, deals four letters below, and shares the handling of
 * drops with Game_024OverrideScript. The slot fades in with a question and out on a right answer.
 * Two steps are left to the script written here: clearing the other letters after a right drop,
 * and sending a wrong letter home after its feedback. For the ending, the pairs of letter and
 * picture are laid out on the same board in rows of three.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game024;

/// <summary>
/// At the lagoon, the child puts a word's first letter beside its picture, and a flower opens on the board.
/// </summary>
public sealed class Game024Scene() : ChallengeScene(24, Setting.Lagoon, new FirstLetter(level: 2))
{
    private static readonly Vector2 Slot = new(-1.5f, 0.55f);

    /// <summary>So wide that a letter may be laid on the picture, and so low that half of it has to be on the board.</summary>
    private static readonly Vector2 Reach = new(5, 1.1f);
    private static readonly Sprite Blossom = Drawn.Sprite(
        "blossom on a board",
        s =>
        {
            // Five petals of radius 19 sit about 22 from the centre, close enough to overlap into
            // one flower.
            s.Bold(Forms.Puffs(0, -22, 19, 21, -7, 19, 13, 18, 19, -13, 18, 19, -21, -7, 19), new Ink(Palette.Pink), 4);
            s.Flat(Forms.Disc(0, 0, 12), Paints.Lemon);
        }
    );

    public override Sprite Icon => Pictures.Parrot;

    protected override Line Story =>
        new("The parrot wants to know how words begin!", "¡El loro quiere saber cómo empiezan las palabras!");

    private static Sprite Pair(StagedRound round) =>
        Groups.Line(
            Cards.Blank(Hue.Red).With(round.Lesson.Right[0].Picture),
            Cards.Blank(Hue.Green).With(round.Lesson.Shown[0])
        );

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Game_024OverrideScript());
        var slot = stage.DropZone(Slot, size: 2.3f);
        stage.Ending.Before.Fade(slot, 0);
        // The picture mirrors the slot about the middle of the board, at x 1.5 against -1.5.
        stage.Subjects(new() { IsBare = true, Area = Bounds.Around(new(1.5f, Slot.Y), new(2.4f)) });
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = hue => Cards.Blank(hue),
                Size = new(2),
                Layout = Layout.Ground(y: -3.7f),
                DropOn = [slot],
            }
        );
        slot.Reaching(Reach);

        stage.HowToPlay = new Line("Drag the letter next to the picture.", "Arrastra la letra junto al dibujo.");
        stage.Board(500, 250, new Vector2(0, Slot.Y), order: -12);
        // In the end, all letters and their pictures are on it.
        foreach (var (row, pairs) in stage.Each(Pair).Chunk(3).Index())
            stage.Exhibits(pairs, new Vector2(0, Slot.Y + 0.62f - 1.24f * row), step: 2);
        var parrot = stage.Prop(Pictures.Parrot, new Vector2(4.4f, 2.2f), size: 1.65f).Animated(Motions.Sway);
        // Min.Y of the painted bounds is the lowest painted point, so the perch meets the parrot
        // itself and not an empty margin of its picture.
        stage.Perch(parrot.Position + Vector2.UnitY * parrot.Picture().Sprite!.PaintedBounds.Min.Y);
        stage.Earns(
            round =>
                stage
                    .Prop(Blossom, new Vector2(stage.InRow(round, step: 1.25f), Slot.Y + 1.7f), size: 0.9f)
                    .Animated(Motions.Sway),
            Sounds.Chirp
        );
        foreach (var round in stage.Rounds)
        {
            // The round before faded the slot out on its right answer, so it has to be brought
            // back.
            round.Question.Before.Fade(slot, 1);
            round
                .Correct.Before.Fade(slot, 0)
                .Play(parrot, Motions.Hop)
                .Signal(() => game.FadeWrongOptions(wasCorrect: true), "clear the other letters");
            // RefuseDrop leaves a wrong letter in the slot, and this signal is what returns it. It
            // goes by ansId, so it must run before another option is answered.
            foreach (var option in round.Options.Where(option => !option.IsRight))
                option.Feedback.After.Play(parrot, Motions.Wobble).Signal(game.MoveIncorrectObject).Wait(0.4);
        }
    }
}
