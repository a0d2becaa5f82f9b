namespace Tembra.Games.Guided.Game340;

/// <summary>A right option grows, and a wrong one wiggles the first two times. Several neighbours derive from it.</summary>
public class GP_Game_340_ChallengeController : GuidedTapController
{
    protected override Cheer Cheer => Cheer.Plain | Cheer.Grow;
    protected override Reset Reset => Reset.BlankFadingSprites | Reset.Show;
    protected override WrongWiggle WrongWiggle => WrongWiggle.FirstTwo;
}
