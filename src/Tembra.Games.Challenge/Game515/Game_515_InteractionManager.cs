namespace Tembra.Games.Challenge.Game515;

/// <summary>The tap on an option, or on the green button while the game waits there.</summary>
public sealed class Game_515_InteractionManager : GameOption<Game_515_ChallangeController>
{
    public override void Tap()
    {
        if (Owner != Game.greenButton)
            base.Tap();
        else if (Game.demo)
            Game.PlayTimeline();
    }
}
