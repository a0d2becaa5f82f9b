namespace Tembra.Games.Assessment.Game035;

/// <summary>An option that is tapped or dragged, as its own type says, and moves as far as its step lets it.</summary>
public sealed class EE_Game_035_InteractionManager : GameOption<EE_Game_035_ChallengeController>
{
    protected override void PickUp()
    {
        base.PickUp();
        Game.Step.PickUp(sequanceId);
    }

    /// <summary>Held here and not in the drag, so that the arrow keys are held to it too.</summary>
    protected override void OnUpdate()
    {
        if (shouldMove)
            Owner.Position = Game.Step.Constrain(sequanceId, Owner.Position);
    }
}
