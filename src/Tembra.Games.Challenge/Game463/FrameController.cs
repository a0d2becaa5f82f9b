namespace Tembra.Games.Challenge.Game463;

/// <summary>
/// A picture frame that announces each tap on it. Who pulls its picture to the right letter has found that.
/// </summary>
public sealed class FrameController : Component
{
    public static event Action? OnFrameInteraction;

    protected override void OnTap() => OnFrameInteraction?.Invoke();

    protected override void OnRelease()
    {
        if (Pointer.IsTap)
            return;
        World
            .Find<Game_463_ChallengeController>()!
            .Options.FirstOrDefault(letter =>
                letter.IsCorrect && letter.interactionObject.Get<HitArea>()?.Contains(Pointer.Position) == true
            )
            ?.interactionObject.Get<InteractionManager>()
            ?.Tap();
    }
}
