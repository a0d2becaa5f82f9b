/*
 * Each round shows the year from spring to winter with two seasons replaced by gaps, and the child
 * puts the missing ones back. A season's place in Year serves as its choice's value, as the number
 * used in Gaps and as its position in the row shown, so reordering Year changes all three, and the
 * spoken order in MakeRound would have to follow.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>
/// The child fills two gaps in the four seasons of a year. The right answers come in the order of the gaps.
/// </summary>
public sealed class SeasonOrder(int level) : Lesson(Strand.Earth, level)
{
    /// <summary>
    /// Places in Year, counted from 0. Each pair must rise, because the right answers are taken in
    /// the pair's order and have to match the gaps from left to right. Over the four pairs each
    /// season is missing twice.
    /// </summary>
    private static readonly int[][] Gaps =
    [
        [0, 3],
        [1, 2],
        [1, 3],
        [0, 2],
    ];

    /// <summary>From spring on. A choice's value is its place here.</summary>
    public static IReadOnlyList<Season> Year { get; } =
    [
        new(
            new("spring", "primavera"),
            Pictures.Tulip,
            Hue.Pink,
            new("In spring, plants start to grow.", "En primavera, las plantas empiezan a crecer.")
        ),
        new(
            new("summer", "verano"),
            Pictures.Sun,
            Hue.Yellow,
            new("Summer is hot and sunny.", "En verano hace calor y brilla el sol.")
        ),
        new(
            new("fall", "otoño"),
            Pictures.FallLeaves,
            Hue.Orange,
            new("In fall, leaves change color and drop.", "En otoño, las hojas cambian de color y se caen.")
        ),
        new(
            new("winter", "invierno"),
            Pictures.Snowman,
            Hue.Blue,
            new("Winter is cold, and it may snow.", "En invierno hace frío y puede nevar.")
        ),
    ];

    public override int Months => ByLevel(62, 66, 70, 74);
    public override IReadOnlyList<Lesson> After => [new WhichSeason(level: 1)];
    public override Line Title => new("The order of the seasons", "El orden de las estaciones");
    public override Line Invitation => new("Let's put the seasons in order!", "¡Vamos a ordenar las estaciones!");

    protected override Round MakeRound(Dealer dealer)
    {
        var gaps = Gaps[dealer.Index % Gaps.Length];
        var order = new Line("Spring, summer, fall, winter.", "Primavera, verano, otoño, invierno.");
        Choice[] seasons =
        [
            .. Year.Select(
                (season, place) =>
                    new Choice(
                        place,
                        Cards.Labelled(season.Picture, season.Name[dealer.Language], season.Hue),
                        Says($"That is {season.Name.English}.", $"Es {season.Name.Spanish}.")
                    )
            ),
        ];
        // With index 2 the gaps are 1 and 3: the row shows spring, gap, fall, gap, the right
        // answers are summer then winter, and the wrong ones are spring and fall, which already
        // stand in the row.
        return new()
        {
            Question = new("Where does each season go?", "¿Dónde va cada estación?"),
            Hint = order,
            Explanation = order + new Line("Then spring comes again.", "Luego llega otra primavera."),
            Reminder = new Line("Listen.", "Escucha.") + order,
            Shown = [.. seasons.Select((season, place) => gaps.Contains(place) ? Choices.Gap : season.Picture)],
            Right = [.. gaps.Select(gap => seasons[gap])],
            Wrong = [.. seasons.Where((_, place) => !gaps.Contains(place))],
        };
    }

    public sealed record Season(Line Name, Thing Picture, Hue Hue, Line Weather);
}
