/*
 * Carries one piece from the press to the release and hands it to the game's board. Press lifts
 * it, Drag moves what is carried, and Release puts it in a cell, sends it back or lets it vanish.
 * Press sets shouldMove and selectedObj, and LetGo clears them, so each way out of a drag has to
 * pass through LetGo. A piece of the tray stays there for further use, while one from the board is
 * itself moved or destroyed.
 */
namespace Tembra.Games.Challenge.Game428;

/// <summary>A piece of path, in the tray or on the board.</summary>
public sealed class Game_428InteractionManager : GameOption<Game_428ChallengeController>, IDraggable
{
    public ObjType objType;

    /// <summary>Its open sides.</summary>
    public required GridObjData god;
    public required SpriteRenderer Picture;

    /// <summary>Shown while the piece belongs to no chain.</summary>
    public required SceneObject highlightObj;

    /// <summary>
    /// What the highlight returns to when a brief one ends: if SwitchHighlight turned it on
    /// meanwhile, it stays on.
    /// </summary>
    private bool isHighlighted;
    private Vector2 placeInTray;

    public enum ObjType
    {
        OriginObj,
        PuzzelPiece,
    }

    public enum PuzzelPieceType
    {
        Horizontal,
        Vertical,
        TopLeftCorner,
        TotRightCorner,
        BottomLeftCorner,
        BottomRightCorner,
    }

    public bool CanBeDragged => StaticGameValues.CanClickGameOptions;
    private bool IsInTray => objType == ObjType.OriginObj;

    /// <summary>What follows the hand: a piece of the tray stays there, and its likeness travels.</summary>
    private SceneObject Carried => IsInTray ? Game.tempObj : Owner;

    public void SwitchHighlight(bool on) => highlightObj.Active = isHighlighted = on;

    public void SwitchHighlightForBreafMoment() => StartRoutine(() => HighlightForBreafTime(Game.timeToHightlight));

    public SceneObject CopyForBoard()
    {
        var copy = Owner.Clone(Game.gridPos);
        // Without this the copy would still count as a tray piece and stay put when dragged.
        copy.Require<Game_428InteractionManager>().objType = ObjType.PuzzelPiece;
        copy.Get<FocusFrame>()?.Destroy();
        return copy;
    }

    public override void Press()
    {
        if (!CanBeDragged || shouldMove)
            return;
        (shouldMove, Game.selectedObj, Game.firstPieceAdded) = (true, Owner, false);
        // Keeps the grip: a piece at (2, 1) taken at (2.3, 1.1) lies at (3.7, 1.9) once the
        // pointer is at (4, 2).
        grabOffset = Pointer.Position - Owner.Position;
        audioManagerInstance.PlayAudioClip(Game.piecePickUpAudio);
        if (IsInTray)
        {
            Game.FadeOutTo50Percent(Picture);
            // CarryTo moves the tray piece itself as well, so LetGo needs its place to put it
            // back.
            placeInTray = Owner.Position;
            (Carried.Picture().Sprite, Carried.Position, Carried.Active) = (Picture.Sprite, Owner.Position, true);
            return;
        }
        effectManagerInstance.SetLayerOfOption(Owner);
        SwitchHighlight(false);
        Game.RemovePuzzlePiece(Owner.Position, destroyPiece: false);
    }

    public override void Drag()
    {
        if (!IsBeingDragged)
            return;
        Carried.Position = Pointer.Position - grabOffset;
    }

    /// <summary>The focus frame belongs to the piece, so the arrows take the piece along with its likeness.</summary>
    public void CarryTo(Vector2 position)
    {
        if (IsBeingDragged)
            Owner.Position = Carried.Position = position;
    }

    public override void Release()
    {
        if (!IsBeingDragged)
            return;
        var cell = Game.grid.GetValue(Game.grid.GetXY(Carried.Position));
        // A null cell lies outside the grid. A tray piece also vanishes over the start, the goal
        // or an obstacle, where a piece of the board goes to previousCords instead.
        if (cell is null || (IsInTray && !cell.isPlacable))
        {
            audioManagerInstance.PlayAudioClip(Game.pieceVanishedAudio);
            Vanish();
            return;
        }
        LetGo();
        if (!cell.isPlacable)
        {
            Game.AddPuzzlePiece(Game.grid.GetValue(Game.previousCords)!, Owner, shouldCreate: false);
            return;
        }
        audioManagerInstance.PlayAudioClip(Game.piecePlacedAudio);
        Game.promptOnce = false;
        // isPlacable tells the kind of cell, not whether a piece lies there, so a new piece
        // replaces an old one. LetGo has hidden the likeness without moving it, so Carried still
        // gives the place of the drop.
        if (cell.puzzelPiece is not null)
            Game.RemovePuzzlePiece(Carried.Position, destroyPiece: true);
        Game.AddPuzzlePiece(cell, Owner, shouldCreate: IsInTray);
    }

    protected override void Cancel()
    {
        // A piece of the board has already left its cell, so it must land or vanish; a tray piece
        // just goes back.
        if (IsInTray)
            LetGo();
        else
            Release();
    }

    /// <summary>What is being carried goes up in a puff.</summary>
    public void Vanish()
    {
        Game.poofParticles.PlayAt(Carried.Position);
        LetGo();
        if (!IsInTray)
            Owner.Destroy();
    }

    private void LetGo()
    {
        (shouldMove, Game.selectedObj) = (false, null);
        if (IsInTray)
        {
            Game.FadeInTo100Percent(Picture);
            (Owner.Position, Carried.Active) = (placeInTray, false);
        }
        else
            effectManagerInstance.ResetLayerOfOption(Owner);
    }

    private async Task HighlightForBreafTime(double time)
    {
        if (highlightObj.Active)
            return;
        highlightObj.Active = true;
        await Delay(time);
        await Wait.NextFrame;
        highlightObj.Active = isHighlighted;
    }
}
