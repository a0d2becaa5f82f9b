namespace Tembra.Art.Theme;

/// <summary>A turning arc that says that work goes on. It turns in real time, also while a game is paused.</summary>
public sealed class Spinner(Color color) : Icon(Icons.Arc, color, Diameter)
{
    private const float Diameter = 44;
    private const float DegreesPerSecond = 300;

    protected override void OnUpdate() => Owner.Rotation = (float)(-Clock.RealTime * DegreesPerSecond % 360);
}
