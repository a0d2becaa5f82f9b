namespace Tembra.Headless;

/// <summary>
/// A wall clock that starts on a school morning in America, where it is another day than in Greenwich from the evening
/// on. It moves only with the frames, or when a test moves it.
/// </summary>
public sealed class SimulatedClock : TimeProvider
{
    public DateTimeOffset Now { get; set; } = new(2026, 3, 10, 14, 30, 0, TimeSpan.Zero);

    public TimeZoneInfo Zone { get; set; } =
        TimeZoneInfo.CreateCustomTimeZone("School", TimeSpan.FromHours(-6), null, null);

    public override TimeZoneInfo LocalTimeZone => Zone;

    public override DateTimeOffset GetUtcNow() => Now;

    public void Advance(TimeSpan time) => Now += time;
}
