using Tembra.Art.Things;

namespace Tembra.Art.Stories;

/// <param name="With">What it holds, gives, wears or rides.</param>
public sealed record Role(Thing Who, Deed Deed = Deed.Stands, Thing? With = null)
{
    /// <summary>On its head, whatever else it does.</summary>
    public Thing? Hat { get; init; }

    /// <summary>Round the neck of somebody on a sled.</summary>
    public Thing? Scarf { get; init; }

    /// <summary>All that it shows.</summary>
    public IEnumerable<Thing> Things => ((Thing?[])[Who, With, Hat, Scarf]).OfType<Thing>();

    public override string ToString() => string.Join(' ', ((object?[])[Who, Deed, With, Hat, Scarf]).OfType<object>());
}
