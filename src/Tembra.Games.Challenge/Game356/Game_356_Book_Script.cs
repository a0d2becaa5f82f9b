namespace Tembra.Games.Challenge.Game356;

/// <summary>The book, which holds the timeline until the child taps it to turn the page.</summary>
public sealed class Game_356_Book_Script : Tappable
{
    // By page.
    public required double[] new_page_time;
    public required double[] prompt_time;

    /// <summary>The seconds after which an idle child is asked again.</summary>
    public required float wait_time;
    public required AudioClip audio_to_play;
    public bool waitfortouch;

    /// <summary>The page that comes next.</summary>
    private int id;
    private TimeLineManager timeline = null!;

    public override bool IsOpen => book_open.Enabled;

    private Collider book_open => Owner.Require<Collider>();

    public void wait_for_input()
    {
        waitfortouch = book_open.Enabled = true;
        timeline.Pause();
    }

    public void update_after_input()
    {
        waitfortouch = book_open.Enabled = false;
        timeline.PauseAndJumpToTime(new_page_time[id++]);
    }

    protected override void OnStart() =>
        (timeline, Sound, book_open.Enabled) = (World.Find<TimeLineManager>()!, audio_to_play, false);

    protected override void OnUpdate()
    {
        if (!waitfortouch || timeline.IdleTime <= wait_time)
            return;
        waitfortouch = false;
        timeline.PauseAndJumpToTime(prompt_time[id]);
    }

    protected override void Act() => update_after_input();
}
