namespace Tembra.Games.Guided.Game321;

/// <summary>
/// A right option sparkles and a wrong one wiggles. The demonstration sparkles only when its section says so.
/// </summary>
public sealed class GP_Game_321_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.SkipSection with
        {
            Mouths = Mouths.SecondAfterIntro,
            WrongWiggle = WiggleMoment.AfterScore,
        };
    protected override Cheer Cheer => IsDemonstrating ? Cheer.None : Cheer.Plain;

    public void PlaySparkle()
    {
        sparkle?.Play();
        if (IsDemonstrating)
            audioManagerInstance.PlaySfxAudios(true);
    }
}
