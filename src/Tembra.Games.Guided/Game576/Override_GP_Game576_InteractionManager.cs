namespace Tembra.Games.Guided.Game576;

/// <summary>A season card. A quick tap that carries it to no place plays its narration.</summary>
public sealed class Override_GP_Game576_InteractionManager : GameOption<Override_GP_Game576_ChallengeController>
{
    private const double QuickTap = 0.5;

    private double clickTime;

    public void DemoAnswer() => Game.Place(sequanceId);

    public override void Press()
    {
        clickTime = Clock.Time;
        base.Press();
    }

    public override void Tap()
    {
        if (StaticGameValues.CanClickGameOptions && Clock.Time - clickTime <= QuickTap && FindDropZone() is null)
            Game.PlaySeasonAudio(Owner.Name);
        base.Tap();
    }
}

public sealed class Override_GP_Game576_KeyboardAccessibilityManagerGenericScript : StageKeyboard;
