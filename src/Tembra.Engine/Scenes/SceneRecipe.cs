namespace Tembra.Engine.Scenes;

/// <summary>
/// How to build one scene. A public "…Scene" with a parameterless constructor is found without being listed.
/// </summary>
public abstract class SceneRecipe
{
    public abstract string Name { get; }

    /// <summary>Every scene that this class stands for: itself, and perhaps its twins in other languages.</summary>
    public virtual IEnumerable<SceneRecipe> Variants => [this];

    /// <summary>Makes the scene's objects. No hook runs until it has returned.</summary>
    public abstract void Build();

    public static SceneRecipe Of(string name, Action build) => new Inline(name, build);

    private sealed class Inline(string name, Action build) : SceneRecipe
    {
        public override string Name => name;

        public override void Build() => build();
    }
}
