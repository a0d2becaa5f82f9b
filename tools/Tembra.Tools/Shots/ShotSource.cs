namespace Tembra.Tools.Shots;

/// <summary>A family of pictures that the <c>shots</c> command can take.</summary>
public abstract class ShotSource(string name, bool isShared = false)
{
    public string Name => name;

    /// <summary>Whether each shot stands alone and takes long enough for several processes to share them.</summary>
    public bool IsShared => isShared;

    /// <summary>Whether each shot fills a page of its own, so that no contact sheet is made of them.</summary>
    public virtual bool IsPage => false;

    /// <summary>A wanted shot is rendered before the next is asked for, so a source may play on between them.</summary>
    public abstract IEnumerable<Shot> Shots();
}
