using System.Runtime.InteropServices;

namespace Tembra.Engine.Drawing;

/// <summary>Live renderers and hit areas from the back to the front, sorted again only after a change.</summary>
internal sealed class DrawOrder
{
    private readonly List<Entry> entries = [];
    private readonly List<List<Node>> levels = [];
    private readonly Stack<List<Node>> spare = new();
    private bool stale = true;

    public List<Camera> Cameras { get; } = [];
    public List<StandIn> StandIns { get; } = [];

    public ReadOnlySpan<Entry> Entries
    {
        get
        {
            if (stale)
                Rebuild();
            // The span looks into the list's own storage, so it must not be held across a later
            // rebuild or Clear.
            return CollectionsMarshal.AsSpan(entries);
        }
    }

    public static void Invalidate()
    {
        GameLoop.Running?.DrawOrder.stale = true;
        GameLoop.Wake();
    }

    /// <summary>Lets go of everything until it is next asked for.</summary>
    public void Clear()
    {
        entries.Clear();
        stale = true;
    }

    private void Rebuild()
    {
        // Reset before the walk, so that an Invalidate during it still leads to another rebuild.
        stale = false;
        // Must be the first level taken, because Collect reaches the top level as levels[0].
        var top = NewLevel();
        foreach (var standIn in StandIns)
            standIn.IsPlaced = false;
        foreach (var scene in GameLoop.Current.Graph.Scenes)
        foreach (var root in scene.RootList)
            Collect(root, top, mask: null, inherited: null);
        foreach (var standIn in StandIns)
            if (!standIn.IsPlaced)
                Place(standIn, standIn.Rank, top);

        entries.Clear();
        Flatten(top);
        foreach (var level in levels)
        {
            level.Clear();
            spare.Push(level);
        }
        levels.Clear();
    }

    private void Collect(SceneObject thing, List<Node> level, Mask? mask, Sorted? inherited)
    {
        if (!thing.IsActive)
        {
            foreach (var standIn in StandIns)
                if (standIn.IsFor(thing))
                    Place(standIn, standIn.RankWithin(thing), level);
            return;
        }

        if (thing.Get<SortingGroup>() is { IsLive: true } group)
        {
            var inner = NewLevel();
            // The group takes one place in the outer level. Inherited looks end here, as they rank
            // only among the group's neighbours.
            level.Add(new Node(group, level.Count, default, inner));
            (level, inherited) = (inner, null);
        }

        foreach (var standIn in StandIns)
            if (standIn.IsFor(thing))
                Place(standIn, standIn, level);

        inherited = thing.Get<Renderer>() ?? inherited;
        var innerMask = mask;
        for (var i = 0; i < thing.Components.Count; i++)
        {
            switch (thing.Components[i])
            {
                case StandIn:
                    break;
                // It would pass over the neighbours of the group that it belongs to.
                case Renderer { IsLive: true, SortingLayer: SortingLayer.Celebration } renderer:
                    levels[0].Add(new Node(renderer, levels[0].Count, new Entry(renderer, mask)));
                    break;
                case Renderer { IsLive: true } renderer:
                    level.Add(new Node(renderer, level.Count, new Entry(renderer, mask)));
                    break;
                case HitArea { IsLive: true } area:
                    level.Add(new Node(LookOf(thing) ?? inherited, level.Count, new Entry(area, mask)));
                    break;
                // Only children get the new mask; the object's own renderers keep the one from
                // above. Of two masks on one object, the second has the first as its Outer.
                case Mask { IsLive: true } own:
                    (own.Outer, innerMask) = (innerMask, own);
                    break;
            }
        }

        for (var i = 0; i < thing.Children.Count; i++)
            Collect(thing.Children[i], level, innerMask, inherited);
    }

    private static void Place(StandIn standIn, Sorted rank, List<Node> level)
    {
        standIn.IsPlaced = true;
        level.Add(new Node(rank, level.Count, new Entry(standIn, Mask: null)));
    }

    /// <summary>A hit area sorts with what its object shows, or else with the first thing shown below it.</summary>
    private static Sorted? LookOf(SceneObject thing)
    {
        Sorted? look = thing.Get<Renderer>();
        // A child's group outranks its renderers here, since they sort inside it.
        for (var i = 0; look is null && i < thing.Children.Count; i++)
            look = thing.Children[i].Get<SortingGroup>() ?? LookOf(thing.Children[i]);
        return look;
    }

    private void Flatten(List<Node> level)
    {
        // List.Sort is not stable, so Sequence settles ties: (0, 1, 3) comes before (0, 1, 5), and
        // both before (0, 2, 0).
        level.Sort(static (a, b) => a.Rank.CompareTo(b.Rank));
        foreach (var node in level)
        {
            if (node.Inner is null)
                entries.Add(node.Entry);
            else
                Flatten(node.Inner);
        }
    }

    private List<Node> NewLevel()
    {
        levels.Add(spare.TryPop(out var level) ? level : []);
        return levels[^1];
    }

    public readonly record struct Entry(Component Component, Mask? Mask);

    private readonly record struct Node(Sorted? Key, int Sequence, Entry Entry, List<Node>? Inner = null)
    {
        /// <summary>
        /// Without a key, layer and order count as 0.
        /// </summary>
        public (int Layer, int Order, int Sequence) Rank => ((int?)Key?.SortingLayer ?? 0, Key?.Order ?? 0, Sequence);
    }
}
