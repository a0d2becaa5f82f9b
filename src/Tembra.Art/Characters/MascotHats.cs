using Tembra.Art.Children;
using Tembra.Art.Sketching;

namespace Tembra.Art.Characters;

/// <summary>The children's hats, placed for a host's head.</summary>
public static class MascotHats
{
    private const float HeadMiddle = -196;
    private const float Size = 1.08f;

    /// <summary>The hat of a hair style, with its pivot between the wearer's feet.</summary>
    public static Sprite Of(int hairdo)
    {
        var style = Wardrobe.Hair.Single(hair => hair.Index == hairdo);
        return Drawn.Sprite(
            $"mascot's {style.Name}",
            s => s.Put(head => style.Hat!.Draw(head, 0), 0, HeadMiddle, Size)
        );
    }
}
