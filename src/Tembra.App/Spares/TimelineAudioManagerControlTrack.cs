namespace Tembra.App.Spares;

/// <summary>
/// A track whose clips each call an operation of a component on one object, with the place to play from.
/// </summary>
public sealed class TimelineAudioManagerControlTrack(SceneObject target) : ClipTrack
{
    private static readonly string NarrationKey =
        $"{typeof(TimelineAudioManager).FullName}.{nameof(TimelineAudioManager.PlayAudioClipFromSpecificTime)}";

    public override SceneObject BoundObject => target;

    /// <summary>Has the object's <see cref="TimelineAudioManager"/> play one of its clips.</summary>
    public TimelineAudioManagerEventBehaviour Narrate(double start, AudioClip clip) =>
        Add(
            new TimelineAudioManagerEventBehaviour
            {
                Start = start,
                Duration = clip.Length,
                TargetObject = target,
                HandlerKey = NarrationKey,
                ArgValue = clip.Name,
            }
        );
}
