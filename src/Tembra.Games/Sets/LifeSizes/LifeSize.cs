using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Sets.LifeSizes;

/// <summary>
/// Animals that stand side by side: a duck is smaller than a giraffe, though large enough to see and to touch.
/// </summary>
public static class LifeSize
{
    private static readonly Thing[] Tiny = [Bat, Butterfly, Snail];
    private static readonly Thing[] Small = [Duck, Eagle, Rabbit, Rooster, Snake];
    private static readonly Thing[] Large = [Camel, Elephant, Giraffe, Hippo, Rhino];

    /// <summary>Beside the largest of animals. Whatever is no animal keeps its size.</summary>
    public static float Of(object thing) =>
        thing is not Thing { Topic: Topic.Animals } animal ? 1
        : Tiny.Contains(animal) ? 0.65f
        : Small.Contains(animal) ? 0.75f
        : Large.Contains(animal) ? 1
        : 0.85f;

    public static Round InLifeSize(this Round round) =>
        round with
        {
            Right = [.. round.Right.Select(Resized)],
            Wrong = [.. round.Wrong.Select(Resized)],
        };

    private static Choice Resized(Choice choice) =>
        choice with
        {
            Picture = Mounting.Resized(choice.Picture, Of(choice.Value)),
        };
}
