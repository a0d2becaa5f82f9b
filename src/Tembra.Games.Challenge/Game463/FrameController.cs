namespace Tembra.Games.Challenge.Game463;

/// <summary>A picture frame that announces each press on it.</summary>
public sealed class FrameController : Component
{
    public static event Action? OnFrameInteraction;

    protected override void OnPress() => OnFrameInteraction?.Invoke();
}
