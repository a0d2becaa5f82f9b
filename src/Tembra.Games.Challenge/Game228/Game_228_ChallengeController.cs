namespace Tembra.Games.Challenge.Game228;

/// <summary>
/// A game of push buttons, played sitting down, that records each challenge and starts the next one by itself.
/// </summary>
public sealed class Game_228_ChallengeController : ChallengeController
{
    public required SceneObject hostObj;

    // By button: its renderer, its usual picture and its pressed one.
    public required SpriteRenderer[] gameSprite;
    public required Sprite[] optionSprite;
    public required Sprite[] wrongSprite;

    private Outcome oppState;

    /// <summary>Each name is the status that the record gets.</summary>
    private enum Outcome
    {
        None,
        Passed,
        Failed,
        Skip,
    }

    public void PauseMyTimeLine()
    {
        PauseTimeline();
        WaitForAnswer();
    }

    public void JumpToTime(double jumpTime) => JumpToSpecificTime(jumpTime);

    public void AvatarAnim() => PlayOnAvatar("Av_F_Sitting_Celeb");

    public void ChangeColor(int myId, SceneObject obj) => obj.Picture().Sprite = wrongSprite[myId];

    public void ResetColor()
    {
        foreach (var (button, picture) in gameSprite.Zip(optionSprite))
            button.Sprite = picture;
    }

    public void myUpdateChallenge()
    {
        var chlngEndTime = GameLog.Now;
        if (oppState != Outcome.None)
            AddGameProgress(
                new ChallangeProgress
                {
                    ChallangeID = ChallengeId,
                    ChallengeStatus = oppState.ToString(),
                    ChallengeStartTime = challengeStartTime,
                    ChallengeEndTime = chlngEndTime,
                }
            );
        (oppState, challengeStartTime) = (Outcome.None, chlngEndTime);
        if (ChallengeId >= StaticGameValues.ChallengeCount)
        {
            GameController.CallOnEndAnimStartDelegate();
            return;
        }
        uniGameControllerInstance.currentChallengeId++;
        UpdateChallengeData();
        StartChallenge();
        ResetColor();
    }

    public override void PlayMessagePrompt() => JumpToTime(Times.challangePromptTime);

    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        base.CheckForCorrectAnswer(itemSeqId);
        oppState = Options[itemSeqId].IsCorrect ? Outcome.Passed : Outcome.Failed;
        AvatarAnim();
    }

    /// <summary>
    /// The buttons take a press while the timeline plays on, but the idle clocks wait for it to stop.
    /// </summary>
    protected override void OnQuestionAsked(int challenge) => PlayOn();

    protected override void OnStart()
    {
        base.OnStart();
        PlayOnAvatar("Av_F_Sitting_Idle");
        Rules.avatarSide!.Require<AvatarController>().PlayAnimation("Av_F_Sitting_Idle");
        hostObj.Require<HostController>().PlayAnimation("Borro_Sitting_Idle");
    }

    protected override void PromptIdleChild()
    {
        SetVariablesForPromptTime();
        PlayMessagePrompt();
    }

    public override void SkipAnimFinished()
    {
        oppState = Outcome.Skip;
        myUpdateChallenge();
    }

    private void PlayOnAvatar(string trigger) => Rules.avatarFront!.Require<AvatarController>().PlayAnimation(trigger);
}
