/*
 * Adapts the common challenge flow to a game that ends in a second phase. The end-game manager,
 * fetched in OnCreate, tells through isEndGameStarted which phase is on, and IsInEndGame passes
 * this to the interactions. Host prompts go to the base class before that phase and to the manager
 * during it.
 */
namespace Tembra.Games.Guided.Game162;

/// <summary>One tapped challenge and then dragged ones, after which the end game takes over.</summary>
public sealed class Game_162_ChallengeController : ChallengeController
{
    private const double AfterClip = 0.2;

    public required AudioClip[] incorrectAudioClip;
    private Game162_EndGameManager game162_EndGameManager = null!;

    public override PlayRules PlayRules => PlayRules.Forgiving;

    public bool IsInEndGame => game162_EndGameManager.isEndGameStarted;

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        // In challenge 2 the first option of the first challenge is hidden, after the base class
        // has updated the options.
        if (ChallengeId == 2)
            challengeInfoHolder[0].optionInfoHolder[0].interactionObject.Active = false;
    }

    public override void PlayHostPrompt()
    {
        if (!IsInEndGame)
            base.PlayHostPrompt();
        else if (!game162_EndGameManager.IsDone && ++hostTouchCount <= HostReplaysPerChallenge)
        {
            game162_EndGameManager.PlayEndGamePrompt();
        }
    }

    public void ResetHostTouchCount() => hostTouchCount = 0;

    public void PlayIncorrectClip(int challengeSeqId) =>
        Run(async () =>
        {
            CloseOptions();
            audioManagerInstance.PlayAudioClip(incorrectAudioClip[challengeSeqId]);
            // A clip of 1.5 seconds holds the timeline for 1.7.
            await HoldTimeline(incorrectAudioClip[challengeSeqId].Length + AfterClip);
        });

    protected override void OnCreate()
    {
        base.OnCreate();
        game162_EndGameManager = Owner.Require<Game162_EndGameManager>();
    }

    protected override void OnUpdate()
    {
        if (ChallengeId <= StaticGameValues.ChallengeCount)
            base.OnUpdate();
    }

    /// <summary>What has been tidied away stays for the end game.</summary>
    protected override void OnChallengeEnding(int challenge)
    {
        if (challenge > 1)
            Options.First(option => option.IsCorrect).targetObjData[0].spriteObject?.Active = true;
    }
}
