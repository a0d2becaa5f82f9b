/*
 * Each round reads one letter of lights, and that letter decides the colour, the explanation and
 * which of the two lamps is right. The lamps are fixed choices shared by all rounds, drawn by one
 * helper that differs only in hue and sign.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child reads a traffic light. From the third level its colour is not said.</summary>
/// <param name="lights">One letter a round, R for red and G for green.</param>
public sealed class StopAndGo(int level, string lights = "GR") : Lesson(Strand.Wellbeing, level)
{
    /// <summary>
    /// A square sign against the triangle on Go, so the two lamps differ in shape as well as in
    /// colour.
    /// </summary>
    public static readonly Choice Stop = new(
        Hue.Red,
        Lamp(Hue.Red, Box(-22, -22, 44, 44, 6)),
        new("That one is red.", "Ese es rojo.")
    );

    public static readonly Choice Go = new(
        Hue.Green,
        Lamp(Hue.Green, Polygon(-18, -26, 30, 0, -18, 26).Rounded(3)),
        new("That one is green.", "Ese es verde.")
    );

    public override int Months => ByLevel(38, 40, 43, 45);
    public override IReadOnlyList<Lesson> After => [new Mathematics.ColorNames(level: 1)];
    public override Line Title => new("Red means stop, green means go", "Con rojo paramos, con verde avanzamos");

    public override Line Invitation => new("Let's watch the lights!", "¡Vamos a mirar el semáforo!");

    protected override Round MakeRound(Dealer dealer)
    {
        // The letters repeat when the rounds outrun them: "GR" gives green, red, green, red. Any
        // letter but R counts as green, and there must be at least one, as the length is the
        // divisor.
        var isRed = lights[dealer.Index % lights.Length] == 'R';
        var color = isRed
            ? new Line("The light is red.", "La luz está en rojo.")
            : new("The light is green.", "La luz está en verde.");
        var look = new Line("Look at the light.", "Mira la luz.");
        // The reminder names the colour at every level, even where the question does not.
        return new()
        {
            Question = (Level <= 2 ? color : look) + new Line("Stop or go?", "¿Paramos o avanzamos?"),
            Hint = new("Red means stop. Green means go.", "Con rojo paramos. Con verde avanzamos."),
            Explanation = isRed ? new("We stop.", "Paramos.") : new("Off we go!", "¡Avanzamos!"),
            Reminder = color,
            Right = [isRed ? Stop : Go],
            Wrong = [isRed ? Go : Stop],
        };
    }

    private static Sprite Lamp(Hue hue, Form sign) =>
        Composed.Drawn(
            $"{hue} traffic lamp",
            Thing.Size,
            Thing.Size,
            s =>
            {
                // The disc goes first, as the white sign lies on top of it.
                s.Bold(Disc(0, 0, 59), new Ink(hue.Color), 8);
                s.Flat(sign, Ink.White);
            }
        );
}
