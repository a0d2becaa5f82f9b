/*
 * Switches an object's picture and ground shadow in every late update, by whether its feet are
 * inside the pond.
 */
namespace Tembra.Games.Challenge.Game220;

/// <summary>Whoever is in the pond has their legs under water, and no shadow.</summary>
internal sealed class Bather : Component
{
    private static readonly Vector2 Pond = new(0, -2.9f);
    private static readonly Vector2 Reach = new(5.2f, 1.3f);
    private static readonly Vector2 Feet = new(0, -0.5f);

    private Sprite ashore = null!;

    public required Sprite InWater { get; init; }

    /// <summary>
    /// An ellipse around Pond: at (0, -2.1) the feet are 0.3 / 1.3 = 0.23 from its centre, so wet.
    /// </summary>
    public static bool IsWetAt(Vector2 place) => ((place + Feet - Pond) / Reach).Length() < 1;

    protected override void OnCreate() => ashore = Owner.Picture().Sprite!;

    protected override void OnLateUpdate()
    {
        var isWet = IsWetAt(Owner.Position);
        (Owner.Picture().Sprite, Owner.Require<GroundShadow>().Enabled) = (isWet ? InWater : ashore, !isWet);
    }
}
