namespace Tembra.Games.Guided.Game158;

/// <summary>The right option gets its mark, and a skip plays its section.</summary>
public sealed class GP_Game_158ChallengeController : GuidedTapController
{
    protected override Mouths Mouths => Mouths.FirstAtEnd;
    protected override Cheer Cheer => Cheer.Plain | Cheer.Mark;
    protected override Reset Reset => Reset.BlankFadingSprites | Reset.Show;
    protected override bool RaisesMusicForDemonstration => false;
    protected override bool PlaysSkipSection => true;
    protected override double SkipFadeTime => FadeSpeed;
}
