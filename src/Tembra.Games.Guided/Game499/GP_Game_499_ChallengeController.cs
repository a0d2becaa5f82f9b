namespace Tembra.Games.Guided.Game499;

/// <summary>The options lie around a middle picture, which leaves with them. A skipped challenge counts as passed.</summary>
public sealed class GP_Game_499_ChallengeController : GuidedController
{
    private const int OptionsThatCanBePointedAt = 2;

    public required SceneObject middleObj;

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
}

/// <summary>The game is played by keyboard like any other.</summary>
public sealed class GP_Game_499_KeyboardAccessibility : StageKeyboard;
