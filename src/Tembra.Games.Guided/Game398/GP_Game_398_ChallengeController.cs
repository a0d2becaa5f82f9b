namespace Tembra.Games.Guided.Game398;

/// <summary>Two options beside a middle picture, whose question mark goes with the right answer.</summary>
public sealed class GP_Game_398_ChallengeController : GuidedController
{
    private const double QuickFade = 0.2;

    public required SpriteRenderer middleOption;
    public required SceneObject questionMark;

    /// <summary>By challenge.</summary>
    public required Sprite[] middleOptionSprite;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Cheer = Cheer.Plain | Cheer.Grow,
            Reset = Reset.BlankPictures,
            WrongWiggle = WiggleMoment.AfterScore,
        };

    public void FadeOutAllOptions() => FadeAllOptions(QuickFade);

    public void FadeInMiddleOption() => Fade(middleOption, 1);

    public void FadeOutMiddleOption() => Fade(middleOption, 0, QuickFade);

    public void FadeInQuestionMark() => Fade(questionMark, 1);

    public void FadeOutQuestionMark() => Fade(questionMark, 0, QuickFade);

    protected override void OnChallengeStarting(int challenge) =>
        middleOption.Sprite = middleOptionSprite[challenge - 1];

    protected override void SparkleFor(Answer answer)
    {
        FadeOutQuestionMark();
        SparkleAt(middleOption.Owner.Position);
    }

    protected override void OnChallengeEnding(int challenge) => FadeOutMiddleOption();

    protected override void ClearOptions()
    {
        FadeOutQuestionMark();
        FadeOutAllOptions();
        FadeOutMiddleOption();
    }
}
