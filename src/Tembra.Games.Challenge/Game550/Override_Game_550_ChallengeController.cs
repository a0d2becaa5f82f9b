/*
 * Swaps the pictures of a challenge when the script signals it. Both methods read ChallengeId,
 * which counts from 1, so it must already be that of the new challenge.
 */
namespace Tembra.Games.Challenge.Game550;

/// <summary>Two question pictures and a middle one change with every challenge.</summary>
public sealed class Override_Game_550_ChallengeController : ChallengeTapController
{
    private const double MiddleFadeTime = 0.2;

    /// <summary>By challenge.</summary>
    public required Sprite[] MiddleSprites;

    /// <summary>The left and then the right picture of each challenge.</summary>
    public required Sprite[] Opportunity_Sprites;
    public required SpriteRenderer MiddleSpriteRenderer;
    public required SpriteRenderer LeftSpriteRenderer;
    public required SpriteRenderer RightSpriteRenderer;

    public override PlayRules PlayRules { get; } = PlayRules.QuietSkip;

    public void changeMiddleSprite()
    {
        MiddleSpriteRenderer.Sprite = MiddleSprites[ChallengeId - 1];
        // The renderer starts out unseen, so the first challenge fades it in; later ones just
        // change the sprite.
        if (ChallengeId == 1)
            Fade(MiddleSpriteRenderer, 1, MiddleFadeTime);
    }

    public void changeQuestionSprites()
    {
        // Challenge 3 reads entries 4 and 5. Past the end of the list the lookup gives null, and
        // the picture stays as it is.
        foreach (var (side, picture) in ((SpriteRenderer[])[LeftSpriteRenderer, RightSpriteRenderer]).Index())
            picture.Sprite = Opportunity_Sprites.ElementAtOrDefault(2 * (ChallengeId - 1) + side) ?? picture.Sprite;
    }

    protected override void OnChallengeStarting(int challenge) => ShowSpriteImmediately(0);
}
