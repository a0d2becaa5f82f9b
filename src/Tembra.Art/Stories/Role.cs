using Tembra.Art.Things;

namespace Tembra.Art.Stories;

/// <param name="With">What it holds, gives, wears or rides.</param>
public sealed record Role(Thing Who, Deed Deed = Deed.Stands, Thing? With = null)
{
    /// <summary>All that it shows.</summary>
    public IEnumerable<Thing> Things => With is null ? [Who] : [Who, With];

    public override string ToString() => With is null ? $"{Who} {Deed}" : $"{Who} {Deed} {With}";
}
