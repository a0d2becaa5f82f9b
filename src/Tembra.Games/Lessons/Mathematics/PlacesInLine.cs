/*
 * Asks which animal holds a given place in a line, counted from a flag at the left end. MakeRound
 * picks the animals and the place, then builds the question, the explanation and the choices with
 * local functions that take an index from 0, where 0 stands next to the flag. Queue sets the plain
 * line of sprites into a wider picture with a path and the flag. MakeRound uses the measures of
 * that picture again to point at the answer, so the two must change together.
 */
using SkiaSharp;
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child tells who is first, second or last in a line of animals that walk to a flag.</summary>
public sealed class PlacesInLine(int level) : Lesson(Strand.Comparing, level)
{
    /// <summary>The room that the flag takes, and half of it the end of the path.</summary>
    private const float Post = 64;

    /// <summary>These all face left, where the flag is.</summary>
    private static readonly Thing[] Walkers = [Cow, Duck, Elephant, Horse, Pig, Rabbit, Turtle, Zebra, Sheep, Camel];

    /// <summary>
    /// Indexed by place from 0, so there must be at least as many entries as the largest Length, 5.
    /// The Spanish "primer" and "tercer" are short forms that only work before a masculine noun,
    /// here "lugar".
    /// </summary>
    private static readonly Line[] Places =
    [
        new("first", "primer"),
        new("second", "segundo"),
        new("third", "tercer"),
        new("fourth", "cuarto"),
        new("fifth", "quinto"),
    ];

    /// <summary>They stand on a path, and the flag at its end is too slim to count as one of them.</summary>
    private static Sprite Queue(Sprite line)
    {
        const float Path = 26;
        var (width, height) = (line.PixelSize.X + 2 * Post, line.PixelSize.Y + Path);
        return Composed.Painted(
            line.Name.Replace("line of ", "line at a flag, ", StringComparison.Ordinal),
            width,
            height,
            canvas =>
            {
                var s = new Sketch(canvas);
                // Coordinates count from the middle of the picture. The sand starts 52 above the
                // bottom edge and the animals end 26 above it, so they stand in the path and not
                // on its upper rim.
                s.Solid(Box(-width / 2 + 3, height / 2 - 2 * Path, width - 6, 2 * Path - 4, Path), Paints.Sand, 3);
                s.Flat(Box(Post - width / 2, height / 2 - 2 * Path + 5, 9, 2 * Path - 14), Ink.White);
                canvas.DrawFitted(Flag, Composed.Around(Post / 2 + 2 - width / 2, 4, Post - 8, height - Path));
                // The line starts 1.5 * 64 = 96 from the left edge, clear of the flag, and leaves
                // 32 free on the right. Together that is the 2 * Post added to the width.
                line.Draw(
                    canvas,
                    SKRect.Create(1.5f * Post - width / 2, -height / 2, line.PixelSize.X, line.PixelSize.Y)
                );
            }
        );
    }

    public override int Months => ByLevel(48, 52, 56, 60);
    public override Line Title =>
        Level == 1
            ? new("First and last", "Primero y último")
            : new($"Places in a line of {Length}", $"Lugares en una fila de {Length}");
    public override Line Invitation => new("The animals are lining up!", "¡Los animales hacen fila!");
    private int Length => ByLevel(3, 3, 4, 5);

    protected override Round MakeRound(Dealer dealer)
    {
        var line = dealer.Shuffled(Walkers)[..Length];
        // Level 1 alternates between the two ends: with three animals, the places are 0, 2, 0, 2.
        // The other levels draw from the whole line.
        var place = Level == 1 ? dealer.Index % 2 * (Length - 1) : dealer.Fresh(Enumerable.Range(0, Length));

        // At level 1 the third of three is called "last", while level 2 calls the same place
        // "third".
        Line PlaceOf(int index) => Level == 1 && index == Length - 1 ? new("last", "último") : Places[index];
        Line Stands(int index) =>
            Says(
                $"{line[index].English.The} is {PlaceOf(index).English}.",
                $"{line[index].Spanish.The} va en {PlaceOf(index).Spanish} lugar."
            );
        Choice Walker(int index) => new(line[index], line[index], Stands(index));

        var question = Says(
            $"Who is {PlaceOf(place).English} in line?",
            $"¿Quién va en {PlaceOf(place).Spanish} lugar?"
        );
        var queue = Groups.Line([.. line.Select(walker => walker.Sprite)]);
        var width = queue.PixelSize.X;
        return new()
        {
            Question = question,
            Hint = new("The line starts at the flag.", "La fila empieza en la bandera."),
            Explanation = Stands(place),
            Reminder = question,
            Shown = [Queue(queue)],
            AnswerAt = (1.5f * Post + width * (place + 0.5f) / Length) / (width + 2 * Post),
            Right = [Walker(place)],
            Wrong = [.. dealer.Some(Enumerable.Range(0, Length).Except([place])).Select(Walker)],
        };
    }
}
