/*
 * Adjusts a guided game in which a bird takes the right answer. The scene signals the public
 * methods from its timeline: the wrong option fades after a right answer, and the right one is
 * hidden for the bird's flight. Each new challenge fades the options in again, and only the first
 * goes without a cheer.
 */
namespace Tembra.Games.Guided.Game062;

/// <summary>A bird takes each right answer away. The demonstration plays its feedback like any other answer.</summary>
public sealed class GP_Game_062_ChallengeController : GuidedController
{
    private const double WrongAnswerFade = 0.5;

    private static readonly PlayRules Shown = PlayRules.Guided with
    {
        Demonstration = Demonstration.Jumps,
        DemoOption = 1,
        Mouths = Mouths.SecondAfterIntro,
        SkipFadeTime = 0.75,
        RefreshesOptionsAtEnd = true,
        Cheer = Cheer.None,
    };
    private static readonly PlayRules Played = Shown with { Cheer = Cheer.Mark };

    public override PlayRules PlayRules => ChallengeId == 1 ? Shown : Played;

    public void ChangeMouthAtEndGame() => SwitchToFirstMouthResolver();

    /// <summary>
    /// First throws if no option is marked right, so one must be.
    /// </summary>
    public void DeactivateCorrectOptionBeforeBirdFly() =>
        Options.First(option => option.IsCorrect).interactionObject.Active = false;

    /// <summary>Fades the first wrong option away.</summary>
    public void CheckInWrongAns()
    {
        if (Options.FirstOrDefault(option => !option.IsCorrect) is { } wrong)
            FadeOutOptionSprites(wrong, WrongAnswerFade, 0);
    }

    protected override void OnChallengeStarting(int challenge) => FadeInAllOptions();
}
