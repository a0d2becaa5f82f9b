namespace Tembra.Games.Challenge.Game448;

/// <summary>
/// After the last challenge, stones bob out of the ground until the child has tapped them all or time is up.
/// </summary>
public sealed class G_44_EndGameFlowManager : Component
{
    public const int StoneCount = 6;
    private const double ScrapingInterval = 2.65;

    /// <summary>The section for the first tap, the second and so on, whichever stone it is on.</summary>
    public required double[] endGameTouchTime;
    public required SceneObject[] endGameObjs;

    /// <summary>The section that plays when time is up.</summary>
    public required double endTime;
    public required double maxDurationTime;

    /// <summary>Plays both the tap and the scraping, so that each cuts the other short.</summary>
    public required AudioSource endGameAudioSource;
    public required AudioClip audioClip;
    public required AudioClip stoneScrappingAudioClip;
    public SceneObject? ParticleEffect;

    public bool hasEndGameStarted;
    public bool hasGameEnded;

    private int endGameOppID;
    private double huntEnd;

    private static EndingWatch Watch => World.Find<EndingWatch>()!;
    private TimeLineManager timeLineControllerInstance => Owner.Require<TimeLineManager>();

    public void EndGameAnimStart()
    {
        Every(ScrapingInterval, PlayStoneScrappingSound, firstAfter: 0);
        foreach (var stone in endGameObjs)
            stone.Active = stone.Require<Collider>().Enabled = true;
    }

    public void EndGameIntroFinished()
    {
        (hasEndGameStarted, huntEnd) = (true, Clock.Time + maxDurationTime);
        ReactionAfterObjectTouch();
    }

    /// <summary>It is the child's turn, for as long as is left of the hunt.</summary>
    public void ReactionAfterObjectTouch()
    {
        timeLineControllerInstance.Pause();
        Watch.Await(SetTrigger, huntEnd - Clock.Time);
    }

    public void SetTrigger()
    {
        StopStoneScrappingSound();
        timeLineControllerInstance.PauseAndJumpToTime(endTime);
    }

    public void PlayStoneScrappingSound() => endGameAudioSource.Play(stoneScrappingAudioClip);

    public void StopStoneScrappingSound()
    {
        hasGameEnded = true;
        CancelCalls();
    }

    public void AnswerTap(Vector2 place)
    {
        ParticleEffect?.Position = place;
        ParticleEffect?.Active = true;
        endGameAudioSource.Play(audioClip);
        Watch.Done();
        timeLineControllerInstance.PauseAndJumpToTime(endGameTouchTime[endGameOppID]);
        if (++endGameOppID == StoneCount)
            StopStoneScrappingSound();
    }
}
