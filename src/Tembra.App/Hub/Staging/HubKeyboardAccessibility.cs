namespace Tembra.App.Hub.Staging;

/// <summary>
/// Keyboard play in the hub: Enter taps whatever is switched on, or picks it up if it can be carried.
/// </summary>
public sealed class HubKeyboardAccessibility : KeyboardAccessibilityManagerGenericScript
{
    public HubKeyboardAccessibility() => (isAnyColliderObjHasDiffScript, spriteBorder) = (true, new PlainBorder());

    /// <summary>
    /// What a child has come for, in order of preference. The first arrow frames the first that can be used.
    /// </summary>
    public IReadOnlyList<SceneObject> Beginnings = [];

    /// <summary>Not while the host still speaks, whatever the game before has left open.</summary>
    protected override bool MayBeginAtStopSign => false;

    protected override bool CanCarry => tempHighlightedObject?.Get<Draggable>() is { IsCarried: true };

    public override IterationReference? GetIterationReferenceByCurrentOption(SceneObject? obj) =>
        base.GetIterationReferenceByCurrentOption(
            obj.IsAlive() ? obj : Beginnings.FirstOrDefault(thing => !FunctionForIteration(thing))
        );

    /// <summary>
    /// While a host speaks and nothing can be used yet, no arrow frames anything: it would be the stop sign, and an
    /// eager child who pressed Enter would be out.
    /// </summary>
    protected override SceneObject? Start(bool upwards) =>
        Beginnings.Count > 0 && Beginnings.All(FunctionForIteration) ? null : base.Start(upwards);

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

    /// <summary>
    /// Frames that are as plain on a small thing as on a large one, and that no neighbour covers: doors and islands
    /// stand close together.
    /// </summary>
    private sealed class PlainBorder : SpriteBorder
    {
        private const int FrameOrder = 7;

        protected override void Arrange(FocusFrame frame, Renderer picture)
        {
            base.Arrange(frame, picture);
            frame.Order = Math.Max(frame.Order, FrameOrder);
            frame.Width = borderWidth / Math.Abs(frame.Owner.WorldScale.X);
        }
    }
}
