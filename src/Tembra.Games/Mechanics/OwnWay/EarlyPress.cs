namespace Tembra.Games.Mechanics;

/// <summary>
/// While the last thing is still on its way to its place, or has yet to set out, the green button takes no press. Yet a
/// child who is so quick has handed in her work, and it is judged as soon as that thing has arrived.
/// </summary>
internal sealed class EarlyPress(Stage stage, FetchedAnswers fetched) : Component
{
    /// <summary>In seconds. By then, whatever she has let go has arrived.</summary>
    private const double LongestWay = 1.5;

    /// <summary>The stage before she last touched anything but the button.</summary>
    private View? before;
    private double letGoAt = double.NegativeInfinity;

    /// <summary>She has pressed the button since then, and it did not take that.</summary>
    private bool isPressed;

    // As they were a frame ago, before she let go.
    private SceneObject? held;
    private bool wasOpen;
    private bool wasReady;

    private HandInButton? Button => stage.CurrentRound?.HandInButton;

    private bool IsOnItsWay => Clock.Time - letGoAt < LongestWay;

    protected override void OnEnable() => Pointer.Changing += Look;

    protected override void OnDisable() => Pointer.Changing -= Look;

    protected override void OnUpdate()
    {
        if (Pointer.WentDown)
            isPressed = false;
        if (Pointer.WentUp && Button is { } button)
            if (wasOpen && HasSentOff(button))
                letGoAt = Clock.Time;
            else if (!Pointer.IsDown && IsUnderFinger(button))
                isPressed = !wasReady && !(wasOpen && !StaticGameValues.CanClickGameOptions);
        // What she has only touched has yet to set out.
        if (fetched.IsBringing)
        {
            letGoAt = Clock.Time;
            if (Pointer.WentDown && Button is { } next && IsUnderFinger(next))
            {
                GameLoop.Current.Input.PointerTakenBack(Pointer.Finger);
                isPressed = true;
            }
            return;
        }
        // What she has touched before may set out only later, if she then waits.
        if (!isPressed || !IsOnItsWay || Button is not { } pressed || !IsReady(pressed))
            return;
        isPressed = false;
        // What has gone home is missing from her work.
        if (before?.HasChangedBeside(pressed.Picture) != true)
            return;
        Pointer.TakeByKey(pressed.Thing);
        Pointer.LetGoByKey();
    }

    protected override void OnLateUpdate()
    {
        wasOpen = StaticGameValues.CanClickGameOptions;
        held = Pointer.IsDown ? Pointer.LastTarget : null;
        wasReady = Button is { } button && IsReady(button);
    }

    private void Look()
    {
        if (Pointer.Target is null && Button is { } button && !IsUnderFinger(button))
            before = new View(stage.Play);
    }

    /// <summary>She has let go of something, or drawn a line around or below it.</summary>
    private bool HasSentOff(HandInButton button) =>
        (held ?? Pointer.LastTarget) is { } thing
            ? !thing.IsWithin(button.Thing)
            : !Pointer.IsTap && !IsUnderFinger(button);

    private static bool IsUnderFinger(HandInButton button) =>
        button.Thing.IsActive
        && button.Thing.GetInChildren<HitArea>()?.Contains(Pointer.Position) == true
        && Pointer.ObjectAt(Pointer.StagePosition)?.IsWithin(button.Thing) != false;

    private static bool IsReady(HandInButton button) =>
        StaticGameValues.CanClickGameOptions
        && button.IsLit
        && button.Thing.Get<InteractionManager>()?.When() != false
        && !TransformAnimation.IsAnyFlying;
}
