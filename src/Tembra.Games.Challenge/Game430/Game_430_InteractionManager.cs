namespace Tembra.Games.Challenge.Game430;

/// <summary>A key that plays its note at every tap, whether or not it is the one that comes next.</summary>
public sealed class Game_430_InteractionManager : InteractionManager
{
    public required ParticleEmitter keySparkles;
    public required AudioClip keyNote;

    public override void Tap()
    {
        if (Owner.IsActive && StaticGameValues.CanClickGameOptions)
        {
            audioManagerInstance.PlayCharAudioSourceClip(keyNote);
            Game_430_ChallengeController.SparkleAt(keySparkles, Owner);
        }
        base.Tap();
    }
}
