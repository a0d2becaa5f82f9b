namespace Tembra.Games.Challenge.Game667;

/// <summary>The bubble at the end. Each tap plays its next puff.</summary>
public sealed class Game_667_EndGameGumInteractionManager : Tappable
{
    public required Override_Game_667_ChallengeController challengeController;

    /// <summary>The puffs that have been played.</summary>
    public int clickCount;

    public override bool IsOpen => Owner.Require<Collider>().IsLive;

    public void IncreaseClickCount() => Log.Info($"Click Count is : {++clickCount}");

    protected override void Act() => challengeController.EndGameGumClicked(clickCount);
}

public sealed class Override_Game_667_KeyboardAccessibility : StageKeyboard;
