namespace Tembra.App.Screens;

/// <summary>
/// Raises an event each time that a period goes by without a touch, a click or a key. Time in which nobody can see the
/// window does not count: what was begun there is still there afterwards, and open no longer than ever.
/// </summary>
public sealed class ScreenInactivity : Component
{
    public required int timeOutLimit;
    public TimeOutUnit timeOutUnit;
    public required Action timeOutEvent;

    private double lastInteractionTime;

    public enum TimeOutUnit
    {
        MINUTES,
        SECONDS,
    }

    private TimeSpan Period =>
        timeOutUnit == TimeOutUnit.MINUTES ? TimeSpan.FromMinutes(timeOutLimit) : TimeSpan.FromSeconds(timeOutLimit);

    protected override void OnEnable() => lastInteractionTime = Clock.RealTime;

    protected override void OnUpdate()
    {
        if (Keyboard.AnyWentDown || Pointer.Wheel != Vector2.Zero)
            lastInteractionTime = Clock.RealTime;
        else if (!WindowFocus.Current.CanBeSeen)
            lastInteractionTime += Clock.RealDelta;
        if (Clock.RealTime - lastInteractionTime < Period.TotalSeconds)
            return;

        lastInteractionTime = Clock.RealTime;
        timeOutEvent();
    }
}
