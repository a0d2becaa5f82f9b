namespace Tembra.Games.Challenge.Game429;

/// <summary>An option that is tapped or dragged, and that goes to the check of its own challenge.</summary>
public sealed class Game_429InteractionManager : GameOption<Game_429ChallengeController>
{
    /// <summary>Of a spot of sunshine, whose edge fades into the grass.</summary>
    private const float BrightPart = 0.75f;

    /// <summary>The sponge has been torn off the piece, and not the other way round.</summary>
    public bool IsLeftBehind { get; set; }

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
    /// The right target wins whenever it is touched. What has been pulled off is off, wherever it is let go. Whoever shows
    /// the ants to somebody has put them down nowhere.
    /// </summary>
    protected override SceneObject? FindDropZone()
    {
        var targets = Option!.targetObjData;
        var right = targets.First(target => target.isCorrectTarget).targetObject;
        return IsLeftBehind || Touches(right)
            ? right
            : targets.FirstOrDefault(target => IsOn(target.targetObject!))?.targetObject
                ?? (Game.ChallengeId == Game_429ChallengeController.Tearing ? right : null);
    }

    /// <summary>The tube is high, and may pass before a spot of sunshine without standing there.</summary>
    private bool IsOn(SceneObject place) =>
        Game.ChallengeId != Game_429ChallengeController.Shade
            ? Touches(place)
            : IsWithin(place.Picture().Bounds, Pointer.Position)
                || IsWithin(place.Picture().Bounds, Owner.Position - Game_429ChallengeController.Upright);

    private static bool IsWithin(Bounds spot, Vector2 point) =>
        (2 * (point - spot.Center) / spot.Size).Length() < BrightPart;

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
