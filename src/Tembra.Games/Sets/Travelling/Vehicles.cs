namespace Tembra.Games.Sets.Travelling;

/// <summary>What cars and trains have in common.</summary>
public static class Vehicles
{
    private static readonly Sprite Spokes = Wagons.LooseWheel(26);

    /// <summary>A wheel that stands on the ground, that far along its vehicle.</summary>
    public static SceneObject Wheel(this Stage stage, SceneObject vehicle, float x, float size) =>
        stage.Prop(Spokes, vehicle.Position + new Vector2(x, size / 2), size, vehicle, order: 12);

    /// <summary>Puffs that leave in a direction, given in degrees. The object's scale makes them larger.</summary>
    public static SceneObject Smoke(string name, SceneObject vehicle, Vector2 at, float direction, float size)
    {
        var smoke = new SceneObject(name, vehicle) { LocalPosition = at };
        smoke.Add(
            new ParticleEmitter
            {
                Sprites = [Specks.Puff],
                Rate = 3.5f,
                Loops = true,
                Direction = direction,
                Spread = 25,
                Speed = (1.5f * size, 2 * size),
                Size = (size, 1.3f * size),
                Lifetime = (0.9f, 1.3f),
                SizeOverLife = new((0, 0.4f), (1, 1.2f)),
                Order = -1,
            }
        );
        return smoke;
    }

    /// <summary>
    /// Puts a figure behind a vehicle's side, which hides its legs. The vehicle takes touches in its place.
    /// </summary>
    public static void Board(this SceneObject figure, SceneObject vehicle, Vector2 feet, float scale)
    {
        figure.Parent = vehicle;
        (figure.LocalPosition, figure.Scale) = (feet, new Vector2(scale));
        figure.Child("shadow")?.Active = false;
        figure.Require<Collider>().Destroy();
        figure.Require<SortingGroup>().SortingLayer = SortingLayer.Default;
    }
}
