namespace Tembra.Games.Guided.Game347;

/// <summary>
/// It is an option's group that grows or wiggles. In challenge 2 one group wiggles on until the first tap.
/// </summary>
public sealed class GP_Game_347_ChallengeController : GuidedController
{
    public const int RockedOption = 1;
    public const int ChallengeWithOwnPrompt = 3;
    private const double HintPause = 0.4;

    /// <summary>The prompt of challenge 3 once a wrong answer has been counted.</summary>
    public double promptTime;

    /// <summary>The taps answered in challenge 2.</summary>
    private int touchId;
    private Routine? nextHint;

    private static readonly PlayRules Shown = PlayRules.SkipSection with
    {
        Mouths = Mouths.SecondAfterIntro,
        WrongWiggle = WiggleMoment.AfterScore,
        Cheer = Cheer.Sound,
    };
    private static readonly PlayRules Played = Shown with { Cheer = Cheer.Plain | Cheer.Grow };

    public override PlayRules PlayRules => ChallengeId == 1 ? Shown : Played;

    private bool HasOwnPrompt => ChallengeId == ChallengeWithOwnPrompt && wrongAnsGivenCount > 0;

    public void ChangeQaroMouthSprite() => SwitchToFirstMouthResolver();

    public void PlaySparkle(int itemSeqId) => SparkleAt(OptionObject(itemSeqId).Position);

    public void WiggleRightOption(int id)
    {
        OptionWiggle(id);
        nextHint?.Stop();
        if (ChallengeId == HintedChallenge && touchId == 0)
            nextHint = After(Wiggler.ShakeTime + HintPause, () => WiggleRightOption(RockedOption));
    }

    protected override double PromptTime => HasOwnPrompt ? promptTime : Times.challangePromptTime;

    protected override void OnAnswer(Answer answer)
    {
        if (ChallengeId != HintedChallenge)
            return;
        touchId++;
        nextHint?.Stop();
        Wiggles.StopAll();
    }

    protected override SceneObject GrowTarget(Answer answer) => answer.Object.Parent!;

    protected override SceneObject? WiggleTarget(int option) => base.WiggleTarget(option)?.Parent;
}
