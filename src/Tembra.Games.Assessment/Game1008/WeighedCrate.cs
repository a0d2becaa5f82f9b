namespace Tembra.Games.Assessment.Game1008;

/// <summary>Who carries a crate to the scales may go on to weigh the other one, too, before she chooses.</summary>
public sealed class WeighedCrate : InteractionManager
{
    private EE_Game08_OverrideScript Game => (EE_Game08_OverrideScript)challengeControllerInstance;

    public override void Release()
    {
        if (!Pointer.IsTap)
            Game.Weigh(this);
    }

    public override void Tap()
    {
        if (!Pointer.IsTap && Pointer.TakenByKey is null && Game.HasWeighedAll)
            Game.AskWhatWasWeighed();
        else
            base.Tap();
    }
}
