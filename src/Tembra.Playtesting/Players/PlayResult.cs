namespace Tembra.Playtesting.Players;

/// <param name="Record">What the game wrote down.</param>
/// <param name="RecordedMistakes">How many of the wrong moves made should stand in that record.</param>
/// <param name="Seconds">How long it took on the simulated clock.</param>
public sealed record PlayResult(
    GameRecipe Game,
    Style Style,
    GameProgressData Record,
    AnswerKey Key,
    int RecordedMistakes,
    double Seconds
)
{
    private const int FullMarks = 100;
    private const int PassMark = 80;

    /// <summary>What this child should not have met, by its own measure.</summary>
    public IReadOnlyList<string> Surprises { get; init; } = [];

    /// <summary>What had been saved before the ending was over.</summary>
    public string? KeptScore { get; init; }

    /// <summary>How long the game lets a child sit there without a touch.</summary>
    public double Patience { get; init; }

    /// <summary>False when the game was left because nobody was playing.</summary>
    public bool ReachedTheEnd => Record.percentage != "";

    /// <summary>The result of each answer in order: "1" right, "0" wrong, "" none.</summary>
    public IEnumerable<string> Answers => Record.queAnsData.Select(answer => answer.Values[0]);

    /// <summary>
    /// All that was recorded, but for times: every answer, the status of each question, and the score.
    /// </summary>
    public string Summary =>
        string.Join(
            ' ',
            [
                .. Record.queAnsData.Select(answer =>
                    $"{answer.Name.Split('_')[^1]}:{string.Join('/', answer.Values)}"
                ),
                .. Record.oppProgress.Select(challenge => $"{challenge.ChallangeID}={challenge.ChallengeStatus}"),
                $"{Record.percentage} {Record.gameStatus}",
            ]
        );

    /// <summary>The game does not wait for a child who thinks long.</summary>
    private bool IsPacedByGame => Style == Style.Hesitant && Key.ScoreWhenHesitant is not null;

    private int ExpectedScore =>
        Style switch
        {
            Style.Mistakes => Key.ScoreWithMistakes ?? (Game.Kind == ExperianceGroup.GuidedPractice ? FullMarks : 0),
            Style.Idle => Key.ScoreWhenIdle,
            Style.Hesitant => Key.ScoreWhenHesitant ?? FullMarks,
            _ => FullMarks,
        };

    /// <summary>Each way in which score or records differ from what the game's rules give.</summary>
    public IEnumerable<string> Faults() =>
        (
            Style is Style.Random or Style.Hasty or Style.Stuck or Style.Waiting or Style.Returning or Style.Guessing
                ? Impossibilities()
            : ReachedTheEnd ? Departures()
            : Impatience()
        ).Concat(Surprises);

    /// <summary>Nobody knows what random play should score, but some records no play can give.</summary>
    private IEnumerable<string> Impossibilities()
    {
        if (ReachedTheEnd && int.Parse(Record.percentage.TrimEnd('%')) is < 0 or > FullMarks)
            yield return $"scored {Record.percentage}";

        // Some games add a note without times to the record of each question.
        var timed = Record.oppProgress.Where(challenge => challenge.ChallengeEndTime is { Length: > 0 });
        foreach (var (question, times) in timed.CountBy(challenge => challenge.ChallangeID))
            if (times > 1)
                yield return $"recorded question {question} {times} times";
    }

    /// <summary>An idle child is left alone for a while first, and has not answered anything.</summary>
    private IEnumerable<string> Impatience()
    {
        if (Seconds < Patience)
            yield return $"was left after {Seconds:0} s, though a child may think for {Patience} s";
        foreach (var answer in Record.queAnsData.Where(answer => answer.Values[0] == "1"))
            if (int.Parse(answer.Name.Split('_')[1]) >= Key.FirstTurn)
                yield return $"recorded a right answer to question {answer.Name.Split('_')[1]}, which nobody gave";
    }

    private IEnumerable<string> Departures()
    {
        if (Record.percentage != $"{ExpectedScore}%")
            yield return $"scored {Record.percentage} instead of {ExpectedScore}%";
        if (
            ExpectedScore is FullMarks or < PassMark
            && Record.gameStatus != (ExpectedScore == FullMarks ? "Passed" : "Failed")
        )
            yield return $"ended as {Record.gameStatus} at {Record.percentage}";
        if (
            !IsPacedByGame
            && Style != Style.Idle
            && Answers.Count(answer => answer == "0") is var wrong
            && wrong != RecordedMistakes
        )
            yield return $"recorded {wrong} wrong answers instead of {RecordedMistakes}";
        if (
            Style is not (Style.Perfect or Style.Keyboard or Style.Hesitant or Style.Fingers)
            || ExpectedScore < FullMarks
        )
            yield break;
        if (KeptScore is not null && KeptScore != Record.percentage)
            yield return $"saved {KeptScore} before its ending, and {Record.percentage} after it";
        if (IsPacedByGame)
            yield break;
        if (Answers.Contains(""))
            yield return "recorded a question as unanswered";
        foreach (var challenge in Record.oppProgress.Where(challenge => challenge.ChallengeStatus != "Passed"))
            yield return $"recorded question {challenge.ChallangeID} as {challenge.ChallengeStatus}";
    }
}
