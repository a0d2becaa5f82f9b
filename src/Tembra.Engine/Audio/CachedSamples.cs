namespace Tembra.Engine.Audio;

/// <summary>Samples that take work to make. The most recently heard are kept, up to a fixed budget.</summary>
internal abstract class CachedSamples : SampleSource
{
    /// <summary>A loop of music and a round of speech, which is about 6 MB.</summary>
    private const int Budget = 60 * AudioMixer.SampleRate;

    /// <summary>
    /// Whatever was among so many of the latest requests is still playing, and is kept past the budget.
    /// </summary>
    private const int RequestsWhilePlaying = 64;

    /// <summary>Samples are kept in 16 bits, two of them as room for peaks that the mixer will tame.</summary>
    private const float FullScale = 1 << 13;

    private static readonly LinkedList<CachedSamples> Kept = [];
    private static int keptCount;
    private static long requests;

    private readonly LinkedListNode<CachedSamples> place;
    private short[]? buffer;
    private int ready;
    private long lastRequest;

    protected CachedSamples(int count)
        : base(count) => place = new(this);

    /// <summary>Stores at least the samples from <paramref name="from"/> to <paramref name="end"/>.</summary>
    /// <returns>How many samples of the buffer are now ready.</returns>
    protected abstract int Produce(int from, int end);

    protected void Store(int start, ReadOnlySpan<float> samples)
    {
        for (var i = 0; i < samples.Length; i++)
            buffer![start + i] = short.CreateSaturating(MathF.Round(samples[i] * FullScale));
    }

    protected sealed override void Fill(int start, Span<float> into)
    {
        lock (Kept)
        {
            var samples = Keep();
            if (ready < start + into.Length)
                ready = Produce(ready, start + into.Length);
            for (var i = 0; i < into.Length; i++)
                into[i] = samples[start + i] / FullScale;
        }
    }

    private short[] Keep()
    {
        if (buffer is null)
            (buffer, ready, keptCount) = (new short[Count], 0, keptCount + Count);
        else
            Kept.Remove(place);
        Kept.AddFirst(place);
        lastRequest = ++requests;

        while (
            keptCount > Budget && Kept.Last!.Value is var oldest && requests - oldest.lastRequest > RequestsWhilePlaying
        )
        {
            Kept.RemoveLast();
            (oldest.buffer, keptCount) = (null, keptCount - oldest.Count);
        }
        return buffer;
    }
}
