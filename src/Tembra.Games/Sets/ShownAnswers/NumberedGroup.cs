namespace Tembra.Games.Sets.ShownAnswers;

/// <summary>
/// A group that has a number of its own, which goes to its box by itself if a child brings the group to it, or touches one
/// after the other.
/// </summary>
public sealed class NumberedGroup(StagedRound round, SceneObject box) : Component
{
    /// <summary>Seconds from one touch to the next.</summary>
    private const double Pairing = 8;

    /// <summary>In units. What moves further has not just touched something.</summary>
    private const float Still = 0.2f;

    private (Vector2 Place, double Time)? touched;

    protected override void OnUpdate()
    {
        if (!Pointer.WentUp)
            return;
        var (from, to) = (Pointer.PressedAt, Pointer.Position);
        var isTouch = Vector2.Distance(from, to) < Still;
        if (!isTouch)
            Join(from, to);
        else if (touched is { } last && Clock.Time - last.Time < Pairing)
        {
            Join(last.Place, to);
            Join(to, last.Place);
        }
        touched = isTouch ? (to, Clock.Time) : null;
    }

    private void Join(Vector2 group, Vector2 number)
    {
        if (
            Get<HitArea>()!.Contains(group)
            && round.Options.Find(option => option.Object.Get<HitArea>()?.Contains(number) == true) is { } option
        )
            World.Find<FetchedAnswers>()!.Add(option.Object, box.Position);
    }
}
