namespace Tembra.Games.Guided.Game480;

/// <summary>Each challenge has a group of pictures that comes and goes with it. A skipped challenge counts as passed.</summary>
public sealed class GP_Game_480_Challenge_controller : GuidedController
{
    private const double SignalWiggleTime = 0.3;
    private const float Growth = 0.1f;

    /// <summary>By challenge.</summary>
    public required GP_Game_NS8BGameObject[] newGameObjects;
    public required RewardController rewardController;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Demonstration = Demonstration.Jumps,
            DemoOption = 0,
            WrongWiggle = WiggleMoment.AfterJump,
            WrongAnswers = WrongAnswerRule.CountedWithPenalty,
            ThirdWrongAnswer = GiveUpRule.Passed with { CountsSuccess = false },
            RefreshesOptionsAfterCorrect = true,
            RefreshesOptionsAtEnd = true,
            SkipFadeTime = null,
        };
    protected override Cheer Cheer => IsDemonstrating ? Cheer.None : Cheer.Reward | Cheer.Grow;

    public void WiggleOption(SceneObject item) => Wiggles.Shake(item, SignalWiggleTime);

    public void EnlargeObj(SceneObject tempObj) => tempObj.Scale += new Vector2(Growth);

    public void FadeFirstOPSprite(SceneObject item) => Fade(item, effectManagerInstance.fadeValue);

    /// <summary>Flies an object to just above the first picture of the first group.</summary>
    public void LerpObj(SceneObject item) =>
        MoveObjToAPosition(newGameObjects[0].challengeObject[0].Position + Vector2.UnitY, item, setOppVariable: false);

    public void PlayVFX() =>
        rewardController.PlayRewardsWithAsync(challengeInfoHolder[0].optionInfoHolder[0].interactionObject.Position);

    public override void SkipAnimFinished()
    {
        uniGameControllerInstance.successfullCompleteChallenges++;
        base.SkipAnimFinished();
    }

    /// <summary>What has been flown somewhere stays there.</summary>
    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        option.Get<Animator>()?.Enabled = true;
        if (reopenInput)
            ResetVerablesAfterDragDrop();
    }

    protected override void OnChallengeStarting(int challenge)
    {
        foreach (var thing in newGameObjects[challenge - 1].challengeObject)
            thing.Scale = Vector2.One;
        FadeGroup(1);
    }

    protected override void FadeRemainingOptions(Answer answer)
    {
        if (!IsDemonstrating)
            base.FadeRemainingOptions(answer);
    }

    protected override void OnChallengeEnding(int challenge) => FadeGroup(0);

    protected override void OnAnswerSeen(int challenge) => FadeGroup(0);

    private void FadeGroup(float alpha)
    {
        foreach (var thing in newGameObjects[ChallengeId - 1].challengeObject)
            Fade(thing, alpha);
    }

    public sealed record GP_Game_NS8BGameObject(SceneObject[] challengeObject);
}
