namespace Tembra.Games.Assessment.Game1008;

/// <summary>Who carries a crate to the scales may go on to weigh the other one, too, before she chooses.</summary>
public sealed class WeighedCrate : InteractionManager
{
    private EE_Game08_OverrideScript Game => (EE_Game08_OverrideScript)challengeControllerInstance;

    public override void Tap()
    {
        if (Pointer.IsTap || Pointer.TakenByKey is not null)
            base.Tap();
        else if (Pointer.WentUp)
            Weigh();
        else if (Game.HasWeighedAll)
            Game.AskWhatWasWeighed();
        else
            base.Tap();
    }

    private void Weigh()
    {
        StaticGameValues.StampTouch();
        Game.Weigh(this);
        // It counts in any case, as all does in a check-up.
        if (AwaitsTap)
            World.Find<CountedAnswers>()!.Touch(Owner, things: 0, isRight: true, Tap);
    }
}
