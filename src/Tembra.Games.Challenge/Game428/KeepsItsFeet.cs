namespace Tembra.Games.Challenge.Game428;

/// <summary>
/// An animal seen from the side, which follows its path up and down. It only leans into the way that it turns, and on
/// its way back it looks back.
/// </summary>
internal sealed class KeepsItsFeet : Component
{
    private const float MostLean = 25;

    protected override void OnLateUpdate()
    {
        var turned = MathF.IEEERemainder(Owner.Parent!.Rotation, 360);
        var looksBack = Math.Abs(turned) > 90;
        var lean = looksBack ? MathF.IEEERemainder(turned - 180, 360) : turned;
        Owner.Rotation = Math.Clamp(lean, -MostLean, MostLean) - turned;
        Owner.Picture().FlipX = looksBack;
    }
}
