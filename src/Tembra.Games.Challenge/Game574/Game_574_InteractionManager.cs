namespace Tembra.Games.Challenge.Game574;

/// <summary>Picking the option up has the host say a few words about the challenge, except in the last one.</summary>
public sealed class Game_574_InteractionManager : GameOption<Game_574_ChallengeController>
{
    private const int UnaidedChallenge = 5;

    /// <summary>By challenge, where those words start.</summary>
    public required double[] touchTime;

    protected override void PickUp()
    {
        if (Game.ChallengeId != UnaidedChallenge)
            Game.JumpToSpecificTime(touchTime[Game.ChallengeId - 1]);
        base.PickUp();
    }

    /// <summary>Those words are not for a hand that only rests.</summary>
    protected override void Cancel()
    {
        if (Game.ChallengeId != UnaidedChallenge)
            Game.PauseTimeline();
        base.Cancel();
    }

    protected override void Drop(SceneObject? zone)
    {
        if (zone is not null)
            Game.PauseTimeline();
        base.Drop(zone);
    }
}
