/*
 * Stages a picture-book game whose story is read before the questions. The reading is made first
 * because the controller takes its page and reminder times; the intro script then takes the
 * finished controller, and OpenedBy ties the two to the controller's pause times. After that come
 * the characters to choose from, the reunion and a hop with hearts for a right answer.
 */
using Tembra.Games.Challenge.Sets.Stories;

namespace Tembra.Games.Challenge.Game327;

/// <summary>On the farm, three friends bake bread, and the child tells which of them did each job.</summary>
public sealed class Game327Scene() : ChallengeScene(327, Setting.Farm, new AdventureBook(level: 3))
{
    private const int Friends = 3;

    public override Sprite Icon => Pictures.Bread;

    protected override Line Story =>
        new("In this book, three friends make bread!", "¡En este libro, tres amigos hacen pan!");

    protected override Round Adapted(Round round, int challenge) => Lesson.Briefly(round);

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
                // Beside the head, not on it.
                Mark = size => Marks.Star(size * new Vector2(1.15f, 1.2f)),
            }
        );
        // The range takes the right answers of the first three rounds, so fewer rounds would make
        // it throw. The level repeats the options' ground height of -3.7.
        stage.Reunites(
            stage.Each(round => round.Right.Choice.Picture)[..Friends],
            level: -3.7f,
            step: 2.7f,
            size: 2.6f
        );
        foreach (var round in stage.Rounds)
            round.Correct.Before.Play(round.Right.Object, Motions.Hop).Effect(Fx.Hearts, round.Right.Home);
    }
}
