namespace Tembra.Tools.Shots;

/// <summary>A family of pictures that the <c>shots</c> command can take.</summary>
public abstract class ShotSource(string name)
{
    public string Name => name;

    /// <summary>A wanted shot is rendered before the next is asked for, so a source may play on between them.</summary>
    public abstract IEnumerable<Shot> Shots();
}
