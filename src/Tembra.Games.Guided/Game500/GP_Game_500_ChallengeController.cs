namespace Tembra.Games.Guided.Game500;

/// <summary>Options around a middle picture, of which the right one turns yellow.</summary>
public sealed class GP_Game_500_ChallengeController : GuidedController
{
    private const int OptionsThatCanBePointedAt = 2;

    public required SceneObject middleObj;

    /// <summary>By option.</summary>
    public required Sprite[] optionYellowSprites;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Cheer = Cheer.Sound | Cheer.Reward,
            WrongWiggle = WiggleMoment.AfterScore,
            WrongAnswers = WrongAnswerRule.CountedWithPenalty,
            ThirdWrongAnswer = GiveUpRule.Skipped with { Record = GiveUpRecord.None },
            RefreshesOptionsAfterCorrect = true,
            RefreshesOptionsAtEnd = true,
            SkipIsSuccess = true,
            SkipFadeTime = 0.75,
            SkipDelay = 1,
        };

    public void FadeInOptionSprites() => ShowSpriteImmediately(FadeSpeed);

    public void FadeInMiddleObject() => Fade(middleObj, 1);

    public void FadeOutMiddleObject() => Fade(middleObj, 0);

    public void WiggleOptions(int objId)
    {
        if (objId is >= 0 and < OptionsThatCanBePointedAt)
            OptionWiggle(objId);
    }

    protected override void OnChallengeEnding(int challenge)
    {
        if (effectManagerInstance.shouldCorrectOptionsFadesBeforeChallengeEnds)
            FadeOutMiddleObject();
    }

    protected override void OnSkip(int challenge)
    {
        QuestionAnswerResult(challenge, "", "");
        FadeOutMiddleObject();
    }

    public void FadeOutOptionSprites() => FadeAllOptions(FadeSpeed);

    protected override void OnAnswer(Answer answer) => Wiggles.StopAll();

    protected override void OnCorrect(Answer answer) =>
        answer.Object.Picture().Sprite = optionYellowSprites[answer.Index];
}
