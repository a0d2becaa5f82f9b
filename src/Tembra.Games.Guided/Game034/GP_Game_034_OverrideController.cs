namespace Tembra.Games.Guided.Game034;

/// <summary>
/// The child fills sockets with balls and stars before each question: in the second and third round the balls first,
/// and otherwise in any order.
/// </summary>
public sealed class GP_Game_034_OverrideController : ActivityController
{
    private const float LockedAlpha = 0.5f;

    // In filling order. The first child of a socket shows what is in it.
    public required SceneObject[] ballsInSocket;
    public required SceneObject[] starsInSocket;

    public required SceneObject[] starsofSecond;
    public required SceneObject[] starsofThird;

    // By round.
    public required int[] ballCount;
    public required int[] starCount;
    public required Sprite[] ballSprites;
    public required Sprite[] starSprites;
    public required double[] beforeDragPromptTiming;
    public required double[] beforeBALLDragPromptTiming;
    public required double[] afterBALLDragContinueTimings;
    public required double[] beforeSTARDragPromptTiming;
    public required double[] afterDragContinueTimings;

    public required AudioClip ballSocketClip;
    public required AudioClip starSocketClip;
    public required ParticleEmitter ballParticle;
    public required ParticleEmitter starParticle;

    // The first child of each is the moving hand.
    public required SceneObject tutorialHandForBall;
    public required SceneObject tutorialHandForStar;

    public bool canDragItem;

    private int ballsDragged;
    private int starsDragged;
    private bool ballsDraggingDone;
    private bool draggingDone;

    public bool HasEnoughBalls => ballsDragged >= ballCount[opportunityCount];
    public bool HasEnoughStars => starsDragged >= starCount[opportunityCount];

    protected override bool TakesHostTap => !StaticGameValues.CanClickGameOptions ? canDragItem : draggingDone;

    private bool IsTwoPhase => HasTwoPhases(opportunityCount);

    public static bool HasTwoPhases(int opportunity) => opportunity is 1 or 2;

    public override void StartChallenge()
    {
        base.StartChallenge();
        SocketSetup();
    }

    public override void QuestionFinished()
    {
        if (opportunityCount == 0)
        {
            foreach (var socket in ballsInSocket.Take(ballCount[0]).Concat(starsInSocket.Take(starCount[0])))
                Fill(socket);
            (canDragItem, draggingDone) = (false, true);
        }
        base.QuestionFinished();
    }

    public void AllowDrag()
    {
        timeLineControllerInstance.Pause();
        AllowBeforePrompt();
        WaitForActivity();
    }

    public void AllowBallDrag() => AllowDrag();

    public void AllowStarDrag() => AllowDrag();

    /// <summary>Lets the child go on while the host is speaking.</summary>
    public void AllowBeforePrompt()
    {
        StaticGameValues.StampTouch();
        ShowFrontAvatar();
        canDragItem = true;
    }

    public void ShowBallDragTutorial() => ShowTutorial(tutorialHandForBall, starsAreFree: false);

    public void ShowStarDragTutorial() => ShowTutorial(tutorialHandForStar, starsAreFree: true);

    public void DropBall()
    {
        ballsDragged++;
        FillNext(ballsInSocket, ballSocketClip, ballParticle);
    }

    public void DropStar()
    {
        starsDragged++;
        FillNext(starsInSocket, starSocketClip, starParticle);
    }

    public void VanishSockets()
    {
        foreach (var socket in ballsInSocket.Concat(starsInSocket))
            Fade(socket.Children[0], 0, QuickFade);
    }

    public override void CorrectAnswerFinished()
    {
        CloseOpportunity();
        base.CorrectAnswerFinished();
    }

    public override void SkipAnimFinished()
    {
        CloseOpportunity();
        base.SkipAnimFinished();
    }

    public override void PlayMessagePrompt()
    {
        if (draggingDone)
        {
            base.PlayMessagePrompt();
            return;
        }
        StayInActivity();
        var prompts =
            !IsTwoPhase ? beforeDragPromptTiming
            : ballsDraggingDone ? beforeSTARDragPromptTiming
            : beforeBALLDragPromptTiming;
        PlayFrom(prompts[opportunityCount]);
    }

    public override void PlayHostCharacterPrompt()
    {
        if (draggingDone && !IsTwoPhase)
            base.PlayHostCharacterPrompt();
        else
            PlayMessagePrompt();
    }

    protected override void OnSkip(int challenge) => VanishSockets();

    private static void Fill(SceneObject socket) =>
        (socket.Children[0].Picture().Color, socket.Active) = (Color.White, true);

    private static void Empty(SceneObject[] sockets, Sprite filling)
    {
        foreach (var socket in sockets)
        {
            var picture = socket.Children[0].Picture();
            (picture.Sprite, picture.Alpha, socket.Active) = (filling, 0, false);
        }
    }

    private void SocketSetup()
    {
        Empty(ballsInSocket, ballSprites[opportunityCount]);
        Empty(starsInSocket, starSprites[opportunityCount]);
        foreach (var hand in (SceneObject[])[tutorialHandForBall, tutorialHandForStar])
            (hand.Children[0].Active, hand.Active) = (false, true);
    }

    private void ShowTutorial(SceneObject hand, bool starsAreFree)
    {
        hand.Children[0].Active = true;
        if (!IsTwoPhase)
            return;
        foreach (var star in starsofSecond.Concat(starsofThird))
        {
            Fade(star.Children[0], starsAreFree ? 1 : LockedAlpha, QuickFade);
            star.Require<GP_Game_034_DragDrop>().Enabled = starsAreFree;
        }
    }

    private void FillNext(SceneObject[] sockets, AudioClip sound, ParticleEmitter particles)
    {
        StaticGameValues.StampTouch();
        if (Array.Find(sockets, socket => !socket.Active) is { } free)
        {
            Fill(free);
            audioManagerInstance.PlayAudioClip(sound);
            particles.Owner.Position = free.Position;
            particles.Play();
        }
        CheckDraggedItems();
    }

    private void CheckDraggedItems()
    {
        if (HasEnoughBalls && HasEnoughStars)
        {
            draggingDone = true;
            FinishPhase(afterDragContinueTimings);
            if (!IsTwoPhase)
                Celebrate();
        }
        else if (IsTwoPhase && HasEnoughBalls && !ballsDraggingDone)
        {
            ballsDraggingDone = true;
            FinishPhase(afterBALLDragContinueTimings);
        }
    }

    private void FinishPhase(double[] continuations)
    {
        canDragItem = false;
        ContinueAt(continuations[opportunityCount]);
        ShowFrontAvatar();
    }

    private void CloseOpportunity()
    {
        canDragItem = draggingDone = ballsDraggingDone = false;
        ballsDragged = starsDragged = 0;
        opportunityCount++;
    }
}
