namespace Tembra.Art.Speech;

/// <summary>
/// Tells the recorder about lines that it cannot find by itself: those put together while a scene plays.
/// It needs a parameterless constructor, and no registering.
/// </summary>
public interface ILineSource
{
    IEnumerable<Line> Lines { get; }

    Speaker Speaker => Speaker.Narrator;
}
