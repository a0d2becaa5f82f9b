/*
 * Judges the taps and drops of the five planting steps and plays what follows from them. A drop
 * enters through CheckForDDCorrectAnswer, which finds the pot, plays Fill or Sow for a right one,
 * and only then scores it; a tap is judged by IsCorrectTap and marked by ScoreCorrectTap. The
 * isOccupied flags of the pots hold for one challenge and are cleared when the next starts. What
 * Sow writes to objIdCosmosSeedPlace lasts longer: it decides which pot is right in the sprouting
 * challenge and which flower the scene draws in each pot.
 */
namespace Tembra.Games.Challenge.Game267;

/// <summary>
/// Planting, one step a challenge: a pot, soil for two of them, a seed in each, who grows where, and their care.
/// </summary>
public sealed class Game_267_ChallengeController : ChallengeController
{
    public const int Choosing = 1;
    public const int Filling = 2;
    public const int Sowing = 3;
    public const int Sprouting = 4;
    public const int Caring = 5;
    public const float SeedLevel = 1.1f;
    public const float SowingTime = 1.5f;

    private const double LiftTime = 0.3;
    private const double PouringTime = 0.6;
    private const double FallTime = 0.35;
    private const float FallHeight = 0.8f;
    private const double SpillTime = 0.5;
    private const double DropHold = 0.5;
    private const double LandingTime = 0.05;

    public required SceneObject dirtObj;
    public required SceneObject dirtDropAnimObj;
    public required SceneObject dirBagParticleObj;
    public required TargetData[] potTargetList;

    /// <summary>By pot, how it looks when filled.</summary>
    public required SceneObject[] potSpriteToActivate;

    // Their parents are moved onto the pot.
    public required SceneObject cosmosSeedPacketAnimObj;
    public required SceneObject nasturtiumSeedPacketAnimObj;

    public required SceneObject cosmosSeedToActivate;
    public required SceneObject nasturtiumSeedToActivate;
    public required AudioClip soilFadeAudioClip;
    public required AudioClip soilFitAudioClip;
    public required double opp3IncorrectTime;
    public required double opp4IncorrectBeforeSprout;
    public required double opp4IncorrectAfterSprout;

    /// <summary>The pot that holds the cosmos seed; -1 while none does.</summary>
    public int objIdCosmosSeedPlace = -1;

    /// <summary>The seeds have sprouted, so that the question about them can be answered.</summary>
    private bool haveSprouted;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            JudgesEveryRelease = true,
            FeedbackDelay = 0.5,
        };

    /// <summary>
    /// Filling is counted by pots and not by options, because the one sack has to be used for both.
    /// Choosing and sprouting are done with a single right answer.
    /// </summary>
    public override bool HasAllCorrectAnswers =>
        ChallengeId switch
        {
            Choosing or Sprouting => correctAnsGivenForCurrentChallenge > 0,
            Filling => totalObjDragCount == potTargetList.Length,
            _ => base.HasAllCorrectAnswers,
        };

    /// <summary>Who taps on and on before the seeds have sprouted would never see them do so.</summary>
    protected override bool GivesUp => wrongAnsGivenCount >= 3 * WrongAnswerLimit;

    protected override bool PromptsAfterWrongAnswer => ChallengeId != Caring && base.PromptsAfterWrongAnswer;

    /// <summary>The pots that have been filled, or sown, in this challenge.</summary>
    private int totalObjDragCount => potTargetList.Count(pot => pot.isOccupied);

    /// <summary>
    /// Without this the pots filled in one challenge would count as taken in the next, and no seed
    /// could be sown.
    /// </summary>
    protected override void OnChallengeStarting(int challenge) =>
        Array.ForEach(potTargetList, pot => pot.isOccupied = false);

    /// <summary>
    /// The sprouts come up in the course of the challenge's opening, so a prompt before that goes
    /// back to the start and not to the question.
    /// </summary>
    protected override double PromptTime =>
        ChallengeId == Sprouting && !haveSprouted ? Times.challangeStartTime : base.PromptTime;

    public void SetOpp4CorrectAnsTime() => haveSprouted = true;

    /// <summary>
    /// With two pots and two seeds, the pot that does not hold the cosmos holds the nasturtium.
    /// This is true only once both are sown.
    /// </summary>
    public void FadeOutSeed(int potIndex) =>
        (potIndex == objIdCosmosSeedPlace ? cosmosSeedToActivate : nasturtiumSeedToActivate)
            .Require<Animator>()
            .SetTrigger("FadeOut");

    public void StartFadeOutCorrectAOptions()
    {
        foreach (var option in Options.Where(option => option.IsCorrect))
        {
            ScriptOf(option.interactionObject).yellowHighlightObj?.Active = false;
            FadeOutOptionSprites(option, SkipFadeTime, 0);
        }
    }

    public void DeactivateOptionCollider() => ManageOptionColliderActivation(false);

    public void FadeAllOtherOptions(int itemSeqId) => FadeOptions(option => option != Options[itemSeqId], FadeSpeed, 0);

    /// <summary>
    /// A pot that is already taken is treated in two ways. While filling, it is a mere miss: the
    /// soil spills and nothing is scored. While sowing, it is a wrong answer, scored and corrected.
    /// </summary>
    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId) =>
        Run(async () =>
        {
            var answer = DropAnswer(sequenceId, collidingObj) with { Object = optionObj };
            // The result is -1 for a drop on nothing and for one on the boot. The boot is still a
            // target, so it passes the miss check below and is scored as wrong.
            int pot = Array.FindIndex(potTargetList, entry => entry.targetObj == collidingObj);
            bool isTaken = pot >= 0 && potTargetList[pot].isOccupied;
            if (answer.Target is null || (isTaken && ChallengeId == Filling))
            {
                await MissTargets(answer);
                return;
            }
            // The target data calls both pots right, so a taken one has to be ruled out here,
            // before the flag is set for this drop.
            answer = answer with { IsCorrect = answer.IsCorrect && !isTaken };
            if (answer.IsCorrect)
            {
                // The flag is set before Fill runs, because Fill asks HasAllCorrectAnswers. On the
                // second pot the count is then 2 of 2, and the sack stops twinkling.
                potTargetList[pot].isOccupied = true;
                await (ChallengeId == Filling ? Fill(pot) : Sow(optionObj, pot));
            }
            // The score waits until the soil or the seed is in the pot, so this drop cannot
            // complete the challenge while the packet is still pouring.
            ScoreDrop(answer);
            if (answer.IsCorrect)
                Land(answer);
            else
                await RefuseDrop(answer);
        });

    /// <summary>
    /// The option's own IsCorrect is passed over while sprouting, since it marks pot 0 whatever was
    /// sown. With the cosmos in pot 1, index 1 is right once the sprouts are up, and neither index
    /// is before.
    /// </summary>
    protected override bool IsCorrectTap(int index) =>
        ChallengeId == Sprouting ? haveSprouted && index == objIdCosmosSeedPlace : base.IsCorrectTap(index);

    /// <summary>
    /// The collider is switched off at the end so that one option cannot be counted twice, which
    /// matters in the caring challenge with its two right answers.
    /// </summary>
    protected override void ScoreCorrectTap(Answer answer)
    {
        ScriptOf(answer.Object).yellowHighlightObj?.Active = true;
        base.ScoreCorrectTap(answer);
        (answer.Option.tappedOnce, answer.Object.Require<Collider>().Enabled) = (true, false);
    }

    /// <summary>
    /// In the other challenges the options are the pots, the packets or the sack, which must stay
    /// for another try.
    /// </summary>
    protected override void FadeWrongAnswer(Answer answer)
    {
        if (ChallengeId is Choosing or Caring)
            base.FadeWrongAnswer(answer);
    }

    protected override void FadeRemainingOptions(Answer answer)
    {
        if (ChallengeId == Choosing)
            FadeAllOtherOptions(answer.Index);
        else if (ChallengeId != Sprouting)
            base.FadeRemainingOptions(answer);
    }

    /// <summary>
    /// A right tap that leaves the challenge open, such as the first of the two things in the
    /// caring challenge, skips the feedback and lets the child go on at once.
    /// </summary>
    protected override Task PlayFeedback(Answer answer)
    {
        if (!answer.IsCorrect || challengeCompleted)
            return base.PlayFeedback(answer);
        AcceptOptionInput();
        return Task.CompletedTask;
    }

    protected override double FeedbackTime(Answer answer) =>
        ChallengeId != Sprouting || answer.IsCorrect ? base.FeedbackTime(answer)
        : haveSprouted ? opp4IncorrectAfterSprout
        : opp4IncorrectBeforeSprout;

    protected override async Task MissTargets(Answer answer)
    {
        if (ChallengeId != Filling)
        {
            await base.MissTargets(answer);
            return;
        }
        Spill();
        // A drop on nothing waits for the soil to crumble. A drop on a filled pot has a target and
        // adds no delay.
        await WaitForSecondAsync(answer.Target is null ? SpillTime : 0);
        AcceptOptionInput();
    }

    /// <summary>
    /// The lump does not travel back to the sack; it spills where it is, and the next drag takes it
    /// out anew. A packet does go back, and its breathing, halted when it was picked up, starts
    /// again.
    /// </summary>
    public override void MoveObjToAPosition(Vector2 pos, SceneObject objToMove, bool setOppVariable)
    {
        if (objToMove == dirtObj)
        {
            Spill();
            if (setOppVariable)
                AcceptOptionInput();
            return;
        }
        ScriptOf(objToMove).parentObjAnim?.Enabled = true;
        base.MoveObjToAPosition(pos, objToMove, setOppVariable);
    }

    /// <summary>
    /// While sowing, the pots are the only targets and both are right, so a wrong drop can only
    /// mean a taken pot, and one time serves for it.
    /// </summary>
    protected override double WrongDropTime(Answer answer) =>
        ChallengeId == Filling ? base.WrongDropTime(answer) : opp3IncorrectTime;

    protected override async Task FollowUpDrop(Answer answer)
    {
        if (challengeCompleted)
        {
            await PlayFeedbackAndHold(answer, DropHold);
            return;
        }
        await WaitForSecondAsync(LandingTime);
        AcceptOptionInput();
    }

    /// <summary>
    /// The time may run out in the middle of a drag, so the soil is let go before it is hidden.
    /// </summary>
    protected override void OnLost(int challenge)
    {
        if (challenge != Filling)
            return;
        ScriptOf(dirtObj).AbandonDrag();
        dirtObj.Active = dirBagParticleObj.Active = false;
    }

    /// <summary>The pots stay filled and sown, since later challenges build on it.</summary>
    protected override async Task ShowAnswer()
    {
        if (ChallengeId == Filling)
        {
            Array.ForEach(potSpriteToActivate, soil => soil.Active = true);
            audioManagerInstance.PlayAudioClip(soilFitAudioClip);
        }
        else if (ChallengeId == Sowing)
            foreach (var packet in Options.Select(option => option.interactionObject).Where(packet => packet.Active))
            {
                // Packets already sown are inactive and were filtered out, so a free pot is left
                // for each of the others. If the cosmos is in pot 1, the nasturtium goes to pot 0.
                // The flag is set before the wait so that the next packet finds the other pot.
                int pot = Array.FindIndex(potTargetList, pot => !pot.isOccupied);
                potTargetList[pot].isOccupied = true;
                await Sow(packet, pot);
            }
        else
            await base.ShowAnswer();
    }

    /// <summary>Either pot may hold the right flower.</summary>
    protected override void ClearMistakes()
    {
        if (ChallengeId != Sprouting)
            base.ClearMistakes();
    }

    /// <summary>
    /// Input closes in every challenge, but the pots and what was put in them are kept, as later
    /// steps still show them.
    /// </summary>
    protected override void ClearOptions()
    {
        DeactivateOptionCollider();
        if (ChallengeId is Choosing or Caring)
            base.ClearOptions();
    }

    private static Game_267_InteractionManager ScriptOf(SceneObject thing) =>
        thing.Require<Game_267_InteractionManager>();

    private Task Fill(int pot)
    {
        (dirtObj.Active, potSpriteToActivate[pot].Active) = (false, true);
        audioManagerInstance.PlayAudioClip(soilFitAudioClip);
        // The sack invites another drag only while a pot is still empty.
        dirBagParticleObj.Active = !HasAllCorrectAnswers;
        if (dirBagParticleObj.Active)
            audioManagerInstance.PlayAudioClip(soilFadeAudioClip);
        return Task.CompletedTask;
    }

    private async Task Sow(SceneObject packet, int pot)
    {
        bool isCosmos = ScriptOf(packet).seedObjType == Game_267_InteractionManager.SeedType.Cosmos;
        // The pouring packet is a separate object. Its parent is placed so that the offset brings
        // it exactly over the dragged packet, and then the two are swapped.
        var pouring = isCosmos ? cosmosSeedPacketAnimObj : nasturtiumSeedPacketAnimObj;
        // It is lifted over the pot from where it was let go.
        pouring.Parent!.Position = packet.Position - pouring.LocalPosition;
        // The lift is not awaited. Its 0.3 s pass within the 0.6 s until the seed falls.
        _ = pouring.Parent.MoveTo(potTargetList[pot].targetObj.Position, LiftTime);
        (packet.Active, pouring.Active) = (false, true);
        await WaitForSecondAsync(PouringTime);
        DropSeed(isCosmos ? cosmosSeedToActivate : nasturtiumSeedToActivate, pot);
        // The remaining 0.9 s let the pouring clip end, which also covers the seed's fall of 0.35
        // s.
        await WaitForSecondAsync(SowingTime - PouringTime);
        if (isCosmos)
            objIdCosmosSeedPlace = pot;
    }

    private void DropSeed(SceneObject seed, int pot)
    {
        // The seed starts at 1.1 + 0.8 = 1.9 and comes to rest at seed level, 1.1.
        var place = potTargetList[pot].targetObj.Position with { Y = SeedLevel };
        (seed.Position, seed.Active) = (place + FallHeight * Vector2.UnitY, true);
        seed.MoveTo(place, FallTime).Ease(Ease.InQuad);
    }

    private void Spill()
    {
        // The crumbling copy takes over the lump's position before the lump itself is put down.
        dirtDropAnimObj.Hidden().Position = dirtObj.Position;
        effectManagerInstance.PutDown(dirtObj.Hidden());
        dirtDropAnimObj.Active = dirBagParticleObj.Active = true;
        audioManagerInstance.PlayAudioClip(soilFadeAudioClip);
    }

    /// <summary>A pot.</summary>
    public sealed record TargetData(SceneObject targetObj)
    {
        public bool isOccupied;
    }
}
