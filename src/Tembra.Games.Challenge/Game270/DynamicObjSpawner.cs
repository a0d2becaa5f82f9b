namespace Tembra.Games.Challenge.Game270;

/// <summary>A conveyor that carries a row of boxes to the right for as long as the timeline lets it run.</summary>
public sealed class DynamicObjSpawner : Component
{
    public required SceneObject boxParentToMove;

    /// <summary>Where the row starts again.</summary>
    public required SceneObject boxSpawnTransform;

    public required AudioClip toyDropsfxClip;

    /// <summary>Units a second.</summary>
    public float speed;
    public bool shouldMove;
    public AudioSource? sfxAudioSource;

    private AudioSource platforAudioSource = null!;

    public void SetSpeed(float value) => speed = value;

    public void SetShouldMove(bool value) => shouldMove = value;

    protected override void OnStart() =>
        (platforAudioSource, sfxAudioSource) = (
            Owner.Require<AudioSource>(),
            World.Find<AudioManager>()?.sfxAudioSource
        );

    protected override void OnUpdate()
    {
        if (!shouldMove)
            return;
        boxParentToMove.Position += Vector2.UnitX * speed * Clock.Delta;
        if (!platforAudioSource.IsPlaying)
            platforAudioSource.Play();
    }
}
