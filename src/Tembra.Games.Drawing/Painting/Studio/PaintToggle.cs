namespace Tembra.Games.Drawing.Painting.Studio;

/// <summary>One of a group of tools or colours, of which exactly one is on.</summary>
public sealed class PaintToggle : Tappable
{
    /// <summary>How many times as long as a straight one a way may be that only leads somewhere.</summary>
    private const float Sway = 1.05f;

    /// <summary>In stage pixels, besides.</summary>
    private const float Slack = 24;

    /// <summary>All of the group, itself included.</summary>
    public required IReadOnlyList<PaintToggle> Group { get; init; }

    /// <summary>Shown while it is on.</summary>
    public required SceneObject Mark { get; init; }

    public event Action? SwitchedOn;

    public bool IsOn => Mark.Active;

    /// <summary>One is held over the paper, where it need not be tapped.</summary>
    public static bool IsAtPaper => Pointer.Target?.Get<PaintToggle>() is not null && PaperBelow is not null;

    /// <summary>Where it has been carried over the paper, in stage pixels.</summary>
    private readonly List<Vector2> way = [];

    /// <summary>The paper over which it has been carried.</summary>
    private ScreenCameraController? paper;

    /// <summary>It has been taken to the paper, and paints there.</summary>
    private bool isPainting;

    private bool IsPaint => Owner.Require<PaintToggleHandler>().m_ToggleType == PaintToggleHandler.ToggleType.Colour;

    /// <summary>The hand draws, and does not only carry.</summary>
    private bool HasTurned =>
        way.Zip(way.Skip(1), Vector2.Distance).Sum() > Vector2.Distance(way[0], way[^1]) * Sway + Slack;

    private static SceneObject? Below => Pointer.ObjectAt(Pointer.StagePosition);
    private static ScreenCameraController? PaperBelow => Below?.Get<ScreenCameraController>();

    public void SwitchOn(bool announce = true)
    {
        if (IsOn)
            return;
        foreach (var toggle in Group)
            toggle.Mark.Active = toggle == this;
        if (announce)
            SwitchedOn?.Invoke();
    }

    /// <summary>Unannounced, since the eraser's paint is none of the group's.</summary>
    public void SwitchOff() => Mark.Active = false;

    protected override void Act() => SwitchOn();

    /// <summary>Who takes a tool or paint to the paper and draws there need not tap it first.</summary>
    protected override void OnDrag()
    {
        if (isPainting || PaperBelow is not { } below)
            return;
        paper = below;
        way.Add(Pointer.StagePosition);
        if (!HasTurned)
            return;
        isPainting = true;
        Tap();
        // Paint is carried to where the drawing begins.
        paper.TakeFinger(IsPaint ? way[Corner()..] : way);
    }

    /// <summary>
    /// Who carries a tool into a pot takes that paint, and who carries paint to the paper leaves a dab of it there.
    /// Neither leaves anything on the way.
    /// </summary>
    protected override void OnRelease()
    {
        if (!isPainting && !Owner.Require<Collider>().Contains(Pointer.Position))
        {
            Tap();
            if (IsPaint)
                PaperBelow?.TakeFinger([Pointer.StagePosition]);
            else if (Below?.Get<PaintToggle>() is { IsPaint: true } pot)
                pot.Tap();
            else
                paper?.TakeFinger(way);
        }
        PutDown();
    }

    protected override void OnCancel() => PutDown();

    private void PutDown()
    {
        way.Clear();
        (paper, isPainting) = (null, false);
    }

    /// <summary>Where the way turns most.</summary>
    private int Corner() =>
        Enumerable
            .Range(0, way.Count)
            .MaxBy(at => Vector2.Distance(way[at], Polyline.NearestOnSegment(way[at], way[0], way[^1])));
}

/// <summary>Announces the tool or colour of the toggle beside it when that is switched on.</summary>
public sealed class PaintToggleHandler : Component
{
    public required ToggleType m_ToggleType;
    public Color m_Color;

    /// <summary>The line's scale.</summary>
    public float m_Size;

    /// <summary>The names are written into the progress record.</summary>
    public enum ToggleType
    {
        Colour,
        Pencil,
        Brush_Small,
        Brush_Large,
        eraser,
    }

    public static event Action<ToggleType, Color, float>? OnToggleSelected;

    protected override void OnStart() =>
        Owner.Require<PaintToggle>().SwitchedOn += () => OnToggleSelected?.Invoke(m_ToggleType, m_Color, m_Size);
}
