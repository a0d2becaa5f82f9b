/*
 * Reacts to two static controller events while enabled: new challenge data switches the rounds'
 * groups over, and a closing challenge closes the current round.
 */
namespace Tembra.Games.Kit;

/// <summary>
/// Changes the stage between rounds: the last round's things go, and the next one's come.
/// </summary>
public sealed class Dresser : Component
{
    public required IReadOnlyList<StagedRound> Rounds { get; init; }
    public IGameCourse? Game { get; set; }

    /// <summary>
    /// Ids count from one, so 1 gives Rounds[0]; 0 or one past the end gives null, and nothing
    /// opens or closes.
    /// </summary>
    private StagedRound? Current => Rounds.ElementAtOrDefault(Game!.ChallengeId - 1);

    protected override void OnEnable()
    {
        GameController.OnUpdateChallengeData += Change;
        ChallengeController.OnChallengeClosing += Close;
    }

    protected override void OnDisable()
    {
        GameController.OnUpdateChallengeData -= Change;
        ChallengeController.OnChallengeClosing -= Close;
    }

    private void Change()
    {
        // Must be read before the loop, which deactivates every group.
        var goesOn = Rounds.Any(round => round is { Stays: true, Group.Active: true });
        foreach (var round in Rounds)
            round.Group.Active = false;
        Current?.Open(goesOn);
    }

    private void Close(double seconds) => Current?.Close(seconds);
}
