/*
 * Runs a game in which the right option flies to a target and is replaced by the object waiting
 * there. A right tap and a shown answer both go through TransportCorrectAns, so they end in the
 * same state.
 */
namespace Tembra.Games.Guided.Game434;

/// <summary>The right option travels to its place, also when the challenge is skipped.</summary>
public sealed class GP_Game_434_ChallengeController : GuidedController
{
    private const double TravelTime = 0.6;
    private const float HopHeight = 0.8f;
    private const float LandingSize = 0.6f;

    /// <summary>By challenge: where the right option goes, and what shows it there.</summary>
    public required SceneObject[] targetObj;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Cheer = Cheer.Sound,
            ShowsOnlyChallengeChild = true,
        };

    protected override void OnCorrect(Answer answer) => TransportCorrectAns(answer.Object);

    protected override void OnWrong(Answer answer)
    {
        if (wrongAnsGivenCount < WrongAnswerLimit)
            WiggleWrongAnswer(answer);
    }

    protected override Task ShowAnswer()
    {
        foreach (var option in Options.Where(option => option.IsCorrect))
            TransportCorrectAns(option.interactionObject);
        // Waits out the flight, so that whoever awaits this goes on when the option is due to
        // land.
        return WaitForSecondAsync(TravelTime);
    }

    private void TransportCorrectAns(SceneObject objToMove)
    {
        // The size is noted before the option shrinks to 0.6 of it. On landing the hidden option
        // gets it back, so it does not start its next use too small.
        var (target, size) = (targetObj[ChallengeId - 1], objToMove.Scale);
        objToMove.ScaleTo(LandingSize * size, TravelTime);
        objToMove
            .ArcTo(target.Position, HopHeight, TravelTime)
            .Then(() =>
            {
                (target.Active, objToMove.Active, objToMove.Scale) = (true, false, size);
                // There is no sparkle once the mistakes have reached the limit.
                if (wrongAnsGivenCount < WrongAnswerLimit)
                    SparkleAt(target.Position);
            });
    }
}
