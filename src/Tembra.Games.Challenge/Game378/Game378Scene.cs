/*
 * Sets up rounds of ten plus some more: Adapted writes the questions and choices, and Build draws
 * the sums and passes them to Game_378_ChallengeControllerOverride. There are two layouts, a usual
 * one that starts with the first round's sum, and one for the ten plus ten of the last round. Both
 * are set around the same question card. The arrays of sums and answer cards follow the order of
 * the rounds, as Ones does. Signals before each question and after each right answer call the
 * controller.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Kit.Pieces;
using static Tembra.Games.Challenge.Game378.Game_378_ChallengeControllerOverride;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Challenge.Game378;

/// <summary>
/// On the moon, the child adds some blocks to ten and uncovers the sum. Each right answer puts up a flag.
/// </summary>
public sealed class Game378Scene() : ChallengeScene(378, Setting.Moon, new TenAndSomeMore(level: 4))
{
    private const int Ten = 10;
    private const float Level = 2;
    /// <summary>
    /// By challenge, with an entry needed for each of the RoundCount rounds. The last one has to
    /// stay at ten, because Build writes "10 + 10 =" into the last layout.
    /// </summary>
    private static readonly int[] Ones = [1, 3, 2, 5, 4, 7, 6, 9, 8, Ten];

    private static readonly Sprite Rays = Drawn.Sprite(
        "yellow lines",
        s =>
        {
            // Round a square card, but for its sides: the equals sign stands there.
            for (var degrees = 0; degrees < 360; degrees += 30)
            {
                // Leaves out 90 and 270 degrees, so ten of the twelve rays are drawn.
                if (degrees % 180 == 90)
                    continue;
                // Dividing by the larger of sine and cosine puts the starts on a square instead of
                // a circle: 84 straight up, but 84 / 0.87, about 97, at 30 degrees. Half of the
                // 150 wide answer card is 75, so the rays begin just outside its edge.
                var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
                var start = 84 / Math.Max(Math.Abs(sin), Math.Abs(cos));
                s.Put(
                    ray =>
                        ray.Line(
                            FormattableString.Invariant($"M0-{start:0}V-{start + 12:0}"),
                            new Ink(Palette.Gold),
                            8
                        ),
                    0,
                    0,
                    degrees: degrees
                );
            }
        }
    );

    public override Sprite Icon => Groups.Rows(CubeProps.Cube(Hue.Orange), 4, perRow: 2);

    protected override Line Story =>
        new("We are putting up flags on the moon!", "¡Estamos poniendo banderas en la luna!");

    protected override int RoundCount => LastChallenge;

    protected override Round Adapted(Round round, int challenge)
    {
        var ones = Ones[challenge - 1];
        var (english, spanish, sum) = (English(ones), Spanish(ones), Ten + ones);
        // Wrong choices above 20 are dropped. For a sum of 11 all five stay: 10, 12, 13, 9 and 8.
        // For 19 there are 18, 20, 17 and 16, and for 20 only 19, 18 and 17.
        return round with
        {
            Question =
                Says($"Ten blocks, and {english} more.", $"Diez bloques y {spanish} más.")
                + new Line("How many blocks are there in all?", "¿Cuántos bloques hay en total?"),
            Explanation = Says($"Ten and {english} make {English(sum)}.", $"Diez más {spanish} son {Spanish(sum)}."),
            Reminder = Says($"Start at ten, and count {english} more.", $"Empieza en diez y cuenta {spanish} más."),
            Shown = [Groups.TenFrame(Ten, CubeProps.Cube(Hue.Blue)), Groups.TenFrame(ones, CubeProps.Cube(Hue.Orange))],
            Right = [Choices.Numeral(sum)],
            Wrong =
            [
                .. ((int[])[sum - 1, sum + 1, sum + 2, sum - 2, sum - 3])
                    .Where(other => other <= 2 * Ten)
                    .Select(Choices.Numeral),
            ],
        };
    }

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        var (usual, last) = (new SceneObject("Sum", stage.Play), new SceneObject("Last sum", stage.Play));
        var sums = stage.Each(round => Sum(round.Lesson.Shown, Ones[round.Index]));
        var unknown = Answer("?");
        // The question card, the rays and the twinkle all hang on this one object, so moving it
        // takes them along. The last layout has its own position for the question, a little lower
        // and further left.
        var place = new SceneObject("Place of the question", stage.Play) { Position = new Vector2(3.8f, Level) };
        var question = stage.Prop(unknown, place.Position, parent: place).Unseen();
        question.Add(new Animator { States = new AnimationSet().While(Asking, Motions.Bounce) });
        var frames = stage.Rounds[^1].Lesson.Shown;

        var twinkle = Fx.Twinkle.CreateHidden(place);
        // Behind the card, so that the sum can be read.
        (twinkle.SortingLayer, twinkle.Order) = (SortingLayer.Default, -1);

        var game = stage.Controller(
            new Game_378_ChallengeControllerOverride
            {
                _1To9_oppVisiblity = usual,
                LastoppVisiblity = last,
                questionParent = place,
                question = question,
                questionSprite = unknown,
                AnsSprites = stage.Each(round => Answer($"{round.Lesson.Right[0].Value}")),
                questionSprites = sums,
                DefaultOpps =
                [
                    Piece(usual, sums[0], -1.5f, 0),
                    Piece(usual, Lettering.Of("=", size: 80), 2.3f, 0),
                    Board(usual, 840, 250),
                ],
                DefaultLastOpp =
                [
                    Piece(last, frames[0], -2.6f, 0.6f),
                    Piece(last, frames[1], -2.6f, -1),
                    Piece(last, Lettering.Of("10 + 10 =", size: 50), 0.85f, -0.2f),
                    Board(last, 780, 300, y: -0.2f),
                ],
                questionPosForLastOpp = new Vector2(3.55f, Level - 0.2f),
                PoofAndYellowLines = [stage.Prop(Rays, place.Position, parent: place).Hidden(), twinkle.Owner],
                poof = Fx.Poof.Create(new SceneObject("Poof") { Scale = new Vector2(0.4f) }),
                opportunity = new SceneObject("Middle of the stage", stage.Play),
                PoofSound = Sounds.Poof,
            }
        );
        stage.Options(
            new()
            {
                On = Holders.Stone,
                Size = new(2.6f, 2),
                Layout = Layout.Ground(y: -3.9f),
                Mark = Marks.Chosen,
            }
        );
        // Ten numbers make two rows: the first five at -2.4, the next five at -3.9.
        foreach (var (row, numbers) in stage.NumbersFound(_ => Holders.Stone).Chunk(5).Index())
            stage.Reunites(numbers, level: -2.4f - 1.5f * row, step: 1.75f, size: 1.55f);
        stage.Gathers(
            round =>
                stage
                    .Prop(
                        Holders.Flag(Hue.At(round.Index)).Sprite,
                        new Vector2(stage.InRow(round, 0.95f), -0.65f),
                        size: 1.05f
                    )
                    .BehindPosts(),
            Sounds.Snap
        );
        stage.Every(round => round.Question.Before).Signal(game.SetQuestionAnimation);
        stage.Every(round => round.Correct.After).Signal(game.SetAvatarCelebration);

        // Heights count from Level, so a y of -0.2 lands at 1.8, level with questionPosForLastOpp.
        // Order -1 keeps a picture in front of its board, which lies at -2.
        SceneObject Piece(SceneObject layout, Sprite picture, float x, float y, int order = -1) =>
            stage.Prop(picture, new Vector2(x, Level + y), parent: layout, order: order).Unseen();

        SceneObject Board(SceneObject layout, int width, int height, float y = 0) =>
            Piece(layout, stage.Furniture.Board(width, height), 0, y, order: -2).HeldUp(stage);
    }

    /// <summary>
    /// The question mark and the numbers share one card size, so an answer can take the place of
    /// the question mark and still fit inside the rays.
    /// </summary>
    private static Sprite Answer(string text) => Cards.Blank(Hue.Purple, 150, 150).With(text);

    /// <summary>The two frames side by side, each over its number.</summary>
    private static Sprite Sum(IReadOnlyList<Sprite> frames, int ones) =>
        Composed.Painted(
            $"ten blocks plus {ones}",
            560,
            220,
            canvas =>
            {
                // Positions are centres, measured from the middle of the picture, with y growing
                // downwards. A frame 236 wide at 146 from the middle ends 28 short of it, which
                // leaves a gap for the plus sign, 15 to each side.
                canvas.DrawFitted(frames[0], Composed.Around(-146, -40, 236, 110));
                canvas.DrawFitted(frames[1], Composed.Around(146, -40, 236, 110));
                canvas.DrawFitted(Lettering.Of(Ten), Composed.Around(-146, 60, 120, 76));
                canvas.DrawFitted(Lettering.Of(ones), Composed.Around(146, 60, 120, 76));
                new Sketch(canvas).Line("M-15 0H15M0-15V15", new Ink(Palette.Text), 7);
            }
        );
}
