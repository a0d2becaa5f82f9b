namespace Tembra.Games.Guided.Hinting;

/// <summary>The child plays the first challenge too, helped by the hand, and any tap at all earns the game's full marks.</summary>
public abstract class FullMarksController : HintingController
{
    public const int GradedChallenges = 3;

    public override Demonstration Demonstration => Demonstration.None;

    protected override HintMoments HintMoments => HintMoments.AfterPrompt;
    protected override WrongAnswerRule WrongAnswers => WrongAnswerRule.CountedWithPenalty;
    protected override GiveUpRule ThirdWrongAnswer => GiveUpRule.Passed with { CountsSuccess = false };
    protected override bool PlaysSkipSection => true;

    public void Wiggle(SceneObject option) => Wiggles.Shake(option, WrongWiggleTime);

    protected override Task AfterTapScored(Answer answer)
    {
        uniGameControllerInstance.successfullCompleteChallenges = GradedChallenges;
        return base.AfterTapScored(answer);
    }
}
