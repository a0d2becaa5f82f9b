namespace Tembra.Engine.UI;

/// <summary>
/// The root of an interface. It covers the stage, whatever the camera does, unless it is in the world.
/// </summary>
public class Canvas : Element
{
    private readonly SortingGroup group = new() { SortingLayer = SortingLayer.UI };
    private bool layoutIsStale = true;

    /// <summary>A canvas in the world is as large as its content, and centred on its object.</summary>
    public bool InWorld { get; init; }

    /// <summary>The layer of the whole interface.</summary>
    public new SortingLayer SortingLayer
    {
        get => group.SortingLayer;
        set => group.SortingLayer = value;
    }

    /// <summary>Canvases of a higher order lie on top.</summary>
    public new int Order
    {
        get => group.Order;
        set => group.Order = value;
    }

    /// <summary>
    /// While it is set, Tab and the arrows pass by the canvases beneath, as they do for an open panel.
    /// </summary>
    public bool KeepsFocus { get; set; }

    /// <summary>Brings the layout up to date now, which otherwise happens at the end of the frame.</summary>
    public void LayOut()
    {
        if (!layoutIsStale)
            return;

        layoutIsStale = false;
        Arrange(Vector2.Zero, InWorld ? Measure(float.PositiveInfinity) : Screen.Size);
    }

    protected override void InvalidateLayout()
    {
        base.InvalidateLayout();
        layoutIsStale = true;
        GameLoop.Wake();
    }

    protected override void OnMount()
    {
        if (!InWorld)
            Owner.ScreenSpace = true;
        Owner.Add(group);
    }

    protected override void Paint(Brush brush)
    {
        LayOut();
        base.Paint(brush);
    }

    private protected override void OnLivenessChanged()
    {
        base.OnLivenessChanged();
        InterfaceService.Current.Track(this);
        if (IsLive)
            LayOut();
    }
}
