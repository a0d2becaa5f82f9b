namespace Tembra.Games.Challenge.Game383;

/// <summary>
/// The child stretches a bridge from a castle and presses the green button: the answer is right if the bridge then
/// ends in the landing area. Lists are by challenge.
/// </summary>
public sealed class Game_383_ChallengeController : HandInController
{
    private const int LastChallenge = 5;

    public required SceneObject GreenCheckButton;
    public required double[] oppWiseOppFailedTime;
    public required SceneObject[] oppWiseCastleObjList;
    public required SceneObject[] oppWiseTargetObjList;
    public required Sprite GreenButtonUpSprite;
    public required Sprite GreenButtondownSprite;
    public required AudioClip bridgeSnapSfxClip;

    /// <summary>Where a bridge can end.</summary>
    public required Vector2[] islands;

    public required SceneObject rabitObj;

    public bool isInTargetArea;

    public delegate void DUpdateBridge();

    /// <summary>The bridge is to spring back.</summary>
    public static event DUpdateBridge? OnUpdateBridge;

    /// <summary>The bridge is to be shown finished.</summary>
    public static event DUpdateBridge? OnAutoComplete;

    public void EnableGreenCheckButton() => GreenCheckButton.Active = true;

    public void ResumeTimeline() => timeLineControllerInstance.Resume();

    public void PlaySfxOnResetBridge() => audioManagerInstance.PlayAudioClip(bridgeSnapSfxClip);

    public override void IntroFinished()
    {
        base.IntroFinished();
        SetVariablesBeforeAnswerCheck();
    }

    protected override void OnMistakeExplained(int challenge) => OnUpdateBridge?.Invoke();

    protected override void OnLost(int challenge) => OnUpdateBridge?.Invoke();

    /// <summary>The bridge leads to the right island.</summary>
    protected override Task ShowAnswer()
    {
        OnAutoComplete?.Invoke();
        return Task.CompletedTask;
    }

    protected override bool IsSolved => isInTargetArea;

    protected override double UnsolvedTime => oppWiseOppFailedTime[ChallengeId - 1];

    protected override Task PlayFeedback(Answer answer)
    {
        if (answer.IsCorrect)
        {
            rabitObj.Position = oppWiseCastleObjList[ChallengeId - 1].Position;
            if (ChallengeId != LastChallenge)
                OnUpdateBridge?.Invoke();
        }
        return base.PlayFeedback(answer);
    }
}
