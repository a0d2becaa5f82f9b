namespace Tembra.Games.Templates;

/// <summary>
/// A skill check-up. The framework already cheers any answer and ends the opportunity with it; this adds the ways in
/// which check-ups differ from one another.
/// </summary>
public class CheckUpController : ChallengeController
{
    /// <summary>Whether a wrong answer, too, counts toward the answers that the opportunity needs.</summary>
    protected virtual bool EveryAnswerCounts => false;

    /// <summary>Whether a time-out goes straight to the next opportunity. Give such a game fresh options each round.</summary>
    protected virtual bool SkipsDirectly => false;

    protected override bool PlaysSkipSection => !SkipsDirectly;

    protected override double SkipDelay => 0;

    protected override void CountWrongAnswer()
    {
        base.CountWrongAnswer();
        if (EveryAnswerCounts)
            correctAnsGivenForCurrentChallenge++;
    }

    protected static void PlayAt(ParticleEmitter effect, SceneObject place)
    {
        effect.Owner.Position = place.Position;
        effect.Play();
    }

    /// <summary>The first child of an option, which shows that it was chosen.</summary>
    protected static SceneObject MarkOf(SceneObject option) => option.Children[0];

    protected void FadeAllBut(Answer answer, float alpha, double seconds) =>
        FadeOptions(option => option != answer.Option, seconds, alpha);
}
