/*
 * Sets the middle picture when an opportunity starts, sparkles where the tapped option is, then
 * triggers the puff stored at that option's index before the base feedback runs. The arrays must
 * therefore follow the order of the options and of the opportunities.
 */
namespace Tembra.Games.Assessment.Game022;

/// <summary>Options under a middle picture. The tapped one sparkles, and then goes poof.</summary>
public sealed class EE_Game_022ChallengeController : CheckUpController
{
    /// <summary>By option.</summary>
    public required Animator[] poofOption;

    /// <summary>By opportunity.</summary>
    public required Sprite[] spriteMidOption;
    public required SpriteRenderer midObject;
    public required ParticleEmitter sparkle;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            TimesOut = false,
            EveryAnswerCounts = true,
            FeedbackDelay = 1.3,
        };

    public void WiggleOption(int sequenceId) => Wiggles.Shake(OptionObject(sequenceId));

    /// <summary>
    /// Challenges count from 1 and sprites from 0, so challenge 1 shows spriteMidOption[0].
    /// </summary>
    protected override void OnChallengeStarting(int challenge) => midObject.Sprite = spriteMidOption[challenge - 1];

    protected override void OnAnswer(Answer answer) => sparkle.PlayAt(answer.Object.Position);

    protected override Task PlayFeedback(Answer answer)
    {
        ShowSideAvatar();
        poofOption[answer.Index].SetTrigger("Poof");
        return base.PlayFeedback(answer);
    }
}
