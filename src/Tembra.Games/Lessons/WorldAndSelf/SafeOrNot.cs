/*
 * Each round takes one thing from either the harmless or the dangerous list, shows it, and asks a
 * yes-or-no question. MakeRound first settles which answer is due, from the round's index and the
 * level, and that decides both the list to draw from and which of Safe and NotSafe is right. The
 * thing and its reason come from the same pair, so the explanation fits the picture.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child sees one thing, and tells whether it is safe to play with.</summary>
public sealed class SafeOrNot(int level) : Lesson(Strand.Wellbeing, level)
{
    private static readonly (Thing Thing, Line Why)[] Harmless =
    [
        (Ball, new("A ball is safe to play with.", "Con la pelota puedes jugar sin peligro.")),
        (TeddyBear, new("A teddy bear is soft and safe.", "El osito de peluche es suave y no lastima.")),
        (Drum, new("A drum is safe to play with.", "Con el tambor puedes jugar sin peligro.")),
        (Crayon, new("A crayon is safe to draw with.", "Con el crayón puedes dibujar sin peligro.")),
    ];

    private static readonly (Thing Thing, Line Why)[] Dangerous =
    [
        (Fire, new("Fire is hot, and can burn you.", "El fuego es caliente y te puede quemar.")),
        (Knife, new("A knife is sharp, and can cut you.", "El cuchillo tiene filo y te puede cortar.")),
        (Cactus, new("A cactus can prick you.", "El cactus te puede picar.")),
        (Saw, new("A saw is sharp, and only for grown-ups.", "El serrucho tiene filo y es solo para adultos.")),
    ];

    private static readonly Line ThinkAgain = new("Think again.", "Piénsalo otra vez.");

    public static Choice Safe => new(true, Controls.GreenButton, ThinkAgain);
    public static Choice NotSafe => new(false, Controls.Close, ThinkAgain);

    public override int Months => ByLevel(38, 42, 46, 50);
    public override Line Title => new("Safe or not safe", "Seguro o peligroso");
    public override Line Invitation => new("Let's learn how to stay safe!", "¡Vamos a aprender a cuidarnos!");

    protected override Round MakeRound(Dealer dealer)
    {
        // Each run of four rounds holds two safe and two unsafe ones, and the level shifts where
        // the run starts. At level 1, indexes 0 to 3 give 1, 2, 3, 0, so unsafe, unsafe, safe,
        // safe; at level 2 they give unsafe, safe, safe, unsafe.
        var isSafe = (dealer.Index + Level) % 4 is 0 or 3;
        var (thing, why) = dealer.Fresh(isSafe ? Harmless : Dangerous);
        var isItSafe = new Line("Is it safe to play with?", "¿Puedes jugar con eso sin peligro?");
        // Both ask for "yes" or "no", and she answers the last that she hears.
        var clue = new Line("Is it hot or sharp?", "¿Quema, corta o pica?") + isItSafe;
        return new()
        {
            Question = ThatIs(thing) + isItSafe,
            Hint = clue,
            Explanation = why,
            Reminder = clue,
            Shown = [thing],
            Right = [isSafe ? Safe : NotSafe],
            Wrong = [isSafe ? NotSafe : Safe],
        };
    }
}
