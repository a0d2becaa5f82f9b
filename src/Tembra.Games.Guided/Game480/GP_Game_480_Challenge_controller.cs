namespace Tembra.Games.Guided.Game480;

/// <summary>Each challenge has a group of pictures that comes and goes with it. A skipped challenge counts as passed.</summary>
public sealed class GP_Game_480_Challenge_controller : GuidedTapController
{
    private const double SignalWiggleTime = 0.3;
    private const float Growth = 0.1f;

    /// <summary>By challenge.</summary>
    public required GP_Game_NS8BGameObject[] newGameObjects;
    public required RewardController rewardController;

    public override Demonstration Demonstration => Demonstration.Jumps;
    public override int? FixedDemoOption => 0;
    protected override Cheer Cheer => IsDemonstrating ? Cheer.None : Cheer.Reward | Cheer.Grow;
    protected override WrongWiggle WrongWiggle => WrongWiggle.WithFeedback;
    protected override WrongAnswerRule WrongAnswers => WrongAnswerRule.CountedWithPenalty;
    protected override GiveUpRule ThirdWrongAnswer => GiveUpRule.Passed with { CountsSuccess = false };
    protected override bool RefreshesOptionsAfterCorrect => true;
    protected override bool RefreshesOptionsAtEnd => true;
    protected override bool PlaysSkipSection => true;
    protected override double SkipFadeTime => FadeSpeed;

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

    protected override void OnSkip(int challenge) => FadeGroup(0);

    private void FadeGroup(float alpha)
    {
        foreach (var thing in newGameObjects[ChallengeId - 1].challengeObject)
            Fade(thing, alpha);
    }

    public sealed record GP_Game_NS8BGameObject(SceneObject[] challengeObject);
}
