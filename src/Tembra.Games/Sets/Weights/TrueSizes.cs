/*
 * Shrinks the picture of each right or wrong choice whose value is in `HeavyAndLight.Small` to
 * 0.6, and returns the other choices unchanged.
 */
namespace Tembra.Games.Sets.Weights;

/// <summary>Small things are drawn small, whatever they weigh.</summary>
public static class TrueSizes
{
    private const float Small = 0.6f;

    public static Round WithTrueSizes(this Round round) =>
        round with
        {
            Right = [.. round.Right.Select(Sized)],
            Wrong = [.. round.Wrong.Select(Sized)],
        };

    /// <summary>
    /// Goes by the value, so `with` leaves that as it is.
    /// </summary>
    private static Choice Sized(Choice choice) =>
        HeavyAndLight.Small.Contains(choice.Value)
            ? choice with
            {
                Picture = Mounting.Resized(choice.Picture, Small),
            }
            : choice;
}
