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
        StaticGameValues.StampTouch();
        if (StaticGameValues.CanClickGameOptions && Game.hasTouchedOption)
            Game.HandIn();
    }

    /// <summary>Who pulls the question to a pot has answered it, too.</summary>
    public override void Release()
    {
        if (Owner != Game.whiteBoard || Pointer.IsTap)
            base.Release();
        else if (Game.Options.Select(option => option.interactionObject).FirstOrDefault(IsUnderFinger) is { } pot)
        {
            pot.Require<InteractionManager>().Tap();
            Tap();
        }
    }

    protected override void SubmitTap()
    {
        if (IsStruckOut)
            return;
        audioManagerInstance.PlayAudioClip(Sounds.Tap);
        Game.ShowSelection(sequanceId);
        (Game.TempSequenceId, Game.hasTouchedOption) = (sequanceId, true);
        if (Game.whiteBoard.IsPulledOnto())
            Game.HandIn();
    }

    private static bool IsUnderFinger(SceneObject pot) => pot.Require<HitArea>().Contains(Pointer.Position);
}
