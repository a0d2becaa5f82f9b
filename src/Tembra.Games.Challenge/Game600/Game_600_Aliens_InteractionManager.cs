namespace Tembra.Games.Challenge.Game600;

/// <summary>
/// A saucer. A tap picks its alien before the challenges, and sends it home after them. So does whoever pulls it along.
/// </summary>
public sealed class Game_600_Aliens_InteractionManager : GameOption<Game_600_ChallengeController>
{
    public required Aliens alienType;
    public required Poof endPoof;

    protected override bool TakesTap => Game.AwaitsSaucer;

    public void CallFuncAfterAnimation() => Game.PlaceMainShipInCentre((int)alienType);

    public void PlayEndPoof() => endPoof.Play();

    public override void Tap()
    {
        if (Game.ChallengeId == 0 && !Game.AwaitsSaucer)
            Game.ChosenEarly = alienType;
        base.Tap();
    }

    public override void Release()
    {
        base.Release();
        if (!Pointer.IsTap)
            Tap();
    }

    protected override void SubmitTap()
    {
        if (Game.ChallengeId > 0)
            Game.StartSpaceshipExit();
        else
            Game.OnAlienSelect(alienType);
    }
}
