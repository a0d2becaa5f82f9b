/*
 * Puts the five block activities together: BlockCorner builds the objects, the controller receives
 * the holders it returns, and the rest of Build ties timeline moments to controller methods. The
 * controller must be created after the rows, groups and stack, since its fields are filled from
 * them, and before the signals that call it. The third round reuses the boxes of the second, so
 * its right answer is decided only while the game runs.
 */
namespace Tembra.Games.Challenge.Game263;

/// <summary>
/// In the playroom, the child lines blocks up, sorts them into two boxes, copies a tower and mends a pattern.
/// </summary>
public sealed class Game263Scene()
    : ChallengeScene(263, Setting.Playroom.Without("shelf"), new PlayingWithBlocks(level: 1))
{
    public override Sprite Icon => ToyBlocks.Blue;

    protected override Line Story => new("It's time to play with blocks!", "¡Es hora de jugar con los bloques!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        (stage.Rules.gameType, stage.HowToPlay) = (
            GameCategory.DragDrop,
            new Line("Drag them onto the shelf.", "Arrástralos al estante.")
        );
        stage.NeverFadesOptions();
        stage.Effects.shouldAllOptionsFadeInSkip = true;
        stage.OwnSubjects();

        var corner = new BlockCorner(stage);
        // Fetched ahead of the controller, which needs the start time of this correction for a
        // wrong answer to the question.
        var (question, correction) = (
            stage.Rounds[2],
            stage.Rounds[2].Correction(stage.Rounds[2].Lesson.Wrong[0].Naming)
        );
        correction.Speech.Clear().Say(new Line("Those are blue.", "Esos son azules.") + question.Lesson.Reminder);
        var game = stage.Controller(
            new Game263_ChallengeConOverride
            {
                OppList = corner.Row(stage.Rounds[0]),
                Opp2Data = corner.Groups(stage.Rounds[1], question),
                Opp4Data = corner.Stack(stage.Rounds[3]),
                greenButton = corner.Button,
                interactionTime1 = question.Correct.Start,
                interactionTime2 = correction.Start,
            }
        );
        corner.Gap(stage.Rounds[4]);
        BlockCorner.ShowsAllBuilt(stage);

        // Once the feedback for a wrong block has played, the block is sent home from the row, and
        // the wait gives it time to get there.
        foreach (var refused in stage.Rounds[0].Options.Where(option => !option.IsRight))
            refused.Feedback.After.Signal(game.MoveIncorrectOpt).Wait(0.6);
        foreach (var round in (StagedRound[])[stage.Rounds[1], stage.Rounds[3]])
        {
            round.Question.After.Signal(() => game.fadeInGreenButton(corner.Button)).Say(Patter.PressGreen);
            // A wrong hand-in jumps to this time. It is kept on option 0, because that option
            // stands for the whole answer.
            round.Options[0].Data.overrideQuestionTimeOnTimeline = round.Correction(Patter.TryAgain).Start;
            // It sleeps after a mistake, until a block has been moved.
            round.PromptsInstead(
                Patter.PressGreen,
                when: () => game.HasPlacedAll && corner.Button.Require<Collider>().Enabled
            );
        }
        stage.Rounds[3].PromptsInstead(Patter.WhatIsNext, when: () => game.optDraggedCount > 0);
        // The right box is the one that the child has put the yellow blocks in.
        question.Question.Before.Signal(
            () =>
            {
                // The flags follow the child's sorting: with the blue blocks on the left, option 0
                // is wrong, right becomes 1, and the turn taps the right-hand box.
                var right = game.Options[0].IsCorrect ? 0 : 1;
                question.Turns[0] = new(Move.Tap(game.OptionObject(right)), Move.Tap(game.OptionObject(1 - right)));
            },
            "find the yellow box"
        );
        question.Solved.Before.Signal(
            () => game.OptionObject(game.Options[0].IsCorrect ? 1 : 0).FadeTo(0.4f, 0.5),
            "fade the other box's frame"
        );
        // These ids count from one, and GetObjID subtracts one to get back to the block's index.
        foreach (var round in stage.Rounds)
        foreach (var (index, option) in round.Options.Index())
            option.Data.optionId = index + 1;

        // A wrong tower takes more than one move, so the key has none.
        stage.Key.ScoreWithMistakes = 100 / stage.Rounds.Count;
    }
}
