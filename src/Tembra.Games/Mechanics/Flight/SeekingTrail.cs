namespace Tembra.Games.Mechanics;

/// <summary>Darts from its home to a right answer, and draws a ribbon behind it.</summary>
public sealed class SeekingTrail : Component
{
    private const float FlightTime = 1.5f;

    /// <summary>Any wider, and what is far away looks like a bar.</summary>
    private const float RibbonWidth = 0.15f;

    private Vector2 home;
    private Vector2 target;
    private float step = FlightTime;

    /// <summary>A star.</summary>
    /// <param name="lifetime">Seconds for which a piece of the ribbon glows.</param>
    public static SeekingTrail Star(Stage stage, Vector2 home, float lifetime, float size = 0.7f) =>
        At(home, lifetime, stage.Prop(Controls.GoldStar, home, size, order: 40));

    /// <summary>A glitter, as of a beam.</summary>
    public static SeekingTrail Beam(Stage stage, Vector2 home)
    {
        var head = new SceneObject("Beam", stage.Play) { Position = home };
        Fx.Twinkle.CreateHidden(head).Owner.Active = true;
        return At(home, FlightTime, head);
    }

    public void FlyTo(Vector2 place)
    {
        EndRibbon();
        (Owner.Position, target, step, Owner.Active) = (home, place, 0, true);
    }

    public void EndRibbon() => Owner.Require<TrailRenderer>().Clear();

    public void Hide() => Owner.Active = false;

    /// <summary>Each frame closes a growing part of the way that is left.</summary>
    protected override void OnUpdate()
    {
        if (step >= FlightTime)
            return;
        Owner.Position = Vector2.Lerp(Owner.Position, target, step / FlightTime);
        step += Clock.Delta;
    }

    private static SeekingTrail At(Vector2 home, float lifetime, SceneObject head)
    {
        var ribbon = Fx.AddTrail(head.Hidden());
        (ribbon.Lifetime, ribbon.Width) = (lifetime, RibbonWidth);
        return head.Add(new SeekingTrail { home = home });
    }
}
