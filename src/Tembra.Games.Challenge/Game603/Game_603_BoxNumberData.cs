namespace Tembra.Games.Challenge.Game603;

/// <summary>The row of boxes of one challenge.</summary>
public sealed record Game_603_Options(Game_603_BoxNumberData[] boxData);

/// <summary>One box of a row.</summary>
/// <param name="highlightingObj">Its outline, shown while it is empty.</param>
/// <param name="numbersActivate">Its number, shown while it is filled.</param>
/// <param name="indexActive">Its place in the row.</param>
/// <param name="correctNumber">Also the index of the option that shows this number.</param>
public sealed record Game_603_BoxNumberData(
    SceneObject highlightingObj,
    SceneObject numbersActivate,
    int indexActive,
    int correctNumber
)
{
    public bool isCorrectAns;

    public bool IsFilled
    {
        get => numbersActivate.Active;
        set => (numbersActivate.Active, highlightingObj.Active) = (value, !value);
    }

    /// <summary>Where its number goes in a poof.</summary>
    public Vector2 PoofPlace => numbersActivate.Position + new Vector2(0, 0.3f);

    public void TakeTaps(bool takesThem) =>
        highlightingObj.Require<Collider>().Enabled = numbersActivate.Require<Collider>().Enabled = takesThem;
}
