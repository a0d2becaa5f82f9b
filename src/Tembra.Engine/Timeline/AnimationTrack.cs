/*
 * Wraps each animation in a timeline clip, whose enter, update and exit hooks drive one binding to
 * the target, made on first entry.
 */
namespace Tembra.Engine.Timeline;

/// <summary>Plays keyframed clips on an object in step with the timeline.</summary>
public sealed class AnimationTrack(SceneObject target) : ClipTrack
{
    public override SceneObject BoundObject => target;

    public TimelineClip Add(double start, AnimationClip clip, double? duration = null) =>
        Add(new Keyframes(clip, target) { Start = start, Duration = duration ?? clip.Duration });

    private sealed class Keyframes(AnimationClip clip, SceneObject target) : TimelineClip
    {
        private BoundClip? bound;

        /// <summary>
        /// Entering again reuses the binding, rewound to its beginning.
        /// </summary>
        protected internal override void OnEnter(double offset) => (bound ??= new BoundClip(clip, target)).Rewind();

        protected internal override void OnUpdate(double offset) => bound!.PlayTo((float)offset);

        protected internal override void OnExit()
        {
            // Holding goes to the animation's full length, even where a shorter duration ended the
            // clip sooner.
            if (clip.End == ClipEnd.Hold)
                bound!.PlayTo(clip.Duration);
            else
                bound!.Rest();
        }
    }
}
