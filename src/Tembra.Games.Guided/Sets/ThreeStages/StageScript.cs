namespace Tembra.Games.Guided.Sets.ThreeStages;

/// <summary>The sections of one round's three stages, each of which ends by asking for the next.</summary>
public sealed class StageScript
{
    private readonly StagedRound round;

    /// <param name="tasks">By stage: what the child is asked to do.</param>
    public StageScript(Stage stage, StagedRound round, Line[] tasks)
    {
        this.round = round;
        (stage.Rules.overrideCorrectIncorrectOptionCount, stage.Rules.totalCorrectOptionsInEachChallenge) = (
            false,
            ThreeStageController.Stages
        );
        Prompts = [.. tasks.Select(task => Saying("stage prompt", task, game => game.PromptFinished))];
        Corrections =
        [
            .. tasks.Select(task =>
                Saying("stage correction", Patter.TryAgain + task, game => game.IncorrectAnswerFinished)
            ),
        ];
        Done =
        [
            .. tasks
                .Skip(1)
                .Select(task =>
                    round.Number == 1
                        ? round.Section("stage shown")
                        : Saying("stage done", task, game => game.PromptFinished)
                ),
            round.Correct,
        ];
        round.Question.Speech.Clear().Say(round.Number == 1 ? round.Lesson.Question : tasks[0]);
        round.Data.challangeData.challangeFailedPromptTime = Corrections[0].Start;
    }

    // By stage.
    public Section[] Prompts { get; }
    public Section[] Corrections { get; }
    public Section[] Done { get; }

    public StageJumps Jumps => new([.. Prompts.Select(prompt => prompt.Start)], [.. Done.Select(done => done.Start)]);

    /// <summary>
    /// Gives the round its turns. In round 1 the hand makes the moves, and the timeline gives the later answers.
    /// </summary>
    /// <param name="options">By stage: the option that answers it.</param>
    public void Plays(Stage stage, Turn[] turns, int[] options)
    {
        if (round.Number > 1)
        {
            // Three mistakes skip a stage, after which its turn would be out of place: the last round errs in its last.
            round.Turns.AddRange(
                turns.Select(turn => round == stage.Rounds[^1] && turn != turns[^1] ? turn with { Wrong = null } : turn)
            );
            return;
        }

        round.Turns.Add(turns[0]);
        round.Question.RunsOnInto = Done[0];
        foreach (var next in Enumerable.Range(1, turns.Length - 1))
        {
            Done[next - 1]
                .After.Wait(0.6)
                .Demonstrate(turns[next].Right)
                .Signal(() => stage.Game.CheckForCorrectAnswer(options[next]), "answer");
            Done[next - 1].Then(Done[next]);
        }
    }

    private Section Saying(string name, Line line, Func<ChallengeController, Action> end)
    {
        var section = round.Section(name, end);
        section.Speech.Say(line);
        return section;
    }
}
