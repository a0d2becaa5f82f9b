namespace Tembra.App.Framework.Characters;

/// <summary>One view of the child's avatar, which cheers right answers and asks for the prompt when touched.</summary>
public sealed class AvatarController : StageCharacter
{
    public static event Action? OnPlayPrompt;

    protected override void AnnounceTouch() => OnPlayPrompt?.Invoke();
}
