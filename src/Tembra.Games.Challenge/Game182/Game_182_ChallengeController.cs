/*
 * Runs a drag game in which pieces fill a row of slots and the row is judged as a whole. A release
 * reaches CheckForDDCorrectAnswer, which puts the piece into a slot or sends it home, and spins
 * the button in once the row is full. OnCheckButtonClick then compares the row with
 * correctTargetID, and either celebrates or sends every piece home. The pieces themselves hold
 * which slot is taken, in isPlacedonATarget and occupiedTargetID, and the checks are worked out
 * from that each time. Home positions must be recorded through setIntialPosOfOptions before a
 * piece can fly back.
 */
namespace Tembra.Games.Challenge.Game182;

/// <summary>One challenge's pieces, the slot of each, and the slots.</summary>
public sealed record ObjInfoHolderGame182(
    SceneObject[] optionObjets,
    int[] correctTargetID,
    SceneObject[] targetObjects
);

/// <summary>The child fills a row of slots, and a check button spins in. A wrong row sends every piece home.</summary>
public sealed class Game_182_ChallengeController : ChallengeController
{
    public const float ButtonScale = 0.35f;
    private const double Beat = 0.5;
    private const double SpawnInterval = 0.2;
    private const double SlideTime = 0.4;
    private const float SpawnSpread = 2.5f;

    // By challenge.
    public required double[] incorrectTime;
    public required double[] correctTime;
    public required SceneObject[] oppParent;
    public required ObjInfoHolderGame182[] oppInfoHolder;

    public required SwitchedButton greeenButton;
    public required SceneObject tazalo;
    public required SceneObject poofAnim;
    public required SpriteRenderer greenBoardLineRenderer;
    public required AudioClip objPickupSound;
    public required AudioClip ObjDropSound;
    public required AudioClip objSpawnClip;
    public required AudioClip dingSound;

    /// <summary>Tells the pieces on the stage that where they lie is their home.</summary>
    public Action? setIntialPosOfOptions;

    /// <summary>
    /// Homes are recorded at the first question of a challenge only. UpdateInteractionOptionData
    /// clears this for the next one.
    /// </summary>
    private bool hasInitialPosSetForCurOpp;

    /// <summary>The button has come in and has not been sent away, though it may still be spinning.</summary>
    private bool isButtonIn;

    /// <summary>
    /// Kept so that a new spin can stop the one before it, as both write the button's scale and
    /// rotation.
    /// </summary>
    private Routine? spin;

    /// <summary>
    /// Follows the flag that a right row sets in OnCheckButtonClick, so a full row alone does not
    /// complete the challenge.
    /// </summary>
    public override bool HasAllCorrectAnswers => challengeCompleted;
    public override PlayRules PlayRules { get; } = PlayRules.ThreeTries with { JudgesEveryRelease = true };
    public ObjInfoHolderGame182 Board => oppInfoHolder[minusCID];
    /// <summary>
    /// Looked up afresh on each use, in the order of optionObjets.
    /// </summary>
    public IEnumerable<Game_182_InteractionManager> Pieces =>
        Board.optionObjets.Select(piece => piece.Require<Game_182_InteractionManager>());

    /// <summary>
    /// Challenges count from 1 and the arrays from 0, so challenge 1 reads index 0.
    /// </summary>
    private int minusCID => ChallengeId - 1;

    // By slot.
    private IEnumerable<bool> occupiedPlaces => Board.targetObjects.Select((_, slot) => OccupantOf(slot) is not null);
    /// <summary>
    /// correctTargetID is indexed by piece and gives its slot. With {2, 0, 1}, the row is right
    /// when slot 0 holds piece 1, slot 1 holds piece 2 and slot 2 holds piece 0. An empty slot
    /// counts as wrong.
    /// </summary>
    private IEnumerable<bool> correctlyOccupiedPlaces =>
        Board.targetObjects.Select(
            (_, slot) => OccupantOf(slot) is { } piece && Board.correctTargetID[piece.sequanceId] == slot
        );

    public bool CheckAllObjDraggedCount() => !occupiedPlaces.Contains(false);

    public bool CheckCorrectlyOccupiedPlaces() => !correctlyOccupiedPlaces.Contains(false);

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        hasInitialPosSetForCurOpp = false;
    }

    public override void StartChallenge() =>
        Run(async () =>
        {
            // For the first challenge the index is -1, which yields null, so there is nothing to
            // hide.
            oppParent.ElementAtOrDefault(minusCID - 1)?.Active = false;
            // Zip stops at the shorter list, so this counts on as many slots as pieces.
            foreach (var (piece, slot) in Pieces.Zip(Board.targetObjects))
            {
                piece.Picture.Alpha = slot.Picture().Alpha = 0;
                // Puffs are made under the picture's object, so any still there are cleared before
                // the piece appears.
                piece.Picture.Owner.DestroyChildren();
            }
            await WaitForSecondAsync(0.05);
            JumpToSpecificTime(Times.challangeStartTime);
            oppParent[minusCID].Active = true;
            // The timeline is held until the last piece has come in, 0.2 seconds for each, so
            // three pieces hold it for 0.6.
            timeLineControllerInstance.Pause();
            Fade(greenBoardLineRenderer, 1, 0.75);
            FadeEach(Board.targetObjects, 1, Beat);
            foreach (var piece in Pieces)
            {
                audioManagerInstance.PlayAudioClip(objSpawnClip);
                Fade(piece.Picture, 1, 0.3);
                // Not awaited, because two puffs can take up to 0.6 seconds and would hold up the
                // next piece.
                _ = Run(() => InstentiatePoof(piece.Picture.Owner, 2, SpawnSpread, SpawnSpread));
                await WaitForSecondAsync(SpawnInterval);
            }
            timeLineControllerInstance.Play();
        });

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        var (piece, slot) = (
            optionObj.Require<Game_182_InteractionManager>(),
            Array.IndexOf(Board.targetObjects, collidingObj)
        );
        // A release outside the slots has a null zone, for which IndexOf gives -1, and the piece
        // goes home.
        if (slot < 0)
        {
            TakeOut(piece);
            return;
        }
        audioManagerInstance.PlayAudioClip(ObjDropSound);
        // The occupant must be looked up before Place, or the new piece would be found in its
        // stead. When one is thrown out, input comes back as it lands, so it is accepted here only
        // for an empty slot.
        if (OccupantOf(slot) is { } occupant)
            TakeOut(occupant);
        else
            AcceptOptionInput();

        optionObj.Position = collidingObj!.Position;
        piece.Place(slot);
        effectManagerInstance.ResetLayerOfOption(optionObj);
        var size = piece.Picture.LocalBounds.Size * piece.Picture.Owner.WorldScale;
        InstentiatePoofAfterAnswer(piece.Picture.Owner, 4, size.X, size.Y);
        // A piece lifted from a full row and put back finds the button still in, and no second
        // spin is started.
        if (!CheckAllObjDraggedCount() || isButtonIn)
            return;
        isButtonIn = greeenButton.interactable = greeenButton.Owner.Active = true;
        SpinButton(ButtonScale, shouldButtonDeactivate: false, rotationDirection: 1);
        PlayMessagePrompt();
    }

    public void OnCheckButtonClick() =>
        Run(async () =>
        {
            // Lifting a piece does not send the button away, so the row may have a gap by the time
            // of the click.
            if (!StaticGameValues.CanClickGameOptions || !CheckAllObjDraggedCount())
                return;
            SetVariablesBeforeAnswerCheck();
            SendButtonAway();
            // Judged before the pieces are sent home, since that clears their slots and would make
            // any row wrong.
            var answer = TapAnswer(0, CheckCorrectlyOccupiedPlaces());
            audioManagerInstance.PlaySfxAudios(answer.IsCorrect);
            RecordAnswer(answer);
            if (answer.IsCorrect)
            {
                JumpToSpecificTime(correctTime[minusCID]);
                tazalo.Require<HostController>().PlayAnimation(StageCharacter.Celebration);
                PlayAvatarAnimation(StageCharacter.Celebration);
                challengeCompleted = true;
                CountSuccess();
                return;
            }
            CountWrongAnswer();
            // Landing does not give input back here, because the wrong-answer section or the shown
            // answer comes next.
            foreach (var piece in Pieces)
                MoveObjToAPositionForThisGame(piece, setOppVariable: false);
            if (GivesUp)
                await OnThirdMistake();
            else
                JumpToSpecificTime(incorrectTime[minusCID]);
        });

    public override void SkipAnimFinished()
    {
        SendButtonAway();
        base.SkipAnimFinished();
    }

    protected override void OnQuestionClearing(int challenge) => FadeOutOppObjects(0);

    protected override void OnQuestionAsked(int challenge)
    {
        // When the question is asked again, pieces may already lie in slots, and recording then
        // would make a slot their home.
        if (!hasInitialPosSetForCurOpp)
            setIntialPosOfOptions?.Invoke();
        hasInitialPosSetForCurOpp = true;
        // A full row is still waiting for its check, so the prompt that came with the button is
        // given again.
        if (isButtonIn)
            PlayMessagePrompt();
    }

    /// <summary>The pieces have gone home, and now fill the row from the left.</summary>
    protected override async Task ShowAnswer()
    {
        // A piece still in flight would be pulled by two movements at once.
        await Wait.Until(() => Pieces.All(piece => !piece.Owner.Require<TransformAnimation>().startAnim));
        // With correctTargetID {2, 0, 1}, the order is piece 1, piece 2, piece 0. Only positions
        // change: Place is not called, so the slots still count as empty.
        foreach (var piece in Pieces.OrderBy(piece => Board.correctTargetID[piece.sequanceId]))
        {
            await piece.Owner.MoveTo(Board.targetObjects[Board.correctTargetID[piece.sequanceId]].Position, SlideTime);
            audioManagerInstance.PlayAudioClip(ObjDropSound);
        }
    }

    protected override void ClearOptions() => Fade(greenBoardLineRenderer, 0, Beat);

    /// <summary>
    /// Gives null for an empty slot. Should two pieces claim one slot, the later in the list
    /// counts.
    /// </summary>
    private Game_182_InteractionManager? OccupantOf(int slot) =>
        Pieces.LastOrDefault(piece => piece.isPlacedonATarget && piece.occupiedTargetID == slot);

    private void FadeOutOppObjects(float fadeValue) =>
        FadeEach(Pieces.Select(piece => piece.Picture.Owner).Concat(Board.targetObjects), fadeValue, Beat);

    private void TakeOut(Game_182_InteractionManager piece)
    {
        SendButtonAway();
        MoveObjToAPositionForThisGame(piece, setOppVariable: true);
    }

    /// <summary>
    /// The slot is given up before the flight starts, so the checks see it as empty while the piece
    /// is still in the air. With setOppVariable, input is accepted again only on landing.
    /// </summary>
    private void MoveObjToAPositionForThisGame(Game_182_InteractionManager piece, bool setOppVariable)
    {
        (piece.occupiedTargetID, piece.isPlacedonATarget) = (Game_182_InteractionManager.NoSlot, false);
        TransformAnimation.Fly(
            piece.Owner,
            piece.initialPos,
            withScaling: false,
            home =>
            {
                effectManagerInstance.ResetLayerOfOption(home);
                if (setOppVariable)
                    AcceptOptionInput();
            }
        );
    }

    private void SendButtonAway()
    {
        // Callers need not know whether the button is in. Without this, each stray release would
        // ding and spin a button that is already gone.
        if (!isButtonIn)
            return;
        isButtonIn = greeenButton.interactable = false;
        PauseTimeline();
        SpinButton(0, shouldButtonDeactivate: true, rotationDirection: -1);
    }

    private void SpinButton(float finalScale, bool shouldButtonDeactivate, int rotationDirection)
    {
        spin?.Stop();
        spin = StartRoutine(() => ScaleAndRotateGreenButton(finalScale, shouldButtonDeactivate, rotationDirection));
    }

    /// <summary>
    /// Starts from the present scale and angle, so a spin that cuts off another goes on without a
    /// jump. A full turn looks the same as none, so the angle is set back to 0 at the end for the
    /// next spin. The button is switched off only after it has shrunk, so it stays visible on its
    /// way out.
    /// </summary>
    private async Task ScaleAndRotateGreenButton(float finalScale, bool shouldButtonDeactivate, int rotationDirection)
    {
        var button = greeenButton.Owner;
        var (scale, angle) = (button.Scale, button.Rotation);
        audioManagerInstance.PlayAudioClip(dingSound);
        await VisualEffetManager.Blend(
            button,
            Beat,
            part =>
                (button.Scale, button.Rotation) = (
                    Vector2.Lerp(scale, new Vector2(finalScale), part),
                    float.Lerp(angle, rotationDirection * 360, part)
                )
        );
        (button.Rotation, button.Active) = (0, !shouldButtonDeactivate);
    }

    private async Task InstentiatePoof(SceneObject around, int count, float maxXDistance, float maxYDistance)
    {
        for (var puff = 0; puff < count; puff++)
        {
            Puff(
                around,
                new Vector2(Chance.Range(-maxXDistance, maxXDistance), Chance.Range(-maxYDistance, maxYDistance))
            );
            await Delay(Chance.Range(0, 0.3f));
        }
    }

    /// <summary>
    /// Walks round the corners by flipping one sign at a time. From (-x, -y) the puffs go to (-x,
    /// y), (x, y) and (x, -y), so a count of 4 marks each corner once.
    /// </summary>
    private void InstentiatePoofAfterAnswer(SceneObject around, int count, float maxXDistance, float maxYDistance)
    {
        var corner = -new Vector2(maxXDistance, maxYDistance);
        for (var puff = 0; puff < count; puff++)
        {
            Puff(around, corner);
            corner *= puff % 2 == 0 ? new Vector2(1, -1) : new Vector2(-1, 1);
        }
    }

    /// <summary>
    /// The offset is doubled in the space of the object around it, so a spread of 2.5 reaches up to
    /// 5 units either way. Each puff removes itself after half a second.
    /// </summary>
    private void Puff(SceneObject around, Vector2 offset)
    {
        var puff = poofAnim.Clone(around);
        (puff.LocalPosition, puff.Scale, puff.Active) = (2 * offset, new Vector2(Chance.Range(0.5f, 1)), true);
        DestryAnObj(puff);
    }

    private void DestryAnObj(SceneObject thing) => After(Beat, thing.Destroy);
}
