namespace Tembra.Games.Assessment.Game1002;

/// <summary>The circles and stars of one challenge, and the slots that show them once they are placed.</summary>
public sealed record Game_002_ChallengeData(
    Sprite CircleSprite,
    Sprite StarSprite,
    SceneObject[] CircleObject,
    SceneObject[] StarObject,
    SceneObject[] CircleRepalceObject,
    SceneObject[] StarRepalceObjects
);
