namespace Tembra.App.Framework.Exits;

/// <summary>Freezes the game under a spoken prompt, and afterwards puts back exactly what it took.</summary>
internal sealed class GameHold
{
    private const double Breath = 0.2;

    private bool isHolding;
    private TimelinePlayer? pausedPlayer;
    private TimelinePlayer? pausedGraph;
    private bool wasPausedByGame;

    public static TimelinePlayer? Timeline => World.FindByTag(GameTags.MainTimeline)?.Get<TimelinePlayer>();

    private static bool IsPausedByGame => World.Find<TimeLineManager>() is { isTimelinePaused: true };

    /// <summary>Holds the game until the prompt has been spoken; the caller then releases it.</summary>
    /// <param name="throughGraph">Pauses the timeline's graph and leaves the player's own state alone.</param>
    public async Task Speak(AudioSource? voice, bool throughGraph = false)
    {
        Begin(throughGraph);
        await Wait.RealSeconds(Breath);
        if (voice?.Clip is not { } prompt)
            return;
        voice.Play();
        await Wait.RealSeconds(prompt.Length + Breath);
    }

    public void Release(bool resumeTimeline = true)
    {
        if (!isHolding)
            return;
        isHolding = false;
        // An answer given during the hold has paused the timeline on its own account, and will move it on itself.
        if (resumeTimeline && pausedPlayer.IsAlive() && (wasPausedByGame || !IsPausedByGame))
            pausedPlayer.Resume();
        if (resumeTimeline && pausedGraph.IsAlive())
            pausedGraph.GraphPaused = false;
        pausedPlayer = pausedGraph = null;
        Clock.Scale = 1;
    }

    /// <summary>For a component that goes away: the application must never be left frozen.</summary>
    public static void Unfreeze()
    {
        if (Clock.Scale == 0)
            Clock.Scale = 1;
    }

    private void Begin(bool throughGraph)
    {
        (isHolding, wasPausedByGame) = (true, IsPausedByGame);
        if (throughGraph)
            (pausedGraph = Timeline)?.GraphPaused = true;
        else if (Timeline is { IsPlaying: true } playing)
            (pausedPlayer = playing).Pause();
        Clock.Scale = 0;
    }
}
