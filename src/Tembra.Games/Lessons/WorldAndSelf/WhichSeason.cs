/*
 * Shows a thing and asks for its season among the cards of the year. One number, the season's
 * place counted from spring, ties everything together: it selects the season, the signs to draw
 * from and the right card. Signs, SeasonOrder.Year and the cards must therefore keep the same
 * order.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child sees something and names the season that it goes with.</summary>
public sealed class WhichSeason(int level) : Lesson(Strand.Earth, level)
{
    /// <summary>From spring on, three things that go with each season.</summary>
    public static IReadOnlyList<Thing[]> Signs { get; } =
    [
        [Sprout, Nest, Chick],
        [Sandcastle, Watermelon, IceCream],
        [MapleLeaf, Pumpkin, Acorn],
        [Snowflake, Sled, Mitten],
    ];

    public override int Months => ByLevel(59, 63, 67, 71);
    public override IReadOnlyList<Lesson> After => [new Seasons(level: 2)];
    public override Line Title => new("Signs of the seasons", "Señales de las estaciones");
    public override Line Invitation =>
        new("Let's learn about the seasons!", "¡Vamos a conocer las estaciones del año!");

    /// <summary>The cards of the year, from spring on. A card's value is its place.</summary>
    public static Choice[] SeasonCards(Language language) =>
        [
            .. SeasonOrder.Year.Select(
                (season, place) =>
                    new Choice(
                        place,
                        Cards.Labelled(season.Picture, season.Name[language], season.Hue),
                        Says($"That is {season.Name.English}.", $"Es {season.Name.Spanish}.")
                    )
            ),
        ];

    protected override Round MakeRound(Dealer dealer)
    {
        // Steps of 3 around four seasons go backwards through the year and meet each once in four
        // rounds. Level 1 starts at 3 % 4 = 3, winter, then 6 % 4 = 2, autumn, then summer and
        // spring; level 2 starts at spring.
        var place = (Level + 2 + 3 * dealer.Index) % Signs.Count;
        // The cards are made once for the round, so that the right card and the one left out of
        // the wrong answers are the same object.
        var (season, sign, cards) = (SeasonOrder.Year[place], dealer.Fresh(Signs[place]), SeasonCards(dealer.Language));
        return new()
        {
            Question = Named(sign) + new Line("Which season does it go with?", "¿Con qué estación va?"),
            Hint = new("Think about the weather.", "Piensa en el clima."),
            Explanation =
                Says(
                    $"{sign.English.The} goes with {season.Name.English}.",
                    $"{sign.Spanish.The} es de {season.Name.Spanish}."
                ) + season.Weather,
            Reminder = new("Think about the weather.", "Piensa en el clima."),
            Shown = [sign],
            Right = [cards[place]],
            Wrong = [.. cards.Where(card => card != cards[place])],
        };
    }
}
