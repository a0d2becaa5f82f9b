using Tembra.Engine.Drawing;

namespace Tembra.Games.Challenge.Game118;

/// <summary>
/// The ending stands still until every bubble is popped, or for ten seconds at the most. A finger that wipes over the
/// bubbles pops them all.
/// </summary>
public sealed class Game_118_EndGameBubbleManager : Component
{
    private const double LongestWait = 10;
    private const float BubbleRadius = 0.8f;

    /// <summary>In units. Whoever moves less taps, or only rests a hand.</summary>
    private const float Slip = 0.3f;

    public required AudioClip bubblePopClip;
    public required ParticleEmitter bubbleParticleEffect;
    public readonly List<SceneObject> bubbles = [];
    public int totalBubbles = 10;
    public bool endGameStarted;

    private int bubblePopped;

    /// <summary>Where the finger was a frame ago.</summary>
    private Vector2 wipedTo;

    private static EndingWatch Watch => World.Find<EndingWatch>()!;
    private TimeLineManager timelineManager => Owner.Require<TimeLineManager>();

    /// <summary>She need not wait until the host has asked for it.</summary>
    public void LetBubblesPop() => endGameStarted = true;

    public void StartEndGame()
    {
        endGameStarted = true;
        if (bubblePopped >= totalBubbles)
            return;
        timelineManager.Pause();
        // A reminder would only be heard as the bubbles go.
        Owner.Require<ChallengeController>().Rules.firstPromptDuration = (float)LongestWait;
        Watch.Await(timelineManager.Play, LongestWait);
    }

    public void PopBubble(SceneObject bubble)
    {
        if (!endGameStarted || !bubble.IsActive)
            return;
        bubble.Active = false;
        bubbleParticleEffect.PlayAt(bubble.Position);
        Owner.Require<AudioManager>().PlayAudioClip(bubblePopClip);
        if (++bubblePopped < totalBubbles)
            return;
        Watch.Done();
        timelineManager.Play();
    }

    protected override void OnUpdate()
    {
        var from = Pointer.WentDown ? Pointer.PressedAt : wipedTo;
        wipedTo = Pointer.Position;
        if (!(Pointer.IsDown || Pointer.WentUp) || Vector2.Distance(Pointer.PressedAt, wipedTo) < Slip)
            return;
        foreach (var bubble in bubbles)
            if (IsNear(bubble.Position, Polyline.NearestOnSegment(bubble.Position, from, wipedTo)))
                PopBubble(bubble);
    }

    private static bool IsNear(Vector2 bubble, Vector2 finger) => Vector2.Distance(bubble, finger) < BubbleRadius;
}
