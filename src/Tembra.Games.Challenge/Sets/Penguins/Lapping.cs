namespace Tembra.Games.Challenge.Sets.Penguins;

/// <summary>
/// Sends a penguin that has left the stage round again, for as long as the right one has not been found.
/// </summary>
public sealed class Lapping : Component
{
    /// <summary>Just off the stage, to either side.</summary>
    public const float Edge = 9.3f;

    public required PenguinController Game { get; init; }

    protected override void OnLateUpdate()
    {
        if (Owner.Position.X < -Edge && !Game.CurrentChallengeCompleted)
            Owner.Position += Vector2.UnitX * 2 * Edge;
    }
}
