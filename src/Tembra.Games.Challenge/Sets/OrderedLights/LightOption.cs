namespace Tembra.Games.Challenge.Sets.OrderedLights;

/// <summary>The script of an option, and of a star in the ending.</summary>
public abstract class LightOption : GameOption<LightsController>
{
    protected override bool TakesTap => Game.hasEndGameStarted ? Game.waitfortouch : base.TakesTap;

    protected override void SubmitTap()
    {
        if (Game.hasEndGameStarted)
            Game.UpdateAfterEndGameInput();
        else
            base.SubmitTap();
    }
}
