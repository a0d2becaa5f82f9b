namespace Tembra.Games.Mechanics;

/// <summary>Writes rounds in which the child does something first, and is asked the question only afterwards.</summary>
public static class ActivityStaging
{
    /// <summary>
    /// Frees a round's opening section for its activity, and keeps the options off the stage until the section that is
    /// returned asks the question. Call it once the options are made.
    /// </summary>
    /// <param name="question">
    /// In place of the lesson's own, where that does not fit what the child has just done.
    /// </param>
    public static Section AskAfterActivity(this Stage stage, StagedRound round, Line? question = null)
    {
        var holders = round.Options.ConvertAll(option => option.Object.Parent!);
        round.Prepare(() => holders.ForEach(holder => holder.Active = false));
        round.Question.Speech.Clear();
        stage.HowToPlay = Line.Empty;

        var asking = round.Section("question after the activity", game => game.QuestionFinished);
        var isDragged = round.Turns.Exists(turn => turn is { When: null, Right.Way: not null });
        asking
            .Speech.Signal(() => holders.ForEach(holder => holder.Active = true), "show the options")
            .Say(
                round.Number > 1 ? Line.Empty
                : isDragged ? Patter.DragIt
                : Patter.TapIt
            )
            .Say(question ?? round.Lesson.Question);
        if (!isDragged && !stage.Rules.IsCheckUp)
            round.Correct.Before.Play(round.Right.Object, Motions.Hop);
        if (question is not null)
            round.Prompt.Speech.Clear().Say(stage.Rules.IsCheckUp ? question : question + round.Lesson.Hint);
        if (round.Number == 1 && stage.Rules.isFirstOppTutorial)
            stage.Rules.tutorialHandObject ??= DemoHand.Repeating(Move.Tap(round.Right.Object));
        return asking;
    }

    /// <summary>Ends a section by opening the activity and standing still for the child.</summary>
    public static Section Opens(this Section section, Stage stage, Action allow)
    {
        section.After.Signal(allow, allow.Method.Name);
        section.End = stage.Game.PauseTimeline;
        return section;
    }

    /// <summary>
    /// Puts an activity's moves before the round's answer. Each is made while the game stands still and is open.
    /// </summary>
    public static void ComesFirst(this Stage stage, StagedRound round, IEnumerable<Move> moves, Func<bool> isOpen) =>
        round.Turns.InsertRange(
            round.Turns.FindIndex(turn => turn.When is null),
            moves.Select(move => new Turn(move)
            {
                When = () => isOpen() && stage.Game.timeLineControllerInstance.isTimelinePaused,
            })
        );
}
