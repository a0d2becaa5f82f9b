using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Children.Clothes;

/// <summary>
/// A hair style, drawn in whites to be tinted: a mass round the head, with the face cut out below the hairline.
/// A <see cref="Hat"/>, which keeps its own colours, takes its place, and leaves to see what it does not cover.
/// </summary>
/// <param name="Hairline">A path from the left temple to the right one.</param>
public sealed record Hairdo(int Index, string Name, Func<Form> Mass, string Hairline) : Garment(Index, Name)
{
    private const float FaceTurn = 15;
    private const float BackTurn = -7;

    /// <summary>What hangs or stands behind the head: pigtails, a bun.</summary>
    internal Func<Form>? Behind { get; init; }

    /// <summary>Partings and strands, as a path.</summary>
    internal string Strands { get; init; } = "";

    /// <summary>Where the light catches it, as a path.</summary>
    internal string Shine { get; init; } = "";

    internal bool CoversEars { get; init; }

    internal Hat? Hat { get; init; }

    public bool HasColors => Hat is null;

    public bool BlocksGlasses { get; init; }

    internal void DrawBack(Sketch s, ChildView view)
    {
        if (Hat is not null)
            return;
        if (Behind is not null)
            s.Put(back => Lock(back, Behind()), view == ChildView.Side ? BackTurn : 0, 0);
        s.Bold(Mass(), Ink.White.Dark(0.3f), 0);
    }

    /// <summary>What hangs down behind the head below a hat.</summary>
    internal void DrawBackUnder(Hat hat, Sketch s, ChildView view)
    {
        if (hat.Covers is null)
            return;
        if (Behind is not null)
        {
            // A brim pushes down what is tied up high, where a crown leaves it.
            var (hidden, back) = (hat.Covers().Bounds, Behind());
            var drop = hidden.Width > back.Bounds.Width ? Math.Max(0, hidden.Bottom - back.Bounds.Top) : 0;
            s.Put(hair => Lock(hair, back), view == ChildView.Side ? BackTurn : 0, drop);
        }
        s.Bold(Mass() - hat.Covers(), Ink.White.Dark(0.3f), 0);
    }

    /// <summary>What frames the face below a hat.</summary>
    internal void DrawFrontUnder(Hat hat, Sketch s, ChildView view)
    {
        if (hat.Covers is not null)
            Lock(s, Front(view) - hat.Covers());
    }

    internal void DrawFront(Sketch s, ChildView view)
    {
        if (Hat is not null)
            Hat.Draw(s, Turn(view));
        else
            Lock(s, Front(view));
    }

    internal void DrawHighlights(Sketch s, ChildView view)
    {
        if (Hat is not null)
            return;
        using (s.Within(Front(view)))
            s.Line(Shine, Ink.White, 3.6f);
        if (Behind is null)
            return;
        var shift = view == ChildView.Side ? BackTurn : 0;
        using (s.Within(Behind().Moved(shift, 0) - Mass() - ChildBody.Skull - ChildBody.Ears(view)))
            s.Flat(Tube(Shine, 3.6f).Moved(shift, 0), Ink.White);
    }

    private static float Turn(ChildView view) => view == ChildView.Side ? FaceTurn : 0;

    private Form Front(ChildView view)
    {
        var side = view == ChildView.Side;
        var opening = CoversEars
            ? Curve($"{Hairline}C54 34 42 44 44 130H-44C-42 44-54 34-51 4Z")
            : Curve($"{Hairline}V130H-51Z");
        var hair = Mass() - opening.Moved(Turn(view), 0);
        if (CoversEars)
            return hair;
        return (side ? hair + (Oval(-2, -2, 59, 52) & Box(-70, -10, 25, 44)) : hair) - ChildBody.Ears(view).Rounded(3);
    }

    private void Lock(Sketch s, Form hair)
    {
        s.Bold(hair, Ink.White, 4);
        if (Strands.Length == 0)
            return;
        using (s.Within(hair))
            s.Line(Strands, Ink.White.Dark(0.3f), 2.4f);
    }
}
