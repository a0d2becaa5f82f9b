/*
 * Moves an asteroid leftwards while the controller says that things are moving. Entering the
 * interactive area stamps a touch; leaving it while still active plays the skip animation and
 * speeds the asteroid up. Once it has left the exit area it switches itself off.
 */
namespace Tembra.Games.Challenge.Game467;

/// <summary>Flies an asteroid from right to left along its lane, and skips its challenge when it has passed.</summary>
public sealed class Game_467OptionHandler : Component
{
    public const string Interactive = "Interactive";
    public const string ExitArea = "ExitArea";
    private const float Start = 28;
    private const float LeavingSpeed = 7;

    public required float speed;

    private Game_467ChallengeController thisManager => field ??= World.Find<Game_467ChallengeController>()!;

    /// <summary>
    /// Each enabling puts it back at the right end of its lane.
    /// </summary>
    protected override void OnEnable() => Owner.LocalPosition = new Vector2(Start, 0);

    protected override void OnUpdate()
    {
        if (thisManager.IsMoving)
            Owner.LocalPosition -= speed * Clock.Delta * Vector2.UnitX;
    }

    protected override void OnOverlapBegin(Collider other)
    {
        if (other.Owner.Name == Interactive)
            StaticGameValues.StampTouch();
    }

    protected override void OnOverlapEnd(Collider other)
    {
        if (other.Owner.Name == ExitArea)
            Owner.Active = false;
        // An asteroid that is already switched off has not been missed, so it must not skip the
        // challenge.
        if (other.Owner.Name != Interactive || !Owner.IsActive)
            return;
        thisManager.PlaySkipAnimation();
        speed = LeavingSpeed;
    }
}
