/*
 * Changes speakers only when told to: the scene signals the second mouth after the intro and the
 * first one again before the ending.
 */
namespace Tembra.Games.Guided.Game180;

/// <summary>A card game whose speakers change over by signal.</summary>
public sealed class GP_Game_180_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.SameCards with
        {
            Mouths = Mouths.BySignal,
            RefreshesOptionsAtEnd = true,
            ThirdWrongAnswer = GiveUpRule.PassedUnderChallenge with { Blank = " " },
        };

    public void ChangeMouthResolver() => SwitchToSecondMouthResolver();

    public void EndGameMouthResolver() => SwitchToFirstMouthResolver();
}
