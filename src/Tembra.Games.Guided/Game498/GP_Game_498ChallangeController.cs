/*
 * Refits the options' colliders at the start of each challenge and runs the bounce in challenge 2.
 * OpenChallenge adds the animator, and ResetWiggle removes it on an answer or when the next
 * challenge starts.
 */
namespace Tembra.Games.Guided.Game498;

/// <summary>Tap areas follow each option's outline. In challenge 2 one option bounces.</summary>
public sealed class GP_Game_498ChallangeController : GuidedController
{
    public const int BouncingChallenge = 2;
    public const int BouncingOption = 1;

    /// <summary>
    /// Starts and ends at offset 0, so the loop repeats without a jump.
    /// </summary>
    private static readonly AnimationClip Bounce = new AnimationClip("bounce", 0.4f, ClipEnd.Loop)
        .Eased(Ease.Linear)
        .Move("", (0, 0, 0), (0.1f, 0, 0.37f), (0.3f, 0, -0.37f), (0.4f, 0, 0));

    public required SpriteBorder spriteBorder;

    private Animator? bounce;

    public override PlayRules PlayRules => PlayRules.Growing;

    protected override void OnAnswer(Answer answer) => ResetWiggle();

    protected override void OnChallengeStarting(int challenge)
    {
        ResetWiggle();
        foreach (var option in Options.Select(option => option.interactionObject))
        {
            // The old collider goes first, or its area would still take taps outside the outline.
            option.Get<Collider>()?.Destroy();
            option.Add(PolygonCollider.Around(option.Picture().Sprite!));
            spriteBorder.UpdateBorder(option);
        }
    }

    protected override void OpenChallenge(int challenge)
    {
        base.OpenChallenge(challenge);
        if (challenge == BouncingChallenge)
            bounce ??= OptionObject(BouncingOption).Add(new Animator { States = new AnimationSet(Bounce) });
    }

    private void ResetWiggle()
    {
        Wiggles.StopAll();
        bounce?.Reset();
        bounce?.Destroy();
        // Cleared so that ??= can add a new animator later.
        bounce = null;
    }
}
