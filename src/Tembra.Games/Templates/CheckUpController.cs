namespace Tembra.Games.Templates;

/// <summary>
/// A skill check-up. The framework already cheers any answer and ends the opportunity with it; this adds the ways in
/// which check-ups differ from one another.
/// </summary>
public class CheckUpController : ChallengeController
{
    protected void FadeAllBut(Answer answer, float alpha, double seconds) =>
        FadeOptions(option => option != answer.Option, seconds, alpha);
}
