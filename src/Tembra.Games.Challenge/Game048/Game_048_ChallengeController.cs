namespace Tembra.Games.Challenge.Game048;

/// <summary>
/// The child searches under leaves. Whatever is found glows and then flies into its socket; nothing can be wrong.
/// </summary>
public sealed class Game_048_ChallengeController : ChallengeController
{
    private const int None = -1;
    private const double WhooshDelay = 0.2;
    private const double GlowDelay = 0.3;
    private const float Arrived = 0.1f;
    private const float ClosingRate = 2;

    /// <param name="spriteToActivate">Shown once the object has settled; it is also where the object flies to.</param>
    public readonly record struct ToggleOpp(SceneObject spriteToActivate, SceneObject spriteToDeactivate);

    public sealed record ToggleGameObject(IReadOnlyList<ToggleOpp> gameObjectToToggle);

    public readonly record struct SpriteOpp(SpriteRenderer glowSpriteObj);

    public sealed record SpriteObjects(IReadOnlyList<SpriteOpp> spriteRendererObj);

    /// <param name="subOppCompleted">By object: it has been found.</param>
    /// <param name="SubOppSuccessTimeValue">The sections that follow the first find, the second, and so on.</param>
    public sealed record SubOpportunity(bool[] subOppCompleted, double[] SubOppSuccessTimeValue);

    // By challenge.
    public List<ToggleGameObject> OppWiseToggleObjList = [];
    public List<SpriteObjects> oppWiseSpriteObjects = [];
    public List<SubOpportunity> subOpportunity = [];

    /// <summary>
    /// Explains the sockets, as the first challenge completes itself, and once they are full what is in them.
    /// </summary>
    public required double panelIntroTime;
    public required double gameEndTime;
    public required SceneObject tutorialHandForEndGame;
    public required AudioClip objFindingSFX;
    public required AudioClip ObjSocketFitSFX;
    public required AudioClip whooshSound;

    /// <summary>The object that is being found or moved.</summary>
    private int interactedObjSeqID = None;

    public static event Action? OnEndGameStarted;

    private SubOpportunity Search => subOpportunity[ChallengeId - 1];
    private ToggleOpp Socket => OppWiseToggleObjList[ChallengeId - 1].gameObjectToToggle[interactedObjSeqID];
    private SceneObject Glow =>
        oppWiseSpriteObjects[ChallengeId - 1].spriteRendererObj[interactedObjSeqID].glowSpriteObj.Owner;

    protected override void OnChallengeStarting(int challenge) => interactedObjSeqID = None;

    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        audioManagerInstance.altCharacterAudioSource?.Stop();
        audioManagerInstance.PlayAudioClip(objFindingSFX);
        RecordAnswer(TapAnswer(itemSeqId, isCorrect: true));
        SetVariablesBeforeAnswerCheck();
        Find(itemSeqId);
        Glow.Active = Options[itemSeqId].tappedOnce = true;
        JumpToSpecificTime(Search.SubOppSuccessTimeValue[correctAnsGivenForCurrentChallenge - 1]);
    }

    /// <summary>Ends the section that follows a find.</summary>
    public void StartObjectMoveAnimation()
    {
        PauseTimeline();
        StartRoutine(async () =>
        {
            await MoveObjectTowardsTargetAndScaleDown();
            GoOn();
        });
    }

    public void ToggleActivationOnSuccessfulDrag() =>
        (Socket.spriteToActivate.Active, Socket.spriteToDeactivate.Active) = (true, false);

    public override void StartEndGameAnimation()
    {
        base.StartEndGameAnimation();
        OnEndGameStarted?.Invoke();
        tutorialHandForEndGame.Active = true;
        AcceptOptionInput();
    }

    public void EndGameFinished() => JumpToSpecificTime(gameEndTime);

    /// <summary>Each thing that has not been found goes to its socket, where it stays.</summary>
    protected override async Task ShowAnswer()
    {
        if (ChallengeId == 1)
            JumpToSpecificTime(panelIntroTime);
        for (int next; (next = Array.IndexOf(Search.subOppCompleted, false)) != None; )
        {
            effectManagerInstance.SetLayerOfOption(OptionObject(next));
            Find(next);
            await MoveObjectTowardsTargetAndScaleDown();
        }
        if (ChallengeId > 1)
            return;
        // The section about the panel goes on to what is in it.
        PlayOn();
        await Wait.Until(() => timeLineControllerInstance.isTimelinePaused);
    }

    private void Find(int index)
    {
        interactedObjSeqID = index;
        correctAnsGivenForCurrentChallenge++;
        Search.subOppCompleted[index] = true;
    }

    private async Task MoveObjectTowardsTargetAndScaleDown()
    {
        var (thing, target) = (OptionObject(interactedObjSeqID), Socket.spriteToActivate);
        await Delay(WhooshDelay);
        audioManagerInstance.PlayAudioClip(whooshSound);
        await Delay(GlowDelay);
        Glow.Active = false;
        while (Vector2.Distance(thing.Position, target.Position) > Arrived)
        {
            float part = Math.Min(1, ClosingRate * Clock.Delta);
            (thing.Position, thing.Scale) = (
                Vector2.Lerp(thing.Position, target.Position, part),
                Vector2.Lerp(thing.Scale, target.WorldScale, part)
            );
            await Wait.NextFrame;
        }
        (thing.Position, thing.Scale, thing.Require<Collider>().Enabled) = (target.Position, target.Scale, false);
        ToggleActivationOnSuccessfulDrag();
        audioManagerInstance.PlayAudioClip(ObjSocketFitSFX);
    }

    private void GoOn()
    {
        challengeCompleted |= HasAllCorrectAnswers;
        if (challengeCompleted)
        {
            CountSuccess();
            JumpToSpecificTime(Options[interactedObjSeqID].interactionOptionData.interactionTimeOnTimeline);
        }
        else
            AcceptOptionInput();
    }
}
