namespace Tembra.Games.Challenge.Game612;

/// <summary>
/// Enter picks a fruit or, once the basket is full, counts it. A falling one is in reach only while it is seen.
/// </summary>
public sealed class Game_612_KeyboardAccessibility()
    : StageKeyboard(new() { ExtraTouch = ExtraTouch.Press, SkipsUntouchableCharacters = true })
{
    public void UnHighlightTheObjectNew() => UnHighlightTheSameObjectNew(tempHighlightedObject);

    /// <summary>A focus in the settings panel is left alone.</summary>
    public void UnHighlightTheSameObjectNew(SceneObject? Obj)
    {
        if (Obj == tempHighlightedObject && _activeObjArray == activeArray.Option_Array)
            ResetTempHighlightedObject();
    }

    protected override bool SkipsExtraOption(SceneObject obj) =>
        base.SkipsExtraOption(obj) || obj.Get<Game_612FruitsMoveDown>() is { InScreen: false };

    protected override void SubmitExtraDragOption(SceneObject extra)
    {
        UpdateLastTouchTime();
        if (World.Find<Game_612_ChallangeController>()!.FruitDragInteraction)
            base.SubmitExtraDragOption(extra);
        else if (HasLiveCollider(extra))
            extra.TapByKey();
    }
}
