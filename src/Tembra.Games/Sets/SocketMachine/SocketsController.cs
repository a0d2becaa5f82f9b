namespace Tembra.Games.Sets.SocketMachine;

/// <summary>The child fills sockets with so many balls and stars before each question.</summary>
public abstract class SocketsController : ChallengeController
{
    protected const double QuickFade = 0.25;

    /// <summary>What is let go this close to a socket is meant for it.</summary>
    private const float Reach = 0.7f;

    /// <summary>The running round, from 0, by which the game's own lists are read.</summary>
    public int opportunityCount;

    // In filling order.
    public required SceneObject[] ballsInSocket;
    public required SceneObject[] starsInSocket;

    // By round.
    public required int[] ballCount;
    public required int[] starCount;
    public required Sprite[] ballSprites;
    public required Sprite[] starSprites;
    public required double[] beforeDragPromptTiming;
    public required double[] afterDragContinueTimings;

    public required AudioClip ballSocketClip;
    public required AudioClip starSocketClip;
    public required ParticleEmitter ballParticle;
    public required ParticleEmitter starParticle;

    public bool canDragItem;
    private int ballsDragged;
    private int starsDragged;
    protected bool draggingDone;

    public bool HasEnoughBalls => ballsDragged >= ballCount[opportunityCount];

    public bool HasEnoughStars => starsDragged >= starCount[opportunityCount];

    /// <summary>Something is in the machine, but the child has not been asked about it yet.</summary>
    public bool HasBegun => ballsDragged + starsDragged > 0;

    protected override void OnChallengeStarting(int challenge) => SocketSetup();

    public virtual void AllowDrag()
    {
        timeLineControllerInstance.Pause();
        AllowBeforePrompt();
    }

    /// <summary>Lets the child go on while the host is speaking.</summary>
    public void AllowBeforePrompt()
    {
        ShowFrontAvatar();
        canDragItem = true;
    }

    /// <param name="at">Where it has been let go.</param>
    public void DropBall(Vector2 at)
    {
        ballsDragged++;
        FillNext([.. ballsInSocket.Take(ballCount[opportunityCount])], at, ballSocketClip, ballParticle);
    }

    /// <inheritdoc cref="DropBall"/>
    public void DropStar(Vector2 at)
    {
        starsDragged++;
        FillNext([.. starsInSocket.Take(starCount[opportunityCount])], at, starSocketClip, starParticle);
    }

    public void VanishSockets()
    {
        foreach (var socket in ballsInSocket.Concat(starsInSocket))
            Fade(socket.Part(OptionPart.Picture), 0, QuickFade);
    }

    protected override void OnQuestionClearing(int challenge) => VanishSockets();

    protected override void OnChallengeEnding(int challenge) => CloseOpportunity();

    /// <summary>A ball or a star has gone in.</summary>
    protected abstract void CheckDraggedItems();

    protected virtual void SocketSetup()
    {
        Empty(ballsInSocket, ballSprites[opportunityCount]);
        Empty(starsInSocket, starSprites[opportunityCount]);
    }

    protected static void Fill(SceneObject socket) =>
        (socket.Part(OptionPart.Picture).Picture().Color, socket.Active) = (Color.White, true);

    private static void Empty(SceneObject[] sockets, Sprite filling)
    {
        foreach (var socket in sockets)
        {
            var picture = socket.Part(OptionPart.Picture).Picture();
            (picture.Sprite, picture.Alpha, socket.Active) = (filling, 0, false);
        }
    }

    /// <summary>Fills the socket on which the thing has been let go, or else the first one that is free.</summary>
    private void FillNext(SceneObject[] sockets, Vector2 at, AudioClip sound, ParticleEmitter particles)
    {
        var free = Array.FindAll(sockets, socket => !socket.Active);
        if (
            (Array.Find(free, socket => Vector2.Distance(socket.Position, at) < Reach) ?? free.FirstOrDefault()) is
            { } socket
        )
        {
            Fill(socket);
            audioManagerInstance.PlayAudioClip(sound);
            particles.PlayAt(socket.Position);
        }
        CheckDraggedItems();
    }

    private void CloseOpportunity()
    {
        canDragItem = draggingDone = false;
        ballsDragged = starsDragged = 0;
        opportunityCount++;
    }
}
