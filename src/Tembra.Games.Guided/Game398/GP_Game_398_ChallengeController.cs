/*
 * Keeps one middle picture for all challenges, giving it the new challenge's sprite at the start
 * and using its current position for the sparkle.
 */
namespace Tembra.Games.Guided.Game398;

/// <summary>Two options below a middle picture, at which the right answer sparkles.</summary>
public sealed class GP_Game_398_ChallengeController : GuidedController
{
    public required SpriteRenderer middleOption;

    /// <summary>By challenge.</summary>
    public required Sprite[] middleOptionSprite;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Cheer = Cheer.Plain | Cheer.Grow,
            WrongWiggle = WiggleMoment.AfterScore,
        };

    /// <summary>
    /// Challenges count from 1 and the array from 0, so it needs a sprite for each challenge.
    /// </summary>
    protected override void OnChallengeStarting(int challenge) =>
        middleOption.Sprite = middleOptionSprite[challenge - 1];

    protected override void SparkleFor(Answer answer) => SparkleAt(middleOption.Owner.Position);
}
