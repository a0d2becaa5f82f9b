namespace Tembra.Games.Guided.Game079;

/// <summary>A thing to count: a tap on it is one step of the count.</summary>
public sealed class GPGame079_ReferenceObjectInteraction : GameOption<GPGame079_ChallengeController>
{
    public override void Tap()
    {
        if (!StaticGameValues.CanClickGameOptions && Owner.Require<Collider>().Enabled)
            Game.CountObject(Owner);
    }
}
