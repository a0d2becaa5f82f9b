/*
 * Hands challenge 1 to the flow manager until it is completed, and leaves the option set-up of
 * later challenges to the base class.
 */
namespace Tembra.Games.Assessment.Game1003;

/// <summary>A plain check-up, but for its first opportunity, which the intro's flow manager runs.</summary>
public sealed class EE_Game003_ChallengeConOverrideScript : CheckUpController
{
    private EE_Game_003_IntroFlowManager introFlowManagerInstance = null!;

    protected override bool HasActivity => ChallengeId == 1 && !challengeCompleted;
    protected override Action? GoOnWithoutChild => introFlowManagerInstance.GiveUp;

    protected override void OnCreate()
    {
        base.OnCreate();
        introFlowManagerInstance = World.Find<EE_Game_003_IntroFlowManager>()!;
    }

    /// <summary>
    /// The items of challenge 1 are laid out by the scene and judged by the flow manager, so the
    /// base set-up is skipped for it.
    /// </summary>
    public override void UpdateInteractionOptionData()
    {
        if (ChallengeId != 1)
            base.UpdateInteractionOptionData();
    }

    protected override void OnAnswer(Answer answer) => ShowMark(answer.Option);

    /// <summary>
    /// Runs after a right and a wrong check alike, so the result must be recorded separately,
    /// through correctData or incorrectData.
    /// </summary>
    public void CorrectAnsReaction()
    {
        audioManagerInstance.PlayPickUpAndDropAudio(0);
        Celebrate();
        CloseOptions();
    }

    public void correctData() => QuestionAnswerResult(ChallengeId, "1", "1");

    public void incorrectData() => QuestionAnswerResult(ChallengeId, "0", "1");
}
