/*
 * Fades the options of a challenge in and out and makes the right one grow when it is tapped.
 * Options are at zero opacity from the start of a challenge until FadeInAllOptions runs.
 */
namespace Tembra.Games.Challenge.Game437;

/// <summary>A right answer sparkles and grows. The third wrong one clears the options and moves on.</summary>
public sealed class Game_437_ChallengeController : ChallengeTapController
{
    private const double QuickFade = 0.25;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            WrongWiggle = WiggleMoment.Never,
            ThirdWrongAnswer = GiveUpRule.TimedOutQuietly,
        };

    public void FadeInAllOptions()
    {
        FadeOptions(_ => true, FadeSpeed, 1);
        // Undoes ScaleOpp, which leaves the tapped option grown.
        foreach (var option in Options)
            option.interactionObject.Scale = Vector2.One;
    }

    public void FadeOutAllOption() => FadeOptions(option => option.IsCorrect, QuickFade, 0);

    /// <summary>
    /// Uses ansId, so it has to run after a tap has set it, as it does from OnCorrect.
    /// </summary>
    public void ScaleOpp() => OptionObject(ansId).Scale = new Vector2(Grown);

    protected override void OnChallengeStarting(int challenge) => FadeAllOptions(0);

    protected override void OnCorrect(Answer answer) => ScaleOpp();
}
