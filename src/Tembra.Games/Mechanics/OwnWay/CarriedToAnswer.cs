namespace Tembra.Games.Mechanics;

/// <summary>
/// Somebody who goes to the right answer, or belongs there. A child may as well carry it to an answer, which then is
/// tapped. The right one it need only touch, and may be taken to while the host still asks. Let go anywhere else, it returns.
/// </summary>
public sealed class CarriedToAnswer(Stage stage) : Component
{
    private const double ReturnTime = 0.3;

    /// <summary>In units. Who lets go nearer to where she took hold of it has put it back.</summary>
    private const float Far = 0.5f;

    private Vector2 home;
    private Vector2 grip;

    /// <summary>The finger came down on it while the host still spoke, and so it stays where it is.</summary>
    private bool isEarly;

    /// <summary>Where beside an answer it may be let go as well.</summary>
    public Predicate<Bounds> AlsoTakes { get; init; } = _ => false;

    private static Vector2 Way => Pointer.Position - Pointer.PressedAt;

    private HitArea Area => Get<HitArea>()!;

    protected override void OnUpdate()
    {
        if (Pointer.WentDown)
            isEarly = !IsInHand && !stage.Course.AwaitsAnswer && Area.Contains(Pointer.Position);
        if (
            Pointer.WentUp
            && isEarly
            && Reached(Bounds.Around(Area.Bounds.Center + Way, Area.Bounds.Size)) is { IsRight: true } answer
        )
            PulledAnswer.Take(answer.Object);
        // While there is nothing to answer, it is not in the way of anything.
        Owner.Require<Collider>().Enabled = IsInHand || stage.Course.AwaitsAnswer;
    }

    protected override void OnPress()
    {
        (home, grip, IsInHand) = (Owner.Position, Pointer.Position - Owner.Position, true);
        PointedAt.Answer();
    }

    protected override void OnDrag()
    {
        if (!IsInHand)
            return;
        StaticGameValues.StampTouch();
        Owner.Position = Pointer.Position - grip;
    }

    protected override void OnRelease()
    {
        if (!IsInHand)
            return;
        IsInHand = false;
        Owner.MoveTo(home, ReturnTime);
        if (stage.Course.AwaitsAnswer)
            Reached(Area.Bounds)?.Object.Get<InteractionManager>()?.Tap();
    }

    protected override void OnCancel()
    {
        if (IsInHand)
            (Owner.Position, IsInHand) = (home, false);
    }

    /// <param name="place">What it covers where she lets go of it.</param>
    private StagedOption? Reached(Bounds place)
    {
        if (stage.CurrentRound is not { } round || Way.Length() < Far)
            return null;
        var answers = round.Options.FindAll(answer => answer.Object.IsActive);
        return answers.Find(answer => AreaOf(answer).Contains(Pointer.Position) || AlsoTakes(AreaOf(answer).Bounds))
            ?? (stage.Rules.IsCheckUp ? null : Touched(place, answers));
    }

    /// <summary>A wrong one has only been brushed.</summary>
    private static StagedOption? Touched(Bounds place, List<StagedOption> answers) =>
        answers
            .FindAll(answer => AreaOf(answer).Bounds.Overlaps(place))
            .MinBy(answer => Vector2.Distance(AreaOf(answer).Bounds.Center, place.Center))
            is { IsRight: true } nearest
            ? nearest
            : null;

    private static HitArea AreaOf(StagedOption answer) => answer.Object.Get<HitArea>()!;
}
