namespace Tembra.Games.Sets.Freight;

public static class LightLoads
{
    /// <summary>The light thing is drawn small, so that it does not look the bigger load.</summary>
    public static Round WithSmallLoads(this Round round) =>
        round with
        {
            Wrong = [.. round.Wrong.Select(light => light with { Picture = Mounting.Resized(light.Picture, 0.55f) })],
        };
}
