namespace Tembra.Games.Drawing.Counting;

/// <summary>A drawing game in which each opportunity has objects of its own, and the oval to draw in pulses.</summary>
public abstract class OpportunityObjectController : DrawingAreaController
{
    /// <summary>From the start of one group's fade to the start of the next one's.</summary>
    protected const double ChangeTime = 0.7;

    private const double PulseDelay = 0.75;

    /// <summary>The objects of each opportunity, in order. Only the first are seen at the start.</summary>
    public required SpriteRenderer[][] OpportunityCountableObjects;

    /// <summary>The bright line around the drawing area, in a game that has an oval.</summary>
    public SpriteRenderer? ovalDrawingCanvs;

    public SpriteRenderer? seaShells;

    private readonly Pulsation pulse = new();
    private bool isPulsating;
    private Routine? ovalChange;

    public override void CorrectAnswerFinished()
    {
        // An opportunity that stays open keeps what there is to count.
        if (challengeCompleted)
            Run(FadeOutOpportunityObjects);
        base.CorrectAnswerFinished();
    }

    /// <summary>Starts the oval's pulse, or ends it.</summary>
    public void OvalCanvasPulse()
    {
        if (ovalDrawingCanvs is not { } oval)
            return;
        ovalChange?.Stop();
        isPulsating = !isPulsating;
        oval.FadeTo(isPulsating ? 1 : 0, SlowFadeTime);
        if (isPulsating)
            ovalChange = StartRoutine(() => PulseOval(oval));
    }

    public void ShowSeaShells()
    {
        Fade(seaShells, 1, 0.2);
        FadeGreenButton(0, 0.5);
    }

    protected override void OnAreaTouched() => OvalCanvasPulse();

    protected virtual void FadeObject(SpriteRenderer thing, bool isComing) =>
        Fade(thing, isComing ? 1 : 0, SlowFadeTime);

    /// <summary>The last opportunity's objects have begun to fade.</summary>
    protected virtual void OnLastObjectsLeaving() => FadeGreenButton(0, ChangeTime);

    private async Task FadeOutOpportunityObjects()
    {
        var coming = OpportunityCountableObjects.ElementAtOrDefault(Index + 1);
        foreach (var thing in OpportunityCountableObjects[Index])
            FadeObject(thing, isComing: false);
        if (coming is null)
        {
            OnLastObjectsLeaving();
            return;
        }
        await WaitForSecondAsync(ChangeTime);
        foreach (var thing in coming)
            FadeObject(thing, isComing: true);
    }

    private async Task PulseOval(SpriteRenderer oval)
    {
        await Delay(PulseDelay);
        while (true)
        {
            oval.Alpha = Math.Min(1, pulse.Step());
            await Wait.NextFrame;
        }
    }
}
