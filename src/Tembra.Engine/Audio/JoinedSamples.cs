/*
 * Lays each part over the stretch asked for and passes on only their overlap, counted from the
 * part's own start.
 */
namespace Tembra.Engine.Audio;

/// <summary>Other sounds at fixed places, with silence between them.</summary>
internal sealed class JoinedSamples((int Start, SampleSource Samples)[] parts, int count) : SampleSource(count)
{
    public override float LoudnessAt(int sample)
    {
        foreach (var (start, samples) in parts)
            if (sample >= start && sample < start + samples.Count)
                return samples.LoudnessAt(sample - start);
        return 0;
    }

    protected override void Fill(int start, Span<float> into)
    {
        foreach (var part in parts)
        {
            var first = Math.Max(start, part.Start);
            var end = Math.Min(start + into.Length, part.Start + part.Samples.Count);
            // A request for 50 samples at 100 and a part at 120 give 120 to 150: the part's first
            // 30 go into places 20 to 50.
            if (first < end)
                part.Samples.Read(first - part.Start, into[(first - start)..(end - start)]);
        }
    }
}
