namespace Tembra.Games.Challenge.Game564;

/// <summary>The objects of one challenge, by option.</summary>
/// <param name="finalScale">The size that each takes on a child's tray.</param>
/// <param name="targetObj">What is shown in its place after a right answer, in the challenge of things to wear.</param>
public sealed record BoolCarrier(Vector2[] finalScale, SceneObject[] targetObj)
{
    /// <summary>Whether its last drop was on the right child.</summary>
    public bool[] isRight { get; } = new bool[finalScale.Length];
}
