/*
 * Runs the rounds of a stacking game on two counters: currentTowerStoneId, the height of the
 * tower, and currentPileStoneId, the pile rock whose turn it is. A drag starts with a Lift method
 * and ends with a Drop method, which sends the rock flying; the counters change only when it
 * lands, and ShowRocks then redraws pile and tower from them. Handing in locks the rocks and jumps
 * to the feedback. After that the tower may be opened for bursting, and BurstRockTower jumps to
 * the scene in which it falls.
 */
namespace Tembra.Games.Sets.Towers;

/// <summary>
/// The child stacks rocks into a tower, hands it in with the green button, and may then knock it down.
/// </summary>
public abstract class RockTowerController(RockYard yard) : HandInController
{
    private const double LightingTime = 0.15;

    /// <summary>They take turns on top of the pile.</summary>
    public readonly SceneObject[] pileStones = yard.PileStones;

    /// <summary>The tower's rocks from the ground up.</summary>
    public readonly SceneObject[] towerStone = yard.Slots;
    public readonly SceneObject rockTower = yard.Tower;
    /// <summary>
    /// The handle that the child really drags. ShowRocks lays it over the top rock with the same
    /// picture, while the rocks in towerStone only show or hide.
    /// </summary>
    public readonly SceneObject rockTowerDragObject = yard.Handle;
    public readonly SceneObject rockTowerHighlight = yard.Highlight;
    public readonly SceneObject rockPile = yard.Pile;
    public int maxRocksInTower = RockYard.MostRocks;
    public AudioClip stoneTowerDrop = Sounds.Knock;
    public AudioClip stoneOnPileDrop = Sounds.Thud;
    /// <summary>
    /// True only between AllowTowerinteractionForBurst and the burst or the next challenge. Taps,
    /// pushes and the wait for the child all depend on it.
    /// </summary>
    public bool allowToBurstRockTower;

    /// <summary>By round, the section that asks once more for a tap on the finished tower.</summary>
    public readonly Dictionary<int, double> burstPromptTime = [];

    /// <summary>How many rocks the tower has.</summary>
    public int currentTowerStoneId;

    protected readonly SceneObject button = yard.Button;
    /// <summary>
    /// May stand one outside the pile after a landing, until SetRockPileInteractionObject wraps it.
    /// </summary>
    protected int currentPileStoneId;
    protected bool isRockPileInteractable;
    protected bool isRockTowerInteractable;

    private readonly SceneObject rockTowerShadow = yard.Shadow;
    private readonly SceneObject[] referenceObjects = yard.References;

    /// <summary>Pressed, and ready.</summary>
    private readonly Sprite[] greenButton = LooksOf(yard.Button.Picture().Sprite!);
    private bool isHostTouchAllowed;

    /// <summary>A rock is in the child's hand or in the air, so that the tower's height is not settled.</summary>
    public bool IsRockMoving { get; set; }
    /// <summary>
    /// Keeps currentTowerStoneId a valid free slot for ManageTowerRocks, and a second rock from
    /// starting before the first is counted.
    /// </summary>
    public bool CanAddRock => isRockPileInteractable && !IsRockMoving && currentTowerStoneId < maxRocksInTower;
    public bool CanTakeRock => isRockTowerInteractable && !IsRockMoving && currentTowerStoneId > 0;

    protected static readonly PlayRules RockTowerRules = PlayRules.Plain with
    {
        WrongAnswers = WrongAnswerRule.FailsUncounted,
        CelebrationTrigger = "S_Celebration",
    };

    public override PlayRules PlayRules => RockTowerRules;
    protected override double UnsolvedTime => Times.challangeFailedPromptTime;

    /// <summary>A tower that nobody knocks down falls by itself.</summary>
    protected override bool HasActivity => allowToBurstRockTower;
    protected override Action? GoOnWithoutChild => BurstRockTower;
    /// <summary>
    /// While the tower waits to fall, burstPromptTime must have an entry for this challenge, or the
    /// lookup throws. RockYard.HandsInAndTopples enters it.
    /// </summary>
    protected override double PromptTime => HasActivity ? burstPromptTime[ChallengeId] : base.PromptTime;

    protected bool IsFirstChallenge => ChallengeId == 1;
    /// <summary>
    /// Needs at least one rock: a tower of 3 gives slot 2, but an empty one would ask for index -1.
    /// </summary>
    protected SceneObject TopRock => towerStone[currentTowerStoneId - 1];

    public override void UpdateChallengeData()
    {
        base.UpdateChallengeData();
        isRockPileInteractable = isRockTowerInteractable = allowToBurstRockTower = isHostTouchAllowed = false;
        (currentPileStoneId, currentTowerStoneId) = (0, 0);
        (rockTower.Active, rockTowerHighlight.Active, button.Picture().Sprite) = (false, false, greenButton[1]);
        // Reads both counters, so it must come after they are set to zero.
        ShowRocks();
        OfferButton(false);
        foreach (var (index, reference) in referenceObjects.Index())
            reference.Active = index == ChallengeId - 1;
    }

    /// <summary>Another rock lies on top of the pile as long as the tower has room for it.</summary>
    public void SetRockPileInteractionObject()
    {
        // Wraps in both directions: with three stones, 3 becomes 0, and -1 becomes 2.
        currentPileStoneId = (currentPileStoneId + pileStones.Length) % pileStones.Length;
        foreach (var (index, stone) in pileStones.Index())
            stone.Require<Collider>().Enabled = stone.Picture().Enabled =
                index == currentPileStoneId && currentTowerStoneId < maxRocksInTower;
    }

    public virtual void LiftPileRock()
    {
        IsRockMoving = true;
        rockTowerHighlight.ComeSoftly(LightingTime);
        rockTower.ComeSoftly(LightingTime);
    }

    public void DropPileRock(SceneObject stone, bool isOverTower)
    {
        rockTowerHighlight.GoSoftly(LightingTime);
        rockTower.GoSoftly(LightingTime);
        // The challenge may have timed out while the rock was held.
        if (!isOverTower || challengeCompleted)
        {
            MoveRockToAPosition(effectManagerInstance.initialObjPos, stone);
            return;
        }
        // After the first challenge, a rock dropped on the tower opens the question itself, so the
        // child need not wait for the host to finish.
        if (!IsFirstChallenge)
            QuestionFinished();
        ManageTowerRocks(stone);
    }

    public void LiftTowerRock()
    {
        IsRockMoving = rockPile.Active = true;
        // The handle carries this rock's picture in the hand, so the rock would otherwise be seen
        // twice.
        TopRock.Picture().Enabled = false;
    }

    /// <summary>
    /// With no rocks counted there is no TopRock to return to, so the handle flies to the pile and
    /// nothing is subtracted. Otherwise a rock let go away from the pile returns to its slot.
    /// </summary>
    public void DropTowerRock(bool isOverPile)
    {
        rockPile.Active = false;
        if (currentTowerStoneId == 0)
            MoveRockToAPosition(pileStones[0].Position, rockTowerDragObject);
        else if (isOverPile)
            MoveRockToAPile();
        else
            MoveRockToAPosition(TopRock.Position, rockTowerDragObject);
    }

    public override void QuestionFinished()
    {
        ShowFrontAvatar();
        PauseTimeline();
        WaitForAnswer();
        isHostTouchAllowed = true;
        RecordChallenge();
        // The rest is for the first challenge alone, where the pulsing button shows how to hand
        // in.
        if (!IsFirstChallenge)
            return;
        hostTouchCount = 0;
        StartPulse();
    }

    protected override void OnPromptFinished()
    {
        isHostTouchAllowed = true;
        base.OnPromptFinished();
    }

    public void StopPulse() => button.Require<Animator>().SetTrigger("stopPulsate");

    /// <summary>
    /// Undoes the lock of FollowUp for another try, except that in the first challenge the rocks
    /// stay locked.
    /// </summary>
    protected override void OnMistakeExplained(int challenge)
    {
        button.Picture().Sprite = greenButton[1];
        isRockPileInteractable = isRockTowerInteractable = !IsFirstChallenge;
    }

    public virtual void AllowTowerinteractionForBurst()
    {
        OfferButton(false);
        // The handle goes too, so that a touch on the tower is no longer a drag of its top rock.
        promptOnce = false;
        (rockTowerDragObject.Active, rockTower.Active, allowToBurstRockTower) = (false, true, true);
        // With no rocks there is nothing to knock down, so the game goes on at once.
        if (currentTowerStoneId == 0)
            BurstRockTower();
    }

    public void BurstRockTower()
    {
        // Cleared before the jump, so that a further tap or push on the falling tower does not
        // start it again.
        allowToBurstRockTower = false;
        JumpToSpecificTime(Times.challengeSpecialAnimTime);
    }

    public override void PlayHostPrompt()
    {
        if (
            !(timeLineControllerInstance.isTimelinePaused || isHostTouchAllowed)
            || !StaticGameValues.CanClickGameOptions
        )
            return;
        // Counts before comparing: with a limit of 2, the first two touches play the prompt and
        // the third does not.
        if (++hostTouchCount > HostReplaysPerChallenge)
            return;
        // OnPromptFinished sets this again once the prompt is over.
        isHostTouchAllowed = false;
        PlayMessagePrompt();
    }

    protected override void OnStart()
    {
        base.OnStart();
        ShowFrontAvatar();
        PlayAvatarAnimation("S_Idle");
    }

    /// <summary>The tower as it should have been, while the host explains it.</summary>
    public void BuildTower(int rocks)
    {
        // Sets the height without any flight, so ShowRocks must follow. The number may not exceed
        // the slots in towerStone.
        if (!WasAllThere)
            currentTowerStoneId = rocks;
        ShowRocks();
    }

    /// <summary>
    /// An empty tower never passes, not even for "at most": with a limit of 3, 1 to 3 rocks pass, 0
    /// and 4 do not.
    /// </summary>
    protected bool HasAtLeastOrAtMost(int rocks, bool atLeast) =>
        currentTowerStoneId > 0 && (atLeast ? currentTowerStoneId >= rocks : currentTowerStoneId <= rocks);

    protected override Task FollowUp(Answer answer)
    {
        button.Picture().Sprite = greenButton[0];
        isRockPileInteractable = isRockTowerInteractable = false;
        JumpToSpecificTime(FeedbackTime(answer));
        return Task.CompletedTask;
    }

    protected override void OnLost(int challenge) => StopPulse();

    /// <summary>The scene builds the tower.</summary>
    protected override Task ShowAnswer() => Task.CompletedTask;

    protected void StartPulse() => button.Require<Animator>().SetTrigger("startPulsate");

    /// <summary>
    /// The count is also the index of the next free slot: with 2 rocks, the new one goes to
    /// towerStone[2].
    /// </summary>
    protected void ManageTowerRocks(SceneObject pileStone) =>
        MoveRockToATower(towerStone[currentTowerStoneId].Position, pileStone);

    /// <summary>A rock has landed on the tower, and is counted already.</summary>
    protected abstract void OnRockAdded();

    /// <summary>A rock of the tower has landed on the pile.</summary>
    protected virtual void OnRockTaken() { }

    /// <summary>
    /// Touch and look change together, so a button that cannot be pressed also looks faded.
    /// </summary>
    protected void OfferButton(bool isOffered)
    {
        button.Require<Collider>().Enabled = isOffered;
        FadeOutOptionSprites(Options[0], FadeSpeed, isOffered ? 1 : effectManagerInstance.fadeValue);
    }

    /// <summary>
    /// The pressed look is fitted to the ready one, so that the button keeps its size when the
    /// sprites are swapped.
    /// </summary>
    private static Sprite[] LooksOf(Sprite ready) =>
        [Controls.GreenButtonPressed.Fitted(ready.Size.X, ready.Size.Y), ready];

    private void MoveRockToATower(Vector2 pos, SceneObject objToMove) =>
        MoveRockToAPosition(
            pos,
            objToMove,
            () =>
            {
                audioManagerInstance.PlayAudioClip(stoneTowerDrop);
                // Raised before OnRockAdded, which can therefore judge the new height.
                currentTowerStoneId++;
                ActivateNextPileRock();
                OnRockAdded();
            }
        );

    private void ActivateNextPileRock() => currentPileStoneId++;

    private void MoveRockToAPile() =>
        MoveRockToAPosition(
            pileStones[0].Position,
            rockTowerDragObject,
            () =>
            {
                audioManagerInstance.PlayAudioClip(stoneOnPileDrop);
                currentTowerStoneId--;
                currentPileStoneId--;
                // Taking the last rock withdraws the button, since an empty tower cannot be handed
                // in.
                OfferButton(currentTowerStoneId > 0);
                OnRockTaken();
            }
        );

    /// <summary>Flies a rock somewhere. What flew is then put back, and pile and tower show how things stand.</summary>
    private void MoveRockToAPosition(Vector2 pos, SceneObject objToMove, Action? landed = null)
    {
        IsRockMoving = true;
        TransformAnimation.Fly(
            objToMove,
            pos,
            withScaling: false,
            rock =>
            {
                effectManagerInstance.PutDown(rock);
                IsRockMoving = false;
                // A rock still in the air when the challenge ends is put back without being
                // counted or heard.
                if (!challengeCompleted)
                    landed?.Invoke();
                // Runs whether or not the rock counted, and after the counters have changed. It
                // also brings the handle back from where it flew: when a tower of 3 loses one, the
                // handle lies over slot 1.
                ShowRocks();
            }
        );
    }

    private void ShowRocks()
    {
        SetRockPileInteractionObject();
        foreach (var (slot, rock) in towerStone.Index())
            rock.Picture().Enabled = slot < currentTowerStoneId;
        rockTowerDragObject.Active = rockTowerShadow.Picture().Enabled = currentTowerStoneId > 0;
        // The guard keeps TopRock from being read on an empty tower, where the handle is inactive
        // anyway.
        if (currentTowerStoneId > 0)
            (rockTowerDragObject.Position, rockTowerDragObject.Picture().Sprite) = (
                TopRock.Position,
                TopRock.Picture().Sprite
            );
    }
}
