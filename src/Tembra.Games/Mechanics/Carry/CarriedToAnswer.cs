namespace Tembra.Games.Mechanics;

/// <summary>
/// Somebody who goes to the right answer, or belongs there. A child may as well carry it to an answer, which then is
/// tapped. Let go anywhere else, it returns.
/// </summary>
public sealed class CarriedToAnswer(Stage stage) : Component
{
    private const double ReturnTime = 0.3;

    /// <summary>What belongs to an answer lies below it, and may as well be put there.</summary>
    public bool TakesBelow { get; init; }

    private Vector2 home;
    private Vector2 grip;

    /// <summary>While there is nothing to answer, it is not in the way of anything.</summary>
    protected override void OnUpdate() => Owner.Require<Collider>().Enabled = IsInHand || stage.Course.AwaitsAnswer;

    protected override void OnPress()
    {
        (home, grip, IsInHand) = (Owner.Position, Pointer.Position - Owner.Position, true);
        PointedAt.Answer();
    }

    protected override void OnDrag()
    {
        if (!IsInHand)
            return;
        Owner.Position = Pointer.Position - grip;
    }

    protected override void OnRelease()
    {
        if (!IsInHand)
            return;
        IsInHand = false;
        Owner.MoveTo(home, ReturnTime);
        if (!Pointer.IsTap && stage.Course.AwaitsAnswer)
            stage.Course.Answers.FirstOrDefault(IsReached)?.Get<InteractionManager>()?.Tap();
    }

    protected override void OnCancel()
    {
        if (IsInHand)
            (Owner.Position, IsInHand) = (home, false);
    }

    private bool IsReached(SceneObject answer) =>
        answer.IsActive
        && answer.Get<HitArea>() is { } area
        && (area.Contains(Pointer.Position) || (TakesBelow && IsBelow(area.Bounds)));

    private static bool IsBelow(Bounds answer) =>
        Pointer.Position.Y < answer.Min.Y && Math.Abs(Pointer.Position.X - answer.Center.X) < answer.Size.X / 2;
}
