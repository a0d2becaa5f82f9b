namespace Tembra.Games.Kit.Moves;

/// <summary>How far the child has come in a round, by what anybody can see. Whether it is right is never asked here.</summary>
internal static class Progress
{
    private const float Lit = 0.6f;

    /// <summary>Some answers have been found, and others have not.</summary>
    public static bool IsBegun(this StagedRound round) =>
        round.Game is { correctAnsGivenForCurrentChallenge: > 0, HasAllCorrectAnswers: false };

    /// <summary>The child taps several answers from among others.</summary>
    public static bool PicksByTap(this StagedRound round) =>
        round.Turns.TrueForAll(turn => turn.Right.Way is null)
        && round.Options.Count(option => option.IsRight) > 1
        && round.Turns.Count < round.Options.Count;

    /// <summary>The green button with which the child hands in what it has done. It is never an answer itself.</summary>
    public static SceneObject? GreenButton(this StagedRound round) =>
        round
            .Turns.FindLast(turn =>
                turn is { Wrong: null or { Way: not null }, Right: { Way: null, Thing: var thing } }
                && thing.IsAlive()
                && thing.GetAllInChildren<SpriteRenderer>().Exists(IsGreen)
            )
            ?.Right.Thing;

    /// <summary>The green button is lit.</summary>
    public static bool TakesPress(this SceneObject button) =>
        button.IsAlive()
        && button.IsActive
        && button.GetInChildren<Collider>() is { Enabled: true }
        && button.Get<Tappable>()?.IsOpen != false
        && button
            .GetAllInChildren<SpriteRenderer>()
            .Exists(face => IsGreen(face) && face.Owner.WorldOpacity * face.Alpha > Lit);

    private static bool IsGreen(SpriteRenderer face) =>
        face.Sprite?.Name.StartsWith(Controls.GreenButton.Name, StringComparison.Ordinal) == true;
}
