/*
 * Each round takes one row of Energies, either sound, heat or light, and asks for everything in it
 * that gives that energy. The row brings its own wording, hint, right things and wrong things, so
 * MakeRound only picks the row and fits the words into sentences.
 */
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>
/// The child finds all four things that give sound, heat or light, in that order. Each level starts at another.
/// </summary>
public sealed class SoundHeatAndLight(int level) : Lesson(Strand.Earth, level)
{
    /// <summary>What something does takes another form in Spanish when the child is to look for it.</summary>
    private static readonly (Line Does, string SoughtInSpanish, Line Clue, Thing[] Givers, Thing[] Others)[] Energies =
    [
        (
            new("make sound", "suenan"),
            "suenen",
            new("You can hear them.", "Las puedes oír."),
            [Drum, Bell, Guitar, Trumpet],
            [Pillow, Banana, Sock]
        ),
        (
            new("give heat", "dan calor"),
            "den calor",
            new("They are too hot to touch.", "Queman si las tocas."),
            [Fire, Kitchen.Steaming(Soup), Kitchen.Steaming(Teapot), Volcano],
            [Snowman, IceCream, Ice]
        ),
        (
            new("give light", "dan luz"),
            "den luz",
            new("They shine in the dark.", "Brillan en la oscuridad."),
            [Flashlight, LightBulb, Lamp, Candle],
            [Shoe, Carrot, Rock]
        ),
    ];

    public override int Months => ByLevel(60, 64, 68, 72);
    public override IReadOnlyList<Lesson> After => [new Senses(level: 2)];
    public override Line Title => new("Sound, heat and light", "Sonido, calor y luz");
    public override Line Invitation =>
        new("Let's look for sound, heat and light!", "¡Vamos a buscar sonido, calor y luz!");

    protected override Round MakeRound(Dealer dealer)
    {
        // Level 1 starts with sound, level 2 with heat and level 3 with light; level 4 comes round
        // to sound again. Levels must count from 1, since a level of 0 would give the index -1 in
        // the first round.
        var (does, sought, clue, givers, others) = Energies[(Level - 1 + dealer.Index) % Energies.Length];
        // The question says "four" in both languages, and all the givers are right answers, so
        // each row must list exactly four of them.
        return new()
        {
            Question = new($"Find four things that {does.English}.", $"Busca cuatro cosas que {sought}."),
            Hint = clue,
            Explanation = new($"They all {does.English}.", $"Todas {does.Spanish}."),
            Reminder = new($"Look for things that {does.English}.", $"Busca cosas que {sought}."),
            Right = Choices.Of(dealer.Shuffled(givers)),
            Wrong = Choices.Of(dealer.Some(others)),
        };
    }
}
