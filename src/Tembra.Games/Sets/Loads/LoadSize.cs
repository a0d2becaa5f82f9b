using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Sets.Loads;

/// <summary>On the cards too, what can be blown away is smaller than what nobody can lift.</summary>
public static class LoadSize
{
    private const float Small = 0.62f;
    private static readonly HashSet<object> Lightest = [Feather, Leaf, Butterfly, Ladybug, Ant];

    public static Round WithSmallLightThings(this Round round) =>
        round with
        {
            Right = [.. round.Right.Select(Resized)],
            Wrong = [.. round.Wrong.Select(Resized)],
        };

    private static Choice Resized(Choice choice) =>
        Lightest.Contains(choice.Value) ? choice with { Picture = Mounting.Resized(choice.Picture, Small) } : choice;
}
