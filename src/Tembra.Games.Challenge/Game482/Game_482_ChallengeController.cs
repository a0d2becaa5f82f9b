/*
 * Keeps the buttons on view through the game by fading them to half strength where they are out of
 * play. The fading hooks of the base class are overridden to do this, and the scene calls
 * FadeInAllOptions to bring them back to full. It also switches the voice between two mouths.
 */
namespace Tembra.Games.Challenge.Game482;

/// <summary>Two speakers share the voice. A right option grows, and those out of play are only dimmed.</summary>
public sealed class Game_482_ChallengeController : ChallengeTapController
{
    private const float Dimmed = 0.5f;
    private const double QuickTime = 0.2;

    public required SpriteResolver mouthSprite1;
    public required SpriteResolver mouthSprite2;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            Cheer = Cheer.Sparkle | Cheer.Reward,
            SkipFadeTime = 0.35,
            ThirdWrongAnswer = null,
        };

    public void ChangeMouthSprites() => this.SpeakWith(mouthSprite1);

    public void ChangeMouth2() => this.SpeakWith(mouthSprite2);

    public void FadeInAllOptions(float fadeValue) => FadeOptions(_ => true, QuickTime, fadeValue);

    public void ScaleDownCorrectAns()
    {
        // The right option is dimmed here too, which ClearMistakes leaves out.
        FadeInAllOptions(Dimmed);
        foreach (var option in Options.Where(option => option.IsCorrect))
            ScaleOption(option.interactionObject, 1);
    }

    public override void StartEndGameAnimation()
    {
        // The first mouth speaks again at the end, set after the base class has started the
        // ending.
        base.StartEndGameAnimation();
        ChangeMouthSprites();
    }

    protected override void OnCorrect(Answer answer) => ScaleOption(answer.Object, Grown);

    /// <summary>
    /// After an answer the wrong options are dimmed, and the right one stays bright.
    /// </summary>
    protected override void FadeRemainingOptions(Answer answer) => ClearMistakes();

    protected override void ClearMistakes() => FadeOptions(option => !option.IsCorrect, QuickTime, Dimmed);

    protected override void ClearOptions() => FadeOptions(_ => true, SkipFadeTime, Dimmed);

    private void ScaleOption(SceneObject option, float scale) =>
        StartRoutine(() => Growth.ScaleObject(option, QuickTime, scale));
}
