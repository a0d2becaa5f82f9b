/*
 * Asks three riddles at once and takes their answers in the order they were spoken. Place picks
 * three positions for the round, MakeRound looks them up among the riddles that Share gives, and
 * the shuffled result becomes the one list that clues, explanation and right answers are read
 * from. That shared list is what keeps the order of the answers true to the order of the clues.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>The child hears three little riddles in a row. The right answers come in their order.</summary>
public sealed class ThreeRiddles(int level) : Lesson(Strand.Vocabulary, level)
{
    private static readonly Line[] Steps = [new("First", "Primero"), new("Next", "Luego"), new("Last", "Al final")];

    /// <summary>
    /// A clue has to complete both "something that" and "algo que". It should suit no other entry,
    /// because the wrong choices come from this same table.
    /// </summary>
    private static readonly (Thing Answer, Line Clue)[] Riddles =
    [
        (Ball, new("bounces", "rebota")),
        (Dog, new("barks", "ladra")),
        (Airplane, new("flies", "vuela")),
        (Bell, new("rings", "hace tilín")),
        (Banana, new("you can peel", "se pela")),
        (Book, new("you can read", "se lee")),
        (Hat, new("goes on your head", "va en la cabeza")),
        (Bed, new("you sleep in", "sirve para dormir")),
        (Scissors, new("cuts paper", "corta papel")),
        (Pictures.Key, new("opens a door", "abre puertas")),
        (Umbrella, new("keeps you dry", "te protege de la lluvia")),
        (Broom, new("sweeps the floor", "sirve para barrer")),
        (Ice, new("melts", "se derrite")),
        (Flashlight, new("shines in the dark", "alumbra")),
        (Ladder, new("you can climb", "sirve para subir")),
        (Pictures.Camera, new("takes pictures", "toma fotos")),
        (Soap, new("gets you clean", "hace espuma")),
        (Ruler, new("measures", "sirve para medir")),
    ];

    public override int Months => ByLevel(55, 59, 63, 67);
    public override IReadOnlyList<Lesson> After => [new Riddles(level: 2)];
    public override Line Title => new("Three riddles in a row", "Tres adivinanzas seguidas");
    public override Line Invitation => new("I have some riddles for you!", "¡Tengo unas adivinanzas para ti!");

    /// <summary>
    /// The riddles form a square. Its rows are asked first, and then its columns, so that no three come together twice.
    /// </summary>
    private static int Place(int round, int step)
    {
        var (isColumn, line) = Math.DivRem(round % (2 * Steps.Length), Steps.Length);
        return isColumn == 0 ? Steps.Length * line + step : Steps.Length * step + line;
    }

    protected override Round MakeRound(Dealer dealer)
    {
        // Place returns positions from 0 to 8, so at least nine riddles are needed here.
        var known = Share(Riddles);
        // Shuffling changes only the order within the three, so the child can't learn the square's
        // order.
        var asked = dealer.Shuffled(Steps.Select((_, place) => known[Place(dealer.Index, place)]).ToList());
        // Pairs each riddle with its step word, as in "First, something that barks."
        Line[] clues =
        [
            .. asked.Zip(
                Steps,
                (riddle, step) =>
                    Says(
                        $"{step.English}, something that {riddle.Clue.English}.",
                        $"{step.Spanish}, algo que {riddle.Clue.Spanish}."
                    )
            ),
        ];
        var riddles = Line.Join(clues);
        return new()
        {
            Question = riddles,
            Hint = new("Solve one riddle at a time.", "Resuelve las adivinanzas una por una."),
            Explanation = Line.Join(asked.Select(riddle => Named(riddle.Answer))),
            Reminder = new Line("Listen again.", "Escucha otra vez.") + riddles,
            Clues = clues,
            Right = Choices.Of(asked.Select(riddle => riddle.Answer)),
            Wrong = Choices.Of(dealer.Some(known.Except(asked)).Select(riddle => riddle.Answer)),
        };
    }
}
