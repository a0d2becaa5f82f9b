namespace Tembra.Games.Sets.ShownAnswers;

/// <summary>Somebody's hands, where host and child stand at the edges of the stage.</summary>
public static class Hands
{
    private const float Size = 0.4f;

    /// <summary>The host's and the child's.</summary>
    private static readonly Vector2[] Places = [new(-7.25f, -3), new(-5.75f, -3), new(6.05f, -3), new(7.15f, -3)];

    public static bool ArePointedAt => Array.Exists(Places, hand => Vector2.Distance(hand, Pointer.Position) < Size);
}
