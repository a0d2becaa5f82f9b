namespace Tembra.Games.Templates;

/// <summary>
/// A core game in which the child taps the answer: the framework's rule, and the usual ways to dress it.
/// </summary>
public class ChallengeTapController : ChallengeController
{
    /// <summary>The size of a right answer, in the games that grow it.</summary>
    protected const float Grown = 1.1f;

    /// <summary>Plays on every right answer, in a game whose scene gives one.</summary>
    public ParticleEmitter? sparkle;

    public override PlayRules PlayRules => PlayRules.Tapped;

    public virtual void WiggleOption(SceneObject objToWiggle) => WiggleAsWrong(objToWiggle);

    public void FadeOutCorrectAnswer() => FadeOptions(option => option.IsCorrect, FadeSpeed, 0);

    protected override void SparkleFor(Answer answer) => sparkle?.PlayAround(answer.Object);

    protected override void WiggleWrongAnswer(Answer answer)
    {
        if (WiggleTarget(answer.Index) is { } target)
            WiggleOption(target);
    }
}
