using Tembra.Games.Challenge.Sets.ZoneSorting;

namespace Tembra.Games.Challenge.Game549;

/// <summary>Works the green button and the places on the map, and puts everything out of reach at the end.</summary>
public sealed class Override_Game_549_KeyboardAccessibilityManagerGenericScript : ZoneSortingKeyboard
{
    /// <summary>Ends a drag by keyboard, if there is one.</summary>
    public void ResetInitDrag()
    {
        if (initDrag)
            InteractWithDDGameObject();
    }

    public void EndGameObjectSetter()
    {
        foreach (var thing in Graph.Objects.Where(thing => thing.Tag != FocusTags.StopButton))
            DisableGameObjectsCollider(thing);
        if (!_isCanvasActive)
            ResetTempHighlightedObject();
    }

    private static void DisableGameObjectsCollider(SceneObject thing) => thing.Get<Collider>()?.Enabled = false;
}
