/*
 * Two mirrored questions are built from short lists of things. Pulls makes the magnet's catch the
 * right answer among things it leaves, and Leaves makes the thing left lying the right answer
 * among steel ones. Both share one clue about metal.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child tells which thing a magnet pulls, and later which one it leaves lying.</summary>
public sealed class Magnets(int level) : FactLesson(Strand.Earth, level)
{
    /// <summary>
    /// In a Pulls fact this clue points to the answer; in a Leaves fact it points to the three
    /// things to rule out.
    /// </summary>
    private static readonly Line Metal = new(
        "Magnets pull many metal things.",
        "Los imanes jalan muchas cosas de metal."
    );

    public override int Months => ByLevel(56, 59, 63, 67);
    public override Line Title => new("What magnets pull", "Lo que jalan los imanes");
    public override Line Invitation => new("Let's try out a magnet!", "¡Vamos a probar un imán!");

    protected override IReadOnlyList<Fact> Facts =>
        field ??= [
            Pulls(Nail, Feather, Banana, Leaf),
            Pulls(PaperClip, Sock, Carrot, Feather),
            Pulls(Wrench, Crayon, Apple, Yarn),
            Pulls(Needle, Sponge, Pictures.Book, Acorn),
            Pulls(Scissors, Mitten, Cookie, Pictures.Log),
            Pulls(Saw, Candle, Balloon, SpiralShell),
            Leaves(Feather, Nail, Wrench, PaperClip),
            Leaves(Sponge, Needle, Wrench, Nail),
            Leaves(Crayon, Scissors, PaperClip, Wrench),
            Leaves(Pictures.Log, Saw, Nail, Scissors),
        ];

    private static Fact Pulls(Thing steel, params Thing[] others) =>
        new(
            new("Which one will the magnet pull?", "¿Qué cosa se pega al imán?"),
            Metal,
            Says($"The magnet pulls {steel.English.The}.", $"El imán jala {steel.Spanish.The}."),
            steel,
            others
        );

    /// <summary>
    /// The first thing must be one the magnet leaves and the rest ones it pulls, the reverse of
    /// Pulls: the feather is right here against nail, wrench and paper clip, but wrong beside the
    /// nail there.
    /// </summary>
    private static Fact Leaves(Thing thing, params Thing[] steel) =>
        new(
            new("Which one will not stick to the magnet?", "¿Qué cosa no se pega al imán?"),
            Metal,
            Says($"The magnet does not pull {thing.English.The}.", $"El imán no jala {thing.Spanish.The}."),
            thing,
            steel
        );
}
