namespace Tembra.App.Framework.Exits;

/// <summary>
/// Whatever a child plays waits for her while the window is out of sight, or while somebody uses the settings: game
/// time and voices stand still, and so do all clocks that measure her silence.
/// </summary>
internal sealed class Intermission : Component
{
    /// <summary>
    /// Seconds after which an untouched gear no longer counts as in use, so that a child who has gone is missed.
    /// </summary>
    private const double SettingsPatience = 60;

    /// <summary>
    /// Not on the title and the pages before a child's world, where the gear sets the sound of what is heard.
    /// </summary>
    public bool HeedsGear = true;

    private GearController? gear;
    private double lastTouch;
    private Cause cause;

    private enum Cause
    {
        None,
        Settings,
        OutOfSight,
    }

    private Cause CauseNow =>
        !WindowFocus.Current.CanBeSeen ? Cause.OutOfSight
        : gear is { activeNumericPanel: true } && Clock.RealTime - lastTouch < SettingsPatience ? Cause.Settings
        : Cause.None;

    protected override void OnStart() =>
        (gear, lastTouch) = (HeedsGear ? World.Find<GearController>(includeInactive: true) : null, Clock.RealTime);

    protected override void OnUpdate()
    {
        if (Keyboard.AnyWentDown)
            lastTouch = Clock.RealTime;
        var now = CauseNow;
        if (now == cause)
            return;
        if (cause == Cause.None)
            EndPrompts();
        Hold(now);
    }

    protected override void OnDisable() => Hold(Cause.None);

    /// <summary>Their spoken words would run out while they wait, and leave the child without time to answer.</summary>
    private static void EndPrompts()
    {
        World.Find<GameInactivityController>()?.TouchEndMethod(default);
        if (World.Find<StopButtonController>() is { stopButton_Outside.IsActive: true } sign)
            sign.StopStopButtonAnimation(shoulDisableObject: false);
    }

    private void Hold(Cause now)
    {
        cause = now;
        Clock.IsHeld = now != Cause.None;
        AudioMixer.Current.GoOn();
        if (now != Cause.None)
            AudioMixer.Current.Hold(except: now == Cause.Settings ? BackgroundMusic.Source : null);
    }
}
