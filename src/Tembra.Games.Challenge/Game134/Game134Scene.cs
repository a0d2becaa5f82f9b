/*
 * Builds a game in which a magnet on a rail lifts the right one of four things, which then goes
 * into a toolbox. Build lays out the furniture and options, hangs the magnet, and gives it to the
 * controller together with the start times of the praises. The loop then wires up each round: a
 * right drop leads to a praise and from there to the explanation of the round being played. The
 * magnet must exist before the controller and the loop, since both refer to it.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game134;

/// <summary>
/// In the workshop, the child slides a magnet over the bench, and puts what it lifts into the toolbox.
/// </summary>
public sealed class Game134Scene() : ChallengeScene(134, Setting.LunarWorkshop.Without("flasks"), new Magnets(level: 2))
{
    /// <summary>
    /// Hang makes one hanging place for each of these, so the options and the places under the
    /// magnet stay equal in number.
    /// </summary>
    private const int Things = 4;
    private const float Bench = -2.5f;
    private const float Lifted = -0.2f;
    private const float Grip = 0.25f;

    /// <summary>Between the handle of the toolbox and its front.</summary>
    private const int InBox = -6;

    /// <summary>For the magnet to show over the toolbox that it pulls a thing, while the host tells of it.</summary>
    private const double PullTime = 0.6;
    private const double SnapTime = 0.15;

    /// <summary>
    /// Bow is worked out from this when the class is initialised, in the order of the text, so
    /// Parked has to stay above it.
    /// </summary>
    private static readonly Vector2 Parked = new(-4.2f, 0.88f);
    private static readonly Vector2 Inside = new(0, 1.1f);

    /// <summary>Where the hand takes hold of the magnet, so that it hides nothing on the bench.</summary>
    private static readonly Vector2 Bow = Parked + Vector2.UnitY;

    /// <summary>They lie with the handle down, since the magnet takes them by their steel.</summary>
    private static readonly Thing[] Upended = [Pictures.Saw, Pictures.Scissors];

    /// <summary>
    /// The options and Hang both use this row, which is why each thing is lifted straight up from
    /// where it lies.
    /// </summary>
    private static readonly Layout Row = Layout.Row(Bench, width: 6.8f, x: -0.55f) with { Anchor = 0.02f };
    private static readonly Sprite Rail = Drawn.Sprite(
        "magnet rail",
        s =>
        {
            // Both posts are clear of the stars of the score.
            s.Bold(Box(-176, -190, 12, 186) + Box(278, -190, 12, 186), Paints.Steel, 3);
            s.Bold(Box(-340, -17, 800, 26, 12), Paints.Tangerine, 4);
        }
    );
    private static readonly Sprite Toolbox = Drawn.Sprite(
        "open toolbox",
        s =>
        {
            s.Bold(Box(-92, -78, 184, 78, 9), Paints.Timber, 7);
            s.Flat(Box(-78, -62, 156, 9, 4), Paints.Timber.Light(0.45f));
        }
    );
    /// <summary>
    /// Drawn apart from the box, so that things can be layered behind the front and before the
    /// handle.
    /// </summary>
    private static readonly Sprite Handle = Drawn.Sprite(
        "handle of an open toolbox",
        s =>
        {
            s.Bold(Polygon(70, -60, 92, -60, 88, -140, 74, -140).Rounded(4).Paired, Paints.Timber.Dark(0.15f), 4);
            s.Bold(Box(-92, -150, 184, 16, 8), Paints.Bark, 4);
        }
    );

    public override Sprite Icon => Pictures.Magnet;
    protected override Line Story => new("We have a big, strong magnet!", "¡Tenemos un imán grande y fuerte!");

    protected override void Build(Stage stage)
    {
        // The controller casts its game controller to this type to count wrong drops and timeouts.
        stage.Director = new Game134_GameController { gameData = stage.Rules };
        stage.HowToPlay = new Line(
            "Slide the magnet over the things. One thing will jump up. Drag it into the toolbox.",
            "Desliza el imán sobre las cosas. Una cosa va a saltar. Arrástrala a la caja de herramientas."
        );
        stage.Prop(Rail, new Vector2(-1, 3.62f), order: 2);
        stage.Prop(stage.Furniture.Table(840, 110).WithPivot(0.5f, 0.93f), new Vector2(0, Bench), order: -8);
        var board = stage.Board(560, 150, new Vector2(-0.55f, Bench + 0.9f), order: -9);
        // With its handle.
        var toolbox = stage.StandingZone(Toolbox, new Vector2(4.1f, Bench), size: 2.3f).ReachingUp(heights: 2);
        stage.Ending.Before.Fade(board, 0).Move(toolbox, new Vector2(0, Bench), seconds: 0.8, hop: 0.7f);
        // As a child of the toolbox, the handle goes along when the ending moves the box to the
        // middle.
        stage.Prop(Handle, toolbox.Position, parent: toolbox, order: -7);
        // The magnet requires a Game134_InteractionManager on whatever it drops, to find the
        // option's index, so Input has to supply that type.
        stage.Options(
            new()
            {
                Count = Things,
                IsBare = true,
                Size = new(1.5f),
                Layout = Row,
                Children = [],
                Input = () => new Game134_InteractionManager(),
                DropOn = [toolbox],
                FreshEachRound = true,
            }
        );

        var magnet = Hang(stage);
        var praises = stage.Each(round => round.Section("praise"));
        // The controller picks a start time by the count of right drops, not by the round, so the
        // times must stay in the order of the praises.
        stage.Controller(
            new Game134_ChallengController
            {
                game134_MagnetManager = magnet,
                correctAnswerTimeOnTimeline = [.. praises.Select(praise => praise.Start)],
            }
        );
        // Hang puts the magnet over the first thing, and this flies it to Parked.
        stage.Intro.Before.Sound(Sounds.SlideUp).Signal(magnet.MoveMagnet);
        stage.Rounds[0].Question.After.Signal(magnet.SetTutHandActive);
        foreach (var round in stage.Rounds)
        {
            // Each praise gets an exit to every round's explanation, and the challenge being
            // played decides which is taken. If the first counted right drop comes in round 2, the
            // first praise plays and then goes on to the explanation of round 2.
            praises[round.Index].Speech.Say(Patter.Praise(round.Number));
            foreach (var praise in praises)
                praise.After.GoTo(round.Correct, when: () => stage.Game.ChallengeId == round.Number);
            // The praise has been spoken in its own section by now, so only the explanation is
            // left to say.
            round.Correct.Speech.Clear().Say(round.Lesson.Explanation);
            round.PromptsInstead(
                new("Drag it into the toolbox.", "Arrástrala a la caja de herramientas."),
                when: () => magnet.isObjectMagneted
            );
            // Locking the magnet also clears isObjectMagneted, so this prompt and the one above
            // never apply together.
            round.PromptsInstead(Patter.DragIt, when: () => magnet.isMagnetBlockedOnce);
            // This is the target's own picture, a separate object from the option that the child
            // drags.
            var thing = round.Right.Record.targetObjData[0].spriteObject!;
            if (Upended.Contains(round.Right.Choice.Value))
            {
                // Both pictures are turned, or the thing would flip over when one takes the place
                // of the other.
                round.Right.Data.optionSprite = UpsideDown(round.Right.Data.optionSprite!);
                thing.Picture().Sprite = UpsideDown(thing.Picture().Sprite!);
            }
            // The magnet shows what the child has not found, too.
            round.ShowsOwnAnswer = true;
            // The position is read when the skip plays, not while building, so the picture appears
            // wherever the option is then. This comes before the pull, which moves the picture
            // from there.
            round.Skip.Before.Signal(
                () =>
                    (thing.Position, thing.Active, round.Right.Object.Active) = (
                        round.Right.Object.Position,
                        true,
                        false
                    ),
                "take it up"
            );
            Pull(round.Correct, toolbox.Position.X);
            round.Correct.Before.Signal(stage.Game.Celebrate);
            Pull(round.Skip, round.Right.Home.X);

            // Each Wait lasts as long as the Move before it. The thing rises only once the magnet
            // is above it, and the snap sounds after 0.75 seconds.
            void Pull(Section telling, float x) =>
                telling
                    .Before.Move(magnet.Owner, Parked with { X = x }, PullTime)
                    .Wait(PullTime)
                    .Move(thing, new Vector2(x, Lifted), SnapTime)
                    .Wait(SnapTime)
                    .Sound(Sounds.Snap);

            // It stands in the box, and is hidden up to the rim.
            (thing.Position, thing.Picture().Order) = (toolbox.Position + Inside, InBox);
            // The explanation has lifted the thing out of the box, so it goes back in before the
            // magnet returns to Parked.
            round.Solved.After.Move(thing, toolbox.Position + Inside, PullTime, hop: 0.6f).Wait(PullTime);
            round.Solved.After.Signal(magnet.MoveMagnet);
            // Attract looks up the hanging place at optionId - 1, so ids start at 1: the third
            // option, place 2, gets id 3 and hangs at element 2.
            foreach (var (place, option) in round.Options.Index())
                (option.Data.optionId, option.Data.shouldStayVisible) = (place + 1, false);
            round.Turns.Insert(0, new Turn(Slide(magnet.Owner, round.Right.Home.X)));
        }
        // Round index 0 lies 0.72 left of the middle and index 2 in the middle, with odd ones 0.2
        // higher. As children of the toolbox, they move with it.
        stage.Earns(
            round =>
                stage.Prop(
                    round.Right.Choice.Picture,
                    toolbox.Position + new Vector2(0.36f * (round.Index - 2), 1.05f + round.Index % 2 * 0.2f),
                    size: 0.8f,
                    toolbox,
                    InBox
                ),
            Sounds.Coin
        );
    }

    private static Sprite UpsideDown(Sprite picture) =>
        picture.Turned(180, picture.PixelSize.X, picture.PixelSize.Y).Fitted(picture.Size.X, picture.Size.Y);

    /// <summary>
    /// Parked.Y + Grip is the middle of the magnet's collider. Only the X of a drag moves the
    /// magnet.
    /// </summary>
    private static Move Slide(SceneObject magnet, float x) => Move.Drag(magnet, new Vector2(x, Parked.Y + Grip));

    private static Game134_MagnetManager Hang(Stage stage)
    {
        var places = Row.Places(Things, 0);
        var magnet = stage.Prop(WorkshopArt.HangingMagnet, Parked with { X = places[0].X });
        magnet.Add(new BoxCollider { Size = new(2.4f, 1.9f), Offset = Vector2.UnitY * Grip });
        // Press and MoveMagnet both need this component on the magnet.
        magnet.Add(new TransformAnimation { speed = 6 });
        // The field is 0.1 wide and 3 high around a point 2 below the magnet. It reaches from 0.38
        // down to -2.62, just past the bench at -2.5, and touches only what is nearly under the
        // middle.
        var pull = new SceneObject("Pull", magnet) { LocalPosition = new Vector2(0, -2) };
        // CarryTo reads the first and the last of the TrackMarkers places as the ends of the rail,
        // so the row must have exactly that many.
        return magnet.Add(
            new Game134_MagnetManager
            {
                field = pull.Add(new BoxCollider { Size = new(0.1f, 3), TakesPointer = false }),
                locationsForMagnetToMove = Layout
                    .Row(Parked.Y, width: 9.6f, x: -0.3f)
                    .Places(Game134_MagnetManager.TrackMarkers, 0),
                locationsForObjectToMove = [.. places.Select(place => place with { Y = Lifted })],
                magnetNextPosition = Parked,
                maxDurationForMagnetToMove = 60,
                tutorialHand = DemoHand.Repeating(Move.Drag(magnet, Bow with { X = places[^1].X }) with { Spot = Bow }),
                magnetAudio = stage.Rig.Sfx,
                magnetPull = Sounds.Snap,
                magnetPush = Sounds.Thud,
            }
        );
    }
}
