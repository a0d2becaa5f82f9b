namespace Tembra.Games.Sets.Treasure;

/// <summary>The star that shows an example to a child whose row was no pattern.</summary>
public sealed class Game_183_StarPanelInteraction : Tappable
{
    protected override void Act() => World.Find<Game_183_ChallengeController>()!.OnStarPanelClick(Owner);
}
