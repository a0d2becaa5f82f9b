namespace Tembra.Games.Challenge.Sets.Crossings;

/// <summary>An animal as it is seen in the stream.</summary>
/// <param name="Afloat">How high its middle is above the stream. Its face must stay dry.</param>
public readonly record struct Bather(Thing Animal, float Size, float Afloat);
