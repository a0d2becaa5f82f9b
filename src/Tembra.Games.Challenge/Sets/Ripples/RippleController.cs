namespace Tembra.Games.Challenge.Sets.Ripples;

/// <summary>
/// The water ripples while a question is open, and is still once a right answer's feedback or a skip is over.
/// </summary>
public abstract class RippleController : ChallengeController
{
    private const double OptionFadeTime = 0.25;

    public required SceneObject[] ripple;

    public override PlayRules PlayRules { get; } = PlayRules.Marked with { ClearsMarks = true };

    public void RippleOn() => Array.ForEach(ripple, ring => ring.Active = true);

    public void RippleOff() => Array.ForEach(ripple, ring => ring.Active = false);

    public void FadeCorrectOptionSprite()
    {
        HideMarks(option => option.IsCorrect);
        FadeOptions(option => option.IsCorrect, OptionFadeTime, 0);
    }

    protected override void OnChallengeEnding(int challenge) => RippleOff();
}
