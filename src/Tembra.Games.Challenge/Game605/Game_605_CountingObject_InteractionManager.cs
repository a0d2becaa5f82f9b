namespace Tembra.Games.Challenge.Game605;

/// <summary>A thing to count. A tap makes it sparkle, and is no answer.</summary>
public sealed class Game_605_CountingObject_InteractionManager : InteractionManager
{
    public required Effect particlePrefab;

    private ParticleEmitter? instantiatedParticle;

    protected override void SubmitTap()
    {
        audioManagerInstance.PlayAudioClip(Sounds.Tap);
        if (!instantiatedParticle.IsAlive())
        {
            instantiatedParticle = particlePrefab.At(Owner.Position);
            Game_605_SparkleManager.SPARKLEMANAGER_INSTANCE?.instantiatedParticles.Add(instantiatedParticle.Owner);
        }
        if (!instantiatedParticle.IsPlaying)
            instantiatedParticle.Play();
    }
}

/// <summary>A counted thing keeps the focus, so that the arrows go on from it.</summary>
public sealed class Game_605_KeyboardAccessibility() : StageKeyboard(new() { KeepsFocusOnExtras = true });
