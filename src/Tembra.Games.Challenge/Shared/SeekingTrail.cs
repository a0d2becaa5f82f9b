namespace Tembra.Games.Challenge.Shared;

/// <summary>A glowing star that darts from its home to a right answer, and draws a trail behind it.</summary>
public sealed class SeekingTrail : Component
{
    private const float FlightTime = 1.5f;

    private Vector2 home;
    private Vector2 correctAnsPos;
    private float step;

    /// <param name="lifetime">Seconds for which a piece of the trail glows.</param>
    public static SeekingTrail From(Stage stage, Vector2 home, float lifetime)
    {
        var star = stage.Prop(Controls.GoldStar, home, size: 0.7f, order: 40).Hidden();
        Fx.AddTrail(star).Lifetime = lifetime;
        return star.Add(new SeekingTrail { home = home });
    }

    public void FlyTo(Vector2 target) => (Owner.Position, correctAnsPos, step, Owner.Active) = (home, target, 0, true);

    public void Hide() => Owner.Active = false;

    protected override void OnUpdate()
    {
        if (step >= FlightTime)
            return;
        Owner.Position = Vector2.Lerp(Owner.Position, correctAnsPos, step / FlightTime);
        step += Clock.Delta;
    }
}
