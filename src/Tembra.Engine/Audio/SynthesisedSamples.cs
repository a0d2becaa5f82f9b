namespace Tembra.Engine.Audio;

/// <summary>A sound that code renders whole when it is first heard.</summary>
internal sealed class SynthesisedSamples(int count, Action<float[]> render) : CachedSamples(count)
{
    protected override int Produce(float[] buffer, int from, int end)
    {
        render(buffer);
        return buffer.Length;
    }
}
