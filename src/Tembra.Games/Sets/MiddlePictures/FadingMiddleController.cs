namespace Tembra.Games.Sets.MiddlePictures;

/// <summary>A tap game whose middle picture goes with the options when a challenge ends. Giving one up plays no skip.</summary>
public abstract class FadingMiddleController : GuidedController
{
    /// <summary>The opacity of the wrong options once the right one is found.</summary>
    protected abstract float WrongOptionAlpha { get; }
    protected abstract IEnumerable<SpriteRenderer> Middle { get; }

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            SkipFadeTime = 0.5,
            ThirdWrongAnswer = GiveUpRule.Passed with { IsQuiet = true, TurnsAvatar = false },
        };

    protected override void OnChallengeStarting(int challenge)
    {
        foreach (var picture in Middle)
            Blank(picture);
    }

    protected override void FadeRemainingOptions(Answer answer) =>
        FadeOptions(option => !option.IsCorrect, FadeSpeed, WrongOptionAlpha);

    protected override void OnAnswerSeen(int challenge) => OnChallengeEnding(challenge);

    protected override void OnChallengeEnding(int challenge)
    {
        FadeAllOptions(FadeSpeed);
        FadeMiddle(0);
    }

    protected void FadeMiddle(float alpha)
    {
        foreach (var picture in Middle)
            Fade(picture, alpha);
    }
}
