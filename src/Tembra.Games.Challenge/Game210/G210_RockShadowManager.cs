/*
 * Switches a loose rock's shadow on while the rock touches the floor's collider and off when it
 * leaves.
 */
namespace Tembra.Games.Challenge.Game210;

/// <summary>The patch of floor on which the three loose rocks cast their shadows.</summary>
public sealed class G210_RockShadowManager : Component
{
    public const int FirstLooseRock = 9;

    private G210_ChallengeController challengeController = null!;

    public void ActivateRockShadow(int seqId, bool isActive) =>
        challengeController.rockShadowObjects.ElementAtOrDefault(seqId - FirstLooseRock)?.Picture().Enabled = isActive;

    protected override void OnCreate() => challengeController = World.Find<G210_ChallengeController>()!;

    protected override void OnOverlap(Collider other) => Shade(other, isActive: true);

    protected override void OnOverlapEnd(Collider other) => Shade(other, isActive: false);

    private void Shade(Collider other, bool isActive)
    {
        if (other.Owner.IsActive && other.Owner.Get<G210_InteractionManager>() is { } rock)
            ActivateRockShadow(rock.sequanceId, isActive);
    }
}
