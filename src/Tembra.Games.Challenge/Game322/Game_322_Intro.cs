namespace Tembra.Games.Challenge.Game322;

/// <summary>
/// Runs a book intro on the timeline alone: each waiting point takes a tap, or reminds an idle child of it.
/// </summary>
public sealed class Game_322_Intro : Component
{
    private const float maxIntroTime = 10;

    public required AudioClip clickonPlay;
    public required SceneObject book;

    /// <summary>By waiting point, its reminder.</summary>
    public required double[] prompt;

    /// <summary>By waiting point, the step that follows it.</summary>
    public required double[] nextTime;

    /// <summary>The waiting point that is open or comes next, from 1.</summary>
    private int introId = 1;
    private bool introWaitForAnswer;

    private static TimeLineManager timelineControl => World.Find<TimeLineManager>()!;

    /// <summary>A child who has been told to tap the book need not wait for the end of the sentence.</summary>
    public void OpenBook() => book.Require<Collider>().Enabled = true;

    public void PauseTimeLine()
    {
        timelineControl.Pause();
        book.Require<Collider>().Enabled = introWaitForAnswer = true;
    }

    public void TakeInputIntro()
    {
        book.Require<Collider>().Enabled = introWaitForAnswer = false;
        World.Find<AudioManager>()!.PlayAudioClip(clickonPlay);
        timelineControl.PauseAndJumpToTime(nextTime[introId++ - 1]);
    }

    protected override void OnUpdate()
    {
        if (introWaitForAnswer && timelineControl.IdleTime > maxIntroTime)
            PlayDuringSkip();
    }

    private void PlayDuringSkip()
    {
        timelineControl.PauseAndJumpToTime(prompt[introId - 1]);
        introWaitForAnswer = false;
    }
}
