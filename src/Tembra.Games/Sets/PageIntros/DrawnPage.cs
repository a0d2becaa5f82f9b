namespace Tembra.Games.Sets.PageIntros;

/// <summary>
/// A page that is turned by hand: the finger takes it over to the other side, and may come down or be lifted beside the
/// book. Who does so while the page is still read has turned it once that is over.
/// </summary>
public sealed class DrawnPage(PageIntroController game) : Component
{
    /// <summary>In units. Who moves less has pointed at something.</summary>
    private const float Shortest = 1;

    /// <summary>In seconds, as long as a page is read.</summary>
    private const double Longest = 10;

    private bool isEarly;
    private double? drawnAt;

    private bool IsDrawn =>
        Vector2.Distance(Pointer.PressedAt, Pointer.Position) > Shortest
        && Get<HitArea>() is { } book
        && (book.Contains(Pointer.PressedAt) || book.Contains((Pointer.PressedAt + Pointer.Position) / 2));

    protected override void OnUpdate()
    {
        if (Pointer.WentDown)
            isEarly = !game.Arrow.Enabled;
        if (Pointer.WentUp && IsDrawn)
            if (isEarly)
                drawnAt = Clock.Time;
            else
                game.LoadNextPage();
        if (!game.Arrow.Enabled || drawnAt is not { } time)
            return;
        drawnAt = null;
        if (Clock.Time - time < Longest)
            game.LoadNextPage();
    }
}
