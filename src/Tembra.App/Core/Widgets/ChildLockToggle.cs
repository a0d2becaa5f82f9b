using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Core.Widgets;

/// <summary>The child lock's switch: its handle crosses over and its colours change, at once.</summary>
public sealed class ChildLockToggle : Toggle
{
    private const float TrackWidth = 56;
    private const float TrackHeight = 32;
    private const float HandleSize = 22;
    private const float HandleTravel = (TrackWidth - TrackHeight) / 2;
    private const float OutlineWidth = 2;
    private const float OffOutlineAlpha = 0.5f;

    public ChildLockToggle()
    {
        Height = LeastTouch;
        OffMark = Track(Shades.Hover, Shades.FieldBorder, -HandleTravel, OffOutlineAlpha);
        OnMark = Track(Shades.Primary, Shades.Surface, HandleTravel, 1);
        Children = [OffMark, OnMark];
    }

    protected override float CornerRadius => LeastTouch / 2;

    private static Stack Track(Color background, Color handle, float handleOffset, float outlineAlpha) =>
        new()
        {
            Width = TrackWidth,
            Height = TrackHeight,
            Background = new Box(background, Space.Round)
            {
                Border = Shades.PrimaryDeep.WithAlpha(outlineAlpha),
                BorderWidth = OutlineWidth,
            },
            Children =
            [
                new Stack
                {
                    Name = "Handle",
                    Width = HandleSize,
                    Height = HandleSize,
                    Anchor = Anchor.Center,
                    Offset = new(handleOffset, 0),
                    Background = new Box(handle, Space.Round),
                },
            ],
        };
}
