namespace Tembra.Games.Challenge.Game118;

/// <summary>The ending stands still until every bubble is popped, or for ten seconds at the most.</summary>
public sealed class Game_118_EndGameBubbleManager : Component
{
    private const double LongestWait = 10;

    public required AudioClip bubblePopClip;
    public required ParticleEmitter bubbleParticleEffect;
    public int totalBubbles = 10;
    public bool endGameStarted;

    private int bubblePopped;

    private static EndingWatch Watch => World.Find<EndingWatch>()!;
    private TimeLineManager timelineManager => Owner.Require<TimeLineManager>();

    public void StartEndGame()
    {
        endGameStarted = true;
        timelineManager.Pause();
        // A reminder would only be heard as the bubbles go.
        Owner.Require<ChallengeController>().Rules.firstPromptDuration = (float)LongestWait;
        Watch.Await(timelineManager.Play, LongestWait);
    }

    public void PopBubble(SceneObject bubble)
    {
        if (!endGameStarted)
            return;
        bubble.Active = false;
        bubbleParticleEffect.PlayAt(bubble.Position);
        Owner.Require<AudioManager>().PlayAudioClip(bubblePopClip);
        if (++bubblePopped < totalBubbles)
            return;
        Watch.Done();
        timelineManager.Play();
    }
}
