namespace Tembra.Games.Guided.Game321;

/// <summary>
/// A right option sparkles and a wrong one wiggles. The demonstration sparkles only when its section says so.
/// </summary>
public sealed class GP_Game_321_ChallengeController : GuidedController
{
    private static readonly PlayRules Shown = PlayRules.SkipSection with
    {
        Mouths = Mouths.SecondAfterIntro,
        WrongWiggle = WiggleMoment.AfterScore,
        Cheer = Cheer.None,
    };
    private static readonly PlayRules Played = Shown with { Cheer = Cheer.Plain };

    public override PlayRules PlayRules => ChallengeId == 1 ? Shown : Played;

    public void PlaySparkle()
    {
        sparkle?.Play();
        if (IsDemonstrating)
            audioManagerInstance.PlaySfxAudios(true);
    }
}
