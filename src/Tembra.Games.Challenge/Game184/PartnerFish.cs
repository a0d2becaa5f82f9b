namespace Tembra.Games.Challenge.Game184;

/// <summary>A fish that shows its star once it has been found, and cannot be found twice.</summary>
public sealed class PartnerFish : InteractionManager
{
    protected override void SubmitTap()
    {
        if (Option is { IsCorrect: true })
            (Owner.Part(OptionPart.Mark).Active, Owner.Require<Collider>().Enabled) = (true, false);
        base.SubmitTap();
    }
}
