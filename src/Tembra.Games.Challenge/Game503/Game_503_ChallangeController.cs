/*
 * Moves one shared glitter object to the right answer and shows it for three seconds, while the
 * game goes on without waiting for it.
 */
namespace Tembra.Games.Challenge.Game503;

/// <summary>A right answer glitters for a while, and the wrong ones wait a moment before they fade.</summary>
public sealed class Game_503_ChallangeController : ChallengeTapController
{
    private const double SparkleTime = 3;
    private const double PauseBeforeFading = 0.5;

    public required SceneObject sparkleObject;

    public override PlayRules PlayRules { get; } = PlayRules.Tapped with { ThirdWrongAnswer = null };

    protected override void OnCorrect(Answer answer) =>
        StartRoutine(() => SparkleOnCorrectAnswer(answer.Object, SparkleTime));

    protected override async Task AfterTapScored(Answer answer)
    {
        // Only the tap that completes the challenge is followed by the half second of rest; after
        // others the game carries on at once.
        if (HasAllCorrectAnswers)
            await WaitForSecondAsync(PauseBeforeFading);
    }

    /// <summary>
    /// Position and visibility are set together, so the glitter does not show at its last place.
    /// </summary>
    private async Task SparkleOnCorrectAnswer(SceneObject option, double duration)
    {
        (sparkleObject.Position, sparkleObject.Active) = (option.Position, true);
        await Delay(duration);
        sparkleObject.Active = false;
    }
}
