namespace Tembra.Games.Guided.Game211;

/// <summary>
/// The stars on the clouds are there to be counted. A child who carries one of them away has the star from the basket in
/// her hand.
/// </summary>
public sealed class StarsFromClouds : Component
{
    public required Bounds Clouds { get; init; }
    public required GP_Game_211InteractionManager Star { get; init; }

    private bool isReaching;
    private bool isCarrying;

    protected override void OnUpdate()
    {
        if (Pointer.WentDown)
            isReaching = Pointer.Target is null && Clouds.Contains(Pointer.Position);
        if (isReaching && !isCarrying && !Clouds.Contains(Pointer.Position) && Star.CanBeDragged)
        {
            isCarrying = true;
            Star.Press();
        }
        if (isCarrying)
            Star.CarryTo(Pointer.Position);
        if (Pointer.IsDown)
            return;
        if (isCarrying)
            Star.Release();
        isReaching = isCarrying = false;
    }
}
