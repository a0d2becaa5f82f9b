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

    protected override bool LiesRightly => GreenButton.IsLit;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
            FliesToTarget = false,
        };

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
