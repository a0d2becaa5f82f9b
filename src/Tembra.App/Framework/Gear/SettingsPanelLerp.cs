using Tembra.Engine.UI;

namespace Tembra.App.Framework.Gear;

/// <summary>
/// Slides its panel down from above the screen, and back. It keeps real time, so it works in a paused game.
/// </summary>
public sealed class SettingsPanelLerp : Component
{
    public const float Hidden = 1;
    public const float Shown = 2;

    private const double SlideTime = 0.5;
    private const float Travel = Screen.Height * 0.7f;

    private float pivot = Hidden;

    /// <summary>Replaces a slide that is under way, and its completion.</summary>
    public void MovePivotTo(float target, Action? done = null)
    {
        var from = pivot;
        new Tween(Owner, nameof(pivot), SlideTime, t => Place(float.Lerp(from, target, t)))
            .InRealTime()
            .Then(() => done?.Invoke());
    }

    protected override void OnEnable() => Place(Hidden);

    private void Place(float at)
    {
        pivot = at;
        Owner.Require<Element>().Offset = new Vector2(0, (at - Shown) * Travel);
    }
}
