/*
 * Builds a rocket that gains one part per round and is launched after the last. The holes come
 * first, because the controller reads from them where and at what scale an option lands. Each
 * round is then split into a tap and a drag, matching the controller's two modes, and a single
 * drop zone is moved from hole to hole. The controller swaps the rocket's picture as parts land,
 * while the sequences queued here call it for the demonstration and the launch.
 */
using Tembra.Games.Sets.Launches;
using static Tembra.Games.Guided.Game064.GP_Game_064_ChallengeController;

namespace Tembra.Games.Guided.Game064;

/// <summary>
/// On the moon, the child picks the shape that a rocket lacks and drags it into place. Then the rocket flies.
/// </summary>
public sealed class Game064Scene() : GuidedScene(64, Setting.Moon, new ShapePictures(level: 1))
{
    private const float OptionSize = 1.55f;

    /// <summary>
    /// The shadow, the holes and the launch smoke are placed relative to this point. FarOff has the
    /// same x, so the rocket rises straight up.
    /// </summary>
    private static readonly Vector2 Pad = new(0.35f, 0.55f);
    private static readonly Vector2 FarOff = new(0.35f, 2.3f);

    private static readonly Line TapThenDrag = new(
        "Tap the shape. Then drag it to the rocket.",
        "Toca la figura. Luego arrástrala al cohete."
    );

    private static readonly Line ThenDrag = new("Now drag it to the rocket.", "Ahora arrástrala al cohete.");

    public override Sprite Icon => ShapePictures.Rocket(LastChallenge);

    protected override Line Story =>
        new("Our rocket is not finished yet!", "¡Nuestro cohete todavía no está terminado!");

    /// <summary>
    /// The controller looks up holes and pictures by challenge, so there must be one of each for
    /// every round.
    /// </summary>
    protected override int RoundCount => LastChallenge;

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        var shadow = stage.Prop(Props.Shadow(340), Pad - Vector2.UnitY * 3.5f, order: -9);
        // Starts as the picture before any part is added, and transparent: the intro's signal to
        // FadeInMiddleOption brings it in.
        var rocket = stage.Prop(ShapePictures.Rocket(0), Pad, order: -8);
        rocket.Picture().Alpha = 0;
        var flame = stage.Flame(rocket);
        flame.Position -= Vector2.UnitY * 3.2f;
        var holes = stage.Each(round => Hole(stage, round));
        var game = stage.Controller(
            new GP_Game_064_ChallengeController
            {
                middleImage = rocket.Picture(),
                middleImages = stage.Each(round => ShapePictures.Rocket(round.Number)),
                targetObj = holes,
            }
        );

        var zone = new SceneObject("Hole", stage.Play);
        // On the whole rocket, wherever the hole is.
        zone.Add(new BoxCollider { Size = new Vector2(3.4f, 12), TakesPointer = false });
        stage.Options(
            new()
            {
                Count = 2,
                IsBare = true,
                Size = new(OptionSize),
                Layout = Layout.At(initialPos1, initialPos2),
                Children = [],
                Input = () => new GP_Game_064_InteractionManager(),
                DropOn = [zone],
                LeavesPicture = false,
            }
        );
        stage.HowToPlay = TapThenDrag;
        foreach (var round in stage.Rounds)
        {
            round.Prepare(() => zone.Position = holes[round.Index].Position);
            round.FailedPrompt.Speech.Clear().Say(TapThenDrag);
            round.Prompt.Speech.Say(TapThenDrag);
            round.PromptsInstead(ThenDrag, when: () => game.isDragMode);
            // Taken out before the list changes, since both new turns are made from it. The tap
            // keeps the right and the wrong choice; the drag that follows has only the right one,
            // as the choice has been made by then.
            var drag = round.Turns[0];
            round.Turns[0] = new Turn(drag.Right);
            round.Turns.Insert(0, new Turn(Move.Tap(drag.Right.Thing), Move.Tap(drag.Wrong!.Thing)));
        }

        var (first, last) = (stage.Rounds[0], stage.Rounds[^1]);
        stage.Intro.Before.Signal(game.FadeInMiddleOption);
        // The option glides and shrinks or grows to its place together; only after the pause does
        // SparkleForOpp1 swap in the completed picture and fade the option.
        first
            .Correct.Before.Move(first.Right.Object, holes[0].Position, stage.Effects.fadeSpeed)
            .Signal(game.ScaleForOpp1)
            .Wait(0.5)
            .Signal(game.SparkleForOpp1);
        // The option lies over the rocket's picture and is no part of it, so it would stay behind
        // in the air if it were not hidden before the launch.
        last.Solved.After.Hide(last.Right.Object)
            .Signal(game.SparkleForOpp1)
            .Say(new("Three, two, one, lift off!", "¡Tres, dos, uno, despegue!"))
            .Sound(Sounds.Rocket)
            .Show(flame)
            .Effect(Fx.Poof, Pad - Vector2.UnitY * 3.2f, 2)
            .Move(rocket, FarOff, 2)
            .Scale(rocket, 0.42f, 2)
            .Fade(shadow, 0)
            .Wait(1.6);
        // Goes on from where the launch left it, with the same x, to 4 units above the top of the
        // screen.
        stage.Ending.Before.Move(rocket, FarOff with { Y = Screen.Bounds.Max.Y + 4 }, 1.4);
        stage.Reunites(round => round.Answer, level: -3.8f, size: OptionSize);
    }

    /// <summary>
    /// The hole that is to be filled now: it stands out, and has the scale at which an option fits it.
    /// </summary>
    private static SceneObject Hole(Stage stage, StagedRound round)
    {
        var part = ShapePictures.Parts[round.Index];
        var hole = stage.Prop(part.Hole, Pad + part.Place, OptionSize, round.Group, order: -5);
        // Options have the same base size, so the controller can give this scale to an option and
        // it fills the hole exactly. A side of 3.1 would give a scale of 2.
        hole.Scale = new Vector2(part.Side / OptionSize);
        return hole.Animated(Motions.Breathe);
    }
}
