namespace Tembra.Engine;

/// <summary>Randomness from the host, so that a run can be repeated exactly.</summary>
public static class Chance
{
    private static Random Random => Host.Current.Random;

    /// <summary>
    /// A whole number from <paramref name="min"/> up to, but not including, <paramref name="limit"/>.
    /// </summary>
    public static int Range(int min, int limit) => limit <= min ? min : Random.Next(min, limit);

    public static float Range(float min, float max) => min + Random.NextSingle() * (max - min);

    public static T Pick<T>(IReadOnlyList<T> items) => items[Range(0, items.Count)];

    /// <summary>Shuffles into any order but the one given, which must hold the same things.</summary>
    public static void ShuffleAwayFrom<T>(IReadOnlyList<T> order, IList<T> items)
    {
        Shuffle(items);
        if (items.SequenceEqual(order))
            (items[0], items[1]) = (items[1], items[0]);
    }

    public static void Shuffle<T>(IList<T> items)
    {
        for (var i = items.Count - 1; i > 0; i--)
        {
            var j = Range(0, i + 1);
            (items[i], items[j]) = (items[j], items[i]);
        }
    }
}
