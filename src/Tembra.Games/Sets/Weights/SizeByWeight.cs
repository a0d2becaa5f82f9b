namespace Tembra.Games.Sets.Weights;

/// <summary>What is light is drawn small beside what is heavy.</summary>
public static class SizeByWeight
{
    private const float Light = 0.65f;

    /// <param name="wantsLight">Whether the light thing is the right answer, and all others are heavy.</param>
    public static Round SizedByWeight(this Round round, bool wantsLight) =>
        wantsLight ? round with { Right = Shrunk(round.Right) } : round with { Wrong = Shrunk(round.Wrong) };

    private static Choice[] Shrunk(IEnumerable<Choice> things) =>
        [.. things.Select(thing => thing with { Picture = Mounting.Resized(thing.Picture, Light) })];
}
