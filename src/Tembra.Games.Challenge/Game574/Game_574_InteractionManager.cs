namespace Tembra.Games.Challenge.Game574;

/// <summary>Carrying the option off has the host say a few words about the challenge, except in the last one.</summary>
public sealed class Game_574_InteractionManager : GameOption<Game_574_ChallengeController>
{
    private const int UnaidedChallenge = 5;

    /// <summary>By challenge, where those words start.</summary>
    public required double[] touchTime;

    private bool isCarriedOff;

    /// <summary>A hand that only taps or rests would cut off the host in the middle of a word.</summary>
    public override void Drag()
    {
        base.Drag();
        if (IsBeingDragged && !isCarriedOff && !Pointer.IsTap)
            CarryOff();
    }

    protected override void PickUp()
    {
        base.PickUp();
        isCarriedOff = false;
        if (Pointer.TakenByKey == Owner)
            CarryOff();
    }

    protected override void Cancel()
    {
        if (isCarriedOff && Game.ChallengeId != UnaidedChallenge)
            Game.PauseTimeline();
        base.Cancel();
    }

    protected override void Drop(SceneObject? zone)
    {
        if (zone is not null)
            Game.PauseTimeline();
        base.Drop(zone);
    }

    private void CarryOff()
    {
        isCarriedOff = true;
        if (Game.ChallengeId != UnaidedChallenge)
            Game.JumpToSpecificTime(touchTime[Game.ChallengeId - 1]);
    }
}
