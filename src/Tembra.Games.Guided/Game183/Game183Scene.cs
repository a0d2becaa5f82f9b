/*
 * Leads the child through the first patterns one hole at a time and then hands over whole rounds.
 * Build makes the beach and its controller, and calls Lead for each of the first Led rounds. Lead
 * writes the speech, pulses and turns of a round and returns the start times of its reaction
 * sections, which the controller keeps in reactionTimeForTresurePlacemnt. The collider switches
 * are signals placed among the spoken steps, so what can be touched changes along with the
 * narration.
 */
using Tembra.Games.Sets.Treasure;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Guided.Game183;

/// <summary>
/// At the lagoon, the child is led hole by hole through three patterns of treasures, and then makes two alone.
/// </summary>
public sealed class Game183Scene() : GuidedScene(183, Setting.Lagoon, new MakeAPattern(level: 1))
{
    private const int Led = GP_Game_183_ChallengeController.GuidedChallenges;
    private static readonly Line TakeTurns = new(
        "That is the same one again. The treasures take turns.",
        "Es el mismo otra vez. Los tesoros se turnan."
    );

    public override Sprite Icon => Pictures.TreasureChest;

    protected override Line Story => TreasureBeach.Story;

    protected override void Build(Stage stage)
    {
        var beach = new TreasureBeach(stage);
        var game = stage.Controller(new GP_Game_183_ChallengeController(beach));
        // One holder per led round, in round order. Lead also adds speech and turns to the round
        // it gets, so calling it twice for one round would double them.
        game.reactionTimeForTresurePlacemnt = [.. stage.Rounds.Take(Led).Select(round => Lead(round, beach, game))];
        beach.Direct(game, firstFreeRound: Led + 1);
        stage.HowToPlay = new("Drag it into the first hole.", "Arrastra ese tesoro al primer hoyo.");
        stage.Rules.tutorialHandObject = DemoHand.Repeating(stage.Rounds[0].Turns[0].Right);
        // Three led rounds out of five give 60. The multiplication comes first because an integer
        // Led / RoundCount would already be cut to zero.
        stage.Key.ScoreWithMistakes = 100 * Led / RoundCount;
        stage.Rounds[Led].Question.Before.Say(Patter.YourTurn);
    }

    /// <summary>
    /// The first round names every treasure. The next two name the first four, and leave the rest to the child.
    /// </summary>
    private static TresurePlacementTimeHolder Lead(
        StagedRound round,
        TreasureBeach beach,
        GP_Game_183_ChallengeController game
    )
    {
        var row = beach.Rows[round.Index];
        // Counts the holes whose treasure is named. Outside round 1 it is HandOverReaction + 1, so
        // holes 1 to HandOverReaction fill the reactions before that index and the handover
        // section lands exactly on it. With four named holes, reactions 0 to 2 name holes 1 to 3
        // and reaction 3 hands over.
        var named = round.Number == 1 ? row.Length : GP_Game_183_ChallengeController.HandOverReaction + 1;
        foreach (var option in round.Options)
            option.Object.Add(
                new ObjPulse
                {
                    invOmega = 0.9f,
                    amplitude = 0.08f,
                    shouldPulseOnAwake = false,
                }
            );

        Steps Names(Steps steps, int hole, Line when)
        {
            var thing = (Thing)row[hole].Choice.Value;
            // The pattern alternates between two treasures, so parity picks the one to switch:
            // holes 0, 2 and 4 pass 0, holes 1 and 3 pass 1.
            return steps
                .Signal(() => game.ActivateDeactivateObjectCollider(hole % 2))
                .Signal(game.ActivateDeactivateHoleCollider)
                .Say(Says($"{when.English} {thing.English.The}.", $"{when.Spanish} {thing.Spanish.The}."));
        }

        // Nothing has been placed before hole 0, so its line goes into the question and the prompt
        // instead of a reaction.
        Names(Steps.Together([round.Question.Speech, round.Prompt.Speech]), 0, new("Start with", "Empieza con"));
        List<Section> reactions = [];
        for (var hole = 1; hole < named; hole++)
        {
            reactions.Add(TreasureBeach.Saying(round, Line.Empty));
            Names(reactions[^1].Speech, hole, new("Next comes", "Ahora va"));
        }
        if (named < row.Length)
        {
            reactions.Add(
                TreasureBeach.Saying(round, new("Now you finish the pattern.", "Ahora termina tú el patrón."))
            );
            // These signals sit in Before, so both treasures are already released when the
            // handover line is spoken.
            reactions[^1]
                .Before.Signal(game.SetAllowBothObjectMovenent)
                .Signal(game.ActivateAllObject)
                .Signal(game.ActivateDeactivateHoleCollider);
        }
        Steps.Together([beach.WrongAnswers[round.Index].Speech, beach.Examples[round.Index].Speech]).Say(TakeTurns);

        // A wrong move is written only for the first hole the child fills unaided, and it repeats
        // the treasure of the hole before. With four named holes that is index 4 with the treasure
        // of hole 3. In round 1 named equals the row length, so no hole of the row gets a wrong
        // move.
        foreach (var (index, hole) in beach.Holes.Index())
            round.Turns.Add(
                new Turn(
                    Move.Drag(row[index].Object, hole),
                    index == named ? Move.Drag(row[index - 1].Object, hole) : null
                )
                {
                    WrongIsRecorded = false,
                }
            );
        round.Turns.Add(beach.Pressing());
        return new([.. reactions.Select(section => section.Start)]);
    }
}
