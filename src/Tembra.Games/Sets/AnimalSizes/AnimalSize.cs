using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Sets.AnimalSizes;

/// <summary>How large animals are side by side. The smallest are larger than in life, so that a child sees them.</summary>
public static class AnimalSize
{
    /// <summary>Beside a pig. All others are as large as that.</summary>
    private static readonly Dictionary<Sprite, float> Factors = new()
    {
        [Elephant] = 1.7f,
        [Hippo] = 1.5f,
        [Rhino] = 1.5f,
        [Horse] = 1.3f,
        [Cow] = 1.3f,
        [Lion] = 1.3f,
        [Zebra] = 1.3f,
        [Dog] = 0.9f,
        [Penguin] = 0.9f,
        [Fox] = 0.9f,
        [Cat] = 0.8f,
        [Raccoon] = 0.8f,
        [Hen] = 0.7f,
        [Duck] = 0.7f,
        [Rabbit] = 0.7f,
        [Turtle] = 0.7f,
        [Squirrel] = 0.6f,
        [Bird] = 0.6f,
        [Frog] = 0.55f,
        [Snail] = 0.55f,
        [Mouse] = 0.55f,
    };

    public static Sprite ToScale(this Sprite animal) => Mounting.Resized(animal, Factors.GetValueOrDefault(animal, 1));
}
