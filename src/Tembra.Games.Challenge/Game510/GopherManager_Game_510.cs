namespace Tembra.Games.Challenge.Game510;

/// <summary>
/// A gopher that pops out of its hole again and again, and pulls a face when it is tapped. It is no answer.
/// </summary>
public sealed class GopherManager_Game_510 : Tappable
{
    public const string Up = "Gopher_Up";
    public const string Down = "Gopher_Down";
    public const string FunnyFace = "Gopher_Face_Changes";
    public const float PopUpTime = 3;

    private const double FaceTime = 2.3;
    private const double HidingTime = 1.1;

    /// <summary>The gopher may pop up.</summary>
    private bool isPlaying = true;

    public AudioClip funnySFX
    {
        init => Sound = value;
    }

    public override bool IsPartOfTheTask => false;

    private Animator Animator => Owner.Require<Animator>();

    public void enabaleGopher()
    {
        isPlaying = true;
        Begin(RunAnimationSequence, takesTaps: true);
    }

    public void disableGopher()
    {
        if (isPlaying)
            Begin(MoveGopherToDown, takesTaps: false);
        isPlaying = false;
    }

    protected override void OnStart() => enabaleGopher();

    protected override void Act() => Begin(PullFace, takesTaps: false);

    /// <summary>The gopher does one thing at a time.</summary>
    private void Begin(Func<Task> routine, bool takesTaps)
    {
        StopAllRoutines();
        Owner.Require<Collider>().Enabled = takesTaps;
        StartRoutine(routine);
    }

    private async Task RunAnimationSequence()
    {
        while (true)
        {
            Animator.Play(Up);
            await Delay(PopUpTime);
        }
    }

    private async Task MoveGopherToDown()
    {
        Animator.Play(Down);
        await Delay(HidingTime);
    }

    private async Task PullFace()
    {
        Animator.Play(FunnyFace);
        await Delay(FaceTime);
        await MoveGopherToDown();
        Owner.Require<Collider>().Enabled = true;
        await RunAnimationSequence();
    }
}
