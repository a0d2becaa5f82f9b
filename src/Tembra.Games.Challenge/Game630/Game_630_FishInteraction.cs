namespace Tembra.Games.Challenge.Game630;

/// <summary>A fish that speaks when it is tapped, for as long as answers are taken.</summary>
public sealed class Game_630_FishInteraction : Tappable
{
    public override bool IsOpen => StaticGameValues.CanClickGameOptions;

    protected override void Act() => World.Find<Override_Game_630ChallangeController>()!.FishInteractionDone(Owner);
}
