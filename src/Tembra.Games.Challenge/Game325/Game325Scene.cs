namespace Tembra.Games.Challenge.Game325;

/// <summary>At night, the child turns the pages of a bedtime story, and each thing remembered from it lights a star.</summary>
public sealed class Game325Scene() : ChallengeScene(325, Setting.NightSky, new StoryBook(level: 3))
{
    private static readonly Vector2[] Stars =
    [
        new(-5.2f, 0.9f),
        new(5.2f, 2.9f),
        new(-6.4f, 2.1f),
        new(5.9f, 1.3f),
        new(-5, 3),
    ];

    public override Sprite Icon => Pictures.Owl;

    protected override Line Story => new("Here is a book for bedtime.", "Aquí hay un libro para antes de dormir.");

    protected override void Build(Stage stage)
    {
        stage.ClearsForEnding = false;
        var reading = new Reading(stage, Hue.Purple);
        var game = stage.Controller(
            new Game_325_challengeControllerOverride
            {
                IntroPromptTime = reading.PageTimes,
                IntroRepeatPrompt = reading.ReminderTimes,
            }
        );
        reading.OpenedBy(new Game_325_IntroScript { IntroInstance = game }, game.IntroPauseTimeLine);
        stage.OpensAtQuestions(reading.Book);
        stage.Options(
            new()
            {
                On = Holders.Cloud,
                Layout = Layout.Arc(-1.7f, rise: -0.7f),
                Motion = Motions.Bob,
            }
        );
        stage.Gathers(
            round => stage.Prop(Pictures.Star, Stars[round.Index], size: 1.2f).Animated(Motions.Sway),
            Sounds.Star
        );
    }
}
