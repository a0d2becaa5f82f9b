namespace Tembra.Games.Challenge.Game576;

/// <summary>A season card. It answers by being dragged, and a quick tap has the host say its name.</summary>
public sealed class Override_Game_576_InteractionManager : GameOption<Override_Game_576_ChallengeController>
{
    private const double QuickTap = 0.15;

    private double buttonPressTime;

    public override void Press()
    {
        buttonPressTime = Clock.Time;
        base.Press();
    }

    public override void Tap()
    {
        if (Option is not null && Clock.Time - buttonPressTime < QuickTap)
            Game.CallSeasonName(Owner.Name);
    }
}
