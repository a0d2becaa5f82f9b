/*
 * Swaps the shadow and the peeping monster when a challenge starts, and fades the shadow when the
 * timeline asks for it. The sprite arrays and the container list in SetMonsterObject are read with
 * the same zero-based index, so their orders must agree.
 */
namespace Tembra.Games.Challenge.Game587;

/// <summary>The game's keyboard, which has no rule of its own.</summary>
public sealed class Game587_KeyboardAccessibilityManager : StageKeyboard;

/// <summary>
/// A tap game with another shadow in every challenge, and another part of a monster peeping out beside it.
/// </summary>
public sealed class Game587_ChallenegControllerOverride : ChallengeTapController
{
    private const double ShadowFadeTime = 0.35;

    // By challenge.
    public required Sprite[] shadowSprite;
    public required Sprite[] monsterSprite;

    public required SpriteRenderer shadowContainer;
    public required SpriteRenderer greenMonsterHandContainer;
    public required SpriteRenderer zebraMonsterHandContainer;
    public required SpriteRenderer zebraMonsterHeadContainer;

    public override PlayRules PlayRules { get; } =
        PlayRules.RewardAndSound with
        {
            CelebrationTrigger = "Av_F_Sitting_Celeb",
            ThirdWrongAnswer = null,
        };

    public void FadeInShadow() => Fade(shadowContainer, 1, ShadowFadeTime);

    public void FadeOutShadow() => Fade(shadowContainer, 0, ShadowFadeTime);

    protected override void OnChallengeStarting(int challenge)
    {
        // Challenges count from 1 and the arrays from 0, so challenge 1 takes entry 0.
        shadowContainer.Sprite = shadowSprite[challenge - 1];
        SetMonsterObject(challenge - 1);
    }

    private void SetMonsterObject(int index)
    {
        SpriteRenderer[] byChallenge =
        [
            greenMonsterHandContainer,
            zebraMonsterHandContainer,
            greenMonsterHandContainer,
            zebraMonsterHeadContainer,
            greenMonsterHandContainer,
        ];
        // Past the fifth challenge nothing changes, and the last monster stays in view.
        if (index >= byChallenge.Length)
            return;
        // The previous container is emptied before the next is filled. At index 2 the zebra hand
        // is cleared, and the green container comes back with three fingers.
        if (index > 0)
            (byChallenge[index - 1].Sprite, byChallenge[index - 1].Enabled) = (null, false);
        // The owner is activated too, because the scene hides the owners of both zebra containers,
        // and enabling the renderer alone would not show them.
        var shown = byChallenge[index];
        (shown.Sprite, shown.Enabled, shown.Owner.Active) = (monsterSprite[index], true, true);
    }
}
