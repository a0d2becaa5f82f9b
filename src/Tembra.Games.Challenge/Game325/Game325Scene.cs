/*
 * Stages a bedtime book under the night sky. The Reading supplies the page and reminder times, the
 * controller runs the intro with them, and the book is opened through an intro script that points
 * back to that controller. The questions then come with their options on pillows, and each round
 * gathers a star.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game325;

/// <summary>
/// At night, the child turns the pages of a bedtime story, and each thing remembered from it lights a star.
/// </summary>
public sealed class Game325Scene() : ChallengeScene(325, Setting.NightSky, new StoryBook(level: 3))
{
    /// <summary>
    /// Indexed by round, so there must be at least as many places as rounds. They keep to the sides
    /// and leave the middle to the book.
    /// </summary>
    private static readonly Vector2[] Stars =
    [
        new(-5.3f, 2.6f),
        new(5.2f, 2.9f),
        new(6.9f, 2.5f),
        new(5.5f, 1.3f),
        new(7.1f, 1.1f),
    ];

    private static readonly Holder Pillow = new(
        "plump pillow",
        250,
        190,
        Composed.Around(0, 0, 136, 112),
        s =>
        {
            var plump = Forms.Curve(
                "M-100-62Q-112-88-84-80Q0-94 84-80Q112-88 100-62Q114 0 100 62Q112 88 84 80Q0 94-84 80Q-112 88-100 62Q-114 0-100-62Z"
            );
            s.Bold(plump, 0xC9B6F5, 7);
            s.Flat(Forms.Oval(0, 0, 92, 72), 0xFBF8FF);
            s.Line("M-92-70Q-80-66-70-56M92-70Q80-66 70-56M-92 70Q-80 66-70 56M92 70Q80 66 70 56", 0xA48FDB, 4);
        }
    );

    public override Sprite Icon => Pictures.Owl;

    protected override Line Story => new("Here is a book for bedtime.", "Aquí hay un libro para antes de dormir.");

    protected override void Build(Stage stage)
    {
        // Comes before the controller, which needs its times. Both arrays go by waiting point, so
        // their entries must stay in step.
        var reading = new Reading(stage, Hue.Purple);
        var game = stage.Controller(
            new Game_325_challengeControllerOverride
            {
                IntroPromptTime = reading.PageTimes,
                IntroRepeatPrompt = reading.ReminderTimes,
            }
        );
        // The script and the pause callback must belong to the same controller, or a tap would
        // resume a different intro from the one that was paused.
        reading.OpenedBy(new Game_325_IntroScript { IntroInstance = game }, game.IntroPauseTimeLine);
        stage.OpensAtQuestions(reading.Book);
        stage.Options(new() { On = Pillow, Layout = Layout.Ground(y: -3.7f) });
        stage.Reunites(round => round.Answer, level: -3.7f, step: 1.75f, size: 1.65f);
        // Star and place are matched by round index, so the first round lights the star at (-5.3,
        // 2.6).
        stage.Gathers(
            round => stage.Prop(Pictures.Star, Stars[round.Index], size: 1.2f).Animated(Motions.Sway),
            Sounds.Star
        );
    }
}
