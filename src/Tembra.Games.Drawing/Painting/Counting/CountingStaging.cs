namespace Tembra.Games.Drawing.Painting.Counting;

/// <summary>
/// Stages the games in which the child counts things in the scenery, and writes their number in an oval.
/// </summary>
public static class CountingStaging
{
    /// <summary>These games draw at a small scale, at which the usual line would be too thin.</summary>
    private const float LineSize = 72;

    public static Easel OvalEasel(this Stage stage, Surface surface, Bounds area)
    {
        var easel = new Easel(stage, surface with { Squareness = 2.3f }, area);
        (easel.Canvas.InputTresholdMargin, easel.Line.Brush) = (0, StockBrushes.Grainy(LineSize));
        return easel;
    }

    /// <summary>A round's things, in rows from the top.</summary>
    /// <param name="place">Says where the thing in a column and a row is.</param>
    public static SpriteRenderer[] Countables(
        this Stage stage,
        StagedRound round,
        int perRow,
        float size,
        Func<int, int, Vector2> place,
        AnimationClip? motion
    )
    {
        var (thing, count) = round.Lesson.Quantities[0];
        return [.. Enumerable.Range(0, count).Select(Countable)];

        SpriteRenderer Countable(int index)
        {
            var at = place(index % perRow, index / perRow);
            var mover = new SceneObject("Countable", round.Group) { Position = at };
            return stage.Prop(thing, at, size, mover.Animated(motion), order: 3).Picture();
        }
    }

    /// <summary>
    /// A reminder lays out the numeral's dots, and the host counts the things aloud after each drawing.
    /// </summary>
    public static void WriteCountingRounds(this Stage stage, CountingController game, Easel easel, Reminders reminders)
    {
        const double DotsTime = 0.4;
        reminders.PromptToDraw();
        reminders.TurnToButton(game);
        foreach (var round in stage.Rounds)
        {
            var (dots, things) = (easel.Guide(round, alpha: 0), game.OpportunityCountableObjects[round.Index]);
            round.Question.Before.Signal(game.EnableBrushInputOnCanvas);
            CountAloud(reminders.ToDraw[round.Index].Speech.Clear(), things)
                .Signal(() => dots.FadeTo(1, DotsTime), "show the dots")
                .Say(round.Lesson.Hint);
            round.Correct.Before.Signal(game.OvalCanvasPulse);
            CountAloud(round.Correct.Speech.Clear().Say(DrawingPatter.Praise(round.Number)), things)
                .Say(round.Lesson.Explanation);
            round
                .Correct.After.Hide(dots.Owner)
                .Signal(() => game.drawingGameManager.ClearCanvasAndBlockInput(), "clear the canvas");
        }
        stage.Intro.After.Signal(() => game.ChangeMouthSprite(1), "keep the hands still");
        stage.Ending.Before.Signal(game.ShowSeaShells).Signal(() => game.ChangeMouthSprite(0), "gesture again");
    }

    private static Steps CountAloud(Steps steps, SpriteRenderer[] things)
    {
        foreach (var (index, thing) in things.Index())
            steps.Play(thing.Owner, Motions.Hop).Say(Patter.Count(index + 1));
        return steps;
    }
}
