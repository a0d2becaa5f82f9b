namespace Tembra.Games.Challenge.Game053;

/// <summary>Whoever drives the taxi up to the kerb before a sign has chosen that sign.</summary>
internal sealed class Parking(Stage stage) : Component
{
    private const float Kerb = -0.4f;
    private const float HalfASpace = 1.4f;

    protected override void OnRelease()
    {
        if (!Pointer.IsTap && Pointer.Position.Y > Kerb)
            stage.Game.Options.Select(option => option.interactionObject).FirstOrDefault(IsAbove)?.Input()?.Tap();
    }

    private static bool IsAbove(SceneObject sign) =>
        sign.IsActive
        && Pointer.Position.Y < sign.Require<HitArea>().Bounds.Min.Y
        && Math.Abs(Pointer.Position.X - sign.Position.X) < HalfASpace;
}
