namespace Tembra.Games.Challenge.Game184;

/// <summary>
/// A fish that shows its star once it has been found, and cannot be found twice. Brought beside its partner, it has found
/// that one, too.
/// </summary>
public sealed class PartnerFish : InteractionManager
{
    private const float Beside = 1.2f;

    /// <summary>The other fish that is right and still to be found, if the finger is in the water around it.</summary>
    private PartnerFish? Neighbour =>
        World
            .FindAll<PartnerFish>()
            .Find(fish => fish != this && fish is { AwaitsTap: true, Option.IsCorrect: true } && fish.IsNearFinger);

    private bool IsNearFinger => Owner.Require<HitArea>().Bounds.Grown(Beside).Contains(Pointer.Position);

    public override void Release()
    {
        base.Release();
        if (
            Pointer.IsTap
            || !AwaitsTap
            || Option is not { IsCorrect: true }
            || Pointer.ObjectAt(Pointer.StagePosition) is not null
            || Neighbour is not { } partner
        )
            return;
        Tap();
        var round = challengeControllerInstance.ChallengeId;
        Run(async () =>
        {
            await Wait.Until(() => ((IGameCourse)challengeControllerInstance).AwaitsAnswer);
            // She may have touched it meanwhile.
            if (challengeControllerInstance.ChallengeId == round && partner.AwaitsTap)
                partner.Tap();
        });
    }

    protected override void SubmitTap()
    {
        if (Option is { IsCorrect: true })
            (Owner.Part(OptionPart.Mark).Active, Owner.Require<Collider>().Enabled) = (true, false);
        base.SubmitTap();
    }
}
