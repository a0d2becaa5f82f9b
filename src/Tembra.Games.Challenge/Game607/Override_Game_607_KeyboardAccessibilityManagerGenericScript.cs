namespace Tembra.Games.Challenge.Game607;

/// <summary>Also carries the pieces of the free play, and puts them out of reach when that is over.</summary>
public sealed class Override_Game_607_KeyboardAccessibilityManagerGenericScript : StageKeyboard
{
    private IEnumerable<SceneObject> EndPieces => Graph.Objects.Where(thing => thing.Tag == FocusTags.ExtraOptionsDD);

    public void ResetAfterSkip() => InitializeVariable();

    public void UpdateBorderForEnd() => UpdateBorders();

    /// <summary>Lowers a piece that was still being held when the free play ended.</summary>
    public void ResetLayersToForegroundMid()
    {
        foreach (var piece in EndPieces)
            piece.Require<InteractionManager>().AbandonDrag();
    }

    public void ManageCollider()
    {
        foreach (var piece in EndPieces)
            piece.Require<Collider>().Enabled = false;
    }

    public void EndChallenegeCompletedNew()
    {
        EndChallenegeCompleted();
        if (tempHighlightedObject?.Tag == FocusTags.ExtraOptionsDD)
            LetGo();
    }
}
