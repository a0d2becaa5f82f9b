using Tembra.Art.Sketching;
using Tembra.Art.Things;

namespace Tembra.Art.Backdrops;

/// <summary>Something that marks a place, and that a scene with large scenery of its own can leave out.</summary>
/// <param name="Draw">Paints its still part, in the coordinates of the stage.</param>
/// <param name="Shows">What a child could take it for, such as an apple.</param>
public sealed record Landmark(string Name, Action<Sketch> Draw, params Thing[] Shows)
{
    /// <summary>Its moving parts, which come and go with it.</summary>
    public IReadOnlyList<Ornament> Moving { get; init; } = [];

    /// <summary>A landmark that moves as a whole.</summary>
    public static Landmark Of(string name, Ornament moving, params Thing[] shows) =>
        new(name, _ => { }, shows) { Moving = [moving] };
}
