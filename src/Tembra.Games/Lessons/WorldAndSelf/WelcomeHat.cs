namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>One of the two hats in the chest.</summary>
/// <param name="Hairdo">Its asset index among the hair styles.</param>
/// <param name="StyleId">Its id in the wardrobe's catalogue.</param>
public sealed record WelcomeHat(int Hairdo, int StyleId, Line Name)
{
    /// <summary>In the order of the options. A child who does not choose gets the first.</summary>
    public static readonly WelcomeHat[] All =
    [
        new(8, 50, new("An explorer hat.", "Un sombrero de explorador.")),
        new(17, 159, new("A pirate hat.", "Un sombrero de pirata.")),
    ];

    public Sprite Picture { get; } = MascotHats.Of(Hairdo).WithPivot(0.5f, 0.5f);
}
