using Tembra.Games.Sets.Zebras;

namespace Tembra.Games.Sets.Ponds;

/// <summary>
/// The child leads zebras into the pond and out again, and taps one of two numbers. After a wrong answer the zebras
/// are put back, and just the right number must be led in.
/// </summary>
public abstract class PondQuestionManager : ZebraManager
{
    private const double SplashTime = 0.5;

    public required SceneObject option1;
    public required SceneObject option2;
    public required SceneObject tutorialHand;

    /// <summary>The child has answered wrongly in this round.</summary>
    public bool wrongOnce;

    public bool canMovefromPond => zebraDragged > 0;

    /// <summary>So many zebras are still to go into the water.</summary>
    public bool IsShort(int zebras) => zebraCount[opportunityCount] - zebraDragged == zebras;

    public void DropZebraIntoPOND()
    {
        zebraDragged++;
        promptOnce = false;
        if (FillPond() is { } swimmer)
            swimmer.Play(Motions.From(Pointer.Position - swimmer.Position));
        OnZebraInPond();
    }

    public void TakeZebraFromPOND()
    {
        zebraDragged--;
        if (zebraStanding.FirstOrDefault(zebra => !zebra.Active) is { } back)
            (back.Picture().Color, back.Require<Collider>().Enabled, back.Active) = (Color.White, true, true);
    }

    public void PauseAfterCorrectSorting() => timeLineControllerInstance.Pause();

    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        tutorialHand.Active = canDragZebra = false;
        if (Options[itemSeqId].IsCorrect)
            CorrectSetup();
        else
            ResetZebraCount();
        base.CheckForCorrectAnswer(itemSeqId);
    }

    /// <summary>Puts the zebras back as the round began, after a wrong answer.</summary>
    public override void ResetZebraCount()
    {
        (zebraDragged, wrongOnce) = (0, true);
        ShowBank(startingZebraStanding[opportunityCount]);
        ShowPond(startingZebraCount[opportunityCount]);
    }

    protected override void OnMistakeExplained(int challenge) => canDragZebra = true;

    /// <summary>No zebra can be lifted during a skip, since that would stop the timeline for good.</summary>
    protected override void OnLost(int challenge) => tutorialHand.Active = canDragZebra = false;

    protected override Task ShowAnswer()
    {
        CorrectSetup();
        return base.ShowAnswer();
    }

    protected override void OnQuestionClearing(int challenge) => VanishRemainingZebra();

    protected override void OnChallengeEnding(int challenge) => CloseOpportunity();

    /// <summary>A zebra has gone into the water and been counted.</summary>
    protected abstract void OnZebraInPond();

    protected void ZebraSetupForOpportunity()
    {
        zebraDragged = 0;
        foreach (var (index, slot) in zebraInWater.Index())
            if (index < startingZebraCount[opportunityCount])
                (slot.Figure().Picture().Color, slot.Active) = (Color.White, true);
            else if (slot.Active)
                StartRoutine(() => RemoveZebraFromPond(slot));
        if (opportunityCount != 0)
            audioManagerInstance.PlayAudioClip(waterSplashClip);
        ShowBank(startingZebraStanding[opportunityCount]);
    }

    protected void ShowPond(int count)
    {
        foreach (var (index, slot) in zebraInWater.Index())
            (slot.Figure().Picture().Color, slot.Active) = (Color.White, index < count);
    }

    protected void ShowBank(int count)
    {
        foreach (var (index, zebra) in zebraStanding.Index())
        {
            zebra.Active = zebra.Require<Collider>().Enabled = index < count;
            Fade(zebra, index < count ? 1 : 0, QuickFade);
        }
    }

    protected void VanishRemainingZebra()
    {
        foreach (var zebra in zebraStanding)
        {
            Fade(zebra, 0, QuickFade);
            zebra.Require<Collider>().Enabled = false;
        }
    }

    protected void SetOptions(bool areShown)
    {
        foreach (var option in (SceneObject[])[option1, option2])
        {
            Fade(option, areShown ? 1 : 0, QuickFade);
            option.Require<Collider>().Enabled = areShown;
        }
    }

    protected virtual void CloseOpportunity()
    {
        (zebraDragged, wrongOnce) = (0, false);
        opportunityCount++;
    }

    /// <summary>Makes the picture agree with the answer, however many zebras the child has led in.</summary>
    private void CorrectSetup()
    {
        if (HasEnoughZebras)
            return;
        ShowPond(startingZebraCount[opportunityCount] + zebraCount[opportunityCount]);
        ShowBank(startingZebraStanding[opportunityCount] - zebraCount[opportunityCount]);
    }

    private async Task RemoveZebraFromPond(SceneObject slot)
    {
        slot.Figure().Picture().Alpha = 0;
        slot.Part(Fx.Splash.Name).Require<ParticleEmitter>().Play();
        await Delay(SplashTime);
        slot.Active = false;
    }
}
