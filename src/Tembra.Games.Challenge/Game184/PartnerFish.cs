namespace Tembra.Games.Challenge.Game184;

/// <summary>
/// A fish that shows its star once it has been found, and cannot be found twice. Who leads it to its partner has found
/// both.
/// </summary>
public sealed class PartnerFish : InteractionManager
{
    private PartnerFish? Partner =>
        challengeControllerInstance
            .Options.Where(option => option.IsCorrect && option.interactionObject != Owner)
            .Select(option => option.interactionObject.Require<PartnerFish>())
            .FirstOrDefault();

    public override void Release()
    {
        base.Release();
        if (Option is { IsCorrect: true } && TakesTap && Partner is { } partner && partner.Owner.IsPulledOnto())
            Run(() => Meet(partner));
    }

    protected override void SubmitTap()
    {
        if (Option is { IsCorrect: true })
            (Owner.Part(OptionPart.Mark).Active, Owner.Require<Collider>().Enabled) = (true, false);
        base.SubmitTap();
    }

    private async Task Meet(PartnerFish partner)
    {
        var challenge = challengeControllerInstance.ChallengeId;
        Tap();
        await Wait.Until(() => StaticGameValues.CanClickGameOptions);
        // If the partner had been found before, another letter is looked for by now.
        if (challengeControllerInstance.ChallengeId == challenge)
            partner.Tap();
    }
}
