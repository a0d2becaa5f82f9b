using Tembra.Art.Things;

namespace Tembra.Art.Stories;

/// <param name="With">What it holds, gives, wears or rides.</param>
public sealed record Role(Thing Who, Deed Deed = Deed.Stands, Thing? With = null)
{
    /// <summary>On its head, whatever else it does.</summary>
    public Thing? Hat { get; init; }

    /// <summary>Round its neck, or on the back of its bike.</summary>
    public Thing? Also { get; init; }

    /// <summary>All that it shows.</summary>
    public IEnumerable<Thing> Things => ((Thing?[])[Who, With, Hat, Also]).OfType<Thing>();

    public override string ToString() => string.Join(' ', ((object?[])[Who, Deed, With, Hat, Also]).OfType<object>());
}
