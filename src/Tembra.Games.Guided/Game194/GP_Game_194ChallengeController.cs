namespace Tembra.Games.Guided.Game194;

/// <summary>A tap game that leaves the sparkle, the change of speakers and the end of a skip to its timeline.</summary>
public sealed class GP_Game_194ChallengeController : GuidedTapController
{
    protected override Mouths Mouths => Mouths.BySignal;
    protected override Cheer Cheer => Cheer.Sound;
    protected override Reset Reset => Reset.BlankFadingSprites;
    protected override bool RaisesMusicForDemonstration => false;
    protected override bool PlaysSkipSection => true;

    public void playParticleSystem() => SparkleAt(OptionObject(ansId).Position);
}
