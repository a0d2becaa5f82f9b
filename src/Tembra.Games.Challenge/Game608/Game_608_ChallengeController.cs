/*
 * Shows a whole picture, swaps it for a cut one on a signal from the scene, and answers taps
 * through the parents of the options. RevealOptions puts the whole picture and the plain backings
 * back for each challenge. It must run before ChangeSpriteToCuttSprite in the same challenge,
 * because it hides the cut picture again.
 */
namespace Tembra.Games.Challenge.Game608;

/// <summary>Something whole is cut up in the middle, and the answers lie on backings that grow and wiggle.</summary>
public sealed class Game_608_ChallengeController : ChallengeTapController
{
    private const float Growth = 0.1f;
    private const double RevealTime = 0.01;

    // By challenge.
    public required Sprite[] midOBjSprite;
    public required Sprite[] midOBJSpriteWithouCut;

    // What shows the whole picture, and the cut one.
    public required SceneObject Whole;
    public required SceneObject midObj;

    public override PlayRules PlayRules { get; } =
        PlayRules.RewardAndSound with
        {
            CelebrationTrigger = "S_Celebration",
            SkipFadeTime = 0.5,
            ThirdWrongAnswer = null,
        };

    public void ChangeSpriteToCuttSprite()
    {
        midObj.Picture().Sprite = midOBjSprite[ChallengeId - 1];
        (midObj.Active, Whole.Active) = (true, false);
    }

    protected override void RevealOptions()
    {
        Whole.Picture().Sprite = midOBJSpriteWithouCut[ChallengeId - 1];
        (midObj.Active, Whole.Active) = (false, true);
        FadeOptions(_ => true, RevealTime, 1);
        foreach (var option in Options)
            BackingOf(option).Scale = Vector2.One;
    }

    /// <summary>
    /// Adds 0.1 to both axes, from 1 to 1.1. RevealOptions resets the scale, so growth does not
    /// pile up over the challenges.
    /// </summary>
    protected override void OnCorrect(Answer answer) => BackingOf(answer.Option).Scale += new Vector2(Growth);

    protected override SceneObject? WiggleTarget(int option) => BackingOf(Options[option]);

    /// <summary>
    /// An option without a parent would fail here, so each needs a backing above it.
    /// </summary>
    private static SceneObject BackingOf(OptionDataContainer option) => option.interactionObject.Parent!;
}
