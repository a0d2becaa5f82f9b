namespace Tembra.Games.Challenge.Game391;

/// <summary>The script of an option, and of a star in the ending.</summary>
public class Game_391InteractionManager : GameOption<Game_391ChallengeController>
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
