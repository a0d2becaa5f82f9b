/*
 * Each round shows one picture to finish and closes with the advice paired with it in the Puzzles
 * table. MakeRound picks the pair by the dealer's index, puts the picture's name into the
 * question, and offers that picture as the one right choice with no wrong ones. The hint, the
 * reminder and the title are the same for every puzzle.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>Over puzzles whose last piece lies askew, the child learns what to do when something is hard.</summary>
public sealed class KeepTrying() : Lesson(Strand.Community, level: 2)
{
    /// <summary>Pictures that fill their square, so that every piece shows something.</summary>
    private static readonly (Thing Picture, Line Advice)[] Puzzles =
    [
        (
            Pictures.Lion,
            new("When something is hard, we keep trying.", "Cuando algo es difícil, lo seguimos intentando.")
        ),
        (
            Pictures.Butterfly,
            new("If one way does not work, we try another.", "Si de una forma no sale, probamos otra.")
        ),
        (Pictures.House, new("It helps to stop and look closely.", "Nos ayuda detenernos y mirar bien.")),
        (Pictures.Octopus, new("A slow, deep breath helps us stay calm.", "Respirar hondo nos ayuda a calmarnos.")),
        (Pictures.Ladybug, new("It is always fine to ask for help.", "Siempre está bien pedir ayuda.")),
    ];

    public override int Months => 48;
    public override Line Title => new("Keeping on when it is hard", "Seguir cuando es difícil");

    public override Line Invitation =>
        new("Puzzles can be hard. Let's keep trying!", "Los rompecabezas pueden ser difíciles. ¡No nos rindamos!");

    protected override Round MakeRound(Dealer dealer)
    {
        // The remainder wraps the index around the table: indexes 0 to 4 go from the lion to the
        // ladybug, and 5 comes back to the lion. Picture and advice come out of one tuple, so they
        // cannot drift apart, and a new pair joins the cycle without a change here.
        var (picture, advice) = Puzzles[dealer.Index % Puzzles.Length];
        return new()
        {
            Question = Says($"Let's finish {picture.English.The}.", $"Falta una pieza para ver {picture.Spanish.The}."),
            Hint = new(
                "Turn the piece until it matches the hole.",
                "Gira la pieza hasta que quede igual que el hueco."
            ),
            Explanation = advice,
            Reminder = new("That's okay. Take a deep breath.", "No pasa nada. Respira hondo."),
            Right = [Choices.Of(picture)],
            Wrong = [],
        };
    }
}
