namespace Tembra.Games.Kit;

/// <summary>For the scene of a game that runs its own loop.</summary>
public static class LoopStaging
{
    /// <summary>
    /// The round's one wrong-answer section, which names whichever thing was tapped and points the way back.
    /// </summary>
    /// <param name="offered">What each place holds.</param>
    public static Section CorrectionByPlace(
        this StagedRound round,
        LoopGameController game,
        IEnumerable<Choice> offered,
        Action end
    )
    {
        var choosing = round.Section("wrong answer");
        foreach (var (place, choice) in offered.Index().Where(entry => !round.Lesson.Right.Contains(entry.Item)))
        {
            var correction = round.Correction(choice.Naming);
            correction.End = end;
            choosing.Before.GoTo(correction, when: () => game.ansId == place);
        }
        return choosing;
    }
}
