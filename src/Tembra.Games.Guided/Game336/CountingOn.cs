namespace Tembra.Games.Guided.Game336;

/// <summary>
/// Whoever says the numbers out loud touches the eggs of the row, and then the one that follows. Or she lays that behind the
/// row, where it belongs. Neither is an answer to what is missing.
/// </summary>
/// <param name="rows">By round, the eggs on the shelf. The wrong answer always follows them.</param>
internal sealed class CountingOn(Stage stage, SceneObject[][] rows) : Component
{
    /// <summary>Seconds from one number to the next.</summary>
    private const double Pause = 3;

    /// <summary>The egg that was touched last, how many before it she has counted, and when.</summary>
    private (int Place, int Before, double Time) last = (-1, 0, 0);

    private SceneObject[] Row => rows[stage.CurrentRound!.Index];

    private bool HasCountedRow => last.Place == Row.Length - 1 && last.Before > 0 && Clock.Time - last.Time < Pause;

    private bool IsBehindRow =>
        Row[^1].Picture().Bounds is var end
        && Pointer.Position.X > end.Max.X
        && Pointer.Position.Y > end.Min.Y
        && Pointer.Position.Y < end.Max.Y;

    protected override void OnStart()
    {
        foreach (var egg in stage.Rounds[0].Options.Select(option => option.Object.Require<InteractionManager>()))
        {
            var usual = egg.IsMeant;
            egg.IsMeant = tapped => !CountsOn(tapped.Owner) && usual(tapped);
        }
    }

    protected override void OnUpdate()
    {
        if (
            stage.CurrentRound is null
            || !(Pointer.IsDown || Pointer.WentUp)
            || Array.FindIndex(Row, egg => egg.Picture().Bounds.Contains(Pointer.Position)) is not (>= 0 and var place)
        )
            return;
        var isNext = place > last.Place && Clock.Time - last.Time < Pause;
        last = (
            place,
            place == last.Place ? last.Before
            : isNext ? last.Before + 1
            : 0,
            Clock.Time
        );
    }

    private bool CountsOn(SceneObject egg)
    {
        if (
            Pointer.TakenByKey is not null
            || stage.CurrentRound?.Right.Object == egg
            || !(HasCountedRow || IsBehindRow)
        )
            return false;
        PointedAt.Answer();
        last = (-1, 0, 0);
        return true;
    }
}
