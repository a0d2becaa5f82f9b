/*
 * Asks the child to pick the three things made of one material. Stuffs holds the content, and
 * MakeRound turns one row of it into a round. The level and the dealer's index choose the row,
 * which gives the wording and the right answers, while the other rows supply the wrong ones. The
 * dealer's draws vary the things on offer, so a row can look different when it comes round again.
 */
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child finds all three things that are made of one material. Each level starts at another.</summary>
public sealed class Materials(int level) : Lesson(Strand.Classifying, level)
{
    /// <summary>
    /// The question says "three" in both languages, so this number and that wording must change
    /// together.
    /// </summary>
    private const int Wanted = 3;

    /// <summary>
    /// Each row needs at least Wanted things, or the slice in MakeRound throws. Glass has exactly
    /// three, so all of them are shown, while the other rows leave one of their four out. A thing
    /// should fit one row only, or it could be offered as a wrong answer to a question that it
    /// answers.
    /// </summary>
    private static readonly (Line Name, Line Clue, Thing[] Things)[] Stuffs =
    [
        (
            new("paper", "papel"),
            new("You can fold it and [tear=tare] it.", "Se puede doblar y rasgar."),
            [Envelope, Map, Ticket, Notebook]
        ),
        (
            new("cloth", "tela"),
            new("It is soft, and you can wear it.", "Es suave y te la puedes poner."),
            [Shirt, Sock, Dress, Scarf]
        ),
        (
            new("metal", "metal"),
            new("Coins are made of metal, too.", "Las monedas también son de metal."),
            [Pictures.Key, Nail, Spoon, Wrench]
        ),
        (
            new("wood", "madera"),
            new("It is hard, and it comes from trees.", "Es dura y viene de los árboles."),
            [Pictures.Log, Table, Door, Ladder]
        ),
        (
            new("glass", "vidrio"),
            new("You can see through it.", "Puedes ver a través de él."),
            [Jar, Fishbowl, LightBulb]
        ),
    ];

    public override int Months => ByLevel(60, 64, 68, 72);
    public override IReadOnlyList<Lesson> After => [new Mathematics.Sorting(level: 3)];
    public override Line Title => new("What things are made of", "De qué están hechas las cosas");
    public override Line Invitation =>
        new("Let's see what things are made of!", "¡Veamos de qué están hechas las cosas!");

    protected override Round MakeRound(Dealer dealer)
    {
        // The remainder wraps past the last row: level 3 with index 4 gives (2 + 4) % 5 = 1, which
        // is cloth.
        var (name, clue, things) = Stuffs[(Level - 1 + dealer.Index) % Stuffs.Length];
        // Shuffling comes before the slice, so that any of a row's things can be among the three.
        // For the wrong answers, one thing is drawn from each other material and the dealer picks
        // among those four, so no two wrong answers share a material.
        return new()
        {
            Question = new($"Find three things made of {name.English}.", $"Busca tres cosas de {name.Spanish}."),
            Hint = clue,
            Explanation = new($"They are all made of {name.English}.", $"Todas son de {name.Spanish}."),
            Reminder = new($"Look for {name.English}.", $"Busca algo de {name.Spanish}."),
            Right = Choices.Of(dealer.Shuffled(things)[..Wanted]),
            Wrong = Choices.Of(
                dealer.Some(Stuffs.Where(other => other.Name != name).Select(other => dealer.Any(other.Things)))
            ),
        };
    }
}
