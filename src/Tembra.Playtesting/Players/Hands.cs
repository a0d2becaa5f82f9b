using Tembra.Headless;

namespace Tembra.Playtesting.Players;

/// <summary>Makes moves with the pointer.</summary>
internal class Hands(TestHost host)
{
    protected TestHost Host => host;

    /// <summary>Null when the move was made, or else what stood in its way.</summary>
    public virtual string? Perform(Move move)
    {
        var grip = GripOf(move);
        if (move.Way is null)
            host.TapAt(grip);
        else if (move.Brush is not null)
            host.Stroke([.. move.Way().Select(point => Camera.WorldToStage(point))]);
        else
            host.Drag([grip, .. move.Way().Select(point => Camera.WorldToStage(point))]);
        return null;
    }

    /// <summary>Picks a thing up with Enter, once the arrows have come to it.</summary>
    public static void TakeByKey(TestHost host, SceneObject thing)
    {
        World.Find<GameKeyboardManager>()?.HighlightAndUnHighlightOption(thing);
        host.Press(Key.Enter);
    }

    public static Vector2 GripOf(Move move) => Camera.WorldToStage(move.Grip, move.Thing.ScreenSpace);
}
