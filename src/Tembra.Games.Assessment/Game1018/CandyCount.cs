namespace Tembra.Games.Assessment.Game1018;

/// <summary>Whoever touches one candy after another counts them, and has yet to choose a jar.</summary>
internal sealed class CandyCount : Component
{
    /// <summary>In seconds. Who touches nothing for that long has done with counting.</summary>
    private const double Pause = 4;

    /// <summary>Nearer than the next candy.</summary>
    private const float SamePlace = 0.5f;

    private Vector2 place;
    private double touchedAt = double.NegativeInfinity;

    public bool IsOn { get; private set; }

    protected override void OnUpdate()
    {
        if (!Pointer.WentDown)
            return;
        IsOn = Clock.Time - touchedAt < Pause && Vector2.Distance(Pointer.Position, place) > SamePlace;
        (place, touchedAt) = (Pointer.Position, Clock.Time);
    }
}
