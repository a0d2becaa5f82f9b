/*
 * Pointer, arrow keys and cancelling all set Value, which stores the number, asks for a new layout
 * and raises Changed if the visible value differs. The stored number is limited to Min and Max
 * only when it is read, so a value set before its range is widened is not lost. Paint turns the
 * value back into a handle position, the reverse of what OnPointerMove does.
 */
using SkiaSharp;

namespace Tembra.Engine.UI;

/// <summary>
/// A handle that is dragged along a track, or moved with the left and right arrows, which lead on from its ends.
/// </summary>
public class Slider : Control
{
    private const float DefaultWidth = 240;
    private const float KeySteps = 10;
    private const float TrackShare = 0.3f;

    private readonly Skin skin;
    private readonly Box handle;
    private float value;
    private float valueBeforePress;

    public Slider(Skin skin)
    {
        this.skin = skin;
        handle = new Box(skin.OnAccent, float.MaxValue) { Border = skin.Accent, BorderWidth = 4 };
    }

    public Action<float>? Changed { get; set; }

    public float Min
    {
        get;
        set => Relayout(ref field, value);
    }

    public float Max
    {
        get;
        set => Relayout(ref field, value);
    } = 1;

    public bool WholeNumbers { get; init; }

    public float HandleSize { get; init; } = 32;

    public float Value
    {
        // Min must not exceed Max when this is read, or Math.Clamp throws.
        get => Math.Clamp(value, Min, Max);
        set
        {
            // Compares clamped values, so setting 5 on a slider that already stands at its Max of
            // 1 raises nothing.
            var before = Value;
            SetWithoutNotify(value);
            if (Value != before)
                Changed?.Invoke(Value);
        }
    }

    protected override float CornerRadius => Size.Y / 2;

    private float Travel => Size.X - HandleSize;

    public void SetWithoutNotify(float to) => Relayout(ref value, WholeNumbers ? MathF.Round(to) : to);

    protected override Vector2 MeasureContent(float maxWidth) =>
        new(Math.Min(maxWidth, DefaultWidth), Math.Max(HandleSize, LeastTouch));

    protected override void OnPointerDown(Vector2 point)
    {
        // Kept for OnCancel, which restores it through Value and so raises Changed again if the
        // drag had moved it.
        valueBeforePress = Value;
        OnPointerMove(point);
    }

    protected override bool OnPointerMove(Vector2 point)
    {
        // The handle's middle follows the pointer. At a width of 240 with a handle of 32, x = 120
        // gives (120 - 16) / 208 = 0.5.
        Value = float.Lerp(Min, Max, Math.Clamp((point.X - HandleSize / 2) / Travel, 0, 1));
        return true;
    }

    protected override void OnCancel()
    {
        base.OnCancel();
        Value = valueBeforePress;
    }

    protected internal override bool OnKey(KeyStroke stroke)
    {
        if (stroke.Key is not (Key.Left or Key.Right))
            return false;

        var (before, step) = (Value, WholeNumbers ? 1 : (Max - Min) / KeySteps);
        Value += stroke.Key == Key.Right ? step : -step;
        // At an end a fresh press is left unused, so it can lead on, while a held key counts as
        // used and stops there.
        return Value != before || stroke.IsRepeat;
    }

    protected override void Paint(Brush brush)
    {
        var thickness = HandleSize * TrackShare;
        // An empty range puts the handle at the left instead of dividing by zero.
        var left = Max > Min ? Travel * (Value - Min) / (Max - Min) : 0;
        var track = SKRect.Create(0, (Size.Y - thickness) / 2, Size.X, thickness);
        brush.Fill(track, skin.Track, thickness);
        brush.Fill(track with { Right = left + HandleSize / 2 }, skin.Accent, thickness);
        brush.Draw(handle, SKRect.Create(left, (Size.Y - HandleSize) / 2, HandleSize, HandleSize));
        base.Paint(brush);
    }
}
