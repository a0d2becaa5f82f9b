namespace Tembra.Games.Drawing.Painting.Studio;

/// <summary>The scratch of a line being drawn, at the game's volume. It is heard only while the hand moves.</summary>
public sealed class DrawingSound : Component
{
    private const float LongestRest = 0.15f;

    public AudioClip sandDrawClip = Sounds.Scribble;

    private AudioSource sandDrawAudioSource = null!;
    private double lastStep;

    /// <summary>A game that wants silence in some places says so here.</summary>
    public bool playAudio { get; set; } = true;

    protected override void OnCreate() => sandDrawAudioSource = Owner.Add(new AudioSource());

    protected override void OnEnable()
    {
        InputController.onEnableDrawing += PlayDrawingSound;
        InputController.onUpdateDrawing += PlayDrawingSound;
    }

    protected override void OnDisable()
    {
        InputController.onEnableDrawing -= PlayDrawingSound;
        InputController.onUpdateDrawing -= PlayDrawingSound;
    }

    protected override void OnUpdate()
    {
        if (Clock.RealTime - lastStep > LongestRest && sandDrawAudioSource.IsPlaying)
            StopDrawingSound();
    }

    private void StopDrawingSound() => sandDrawAudioSource.Stop();

    private void PlayDrawingSound()
    {
        if (!playAudio)
            return;
        lastStep = Clock.RealTime;
        if (!sandDrawAudioSource.IsPlaying)
            sandDrawAudioSource.PlayOneShot(sandDrawClip, GameVolume.Level);
    }
}
