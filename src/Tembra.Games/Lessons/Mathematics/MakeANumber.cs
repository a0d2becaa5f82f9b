/*
 * Builds rounds in which the child sees a frame with some spaces filled and says how many dots it
 * still needs. MakeRound settles the goal from the level and the dealer's progress, deals the
 * missing part, and gets the part already there by subtraction, so that the two always add up to
 * the goal. Frame then draws as many spaces as the goal and fills the first ones with dots.
 */
using Tembra.Art.Sketching;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child finds how many more are needed to make a number.</summary>
public sealed class MakeANumber(int level) : Lesson(Strand.Operations, level)
{
    public override int Months => ByLevel(59, 62, 66, 70);
    public override IReadOnlyList<Lesson> After => [new PartOfAGroup(level: 1), new Adding(level: 1)];
    public override Line Title =>
        ByLevel<Line>(
            new("Making 5", "Formar el 5"),
            new("Making numbers to 7", "Formar números hasta el 7"),
            new("Making 10", "Formar el 10"),
            new("Making numbers to 10", "Formar números hasta el 10")
        );
    public override Line Invitation => new("Let's make numbers!", "¡Vamos a formar números!");

    protected override Round MakeRound(Dealer dealer)
    {
        // Where both ends are equal the goal is fixed, as the titles of levels 1 and 3 say: 5 and
        // 10.
        var (least, most) = ByLevel((5, 5), (4, 7), (10, 10), (6, 10));
        // The goal moves from least to most along with Progress. At level 2, a progress of 0.5
        // gives 0.5 * 3 = 1.5, which rounds to 2, so the goal is 6.
        var goal = least + (int)Math.Round(dealer.Progress * (most - least));
        // Staying between 1 and goal - 1 keeps at least one dot in the frame and at least one
        // space empty.
        var missing = dealer.Rising(1, goal - 1);
        var had = goal - missing;
        return new()
        {
            Question = Says(
                $"We have {English(had)}. How many more make {English(goal)}?",
                $"Tenemos {Spanish(had)}. ¿Cuántos faltan para llegar a {Spanish(goal)}?"
            ),
            Hint = new("Count the empty spaces.", "Cuenta los espacios vacíos."),
            Explanation = Says(
                $"{English(had)} and {English(missing)} make {English(goal)}.",
                $"{Spanish(had)} más {Spanish(missing)} son {Spanish(goal)}."
            ),
            Reminder = new("We need one dot for each empty space.", "Necesitamos un punto para cada espacio vacío."),
            Shown = [Frame(had, goal)],
            Right = [Choices.Numeral(missing)],
            Wrong = dealer.NumeralsBesides(missing, 1, goal),
        };
    }

    /// <summary>A ten-frame cut down to as many spaces as the number to make.</summary>
    private static Sprite Frame(int dots, int spaces)
    {
        const int PerRow = 5;
        const float Cell = 64,
            Margin = 8,
            Dot = 50;
        // Adding PerRow - 1 before the whole-number division rounds the rows up: 7 spaces need (7
        // + 4) / 5 = 2 rows, so the frame is 320 wide and 128 high. The margin is added only to
        // the canvas, for the outlines at the rim.
        var (width, height) = (Math.Min(spaces, PerRow) * Cell, (spaces + PerRow - 1) / PerRow * Cell);
        return Composed.Painted(
            $"{dots} of {spaces} spaces filled",
            width + Margin,
            height + Margin,
            canvas =>
            {
                var sketch = new Sketch(canvas);
                for (var place = 0; place < spaces; place++)
                {
                    // Places run from left to right and then down, measured from the middle of the
                    // picture. In a frame of 7, place 6 is in column 1 of row 1, with its left at
                    // 64 - 160 = -96 and its top at 64 - 64 = 0.
                    var (left, top) = (place % PerRow * Cell - width / 2, place / PerRow * Cell - height / 2);
                    sketch.Flat(Forms.Box(left, top, Cell, Cell), Ink.White);
                    sketch.Edge(Forms.Box(left, top, Cell, Cell), Ink.Dusk, 4);
                    // Every space gets its box, but only the first ones get a dot, so the empty
                    // spaces come last and their number is the answer.
                    if (place < dots)
                        canvas.DrawFitted(
                            Groups.Dot(Hue.Red),
                            Composed.Around(left + Cell / 2, top + Cell / 2, Dot, Dot)
                        );
                }
            }
        );
    }
}
