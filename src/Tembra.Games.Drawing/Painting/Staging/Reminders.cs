namespace Tembra.Games.Drawing.Painting.Staging;

/// <summary>The sections of each round that a drawing game has besides the usual ones. All end like a prompt.</summary>
public sealed class Reminders
{
    private readonly Stage stage;

    public Reminders(Stage stage)
    {
        this.stage = stage;
        ToDraw = Make("reminder to draw", round => DrawingPatter.TakeYourTurn + round.Lesson.Reminder);
        ToPress = Make("reminder of the green button", _ => Patter.PressGreen);
    }

    /// <summary>For an idle child who has drawn nothing.</summary>
    public Section[] ToDraw { get; }

    /// <summary>For an idle child who has drawn.</summary>
    public Section[] ToPress { get; }

    /// <summary>For a child who asks for help. Made when asked for.</summary>
    public Section[] Hints => field ??= Make("hint", round => round.Lesson.Hint);

    /// <summary>For a game that reminds by the usual prompt. A tap on the host still brings the task.</summary>
    public void PromptToDraw()
    {
        foreach (var round in stage.Rounds)
            round.Data.challangeData.challangePromptTime = ToDraw[round.Index].Start;
    }

    /// <summary>For a game with one reminder: it tells of the green button instead, once the child has drawn.</summary>
    public void TurnToButton(DrawingChallengeController game)
    {
        foreach (var (toDraw, toPress) in ToDraw.Zip(ToPress))
            toDraw.Before.GoTo(toPress, when: () => game.screenCameraController.isDrawnOnCanvas);
    }

    private Section[] Make(string name, Func<StagedRound, Line> line) =>
        stage.Each(round =>
        {
            var section = round.Section(name, game => game.PromptFinished);
            section.Speech.Say(line(round));
            return section;
        });
}

public static class SectionTimes
{
    public static double[] Starts(this Section[] sections) => Array.ConvertAll(sections, section => section.Start);
}
