namespace Tembra.Games.Challenge.Game605;

/// <summary>Knows every counting sparkle, so that no challenge leaves any behind.</summary>
public sealed class Game_605_SparkleManager : Component
{
    public readonly List<SceneObject> instantiatedParticles = [];

    public static Game_605_SparkleManager? SPARKLEMANAGER_INSTANCE => World.Find<Game_605_SparkleManager>();

    public void DestroyAllSparkles()
    {
        instantiatedParticles.ForEach(sparkle => sparkle.Destroy());
        instantiatedParticles.Clear();
    }
}
