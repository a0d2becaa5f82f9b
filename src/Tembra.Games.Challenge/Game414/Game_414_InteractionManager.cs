namespace Tembra.Games.Challenge.Game414;

/// <summary>An option that is tapped or dragged by its own type. A label says its name when it is picked up.</summary>
public sealed class Game_414_InteractionManager : GameOption<Game_414_ChallengeController>
{
    protected override void PickUp()
    {
        base.PickUp();
        Game.PlayLabelAudio(sequanceId);
    }
}
