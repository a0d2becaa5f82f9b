namespace Tembra.Games.Challenge.Game270;

/// <summary>A conveyor that carries a row of boxes to the right for as long as the timeline lets it run.</summary>
public sealed class DynamicObjSpawner : Component
{
    private const float HalfBox = 0.7f;

    public required SceneObject boxParentToMove;

    /// <summary>Where the row starts again.</summary>
    public required SceneObject boxSpawnTransform;

    public required AudioClip toyDropsfxClip;

    /// <summary>From the middle of the first box to the far side of the last.</summary>
    public required float rowWidth;

    /// <summary>Units a second.</summary>
    public float speed;
    public bool shouldMove;
    public AudioSource? sfxAudioSource;

    private AudioSource platforAudioSource = null!;

    /// <summary>The belt runs on until the row is in full view or out of it.</summary>
    private bool IsCutOff =>
        Screen.Bounds is var view
        && boxParentToMove.Position.X is var left
        && (
            left < view.Min.X + HalfBox && left > view.Min.X - rowWidth
            || left < view.Max.X + HalfBox && left > view.Max.X - rowWidth
        );

    public void SetSpeed(float value) => speed = value;

    public void SetShouldMove(bool value) => shouldMove = value;

    protected override void OnStart() =>
        (platforAudioSource, sfxAudioSource) = (
            Owner.Require<AudioSource>(),
            World.Find<AudioManager>()?.sfxAudioSource
        );

    protected override void OnUpdate()
    {
        if (!shouldMove && !IsCutOff)
            return;
        boxParentToMove.Position += Vector2.UnitX * speed * Clock.Delta;
        if (!platforAudioSource.IsPlaying)
            platforAudioSource.Play();
    }
}
