namespace Tembra.Games.Mechanics;

/// <summary>
/// Before and after the questions a tap opens a book, or lights a lamp. Who does so while the host still asks for it need
/// not do it again.
/// </summary>
internal sealed class EarlyTouch(Stage stage) : Component
{
    /// <summary>In seconds. He may also show how it is done before he waits for it.</summary>
    private const double Longest = 10;

    private readonly List<(Turn Turn, double Time, bool WasOpen)> early = [];

    protected override void OnUpdate()
    {
        if (Pointer.WentDown && stage.Key.Intro.Concat(stage.Key.Ending).FirstOrDefault(IsTooEarly) is { } touched)
            early.Add((touched, Clock.Time, WasOpen: false));
        // What has shut again was answered by its game, or touched once more, and does not wait for the next page.
        early.RemoveAll(touch => Clock.Time - touch.Time > Longest || (touch.WasOpen && !touch.Turn.When!()));
        // Each may tell its name.
        if (
            AudioMixer.Current.Latest(clip => clip.Leads) is not null
            || early.FindIndex(touch => touch.Turn.When!()) is not (>= 0 and var next)
        )
            return;
        var thing = early[next].Turn.Right.Thing;
        early.RemoveAll(touch => touch.Turn.Right.Thing == thing);
        PulledAnswer.Take(thing);
    }

    /// <summary>Things open as the host comes to a stop, which is after all updates.</summary>
    protected override void OnLateUpdate()
    {
        for (var touch = 0; touch < early.Count; touch++)
            early[touch] = early[touch] with { WasOpen = early[touch].Turn.When!() };
    }

    private static bool IsTooEarly(Turn turn) =>
        turn is { Right: { Way: null, Brush: null, Thing: { IsActive: true } thing }, When: { } opens }
        && thing.Get<HitArea>()?.Contains(Pointer.Position) == true
        // What has been touched before may only have faded.
        && thing.GetAllInChildren<SpriteRenderer>().Exists(picture => picture is { IsLive: true, IsVisible: true })
        && !opens();
}
