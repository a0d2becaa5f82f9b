namespace Tembra.Games.Challenge.Game297;

/// <summary>One of the objects of the ending. It answers as it is pressed, and only once.</summary>
public sealed class Game_297_End_Game_Interaction : Component, IKeyboardTarget
{
    public required int optionId;

    private Game_297_End_Game_Controller endGameCtrlr = null!;

    public bool IsOpen => IsLive && Owner.Require<Collider>().Enabled && !endGameCtrlr.blockInput;

    public void Tap()
    {
        if (IsOpen)
            endGameCtrlr.EndGameObjTouched(optionId);
    }

    protected override void OnEnable()
    {
        endGameCtrlr = World.Find<Game_297_End_Game_Controller>()!;
        Owner.Require<Collider>().Enabled = true;
    }

    protected override void OnPress() => Tap();
}
