namespace Tembra.Games.Challenge.Sets.Cubes;

/// <summary>The cubes of one challenge, in the order in which they are laid.</summary>
/// <param name="TargetObject">An entry is emptied when its cube is taken away again.</param>
/// <param name="FirstDragCount">The number on the table that ends the first phase.</param>
/// <param name="SecondDragCount">The number on the table that ends the second.</param>
public sealed record OppTarInfoHolder(
    Sprite[] TargetSprite,
    SceneObject?[] TargetObject,
    int FirstDragCount,
    int SecondDragCount
);
