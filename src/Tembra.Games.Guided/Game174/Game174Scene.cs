/*
 * Plays a guessing game in which a wheel turns up a thing and its shape has to be picked from
 * crates. Build lays out, for each round, a thing at the hub and a question mark and a shape at
 * the riddle frame, all at alpha 0, and hands the marks and shapes to the controller. These lists
 * share the round's index, so the same number picks out the pieces that belong together. Each
 * question's script then spins the wheel, has the controller fade in the thing and the mark, and
 * runs on into the glowing of Pondering, which ends in the prompt.
 */
namespace Tembra.Games.Guided.Game174;

/// <summary>In the barn, a wheel spins up an everyday thing, and the child finds its shape.</summary>
public sealed class Game174Scene() : GuidedScene(174, Setting.Barn, new ShapesAroundUs(level: 2))
{
    private const float ThingSize = 2.1f;
    private const float ShapeSize = 1.5f;
    private const double FadeTime = 0.6;
    private static readonly Vector2 Hub = new(-1.5f, 1.75f);
    private static readonly Vector2 Riddle = new(2.5f, 1.75f);

    protected override Line Story =>
        new("Round and round goes the shape wheel!", "¡Gira y gira la rueda de las figuras!");
    protected override int RoundCount => GP_Game_174_ChallengeController.ChallengeCount;

    protected override void Build(Stage stage)
    {
        // The last round's question is what stays for the ending, so the reunion below takes all
        // rounds but that one: five rounds would give four pairs of a thing and its shape.
        stage.EndsWith(Kept.Question);
        // All that was asked about before is there as well.
        stage.Reunites(
            stage
                .Rounds.SkipLast(1)
                .Select(round =>
                    Groups.Line(
                        round.Lesson.Shown[0].Fitted(ShapeSize, ShapeSize),
                        round.Lesson.Right[0].Picture.Fitted(ShapeSize, ShapeSize)
                    )
                ),
            level: -3.7f,
            step: 3.8f,
            size: 2.9f
        );
        stage.OwnSubjects();
        stage.Rules.isFirstOppTutorial = false;
        stage.Prop(Fairground.ShapeWheelStand, Hub, order: -9);
        var wheel = stage.Prop(Fairground.ShapeWheel, Hub, order: -8);
        stage.Options(
            new()
            {
                On = Holders.Crate,
                Size = new(2.1f),
                Layout = Layout.Ground(y: -3.75f, width: 9),
            }
        );
        stage.Prop(Holders.Frame.Sprite, Riddle, size: 2.4f, order: -1);
        // The things of all rounds are stacked on the same spot. They start at alpha 0, and a
        // round's question fades in its own.
        var things = stage.Each(round => Unseen(stage.Prop(round.Lesson.Shown[0], Hub, ThingSize, round.Group)));
        var marks = stage.Each(round => Unseen(stage.Prop(Choices.Gap, Riddle, size: 1.4f, round.Group)));
        var shapes = stage.Each(round =>
            Unseen(stage.Prop(round.Right.Choice.Picture, Riddle, ShapeSize, round.Group, order: 1))
        );
        var game = stage.Controller(
            new GP_Game_174_ChallengeController
            {
                fadeduraiton = (float)FadeTime,
                shapeSparkleAudiClip = Sounds.Magic,
                questionMarks = marks,
                sparkles = stage.Each(round => Fx.Sparkle.At(round.Right.Home)),
                correctAnswerShapes = shapes,
                shapeSparkles = stage.Each(_ => Fx.StarBurst.At(Riddle)),
            }
        );
        stage.Rules.tutorialHandObject = DemoHand.Repeating(stage.Rounds[0].Turns[0].Right);
        foreach (var round in stage.Rounds)
        {
            var (thing, mark) = (things[round.Index], marks[round.Index]);
            // The thing and the mark come in 0.8 seconds after the sound step, so the wheel is
            // seen turning before it yields anything.
            round
                .Question.Before.Play(wheel, Motions.Spin)
                .Sound(Sounds.Spin)
                .Wait(0.8)
                .Signal(() => game.FadeInSprite(thing))
                .Signal(() => game.FadeInSprite(mark));
            round.Question.RunsOnInto = Pondering(round, game, mark);
            // The mark and the answer's shape share the riddle spot, so the mark has to go before
            // the correct answer plays.
            round.Correct.Before.Hide(mark.Owner);
            round.Correct.After.Wait(1);
            // The copied turn keeps its moves and gains a condition. As a lambda it reads the flag
            // whenever it is asked, not once while the stage is built.
            round.Turns[0] = round.Turns[0] with { When = () => StaticGameValues.CanClickGameOptions };
        }
    }

    /// <summary>The question mark glows on and off while the child thinks, until it is time for the prompt.</summary>
    private static Section Pondering(StagedRound round, GP_Game_174_ChallengeController game, SpriteRenderer mark)
    {
        // Each glow takes two seconds, one at half strength and one at full, so the prompt follows
        // after about six seconds. The mark ends a glow at full strength and is left visible for
        // the prompt.
        var pondering = round.Section("pondering");
        for (var glow = 0; glow < 3; glow++)
            pondering
                .Before.Signal(() => game.FadeHalfSprite(mark))
                .Wait(1)
                .Signal(() => game.FadeInSprite(mark))
                .Wait(1);
        pondering.Then(round.Prompt);
        return pondering;
    }

    private static SpriteRenderer Unseen(SceneObject thing)
    {
        // Alpha is used rather than hiding the object because the controller brings the picture
        // back by fading its renderer.
        thing.Picture().Alpha = 0;
        return thing.Picture();
    }
}
