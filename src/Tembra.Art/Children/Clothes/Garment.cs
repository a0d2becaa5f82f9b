namespace Tembra.Art.Children.Clothes;

/// <summary>One style in the wardrobe. Saved avatars refer to it by its index, so an index is never reused.</summary>
public abstract record Garment(int Index, string Name)
{
    /// <summary>A reward has to be won; everything else is there for every child.</summary>
    public bool IsReward { get; init; }
}
