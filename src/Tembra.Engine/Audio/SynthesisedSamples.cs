namespace Tembra.Engine.Audio;

/// <summary>A sound that code renders whole when it is first heard.</summary>
internal sealed class SynthesisedSamples(int count, Action<float[]> render) : CachedSamples(count)
{
    protected override int Produce(int from, int end)
    {
        var samples = new float[Count];
        render(samples);
        Store(0, samples);
        return Count;
    }
}
