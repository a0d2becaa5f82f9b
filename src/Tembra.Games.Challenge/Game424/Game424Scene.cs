/*
 * Builds the scene in which a found animal walks back along its trail. Adapted first swaps the
 * pictures of right and wrong choices for their to-scale versions, so Build only deals with sized
 * animals. Build hands the two mouths to the controller, sets out options and exhibits, and then
 * goes through the rounds to lay a trail and chain the walk onto what follows the solved round.
 */
using Tembra.Games.Sets.AnimalSizes;

namespace Tembra.Games.Challenge.Game424;

/// <summary>
/// Tracks cross the muddy field. The child finds who made them, and that animal walks along them once more.
/// </summary>
public sealed class Game424Scene() : ChallengeScene(424, Setting.Field, new Tracks(level: 1))
{
    private const double HopTime = 0.7;
    private const double StepTime = 0.36;
    private const float Stride = 1.3f;
    private const int StepCount = 6;

    private static readonly Vector2 Trail = new(0, -3);

    public override Sprite Icon => Pictures.Footprints;
    protected override Line Story =>
        new("It rained, and the field is full of tracks!", "¡Llovió, y el campo está lleno de huellas!");

    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Right = [.. round.Right.Select(Sized)],
            Wrong = [.. round.Wrong.Select(Sized)],
        };

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(
            new Game_424ChallengeController
            {
                sparkle = Fx.Sparkle.Create(),
                firstMoutResolver = stage.Cast.Guest.Mouth,
                secondMoutResolver = stage.Cast.Host.Mouth,
            }
        );
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        stage.OwnSubjects();
        stage.Options(
            new()
            {
                IsBare = true,
                IsToScale = true,
                Size = new(2.9f),
                Layout = Layout.Ground(-1.7f),
                Motion = Motions.Breathe,
            }
        );

        stage.Reunites(round => round.Right.Choice.Picture, level: -2.7f, step: 2, size: 2.4f, isToScale: true);
        // The exhibit is cut from the first picture the lesson shows, the same one that is laid
        // out below as the trail, so a lesson must show at least one.
        stage.Exhibits(stage.Each(round => TwoSteps(round.Lesson.Shown[0])), new Vector2(0, -3.5f), step: 2);
        foreach (var round in stage.Rounds)
        {
            stage.Prop(round.Lesson.Shown[0], Trail, parent: round.Group, order: -10);
            // The option's parent is walked, not the option itself, whose scale the controller
            // changes. The start is half the walk right of the trail's middle: 6 * 1.3 / 2 = 3.9,
            // so (3.9, -2), and the last step ends at x = -3.9.
            var (animal, start) = (round.Right.Object.Parent!, Trail + new Vector2(StepCount * Stride / 2, 1));
            var walk = round.Solved.After.Sound(Sounds.Hop).Move(animal, start, HopTime, hop: 1).Wait(HopTime);
            for (var step = 1; step <= StepCount; step++)
                walk.Sound(Sounds.Count(step))
                    .Move(animal, start - Vector2.UnitX * Stride * step, StepTime, hop: 0.2f)
                    .Wait(StepTime);
        }
    }

    /// <summary>From the middle of a trail.</summary>
    private static Sprite TwoSteps(Sprite trail) =>
        Composed.Painted(
            $"two steps of {trail.Name}",
            240,
            130,
            canvas =>
            {
                // The clip has to come before the drawing, since it only limits what is drawn
                // after it.
                canvas.ClipRect(Composed.Around(0, 0, 208, 130));
                trail.Draw(canvas, Composed.Around(52, 0, trail.PixelSize.X, trail.PixelSize.Y));
            }
        );

    private static Choice Sized(Choice animal) => animal with { Picture = animal.Picture.ToScale() };
}
