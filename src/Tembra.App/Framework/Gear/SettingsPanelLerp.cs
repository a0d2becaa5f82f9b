using Tembra.Engine.UI;

namespace Tembra.App.Framework.Gear;

/// <summary>Slides its panel down from above the screen, and back. It keeps real time, so it works in a paused game.</summary>
public sealed class SettingsPanelLerp : Component
{
    public const float Hidden = 1;
    public const float Shown = 2;

    private const float SlideTime = 0.5f;
    private const float Travel = Screen.Height * 0.7f;

    private float pivot = Hidden;
    private float targetPivot = Hidden;
    private float timeElapsed;
    private bool startPivotAnim;
    private Action? onComplete;

    /// <summary>Replaces a slide that is under way, and its completion.</summary>
    public void MovePivotTo(float target, Action? done = null)
    {
        (targetPivot, onComplete, timeElapsed) = (target, done, 0);
        StartPivotAnim();
    }

    public void StartPivotAnim() => startPivotAnim = true;

    protected override void OnEnable() => Place(Hidden);

    protected override void OnUpdate()
    {
        if (!startPivotAnim)
            return;
        if (timeElapsed <= SlideTime)
        {
            Place(float.Lerp(pivot, targetPivot, timeElapsed / SlideTime));
            timeElapsed += Clock.RealDelta;
            return;
        }
        Place(MathF.Round(pivot));
        var done = onComplete;
        (startPivotAnim, onComplete) = (false, null);
        done?.Invoke();
    }

    private void Place(float at)
    {
        pivot = at;
        Owner.Require<Element>().Offset = new Vector2(0, (at - Shown) * Travel);
    }
}
