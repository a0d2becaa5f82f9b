namespace Tembra.Games.Guided.Game167;

/// <summary>The rule of one challenge: at least, or else at most, so many rocks.</summary>
/// <param name="firstDragPrompt">The section that follows the first rock.</param>
public sealed record StoneData(int minStonesNeeded, bool isMoreThan, double firstDragPrompt);

/// <summary>The child stacks rocks into a tower, hands it in with the green button, and may then knock it down.</summary>
public sealed class GPGame167_ChallengeController : ChallengeController
{
    private const double DemonstrationBeat = 1;
    private const float RockSpeed = 100;

    /// <summary>Pressed, and ready.</summary>
    public required Sprite[] greenButton;

    /// <summary>They take turns on top of the pile.</summary>
    public required SceneObject[] pileStones;

    /// <summary>The tower's rocks from the ground up.</summary>
    public required SceneObject[] towerStone;
    public required SceneObject rockTower;
    public required SceneObject rockTowerDragObject;
    public required SceneObject rockTowerHighlight;
    public required SceneObject rockTowerShadow;
    public required SceneObject rockPile;
    public required int maxRocksInTower;
    public required AudioClip stoneTowerDrop;
    public required AudioClip stoneOnPileDrop;

    /// <summary>From "one" up.</summary>
    public required AudioClip[] numberClip;

    // By challenge.
    public required StoneData[] stoneReferenceCount;
    public required SceneObject[] referenceObjects;

    public bool allowToBurstRockTower;

    /// <summary>How many rocks the tower has.</summary>
    public int currentTowerStoneId;
    private int currentPileStoneId;
    private bool isRockPileInteractable;
    private bool isRockTowerInteractable;
    private bool isHostTouchAllowed;

    /// <summary>A rock is in the child's hand or in the air, so that the tower's height is not settled.</summary>
    public bool IsRockMoving { get; private set; }
    public bool CanAddRock => isRockPileInteractable && !IsRockMoving && currentTowerStoneId < maxRocksInTower;
    public bool CanTakeRock => isRockTowerInteractable && !IsRockMoving && currentTowerStoneId > 0;

    protected override WrongAnswerRule WrongAnswers => WrongAnswerRule.FailsUncounted;
    protected override string CelebrationTrigger => "S_Celebration";

    private StoneData Rule => stoneReferenceCount[ChallengeId - 1];
    private SceneObject Button => OptionObject(0);
    private SceneObject TopRock => towerStone[currentTowerStoneId - 1];
    private bool IsDemonstration => ChallengeId == 1;
    private bool HasNotBegun => !IsDemonstration && currentTowerStoneId == 0;

    public override void UpdateChallengeData()
    {
        base.UpdateChallengeData();
        isRockPileInteractable = isRockTowerInteractable = allowToBurstRockTower = isHostTouchAllowed = false;
        (currentPileStoneId, currentTowerStoneId) = (0, 0);
        (rockTower.Active, rockTowerHighlight.Active, Button.Picture().Sprite) = (false, false, greenButton[1]);
        ShowRocks();
        OfferButton(false);
        foreach (var (index, reference) in referenceObjects.Index())
            reference.Active = index == ChallengeId - 1;
        foreach (var stone in pileStones.Where(_ => !IsDemonstration))
            stone.Require<TransformAnimation>().speed = RockSpeed;
    }

    public void EnableRockInteraction()
    {
        PauseTimeline();
        WaitForAnswer();
        isRockPileInteractable = true;
    }

    public void EnableRockInteractionInTutorial() =>
        StartRoutine(async () =>
        {
            PauseTimeline();
            await Delay(DemonstrationBeat);
            var (hand, stone) = (Rules.tutorialHandObject!, pileStones[currentPileStoneId]);
            (hand.Position, rockTowerHighlight.Active) = (stone.Position, true);
            TutHandSwitch(true);
            effectManagerInstance.RememberHome(stone);
            hand.Require<TransformAnimation>().MoveTo(towerStone[currentTowerStoneId].Position);
            ManageTowerRocks(stone);
        });

    public void SetRockPileInteractionObject()
    {
        currentPileStoneId = (currentPileStoneId + pileStones.Length) % pileStones.Length;
        foreach (var (index, stone) in pileStones.Index())
            stone.Require<Collider>().Enabled = stone.Picture().Enabled = index == currentPileStoneId;
    }

    public void LiftPileRock() => IsRockMoving = rockTowerHighlight.Active = rockTower.Active = true;

    public void DropPileRock(SceneObject stone, bool isOverTower)
    {
        rockTowerHighlight.Active = rockTower.Active = false;
        if (!isOverTower)
        {
            MoveRockToAPosition(effectManagerInstance.initialObjPos, stone);
            return;
        }
        if (!IsDemonstration)
            QuestionFinished();
        ManageTowerRocks(stone);
    }

    public void LiftTowerRock()
    {
        IsRockMoving = rockPile.Active = rockTowerDragObject.Picture().Enabled = true;
        (rockTowerDragObject.Picture().Sprite, TopRock.Picture().Enabled) = (TopRock.Picture().Sprite, false);
    }

    public void DropTowerRock(bool isOverPile)
    {
        rockPile.Active = false;
        if (isOverPile)
            MoveRockToAPile();
        else
            MoveTowerRockToAPosition(TopRock.Position);
    }

    public override void QuestionFinished()
    {
        ShowFrontAvatar();
        PauseTimeline();
        WaitForAnswer();
        isHostTouchAllowed = true;
        RecordChallenge();
        if (!IsDemonstration)
            return;
        hostTouchCount = 0;
        Button.Require<Animator>().SetTrigger("startPulsate");
    }

    public override void PromptFinished()
    {
        isHostTouchAllowed = true;
        base.PromptFinished();
    }

    public void StopPulse() => Button.Require<Animator>().SetTrigger("stopPulsate");

    public override void IncorrectAnswerFinished()
    {
        base.IncorrectAnswerFinished();
        Button.Picture().Sprite = greenButton[1];
        isRockPileInteractable = isRockTowerInteractable = !IsDemonstration;
    }

    public void AllowTowerinteractionForBurst()
    {
        OfferButton(false);
        (rockTowerDragObject.Active, rockTower.Active, allowToBurstRockTower) = (false, true, true);
        if (currentTowerStoneId == 0)
            BurstRockTower();
    }

    public void BurstRockTower()
    {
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
        if (++hostTouchCount > HostReplaysPerChallenge)
            return;
        canStartWaitForAnswer = isHostTouchAllowed = false;
        PlayMessagePrompt();
    }

    public override void PlayMessagePrompt() =>
        JumpToSpecificTime(HasNotBegun ? Times.challangeAutoCompleteTime : Times.challangePromptTime);

    protected override bool TimesOut => !HasNotBegun;

    protected override void OnStart()
    {
        base.OnStart();
        ShowFrontAvatar();
        PlayAvatarAnimation("S_Idle");
    }

    protected override bool IsCorrectTap(int index) =>
        Rule.isMoreThan ? currentTowerStoneId >= Rule.minStonesNeeded : currentTowerStoneId <= Rule.minStonesNeeded;

    protected override Task FollowUp(Answer answer)
    {
        Button.Picture().Sprite = greenButton[0];
        isRockPileInteractable = isRockTowerInteractable = false;
        JumpToSpecificTime(answer.IsCorrect ? FeedbackTime(answer) : Times.challangeFailedPromptTime);
        return Task.CompletedTask;
    }

    protected override void OnSkip(int challenge) => StopPulse();

    private void ManageTowerRocks(SceneObject pileStone) =>
        MoveRockToATower(towerStone[currentTowerStoneId].Position, pileStone);

    private void MoveRockToATower(Vector2 pos, SceneObject objToMove) =>
        MoveRockToAPosition(pos, objToMove, LandOnTower);

    private void MoveTowerRockToAPosition(Vector2 pos) => MoveRockToAPosition(pos, rockTowerDragObject);

    private void LandOnTower()
    {
        audioManagerInstance.PlayAudioClip(stoneTowerDrop);
        currentTowerStoneId++;
        ActivateNextPileRock();
        if (IsDemonstration)
        {
            CountDemonstratedRock();
            return;
        }
        isRockTowerInteractable = true;
        if (currentTowerStoneId > 1)
            return;
        OfferButton(true);
        JumpToSpecificTime(Rule.firstDragPrompt);
    }

    private void ActivateNextPileRock() => currentPileStoneId++;

    private void CountDemonstratedRock()
    {
        audioManagerInstance.PlayAudioClipForLipSync(numberClip[currentTowerStoneId - 1]);
        rockTowerHighlight.Active = false;
        TutHandSwitch(false);
        if (currentTowerStoneId < Rule.minStonesNeeded)
        {
            EnableRockInteractionInTutorial();
            return;
        }
        OfferButton(true);
        JumpToSpecificTime(Times.challangeAutoCompleteTime);
    }

    private void MoveRockToAPile() =>
        MoveRockToAPosition(
            pileStones[0].Position,
            rockTowerDragObject,
            () =>
            {
                audioManagerInstance.PlayAudioClip(stoneOnPileDrop);
                currentTowerStoneId--;
                currentPileStoneId--;
                OfferButton(currentTowerStoneId > 0);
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
                StaticGameValues.StampTouch();
                IsRockMoving = false;
                landed?.Invoke();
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
        rockTowerDragObject.Picture().Enabled = false;
        if (currentTowerStoneId > 0)
            rockTowerDragObject.Position = TopRock.Position;
    }

    private void OfferButton(bool isOffered)
    {
        Button.Require<Collider>().Enabled = isOffered;
        FadeOutOptionSprites(Options[0], FadeSpeed, isOffered ? 1 : effectManagerInstance.fadeValue);
    }
}
