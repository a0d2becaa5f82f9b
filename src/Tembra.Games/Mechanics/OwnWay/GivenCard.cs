namespace Tembra.Games.Mechanics;

/// <summary>
/// There are cards and one place for them, as in many check-ups. Who hands a card to somebody, rings it, or draws a line to
/// it from what the question shows, has given that, too, and right or wrong it goes to the place by itself. So does the
/// right one if she brings it there while the host still asks; nobody is wrong who has not heard the question.
/// </summary>
public sealed class GivenCard(Stage stage, SceneObject place) : Component
{
    private RingedAnswer rings = null!;
    private bool isFromStory;

    /// <summary>The game took answers as the finger came down. It does not while it looks at what has been let go.</summary>
    private bool isAwaited;

    /// <summary>The card has come into her hand, and so the game judges itself where she lets it go.</summary>
    private bool isCarried;
    private (SceneObject Card, double Time)? given;

    /// <summary>Where it was a frame ago.</summary>
    private Vector2 last;

    /// <summary>Where else a card may be let go.</summary>
    public Predicate<Vector2> AlsoTakes { get; init; } = _ => false;

    /// <summary>In seconds. Who has not heard the end of a question plays with the cards before it.</summary>
    public double LastWords { get; init; } = EarlyAnswer.LastWords;

    private HitArea Area => place.Get<HitArea>()!;

    private List<StagedOption> Cards => stage.CurrentRound?.Options ?? [];

    protected override void OnStart() => rings = World.Find<RingedAnswer>()!;

    protected override void OnUpdate()
    {
        if (Pointer.WentDown)
        {
            (isFromStory, isCarried) = (stage.StoryAt(Pointer.Position).Any(), false);
            isAwaited = stage.Course.AwaitsAnswer;
            if (Cards.Exists(IsTouched))
                given = null;
        }
        isCarried |= Pointer.Target?.IsInHand == true;
        if (Pointer.WentUp && Cards.Find(IsGiven) is { } option && (isAwaited || option.IsRight))
            given = (option.Object, Clock.Time);
        if (stage.Course.IsChallengeOver || Clock.Time - given?.Time > LastWords)
            given = null;
        if (given is not var (card, time))
            return;
        var isAtRest = Vector2.Distance(last, card.Position) < EarlyCarry.Bobbing;
        last = card.Position;
        if (
            !isAtRest
            || Clock.Time - time < EarlyCarry.TurningTime
            || !stage.Course.AwaitsAnswer
            || !StaticGameValues.CanClickGameOptions
        )
            return;
        given = null;
        FetchedAnswers.Fetch(card, Area.Bounds.Center);
    }

    private static bool IsTouched(StagedOption card) => Pointer.LastTarget?.IsWithin(card.Object) == true;

    private bool IsGiven(StagedOption card) =>
        IsTouched(card)
            ? StageCharacter.At(Pointer.Position) is not null || (!isCarried && IsPlace(Pointer.Position))
            : rings.IsRinged(card.Object)
                || (isFromStory && Pointer.ObjectAt(Pointer.StagePosition)?.IsWithin(card.Object) == true);

    private bool IsPlace(Vector2 point) => Area.Contains(point) || AlsoTakes(point);
}
