namespace Tembra.Engine.Animation;

/// <summary>Sprites by category ("mouth") and label ("open").</summary>
public sealed class SpriteLibrary
{
    private readonly Dictionary<string, OrderedDictionary<string, Sprite?>> categories = [];

    public SpriteLibrary Add(string category, string label, Sprite? sprite)
    {
        if (!categories.TryGetValue(category, out var labels))
            categories[category] = labels = [];
        labels[label] = sprite;
        return this;
    }

    /// <summary>In the order in which they were added.</summary>
    public IReadOnlyList<string> Labels(string category) =>
        categories.GetValueOrDefault(category)?.Keys ?? (IReadOnlyList<string>)[];

    public Sprite? Find(string category, string label) =>
        categories.GetValueOrDefault(category)?.GetValueOrDefault(label);
}

/// <summary>
/// Shows, on its object's sprite renderer, whichever sprite of a library its category and label name.
/// </summary>
public sealed class SpriteResolver : Component
{
    public required SpriteLibrary Library
    {
        get;
        set => Choose(ref field, value);
    }

    public required string Category
    {
        get;
        set => Choose(ref field, value);
    }

    public string Label
    {
        get;
        set => Choose(ref field, value);
    } = "";

    public void Set(string category, string label) => (Category, Label) = (category, label);

    protected override void OnCreate() => Show();

    private void Choose<T>(ref T field, T value)
    {
        field = value;
        Show();
    }

    private void Show()
    {
        if (OwnerOrNull?.Get<SpriteRenderer>() is { } renderer)
            renderer.Sprite = Library.Find(Category, Label);
    }
}
