namespace Tembra.Games.Challenge.Game425;

/// <summary>
/// Shapes must cover a board within a time limit. No answer is wrong, and for a hint the host shows where the missing ones
/// go. Only what is in their way leaves the board.
/// </summary>
public sealed class Game_425ChallangeController : ChallengeController
{
    public int gridCellCount = 9;

    /// <summary>In seconds.</summary>
    public float timeForOpprtunity = 60;

    public required SpriteResolver firstMoutResolver;
    public required SpriteResolver secondMoutResolver;
    public required ParticleEmitter sparkleEffect;
    public required AudioClip socketSound;
    public required AudioClip popSound;

    /// <summary>The boards, by challenge.</summary>
    public required IReadOnlyList<SceneObject> oppParents;

    /// <summary>
    /// How far from a free place a shape may be let go. A whole square away, the child may mean what lies there.
    /// </summary>
    private const float Beside = 0.9f * Polyomino.Cell;

    /// <summary>The same for a place that is taken, whose shapes must go home.</summary>
    private const float Upon = 0.5f * Polyomino.Cell;

    /// <summary>From the middle of a square to its corners.</summary>
    private const float Within = 0.75f * Polyomino.Cell;

    private const double GhostTime = 0.6;
    private const double GhostLeaveTime = 2.5;

    private double OppStartTime;
    private int currentCellCount;

    /// <summary>The first of the two hints was the last one given.</summary>
    private bool firstHint;

    /// <summary>The shapes whose places the last hint has shown.</summary>
    private Game_425InteractionManager[] hinted = [];

    public override PlayRules PlayRules { get; } = PlayRules.Plain;
    protected override int HostReplaysPerChallenge => int.MaxValue;

    private IEnumerable<Game_425InteractionManager> Shapes =>
        Options.Select(option => option.interactionObject.Require<Game_425InteractionManager>());

    private IEnumerable<Game_425InteractionManager> Placed => Shapes.Where(shape => shape.placed);

    /// <summary>The middles of the current board's squares.</summary>
    private Vector2[] Board => [.. oppParents[ChallengeId - 1].Children.Select(square => square.Position)];

    /// <summary>The place that a shape is let go over, and preferably a free one. Null if it is beside the board.</summary>
    public Vector2? PlaceUnder(Game_425InteractionManager shape)
    {
        return Nearest(FreeBeside(Placed), Beside) ?? Nearest(Board, Upon);

        Vector2? Nearest(IReadOnlyList<Vector2> squares, float reach) =>
            DoorFilling
                .PlacesFor(shape, squares)
                .Where(place => Vector2.Distance(place, shape.Owner.Position) < reach)
                .OrderBy(place => Vector2.Distance(place, shape.Owner.Position))
                .Select(place => (Vector2?)place)
                .FirstOrDefault();
    }

    /// <returns>Whether a shape lies there that has room on the door at that place, and now goes there.</returns>
    public bool Put(Vector2 thing, Vector2 place)
    {
        if (
            !StaticGameValues.CanClickGameOptions
            || Shapes.FirstOrDefault(shape => shape.IsWaitingAt(thing)) is not { } shape
            || FreePlaceOver(place, shape) is not { } free
        )
            return false;
        shape.GoTo(free);
        return true;
    }

    /// <summary>Where the shape covers that point, and preferably where the host has shown it.</summary>
    private Vector2? FreePlaceOver(Vector2 point, Game_425InteractionManager shape)
    {
        var meant = hinted.Contains(shape) ? shape.ghost!.Position : point;
        return DoorFilling
            .PlacesFor(shape, FreeBeside(Placed))
            .Where(place => shape.CellsAt(place).Any(cell => Vector2.Distance(cell, point) < Within))
            .OrderBy(place => Vector2.Distance(place, meant))
            .Select(place => (Vector2?)place)
            .FirstOrDefault();
    }

    /// <summary>Sends home what lies where a shape is about to be put.</summary>
    public void Clear(IReadOnlyList<Vector2> cells)
    {
        foreach (var shape in Placed.ToList())
            if (DoorFilling.Without(cells, shape.CellsAt(shape.Owner.Position)).Count < cells.Count)
                shape.Displace();
    }

    public void AddShape(int cellCount)
    {
        currentCellCount += cellCount;
        audioManagerInstance.PlayAudioClip(socketSound);
    }

    public void RemoveShape(int cellCount) => currentCellCount -= cellCount;

    public void SwitchToFirstMouthResolver() => this.SpeakWith(firstMoutResolver);

    public void SwitchToSecondMouthResolver() => this.SpeakWith(secondMoutResolver);

    public void FlyHome(Vector2 home, SceneObject shape, bool reopenInput) =>
        base.MoveObjToAPosition(home, shape, reopenInput);

    public override void MoveObjToAPosition(Vector2 pos, SceneObject objToMove, bool setOppVariable)
    {
        audioManagerInstance.PlayAudioClip(popSound);
        FlyHome(pos, objToMove, setOppVariable);
    }

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        OppStartTime = Clock.Time;
    }

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        if (currentCellCount != gridCellCount)
        {
            ResetVerablesAfterDragDrop();
            return;
        }
        sparkleEffect.Play();
        ScoreCorrectDrop(TapAnswer(sequenceId, isCorrect: true));
        CorrectAnsReactionAfterDrag(optionObj, sequenceId);
    }

    public override void RecordAnswer(Answer answer) => base.RecordAnswer(answer with { Index = -1 });

    public override void StartEndGameAnimation()
    {
        base.StartEndGameAnimation();
        SwitchToFirstMouthResolver();
    }

    protected override void OnQuestionAsked(int challenge) => OppStartTime = Clock.Time;

    protected override void OnUpdate()
    {
        RemindIfIdle();
        if (IsUnderWay && Clock.Time - OppStartTime > timeForOpprtunity)
            TimeOut();
    }

    protected override void OnOptionsShown(int challenge)
    {
        (currentCellCount, firstHint) = (0, false);
        oppParents[Math.Max(0, challenge - 2)].Active = false;
        oppParents[challenge - 1].Active = true;
    }

    protected override void SettleOption(Answer answer) => effectManagerInstance.ResetLayerOfOption(answer.Object);

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        effectManagerInstance.ResetLayerOfOption(option);
        if (reopenInput && !challengeCompleted)
            ResetVerablesAfterDragDrop();
    }

    /// <summary>The shapes need not lie where they are about to be shown.</summary>
    protected override void OnLost(int challenge) => ClearBoard();

    protected override void AnswerHostTap()
    {
        var missing = MakeRoom();
        firstHint = !firstHint && missing is [{ objs.Count: var most }, { objs.Count: var next }, ..] && most > next;
        hinted = firstHint ? missing[..1] : missing;
        JumpToSpecificTime(firstHint ? Times.challangeAutoCompleteTime : Times.challengeSpecialAnimTime);
    }

    public void ShowPlaces() => FadePlaces(1, GhostTime);

    public void HidePlaces() => FadePlaces(0, GhostLeaveTime);

    private void FadePlaces(float opacity, double seconds)
    {
        foreach (var shape in hinted)
            Fade(shape.ghost!.Picture(), opacity, seconds);
    }

    /// <summary>
    /// Sends home as few shapes as possible, so that the others can stay. Returns what is missing then, the biggest first,
    /// with the outlines where it goes.
    /// </summary>
    private Game_425InteractionManager[] MakeRoom()
    {
        var (missing, places) = (
            from kept in Groups(Placed)
            orderby kept.Length descending
            let others = Shapes.Except(kept).OrderByDescending(shape => shape.objs.Count).ToArray()
            let found = DoorFilling.Find(FreeBeside(kept), others)
            where found is not null
            select (others, found)
        ).First();
        foreach (var (shape, place) in missing.Zip(places))
        {
            shape.Displace();
            shape.ghost!.Position = place;
        }
        return missing;
    }

    private IReadOnlyList<Vector2> FreeBeside(IEnumerable<Game_425InteractionManager> shapes) =>
        DoorFilling.Without(Board, shapes.SelectMany(shape => shape.CellsAt(shape.Owner.Position)));

    /// <summary>All, some or none of them.</summary>
    private static IEnumerable<Game_425InteractionManager[]> Groups(IEnumerable<Game_425InteractionManager> shapes) =>
        shapes.Aggregate(
            (IEnumerable<Game_425InteractionManager[]>)
                [
                    [],
                ],
            (groups, shape) => groups.SelectMany(group => new[] { group, [.. group, shape] })
        );

    private void ClearBoard()
    {
        foreach (var shape in Shapes)
            shape.Displace();
    }
}
