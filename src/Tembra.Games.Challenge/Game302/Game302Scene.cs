/*
 * Runs a story and then questions about it, while an igloo grows behind the host. Adapted gives
 * one challenge a second right answer before the stage is built. Build passes the times of the
 * book's pages to the controller, connects the tap handler, lays out the answers, and adds the
 * igloo's growth to each solved round.
 */
using Tembra.Games.Challenge.Sets.TwoAnswers;

namespace Tembra.Games.Challenge.Game302;

/// <summary>On the ice, the child hears of a day in the snow, and an igloo grows with every answer about it.</summary>
public sealed class Game302Scene() : ChallengeScene(302, Setting.Ice.Without("igloo"), new AdventureBook(level: 1))
{
    private const int TwoAnswerChallenge = 4;

    /// <summary>Away from the answers, behind the host.</summary>
    private static readonly Vector2 Hill = new(-6.1f, -0.2f);

    public override Sprite Icon => Pictures.Snowman;

    protected override Line Story =>
        new("Let's read a book and build an igloo!", "¡Leamos un libro y hagamos un iglú!");

    /// <summary>
    /// Only the fourth challenge changes, counted from 1. It keeps its own right answer and adds
    /// the scarf, and its question is reworded to ask for two things.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge != TwoAnswerChallenge
            ? round
            : round with
            {
                Question = new("Which two things did they give him?", "¿Qué dos cosas le pusieron?"),
                Right = [.. round.Right, Choices.Of(Pictures.Scarf)],
            };

    protected override void Build(Stage stage)
    {
        var reading = new Reading(stage, Hue.Blue);
        var game = stage.Controller(
            new Game302_ChallengeOverrideScript
            {
                IntroPromptTime = reading.PageTimes,
                IntroRepeatPrompt = reading.ReminderTimes,
            }
        );
        reading.OpenedBy(new Game302_IntroInteraction { IntroInstance = game }, game.IntroPauseTimeLine);
        stage.OpensAtQuestions(reading.Book);
        stage.Options(
            new()
            {
                OnHue = FrameShapes.Signpost,
                Size = new(2.5f),
                Layout = Layout.Ground(y: -3.7f),
            }
        );
        // Collects every right option instead of one answer per round, so the round with two
        // answers brings back both.
        stage.Reunites(
            stage.Rounds.SelectMany(round => round.Options).Where(option => option.IsRight).Select(Whole),
            level: -3.7f,
            step: 1.55f,
            size: 1.75f
        );
        stage.AsksForSecondAnswers(game);

        // The setting is taken without its own igloo, so this is the one that is seen. It is
        // hidden until a round is solved, and number 3, for example, scales it to 1.6.
        var igloo = stage.Standing(Pictures.Igloo, Hill, size: 1.5f, order: -8).Hidden();
        foreach (var round in stage.Rounds)
            round.Solved.Story.Sound(Sounds.SlideUp).Show(igloo).Scale(igloo, 1 + 0.2f * round.Number, 0.7);

        static Sprite Whole(StagedOption option) => option.Look!.Whole;
    }
}
