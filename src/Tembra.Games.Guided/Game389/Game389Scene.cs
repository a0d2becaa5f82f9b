/*
 * Builds a meadow stage around one flower whose sprite is swapped as the rounds go by. Build
 * places the flower unseen and gives it to the controller, which fades it in at each question. It
 * then hangs steps on each round: the flower first carries the story picture, or a gap, and takes
 * the right face once the chosen option has reached it. The rounds and the ending share this one
 * flower, so whatever shows it must first set its sprite.
 */
namespace Tembra.Games.Guided.Game389;

/// <summary>
/// In the meadow, a tall flower has no face yet. The child gives it the one that shows how somebody feels.
/// </summary>
public sealed class Game389Scene() : GuidedScene(389, Setting.Meadow, new Feelings(level: 4))
{
    private const float FlowerSize = 5.4f;
    private static readonly Vector2 Middle = new(0, 1.5f);

    /// <summary>Where what has happened is seen while the flower wears the face.</summary>
    private static readonly Vector2 Beside = new(2.6f, -0.9f);

    public override Sprite Icon => Pictures.Sunflower;
    protected override Line Story =>
        new("This flower can show how people feel!", "¡Esta flor puede mostrar cómo se siente la gente!");

    protected override void Build(Stage stage)
    {
        var flower = stage
            .Prop(Holders.Flower(Hue.Pink), Middle, FlowerSize, order: -5)
            .Animated(Motions.Breathe)
            .Picture();
        // Starts invisible, since the signal before each question fades it in; otherwise it would
        // stand there bare before the first one.
        flower.Alpha = 0;
        stage.Prop(PlaygroundArt.Bed, Middle - Vector2.UnitY * FlowerSize / 2, order: -6);
        var game = stage.Controller(new GP_Game_389ChallengeController { spriteRendererMiddleImage = flower });
        stage.Options(
            new()
            {
                On = Holders.Stone,
                Size = new(2.9f, 2.3f),
                Layout = Layout.Ground(y: -3.8f),
            }
        );
        stage.Reunites(round => round.Answer, level: -3.8f, size: 1.8f);
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        stage.PointsAtOptionsWith(game.WiggleOppOptions);
        foreach (var round in stage.Rounds)
        {
            // The hue is picked from the round's index plus 3, so round 0 takes entry 3.
            var bloom = Holders.Flower(Hue.At(round.Index + 3));
            // Returns an action instead of changing the sprite now. The loop builds all rounds at
            // once on one flower, so an immediate change would leave just the last round's face.
            Action Wear(Sprite face) => () => flower.Sprite = bloom.With(face).Fitted(FlowerSize, FlowerSize);
            // What the story tells of, until the flower wears the face.
            var story = round.Lesson.Told ?? Choices.Gap;
            round.Prepare(Wear(story));
            var besideIt = stage.Prop(Holders.Stone.With(story), Beside, size: 2, round.Group, order: -4).Hidden();
            round.Question.Before.Signal(game.FadeInMiddleOption).Play(flower.Owner, Motions.PopIn);
            // The wait is as long as the move, so the option is hidden and the face put on only
            // after it has arrived.
            round
                .Correct.Before.Move(round.Right.Object, Middle + Vector2.UnitY, 0.6, hop: 1)
                .Wait(0.6)
                .Signal(game.DeactivateCorrectOption)
                .Signal(Wear(round.Lesson.Right[0].Picture), "wear the face")
                .Show(besideIt)
                .Effect(Fx.FlowerBurst, Middle + Vector2.UnitY);
        }

        var happy = Holders.Flower(Hue.Pink).With(Pictures.HappyFace).Fitted(FlowerSize, FlowerSize);
        stage
            .Ending.Before.Signal(() => flower.Sprite = happy, "smile")
            .Signal(game.FadeInMiddleOption)
            .Play(flower.Owner, Motions.Swell);
    }
}
