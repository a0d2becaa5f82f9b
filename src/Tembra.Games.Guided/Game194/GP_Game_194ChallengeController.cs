namespace Tembra.Games.Guided.Game194;

/// <summary>A tap game that leaves the sparkle, the change of speakers and the end of a skip to its timeline.</summary>
public sealed class GP_Game_194ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Mouths = Mouths.BySignal,
            Cheer = Cheer.Sound,
        };

    public void playParticleSystem() => SparkleAt(OptionObject(ansId).Position);
}
