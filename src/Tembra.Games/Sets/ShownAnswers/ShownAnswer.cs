namespace Tembra.Games.Sets.ShownAnswers;

/// <summary>
/// Lets a child point at the answer where the stage shows it, though it is given in another way. She also counts there,
/// so she has only chosen where her finger rests, and whatever else she touches is not judged. She may begin over the
/// host's last word.
/// </summary>
public sealed class ShownAnswer(Stage stage, Func<bool> isPointedAt, Action give) : Component
{
    /// <summary>Seconds after which a child who counts with a finger has finished.</summary>
    private const double Pause = 2;

    /// <summary>Seconds after which she no longer looks for what she has counted among the answers, but waits.</summary>
    private const double LongestSearch = 5;

    /// <summary>
    /// Seconds after which a finger that stays there has been lifted for the game. Had it been lifted sooner, that would have
    /// counted before the game asks again.
    /// </summary>
    private const double LongestTouch = 3;

    /// <summary>Who points at the same spot once more does not count there, but waits for an answer.</summary>
    private const int Enough = 2;

    /// <summary>In units. Who counts goes on further than that.</summary>
    private const float SameSpot = 0.4f;

    /// <summary>Half of what stands in a row in one picture.</summary>
    private const float HalfAStop = 0.7f;

    /// <summary>In units. What moves further has been carried.</summary>
    private const float Still = 0.2f;

    private readonly DrawnLine line = new();

    /// <summary>There are others to show as well, and who goes on to the next has found this one.</summary>
    private Func<bool> isOneOfSeveral = () => false;

    /// <summary>She may also pull it away, as a kite into the sky.</summary>
    private bool isLoose;

    /// <summary>A reminder that follows a mistake need not be heard to its end.</summary>
    private bool cutsIn;

    private bool isHeld;

    /// <summary>The host was still speaking.</summary>
    private bool isEarly;
    private double? shownAt;

    /// <summary>When the finger came down, until it has been asked where it rests.</summary>
    private double? restsSince;

    /// <summary>It has given the answer there, and is still to be lifted.</summary>
    private bool hasRested;

    /// <summary>Where she has pointed last, and how often.</summary>
    private (Vector2 Spot, int Times) pointed;

    /// <summary>In seconds. Who points at it while the host still asks has to wait no longer than that.</summary>
    public double LastWords { get; set; } = 8;

    /// <summary>
    /// At first she may only find out there what to choose. It is her answer if she then waits, or does so when asked again.
    /// </summary>
    public bool IsLookedUp { get; set; }

    /// <summary>The answer is tapped for her.</summary>
    public static ShownAnswer Of(Stage stage, StagedRound round, Func<bool> isPointedAt) =>
        new(stage, isPointedAt, () => Tap(round.Right));

    /// <summary>One of several right answers is.</summary>
    public static ShownAnswer Of(Stage stage, StagedOption answer, Func<bool> isPointedAt) =>
        new(stage, isPointedAt, () => Tap(answer))
        {
            isOneOfSeveral = () =>
                stage.Rounds[stage.Course.ChallengeId - 1].Options.Count(option => option.IsRight) > 1,
        };

    /// <summary>In a picture of a whole row, she may point at the one that is asked for, or pull it out of there.</summary>
    /// <param name="foot">In units, how much of the picture is only a post or a tail, beside which there is nothing.</param>
    /// <param name="isLoose">
    /// Nobody counts along the picture, so she may also take the answer to something else in it.
    /// </param>
    /// <returns>Null if the picture does not show it.</returns>
    public static ShownAnswer? AllowInPicture(
        Stage stage,
        StagedRound round,
        SpriteRenderer picture,
        float foot = 0,
        bool isLoose = false
    )
    {
        if (round.Lesson.AnswerAt is not { } at)
            return null;
        var shown = Of(
            stage,
            round,
            () =>
            {
                var (min, max) = picture.Bounds;
                var row = new Bounds(min with { Y = min.Y + foot }, max);
                return IsIn(row, at, row.Contains(Pointer.Position) ? Pointer.Position : Pointer.PressedAt);
            }
        );
        shown.isLoose = isLoose;
        return picture.Owner.Add(shown);
    }

    /// <summary>Something that the stage shows anyway fits the question, too.</summary>
    public static void AllowLookalike(Stage stage, StagedRound round, SpriteRenderer thing) =>
        round
            .Group.Add(Of(stage, round, () => thing.Owner.IsActive && thing.Bounds.Contains(Pointer.Position)))
            .isLoose = true;

    /// <summary>Some games ask again for what was found in an earlier round, and still stands there.</summary>
    public static void AllowFound(Stage stage, IReadOnlyList<SceneObject> found)
    {
        foreach (var round in stage.Rounds)
        foreach (var earlier in stage.Rounds.Take(round.Index))
            if (earlier.Right.Choice.Value.Equals(round.Right.Choice.Value))
                AllowLookalike(stage, round, found[earlier.Index].Picture());
    }

    /// <summary>Where one thing belongs to one of several places, it goes by itself to the right one.</summary>
    public static void AllowPlaces(Stage stage)
    {
        foreach (var round in stage.Rounds)
        {
            var (thing, place) = (round.Turns[0].Right.Thing, round.Turns[0].Right.Onto!.Require<HitArea>());
            round.Group.Add(
                new ShownAnswer(
                    stage,
                    () => place.Contains(Pointer.Position),
                    () => FetchedAnswers.Fetch(thing, place.Bounds.Center)
                )
            );
        }
    }

    /// <summary>Where all belongs to one place, the right thing goes there by itself.</summary>
    public static void AllowThings(Stage stage)
    {
        foreach (var round in stage.Rounds)
        {
            var (thing, place) = (round.Turns[^1].Right.Thing, round.Turns[^1].Right.Onto!.Require<HitArea>());
            round
                .Group.Add(
                    new ShownAnswer(
                        stage,
                        () =>
                            Vector2.Distance(Pointer.PressedAt, Pointer.Position) < Still
                            && thing.Require<HitArea>().Contains(Pointer.Position),
                        () => FetchedAnswers.Fetch(thing, place.Bounds.Center)
                    )
                )
                .cutsIn = true;
        }
    }

    private static void Tap(StagedOption answer) => answer.Object.Get<InteractionManager>()!.Tap();

    /// <summary>Who draws a ring means its middle, wherever she began.</summary>
    private bool IsMeant =>
        line.RingedIn(DrawnLine.WidestGroup) is { } middle ? Pointer.AsIfTapped(middle, isPointedAt) : isPointedAt();

    /// <summary>Who pulls a wrong answer there, or this to a wrong answer, has not pointed at it.</summary>
    private bool IsWithMistake =>
        !Pointer.IsTap
        && stage.CurrentRound is { } round
        && round.Options.Exists(option =>
            !round.Expects(option)
            && (
                Pointer.LastTarget == option.Object
                    ? stage.StoryAt(Pointer.Position).Any()
                    : Pointer.ObjectAt(Pointer.StagePosition)?.IsWithin(option.Object) == true
            )
        );

    protected override void OnUpdate()
    {
        line.Follow();
        if (Pointer.WentDown)
        {
            (isHeld, isEarly) = (isLoose && isPointedAt(), !stage.Course.AwaitsAnswer);
            (restsSince, hasRested) = (Clock.Time, false);
        }
        if (Pointer.IsDown && !isOneOfSeveral())
        {
            shownAt = null;
            if (!IsResting)
                return;
            restsSince = null;
            hasRested = isPointedAt();
            if (hasRested)
                give();
        }
        else if (Pointer.WentUp && !hasRested && !IsWithMistake && (isHeld || IsMeant))
            (shownAt, pointed) = (Clock.Time, (Pointer.Position, IsSameSpot ? pointed.Times + 1 : 1));
        else if (Pointer.WentUp)
            pointed.Times = 0;
        else if (Clock.Time - shownAt > Patience)
        {
            shownAt = null;
            if (IsOpen)
                give();
        }
    }

    /// <summary>
    /// She may still carry what is under it. In a check-up, which treats all alike, she may still think.
    /// </summary>
    private bool IsResting =>
        Clock.Time - restsSince > LongestTouch
        && Vector2.Distance(Pointer.PressedAt, Pointer.Position) < SameSpot
        && IsOpen
        && !cutsIn
        && !stage.Rules.IsCheckUp;

    private bool IsSameSpot => Vector2.Distance(Pointer.Position, pointed.Spot) < SameSpot;

    private bool IsOpen =>
        stage.Course.AwaitsAnswer || (cutsIn && StaticGameValues.CanClickGameOptions && !stage.Course.IsChallengeOver);

    private double Patience =>
        IsOpen && pointed.Times > Enough ? 0
        : IsOpen && IsLookedUp && stage.CurrentRound?.IsAskedAgain == false ? LongestSearch
        : IsOpen ? Pause
        : isOneOfSeveral() ? double.PositiveInfinity
        : isEarly ? LastWords
        : Pause;

    private static bool IsIn(Bounds picture, float at, Vector2 point) =>
        picture.Contains(point) && Math.Abs(point.X - picture.Min.X - at * picture.Width) < HalfAStop;
}
