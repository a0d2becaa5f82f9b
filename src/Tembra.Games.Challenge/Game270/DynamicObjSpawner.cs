namespace Tembra.Games.Challenge.Game270;

/// <summary>A conveyor that carries a row of boxes to the right for as long as the timeline lets it run.</summary>
public sealed class DynamicObjSpawner : Component
{
    public required SceneObject boxParentToMove;

    /// <summary>Where the row starts again.</summary>
    public required SceneObject boxSpawnTransform;

    public required AudioClip toyDropsfxClip;

    /// <summary>From where on the row has its toys.</summary>
    public required float loadedFrom;

    /// <summary>From the middle of the first box to the far side of the last.</summary>
    public required float rowWidth;

    /// <summary>Units a second.</summary>
    public float speed;
    public bool shouldMove;
    public AudioSource? sfxAudioSource;

    private AudioSource platforAudioSource = null!;

    /// <summary>
    /// The belt runs on until the row has its toys and is in full view, so that it never waits empty.
    /// </summary>
    private bool IsOnItsWay =>
        boxParentToMove.Position.X is var left && (left < loadedFrom || left > Screen.Bounds.Max.X - rowWidth);

    public void SetSpeed(float value) => speed = value;

    public void SetShouldMove(bool value) => shouldMove = value;

    protected override void OnStart() =>
        (platforAudioSource, sfxAudioSource) = (
            Owner.Require<AudioSource>(),
            World.Find<AudioManager>()?.sfxAudioSource
        );

    protected override void OnUpdate()
    {
        if (!shouldMove && !IsOnItsWay)
            return;
        boxParentToMove.Position += Vector2.UnitX * speed * Clock.Delta;
        if (!platforAudioSource.IsPlaying)
            platforAudioSource.Play();
    }
}
