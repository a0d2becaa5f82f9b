namespace Tembra.Games.Guided.Game111;

/// <summary>The arrows carry a part only if it has really been picked up, which one out of its turn is not.</summary>
internal sealed class InTurnKeyboard : StageKeyboard
{
    public override void InteractWithDDGameObject()
    {
        base.InteractWithDDGameObject();
        if (initDrag && tempHighlightedObject?.Get<InteractionManager>() is { shouldMove: false })
            ResetTempHighlightedObject();
    }
}
