namespace Tembra.Games.Assessment.Game1008;

/// <summary>Who carries a crate to the scales may go on to weigh the other one, too, before she chooses.</summary>
public sealed class WeighedCrate : InteractionManager
{
    /// <summary>In seconds. So long she may look at the scales before she takes the other one.</summary>
    private const double Look = 3;

    /// <summary>She has carried it there, and not just tapped it.</summary>
    private bool isWeighed;

    private EE_Game08_OverrideScript Game => (EE_Game08_OverrideScript)challengeControllerInstance;

    public override void Press()
    {
        isWeighed = false;
        Game.TakeOffTheScales();
        base.Press();
    }

    public override void Release()
    {
        isWeighed = !Pointer.IsTap;
        if (isWeighed)
            Game.Weigh(this);
    }

    public override void Tap()
    {
        if (isWeighed && Game.HasWeighedAll)
            Game.AskWhatWasWeighed();
        else if (isWeighed && !Game.HasCompared)
            Game.LeaveOnTheScales(AnswerInTheEnd);
        else
            base.Tap();
    }

    private async Task AnswerInTheEnd()
    {
        StaticGameValues.StampTouch();
        await Wait.Seconds(Look);
        // The host may have been asked to say it again.
        await Wait.Until(() => AwaitsTap);
        base.Tap();
    }
}
