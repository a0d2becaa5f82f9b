namespace Tembra.Games.Guided.Game603;

/// <summary>A digit that grows in the child's hand, and goes back to its place unseen.</summary>
public sealed class Override_GP_Game_603_InteractionManager : GameOption<Override_GP_Game_603_ChallengeController>
{
    public const float RestingSize = 0.69f;

    protected override void PickUp()
    {
        Game.DisableNumbersWhenDragging(sequanceId);
        base.PickUp();
        Owner.Scale = Vector2.One;
    }

    protected override void Drop(SceneObject? zone)
    {
        (Owner.Picture().Enabled, Owner.Scale) = (false, new Vector2(RestingSize));
        base.Drop(zone);
    }
}
