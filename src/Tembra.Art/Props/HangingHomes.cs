using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;

namespace Tembra.Art.Props;

/// <summary>Two posts that hold up an animal's home where there is no tree.</summary>
public static class HangingHomes
{
    /// <summary>From the foot of the posts to the middle of the home.</summary>
    public static readonly Vector2 InTheAir = new(0, 2.1f);

    /// <summary>With a beam, and threads from it and the posts to the tips of the web.</summary>
    private static readonly Sprite AroundWeb = Drawn.Sprite(
        "beam on two posts",
        s =>
        {
            s.Shadow(0, 0, 130);
            s.Bold(Forms.Tube("M-130 0V-280M130 0V-280M-146-276H146", 14), Paints.Bark, 3);
            s.Line("M-104-272L124-44M104-272L-124-44M-124-168H124", 0x8F9BC0, 6);
        }
    );

    /// <summary>They hold up the branch on which a hive hangs.</summary>
    private static readonly Sprite BesideHive = Drawn.Sprite(
        "two posts",
        s =>
        {
            s.Shadow(0, 0, 112);
            s.Bold(Forms.Tube("M-102 0V-284M102 0V-290", 14), Paints.Bark, 3);
        }
    );

    /// <summary>Nothing for a home that stands on the ground.</summary>
    public static Sprite? PostsFor(object? home) =>
        home == Pictures.Web ? AroundWeb
        : home == Pictures.Hive ? BesideHive
        : null;
}
