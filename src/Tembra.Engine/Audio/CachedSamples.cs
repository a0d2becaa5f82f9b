namespace Tembra.Engine.Audio;

/// <summary>Samples that take work to make. The most recently heard are kept, up to a fixed budget.</summary>
internal abstract class CachedSamples : SampleSource
{
    /// <summary>Three minutes of sound, which is about 35 MB.</summary>
    private const int Budget = 180 * AudioMixer.SampleRate;

    private static readonly LinkedList<CachedSamples> Kept = [];
    private static int keptCount;

    private readonly LinkedListNode<CachedSamples> place;
    private float[]? buffer;
    private int ready;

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

        while (keptCount > Budget && Kept.Last!.Value is var oldest && oldest != this)
        {
            Kept.RemoveLast();
            (oldest.buffer, keptCount) = (null, keptCount - oldest.Count);
        }
        return buffer;
    }
}
