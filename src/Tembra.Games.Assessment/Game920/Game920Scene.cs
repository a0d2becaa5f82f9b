/*
 * Builds six rounds in which jellyfish carry things in their bells and a board shows three members
 * of a group. Every round's jellyfish hang under one school object, which the controller moves as
 * a whole. Jellyfish has two overloads: one draws the animal, and the other adds what a tappable
 * option needs. The first round is practice, so there the timeline sends the school away, while in
 * later rounds the controller does so when the diver arrives. Return builds a second, untappable
 * school for the farewell.
 */
using Tembra.Games.Assessment.Sets.RisingOptions;
using Tembra.Games.Sets.Travelling;

namespace Tembra.Games.Assessment.Game920;

/// <summary>
/// Under water, jellyfish rise with things in their bells, and one of them goes with the three on the board.
/// </summary>
public sealed class Game920Scene() : CheckUpScene(920, Setting.UnderWater, new Sorting(level: 2))
{
    private const double LeavingTime = 1.6;

    private static readonly Vector2 BoardPlace = new(0, 2.9f);

    public override Sprite Icon => Pictures.Jellyfish;

    /// <summary>
    /// Suits compares the challenge with this number: below 6 it refuses a right answer from
    /// Topic.Body, and at 6 it accepts only one from Topic.Clothes.
    /// </summary>
    protected override int RoundCount => 6;

    protected override Line Story =>
        new("The jellyfish found some things in the sea!", "¡Las medusas encontraron cosas en el mar!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.Rules.isFirstOppTutorial = true;
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = true;
        stage.OfferOwn([new(-3.7f, -1.1f), new(0, -0.6f), new(3.7f, -1.1f)], seat => Jellyfish(stage, seat));
        // A single mover for all rounds. It is passed on as optionsParent, so moving it carries
        // whichever round's jellyfish are showing.
        var school = new SceneObject("School", stage.Play).Add(new TransformAnimation { speed = 6.5f }).Owner;
        foreach (var round in stage.Rounds)
            round.Group.Parent = school;
        var diver = stage
            .Prop(JellyArt.Diver, new Vector2(-6.2f, 1.9f), parent: stage.Backdrop, order: 30)
            .Animated(Motions.Bob);
        // Set before the controller starts and stops this same source whenever the school moves.
        stage.Rig.Sfx.Clip = Sounds.Bubbles;
        var game = stage.Controller(
            new EE_JellyFishChallengeController
            {
                optionsParent = school,
                machineBoy = diver.Add(new TransformAnimation { speed = 8 }).Owner,
                bubbleWhirl = Fx.Bubbles.Create(),
                waterSplashClip = Sounds.Splash,
                bubbleAudioSource = stage.Rig.Sfx,
            }
        );
        var board = Board(stage);
        // In practice the controller only jumps to the feedback and sends no diver, so the
        // timeline has to clear the jellyfish and the board. The wait gives them 1.6 seconds to
        // go.
        stage
            .Rounds[0]
            .Solved.After.Signal(game.MoveOptionParentOutOfSceneWithSignal)
            .Signal(board.FadeReferenceImage)
            .Wait(LeavingTime);
        stage.Ending.Before.Signal(board.FadeReferenceImage);
        Return(stage);
    }

    /// <summary>Nobody wants to find an ear in the sea. The last group is not the fruits again.</summary>
    protected override bool Suits(Round round, int challenge) =>
        challenge < RoundCount
            ? round.Right[0].Value is not Thing { Topic: Topic.Body }
            : round.Right[0].Value is Thing { Topic: Topic.Clothes };

    private static ReferenceImageUpdation Board(Stage stage)
    {
        stage.OwnSubjects();
        var board = stage.Board(500, 176, BoardPlace, order: -10);
        // Places 0, 1 and 2 sit at -1.95, 0 and 1.95 on the board. Each holder starts with an
        // empty renderer and comes with its pictures for all rounds, in round order.
        ReferenceImageData Picture(int place) =>
            new(
                new SceneObject("Group member", board) { LocalPosition = new Vector2(1.95f * (place - 1), 0) }
                    .Add(new SpriteRenderer { Order = -9 })
                    .Owner,
                stage.Each(round => round.Lesson.Shown[place])
            );
        return stage.Rig.Root.Add(
            new ReferenceImageUpdation
            {
                mainRefImageObject = board,
                referenceImageData = [Picture(0), Picture(1), Picture(2)],
            }
        );
    }

    /// <summary>For the farewell, with all that they have found.</summary>
    private static void Return(Stage stage)
    {
        var school = new SceneObject("Farewell", stage.Backdrop) { Position = new Vector2(0.4f, 2.1f) };
        foreach (var round in stage.Rounds)
        {
            // Rounds with an even index sit 1.2 below the middle and odd ones 1.2 above, which
            // makes a zigzag.
            var place = school.Position + new Vector2(stage.InRow(round, 2.7f), round.Index % 2 == 0 ? -1.2f : 1.2f);
            // The right option's index among its round's options goes into the seat, from which
            // the hue is then read.
            var found = new Seat(round, round.Right.Choice, round.Options.IndexOf(round.Right), place);
            var jellyfish = Jellyfish(stage, found.Hue, found.Choice.Picture, place, school).Hidden();
            stage.Ending.Before.Enters(jellyfish);
        }
        // Scaled only after the children have been placed in stage coordinates, so the gaps shrink
        // with the animals: 1.2 up or down becomes 0.78.
        school.Scale = new Vector2(0.65f);
    }

    /// <summary>
    /// The tappable version: the drawn jellyfish plus a stop for the diver, a collider and an input
    /// handler.
    /// </summary>
    private static SceneObject Jellyfish(Stage stage, Seat seat)
    {
        var jellyfish = Jellyfish(stage, seat.Hue, seat.Choice.Picture, seat.At, seat.Round.Group);
        // Not kept in a variable because the controller finds it by name and swims the diver to
        // it. For the middle seat at (0, -0.6) the stop is at (-2.2, -0.2).
        _ = new SceneObject(EE_JellyFishChallengeController.DiversStop, jellyfish)
        {
            LocalPosition = new Vector2(-2.2f, 0.4f),
        };
        // Its arms are its own, too.
        jellyfish.Add(new BoxCollider { Size = new Vector2(2.8f, 3.9f), Offset = new Vector2(0, -0.55f) });
        return jellyfish.Add(new InteractionManager()).Owner;
    }

    private static SceneObject Jellyfish(Stage stage, Hue hue, Sprite find, Vector2 place, SceneObject parent)
    {
        // The root bobs, the bell breathes and the tentacles sway, each on its own object, so the
        // motions add up.
        var jellyfish = new SceneObject("Jellyfish", parent) { Position = place }.Animated(Motions.Bob);
        var bell = stage.Prop(JellyArt.Bell(hue).With(find), place, parent: jellyfish, order: 10);
        // The controller finds the bell by this name and fires CorrectAnsTrigger on its animator,
        // so both strings must match.
        bell.Named(EE_JellyFishChallengeController.Bell);
        bell.Add(
            new Animator { States = new AnimationSet(Motions.Breathe).OnTrigger("CorrectAnsTrigger", Motions.Wobble) }
        );
        stage
            .Prop(JellyArt.Tentacles(hue), place - new Vector2(0, 1.15f), parent: jellyfish, order: 9)
            .Animated(Motions.Sway);

        // A child of the bell, so the eyes follow its breathing and wobbling. Order 11 puts them
        // before the bell at 10 and the tentacles at 9.
        var eyes = new SceneObject("Eyes", bell) { LocalPosition = new Vector2(0, -0.78f) };
        eyes.Add(new SpriteRenderer { Order = 11 });
        eyes.Add(
            new SpriteResolver
            {
                Library = JellyArt.Eyes,
                Category = JellyFishEyeBlink.Eyes,
                Label = JellyFishEyeBlink.Open,
            }
        );
        // Needs the SpriteResolver on this same object, since it swaps the eyes through it.
        eyes.Add(new JellyFishEyeBlink());
        return jellyfish;
    }
}
