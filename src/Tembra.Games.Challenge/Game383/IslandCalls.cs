namespace Tembra.Games.Challenge.Game383;

/// <summary>
/// Who points at an island or its number, or pulls the rabbit there, wants the bridge to lead there. A bridge that leads to
/// an island is only called away from it by a number, for she may just like to touch the carrots.
/// </summary>
internal sealed class IslandCalls : Component
{
    /// <summary>In seconds. Who has not heard the end of a question touches things for fun before it.</summary>
    private const double LastWords = 8;

    public required Game_383_ChallengeController Game { get; init; }
    public required Game_383_InterationManager Bridge { get; init; }

    private (Vector2 Island, int Challenge, double Time)? call;

    private static Vector2 Finger => Pointer.Position;

    protected override void OnUpdate()
    {
        if (
            Pointer.WentUp
            && Game.ChallengeId > 0
            && Pointer.LastTarget?.IsWithin(Bridge.Owner) != true
            && Array.FindIndex(Game.islands, IsMeant) is >= 0 and var island
        )
            call = (Game.islands[island], Game.ChallengeId, Clock.Time);
        if (call is not { } called || (!StaticGameValues.CanClickGameOptions && Clock.Time - called.Time < LastWords))
            return;
        call = null;
        if (StaticGameValues.CanClickGameOptions && called.Challenge == Game.ChallengeId && !Game.challengeCompleted)
            Bridge.GoTo(called.Island);
    }

    private bool IsMeant(Vector2 island) =>
        Game_383_InterationManager.Shown(island).Contains(Finger)
        && (
            !Bridge.IsAshore
            || Game_383_InterationManager.NumberOf(island).Contains(Finger)
            || !Game_383_InterationManager.Shown(island).Contains(Pointer.PressedAt)
        );
}
