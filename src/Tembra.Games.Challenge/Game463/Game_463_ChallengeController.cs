namespace Tembra.Games.Challenge.Game463;

/// <summary>
/// A frame shows a picture for each challenge, and repeats the prompt when pressed, as the host does.
/// </summary>
public sealed class Game_463_ChallengeController : ChallengeTapController
{
    public required ParticleEmitter bubbles;
    public required SpriteRenderer frame;
    public required HostController qaroController;

    /// <summary>By challenge.</summary>
    public required Sprite[] frameSprites;

    public override PlayRules PlayRules { get; } = PlayRules.Tapped with { ThirdWrongAnswer = null };

    public void UpdateFrame() => frame.Sprite = frameSprites[ChallengeId - 1];

    public void PlayBubbleParticles() => bubbles.Play();

    public void CallResetAnimationOnHost() => qaroController.ResetAllGestureTriggers();

    protected override void OnEnable()
    {
        base.OnEnable();
        FrameController.OnFrameInteraction += PlayHostPrompt;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        FrameController.OnFrameInteraction -= PlayHostPrompt;
    }
}
