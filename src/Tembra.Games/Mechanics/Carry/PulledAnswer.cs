namespace Tembra.Games.Mechanics;

/// <summary>An answer that is to be tapped, and may as well be pulled to where it belongs.</summary>
/// <param name="places">By challenge.</param>
public sealed class PulledAnswer(IReadOnlyList<SceneObject> places) : InteractionManager
{
    public override void Release()
    {
        base.Release();
        if (places[challengeControllerInstance.ChallengeId - 1].IsPulledOnto())
            Tap();
    }
}

public static class Pulling
{
    /// <summary>Whether what is let go now has been pulled here, and not just tapped.</summary>
    public static bool IsPulledOnto(this SceneObject place) =>
        !Pointer.IsTap && place.Picture().Bounds.Contains(Pointer.Position);
}
