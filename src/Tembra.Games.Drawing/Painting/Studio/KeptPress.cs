namespace Tembra.Games.Drawing.Painting.Studio;

/// <summary>
/// The green button works once the host has told of it. A child who has drawn by then may press it sooner, and so hands in
/// her drawing as soon as it works, unless she has gone on to something else.
/// </summary>
internal sealed class KeptPress(DrawingChallengeController game) : Component
{
    /// <summary>In seconds. Who presses it before that has only scribbled while the story was told.</summary>
    private const double Longest = 8;

    private bool isEarly;
    private double? pressedAt;

    protected override void OnPress() => isEarly = game.IsButtonAwaited;

    protected override void OnTap() => pressedAt = isEarly && game.IsButtonAwaited ? Clock.Time : null;

    protected override void OnLateUpdate()
    {
        if ((Pointer.WentDown && Pointer.LastTarget != Owner) || Clock.Time - pressedAt > Longest)
            pressedAt = null;
        if (pressedAt is null || !game.greenbutton.Interactable)
            return;
        pressedAt = null;
        game.greenbutton.Click();
    }
}
