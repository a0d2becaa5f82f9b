using Tembra.Games.Guided.Sets.TileSums;

namespace Tembra.Games.Guided.Game598;

public sealed record Digit_GP_Game_598 : NumberTile
{
    public Digit_GP_Game_598(NumberTile tile)
        : base(tile) { }

    /// <summary>True while the tile rests, and false while it is carried.</summary>
    public bool isBeingDrag => !dragDigit.Owner.Require<InteractionManager>().shouldMove;
}

/// <summary>The fruit in the three boxes of one challenge.</summary>
public sealed record GP_Game_598_Fruit(
    SpriteRenderer[] box1Fruites,
    SpriteRenderer[] box2Fruites,
    SpriteRenderer[] box3Fruites
)
{
    public SpriteRenderer[][] Boxes => [box1Fruites, box2Fruites, box3Fruites];
}

/// <summary>One challenge's prompts, by how many slots are filled.</summary>
public sealed record RePromptTime(double[] promptTime);
