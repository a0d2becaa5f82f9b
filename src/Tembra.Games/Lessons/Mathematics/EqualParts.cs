/*
 * Asks for the number of slices in a drawn pie and offers numerals as answers. MakeRound deals one
 * number of parts and uses it for the picture, the spoken explanation and the right numeral, so
 * these agree. The public Pie turns the round's index into a filling, and the private one draws
 * the crust, the filling, the berries and the cuts, each over the last.
 */
using Tembra.Art.Sketching;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child counts the equal slices into which a pie is cut.</summary>
public sealed class EqualParts(int level) : Lesson(Strand.Geometry, level)
{
    /// <summary>Nobody bakes a blue or a green pie.</summary>
    private static readonly Hue[] Fillings = [Hue.Pink, Hue.Purple, Hue.Yellow, Hue.Red, Hue.Orange];

    public override int Months => ByLevel(57, 61, 65, 67);
    public override IReadOnlyList<Lesson> After => [new HowMany(level: 1)];
    public override Line Title => new("Equal parts", "Partes iguales");
    public override Line Invitation => new("Let's count equal parts!", "¡Vamos a contar partes iguales!");

    protected override Round MakeRound(Dealer dealer)
    {
        // The bounds for wrong numerals reach one past this, so at the first level pies have up to
        // 4 parts and the bounds are 1 and 5.
        var most = ByLevel(4, 5, 6, 8);
        var parts = dealer.Rising(2, most);
        return new()
        {
            Question = new("How many equal parts does this pie have?", "¿Cuántas partes iguales tiene este pay?"),
            Hint = new("Go around the pie, and count its slices.", "Cuenta una por una las rebanadas del pay."),
            Explanation = Says($"It has {English(parts)} equal parts.", $"Tiene {Spanish(parts)} partes iguales."),
            Reminder = new("Count each slice just once.", "Cuenta cada rebanada una sola vez."),
            Shown = [Pie(parts, dealer.Index)],
            Right = [Choices.Numeral(parts)],
            Wrong = dealer.NumeralsBesides(parts, 1, most + 1),
        };
    }

    /// <summary>The pie of a round, counted from 0. With no parts it is still uncut.</summary>
    public static Sprite Pie(int parts, int round) => Pie(parts, Fillings[round % Fillings.Length]);

    private static Sprite Pie(int parts, Hue filling) =>
        Composed.Drawn(
            $"{parts} slices of {filling} pie",
            240,
            240,
            s =>
            {
                s.Bold(Forms.Disc(0, 0, 116), Ink.White, 3);
                s.Solid(Forms.Star(0, 0, 98, points: 20, waist: 0.94f).Rounded(5), 0xE5A865, 4);
                s.Flat(Forms.Disc(0, 0, 82), new Ink(filling.Color));
                // Every slice gets as many berries, none of which lies on a cut.
                var berries = Math.Max(1, parts) * (int)MathF.Round(18f / Math.Max(1, parts));
                // Cuts fall on whole steps of this count, so starting at a half keeps berries off
                // them. With 4 parts, 4.5 rounds to the even 4 and gives 16 berries: the first is
                // at 11.25 degrees, and the cuts are at 0, 90, 180 and 270.
                for (var berry = 0.5f; berry < berries; berry++)
                    s.Put(
                        one => one.Solid(Forms.Disc(0, -62, 7), new Ink(filling.Color).Light(0.6f), 2),
                        0,
                        0,
                        degrees: 360 * berry / berries
                    );
                // With 0 parts this loop does not run, which leaves the pie whole.
                for (var cut = 0; cut < parts; cut++)
                    s.Put(one => one.Line("M0 0V-104", Ink.White, 7), 0, 0, degrees: 360f * cut / parts);
            }
        );
}
