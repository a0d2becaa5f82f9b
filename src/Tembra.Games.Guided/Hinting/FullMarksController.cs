namespace Tembra.Games.Guided.Hinting;

/// <summary>The child plays the first challenge too, helped by the hand, and any tap at all earns the game's full marks.</summary>
public abstract class FullMarksController : HintingController
{
    public const int GradedChallenges = 3;

    public override PlayRules PlayRules => PlayRules.FullMarks;

    protected override HintMoments HintMoments => HintMoments.AfterPrompt;

    public void Wiggle(SceneObject option) => Wiggles.Shake(option, WrongWiggleTime);

    protected override Task AfterTapScored(Answer answer)
    {
        uniGameControllerInstance.successfullCompleteChallenges = GradedChallenges;
        return base.AfterTapScored(answer);
    }
}
