using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Sets.AnimalSizes;

/// <summary>How large animals are side by side. The smallest are larger than in life, so that a child sees them.</summary>
public static class AnimalSize
{
    /// <summary>Beside a pig. All others are as large as that.</summary>
    private static readonly Dictionary<Sprite, float> Factors = new()
    {
        [Giraffe] = 2,
        [Elephant] = 1.7f,
        [Camel] = 1.7f,
        [Hippo] = 1.5f,
        [Rhino] = 1.5f,
        [Horse] = 1.3f,
        [Cow] = 1.3f,
        [Lion] = 1.3f,
        [Zebra] = 1.3f,
        [Leopard] = 1.1f,
        [Llama] = 1.1f,
        [Dog] = 0.9f,
        [Flamingo] = 0.9f,
        [Penguin] = 0.9f,
        [Fox] = 0.9f,
        [Cat] = 0.8f,
        [Raccoon] = 0.8f,
        [Eagle] = 0.7f,
        [Hen] = 0.7f,
        [Rooster] = 0.7f,
        [Duck] = 0.7f,
        [Rabbit] = 0.7f,
        [Turtle] = 0.7f,
        [Iguana] = 0.7f,
        [Snake] = 0.7f,
        [Squirrel] = 0.6f,
        [Bird] = 0.6f,
        [Parrot] = 0.6f,
        [Bat] = 0.55f,
        [Butterfly] = 0.55f,
        [Frog] = 0.55f,
        [Snail] = 0.55f,
        [Mouse] = 0.55f,
        [Chick] = 0.5f,
        [Ladybug] = 0.5f,
        [Bee] = 0.5f,
        [Ant] = 0.5f,
    };

    /// <summary>How large it is beside a pig.</summary>
    public static float Of(Sprite animal) => Factors.GetValueOrDefault(animal, 1);

    public static Sprite ToScale(this Sprite animal) => Mounting.Resized(animal, Of(animal));

    /// <summary>
    /// How large an answer is beside the largest of animals. All are large enough to touch, and whatever is no animal
    /// keeps its size.
    /// </summary>
    public static float OfAnswer(object thing) =>
        thing is Thing { Topic: Topic.Animals } animal ? Math.Min(1, 0.56f + 0.28f * Of(animal)) : 1;

    public static Round WithSizes(this Round round) =>
        round with
        {
            Right = [.. round.Right.Select(Resized)],
            Wrong = [.. round.Wrong.Select(Resized)],
        };

    private static Choice Resized(Choice choice) =>
        choice with
        {
            Picture = Mounting.Resized(choice.Picture, OfAnswer(choice.Value)),
        };
}
