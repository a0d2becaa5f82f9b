/*
 * Changes the options in answer to taps and timeline signals. An answer stops wiggles and running
 * routines, and a correct one also sets its option to the Grown scale.
 */
namespace Tembra.Games.Challenge.Game586;

/// <summary>Any tap stills all options, and the right one is enlarged. A skip only fades them.</summary>
public sealed class Game_586_ChallengeController : ChallengeTapController
{
    private const double FadeInTime = 0.3;
    private const double FadeOutTime = 0.5;

    public override PlayRules PlayRules { get; } = PlayRules.RewardAndSound;

    public void FadeInAllOptions() => FadeOptions(_ => true, FadeInTime, 1);

    public new void FadeOutCorrectAnswer() => FadeOptions(option => option.IsCorrect, FadeOutTime, 0);

    public void ResetAllRotations()
    {
        Wiggles.StopAll();
        StopAllRoutines();
    }

    /// <summary>
    /// OnCorrect leaves an option enlarged, so the scale goes back to 1 at once before the next
    /// challenge.
    /// </summary>
    protected override void OnChallengeStarting(int challenge) => ResizeOptions(1, seconds: 0);

    protected override void OnAnswer(Answer answer) => ResetAllRotations();

    protected override void OnCorrect(Answer answer) => answer.Object.Scale = new Vector2(Grown);
}
