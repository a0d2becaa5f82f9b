namespace Tembra.App.Framework.Characters;

/// <summary>
/// The lip sync of a game: while the host's voice is heard, the mouth takes a new shape at every step.
/// </summary>
public class CharacterAnimator : MouthAnimator
{
    /// <summary>The voice that speaks while the timeline stands still.</summary>
    public AudioSource? altCharacterVoiceAudioSource;

    protected TimeLineManager? timelineManagerInstance;

    private int lastLipValForWebGL = -1;

    /// <summary>Asks the hosts for a gesture, by its trigger.</summary>
    public static event Action<string>? OnPlayHostAnim;

    /// <summary>Raises <see cref="OnPlayHostAnim"/>, also for a game that has a lip sync of its own.</summary>
    public static void RequestGesture(string trigger) => OnPlayHostAnim?.Invoke(trigger);

    protected virtual bool IsSpeaking =>
        timelineManagerInstance switch
        {
            null => characterVoiceAudioSource is { IsPlaying: true },
            { isTimelinePaused: true } => altCharacterVoiceAudioSource is { IsPlaying: true },
            var timeline => timeline.CheckIsDirectorOnAudioClip(),
        };

    /// <summary>Hands the voice to another speaker, whose mouth must have the same labels.</summary>
    public virtual void ChangeMouthSprite(SpriteResolver? mouth)
    {
        if (mouth is null)
            return;
        if (mouth != mouthSprites)
            HostCharacterTalk(ClosedMouth);
        (mouthSprites, lastLipValForWebGL) = (mouth, ClosedMouth);
    }

    protected override void OnStart()
    {
        timelineManagerInstance = World.Find<TimeLineManager>();
        base.OnStart();
    }

    protected override void Step() => AnimateChrForWebGL();

    protected override void Gesture(string trigger) => RequestGesture(trigger);

    /// <summary>Any shape but the last one while the voice is heard, and the closed mouth otherwise.</summary>
    private void AnimateChrForWebGL()
    {
        if (!IsSpeaking || mouthShapeCount < 2)
        {
            HostCharacterTalk(ClosedMouth);
            return;
        }
        lastLipValForWebGL = (Math.Max(lastLipValForWebGL, 0) + Chance.Range(1, mouthShapeCount)) % mouthShapeCount;
        Speak(lastLipValForWebGL);
    }
}
