namespace Tembra.Games.Challenge.Game120;

/// <summary>Each challenge's loose shapes, and the two pictures that take turns in its pattern.</summary>
public sealed record Game_120_ChallengeData(IReadOnlyList<Game_120_ChallengeData.OptionData> optionData)
{
    public sealed record OptionData(SceneObject[] DraggedObj, Sprite FirstShapeSprite, Sprite SecondshapeSprite);
}
