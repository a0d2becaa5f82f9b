namespace Tembra.Games.Challenge.Game592;

/// <summary>
/// One of the two things that the child chooses between at the end. Each has a part of the timeline to itself.
/// </summary>
public sealed class Game_592_EndGameInteractionManager : Tappable
{
    public override bool IsOpen => game592ChallengeController.EndGameStarted && Owner.Require<Collider>().Enabled;

    private Override_Game_592_ChallengeController game592ChallengeController =>
        field ??= World.Find<Override_Game_592_ChallengeController>()!;

    protected override void Act()
    {
        var game = game592ChallengeController;
        game.JumpToSpecificTime(game.EndGameJumpTime[Array.IndexOf(game.EndGameObj, Owner)]);
        foreach (var choice in game.EndGameObj)
            choice.Parent!.Require<Animator>().Enabled = choice.Require<Collider>().Enabled = false;
    }
}
