namespace Tembra.Games.Kit.Footings;

/// <summary>Where things belong on the stage, in units from its middle.</summary>
public static class Floor
{
    public static readonly Vector2 Host = new(-6.5f, -3.9f);
    public static readonly Vector2 Avatar = new(6.6f, -3.9f);

    /// <summary>Clear of host, avatar, corner buttons and captions.</summary>
    public static readonly Bounds Play = new(new(-5.2f, -3.9f), new(5.2f, 4.5f));

    /// <summary>For what a question is about.</summary>
    public static readonly Bounds Upper = new(new(-5, 0.2f), new(5, 4.3f));

    /// <summary>For the answers, when there is something above them.</summary>
    public static readonly Bounds Lower = new(new(-5.1f, -3.8f), new(5.1f, -0.2f));

    public static readonly Bounds Captions = new(new(-8, -5), new(8, -4));
}
