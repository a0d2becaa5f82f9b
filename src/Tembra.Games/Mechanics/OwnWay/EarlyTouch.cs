namespace Tembra.Games.Mechanics;

/// <summary>
/// Before and after the questions a tap opens a book, or lights a lamp. Who does so while the host still asks for it need
/// not do it again.
/// </summary>
internal sealed class EarlyTouch(Stage stage) : Component
{
    /// <summary>In seconds. He may also show how it is done before he waits for it.</summary>
    private const double Longest = 10;

    private readonly List<(Turn Turn, double Time)> early = [];

    protected override void OnUpdate()
    {
        if (Pointer.WentDown && stage.Key.Intro.Concat(stage.Key.Ending).FirstOrDefault(IsTooEarly) is { } touched)
            early.Add((touched, Clock.Time));
        early.RemoveAll(touch => Clock.Time - touch.Time > Longest);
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

    private static bool IsTooEarly(Turn turn) =>
        turn is { Right: { Way: null, Brush: null, Thing: { IsActive: true } thing }, When: { } opens }
        && thing.Get<HitArea>()?.Contains(Pointer.Position) == true
        // What has been touched before may only have faded.
        && thing.GetAllInChildren<SpriteRenderer>().Exists(picture => picture is { IsLive: true, IsVisible: true })
        && !opens();
}
