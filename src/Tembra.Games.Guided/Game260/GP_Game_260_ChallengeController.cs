namespace Tembra.Games.Guided.Game260;

/// <summary>A question mark beside each challenge's picture gives way to the answer.</summary>
public sealed class GP_Game_260_ChallengeController : GuidedController
{
    private const double QuickFade = 0.2;

    // By challenge.
    public required SceneObject[] questionMark;
    public required SpriteRenderer[] middleOption;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Cheer = Cheer.Plain | Cheer.Grow,
            Reset = Reset.BlankPictures,
            WrongWiggle = WiggleMoment.AfterScore,
        };

    public void FadeInQuestionMark() => Fade(questionMark[ChallengeId - 1], 1);

    public void FadeOutQuestionMark() => Fade(questionMark[ChallengeId - 1], 0, QuickFade);

    public void FadeInMiddleOption() => Fade(middleOption[ChallengeId - 1], 1);

    public void FadeOutMiddleOption() => Fade(middleOption[ChallengeId - 1], 0, QuickFade);

    public void FadeOutAllOptions() => FadeAllOptions(QuickFade);

    protected override void SparkleFor(Answer answer) => SparkleAt(questionMark[ChallengeId - 1].Position);

    protected override void OnAnswerSeen(int challenge) => OnChallengeEnding(challenge);

    protected override void OnChallengeEnding(int challenge)
    {
        FadeOutAllOptions();
        FadeOutMiddleOption();
    }
}
