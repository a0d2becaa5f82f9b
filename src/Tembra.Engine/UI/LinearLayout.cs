namespace Tembra.Engine.UI;

/// <summary>Lays its children out one after the other, with a gap between them.</summary>
public abstract class LinearLayout(int axis) : Element
{
    public float Gap { get; init; }

    /// <summary>Where the children go across the line, unless one has an <see cref="Element.AlignSelf"/>.</summary>
    public Align AlignItems { get; init; } = axis == 0 ? Align.Center : Align.Stretch;

    /// <summary>Where the children go along the line when none of them grows.</summary>
    public Align Justify { get; init; } = Align.Start;

    private int Across => 1 - axis;

    protected override Vector2 MeasureContent(float maxWidth)
    {
        var size = Vector2.Zero;
        foreach (var (_, wanted) in Share(maxWidth, axis == 0 ? maxWidth : float.PositiveInfinity, fill: false))
        {
            size[axis] += wanted[axis] + Gap;
            size[Across] = Math.Max(size[Across], wanted[Across]);
        }

        size[axis] = Math.Max(0, size[axis] - Gap);
        return size;
    }

    protected override void ArrangeContent(Vector2 origin, Vector2 room)
    {
        var shares = Share(room.X, room[axis], fill: true);
        var used = shares.Sum(share => share.Size[axis] + Gap) - Gap;
        var along = Justify.Offset(room[axis] - used);
        foreach (var (child, wanted) in shares)
        {
            var (at, size) = (origin, wanted);
            var align = child.AlignSelf ?? AlignItems;
            if (align == Align.Stretch)
                size[Across] = child.Stretched(Across, room[Across]);
            at[axis] += along;
            at[Across] += align.Offset(room[Across] - size[Across]);
            child.Arrange(at, size);
            along += size[axis] + Gap;
        }
    }

    /// <summary>Gives each child its natural size, and what is left of the length to those that grow.</summary>
    private List<(Element Child, Vector2 Size)> Share(float width, float length, bool fill)
    {
        var shares = Shown.Select(child => (Child: child, Size: child.Measure(width))).ToList();
        var growth = shares.Sum(share => share.Child.Grow);
        if (growth == 0 || float.IsInfinity(length))
            return shares;

        var taken = shares.Where(share => share.Child.Grow == 0).Sum(share => share.Size[axis]);
        var spare = Math.Max(0, length - taken - Gap * (shares.Count - 1));
        return shares.ConvertAll(share =>
        {
            var (child, size) = share;
            if (child.Grow == 0)
                return share;

            var portion = spare * child.Grow / growth;
            size = axis == 0 ? child.Measure(portion) : size;
            if (fill)
                size[axis] = child.Stretched(axis, portion);
            return (child, size);
        });
    }
}

/// <summary>Children side by side, centred on one another.</summary>
public class Row() : LinearLayout(axis: 0);

/// <summary>Children from top to bottom, each as wide as the column.</summary>
public class Column() : LinearLayout(axis: 1);

/// <summary>Empty room that pushes its neighbours in a row or column apart.</summary>
public sealed class Spacer : Element
{
    public Spacer() => Grow = 1;
}
