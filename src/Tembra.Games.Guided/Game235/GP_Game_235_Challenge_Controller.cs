/*
 * Swaps the picture in the middle as a challenge starts and otherwise leaves play to
 * GuidedController under adjusted rules.
 */
namespace Tembra.Games.Guided.Game235;

/// <summary>Options beside a middle picture that changes with every challenge.</summary>
public sealed class GP_Game_235_Challenge_Controller : GuidedController
{
    public required SpriteRenderer middleOption;

    /// <summary>By challenge.</summary>
    public required Sprite[] middleOptionSprite;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Mouths = Mouths.FirstAtEnd | Mouths.GesturesAtEnd,
            RefreshesOptionsAfterCorrect = true,
        };

    /// <summary>
    /// Challenges count from 1, so challenge 1 takes sprite 0; the array needs a sprite for each
    /// challenge.
    /// </summary>
    protected override void OnChallengeStarting(int challenge) =>
        middleOption.Sprite = middleOptionSprite[challenge - 1];
}
