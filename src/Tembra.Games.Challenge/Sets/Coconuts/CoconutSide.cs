namespace Tembra.Games.Challenge.Sets.Coconuts;

/// <summary>
/// The slots of one side of the table in the order in which they fill. A slot is shown while it is occupied.
/// </summary>
public sealed class CoconutSide(SceneObject[] slots)
{
    private readonly bool[] isOccupied = new bool[slots.Length];

    public IReadOnlyList<SceneObject> Slots => slots;
    public int Count => isOccupied.AsSpan().Count(true);
    public bool IsFull => Count == slots.Length;

    public void Add() => Occupy(Array.IndexOf(isOccupied, false), true);

    public void Remove(int id) => Occupy(id, false);

    public void Clear()
    {
        for (var id = 0; id < slots.Length; id++)
            Remove(id);
    }

    private void Occupy(int id, bool occupied)
    {
        slots[id].Active = isOccupied[id] = occupied;
        slots[id].Picture().Alpha = 1;
    }
}
