using Tembra.Art.Journey;
using Tembra.Art.Sketching;

namespace Tembra.Games.Sets.Launches;

/// <summary>A small rocket stands on the ground until the child has given it what it needs to fly.</summary>
public static class Launching
{
    private static readonly Sprite Fire = Drawn.Sprite("flame of a rocket", Rocket.Flame, Posture.Floats);

    public static SceneObject RocketAt(this Stage stage, Vector2 feet, float size) =>
        stage.Prop(Spacecraft.SmallRocket.OnItsFeet(), feet, size, order: -12);

    /// <summary>What it flies by, which is not seen yet.</summary>
    public static SceneObject Flame(this Stage stage, SceneObject rocket) =>
        stage
            .Prop(Fire, rocket.Position, rocket.Picture().LocalBounds.Height / 2, rocket, rocket.Picture().Order - 1)
            .Hidden();
}
