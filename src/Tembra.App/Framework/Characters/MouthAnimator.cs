namespace Tembra.App.Framework.Characters;

/// <summary>Moves a speaker's mouth several times a second, and now and then asks for a gesture.</summary>
public abstract class MouthAnimator : Component
{
    public const string GesturePrefix = "Ges";

    protected const int ClosedMouth = 0;

    private const double StepTime = 0.12;
    private const int MostMouthShapes = 6;
    private const double FirstGestureHeadStart = 2;

    /// <summary>The mouth that moves. The first label of its category is the closed mouth.</summary>
    public SpriteResolver? mouthSprites;

    public AudioSource? characterVoiceAudioSource;
    public bool IsHandGestureRequired = true;
    public string gesTriggerName = GesturePrefix;

    /// <summary>The least seconds between two gestures.</summary>
    public float waitTimeForHandGesture = 3;

    protected int mouthShapeCount = 5;

    private string mouthCategory = "";
    private IReadOnlyList<string> mouthList = [];
    private double lastGestureTime;
    private Routine? talking;

    protected override void OnStart()
    {
        ReadMouthShapes();
        lastGestureTime = Clock.Time - FirstGestureHeadStart;
        StartTalkAnimation();
    }

    public virtual void StartTalkAnimation()
    {
        talking?.Stop();
        talking = Every(StepTime, Step, firstAfter: 0);
    }

    public virtual void StopTalkAnimation() => talking?.Stop();

    public void StopAudioSource()
    {
        StopTalkAnimation();
        characterVoiceAudioSource?.Enabled = false;
    }

    public void PauseAudioSource() => StartTalkAnimation();

    public void SetHandGestureREquired(bool isRequired) => IsHandGestureRequired = isRequired;

    /// <summary>Shows a mouth shape; a number that names none closes the mouth.</summary>
    public void HostCharacterTalk(int shape)
    {
        if (mouthSprites.IsAlive() && mouthList.Count > 0)
            mouthSprites.Set(mouthCategory, mouthList[shape > 0 && shape < mouthShapeCount ? shape : ClosedMouth]);
    }

    public void HostCharacterHandGesture(int shape)
    {
        if (shape <= ClosedMouth || Clock.Time - lastGestureTime <= waitTimeForHandGesture)
            return;
        lastGestureTime = Clock.Time;
        Gesture(gesTriggerName + shape);
    }

    /// <summary>Learns the shapes that the present mouth has.</summary>
    protected void ReadMouthShapes()
    {
        if (mouthSprites is null)
            return;
        mouthCategory = mouthSprites.Category;
        mouthList = mouthSprites.Library.Labels(mouthCategory);
        mouthShapeCount = Math.Min(mouthList.Count, MostMouthShapes);
    }

    /// <summary>Chooses the next mouth shape.</summary>
    protected abstract void Step();

    protected abstract void Gesture(string trigger);

    protected void Speak(int shape)
    {
        HostCharacterTalk(shape);
        if (IsHandGestureRequired)
            HostCharacterHandGesture(shape);
    }
}
