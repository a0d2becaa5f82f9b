/*
 * Draws the switch, animates it and passes its state on. The toggle's Changed callback, OnStart
 * and OnEndGameAniFinished all lead to OnSwitch, which sets the control, starts the tweens and
 * raises onClickCaptionToggle. The constructor subscribes the size settings to that event, so they
 * unfold or fold and show or hide the band with each call.
 */
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Accessibility.Captions;

/// <summary>
/// The captions' on and off switch. It starts as the child's record says, and what it is set to lasts for the scene.
/// </summary>
public sealed class SwitchToggle : Component
{
    private const float TrackWidth = 92;
    private const float TrackHeight = 52;
    private const float HandleSize = 40;
    /// <summary>
    /// Distance of the handle's centre from the middle at either end: (92 - 52) / 2 = 20. The
    /// handle's edge then lies at 20 + 20 = 40 of the track's half width of 46, leaving the same
    /// gap of 6 as above and below it.
    /// </summary>
    private const float Travel = (TrackWidth - TrackHeight) / 2;
    private const double SlideTime = 0.4;
    private const double RecolourTime = 0.6;
    private const float OutlineWhenOff = 0.5f;

    private static readonly Vector2 handlePosition = new(-Travel, 0);
    private static readonly Color backgroundActiveColor = Shades.Primary;
    private static readonly Color backgroundDefaultColor = Shades.Divider;
    private static readonly Color handleActiveColor = Shades.Surface;
    private static readonly Color handleDefaultColor = Shades.Muted;

    private readonly Stack backgroundImage = new() { Background = Pill(backgroundDefaultColor) };
    private readonly Stack handleImage = new()
    {
        Background = Pill(handleDefaultColor),
        Width = HandleSize,
        Height = HandleSize,
        Anchor = Anchor.Center,
        Offset = handlePosition,
    };
    private readonly Stack backgroundOutlineSprite = new()
    {
        Background = new Box(Shades.Clear, Space.Round) { Border = Shades.Text, BorderWidth = 2 },
    };

    private readonly ToggleCaptionSettings toggleCaptionSettings;

    public SwitchToggle(ToggleCaptionSettings settings)
    {
        toggleCaptionSettings = settings;
        onClickCaptionToggle += settings.HandleToggleEvent;
        toggle = new Toggle
        {
            Name = "Caption Switch",
            Width = TrackWidth,
            Height = TrackHeight,
            Changed = OnSwitch,
            Children = [backgroundImage, backgroundOutlineSprite, handleImage],
        };
    }

    public event Action<bool>? onClickCaptionToggle;

    /// <summary>The control, for the settings panel.</summary>
    public Toggle toggle { get; }

    public bool IsOn => toggle.IsOn;

    public void OnSwitch(bool on)
    {
        // OnSwitch is itself the Changed callback, so a notifying set would call it again.
        toggle.SetWithoutNotify(on);
        // A toggle that is not live gets durations of 0 instead of a slide.
        var pace = toggle.IsLive ? 1 : 0;
        MoveHandle(on ? -handlePosition : handlePosition, SlideTime * pace);
        ChangeColor(handleImage, on ? handleActiveColor : handleDefaultColor, SlideTime * pace);
        ChangeColor(backgroundImage, on ? backgroundActiveColor : backgroundDefaultColor, RecolourTime * pace);
        UpdateVisibilityOfBoundary(on ? 0 : OutlineWhenOff, SlideTime * pace);
        onClickCaptionToggle?.Invoke(on);
    }

    public void OnEndGameAniFinished() => OnSwitch(false);

    protected override void OnStart()
    {
        (var on, toggleCaptionSettings.currentFontSizeSelected) = ChildsSetting();
        // The size must be stored first, because this call raises the event whose handler applies
        // currentFontSizeSelected.
        OnSwitch(on);
    }

    private void MoveHandle(Vector2 place, double seconds)
    {
        // Starting from the present offset keeps the handle from jumping when it is switched back
        // in mid-slide.
        var from = handleImage.Offset;
        new Tween(
            Owner,
            nameof(MoveHandle),
            seconds,
            t => handleImage.Offset = Vector2.Lerp(from, place, t)
        ).InRealTime();
    }

    private void ChangeColor(Element image, Color color, double seconds)
    {
        var from = image.Background!.Fill;
        new Tween(Owner, image, seconds, t => image.Background = Pill(Color.Lerp(from, color, t))).InRealTime();
    }

    private void UpdateVisibilityOfBoundary(float alpha, double seconds) =>
        backgroundOutlineSprite.Owner.FadeTo(alpha, seconds).InRealTime();

    private static Box Pill(Color fill) => new(fill, Space.Round);

    /// <summary>
    /// Without a data controller, or in explore mode, captions are off at medium size. With a
    /// controller but no child found they are on at medium, and otherwise the child's own record
    /// decides both.
    /// </summary>
    private static (bool On, int Size) ChildsSetting() =>
        dataController is not { explore_game_mode: false } store ? (false, CaptionSize.Medium)
        : store.user?.getChild(store.play_child_id_login) is { } child ? (child.has_closed_captions, child.font_size)
        : (true, CaptionSize.Medium);
}
