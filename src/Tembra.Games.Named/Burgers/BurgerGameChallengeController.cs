namespace Tembra.Games.Named.Burgers;

/// <summary>
/// The child brings burgers to eaters, who eat them and fall asleep. After the first, any eater will do.
/// </summary>
public sealed class BurgerGameChallengeController : ChallengeController
{
    public const string SleepFlag = "Sleep";
    public const double EatingTime = 2;
    public const double ServingTime = 0.8;

    /// <summary>Shown on whoever is eating.</summary>
    public required SceneObject eatingBurgerObj;

    /// <summary>Plays during the intro, and once more for the first burger.</summary>
    public required Animator burgerAnim;

    /// <summary>The eaters who can still be given a burger.</summary>
    public required List<SceneObject> Targetobjects;

    /// <summary>Every eater takes one burger only.</summary>
    public bool isMultiTargetGame;

    public override void IntroFinished()
    {
        base.IntroFinished();
        burgerAnim.Enabled = false;
    }

    public override void UpdateInteractionOptionData()
    {
        if (ChallengeId == 2 && burgerAnim.IsAlive())
            burgerAnim.Destroy();
        base.UpdateInteractionOptionData();
    }

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId) =>
        Run(async () =>
        {
            SetVariablesBeforeAnswerCheck();
            if (collidingObj is null || (ChallengeId == 1 && collidingObj != Options[0].targetObjData[0].targetObject))
            {
                SendHome(optionObj, reopenInput: true);
                return;
            }
            // A prompt that played on to its end would let a second burger in while this one is eaten.
            timeLineControllerInstance.Pause();
            CountBurger();
            await Feed(optionObj, collidingObj);
            GameLog.Write($"Burger ID : {sequenceId}");
            CorrectAnsReactionAfterDrag(optionObj, sequenceId);
        });

    public override void CorrectAnsReactionAfterDrag(SceneObject optionObj, int objID)
    {
        if (ChallengeId == 1)
            burgerAnim.Enabled = true;
        JumpToSpecificTime(Options[0].interactionOptionData.interactionTimeOnTimeline);
    }

    /// <summary>The burger is gone for the rest of the game.</summary>
    public async Task Feed(SceneObject burger, SceneObject eater)
    {
        (burger.Active, eatingBurgerObj.Position, eatingBurgerObj.Active) = (false, eater.Position, true);
        await WaitForSecondAsync(EatingTime);
        eater.Get<Animator>()?.SetBool(SleepFlag, true);
        eatingBurgerObj.Active = false;
        foreach (var later in challengeInfoHolder.Skip(ChallengeId))
            later.optionInfoHolder.RemoveAll(option => option.interactionObject == burger);
        if (!isMultiTargetGame)
            return;
        eater.Get<Collider>()?.Destroy();
        Targetobjects.Remove(eater);
    }

    /// <summary>The count of burgers stays true only if a challenge that the child lets pass is served too.</summary>
    protected override async Task ShowAnswer()
    {
        var (burger, eater) = (OptionObject(0), Targetobjects[0]);
        await burger.ArcTo(eater.Position, 1, ServingTime);
        await Feed(burger, eater);
    }

    protected override void SetUpOption(OptionDataContainer option, int index)
    {
        base.SetUpOption(option, index);
        if (option.interactionOptionData.optionId is >= 0 and var id)
            option.interactionObject.Require<InteractionManager>().sequanceId = id;
    }

    private void CountBurger()
    {
        correctAnsGivenForCurrentChallenge++;
        challengeCompleted = HasAllCorrectAnswers;
        CountSuccess();
        if (challengeCompleted && QuestionId > 0)
            AddGameProgress(
                new ChallangeProgress { ChallangeID = QuestionId, ChallengeStatus = ChallengeRecorder.Status(true) }
            );
    }
}
