/*
 * Asks the child to put an animal in a named place in a yard, and draws the house and tree that
 * the places belong to. MakeRound picks one entry of Spots for the question, the clue and the
 * right answer, and offers the same animal at the other spots as wrong answers. At draws each
 * answer as a small yard with the animal in it. Paint is the one drawing behind both Yard and the
 * answers, so the two look alike.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>The child finds the named place by a house and its tree. Each level starts at another.</summary>
public sealed class AroundTheHouse(int level) : Lesson(Strand.Vocabulary, level)
{
    /// <summary>
    /// Shrinks the whole yard to fit an answer picture; the animal is drawn under the same scale,
    /// so it keeps its size relative to the house.
    /// </summary>
    private const float Miniature = 0.35f;

    /// <summary>House and tree, to be set with their pivot in the middle of the stage.</summary>
    public static readonly Sprite Yard = Drawn.Sprite("house and tree", Paint);

    /// <summary>
    /// Places and sizes are in units and are matched by hand to what Paint draws: the cat and the
    /// bird share x = 0.72, the middle of the house. If the house or tree moves in Paint, these
    /// numbers must move too. The order of the entries is the order in which rounds go through
    /// them.
    /// </summary>
    private static readonly YardSpot[] Spots =
    [
        new(
            Pictures.Cat,
            new("in front of the house", "delante de la casa"),
            new("The door is at the front.", "La puerta está al frente de la casa."),
            new(0.72f, -2.7f),
            new(3.4f, 7.2f),
            1.7f
        ),
        new(
            Pictures.Bird,
            new("on top of the house", "encima de la casa"),
            new("Look at the very top.", "Mira hasta arriba."),
            new(0.72f, 3.76f),
            new(4.2f, 5.5f),
            1.25f
        ),
        new(
            Pictures.Owl,
            new("in the tree", "en el árbol"),
            new("Look among the leaves.", "Mira entre las hojas."),
            new(4.15f, 0.77f),
            new(3.3f, 2.9f),
            1.6f
        ),
        new(
            Pictures.Rabbit,
            new("under the tree", "debajo del árbol"),
            new("Look down below.", "Mira abajo."),
            new(4.3f, -1.9f),
            new(2.4f, 0.7f),
            1.5f
        ),
    ];

    public override int Months => ByLevel(47, 51, 55, 59);
    public override IReadOnlyList<Lesson> After => [new PositionWords(level: 1)];
    public override Line Title => new("Places around a house", "Lugares alrededor de una casa");
    public override Line Invitation =>
        new("Let's find a place for each one!", "¡Vamos a buscarle a cada uno su lugar!");

    protected override Round MakeRound(Dealer dealer)
    {
        // Level 1 starts at the cat, level 2 at the bird, and so on; the remainder wraps, so level
        // 4 goes from the rabbit back to the cat. Any four rounds in a row use four different
        // spots.
        var spot = Spots[(dealer.Index + Level - 1) % Spots.Length];
        var (animal, where) = (spot.Dweller, spot.Where);
        return new()
        {
            Question = new($"Put {animal.English.The} {where.English}.", $"Pon {animal.Spanish.The} {where.Spanish}."),
            Hint = spot.Clue,
            Explanation = Says(
                $"{animal.English.The} is {where.English}.",
                $"{animal.Spanish.The} está {where.Spanish}."
            ),
            Reminder = Says($"{animal.English.The} goes {where.English}.", $"{animal.Spanish.The} va {where.Spanish}."),
            Shown = [animal],
            Right = [At(spot, animal)],
            Wrong = [.. Spots.Except([spot]).Select(other => At(other, animal))],
        };
    }

    private static Choice At(YardSpot spot, Thing animal) =>
        new(
            spot,
            Composed.Painted(
                $"{animal} {spot.Where}",
                220,
                240,
                canvas =>
                {
                    // Turns units into the pixels that Paint works in, so that one Place serves
                    // the stage and the picture.
                    var (at, side) = (spot.Place * Screen.PixelsPerUnit, spot.Size * Screen.PixelsPerUnit);
                    var s = new Sketch(canvas);
                    // The shift and scale last until the lambda ends, so they cover the animal as
                    // well as the yard; ended any sooner, the animal would come out large and
                    // beside its place.
                    using var _ = s.At(-60, 14, Miniature);
                    Paint(s);
                    // Place counts upwards and the canvas downwards, hence the minus: the bird's
                    // 3.76 lands above the middle, the rabbit's -1.9 below it.
                    canvas.DrawFitted(animal, Composed.Around(at.X, -at.Y, side, side));
                }
            ),
            new($"That is {spot.Where.English}.", $"Ahí está {spot.Where.Spanish}.")
        );

    private static void Paint(Sketch s)
    {
        s.Tree(332, 164, 1.14f, Paints.Leaves);
        // From here on, zero is the middle of the house at ground level: the wall runs from -270
        // down to 0 and the door stands on 0. The tree above is placed from the middle of the yard
        // instead, so it must come before this shift.
        using var _ = s.At(58, 176);
        s.Shadow(0, 0, 180);
        s.Bold(Box(-134, -270, 268, 270, 4), Paints.Lemon.Light(0.45f), 10);
        s.Bold(Polygon(-160, -262, 0, -432, 160, -262).Rounded(6), Paints.Cherry, 10);
        s.Bold(Disc(0, -322, 26), Paints.Water.Light(0.5f), 3);
        s.Bold(Arch(0, 0, 84, 132), Paints.Cobalt, 6);
        s.Flat(Disc(24, -60, 6), Paints.Lemon);
        s.Bold(Box(40, -230, 68, 72, 6).Paired, Paints.Water.Light(0.5f), 3);
        // The bars cross in the middle of each window: 40 + 68 / 2 = 74 across and -230 + 72 / 2 =
        // -194 up. The negative half serves the mirrored window that Paired adds, so both lines
        // change together.
        s.Line("M74-230V-158M40-194H108M-74-230V-158M-40-194H-108", Ink.White, 5);
    }
}

/// <summary>A place in the yard, and the animal that belongs there.</summary>
/// <param name="Place">The animal's middle there, in units.</param>
/// <param name="Reach">Whoever is let go in a box of that size around it is there as well.</param>
public sealed record YardSpot(Thing Dweller, Line Where, Line Clue, Vector2 Place, Vector2 Reach, float Size);
