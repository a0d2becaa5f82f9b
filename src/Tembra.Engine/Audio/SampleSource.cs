namespace Tembra.Engine.Audio;

/// <summary>Where a clip's samples come from. Safe to read from the sound device's thread.</summary>
internal abstract class SampleSource(int count)
{
    public int Count => count;

    public void Read(int start, Span<float> into)
    {
        into.Clear();
        var first = Math.Max(start, 0);
        var end = Math.Min(start + into.Length, Count);
        if (first < end)
            Fill(first, into[(first - start)..(end - start)]);
    }

    public virtual float LoudnessAt(int sample)
    {
        Span<float> window = stackalloc float[LoudnessEnvelope.Window];
        Read(sample, window);
        return LoudnessEnvelope.Of(window);
    }

    /// <summary>Writes a stretch that lies wholly inside the clip into a silent span.</summary>
    protected abstract void Fill(int start, Span<float> into);
}
