namespace Tembra.Engine.Audio;

/// <summary>Samples that take work to make. The most recently heard are kept, up to a fixed budget.</summary>
internal abstract class CachedSamples : SampleSource
{
    /// <summary>A loop of music and a round of speech, which is about 12 MB.</summary>
    private const int Budget = 60 * AudioMixer.SampleRate;

    /// <summary>Whatever was among so many of the latest requests is still playing, and is kept past the budget.</summary>
    private const int RequestsWhilePlaying = 64;

    private static readonly LinkedList<CachedSamples> Kept = [];
    private static int keptCount;
    private static long requests;

    private readonly LinkedListNode<CachedSamples> place;
    private float[]? buffer;
    private int ready;
    private long lastRequest;

    protected CachedSamples(int count)
        : base(count) => place = new(this);

    /// <summary>Makes at least the samples from <paramref name="from"/> to <paramref name="end"/>.</summary>
    /// <returns>How many samples of the buffer are now ready.</returns>
    protected abstract int Produce(float[] buffer, int from, int end);

    protected sealed override void Fill(int start, Span<float> into)
    {
        lock (Kept)
        {
            var samples = Keep();
            if (ready < start + into.Length)
                ready = Produce(samples, ready, start + into.Length);
            samples.AsSpan(start, into.Length).CopyTo(into);
        }
    }

    private float[] Keep()
    {
        if (buffer is null)
            (buffer, ready, keptCount) = (new float[Count], 0, keptCount + Count);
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
