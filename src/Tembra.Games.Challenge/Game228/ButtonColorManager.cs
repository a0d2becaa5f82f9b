namespace Tembra.Games.Challenge.Game228;

/// <summary>A picture button, which stays down once it has answered.</summary>
public sealed class ButtonColorManager : GameOption<Game_228_ChallengeController>
{
    public int myId;

    protected override void SubmitTap()
    {
        base.SubmitTap();
        Game.ChangeColor(myId, Owner);
    }
}
