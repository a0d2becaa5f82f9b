namespace Tembra.Games.Kit;

/// <summary>Changes the stage between rounds: the last round's things go, and the next one's come.</summary>
internal sealed class Dresser : Component
{
    public required IReadOnlyList<StagedRound> Rounds { get; init; }
    public IGameCourse? Game { get; set; }

    protected override void OnEnable() => GameController.OnUpdateChallengeData += Change;

    protected override void OnDisable() => GameController.OnUpdateChallengeData -= Change;

    private void Change()
    {
        foreach (var round in Rounds)
            round.Group.Active = false;
        Rounds.ElementAtOrDefault(Game!.ChallengeId - 1)?.Open();
    }
}
