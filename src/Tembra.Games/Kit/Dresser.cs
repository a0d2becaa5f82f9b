namespace Tembra.Games.Kit;

/// <summary>
/// Changes the stage between rounds: the last round's things go, and the next one's come. Whatever the game's controller
/// changes meanwhile is seen to fade as well.
/// </summary>
public sealed class Dresser : Component
{
    private const double OpeningTime = 0.1;

    /// <summary>Until the next round opens, in nearly all games.</summary>
    private const double ClosingTime = 1;

    private readonly SoftChanges changes = new();

    public required IReadOnlyList<StagedRound> Rounds { get; init; }
    public IGameCourse? Game { get; set; }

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

    protected override void OnCreate() => Owner.Add(changes);

    private void Change()
    {
        changes.Watch(OpeningTime);
        var goesOn = Rounds.Any(round => round is { Stays: true, Group.Active: true });
        foreach (var round in Rounds)
            round.Group.Active = false;
        Current?.Open(goesOn);
    }

    private void Close(double seconds)
    {
        changes.Watch(ClosingTime);
        Current?.Close(seconds);
    }
}
