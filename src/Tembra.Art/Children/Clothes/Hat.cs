using Tembra.Art.Sketching;

namespace Tembra.Art.Children.Clothes;

/// <summary>Something worn on the head in place of a hair style.</summary>
/// <param name="Draw">Gets how far to the right the face is turned.</param>
/// <param name="Covers">The area in which it hides the hair; null when no hair shows at all.</param>
internal sealed record Hat(Action<Sketch, float> Draw, Func<Form>? Covers);
