using Tembra.Games.Sets.Towers;

namespace Tembra.Games.Guided.Game167;

/// <summary>The rule of one challenge: at least, or else at most, so many rocks.</summary>
/// <param name="firstDragPrompt">The section that follows the first rock.</param>
public sealed record StoneData(int minStonesNeeded, bool isMoreThan, double firstDragPrompt);

/// <summary>The host builds the first tower, counting its rocks aloud, and the child the others.</summary>
public sealed class GPGame167_ChallengeController(RockYard yard) : RockTowerController(yard)
{
    private const double DemonstrationBeat = 1;
    private const float RockSpeed = 100;

    /// <summary>From "one" up.</summary>
    public required AudioClip[] numberClip;

    /// <summary>By challenge.</summary>
    public required StoneData[] stoneReferenceCount;

    public override PlayRules PlayRules { get; } = RockTowerRules with { WrongAnswers = WrongAnswerRule.Forgiven };

    protected override bool TimesOut => !HasNotBegun;
    private StoneData Rule => stoneReferenceCount[ChallengeId - 1];
    private bool HasNotBegun => !IsFirstChallenge && currentTowerStoneId == 0;

    public override void UpdateChallengeData()
    {
        base.UpdateChallengeData();
        foreach (var stone in pileStones.Where(_ => !IsFirstChallenge))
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

    protected override double PromptTime => HasNotBegun ? Times.challangeAutoCompleteTime : base.PromptTime;

    /// <summary>To hear once more how to begin does not use up the reminder that comes before a time-out.</summary>
    protected override void PromptIdleChild()
    {
        var hadPrompt = promptOnce;
        base.PromptIdleChild();
        if (HasNotBegun)
            promptOnce = hadPrompt;
    }

    protected override bool IsSolved => HasAtLeastOrAtMost(Rule.minStonesNeeded, Rule.isMoreThan);

    protected override void OnRockAdded()
    {
        // Whoever builds on may stop and think once more.
        promptOnce = false;
        if (IsFirstChallenge)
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
        AcceptOptionInput();
    }
}
