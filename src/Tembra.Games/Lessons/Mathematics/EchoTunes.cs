using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child hears a short tune in which sounds come again, and plays it back. Its quantities are the tune.
/// </summary>
public sealed class EchoTunes(int level) : Lesson(Strand.Classifying, level)
{
    /// <summary>From easy to hard. Each digit is one of the players.</summary>
    private static readonly string[] Tunes = ["010", "110", "0101", "0012", "0120", "01010", "00121", "01201"];

    /// <summary>Whatever makes one sound of a tune.</summary>
    public static IReadOnlyList<Thing> Players { get; } = [Drum, Bell, Frog];

    public override int Months => ByLevel(53, 57, 61, 65);
    public override IReadOnlyList<Lesson> After => [new CopyThePattern(level: 2)];
    public override Line Title => new("Playing a pattern back", "Repetir un patrón de sonidos");
    public override Line Invitation => new("Let's make some music!", "¡Vamos a hacer música!");

    protected override Round MakeRound(Dealer dealer)
    {
        var notes = Tunes[Math.Min(Level - 1 + dealer.Index, Tunes.Length - 1)];
        Thing[] tune = [.. notes.Select(note => Players[(note - '0' + dealer.Index) % Players.Count])];
        var words = Line.Join(tune.Select(Named));
        return new()
        {
            Question = new("Play the same tune.", "Repite la misma melodía."),
            Hint = words,
            Explanation = new("That is the very same tune!", "¡Es la misma melodía!"),
            Reminder = new Line("Start from the beginning.", "Empieza desde el principio.") + words,
            Shown = [Groups.Line([.. tune.Select(player => player.Sprite)])],
            Quantities = [.. tune.Select(player => new Quantity(player, 1))],
            IsInOrder = true,
            Right = [Choices.Of(tune[0])],
            Wrong = Choices.Of(Players.Except([tune[0]])),
        };
    }
}
