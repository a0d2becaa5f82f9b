using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Controls;

/// <summary>A list of records to choose one from. With nothing to choose, it only shows its value.</summary>
public sealed class ListBox<T> : Dropdown
    where T : class
{
    private readonly Func<T, string> nameOf;
    private List<T> items = [];

    public ListBox(Func<T, string> nameOf)
        : base(Looks.Skin) => this.nameOf = nameOf;

    public T? Chosen => items.ElementAtOrDefault(Value);

    /// <summary>The value is somebody else's to change.</summary>
    public bool IsLocked
    {
        get;
        set
        {
            field = value;
            Interactable = IsUsable;
        }
    }

    /// <summary>Nothing is chosen until the adult chooses, where otherwise the first entry would be.</summary>
    public bool StartsEmpty { get; init; }

    public bool IsUsable => !IsLocked && items.Count > (StartsEmpty ? 0 : 1);

    /// <summary>Replaces the entries without telling of a change. Those of one name are numbered.</summary>
    public void Offer(IEnumerable<T> entries, Predicate<T>? preferred = null)
    {
        items = [.. entries];
        Options = items.ConvertAll(item => nameOf(item)).Numbered();
        var index = preferred is null ? -1 : items.FindIndex(preferred);
        SetWithoutNotify(StartsEmpty ? index : Math.Max(0, index));
        Interactable = IsUsable;
    }
}
