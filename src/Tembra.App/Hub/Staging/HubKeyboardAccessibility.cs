namespace Tembra.App.Hub.Staging;

/// <summary>Keyboard play in the hub: Enter taps whatever is switched on, or picks it up if it can be carried.</summary>
public sealed class HubKeyboardAccessibility : KeyboardAccessibilityManagerGenericScript
{
    public HubKeyboardAccessibility() => isAnyColliderObjHasDiffScript = true;

    protected override bool CanCarry => tempHighlightedObject?.Get<Draggable>() is { IsCarried: true };

    protected override void OnLateUpdate()
    {
        // The scene may take a thing out of the child's hand, and the arrows must not stay stuck to it.
        if (initDrag && !CanCarry)
            ResetTempHighlightedObject();
    }

    protected override bool SkipsExtraOption(SceneObject obj) =>
        base.SkipsExtraOption(obj) || InsidetheFieldOfView(obj);

    protected override void SubmitExtraDragOption(SceneObject extra) => InteractWithDDGameObject();

    protected override void Submit(SceneObject focus)
    {
        if (focus.Get<HubStopSign>() is { } sign)
            sign.Button.Click();
        else
            base.Submit(focus);
    }
}
