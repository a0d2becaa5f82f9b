namespace Tembra.Games.Guided.Game228;

/// <summary>A push button, which stays down until its feedback is over.</summary>
public sealed class GP_228_ButtonController : GameOption<GP_Game_228_ChallengeController>
{
    public int myId;

    protected override void SubmitTap()
    {
        base.SubmitTap();
        Game.ResetSprite();
        Game.ChangeColor(myId, Owner);
    }
}
