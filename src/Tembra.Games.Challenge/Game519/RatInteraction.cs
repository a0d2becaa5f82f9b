namespace Tembra.Games.Challenge.Game519;

/// <summary>The tap on the rat, which lets the game end.</summary>
public sealed class RatInteraction : Tappable
{
    /// <summary>The timeline time at which the rat answers.</summary>
    public const double AnswerTime = 535;

    protected override void Act()
    {
        var gameInstance = World.Find<Game_519_ChallengeController>()!;
        gameInstance.endGameStarted = Owner.Require<Collider>().Enabled = false;
        gameInstance.JumpToSpecificTime(AnswerTime);
        gameInstance.extra.rootSparkle.Stop();
    }
}
