/*
 * Build sets one stage for the whole game: a shared cloud holds the thing in question, bare solids
 * laid out as on a table are the options, and a robot waits on a shelf with the toys. Cues
 * attached to the rounds call the controller, which fades the cloud and the wrong solids. Toy
 * makes the toy of a round and registers its descent with the ending, where ComeDown brings robot
 * and toys to the floor.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game930;

/// <summary>
/// A robot thinks of everyday things. The child finds the solid of each, and the robot lines up its toys with them.
/// </summary>
public sealed class Game930Scene()
    : ChallengeScene(930, Setting.SpaceStation.Without("samples"), new ShapesAroundUs(level: 4))
{
    private const float ShelfLevel = 1.3f;
    private const float Floor = -3.4f;
    private const double DescentTime = 0.6;

    /// <summary>Leads from the cloud to the robot.</summary>
    private static readonly Sprite Thought = Drawn.Sprite(
        "bubbles of a robot's thought",
        s => s.Bold(Forms.Disc(0, 0, 14) + Forms.Disc(31, 10, 8), 0xFAFDFF, 4),
        Posture.Floats
    );

    protected override Line Story => new("What is the robot thinking of?", "¿En qué está pensando el robot?");

    protected override void Build(Stage stage)
    {
        var cloud = stage.SharedSubjects(new() { On = Holders.Cloud, Area = new(new(-3, 0.9f), new(2, 4.3f)) })[0];
        var game = stage.Controller(
            new Game_3D_Shapes_2_ChallengeController
            {
                questionCloud = cloud.Renderer.Owner.Unseen(),
                sparkle = Fx.Sparkle.Create(),
            }
        );
        // The bubbles hang on the cloud's object to keep their place beside it, and FadesWith
        // names the cloud's renderer as the one they follow in fading.
        stage
            .Prop(Thought, new Vector2(2.3f, 2.9f), parent: cloud.Renderer.Owner)
            .Add(new FadesWith { Leader = cloud.Renderer });
        stage.Options(
            new()
            {
                IsBare = true,
                Size = new(2.2f),
                Layout = Layout.Table(),
            }
        );
        stage.Shelf(440, new Vector2(5, ShelfLevel), order: -9);
        // In the end the robot comes down with its toys.
        stage.KeepsWhatFollows();
        var robot = stage.Standing(Actor.Robot.Portrait, new Vector2(3.4f, ShelfLevel), size: 2.2f);
        stage.Ending.Before.Signal(() => ComeDown(robot, new(-3.7f, Floor), 1.2f), "the robot comes down");
        stage.Gathers(round => Toy(stage, round), Sounds.Robot, from: _ => cloud.Renderer.Owner);
        stage.Every(round => round.Correct.Before).Play(robot, Motions.Hop);
        stage.Every(round => round.Correct.After).Signal(game.FadeOutIncorrectAnswer);
        // A skipped round clears only the cloud, and the 0.3 s wait outlasts its 0.2 s fade.
        stage.Every(round => round.Skip.After).Signal(game.FadeOutQuestionCloud).Wait(0.3);
        stage.Reunites(round => round.Lesson.Right[0].Picture, level: -2, step: 1.5f, size: 1.2f, middle: 1);
    }

    private static SceneObject Toy(Stage stage, StagedRound round)
    {
        var toy = stage.Standing(
            round.Lesson.Shown[0],
            new Vector2(4.4f + round.Index * 0.64f, ShelfLevel),
            size: 0.6f,
            order: -1
        );
        // The step of 1.5 and the centre at 1 match those passed to Reunites, so a change here
        // needs the same change there to keep toys and pictures in line.
        stage.Ending.Before.Signal(
            () => ComeDown(toy, new(1 + stage.InRow(round, 1.5f), Floor), 1.8f),
            $"{toy.Name} comes down"
        );
        return toy;
    }

    /// <summary>What the child has not won for the robot comes by itself.</summary>
    private static void ComeDown(SceneObject thing, Vector2 place, float scale)
    {
        // An active thing flies to its place in 0.6 s. An inactive one has its place and size set
        // first, so that Enter brings it in already at its target.
        if (thing.IsActive)
        {
            thing.ArcTo(place, 1, DescentTime);
            thing.ScaleTo(scale, DescentTime);
            return;
        }
        (thing.Position, thing.Scale) = (place, new(scale));
        thing.Enter();
    }
}
