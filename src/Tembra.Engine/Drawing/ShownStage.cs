using System.Runtime.InteropServices;

namespace Tembra.Engine.Drawing;

/// <summary>
/// How everything on the stage was last shown. Comparing finds what must be drawn again, so that nothing that moves,
/// fades or changes needs to know which pixels it touches.
/// </summary>
internal sealed class ShownStage
{
    private List<Entry> now = [];
    private List<Entry> before = [];

    /// <summary>From the back to the front. What cannot be seen is left out.</summary>
    public ReadOnlySpan<Entry> Entries => CollectionsMarshal.AsSpan(now);

    public void Clear() => now.Clear();

    /// <summary>Takes the stage in as it is now, and marks where it looks different.</summary>
    /// <param name="isSeenAnew">Whether nothing lies where it did, as after a move of the camera.</param>
    public void Update(
        Cells cells,
        Camera? camera,
        in Matrix3x2 worldToDevice,
        in Matrix3x2 screenToDevice,
        bool isSeenAnew
    )
    {
        (now, before) = (before, now);
        now.Clear();
        var old = CollectionsMarshal.AsSpan(before);
        var foremost = -1;
        foreach (var (component, mask) in GameLoop.Current.DrawOrder.Entries)
        {
            if (component is not Renderer { IsVisible: true } renderer || camera?.Sees(renderer.Owner) == false)
                continue;

            var entry = new Entry(renderer, mask);
            var place = renderer.PlaceOnStage;
            var wasShown = place < old.Length && old[place].Renderer == renderer;

            // One that others have passed in the order may lie above or below them differently.
            if (!isSeenAnew && wasShown && place > foremost && !renderer.LooksNew && entry.LooksLike(old[place]))
            {
                entry.Box = old[place].Box;
            }
            else
            {
                entry.Box = BoxOf(entry, entry.IsInScreenSpace ? screenToDevice : worldToDevice);
                cells.Mark(entry.Box);
                if (wasShown)
                    cells.Mark(old[place].Box);
            }

            if (wasShown)
            {
                old[place].IsGone = false;
                foremost = Math.Max(foremost, place);
            }
            (renderer.PlaceOnStage, renderer.LooksNew) = (now.Count, false);
            now.Add(entry);
        }

        foreach (ref readonly var entry in old)
            if (entry.IsGone)
                cells.Mark(entry.Box);
        before.Clear();
    }

    private static Bounds BoxOf(in Entry entry, in Matrix3x2 view)
    {
        if (entry.Renderer.Reach is not { } reach)
            return new(new(float.MinValue), new(float.MaxValue));

        var box = reach.Transformed(view);
        for (var mask = entry.Mask; mask is not null; mask = mask.Outer)
            if (!mask.Inverted)
                box = box.Cut(mask.Bounds.Transformed(view));
        return box;
    }

    public struct Entry(Renderer renderer, Mask? mask)
    {
        private readonly Matrix3x2 matrix = renderer.Owner.WorldMatrix;
        private readonly float opacity = renderer.Owner.WorldOpacity;
        private readonly int cut = mask?.Look ?? 0;
        private readonly int borrowed = renderer.BorrowedLook;

        public readonly Renderer Renderer => renderer;
        public readonly Mask? Mask => mask;
        public bool IsInScreenSpace { get; } = renderer.Owner.ScreenSpace;

        /// <summary>The device pixels that it covers.</summary>
        public Bounds Box { get; set; }

        /// <summary>Whether the next frame has not shown it again.</summary>
        public bool IsGone { get; set; } = true;

        public readonly bool LooksLike(in Entry other) =>
            matrix == other.matrix
            && opacity == other.opacity
            && mask == other.Mask
            && cut == other.cut
            && borrowed == other.borrowed
            && IsInScreenSpace == other.IsInScreenSpace;
    }
}
