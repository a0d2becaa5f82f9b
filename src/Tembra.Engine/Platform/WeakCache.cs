namespace Tembra.Engine.Platform;

/// <summary>Gives the same value for a key for as long as anything else holds that value. Safe on any thread.</summary>
public sealed class WeakCache<TKey, TValue>
    where TKey : notnull
    where TValue : class
{
    private const int FewestToSweep = 256;

    private readonly Dictionary<TKey, WeakReference<TValue>> entries = [];
    private int sweepAt = FewestToSweep;

    public TValue? Find(TKey key)
    {
        lock (entries)
            return entries.TryGetValue(key, out var entry) && entry.TryGetTarget(out var value) ? value : null;
    }

    /// <returns>The key's value: the one given, unless it has one already.</returns>
    public TValue Keep(TKey key, TValue value)
    {
        lock (entries)
        {
            if (Find(key) is { } known)
                return known;
            if (entries.Count >= sweepAt)
                Sweep();
            entries[key] = new(value);
            return value;
        }
    }

    private void Sweep()
    {
        foreach (var (key, entry) in entries)
            if (!entry.TryGetTarget(out _))
                entries.Remove(key);
        sweepAt = Math.Max(FewestToSweep, 2 * entries.Count);
    }
}
