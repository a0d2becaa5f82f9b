namespace Tembra.Games.Named.Welcome;

/// <summary>A thing to tap in the welcome game. A star that is on its way to the chest takes no second tap.</summary>
public sealed class Welcome_To_Tembra_InteractionManager : InteractionManager
{
    protected override void SubmitTap()
    {
        var option = Option!;
        base.SubmitTap();
        if (option.IsCorrect)
            (option.tappedOnce, Owner.Require<Collider>().Enabled) = (true, false);
    }
}
