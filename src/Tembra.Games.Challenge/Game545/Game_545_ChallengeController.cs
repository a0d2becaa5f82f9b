namespace Tembra.Games.Challenge.Game545;

/// <summary>The middle picture changes with every challenge. Only the first two wrong taps wiggle.</summary>
public sealed class Game_545_ChallengeController : ChallengeTapController
{
    private const double MiddleFadeTime = 0.2;
    private const double OptionFadeTime = 0.25;
    private const double WiggleTime = 0.3;

    public required SpriteRenderer spriteRenderer;

    /// <summary>By challenge.</summary>
    public required Sprite[] sprite;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            Cheer = Cheer.Sparkle | Cheer.Reward,
            CorrectHold = PlayRules.UsualHold,
        };

    public override void WiggleOption(SceneObject objToWiggle)
    {
        if (wrongAnsGivenCount < WrongAnswerLimit - 1)
            Wiggles.Shake(objToWiggle, WiggleTime);
    }

    public void ChangeSprite()
    {
        spriteRenderer.Sprite = sprite[ChallengeId - 1];
        if (ChallengeId == 1)
            Fade(spriteRenderer, 1, MiddleFadeTime);
    }

    public void FadeOutMidleSprite() => Fade(spriteRenderer, 0, MiddleFadeTime);

    public void FadeOutAllOption() => FadeOptions(option => option.IsCorrect, OptionFadeTime, 0);
}
