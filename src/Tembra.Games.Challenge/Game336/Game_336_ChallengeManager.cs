using Tembra.Games.Challenge.HandIn;

namespace Tembra.Games.Challenge.Game336;

/// <summary>The child fills a row of slots, and the green button judges them all at once. Misplaced objects go back.</summary>
public sealed class Game_336_ChallengeManager : HandInController
{
    private const float Waiting = 0.25f;
    private const double QuickFade = 0.25;

    // By challenge.
    public required double[] greenButtonPromptTime;
    public required double[] wrongAnsTime;
    public required SceneObject[][] OppWiseTargetData;
    public required Game_336_InteractionManager[][] OpportunityOptions;

    /// <summary>The rest of each challenge's row.</summary>
    public required SceneObject[][] targets;

    public required SceneObject greenButton;
    public required ParticleEmitter particleEffect;
    public required Poof dustParticle;
    public required AudioClip objDropSfxClip;

    public int totalObjectsPlaced => Objects.Count(thing => thing.isPlaced);

    protected override bool TimesOut => !isGreenButtonActive;
    protected override bool IsSolved => Objects.All(thing => thing.placedAtTargetID == thing.requiredTargetID);
    protected override double UnsolvedTime => wrongAnsTime[ChallengeId - 1];
    protected override IEnumerable<CarriedPiece> Pieces => Objects;

    private SceneObject[] Slots => OppWiseTargetData[ChallengeId - 1];
    private Game_336_InteractionManager[] Objects => OpportunityOptions[ChallengeId - 1];

    /// <summary>The last challenge's row stays for the ending.</summary>
    private bool IsLast => ChallengeId == challengeInfoHolder.Count;

    public void FadeInDashBlocks() => FadeEach(Slots, 1, QuickFade);

    /// <summary>An object has been let go. It takes the nearest slot that it touches, whose occupant goes home.</summary>
    public void CheckForSlot(Game_336_InteractionManager thing)
    {
        if (Slots.Where(thing.IsOver).MinBy(slot => Vector2.Distance(slot.Position, thing.Owner.Position)) is { } found)
        {
            var slot = Array.IndexOf(Slots, found);
            Array.Find(Objects, other => other != thing && other.placedAtTargetID == slot)?.MoveObjToIniPosition();
            thing.MoveTo(slot, found.Position);
            thing.Owner.Require<Animator>().SetTrigger("Squeeze");
            dustParticle.PlayAt(found.Position - Vector2.UnitY);
            audioManagerInstance.PlayAudioClip(objDropSfxClip);
        }
        else
            thing.MoveObjToIniPosition();

        var wasLit = isGreenButtonActive;
        LightButton(totalObjectsPlaced == Slots.Length);
        if (isGreenButtonActive && !wasLit)
            PlayMessagePrompt();
    }

    public override void PlayMessagePrompt()
    {
        canStartWaitForAnswer = false;
        JumpToSpecificTime(isGreenButtonActive ? greenButtonPromptTime[ChallengeId - 1] : Times.challangePromptTime);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        LightButton(false);
        FadeEach(Objects.Select(thing => thing.Owner).Concat(targets[challenge - 1]), 1, QuickFade);
    }

    protected override void OnCorrect(Answer answer) => particleEffect.Play();

    protected override void OnWrong(Answer answer)
    {
        LightButton(false);
        SendPlacedObjectBackToInitialPosition();
    }

    private void SendPlacedObjectBackToInitialPosition()
    {
        foreach (
            var thing in Objects.Where(thing => thing.isPlaced && thing.placedAtTargetID != thing.requiredTargetID)
        )
            thing.MoveObjToIniPosition();
    }

    protected override void FadeRemainingOptions(Answer answer) => FadeWrongAnswers();

    protected override void OnChallengeEnding(int challenge) => ClearRow();

    protected override void OnSkip(int challenge)
    {
        base.OnSkip(challenge);
        FadeWrongAnswers();
        foreach (var thing in Objects.Where(thing => IsLast && thing.isObjectCorrect))
            thing.MoveTo(thing.requiredTargetID, Slots[thing.requiredTargetID].Position);
        ClearRow();
    }

    private void FadeWrongAnswers() =>
        FadeEach(Objects.Where(thing => !thing.isObjectCorrect).Select(thing => thing.Owner), 0);

    private void ClearRow()
    {
        LightButton(false);
        FadeEach(Slots, 0, QuickFade);
        if (!IsLast)
            FadeEach(Objects.Select(thing => thing.Owner).Concat(targets[ChallengeId - 1]), 0);
    }

    private void LightButton(bool isLit)
    {
        isGreenButtonActive = isLit;
        Fade(greenButton, isLit ? 1 : Waiting, QuickFade);
    }
}
