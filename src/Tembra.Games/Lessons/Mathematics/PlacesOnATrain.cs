using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child tells the first, second, third and last car of a train, whichever way it faces.</summary>
public sealed class PlacesOnATrain() : Lesson(Strand.Comparing, level: 2)
{
    private static readonly Line[] Ordinals =
    [
        new("first", "primer"),
        new("second", "segundo"),
        new("third", "tercer"),
        new("fourth", "cuarto"),
        new("last", "último"),
    ];

    /// <summary>
    /// Four places are taught, and two of them are then asked again on a train that faces the other way.
    /// </summary>
    private static readonly int[] Asked = [0, 4, 1, 2, 1, 0];

    /// <summary>From the front. The value of each is its place, from 0.</summary>
    public static IReadOnlyList<Choice> Cars { get; } =
    [
        .. Ordinals.Select(
            (ordinal, place) =>
                new Choice(
                    place,
                    Lettering.Of(place + 1),
                    Says($"That is the {ordinal.English} car.", $"Ese es el {ordinal.Spanish} vagón.")
                )
        ),
    ];

    public override int Months => 54;
    public override IReadOnlyList<Lesson> After => [new PlacesInLine(level: 2)];
    public override Line Title => new("First, second, third and last", "Primero, segundo, tercero y último");

    public override Line Invitation =>
        new("The engine leads, and the cars follow in order.", "La locomotora va adelante y los vagones la siguen.");

    protected override Round MakeRound(Dealer dealer)
    {
        var place = Asked[dealer.Index % Asked.Length];
        var question = Says($"Find the {Ordinals[place].English} car.", $"Busca el {Ordinals[place].Spanish} vagón.");
        return new()
        {
            Question = question,
            Hint = new("Start right behind the engine.", "Empieza justo detrás de la locomotora."),
            Explanation = place switch
            {
                0 => new(
                    "The first car is right behind the engine.",
                    "El primer vagón va justo detrás de la locomotora."
                ),
                1 => new("The second car comes after the first.", "El segundo vagón va después del primero."),
                2 => new("The third car comes after the second.", "El tercer vagón va después del segundo."),
                _ => new("The last car is at the end of the train.", "El último vagón va al final del tren."),
            },
            Reminder = question,
            Right = [Cars[place]],
            Wrong = [.. Cars.Except([Cars[place]])],
        };
    }
}
