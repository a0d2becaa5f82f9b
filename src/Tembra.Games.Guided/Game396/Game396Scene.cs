/*
 * Builds a classroom stage with a board, a bench of word cards and one sentence strip for each
 * round. Every round also gets a hidden copy of its right word and a picture waiting above the
 * board; both are handed to the controller as that round's flying things. The question brings the
 * picture down, and a right answer sends the word up to the gap. Gap is shared by the flight, the
 * highlight and the painting of the strip, so changing it moves all three together.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Sentences;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game396;

/// <summary>
/// In the classroom, the child finds the last word of a sentence, and it flies up to its place on the board.
/// </summary>
public sealed class Game396Scene()
    : GuidedScene(396, Setting.Classroom.Without("whiteboard"), new FinishTheSentence(level: 1))
{
    private const float BenchTop = -2.7f;
    private const float WordWidth = 2.6f;
    private static readonly Vector2 Gap = new(2.5f, 1.25f);
    private static readonly Vector2 Illustration = new(0, 2.9f);
    private static readonly Vector2 BoardPlace = new(0, 2);

    private static readonly Sprite Board = Drawn.Sprite(
        "green board",
        s =>
        {
            s.Bold(Box(-384, -150, 768, 300, 18), new Ink(Palette.Wood), 6);
            s.Flat(Box(-366, -132, 732, 264, 10), 0x2E7D5B);
        }
    );

    public override Sprite Icon => Pictures.Pencil;
    protected override Line Story => new("A word has flown off the board!", "¡Una palabra se voló del pizarrón!");
    /// <summary>
    /// The controller drops its highlights in challenge LastChallenge, and they belong to the last
    /// round's group, so the two must stay the same number.
    /// </summary>
    protected override int RoundCount => GP_Game_396ChallengeController.LastChallenge;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.Exhibits(stage.Each(round => round.Lesson.Shown[0]), BoardPlace, step: 2.5f);
        stage.OwnSubjects();
        stage.Prop(stage.Furniture.Table(820, 120).WithPivot(0.5f, 0.93f), new Vector2(0, BenchTop), order: -8);
        var card = Cards.Blank(Hue.Orange, 260, 140);
        stage.Options(
            new()
            {
                On = card,
                Size = new(3.1f),
                Layout = Layout.Table(BenchTop) with { Furniture = null },
            }
        );
        stage.Reunites(round => round.Finished(stage.Language), level: -3.3f, step: 2.5f, size: 2.4f);
        // Each copy waits hidden at the home of the right option, so when the option vanishes the
        // word seems to take off from there. The high order draws it in front of the board and the
        // strip.
        var words = stage.Each(round =>
            stage
                .Prop(card.With(round.Lesson.Right[0].Picture), round.Right.Home, WordWidth, round.Group, order: 30)
                .Hidden()
        );
        // Starts four units above its final place, at y = 6.9, and is moved down before the
        // question.
        var pictures = stage.Each(round =>
            stage.Prop(round.Lesson.Shown[0], Illustration + Vector2.UnitY * 4, size: 1.5f, round.Group)
        );
        var last = stage.Rounds[^1];
        var board = stage.Prop(Board, BoardPlace, parent: stage.Backdrop, order: -9);
        board.Add(new BurstSurface());
        // The word must come first in each pair, because the controller flies and sparkles element
        // 0. The strips stand at x = 0, not at the gap, since the offset to the gap is painted
        // into them.
        var game = stage.Controller(
            new GP_Game_396ChallengeController
            {
                GreenBG = board.Picture(),
                SparkleAudioClip = Sounds.Sparkle,
                Gap = Gap,
                flyObjectsSeq =
                [
                    .. words.Zip(
                        pictures,
                        (word, picture) => new FlyoptionManager([word.Picture(), picture.Picture()])
                    ),
                ],
                SentenceSprite = stage.Each(round =>
                    stage
                        .Prop(Sentence(round.Lesson.Shown[1]), Gap with { X = 0 }, parent: round.Group, order: -7)
                        .Picture()
                ),
                Opp3Highlights =
                [
                    stage
                        .Prop(Props.Frame(220, 124, Hue.Yellow), Gap, parent: last.Group, order: 2)
                        .Animated(Motions.Breathe),
                ],
            }
        );
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        stage.PointsAtOptionsWith(game.WiggleOption);
        foreach (var (round, word, picture) in stage.Rounds.Zip(words, pictures))
        {
            // Move does not hold up the steps after it, so an equally long wait keeps the question
            // back until the picture is in place.
            round.Question.Before.Sound(Sounds.Whoosh).Move(picture, Illustration, 0.6).Wait(0.6);
            // The wait equals the flight time because SparkleAnimate reads where the word is; a
            // shorter one would sparkle before it lands.
            round
                .Correct.Before.Show(word)
                .Sound(Sounds.Whoosh)
                .Move(word, Gap, GP_Game_396ChallengeController.FlightTime, GP_Game_396ChallengeController.FlightHeight)
                .Wait(GP_Game_396ChallengeController.FlightTime)
                .Signal(game.SparkleAnimate)
                .Play(picture, Motions.Hop);
        }
    }

    /// <summary>A paper strip with the start of the sentence, the place for its last word, and the full stop.</summary>
    private static Sprite Sentence(Sprite start) =>
        Composed.Painted(
            $"sentence strip {start.Name}",
            700,
            140,
            canvas =>
            {
                var s = new Sketch(canvas);
                // Turns the gap's world offset into pixels from the middle of the strip, so the
                // blank is painted just where the word will land.
                var gap = Gap.X * Screen.PixelsPerUnit;
                s.Flat(Box(-348, -66, 696, 132, 14), new Ink(Palette.Paper));
                var size = start.PixelSize * 0.72f;
                // Sets the text by its right edge, at gap - 108, so a longer start grows to the
                // left. The blank runs from gap - 96 to gap + 96, leaving 12 pixels between them.
                start.Draw(canvas, Composed.Around(gap - 108 - size.X / 2, 0, size.X, size.Y));
                s.Flat(Box(gap - 96, 26, 192, 6, 3), new Ink(Palette.Blue));
                s.Flat(Disc(gap + 118, 24, 6), Ink.Dusk);
            }
        );
}
