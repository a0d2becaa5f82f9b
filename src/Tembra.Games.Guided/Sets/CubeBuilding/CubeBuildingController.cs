namespace Tembra.Games.Guided.Sets.CubeBuilding;

/// <summary>
/// Two challenges are answered on one of two cards. In the third the child first lays cubes on a table, and the game
/// lays one whenever the child waits too long.
/// </summary>
public abstract class CubeBuildingController : GuidedController
{
    public const int BuildingChallenge = 3;
    protected const double ObjectFadeTime = 0.7;
    private const double CardFadeTime = 0.35;
    private const double WiggleTime = 0.5;

    /// <summary>The cube in the child's hand.</summary>
    public required SceneObject draggingCube;
    public required SceneObject table;
    public required SceneObject cubePile;

    // The frames of the two cards.
    public required IReadOnlyList<SceneObject> leftCard;
    public required IReadOnlyList<SceneObject> rightCard;

    /// <summary>The row on the table, hidden until each cube arrives, and the look of each.</summary>
    public required IReadOnlyList<SceneObject> ansCube;
    public required IReadOnlyList<Sprite> cubeColors;

    /// <summary>
    /// The sections in which the game moves a cube for the child: in the first phase and in the second.
    /// </summary>
    public required IReadOnlyList<double> jumpTime;
    public int cubeCount;

    protected Vector2 cubeStartpos;

    /// <summary>Counts the steps of a game's own signal within a challenge.</summary>
    protected int count;
    private bool movesCubes;
    private bool arePhasesOver;
    private bool isGamesMove;
    private bool isCubeFlying;

    /// <summary>Cubes are being moved, and none is on its way.</summary>
    public bool TakesCubes => movesCubes && !isCubeFlying;

    /// <summary>The first phase of moving cubes is over.</summary>
    protected abstract bool IsSecondPhase { get; }
    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Mouths = Mouths.BySignal,
            ThirdWrongAnswer = GiveUpRule.PassedQuietly,
            RefreshesOptionsAfterCorrect = true,
            RefreshesOptionsAtEnd = true,
        };

    protected override double PromptTime =>
        !IsSecondPhase ? Times.challangePromptTime
        : arePhasesOver ? Times.challangeSkiptTime
        : Times.challangeFailedPromptTime;

    /// <summary>Ends a section by standing still for the child.</summary>
    public new void WaitForAnswer()
    {
        PauseTimeline();
        base.WaitForAnswer();
    }

    public void AddCube()
    {
        draggingCube.Picture().Enabled = true;
        Fly(
            draggingCube,
            ansCube[cubeCount].Position,
            () =>
            {
                (draggingCube.Picture().Enabled, draggingCube.Position) = (false, cubeStartpos);
                ansCube[cubeCount++].Active = true;
                audioManagerInstance.PlayAudioClip(Sounds.Count(cubeCount));
                ChangeColorOfCube();
                if (cubeCount == ansCube.Count)
                    draggingCube.Active = cubePile.Active = false;
                OnCubeAdded();
            }
        );
    }

    public void FadeInAnsCards()
    {
        FadeInAllOptionSprites();
        FadeCards(1, CardFadeTime);
    }

    public abstract void FadeOutOppObjets();

    protected abstract void OnCubeAdded();

    protected void MoveCubeHome() => Fly(draggingCube, cubeStartpos, () => draggingCube.Picture().Enabled = false);

    /// <summary>Sends a cube somewhere. If that was the game's move, the turn goes back to the child.</summary>
    protected void Fly(SceneObject cube, Vector2 to, Action arrived)
    {
        if (isGamesMove)
            WaitForAnswer();
        (isGamesMove, isCubeFlying) = (false, true);
        TransformAnimation.Fly(
            cube,
            to,
            withScaling: false,
            _ =>
            {
                isCubeFlying = false;
                arrived();
            }
        );
    }

    /// <summary>Plays the section between two phases, or the one that leads to the cards.</summary>
    protected void EndPhase(double section, bool isLast)
    {
        (arePhasesOver, movesCubes) = (isLast, !isLast);
        SetVariablesBeforeAnswerCheck();
        JumpToSpecificTime(section);
    }

    protected void FadeCards(float alpha, double seconds) => FadeEach([.. leftCard, .. rightCard], alpha, seconds);

    protected override void OnStart()
    {
        base.OnStart();
        cubeStartpos = draggingCube.Position;
    }

    protected override void OnUpdate()
    {
        if (!movesCubes)
            base.OnUpdate();
        else if (canStartWaitForAnswer && !isCubeFlying && IdleTime > Rules.firstPromptDuration)
        {
            isGamesMove = true;
            SetVariablesBeforeAnswerCheck();
            JumpToSpecificTime(jumpTime[IsSecondPhase ? 1 : 0]);
        }
    }

    protected override void OnChallengeStarting(int challenge) =>
        (count, draggingCube.Active) = (0, challenge == BuildingChallenge);

    protected override void OpenChallenge(int challenge)
    {
        base.OpenChallenge(challenge);
        movesCubes = challenge == BuildingChallenge && cubeCount == 0;
    }

    protected override void FadeRemainingOptions(Answer answer)
    {
        base.FadeRemainingOptions(answer);
        FadeFrameBeside(answer.Option);
    }

    protected override void ClearMistakes()
    {
        base.ClearMistakes();
        FadeFrameBeside(Options.First(option => option.IsCorrect));
    }

    protected override SceneObject? WiggleTarget(int option) => base.WiggleTarget(option)?.Parent;

    protected override async Task PlayFeedback(Answer answer)
    {
        if (!answer.IsCorrect)
            WiggleWrongAnswer(answer);
        await WaitForSecondAsync(WiggleTime);
        await base.PlayFeedback(answer);
        if (!answer.IsCorrect)
            FadeCards(0, CardFadeTime);
    }

    protected override void BringOptionsBack()
    {
        FadeInAllOptionSprites();
        base.BringOptionsBack();
        FadeInAnsCards();
    }

    private void FadeFrameBeside(OptionDataContainer card) =>
        FadeEach(card == Options[0] ? rightCard : leftCard, 0, CardFadeTime);

    private void ChangeColorOfCube() =>
        draggingCube.Picture().Sprite = cubeColors[Math.Min(cubeCount, cubeColors.Count - 1)];
}
