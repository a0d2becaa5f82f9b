namespace Tembra.Games.Guided.Game061;

/// <summary>A thing in one of the two rows: a tap counts it.</summary>
public sealed class GP061_ReferenceObjectInteraction : GameOption<GP061_ChallengeController>
{
    public override void Tap()
    {
        if (
            Owner.IsActive
            && IsTappable
            && !StaticGameValues.CanClickGameOptions
            && !StaticGameValues.IsChallengeCompleted
        )
            Game.CountReferenceObject(Owner);
    }
}
