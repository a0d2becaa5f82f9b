/*
 * Builds one panel of picture buttons that serves the whole game, while the right button depends
 * on the round. Build collects the answers of the lessons into the panel, gives the controller
 * matching arrays of pictures, and offers all the buttons in each round. WriteRound scripts the
 * blinking and the feedback, whose ends call back into Game_228_ChallengeController. The stickers
 * are children of the rocket, so the ending has only the rocket to move.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game228;

/// <summary>
/// In the space station, each right button puts its sticker on the rocket, which takes off at the end.
/// </summary>
public sealed class Game228Scene() : ChallengeScene(228, Setting.SpaceStation, new ColorNames(level: 4))
{
    private const int Buttons = 6;
    private const float Size = 1.9f;
    private const double LaunchTime = 1.6;
    private static readonly Vector2 Panel = new(1.6f, 0.2f);
    private static readonly Vector2 LaunchPad = new(-3.7f, -3.5f);

    private static readonly Sprite Desk = Drawn.Sprite(
        "control desk",
        s =>
        {
            s.Shadow(0, 290, 230);
            s.Bold(Forms.Box(-40, 160, 80, 120) + Forms.Box(-170, 266, 340, 26, 12), 0x8791B5, 4);
            s.Bold(Forms.Box(-276, -190, 552, 384, 34), 0x3A3F66, 8);
        }
    );

    private static readonly Sprite Rocket = Drawn.Sprite("plain rocket", s => s.Rocket(0, 0, 138, 560, Paints.Cherry));

    private static readonly Sprite Flame = Drawn.Sprite("rocket flame", Art.Journey.Rocket.Flame);

    public override Sprite Icon => Pictures.Rocket;

    protected override Character Host => Character.Borro;

    protected override Line Story =>
        new("Our rocket needs stickers before it flies!", "¡Nuestro cohete necesita calcomanías antes de volar!");

    protected override void Build(Stage stage)
    {
        stage.NeverFadesOptions();
        stage.HowToPlay = new("Press its button.", "Toca su botón.");
        stage.Ending.Before.Fade(stage.Prop(Desk, Panel, order: -6), 0);
        var rocket = stage.Prop(Rocket, LaunchPad);
        var flame = stage.Prop(Flame, LaunchPad, parent: rocket, order: -1).Hidden();

        // The panel never changes: it has every round's answer, and one look-alike.
        var lessons = stage.Each(round => round.Lesson);
        // Answers come before look-alikes, so Take cuts the look-alikes first: with five different
        // answers, one look-alike gets in. DistinctBy prevents two buttons with the same value,
        // which would both count as right. Sorting by the English name gives places that do not
        // follow the order of the rounds.
        Choice[] choices =
        [
            .. lessons
                .Select(lesson => lesson.Right[0])
                .Concat(lessons[0].Wrong)
                .DistinctBy(choice => choice.Value)
                .Take(Buttons)
                .OrderBy(choice => choice.Naming.English, StringComparer.Ordinal),
        ];
        var places = Layout.Grid(3, Bounds.Around(Panel, new(6.5f, 4.3f))).Places(Buttons, 0);
        // The index serves as the button's id, its place on the panel and its position in the
        // picture arrays below, so none of these can be reordered alone.
        SceneObject[] buttons =
        [
            .. choices.Select(
                (choice, id) =>
                    stage.Prop(Look(choice, isDown: false), places[id]).AsOption(new ButtonColorManager { myId = id })
            ),
        ];
        var game = stage.Controller(
            new Game_228_ChallengeController
            {
                hostObj = stage.Cast.Host.Owner,
                gameSprite = [.. buttons.Select(button => button.Picture())],
                optionSprite = [.. choices.Select(choice => Look(choice, isDown: false))],
                wrongSprite = [.. choices.Select(choice => Look(choice, isDown: true))],
            }
        );
        Array.ForEach(buttons, button => stage.Ending.Before.Fade(button, 0));
        foreach (var round in stage.Rounds)
        {
            // Compared by value, because the panel's choice may come from another round's lesson
            // than the answer it is checked against.
            foreach (var (button, choice) in buttons.Zip(choices))
                round.Offer(button, choice, choice.Value.Equals(round.Lesson.Right[0].Value));
            WriteRound(round, game);
        }
        // Stickers climb the rocket by 0.95 a round: index 0 lies at Y = -3.5 + 1.2 = -2.3 and
        // index 1 at -1.35.
        var stickers = stage.Gathers(
            round =>
                stage.Prop(
                    round.Lesson.Right[0].Picture,
                    LaunchPad + new Vector2(0, 1.2f + 0.95f * round.Index),
                    size: 0.85f,
                    rocket,
                    order: 12
                ),
            Sounds.Robot
        );
        // A wrong button's feedback brings in the round's sticker as well, so the rocket does not
        // go without it when the child misses.
        foreach (var (round, sticker) in stage.Rounds.Zip(stickers))
        foreach (var wrong in round.Options.Where(option => !option.IsRight))
            wrong.Feedback.After.Enters(sticker).Sound(Sounds.Robot).Wait(0.8);
        // This is X = 0. The rocket first slides there from -3.7, and only then does the flame
        // show and the rocket rise by 12 units.
        var middle = LaunchPad + new Vector2(3.7f, 0);
        stage.Ending.Before.Sound(Sounds.Robot).Move(rocket, middle, LaunchTime, hop: 0.5f);
        stage
            .Ending.After.Effect(Fx.Poof, middle, 2)
            .Sound(Sounds.Rocket)
            .Show(flame)
            .Move(rocket, middle + new Vector2(0, 12), LaunchTime)
            .Wait(LaunchTime);
    }

    /// <summary>There is one try in each round, so a wrong button's feedback shows the right one.</summary>
    private static void WriteRound(StagedRound round, Game_228_ChallengeController game)
    {
        // The question runs on into the blinking without a stop, and the timeline is paused only
        // after the last button has blinked.
        var blinking = round.Question.RunsOnInto = round.Section("buttons blink");
        blinking.End = game.PauseMyTimeLine;
        foreach (var button in round.Options)
        {
            // The wait separates the blinks, so the buttons are pointed out one after another. For
            // six buttons the waits add up to 1.2 seconds.
            blinking.Before.Play(button.Object, Motions.Pulse).Sound(Sounds.Beep).Wait(0.2);
            // Right and wrong feedback end in the same call, so a miss moves the game along just
            // as a hit does.
            button.Feedback.End = game.myUpdateChallenge;
            if (!button.IsRight)
                button
                    .Feedback.Speech.Clear()
                    .Say(button.Choice.Naming)
                    .Play(round.Right.Object, Motions.Hop)
                    .Say(round.Lesson.Explanation);
        }
        round.TapsItsAnswer(turn => turn with { WrongEndsIt = true });
    }

    /// <summary>
    /// The panel starts with the raised look. The lowered one goes to the controller, in the same
    /// order and fitted to the same size, so that a swap does not change the button's extent.
    /// </summary>
    private static Sprite Look(Choice choice, bool isDown) =>
        WorkshopArt.PushButton(isDown).With(choice.Picture).Fitted(Size, Size);
}
