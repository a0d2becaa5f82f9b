namespace Tembra.Games.Challenge.Game423;

/// <summary>
/// On an option, a tap selects it. On the whiteboard, a tap hands the selected option in. Paint may also be pulled there.
/// </summary>
public sealed class Game_423_InteractionManager : GameOption<Game_423_ChallengeController>
{
    public override void Tap()
    {
        if (Owner != Game.whiteBoard)
        {
            base.Tap();
            return;
        }
        if (StaticGameValues.CanClickGameOptions && Game.hasTouchedOption)
            HandIn();
    }

    protected override void SubmitTap()
    {
        audioManagerInstance.PlayAudioClip(Sounds.Tap);
        Game.ShowSelection(sequanceId);
        (Game.TempSequenceId, Game.hasTouchedOption) = (sequanceId, true);
        if (Game.whiteBoard.IsPulledOnto())
            HandIn();
    }

    private void HandIn()
    {
        Game.ShowSelection(null);
        Game.CheckForCorrectAnswer(Game.TempSequenceId);
    }
}
