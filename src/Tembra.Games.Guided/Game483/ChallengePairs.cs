namespace Tembra.Games.Guided.Game483;

/// <summary>The pictures of one pair's second challenge.</summary>
public sealed record PartBElements(
    Sprite SmallCirclesPurpleSprites,
    Sprite SmallCirclesOrangeSprites,
    Sprite BoxNumber1Sprites,
    Sprite BoxNumber2Sprites,
    Sprite BoxNumber3Sprites
);
