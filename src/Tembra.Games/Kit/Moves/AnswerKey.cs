namespace Tembra.Games.Kit.Moves;

/// <summary>
/// How a game is played from start to end, and the scores that its rules give. It takes no part in the game.
/// </summary>
public sealed class AnswerKey : Component
{
    public List<Turn> Intro { get; } = [];
    public required IReadOnlyList<List<Turn>> Rounds { get; init; }
    public List<Turn> Ending { get; } = [];

    /// <summary>
    /// What has been said in a round, by its number, before the child can answer it: all words of its question, unless
    /// the scene names some of them.
    /// </summary>
    public Dictionary<int, Line> Questions { get; } = [];

    /// <summary>What is told before the first question.</summary>
    public Line Story { get; internal set; } = Line.Empty;

    /// <summary>What the first question is about lies hidden while the story is told, as in a closed book.</summary>
    public bool HidesItsThings { get; set; }

    /// <summary>The first round that the child plays: 2 after a demonstration.</summary>
    public int FirstTurn { get; internal set; } = 1;

    /// <summary>
    /// The percentage of a child who errs once in every round and three times in the last, where the game's rules
    /// differ from its kind's: guided practice gives 100, and the others 0.
    /// </summary>
    public int? ScoreWithMistakes { get; set; }

    /// <summary>False where a round's third mistake is recorded only as the round being given up.</summary>
    public bool RecordsThirdMistake { get; set; } = true;

    /// <summary>The answer takes the place of what the question shows, as a toy that of its outline.</summary>
    public bool ReplacesWhatIsAsked { get; set; }

    /// <summary>What was found in one round is pale in a later one, where it is no answer.</summary>
    public bool PalesWhatWasFound { get; set; }

    /// <summary>The percentage of a child who does nothing, should the game run to its end by time-outs.</summary>
    public int ScoreWhenIdle { get; set; }

    /// <summary>The percentage of a child who acts only once reminded, where the game itself sets the pace.</summary>
    public int? ScoreWhenHesitant { get; set; }

    public IEnumerable<Turn> All => [.. Intro, .. Rounds.SelectMany(turns => turns), .. Ending];
}
