namespace Tembra.Games.Guided.Game499;

/// <summary>The options lie around a middle picture, which leaves with them. A skipped challenge counts as passed.</summary>
public class GP_Game_499_ChallengeController : GuidedTapController
{
    private const int OptionsThatCanBePointedAt = 2;

    public required SceneObject middleObj;

    protected override Cheer Cheer => Cheer.Sound | Cheer.Reward;
    protected override WrongWiggle WrongWiggle => WrongWiggle.AtOnce;
    protected override WrongAnswerRule WrongAnswers => WrongAnswerRule.CountedWithPenalty;
    protected override GiveUpRule ThirdWrongAnswer => GiveUpRule.Skipped with { Record = GiveUpRecord.None };
    protected override bool RefreshesOptionsAfterCorrect => true;
    protected override bool RefreshesOptionsAtEnd => true;
    protected override bool SkipIsSuccess => true;
    protected override double SkipFadeTime => 0.75;
    protected override double SkipDelay => 1;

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
