/*
 * Sets out a measuring game: each round shows a toy to be measured in cubes, with two number
 * options, and the third adds a ruler. Build places toys and ruler in their rounds' groups and
 * gives them to the controller, which fades them out with the options. LineUp then prepares the
 * ending, where the same toys return, scaled to one common cube size. Suits keeps the heights
 * believable by matching tall toys with large numbers only.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game380;

/// <summary>In the playroom, the child measures toys against a tower of cubes, and once with a ruler.</summary>
public sealed class Game380Scene() : GuidedScene(380, Setting.Playroom, new HowTall(level: 3))
{
    private const float Ground = -1.3f;
    /// <summary>
    /// Greatest height in cubes for a toy that is not named in Tall; the tall ones need more than
    /// this.
    /// </summary>
    private const int TallestSmallToy = 5;
    private static readonly List<string> Tall = ["giraffe", "dinosaur"];
    /// <summary>
    /// LineUp finds a round's toy here by looking for its name in the question, so a toy that the
    /// lesson can ask about has to be listed.
    /// </summary>
    private static readonly Thing[] Toys =
    [
        Pictures.TeddyBear,
        Pictures.Penguin,
        Pictures.Rabbit,
        Pictures.Giraffe,
        Pictures.Dinosaur,
    ];

    public override Sprite Icon => Pictures.Ruler;
    protected override Line Story => new("The toys want to be measured!", "¡Los juguetes quieren que los midas!");

    /// <summary>No penguin is as tall as a giraffe, not even among toys.</summary>
    protected override bool Suits(Round round, int challenge) =>
        ((int)round.Right[0].Value > TallestSmallToy)
        == Tall.Exists(toy => round.Question.English.Contains(toy, StringComparison.Ordinal));

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        // With the pivot at the foot, toys of different heights all stand on Ground.
        var toys = stage.Each(round =>
            stage.Prop(round.Lesson.Shown[0].WithPivot(0.5f, 0), new Vector2(0, Ground), parent: round.Group)
        );
        stage.Options(
            new()
            {
                Count = 2,
                OnHue = Holders.Block,
                Size = new(2.2f),
                Layout = Layout.Ground(y: -3.85f),
                FreshEachRound = true,
            }
        );
        var ruled = stage.Rounds[2];
        // One cube longer than the answer, because Ruler numbers each mark but leaves out the one
        // at its very end. For an answer of 7 it is 8 cubes long and counts 1 to 7, so the last
        // number is the answer.
        var ruler = stage.Prop(
            Ruler((int)ruled.Lesson.Right[0].Value + 1),
            new Vector2(ruled.Lesson.Shown[0].Size.X / 2 + 0.5f, Ground + 0.05f),
            parent: ruled.Group
        );
        // Comes after stage.Options, since it takes the object of round 2's right option, the one
        // that wiggles after that round's prompt.
        var game = stage.Controller(
            new GP_Game_380_ChallangeController
            {
                toys = toys,
                ruler = ruler,
                optionToWiggle = stage.Rounds[1].Right.Object,
            }
        );
        stage.RevealOptions = game.FadeInOptions;
        stage.Rounds[1].Prompt.After.Signal(game.WiggleOption).Wait(0.5);
        ruled
            .Question.Before.Play(ruler, Motions.Pulse)
            .Say(new("A ruler can help us measure.", "Una regla nos ayuda a medir."));
        foreach (var (round, toy) in stage.Rounds.Zip(toys))
            round.Correct.Before.Play(toy, Motions.Hop).Sound(Sounds.Boing);
        LineUp(stage);
    }

    /// <summary>
    /// All that have been measured line up on the rug when the game ends, the tallest still the tallest, each behind its
    /// number of cubes.
    /// </summary>
    private static void LineUp(Stage stage)
    {
        const float Cube = 0.42f;
        const float Gap = 0.15f;
        var row = new SceneObject("Measured toys");
        var toys = stage.Each(round =>
        {
            // First throws if the question names none of the toys. The comparison is
            // case-sensitive.
            var toy = Toys.First(toy =>
                round.Lesson.Question.English.Contains(toy.English.The, StringComparison.Ordinal)
            ).Sprite;
            // A picture has a margin, which differs from toy to toy.
            var scale = Cube * (int)round.Lesson.Right[0].Value / toy.PaintedBounds.Height;
            return (
                Look: Mounting.Resized(toy, scale).OnItsFeet(),
                Number: round.Answer.Fitted(1.05f, 1.05f).OnItsFeet(),
                Width: toy.PaintedBounds.Width * scale,
                OffCenter: toy.PaintedBounds.Center.X * scale
            );
        });
        // Starts at minus half the whole row, gaps included, which centres it on 0. Widths of 1, 2
        // and 1.5 with two gaps make 4.8, so the row runs from -2.4 to 2.4 with middles at -1.9,
        // -0.25 and 1.65.
        var left = -(toys.Sum(toy => toy.Width) + Gap * (toys.Length - 1)) / 2;
        foreach (var (look, number, width, offCenter) in toys)
        {
            var middle = left + width / 2;
            // Taking off the offset centres the painted part of the toy, not its whole picture,
            // above the number.
            foreach (
                var (picture, feet) in ((Sprite, Vector2)[])
                    [(look, new(middle - offCenter, -2.9f)), (number, new(middle, -4.15f))]
            )
            {
                // Hidden during play; each figure enters before the ending, toy first and then its
                // number, from left to right.
                var figure = stage.Prop(picture, feet, parent: row).OnShadow().Hidden();
                stage.Ending.Before.Enters(figure);
            }
            left += width + Gap;
        }
    }

    /// <summary>Upright, with a number at the top of every cube.</summary>
    private static Sprite Ruler(int marks)
    {
        var height = marks * HowTall.Cube + 8;
        return Composed
            .Painted(
                $"ruler of {marks}",
                76,
                height + 8,
                canvas =>
                {
                    var s = new Sketch(canvas);
                    s.Bold(Box(-34, -height / 2, 68, height, 6), new Ink(Palette.Yellow), 4);
                    for (var mark = 1; mark < marks; mark++)
                    {
                        // Measured up from the lower edge, as y grows downwards: mark 1 lies one
                        // cube above the foot, so marks match the cubes of a tower on the same
                        // ground.
                        var y = height / 2 - mark * HowTall.Cube;
                        s.Flat(Box(-34, y - 2, 22, 4), Ink.Dusk);
                        canvas.DrawFitted(Lettering.Of(mark), Composed.Around(8, y, 40, 50));
                    }
                }
            )
            .WithPivot(0.5f, 0);
    }
}
