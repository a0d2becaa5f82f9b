namespace Tembra.Games.Challenge.Game069;

/// <summary>Two right placements earn the game's point and light the green button, which ends the game.</summary>
public sealed class Game_069_ChallengeController : ChallengeController
{
    public const int PlacementsNeeded = 2;

    private const double HoldTime = 0.55;

    /// <summary>By option.</summary>
    public required IReadOnlyList<SceneObject> objectToOnOff;

    public required SubmitButton GreenButton;
    public required ParticleEmitter particleObject;
    public required double greenButtonPrompt;

    /// <summary>By option: when the host tells where it belongs.</summary>
    public required IReadOnlyList<double> wishes;

    /// <summary>By option: when the child has heard where it belongs.</summary>
    private readonly Dictionary<int, double> told = [];

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    protected override SceneObject? ForgottenButton => GreenButton.IsLit ? GreenButton.Owner : null;

    /// <summary>The child holds this one, and cannot know its place unless she has been told.</summary>
    public void AskFor(int option)
    {
        if (Tell(option) && !timeLineControllerInstance.isTimelinePaused)
            JumpToSpecificTime(wishes[option]);
    }

    /// <summary>The host begins to say where it belongs. Returns whether that is the first time.</summary>
    public bool Tell(int option) =>
        told.TryAdd(option, Clock.Time + (Options[option].interactionOptionData.OptionPickUpAdioClip?.Length ?? 0));

    public override void CorrectAnsReactionAfterDrag(SceneObject optionObj, int objID) =>
        Run(async () =>
        {
            // Asked before the waits, during which a quick child can place the next one.
            var earnsPoint = correctAnsGivenForCurrentChallenge == PlacementsNeeded;
            var (option, placed) = (Options[objID], objectToOnOff[objID]);
            effectManagerInstance.ResetLayerOfOption(optionObj);
            placed.Active = true;
            (optionObj.Active, option.tappedOnce) = (false, true);
            audioManagerInstance.PlaySfxAudios(true);
            JumpToSpecificTime(option.targetObjData[0].targetObjIntTime);
            particleObject.PlayAt(placed.Position);

            AcceptOptionInput();
            await HoldTimeline(HoldTime);
            if (!earnsPoint)
                return;
            uniGameControllerInstance.successfullCompleteChallenges++;
            GreenButton.IsLit = true;
        });

    public override void CorrectAnswerFinished()
    {
        base.CorrectAnswerFinished();
        if (correctAnsGivenForCurrentChallenge == PlacementsNeeded)
            JumpToSpecificTime(greenButtonPrompt);
    }

    public void OnGreenButtonClick()
    {
        GameController.CallOnEndAnimStartDelegate();
        GreenButton.Owner.Active = false;

        // An option dropped during the ending would take the timeline away from it.
        SetVariablesForSkipTime();
        ManageOptionColliderActivation(false);
        StaticGameValues.StampTouch();
    }

    /// <summary>Who has done it all, and only forgets the button, is right.</summary>
    protected override void TimeOut()
    {
        if (GreenButton.IsLit)
            OnGreenButtonClick();
        else
            base.TimeOut();
    }

    /// <summary>She cannot have put it in the wrong place before she has heard which is the right one.</summary>
    protected override Answer DropAnswer(int index, SceneObject? zone)
    {
        var answer = base.DropAnswer(index, zone);
        var isTold = told.TryGetValue(index, out var time) && Clock.Time > time;
        return answer.IsCorrect || isTold ? answer : answer with { Target = null };
    }

    /// <summary>The host has been asking for this animal since the child picked it up.</summary>
    protected override void OnAnswer(Answer answer) => audioManagerInstance.altCharacterAudioSource?.Stop();

    /// <summary>Whoever has moved in stays.</summary>
    protected override void OnChallengeEnding(int challenge)
    {
        foreach (var animal in objectToOnOff.Take(PlacementsNeeded))
            animal.Active = true;
    }

    /// <summary>The point comes with the second placement, mistakes or not.</summary>
    protected override void CountSuccess() { }
}
