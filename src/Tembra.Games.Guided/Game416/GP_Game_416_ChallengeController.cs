/*
 * Runs a game whose options breathe in challenges 2 and 3. The scene's cues start the animators
 * one by one, an answer stops the pair, and the end of a mistake's explanation starts it again.
 * Each challenge's things are switched on at its start and off when it is left.
 */
namespace Tembra.Games.Guided.Game416;

/// <summary>
/// Each challenge has its own pair of options. Those of challenges 2 and 3 move, except while one is judged.
/// </summary>
public sealed class GP_Game_416_ChallengeController : GuidedController
{
    public required Animator opp2LeftAnim;
    public required Animator opp2RightAnim;
    public required Animator opp3LeftAnim;
    public required Animator opp3RightAnim;

    /// <summary>The things of each challenge.</summary>
    public required SceneObject[] Opp;

    /// <summary>By option.</summary>
    public required ParticleEmitter[] sparkles;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            WrongWiggle = WiggleMoment.AfterScore,
            RefreshesOptionsAtEnd = true,
        };

    /// <summary>
    /// The pair follows the current challenge. In challenge 1 the array is empty, so stopping and
    /// playing do nothing there.
    /// </summary>
    private Animator[] OptionAnimations =>
        ChallengeId switch
        {
            2 => [opp2LeftAnim, opp2RightAnim],
            3 => [opp3LeftAnim, opp3RightAnim],
            _ => [],
        };

    public void StopOptionsAnimation() => Array.ForEach(OptionAnimations, animator => animator.Enabled = false);

    public void PLayOptionsAnimation() => Array.ForEach(OptionAnimations, animator => animator.Enabled = true);

    /// <param name="optId">1 for the left option and 2 for the right.</param>
    public void PlayOption2Animation(int optId) => Start(optId, opp2LeftAnim, opp2RightAnim);

    /// <inheritdoc cref="PlayOption2Animation"/>
    public void PLayOption3Animation(int optId) => Start(optId, opp3LeftAnim, opp3RightAnim);

    public void FadeInOptionObj() => ShowSpriteImmediately(FadeSpeed);

    public void FadeOutOptionObj() => FadeAllOptions(FadeSpeed);

    /// <summary>
    /// Only a mistake sets the options moving again, so that the child can try once more. After a
    /// right answer they stay still.
    /// </summary>
    protected override void OnMistakeExplained(int challenge) => PLayOptionsAnimation();

    /// <summary>
    /// Challenges count from 1 and the array from 0, so challenge 2 shows Opp[1].
    /// </summary>
    protected override void OnChallengeStarting(int challenge) => Opp[challenge - 1].Active = true;

    protected override void OnAnswer(Answer answer) => StopOptionsAnimation();

    protected override void SparkleFor(Answer answer) => sparkles[answer.Index].Play();

    protected override SpriteRenderer FrameOf(OptionDataContainer option) => option.interactionObject.Picture();

    protected override void OnChallengeEnding(int challenge) => FadeOutOptionObj();

    protected override void LeaveChallenge()
    {
        // This comes before the base call, while ChallengeId still names the challenge being left.
        Opp[ChallengeId - 1].Active = false;
        base.LeaveChallenge();
    }

    /// <summary>
    /// An optId of 1 picks the left animator and 2 the right. Any other number finds nothing and
    /// starts nothing.
    /// </summary>
    private static void Start(int optId, params Animator[] pair) => pair.ElementAtOrDefault(optId - 1)?.Enabled = true;
}
