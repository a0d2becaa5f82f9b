namespace Tembra.Games.Challenge.Game429;

/// <summary>An option that is tapped or dragged, and that goes to the check of its own challenge.</summary>
public sealed class Game_429InteractionManager : GameOption<Game_429ChallengeController>
{
    public void ChangeOptionTypeToDragDrop() => optionType = GameCategory.DragDrop;

    protected override void SubmitTap()
    {
        if (Game.ChallengeId == Game_429ChallengeController.Ants)
            Game.CFCA_Opp1(sequanceId);
        else if (Game.ChallengeId == Game_429ChallengeController.Food)
            Game.CFCA_Opp4(sequanceId);
    }

    protected override void PickUp()
    {
        Game.ShowShadow(false);
        base.PickUp();
    }

    /// <summary>
    /// The right target wins whenever it is touched. What has been pulled off is off, wherever it is let go.
    /// </summary>
    protected override SceneObject? FindDropZone()
    {
        var right = Option?.targetObjData.FirstOrDefault(target => target.isCorrectTarget)?.targetObject;
        return Touches(right)
            ? right
            : base.FindDropZone() ?? (Game.ChallengeId == Game_429ChallengeController.Tearing ? right : null);
    }

    protected override void Drop(SceneObject? zone)
    {
        if (zone is null)
            base.Drop(zone);
        else if (Game.ChallengeId == Game_429ChallengeController.Tearing)
            Game.DDCFCA_Opp2(zone, sequanceId);
        else
            Game.DDCFCA_Opp3And5(zone, sequanceId);
    }
}
