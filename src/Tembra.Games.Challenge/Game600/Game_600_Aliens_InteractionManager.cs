namespace Tembra.Games.Challenge.Game600;

/// <summary>A saucer. A tap picks its alien before the challenges, and sends it home after them.</summary>
public sealed class Game_600_Aliens_InteractionManager : GameOption<Game_600_ChallengeController>
{
    public required Aliens alienType;
    public required Poof endPoof;

    protected override bool TakesTap => Game.AwaitsSaucer;

    public void CallFuncAfterAnimation() => Game.PlaceMainShipInCentre((int)alienType);

    public void PlayEndPoof() => endPoof.Play();

    protected override void SubmitTap()
    {
        if (Game.ChallengeId > 0)
            Game.StartSpaceshipExit();
        else
            Game.OnAlienSelect(alienType);
    }
}
