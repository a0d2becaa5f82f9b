/*
 * Runs an addition exercise in which three numbers are dragged into the boxes of a sum: two group
 * sizes and their total. OnOptionsShown resets the state for a challenge. A drop that fits is
 * handled by ScoreCorrectDrop, FillTarget, SettleOption and PlayFeedback, a wrong one by
 * RefuseDrop. Claim narrows the accepted boxes after each counted number. Each number's
 * AnswerGiven flag tells ShowAnswer what is still to be written. Challenges count from 1, so
 * arrays kept by challenge are read at ChallengeId - 1.
 */
namespace Tembra.Games.Challenge.Game613;

/// <summary>The animals of one challenge that can be tapped.</summary>
public sealed record CalculationBox_Game_613(SceneObject[] Animals);

/// <summary>One challenge's animals by the side on which they stand.</summary>
public sealed record AnimalsData(SceneObject[] LeftAnimals, SceneObject[] RightAnimals);

/// <summary>The child writes the sum of two groups of animals by dragging three numbers into its boxes.</summary>
public sealed class Override_Game_613_ChallangeController : ChallengeController
{
    /// <summary>
    /// One box for each of the two groups and one for their sum; OnOptionsShown makes this the
    /// number of correct drops that a challenge needs.
    /// </summary>
    private const int Boxes = 3;
    private const int LastChallenge = 5;
    private const float Dim = 0.3f;
    private const double QuickFade = 0.25;
    private const double SlowFade = 0.35;
    private const double HammerFade = 0.2;
    private const double RefusalTime = 0.3;
    private const double ReturnDelay = 0.1;
    private const double WritingTime = 0.6;
    private const double SolvedDelay = 0.7;
    private const double avatarFadeInFadeOutDuration = 0.35;

    /// <summary>The front view, and the side view.</summary>
    public required SceneObject[] Avatars;
    public required SpriteRenderer[] NumberSpriteRenderer;
    public required SpriteRenderer[] AnswerBoxSpriteRenderer;
    public required SpriteRenderer[] AnswerBoxNumberSpriteRenderer;

    // By challenge.
    public required SceneObject[] animalsP;
    public required CalculationBox_Game_613[] equationBox;
    public required AnimalsData[] AnimalData;

    /// <summary>The section that a tap on the hammer plays.</summary>
    public required double QaroJumpTime;
    public required ParticleEmitter endGameSparkle;
    public required SceneObject hammer;

    /// <summary>Among the last placed number's targets, the one that it filled.</summary>
    private int targetObjectIndex = -1;

    /// <summary>The ending has come, in which the keyboard reaches the host again.</summary>
    public bool StartQaroTouch { get; set; }

    private SceneObject[] Animals => equationBox[ChallengeId - 1].Animals;

    public override void QuestionFinished() => OpenChallenge(ChallengeId);

    protected override void OnChallengeEnding(int challenge) => animalsP[challenge - 1].Active = false;

    /// <summary>
    /// RefuseDrop sets promptOnce, and this can only clear it: the flag survives where
    /// PromptsAfterWrongAnswer holds too.
    /// </summary>
    protected override void OnMistakeExplained(int challenge) => promptOnce &= PromptsAfterWrongAnswer;

    public override void MoveObjToAPosition(Vector2 pos, SceneObject objToMove, bool setOppVariable) =>
        MoveObjToAPositionNew(pos, objToMove, setOppVariable);

    /// <summary>
    /// Makes the base move after 0.1 seconds. Calling the override instead would lead back here
    /// without end. The caller does not wait, so the object has not yet moved when this returns.
    /// </summary>
    public void MoveObjToAPositionNew(Vector2 pos, SceneObject objToMove, bool setOppVariable) =>
        Run(async () =>
        {
            await WaitForSecondAsync(ReturnDelay);
            base.MoveObjToAPosition(pos, objToMove, setOppVariable);
        });

    /// <summary>
    /// True rocks the left group and false the right one.
    /// </summary>
    public void WiggleAnimalsOnWrongAnswer(bool sideCheck)
    {
        var sides = AnimalData[ChallengeId - 1];
        foreach (var animal in sideCheck ? sides.LeftAnimals : sides.RightAnimals)
            Wiggles.Shake(animal, Wiggler.RockTime, cycles: 3);
    }

    public void WiggleAllAnimals()
    {
        WiggleAnimalsOnWrongAnswer(true);
        WiggleAnimalsOnWrongAnswer(false);
    }

    public void WiggleObject(SceneObject obj) => Wiggles.Shake(obj);

    public void StopWiggleCoroutine() =>
        Array.ForEach(Animals, animal => animal.Require<Game_613_AnimalInteraction>().ResetRotation());

    public void FadeInNumberAndAnswerBoxes() =>
        FadeEach([.. NumberSpriteRenderer, .. AnswerBoxSpriteRenderer], 1, QuickFade);

    /// <summary>
    /// The animals of the first challenge vanish at once, while later ones leave by their
    /// animators. Boxes stay at 0.3 until the last challenge, after which boxes and numbers fade
    /// out entirely.
    /// </summary>
    public void FadeOutNumberAndAnswerBoxes()
    {
        if (ChallengeId == 1)
            animalsP[0].Active = false;
        else
            TriggerAnimals("Fade_Out");
        FadeEach(AnswerBoxSpriteRenderer, ChallengeId == LastChallenge ? 0 : Dim, SlowFade);
        Run(AnswerBoxSpriteHandler);
        if (ChallengeId == LastChallenge)
            FadeEach(NumberSpriteRenderer, 0, SlowFade);
    }

    public void HandGestureRequiredbool(bool handGestureRequired) =>
        Owner.Require<CharacterAnimator>().IsHandGestureRequired = handGestureRequired;

    public void SwitchAvatar(bool activate) => (Avatars[0].Active, Avatars[1].Active) = (!activate, activate);

    public void FadeAvatarFront(bool fadeout) => Avatars[0].FadeTo(fadeout ? 0 : 1, avatarFadeInFadeOutDuration);

    public void FadeAvatarSide(bool fadeout) => Avatars[1].FadeTo(fadeout ? 0 : 1, avatarFadeInFadeOutDuration);

    public void PlaySparkle()
    {
        audioManagerInstance.PlaySfxAudios(true);
        Avatars[0].Require<AvatarController>().PlayAnimation(StageCharacter.Celebration);
        Fade(hammer, 0, HammerFade);
        endGameSparkle.Play();
    }

    public void QaroJumpTimeCall() => JumpToSpecificTime(QaroJumpTime);

    protected override void OnOptionsShown(int challenge)
    {
        animalsP[challenge - 1].Active = true;
        TriggerAnimals("Ideal");
        // At -1, no number has been placed in this challenge yet.
        targetObjectIndex = -1;
        foreach (var option in Options)
            PieceOf(option).AnswerGiven = false;
        Rules.totalCorrectOptionsInEachChallenge = Boxes;
    }

    /// <summary>A number that is put on its own box again counts for nothing.</summary>
    protected override void ScoreCorrectDrop(Answer answer)
    {
        var piece = PieceOf(answer.Option);
        if (piece.AnswerGiven)
            return;
        piece.AnswerGiven = true;
        // Must run for a counted drop, since it sets targetObjectIndex, which SettleOption reads
        // once the sum is complete.
        Claim(answer);
        CountCorrectAnswer(answer);
        if (HasAllCorrectAnswers)
            FadeRemainingOptions(answer);
        RecordAnswer(answer);
    }

    protected override void ReactToWrongAnswer() { }

    protected override void FillTarget(Answer answer)
    {
        // The box shows the picture of the dropped number. It is made opaque and active again
        // because AnswerBoxSpriteHandler fades these pictures to 0.
        var number = answer.Target!.spriteObject!;
        (number.Picture().Sprite, number.Picture().Alpha, number.Active) = (answer.Object.Picture().Sprite, 1, true);
    }

    protected override void SettleOption(Answer answer)
    {
        if (HasAllCorrectAnswers)
        {
            StopWiggleCoroutine();
            // Needs the index from Claim, as -1 would be outside the array.
            PlayRewardAt(answer.Option.targetObjData[targetObjectIndex].targetObject!.Position);
        }
        base.SettleOption(answer);
        PieceOf(answer.Option).Marker.Active = false;
    }

    protected override async Task PlayFeedback(Answer answer)
    {
        if (!HasAllCorrectAnswers)
        {
            PromptFinished();
            return;
        }
        FadeEach(NumberSpriteRenderer, Dim, QuickFade);
        var first = AnswerBoxNumberSpriteRenderer[0];
        // The groups may be written in either order, but the finished sum follows the animals.
        // With 2 on the left and 3 on the right, a 3 in the first box differs from the picture at
        // index 1, so the two numbers change places and 3 + 2 becomes 2 + 3. The left group needs
        // at least one animal, or the index would be -1.
        if (first.Sprite != NumberSpriteRenderer[AnimalData[ChallengeId - 1].LeftAnimals.Length - 1].Sprite)
            _ = Run(() => first.ChangePlaces(AnswerBoxNumberSpriteRenderer[1]));
        await WaitForSecondAsync(SolvedDelay);
        JumpToSpecificTime(Times.challengeSpecialAnimTime);
    }

    protected override async Task RefuseDrop(Answer answer)
    {
        PlayWrongSound(answer);
        WiggleObject(answer.Object);
        await WaitForSecondAsync(RefusalTime);
        // Input stays closed on the way home, because the prompt or the giving up below is still
        // to come.
        SendHome(answer.Object, reopenInput: false);
        await WaitForSecondAsync(WrongDropDelay);
        if (wrongAnsGivenCount < WrongAnswerLimit)
        {
            promptOnce = true;
            PlayFailedOptionPrompt();
            return;
        }
        await GiveUp(GiveUpRule.TimedOutQuietly);
    }

    protected override void OnLost(int challenge)
    {
        StopWiggleCoroutine();
        FadeEach(NumberSpriteRenderer, Dim, SlowFade);
    }

    /// <summary>Writes what is missing of the sum, which goes from left to right as the groups do.</summary>
    protected override async Task ShowAnswer()
    {
        var sides = AnimalData[ChallengeId - 1];
        int[] groups = [sides.LeftAnimals.Length, sides.RightAnimals.Length];
        // Collects the numbers not yet counted, in the order left, right, sum. Options must be
        // sorted from 1 upwards, as the number n is taken from index n - 1.
        var missing = new Queue<OptionDataContainer>(
            groups
                .Append(groups.Sum())
                .Select(number => Options[number - 1])
                .Where(option => !PieceOf(option).AnswerGiven)
        );
        // Fills the empty boxes from left to right. With groups of 2 and 3 and the 3 already in
        // the first box, the queue holds 2 and 5, which gives 3 + 2 = 5. There must be a missing
        // number for each empty box, as Dequeue throws on an empty queue.
        foreach (var box in AnswerBoxNumberSpriteRenderer.Where(box => !box.Owner.Active || box.Sprite is null))
        {
            (box.Sprite, box.Alpha, box.Owner.Active) = (missing.Dequeue().interactionObject.Picture().Sprite, 1, true);
            audioManagerInstance.PlayAudioClip(Sounds.Snap);
            await WaitForSecondAsync(WritingTime);
        }
    }

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        option.Require<Override_Game_613_InteractionManager>().Marker.Active = false;
        base.ArriveHome(option, reopenInput);
    }

    private static Override_Game_613_InteractionManager PieceOf(OptionDataContainer option) =>
        option.interactionObject.Require<Override_Game_613_InteractionManager>();

    /// <summary>From now on the number fits this box alone, and the box takes no other.</summary>
    private void Claim(Answer answer)
    {
        targetObjectIndex = Array.IndexOf(answer.Option.targetObjData, answer.Target);
        // The number's other boxes become wrong for it and count as occupied, so it cannot be
        // scored in a second place.
        foreach (
            var other in answer.Option.targetObjData.Where(target => target != answer.Target && target.isCorrectTarget)
        )
            (other.isCorrectTarget, other.isOccupied) = (false, true);
        // The other correct numbers lose this box. If 2 and 3 both fit the first two boxes and 3
        // takes the first, 2 is left with the second. An option without an entry for the box is
        // passed over.
        foreach (var option in Options.Where(option => option != answer.Option && option.IsCorrect))
            Array
                .Find(option.targetObjData, target => target.targetObject == answer.Target!.targetObject)
                ?.isCorrectTarget = false;
    }

    private void TriggerAnimals(string trigger) =>
        Array.ForEach(Animals, animal => animal.Figure().Require<Animator>().SetTrigger(trigger));

    private async Task AnswerBoxSpriteHandler()
    {
        FadeEach(AnswerBoxNumberSpriteRenderer, 0, SlowFade);
        await WaitForSecondAsync(SlowFade);
        // Cleared only after the fade, or the numbers would vanish at once. ShowAnswer takes a box
        // without a sprite as empty.
        Array.ForEach(AnswerBoxNumberSpriteRenderer, number => number.Sprite = null);
    }
}
