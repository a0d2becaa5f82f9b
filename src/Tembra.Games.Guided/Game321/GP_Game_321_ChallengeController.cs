using Tembra.Games.Guided.Skipping;

namespace Tembra.Games.Guided.Game321;

/// <summary>A right option sparkles and a wrong one wiggles. The demonstration sparkles only when its section says so.</summary>
public sealed class GP_Game_321_ChallengeController : SkipSectionController
{
    protected override Mouths Mouths => Mouths.SecondAfterIntro;
    protected override Cheer Cheer => IsDemonstrating ? Cheer.None : Cheer.Plain;
    protected override WrongWiggle WrongWiggle => WrongWiggle.AtOnce;

    public void PlaySparkle()
    {
        sparkle?.Play();
        if (IsDemonstrating)
            audioManagerInstance.PlaySfxAudios(true);
    }
}
