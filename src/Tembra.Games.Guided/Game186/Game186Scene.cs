/*
 * Builds a row-copying game in which the first Led rounds open nest by nest and the later ones are
 * filled freely. Build creates the Coop with its controller, writes the turns of each round, and
 * gives the controller the start times of the spoken sections. Lead prepares a led round's
 * question, prompt, mistakes and reaction. The led sections mostly end in JumpToNextPart, so the
 * controller, not the order of the timeline, decides what is heard next.
 */
using Tembra.Games.Sets.Chicks;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Guided.Game186;

/// <summary>
/// In the barn, the child is led nest by nest through two rows of chicks, and then copies three alone.
/// </summary>
public sealed class Game186Scene() : GuidedScene(186, Setting.Barn.Cleared, new ChickPatterns(level: 1))
{
    private const int Led = Game_186_ChallengeController.GuidedChallenges;
    private static readonly Line WhichNext = new(
        "Which chick goes in the next nest?",
        "¿Qué pollito va en el siguiente nido?"
    );

    public override Sprite Icon => Pictures.Chick;

    protected override Line Story => Coop.Story;

    protected override void Build(Stage stage)
    {
        var coop = new Coop(stage);
        var (game, first) = (coop.Game, stage.Rounds[0]);
        // Two led rounds out of five give 40.
        stage.Key.ScoreWithMistakes = 100 * Led / RoundCount;
        foreach (var round in stage.Rounds)
        {
            // A led round gets one turn for each led position and is judged at each drop. A free
            // round gets one turn fewer than the pattern is long.
            coop.WriteTurns(
                round,
                round.Number <= Led ? Game_186_ChallengeController.LedPositions : ChickPatterns.Length - 1,
                isJudgedAtOnce: round.Number <= Led
            );
            coop.ReadsTopRow(round);
        }

        Section Opening(StagedRound round, Line line) =>
            stage.Saying($"round {round.Number} instruction", line, game.JumpToNextPart);
        game.objdraggedTime = [.. stage.Rounds.Take(Led).Select(round => Lead(round, coop).Start)];
        // The first round has an opening for each led nest, in row order. The second has just one,
        // which gives the hint and names its first chick.
        game.opp1PromptTime =
        [
            .. coop.Rows[0]
                .Take(Game_186_ChallengeController.LedPositions)
                .Select(chick => Opening(first, Take(chick)).Start),
        ];
        game.opp2Prompttime = Opening(stage.Rounds[1], first.Lesson.Hint + Take(coop.Rows[1][0])).Start;

        stage.HowToPlay = Line.Empty;
        // HowToPlay is empty because the first question ends with this instruction and shows the
        // drag itself.
        first.Question.After.Say(Take(coop.Rows[0][0])).Demonstrate(first.Turns[0].Right);
        stage.Rounds[Led].Question.Before.Say(Patter.YourTurn);
        stage.Rounds[Led].Question.After.Say(new("Drag a chick into every nest.", "Arrastra un pollito a cada nido."));
    }

    /// <summary>
    /// A chick whose value is not a Thing gives an empty line, so its opening section stays silent.
    /// </summary>
    private static Line Take(StagedOption chick) =>
        chick.Choice.Value is Thing kind
            ? Says($"Drag {kind.English.The} to the bright nest.", $"Arrastra {kind.Spanish.The} al nido que brilla.")
            : Line.Empty;

    /// <summary>Writes a round whose nests open one by one, and returns its reaction to a chick.</summary>
    private static Section Lead(StagedRound round, Coop coop)
    {
        var game = coop.Game;
        round.Question.Speech.Say(round.Lesson.Hint);
        round.Prompt.Speech.Clear().Say(WhichNext + round.Lesson.Hint);
        round.Question.End = round.Prompt.End = game.JumpToNextPart;
        // Options and mistakes are paired by position, so both must be in the same order. Zip
        // drops whatever is left over in the longer one.
        foreach (var (chick, mistake) in round.Options.Zip(coop.Mistakes[round.Index]))
        {
            mistake.Speech.Sound(Sounds.Wrong).Say(chick.Choice.Naming + round.Lesson.Hint);
            mistake.End = game.JumpToNextPart;
        }
        var reaction = round.Section("chick placed", _ => game.objdraggedCheck);
        // The lambda reads objDarggedCount when the signal fires, not while the scene is built, so
        // one section can mark a different nest after each chick.
        reaction
            .Before.Sound(Sounds.Chirp)
            .Signal(() => game.Shadow[game.objDarggedCount].Play(Motions.Pulse), "mark the nest")
            .Wait(0.4);
        // The lights go out before the praise of a finished row, first through the controller and
        // then one by one.
        round
            .Correct.Before.Signal(game.shadowDeactivate)
            .Signal(() => Array.ForEach(game.Shadow, light => light.Unseen()), "put out the lights");
        return reaction;
    }
}
