namespace Tembra.App.Accessibility.KeyboardPlay;

/// <summary>The focus graph of one stage of a game. The focus enters at the first node.</summary>
public sealed class CurrentChallenge
{
    public List<IterationReference> iteration = [];

    public IEnumerable<SceneObject> Objects => iteration.Select(node => node.currentOption).Where(obj => obj.IsAlive());

    public void ReplaceGameObject(SceneObject toReplace, SceneObject replacement)
    {
        foreach (var node in iteration)
            node.ReplaceGameObject(toReplace, replacement);
    }
}
