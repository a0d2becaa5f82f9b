namespace Tembra.Server.Catalogue;

/// <summary>One part of the avatar: 1 glasses, 2 hair, 3 shirts, 4 skin, 5 trousers, 6 shoes.</summary>
public sealed record WardrobeCategory(int Id, string Name, IReadOnlyList<WardrobeStyle> Styles);

/// <summary>One choice within a category. Its id is unique in the whole wardrobe.</summary>
public sealed record WardrobeStyle(int Id, string Name, int AssetIndex, ServedPicture? Icon)
{
    /// <summary>Whether a child has to win it first.</summary>
    public bool IsReward { get; init; }

    /// <summary>The categories that cannot be changed while it is worn.</summary>
    public IReadOnlyList<int> Blocks { get; init; } = [];

    public IReadOnlyList<WardrobeColour> Colours { get; init; } = [];
}

/// <summary>A colour variant of a style, with its colours as "#rrggbb".</summary>
public sealed record WardrobeColour(int Id, string Name, string Main, string Highlight);
