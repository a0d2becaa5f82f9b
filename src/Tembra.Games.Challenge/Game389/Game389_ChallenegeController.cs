/*
 * Judges faces made of two cards, keeping the card now in each slot in currentEye and
 * currentMouth. A release enters at CheckForDDCorrectAnswer, which fills a slot or sends the card
 * home, and starts Judge once both slots are taken. A wrong pair locks its right half and frees
 * the other slot, so that one more card completes a new pair. UpdateInteractionOptionData clears
 * this state for a challenge, and the homes must be recorded after it and before a card is moved.
 * The timeline calls the public methods for input, celebration and fading.
 */
namespace Tembra.Games.Challenge.Game389;

/// <summary>
/// The child gives a face a card with eyes and one with a mouth. A pair is judged as soon as it is complete, and the
/// right half of a wrong one is locked in. Lists are by challenge.
/// </summary>
public sealed class Game389_ChallenegeController : ChallengeController
{
    /// <summary>In this challenge cards grow on the face, and the face keeps their pictures.</summary>
    public const int OwnFaceChallenge = 5;
    public const float Grown = 1.5f;
    private const double JudgingDelay = 0.05;
    private const double ClearingTime = 0.5;

    public required SceneObject eyeLocation;
    public required SceneObject mouthLocation;
    public required SceneObject hosteAvatar;
    public required AnswerInfo[] answerInfos;
    public required RightOptions[] rightOptions;

    /// <summary>
    /// Null while the slot is empty. SendCardHome clears it, so code that needs the pair must read
    /// it before sending a card away.
    /// </summary>
    private SceneObject? currentEye;
    private SceneObject? currentMouth;
    /// <summary>
    /// Set after a wrong pair whose eyes were right. From then until the next reset, Fill turns
    /// other eyes away.
    /// </summary>
    private bool CorrectEyesComplete;
    private bool CorrectMouthComplete;
    /// <summary>
    /// Keeps the homes to one recording per challenge, as a later one could take a card on the face
    /// to be at home.
    /// </summary>
    private bool optionPositionSet;

    /// <summary>One right pair is enough, however many cards are right.</summary>
    public override bool HasAllCorrectAnswers => challengeCompleted;
    public override PlayRules PlayRules { get; } =
        PlayRules.ThreeTries with
        {
            JudgesEveryRelease = true,
            TimesOut = false,
        };

    /// <summary>
    /// ChallengeId counts from 1 and the arrays from 0.
    /// </summary>
    private RightOptions Cards => rightOptions[ChallengeId - 1];
    private bool HasRightEyes => answerInfos[ChallengeId - 1].eyeAnswerObj.Contains(currentEye);
    private bool HasRightMouth => answerInfos[ChallengeId - 1].mouthAnswerObj.Contains(currentMouth);

    /// <summary>
    /// Homes are recorded before input opens, while no card has been dragged yet.
    /// </summary>
    public void acceptInteraction()
    {
        RecordHomes();
        AcceptOptionInput();
    }

    public void FadeCorrectAns() => FadeOptions(option => option.IsCorrect, 0.2, 0);

    /// <summary>A round that is given up ends with the right eyes and mouth on the face.</summary>
    public void MakeRightFace()
    {
        // Where several cards are right, as in the last challenge, the first of each kind is used.
        // They are moved before they are shown.
        var answer = answerInfos[ChallengeId - 1];
        (answer.eyeAnswerObj[0].Position, answer.mouthAnswerObj[0].Position) = (
            eyeLocation.Position,
            mouthLocation.Position
        );
        ShowRightOptions();
    }

    public void SetCelibrationAnimation()
    {
        PlayAvatarAnimation(StageCharacter.Celebration);
        hosteAvatar.Get<HostController>()?.PlayAnimation("ZU_Celebration_1");
    }

    public void SetVariablesForPrompt()
    {
        AcceptOptionInput();
    }

    protected override void OnQuestionAsked(int challenge) => RecordHomes();

    /// <summary>
    /// Each card returns to the middle of its holder and both slots become empty and unlocked.
    /// Clearing optionPositionSet lets the next question record new homes.
    /// </summary>
    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        foreach (var option in Options)
            option.interactionObject.LocalPosition = Vector2.Zero;
        FadeInAllOptionSprites();
        optionPositionSet = CorrectEyesComplete = CorrectMouthComplete = false;
        currentEye = currentMouth = null;
    }

    /// <summary>
    /// Takes one released card. Off its target it goes home and input reopens; on it, the card
    /// fills the slot of its kind, and one that is not among the eyes counts as a mouth.
    /// </summary>
    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        if (Options[sequenceId].IndexOfTarget(collidingObj) < 0)
        {
            SendCardHome(optionObj, reopenInput: true);
            return;
        }

        if (Cards.eyeObjects.Contains(optionObj))
            Fill(ref currentEye, optionObj, eyeLocation, CorrectEyesComplete);
        else
            Fill(ref currentMouth, optionObj, mouthLocation, CorrectMouthComplete);

        // The answer carries the card dropped last, but it is right only if both halves are. Right
        // eyes dropped onto a face with a wrong mouth therefore make a wrong answer under the
        // eyes' index.
        if (currentEye is null || currentMouth is null)
            WaitForAnswer();
        else
            Run(() => Judge(TapAnswer(sequenceId, HasRightEyes && HasRightMouth)));
    }

    /// <summary>A card flies to its own home, which need not be where it was picked up.</summary>
    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        // A card may still be flying when the challenge is completed, and its landing must not
        // reopen input then.
        effectManagerInstance.ResetLayerOfOption(option);
        if (reopenInput && !challengeCompleted)
            AcceptOptionInput();
    }

    private void RecordHomes()
    {
        if (optionPositionSet)
            return;

        // Stored by option index, the number by which SendCardHome looks a home up.
        foreach (var (index, option) in Options.Index())
            Cards.objectPosition[index] = option.interactionObject.Position;
        optionPositionSet = true;
    }

    private void Fill(ref SceneObject? slot, SceneObject card, SceneObject location, bool isLocked)
    {
        // The locked card stays in its slot. The other slot is empty at this point, so the caller
        // goes on waiting for a card there.
        if (isLocked)
        {
            SendCardHome(card, reopenInput: false);
            return;
        }

        // The slot is a reference to the field that SendCardHome clears, so the old card has to
        // leave before the new one is assigned. A card dropped again on its own slot is not sent
        // away.
        if (slot is not null && slot != card)
            SendCardHome(slot, reopenInput: false);
        (slot, card.Position) = (card, location.Position);
        card.Scale = new Vector2(ChallengeId == OwnFaceChallenge ? Grown : 1);
        effectManagerInstance.ResetLayerOfOption(card);
        audioManagerInstance.PlayAudioClip(Sounds.Snap);
    }

    private void SendCardHome(SceneObject card, bool reopenInput)
    {
        currentEye = currentEye == card ? null : currentEye;
        currentMouth = currentMouth == card ? null : currentMouth;
        card.Scale = Vector2.One;
        MoveObjToAPosition(Cards.objectPosition[card.Require<InteractionManager>().sequanceId], card, reopenInput);
    }

    private async Task Judge(Answer answer)
    {
        GameLog.Write(answer.IsCorrect ? "Correct" : "Wrong");
        timeLineControllerInstance.Pause();
        audioManagerInstance.PlaySfxAudios(answer.IsCorrect);
        await WaitForSecondAsync(JudgingDelay);
        if (answer.IsCorrect)
        {
            CorrectAnsData(answer);
            JumpToSpecificTime(answer.Data.interactionTimeOnTimeline);
            // The slots take over the pictures, so the face remains when FadeCorrectAns fades the
            // cards.
            if (ChallengeId == OwnFaceChallenge)
                (eyeLocation.Picture().Sprite, mouthLocation.Picture().Sprite) = (
                    currentEye!.Picture().Sprite,
                    currentMouth!.Picture().Sprite
                );
            return;
        }

        JumpToSpecificTime(answer.Data.overrideQuestionTimeOnTimeline);
        // Runs at once up to its first real wait, so the fade of a final wrong pair reads both
        // cards before they are sent home below. The rest is awaited at the end.
        var scoring = WrongAnsData(answer);
        (CorrectEyesComplete, CorrectMouthComplete) = (HasRightEyes, HasRightMouth);
        // Both verdicts were stored before either card moves, because sending one home empties its
        // slot and would change the result.
        LockOrSendHome(currentEye!, CorrectEyesComplete);
        LockOrSendHome(currentMouth!, CorrectMouthComplete);
        await scoring;
    }

    private void LockOrSendHome(SceneObject card, bool isRight)
    {
        // Without its collider the card can't be picked up again, and its slot stays filled for
        // the next pair.
        if (isRight)
            card.Require<Collider>().Enabled = false;
        else
            SendCardHome(card, reopenInput: false);
    }

    private void CorrectAnsData(Answer answer)
    {
        Celebrate();
        challengeCompleted = true;
        CountSuccess();
        RecordAnswer(answer);
    }

    private async Task WrongAnsData(Answer answer)
    {
        ReactToWrongAnswer();
        CountWrongAnswer();
        FadeWrongAnswer(answer);
        RecordAnswer(answer);
        if (!GivesUp)
            return;
        FadeEach([currentEye!, currentMouth!], 0, ClearingTime);
        // The answer has been recorded above, so giving up is told to add no record.
        await GiveUp(GiveUpRule.TimedOut with { Record = GiveUpRecord.None });
    }

    /// <summary>All cards of a challenge, and their homes by option index.</summary>
    public sealed record RightOptions(SceneObject[] eyeObjects, SceneObject[] mouthObjects, Vector2[] objectPosition);

    /// <summary>The cards of a challenge that are right.</summary>
    public sealed record AnswerInfo(SceneObject[] eyeAnswerObj, SceneObject[] mouthAnswerObj);
}

/// <summary>The script of a card.</summary>
public sealed class Game389_InteractionManager : InteractionManager;
