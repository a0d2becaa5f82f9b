namespace Tembra.Games.Challenge.Coconuts;

/// <summary>One side of the table: its drop area, and its slots in the order in which they fill.</summary>
public sealed class CoconutSide(SceneObject area)
{
    private readonly HashSet<CoconutInteraction> occupied = [];

    public SceneObject Area => area;
    public List<CoconutInteraction> Slots { get; } = [];
    public int Count => occupied.Count;
    public bool IsFull => Count == Slots.Count;

    public void Add(Vector2 from)
    {
        var slot = Slots.First(free => !occupied.Contains(free));
        occupied.Add(slot);
        slot.Owner.Picture().Alpha = 1;
        slot.ArriveFrom(from);
    }

    public void Remove(CoconutInteraction slot) => occupied.Remove(slot);

    public void Clear()
    {
        occupied.Clear();
        Slots.ForEach(slot => slot.Vanish());
    }
}
