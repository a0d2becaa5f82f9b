using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons;

/// <summary>The kinds of answer that many lessons offer.</summary>
public static class Choices
{
    /// <summary>Stands for what is missing in a row.</summary>
    public static Sprite Gap => Lettering.Of("?", Palette.Blue);

    /// <summary>The same with room for what is missing, so that nothing beside it moves as that comes.</summary>
    public static Sprite GapFor(Sprite missing)
    {
        var (gap, size) = (Gap, missing.PixelSize);
        return Composed.Painted(
            FormattableString.Invariant($"{gap.Name} in {size.X}x{size.Y}"),
            size.X,
            size.Y,
            canvas => canvas.DrawFitted(gap, Composed.Around(0, 0, size.X, size.Y))
        );
    }

    public static Choice Of(Thing thing) => new(thing, thing, ThatIs(thing));

    public static Choice[] Of(IEnumerable<Thing> things) => [.. things.Select(Of)];

    /// <summary>A picture chosen for its word, which the host therefore says aloud.</summary>
    public static Choice Spoken(Thing thing, Line? naming = null) =>
        new(thing, thing, naming ?? ThatIs(thing)) { Name = Named(thing) };

    public static Choice Numeral(int number) =>
        new(number, Lettering.Of(number), Says($"That is {English(number)}.", $"Ese es el {Spanish(number)}."));

    public static Choice[] NumeralsBesides(this Dealer dealer, int right, int least, int most) =>
        [.. dealer.NumbersBesides(right, least, most).Select(Numeral)];

    /// <summary>A picture of so many things, dots or marks.</summary>
    public static Choice Amount(int count, Sprite picture, Thing? of = null) =>
        new(
            count,
            picture,
            Says(
                count == 1 ? "That one has just one." : $"That one has {English(count)}.",
                $"Ahí hay {(count == 1 && of is { Spanish.IsFeminine: true } ? "una" : Spanish(count))}."
            )
        )
        {
            Amount = count,
        };

    public static Choice Group(Thing thing, int count, int roomFor) =>
        Amount(count, Groups.Of(thing, count, roomFor), thing);

    public static Choice Letter(char letter) =>
        new(
            letter,
            Lettering.Of($"{letter}"),
            Says($"That is the letter {Wording.Letter(letter)}.", $"Esa es la letra {Wording.Letter(letter)}.")
        );
}
