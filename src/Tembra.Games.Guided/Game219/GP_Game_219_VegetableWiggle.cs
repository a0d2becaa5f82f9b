namespace Tembra.Games.Guided.Game219;

/// <summary>Shakes a vegetable from side to side whenever it is pressed, and leaves it where it lay.</summary>
public sealed class GP_Game_219_VegetableWiggle : Component
{
    public float duration = 0.3f;

    /// <summary>Radians a second.</summary>
    public float speed = 35;

    public float distance = 0.3f;

    private Vector2 rest;

    protected override void OnCreate() => rest = Owner.LocalPosition;

    protected override void OnPress() => StartRoutine(VegetableWiggle);

    private Task VegetableWiggle() =>
        VisualEffetManager.Blend(
            Owner,
            duration,
            part =>
                Owner.LocalPosition = rest + Vector2.UnitX * distance * (float)Math.Sin(speed * Clock.Time) * (1 - part)
        );
}
