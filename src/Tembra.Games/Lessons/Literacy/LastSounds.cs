/*
 * Builds rounds that ask which picture's word ends with a given sound. MakeRound works from one
 * set of lists keyed by final sound: the right thing comes from the chosen sound's list, and the
 * wrong ones from the lists of other sounds. Ending turns each of them into a choice, so right and
 * wrong answers are worded the same way.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>The child hears a sound and finds the picture whose word ends with it.</summary>
public sealed class LastSounds(int level) : Lesson(Strand.SpeechSounds, level)
{
    public override int Months => ByLevel(60, 62, 64, 65);
    public override IReadOnlyList<Lesson> After => [new FirstSounds(level: 2)];
    public override Line Title => new("Last sounds", "El sonido final");
    public override Line Invitation =>
        new("Let's listen to how words end!", "¡Vamos a escuchar cómo terminan las palabras!");

    protected override Round MakeRound(Dealer dealer)
    {
        var lists = SoundWords.Last(dealer);
        // Taking the sounds from the keys, and not from the alphabet, means that each one has a
        // list to look up.
        var sound = dealer.Rising(Share([.. lists.Keys]));
        var right = Ending(dealer.Fresh(lists[sound]), sound);
        return new()
        {
            Question = Says($"Which one ends with /{sound}/?", $"¿Cuál termina con /{sound}/?"),
            Hint = new(
                "Say each word slowly. Listen to its last sound.",
                "Di cada palabra despacio. Escucha su último sonido."
            ),
            Explanation = right.Naming,
            Reminder = Says($"Listen for /{sound}/ at the end.", $"Busca el sonido /{sound}/ al final."),
            Right = [right],
            Wrong =
            [
                .. dealer.Some(lists.Keys.Except([sound])).Select(other => Ending(dealer.Any(lists[other]), other)),
            ],
        };
    }

    /// <summary>
    /// The sound passed in must be the one the thing was listed under, because the spoken text
    /// states that the word ends with it.
    /// </summary>
    private static Choice Ending(Thing thing, char sound) => Choices.Spoken(thing, SoundWords.EndsWith(thing, sound));
}
