using Tembra.Games.Sets.Towers;

namespace Tembra.Games.Challenge.Game167;

/// <summary>The rule of one challenge: at least, or else at most, so many rocks.</summary>
public sealed record StoneCount(int minStonesNeeded, bool isMoreThan);

/// <summary>
/// The child builds every tower. The first is one rock high, and teaches how a rock goes on and comes off.
/// </summary>
public sealed class Game167_ChallengeController(RockYard yard) : RockTowerController(yard)
{
    /// <summary>How far above the middle of its top rock a tap still knocks the tower down.</summary>
    private const float Headroom = 1;

    /// <summary>By challenge.</summary>
    public required StoneCount[] stoneReferenceCount;
    public required SceneObject yellowIncorrectLightPopUp;

    private readonly Bounds wholeTower = yard.Tower.Require<Collider>().LocalBounds;

    /// <summary>A rock has been taken off the first tower, which changes what the host says.</summary>
    private bool hasTakenRock;

    private StoneCount Rule => stoneReferenceCount[ChallengeId - 1];

    public override void UpdateChallengeData()
    {
        base.UpdateChallengeData();
        hasTakenRock = false;
        ReachUpTo(wholeTower.Max.Y);
    }

    public void EnableRockInteraction()
    {
        (isRockPileInteractable, currentPileStoneId) = (true, 0);
        SetRockPileInteractionObject();
        AcceptOptionInput();
    }

    public void EnableRockInteractionInTutorial()
    {
        EnableRockInteraction();
        TutHandSwitch(true);
        PauseTimeline();
    }

    /// <summary>Lays the pile's rocks in front of the scenery, and behind whatever is being dragged.</summary>
    public void SetSortingLayer()
    {
        foreach (var stone in pileStones)
            stone.Require<SortingGroup>().SortingLayer = SortingLayer.Characters;
    }

    public override void LiftPileRock()
    {
        base.LiftPileRock();
        TutHandSwitch(false);
    }

    protected override void OnPromptFinished()
    {
        if (IsFirstChallenge)
            StartPulse();
        base.OnPromptFinished();
    }

    protected override void OnMistakeExplained(int challenge)
    {
        base.OnMistakeExplained(challenge);
        yellowIncorrectLightPopUp.Active = false;
    }

    public override void AllowTowerinteractionForBurst()
    {
        if (currentTowerStoneId > 0)
            ReachUpTo(TopRock.Position.Y + Headroom - rockTower.Position.Y);
        base.AllowTowerinteractionForBurst();
    }

    public override void PlayMessagePrompt()
    {
        if (!IsFirstChallenge || currentTowerStoneId > 0)
        {
            base.PlayMessagePrompt();
            return;
        }
        promptOnce = false;
        JumpToSpecificTime(hasTakenRock ? Times.challengeSpecialAnimTime : Times.challangeStartTime);
    }

    protected override bool IsSolved => HasAtLeastOrAtMost(Rule.minStonesNeeded, Rule.isMoreThan);

    protected override void OnWrong(Answer answer) => yellowIncorrectLightPopUp.Active = true;

    protected override void OnCorrect(Answer answer)
    {
        if (IsFirstChallenge)
            OfferButton(false);
    }

    protected override void OnLost(int challenge)
    {
        base.OnLost(challenge);
        OfferButton(false);
    }

    protected override void OnRockAdded()
    {
        isRockTowerInteractable = true;
        promptOnce = false;
        if (currentTowerStoneId == 1)
            OfferButton(true);
        if (!IsFirstChallenge)
            return;
        isRockPileInteractable = false;
        JumpToSpecificTime(hasTakenRock ? Times.challangePromptTime : Times.challangeAutoCompleteTime);
    }

    protected override void OnRockTaken()
    {
        (isRockPileInteractable, promptOnce) = (true, false);
        if (!IsFirstChallenge)
            return;
        hasTakenRock = true;
        TutHandSwitch(true);
        StopPulse();
        JumpToSpecificTime(Times.challengeSpecialAnimTime);
    }

    private void ReachUpTo(float top)
    {
        var (area, reach) = (
            rockTower.Require<BoxCollider>(),
            new Bounds(wholeTower.Min, wholeTower.Max with { Y = top })
        );
        (area.Size, area.Offset) = (reach.Size, reach.Center);
    }
}
