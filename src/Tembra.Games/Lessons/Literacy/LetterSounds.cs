using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>The child hears a sound and finds the letter that makes it.</summary>
public sealed class LetterSounds(int level) : Lesson(Strand.Phonics, level)
{
    public override int Months => ByLevel(56, 58, 61, 63);
    public override IReadOnlyList<Lesson> After => [new LetterNames(level: 1), new FirstSounds(level: 1)];
    public override Line Title => new("Letter sounds", "Los sonidos de las letras");
    public override Line Invitation =>
        new("Letters make sounds. Let's listen!", "Las letras tienen sonidos. ¡Vamos a escuchar!");

    protected override Round MakeRound(Dealer dealer)
    {
        var alphabet = Alphabet.Of(dealer);
        var letter = dealer.Rising(Share([.. alphabet.BySound]));
        var example = SoundWords.First(dealer)[letter][0];
        // In Latin America z sounds like s, and v like b, so only a word tells which letter is meant.
        var like = letter is 'v' or 'z' ? $" como en {example.Spanish}" : "";
        return new()
        {
            Question = Says($"Which letter says /{letter}/?", $"¿Qué letra suena así: /{letter}/{like}?"),
            Hint = SoundWords.StartsWith(example, letter),
            Explanation = Says(
                $"The letter {Letter(letter)} says /{letter}/ as in {example.English}.",
                $"La letra {Letter(letter)} suena /{letter}/ como en {example.Spanish}."
            ),
            Reminder = Says($"Listen for /{letter}/.", $"Busca el sonido /{letter}/."),
            Right = [SoundWords.Sounding(letter)],
            Wrong = [.. alphabet.SoundingUnlike(dealer, letter).Select(SoundWords.Sounding)],
        };
    }
}
