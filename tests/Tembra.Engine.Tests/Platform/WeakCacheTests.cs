/*
 * Checks that the cache holds its values weakly, by forcing a collection and looking up what is
 * left.
 */
using System.Runtime.CompilerServices;

namespace Tembra.Engine.Tests.Platform;

public sealed class WeakCacheTests
{
    private readonly WeakCache<int, object> cache = new();

    [Fact]
    public void A_value_is_kept_exactly_as_long_as_something_else_holds_it()
    {
        var held = cache.Keep(0, new object());
        // Comparing held at the end keeps it reachable through the collection.
        KeepUnheld(first: 1);
        GC.Collect();
        Assert.Null(cache.Find(1));

        // Enough new keys for the forgotten ones to be swept out.
        KeepUnheld(first: 2000);
        Assert.Same(held, cache.Keep(0, new object()));
    }

    /// <summary>
    /// Without inlining, no reference to the new objects can linger in the caller's frame and keep
    /// them alive.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private void KeepUnheld(int first)
    {
        foreach (var key in Enumerable.Range(first, 1000))
            cache.Keep(key, new object());
    }
}
