namespace Tembra.Games.Guided.Game398;

/// <summary>Two options beside a middle picture, whose question mark goes with the right answer.</summary>
public sealed class GP_Game_398_ChallengeController : GuidedTapController
{
    private const double QuickFade = 0.2;

    public required SpriteRenderer middleOption;
    public required SceneObject questionMark;

    /// <summary>By challenge.</summary>
    public required Sprite[] middleOptionSprite;

    protected override Cheer Cheer => Cheer.Plain | Cheer.Grow;
    protected override Reset Reset => Reset.BlankPictures;
    protected override WrongWiggle WrongWiggle => WrongWiggle.AtOnce;

    public void FadeOutAllOptions() => FadeAllOptions(QuickFade);

    public void FadeInMiddleOption() => Fade(middleOption, 1);

    public void FadeOutMiddleOption() => Fade(middleOption, 0, QuickFade);

    public void FadeInQuestionMark() => Fade(questionMark, 1);

    public void FadeOutQuestionMark() => Fade(questionMark, 0, QuickFade);

    protected override void OnChallengeStarting(int challenge) =>
        middleOption.Sprite = middleOptionSprite[challenge - 1];

    protected override void Sparkle(Answer answer)
    {
        FadeOutQuestionMark();
        SparkleAt(middleOption.Owner.Position);
    }

    protected override void OnChallengeEnding(int challenge) => FadeOutMiddleOption();

    protected override void FadeOptionsForSkip()
    {
        FadeOutQuestionMark();
        FadeOutAllOptions();
        FadeOutMiddleOption();
    }
}
