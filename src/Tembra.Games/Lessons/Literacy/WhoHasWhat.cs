/*
 * Makes rounds about three animals that each hold or wear something. MakeRound picks a page and a
 * friend by the dealer's index, makes that friend the right choice and the page's others the wrong
 * ones, and shows the whole page through Picture. Owner goes the other way, from a round's right
 * answer back to the table, and paints that pair alone. Both paintings place their pairs through
 * Draw.
 */
using SkiaSharp;
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>
/// The child looks at a page on which three friends each have something, and tells who has what. Every page serves two
/// rounds, and its friends are asked for and offered in the order in which they stand.
/// </summary>
public sealed class WhoHasWhat(int level) : Lesson(Strand.Books, level)
{
    public const int RoundsPerPage = 2;
    public const int Friends = 3;

    /// <summary>
    /// An animal may stand on one page only, because Owner searches all pages by the animal alone
    /// and takes the first match. Each page needs as many pairs as Friends says.
    /// </summary>
    private static readonly (Thing Who, Thing What)[][] Pages =
    [
        [(Dog, Ball), (Cat, Kite), (Pig, Drum)],
        [(Duck, Apple), (Rabbit, Cake), (Turtle, Banana)],
        [(Elephant, Hat), (Mouse, Crown), (Monkey, Scarf)],
        [(Horse, Guitar), (Cow, Bell), (Sheep, Trumpet)],
    ];

    /// <summary>Where on the wearer's picture something is worn: from its middle, in pixels.</summary>
    private static readonly Dictionary<Thing, (float X, float Y, float Size)> Worn = new()
    {
        [Hat] = (-19, -66, 64),
        [Crown] = (-10, -52, 46),
        [Scarf] = (-17, 18, 50),
        [Bell] = (-38, 4, 36),
    };

    public override int Months => ByLevel(39, 43, 47, 51);
    public override Line Title => new("Reading a book's pictures", "Leer los dibujos de un libro");

    public override Line Invitation => new("Pictures tell a story too!", "¡Los dibujos también cuentan una historia!");

    protected override Round MakeRound(Dealer dealer)
    {
        // Integer division keeps a page for two rounds, and the level moves the starting page. At
        // level 2, rounds 0 to 4 use pages 1, 1, 2, 2, 3 and friends 0, 1, 2, 0, 1, so a page's
        // two rounds ask for different friends.
        var page = Pages[(dealer.Index / RoundsPerPage + Level - 1) % Pages.Length];
        var (who, what) = page[dealer.Index % Friends];
        return new()
        {
            Question = Says($"Who has {what.English.The}?", $"¿Quién tiene {what.Spanish.The}?"),
            Hint = new("Look closely at the picture.", "Mira bien el dibujo."),
            Explanation = Has(who, what),
            Reminder = Says($"Look for {what.English.The}.", $"Busca {what.Spanish.The}."),
            Shown = [Picture(page)],
            Right = [new(who, who, Has(who, what))],
            Wrong =
            [
                .. page.Where(friend => friend.Who != who)
                    .Select(friend => new Choice(friend.Who, friend.Who, Has(friend.Who, friend.What))),
            ],
        };
    }

    private static Line Has(Thing who, Thing what) =>
        Says($"{who.English.The} has {what.English.The}.", $"{who.Spanish.The} tiene {what.Spanish.The}.");

    private static Sprite Picture((Thing Who, Thing What)[] page) =>
        Composed.Painted(
            $"page with {string.Join(", ", page)}",
            690,
            220,
            canvas =>
            {
                foreach (var (place, (who, what)) in page.Index())
                {
                    var x = 235 * (place - 1);
                    canvas.DrawFitted(Props.Shadow(), Composed.Around(x, 92, 200, 34));
                    Draw(canvas, who, what, x);
                }
            }
        );

    /// <summary>The one whom the child has found, with what was asked for.</summary>
    public static Sprite Owner(Round round)
    {
        var (who, what) = Pages.SelectMany(page => page).First(friend => friend.Who.Equals(round.Right[0].Value));
        return Composed.Painted(
            $"{who} with {what}",
            172,
            172,
            canvas =>
            {
                canvas.Translate(-4, -13);
                Draw(canvas, who, what, x: 0);
            }
        );
    }

    private static void Draw(SKCanvas canvas, Thing who, Thing what, float x)
    {
        // A worn thing is placed from the wearer's middle at (x, 20): with x at 0, a hat goes to
        // (-19, -46). Anything else is held, so the animal moves 16 to the right and the thing
        // goes at its lower left. The offsets suit an animal drawn at 146 and must change with
        // that size.
        var isWorn = Worn.TryGetValue(what, out var on);
        canvas.DrawFitted(who, Composed.Around(isWorn ? x : x + 16, 20, 146, 146));
        canvas.DrawFitted(
            what,
            isWorn ? Composed.Around(x + on.X, 20 + on.Y, on.Size, on.Size) : Composed.Around(x - 42, 62, 76, 76)
        );
    }
}
