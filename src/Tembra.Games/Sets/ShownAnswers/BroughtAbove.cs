namespace Tembra.Games.Sets.ShownAnswers;

/// <summary>
/// Something that comes over the right answer by itself, as a magnet over metal. A child may as well take it there, also by
/// what it hangs from. Let go anywhere else, it is not judged.
/// </summary>
public sealed class BroughtAbove(Stage stage) : Component
{
    /// <summary>In units. Who moves less has only pointed at it.</summary>
    private const float Far = 0.75f;

    /// <summary>In units over the answer. What flies about higher up has not come there yet.</summary>
    public float Reach { get; init; } = float.PositiveInfinity;

    private bool isHeld;

    protected override void OnUpdate()
    {
        if (Pointer.WentDown)
            isHeld = Owner.GetAllInChildren<SpriteRenderer>().Any(part => part.Bounds.Contains(Pointer.Position));
        if (
            Pointer.WentUp
            && isHeld
            && Vector2.Distance(Pointer.PressedAt, Pointer.Position) > Far
            && stage.CurrentRound?.Right.Object is { } answer
            && IsAbove(answer)
        )
            PulledAnswer.Take(answer);
    }

    private bool IsAbove(SceneObject answer) =>
        answer.Get<HitArea>()?.Bounds is { } area
        && Pointer.Position.Y > area.Max.Y
        && Pointer.Position.Y < area.Max.Y + Reach
        && Math.Abs(Pointer.Position.X - area.Center.X) < area.Width / 2;
}
