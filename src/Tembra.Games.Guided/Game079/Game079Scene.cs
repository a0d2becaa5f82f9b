/*
 * Makes ten rockets once and reuses them in the intro and the rounds. The intro ends in the
 * controller's demonstration, which jumps to the section after the count, and that one ends in
 * IntroFinished. In a round, the question section only asks the child to tap; the real question is
 * the section from AskAfterActivity, where the controller goes when the count is done. Preparation
 * steps hide, place and scale the rockets anew, since the round before leaves them arranged for
 * its own count.
 */
namespace Tembra.Games.Guided.Game079;

/// <summary>On the moon, the child counts the rockets in the sky by tapping them, and then finds that number.</summary>
public sealed class Game079Scene() : GuidedScene(79, Setting.Moon, new HowMany(level: 2, Pictures.Rocket))
{
    private const int Most = GPGame079_ChallengeController.DemonstratedCount;

    private const int OneRow = 5;

    /// <summary>In round 3 the controller puts the hand that shows where to start that much higher.</summary>
    private const float HigherHand = 0.8f;

    /// <summary>With its nose up, as it comes down on its flame, and without the stars beside it.</summary>
    private static readonly Sprite Landing = Composed.Painted(
        "landing rocket",
        103,
        165,
        canvas =>
        {
            // The clip is set before the canvas turns, so it stays upright. Set afterwards, it
            // would tilt by 45 degrees along with the picture.
            canvas.ClipRect(Composed.Around(0, 0, 74, 165));
            canvas.RotateDegrees(-45);
            var size = Pictures.Rocket.Sprite.PixelSize;
            canvas.DrawFitted(Pictures.Rocket, Composed.Around(0, 0, size.X, size.Y));
        },
        Posture.Floats
    );
    /// <summary>
    /// The hand's offset under its parent. The x of 0.3 cancels the controller's HandOffsetX of
    /// -0.3, so the hand is level with the rocket's middle from side to side.
    /// </summary>
    private static readonly Vector2 Pointing = new(0.3f, 0.4f);
    private static readonly Line CountThem = new("Tap each rocket to count it.", "Toca cada cohete para contarlo.");

    /// <summary>
    /// The clip bears the name of the trigger that starts it. It begins and ends at scale 1, so the
    /// loop shows no jump.
    /// </summary>
    private static readonly AnimationClip Throb = new AnimationClip(
        GPGame079_ChallengeController.PulseTrigger,
        0.9f,
        ClipEnd.Loop
    ).Scale("", (0, 1), (0.45f, 1.1f), (0.9f, 1));

    public override Sprite Icon => Pictures.Rocket;

    protected override Line Story =>
        new("Look at all the rockets over the moon!", "¡Mira cuántos cohetes hay sobre la luna!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        // The controller finds its Animator on the rockets' parent and fills in the animations on
        // start, so the fleet has to be that parent and can begin with none.
        var fleet = new SceneObject("Fleet", stage.Play).Animated(null);
        var rockets = Sky(Most).Select(at => stage.Prop(Landing, at, size: 2, fleet).Touchable()).ToArray();
        foreach (var rocket in rockets)
        {
            // Taps do nothing until the controller opens as many rockets as the round counts.
            rocket.Require<Collider>().Enabled = false;
            rocket.Add(new GPGame079_ReferenceObjectInteraction());
            stage.AddBadge(rocket, new Vector2(0, -0.15f));
        }
        // Made ahead of the controller, which needs its start as tutCountEndJumpTime.
        var counted = stage.Script.Section("after the count");
        var game = stage.Controller(
            new GPGame079_ChallengeController
            {
                referenceObjects = rockets,
                referenceObjectsCount = stage.Each(round => round.Lesson.Quantities[0].Count),
                numberClip = [.. Enumerable.Range(1, Most).Select(number => stage.Clip(Patter.Count(number)))],
                handPointer = stage
                    .Prop(Controls.PointingHand, Pointing, parent: new SceneObject("Pointer", stage.Play), order: 50)
                    .Hidden(),
                tutShipFloatAnimator = new AnimationSet(Motions.Bob),
                cardPulseAnimator = new AnimationSet().With(Throb),
                tutCountEndJumpTime = counted.Start,
            }
        );
        // The first round's right number goes to place 0 because that is the card the controller
        // lets pulse.
        stage.Options(
            new()
            {
                OnHue = Holders.Planet,
                Layout = Layout.Row(y: -2.2f),
                RightAt = round => round == 1 ? 0 : null,
            }
        );
        stage.Ending.Before.Sound(Sounds.Rocket).Move(fleet, new Vector2(0, 8), seconds: 1.4);
        stage.Exhibits(stage.Found(), new Vector2(0, -2.2f), step: 2.05f);
        stage.Intro.End = game.TutorialReferenceObjectInteraction;
        counted.Speech.Say(Wording.ThereAre(Most, Pictures.Rocket)).Say(Patter.YourTurn);
        counted.End = game.IntroFinished;

        foreach (var round in stage.Rounds)
        {
            var (count, times) = (game.referenceObjectsCount[round.Index], round.Data.challangeData);
            var prompt = round.Section("counting prompt");
            (times.challangeAutoCompleteTime, times.challangeFailedPromptTime) = (
                prompt.Start,
                stage.AskAfterActivity(round).Start
            );
            // Both sections lead to AllowRefereceObjectsInteraction, so it can run more than once
            // in a round.
            foreach (var section in (Section[])[round.Question, prompt])
                section.Opens(stage, game.AllowRefereceObjectsInteraction).Speech.Say(CountThem);
            stage.ComesFirst(round, rockets[..count].Select(Move.Tap), () => game.areReferenceObjectsInteractable);
            foreach (var rocket in rockets[count..])
                round.Prepare(() => rocket.Active = false);
            round.Prepare(() => fleet.Scale = new Vector2(count > OneRow ? 1 : 1.4f));
            // Zip stops at the shorter list. For a count of 7, rockets 0 to 6 are switched on
            // again and placed, with (7 + 1) / 2 = 4 to a row, while 7 to 9 stay off.
            foreach (var (rocket, place) in rockets.Zip(Sky(count)))
                round.Prepare(() => (rocket.Active, rocket.Position) = (true, place));
            round.Prepare(() =>
                game.handPointer.LocalPosition = Pointing - Vector2.UnitY * (round.Number == 3 ? HigherHand : 0)
            );
            round.Correct.Before.Sound(Sounds.Rocket);
            foreach (var rocket in rockets[..count])
                round.Correct.Before.Play(rocket, Motions.Hop);
        }
    }

    /// <summary>More than fit in one row come in two that are as good as equal.</summary>
    private static Vector2[] Sky(int count) =>
        Layout
            .Grid(
                count > OneRow ? (count + 1) / 2 : OneRow,
                Bounds.Around(new Vector2(0, count > OneRow ? 1.45f : 1.1f), new Vector2(8.8f, 4.2f))
            )
            .Places(count, 0);
}
