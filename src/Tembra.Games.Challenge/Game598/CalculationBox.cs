namespace Tembra.Games.Challenge.Game598;

/// <summary>What one challenge shows in and around its first three boxes, and the animals that they count.</summary>
public sealed record CalculationBox(Sprite[] equationboxSprites, SceneObject[] animals, Sprite[] ansBoxBorderSprite);
