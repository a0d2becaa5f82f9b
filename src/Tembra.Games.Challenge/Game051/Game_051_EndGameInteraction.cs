namespace Tembra.Games.Challenge.Game051;

/// <summary>One of the things that are tapped at the end.</summary>
public sealed class Game_051_EndGameInteraction : Tappable
{
    public required Game_051_EndGameManager endGameManager;

    /// <summary>From 1.</summary>
    public required int endGameObjID;

    protected override void Act() => endGameManager.Send(endGameObjID - 1);
}
