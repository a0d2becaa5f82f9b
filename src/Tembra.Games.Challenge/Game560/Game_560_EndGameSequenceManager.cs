namespace Tembra.Games.Challenge.Game560;

/// <summary>
/// The balls that are kicked after the last challenge. Once the child has kicked them all, the game goes on.
/// </summary>
public sealed class Game_560_EndGameSequenceManager : Component
{
    public required AudioClip ballShootAudio;
    public required SceneObject[] footBalls;

    /// <summary>The section that follows the child's last kick.</summary>
    public required double timeToJump;

    /// <summary>By ball: whether the child has kicked it.</summary>
    public readonly Dictionary<SceneObject, bool> BallAnimations = [];

    private bool _hasPlayed;

    private static EndingWatch Watch => World.Find<EndingWatch>()!;
    private ChallengeController _challengeController => field ??= World.Find<ChallengeController>()!;

    /// <summary>The child kicks in its own time. Balls that it leaves lying fly by themselves in the end.</summary>
    public void AwaitKicks()
    {
        _challengeController.PauseTimeline();
        Watch.Await(_challengeController.PlayOn);
    }

    public void TurnFootBallCollidersOn() => Array.ForEach(footBalls, ball => ball.Require<Collider>().Enabled = true);

    public void PlayKickSound() => _challengeController.audioManagerInstance.PlayAudioClip(ballShootAudio);

    /// <summary>Sends off the balls that the child has left. They do not count as kicked.</summary>
    public void PlayUnplayedBallAnimation()
    {
        PlayKickSound();
        foreach (var ball in footBalls.Where(ball => !BallAnimations[ball]))
            ball.Require<Game_560_EndGame_Ball_Interaction>().PlayUnplayedKickAnim();
    }

    protected override void OnStart() => Array.ForEach(footBalls, ball => BallAnimations[ball] = false);

    protected override void OnUpdate()
    {
        if (_hasPlayed || BallAnimations.ContainsValue(false))
            return;
        _hasPlayed = true;
        Watch.Done();
        _challengeController.JumpToSpecificTime(timeToJump);
    }
}
