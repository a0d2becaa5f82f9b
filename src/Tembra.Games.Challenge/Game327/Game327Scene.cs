namespace Tembra.Games.Challenge.Game327;

/// <summary>On the farm, three friends bake bread, and the child tells which of them did each job.</summary>
public sealed class Game327Scene() : ChallengeScene(327, Setting.Farm, new AdventureBook(level: 3))
{
    public override Sprite Icon => Pictures.Bread;

    protected override Line Story =>
        new("In this book, three friends make bread!", "¡En este libro, tres amigos hacen pan!");

    /// <summary>The page tells of two friends, and the explanation only of the one who is the answer.</summary>
    protected override Round Adapted(Round round, int challenge)
    {
        var (name, told) = (((Thing)round.Right[0].Value).English.Name, round.Explanation);
        var (english, spanish) = (told.English.Split(". "), told.Spanish.Split(". "));
        var job = Array.FindIndex(english, said => said.StartsWith(name, StringComparison.OrdinalIgnoreCase));
        return round with { Explanation = new($"{english[job].TrimEnd('.')}.", $"{spanish[job].TrimEnd('.')}.") };
    }

    protected override void Build(Stage stage)
    {
        var reading = new Reading(stage, Hue.Orange);
        var game = stage.Controller(
            new Game_327_challengeControllerOverride
            {
                IntroPromptTime = reading.PageTimes,
                IntroRepeatPrompt = reading.ReminderTimes,
            }
        );
        reading.OpenedBy(new Game_327_IntroScript { IntroInstance = game }, game.IntroPauseTimeLine);
        stage.OpensAtQuestions(reading.Book);
        stage.Options(
            new()
            {
                IsBare = true,
                Size = new(2.7f),
                Layout = Layout.Ground(y: -3.7f),
                Motion = Motions.Breathe,
                Mark = Marks.Star,
            }
        );
        foreach (var round in stage.Rounds)
            round.Correct.Before.Play(round.Right.Object, Motions.Hop).Effect(Fx.Hearts, round.Right.Home);
    }
}
