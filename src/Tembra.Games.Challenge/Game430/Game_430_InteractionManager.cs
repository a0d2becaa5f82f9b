namespace Tembra.Games.Challenge.Game430;

/// <summary>A key that plays its note at every tap, and sparkles if it is the one that comes next.</summary>
public sealed class Game_430_InteractionManager : GameOption<Game_430_ChallengeController>
{
    public required ParticleEmitter keySparkles;
    public required AudioClip keyNote;

    public override void Tap()
    {
        if (Owner.IsActive && StaticGameValues.CanClickGameOptions)
        {
            audioManagerInstance.PlayCharAudioSourceClip(keyNote);
            if (Game.IsNext(Owner))
                Game_430_ChallengeController.SparkleAt(keySparkles, Owner);
        }
        base.Tap();
    }
}
