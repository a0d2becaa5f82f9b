namespace Tembra.Games.Challenge.Game139;

/// <summary>A pair of eyes or a mouth. One that is caught on its way home stays in the child's hand.</summary>
public sealed class G139_Interaction_Override : InteractionManager
{
    protected override void PickUp()
    {
        Owner.Require<TransformAnimation>().startAnim = false;
        base.PickUp();
    }
}
