/*
 * Builds three rounds of stick laying and hands their pieces to the controller. PlanOf gives the
 * sides of each round's shape, and Side.Of makes a dotted socket and a hidden finished block for
 * each; Tray adds the stick to be dragged. In round 1 Demonstrate lays the first two sticks before
 * the invitation is spoken, and Offer turns the sticks that remain into options with sockets, a
 * correction and scripted turns. LayOut adds small copies of the finished shapes for the ending.
 */
using Tembra.Games.Sets.Sticks;
using static Tembra.Games.Guided.Game496.GP_Game_496_InteractionManager;
using static Tembra.Games.Sets.Sticks.CampBoard;

namespace Tembra.Games.Guided.Game496;

/// <summary>
/// At the campsite, the child lays sticks on dotted lines: the last side of a triangle, a circle and a square.
/// </summary>
public sealed class Game496Scene()
    : GuidedScene(
        496,
        Setting.Campsite.Without("tent"),
        new BuildingShapes(level: 1, [Shapes.Triangle, Shapes.Circle, Shapes.Square])
    )
{
    /// <summary>
    /// Splits the sides of round 1: indices 0 and 1 are demonstrated, and those from 2 on are
    /// offered to the child.
    /// </summary>
    private const int LaidByHost = 2;

    /// <summary>A shape has few sticks, which can be large.</summary>
    private const float TrayScale = 0.56f;

    private static readonly Line OntoItsLine = new(
        "Drag a piece onto the dotted line that looks like it.",
        "Arrastra cada pieza a su línea de puntos."
    );

    private static readonly Line OtherLine = new("That stick does not fit there.", "Ese palito no va ahí.");

    protected override Line Story => new("I collected sticks around our camp!", "¡Junté palitos en el campamento!");

    protected override int RoundCount => 3;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.SetUpCampBoard();
        stage.Keyboard = new GP_Game_496_IterationScriptOverride();
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.NeedsOneAnswer();
        stage.Effects.shouldWrongAnswerFade = false;

        // One array per round, in the order of PlanOf. Dotted lines, placed blocks and tray sticks
        // all take their order from it, so a side has the same index in each. Option indices match
        // too, except in round 1, where the first option is side 2.
        var sides = stage.Each(round => PlanOf(round).Select(part => Side.Of(stage, round, part)).ToArray());
        var game = stage.Controller(
            new GP_Game_496_ChallengeController
            {
                dottedLines =
                [
                    .. sides.Select(shape => new DottedLines([.. shape.Select(side => side.Socket.Picture())])),
                ],
                placedBlocks =
                [
                    .. sides.Select(shape => new PlacedBlocks([.. shape.Select(side => side.Block.Picture())])),
                ],
                socketingAudio = Sounds.Snap,
                rewardPlayPosition = Mat.Center,
            }
        );

        foreach (var (round, shape) in stage.Rounds.Zip(sides))
        {
            // The question runs on into this section, and the section's end calls PromptFinished.
            // The demonstration of round 1 goes in before its speech, so the child is invited only
            // after watching.
            var invitation = round.Question.RunsOnInto = round.Section("invitation", _ => game.PromptFinished);
            var sticks = Tray(stage, round, shape);
            var laid = round.Number == 1 ? LaidByHost : 0;
            if (laid > 0)
                Demonstrate(invitation.Before, game, sticks[..laid], shape);
            Offer(round, sticks[laid..], shape[laid..]);
            invitation.Speech.Say(OntoItsLine);
            round.Prompt.Speech.Say(OntoItsLine);
        }
        // Must follow the loop, which is where RunsOnInto is set.
        stage.Rounds[0].Question.RunsOnInto!.After.Signal(() => game.TutHandSwitch(true));
        LayOut(stage);
    }

    /// <summary>All that has been built lies in the camp when the game ends.</summary>
    private static void LayOut(Stage stage)
    {
        // Works out at 0.6875. The same factor scales the pictures, their offsets and the depth of
        // the shape, so the sides still meet.
        const float Scale = 0.55f * BoardScale;
        foreach (var round in stage.Rounds)
        {
            var built = new SceneObject("Built shape")
            {
                Position = new(stage.InRow(round, step: 3), -3.5f + DepthOf(round) * Scale),
            };
            foreach (var (type, x, y) in PlanOf(round))
                stage.Prop(
                    Mounting.Resized(StickType.All[type].Picture, Scale),
                    built.Position + new Vector2(x, y) * Scale,
                    parent: built
                );
            // The sticks are children of the built shape, so hiding it and letting it enter takes
            // them all along.
            stage.Ending.Before.Enters(built.Hidden());
        }
    }

    /// <summary>A stick for each side, last side first, so that none simply lies under its line.</summary>
    private static SceneObject[] Tray(Stage stage, StagedRound round, Side[] shape) =>
        [
            .. shape.Zip(
                Layout.Row(TrayLevel, width: 8.6f).Places(shape.Length, 0).Reverse(),
                (side, at) =>
                    stage
                        .TrayStick(side.Type, at, new SceneObject("Place", round.Group) { Position = at }, TrayScale)
                        .Reaching(GripOf(side.Type))
            ),
        ];

    /// <summary>It may be taken by its ends.</summary>
    private static Vector2 GripOf(StickType stick) =>
        Vector2.Max(stick.Picture.PaintedBounds.Size, new Vector2(Scenery.SmallestTarget / TrayScale));

    /// <summary>
    /// Drags each stick to its socket, hides it and has the controller show the finished block in
    /// its place. HandleOpportunityOne takes no index and shows the next block in line, so the
    /// sticks must come in the order of the sides, with one signal each.
    /// </summary>
    private static void Demonstrate(
        Steps steps,
        GP_Game_496_ChallengeController game,
        SceneObject[] sticks,
        Side[] shape
    )
    {
        steps.Say(Patter.WatchMe);
        foreach (var (stick, side) in sticks.Zip(shape))
            steps
                .Demonstrate(Move.Drag(stick, side.Socket))
                .Hide(stick)
                .Sound(Sounds.Snap)
                .Signal(game.HandleOpportunityOne)
                .Wait(0.5);
        steps.Say(Patter.YourTurn);
    }

    private static void Offer(StagedRound round, SceneObject[] sticks, Side[] sides)
    {
        // One correction serves all sticks of the round. Its start time goes into each option as
        // overrideQuestionTimeOnTimeline, which the controller reads as WrongDropTime.
        var correction = round.Section("wrong line", game => game.IncorrectAnswerFinished);
        correction.Speech.Say(OtherLine + OntoItsLine);
        foreach (var (stick, side) in sticks.Zip(sides))
        {
            stick.AsOption(new GP_Game_496_InteractionManager());
            var option = round.Offer(stick, new Choice(side.Type, side.Type.Picture, OtherLine), isRight: true);
            (option.Data.shouldStayVisible, option.Data.overrideQuestionTimeOnTimeline) = (false, correction.Start);
            // Each option gets its own list of all offered sides, in the same order, because the
            // controller reserves a socket by index across the options. Fit goes by type, so two
            // sides of one type accept each other's sticks.
            option.Record.targetObjData =
            [
                .. sides.Select(other => new TargetObjData
                {
                    targetObject = other.Socket,
                    isCorrectTarget = other.Type == side.Type,
                    spriteObject = other.Block,
                }),
            ];

            // Three mistakes place the stick and so use up its turn, which only the last turn can afford.
            var misfit = side == sides[^1] ? Array.Find(sides, other => other.Type != side.Type) : null;
            // The second move is a drag to a line that does not fit. It is null for all but the
            // last stick, and also for the last one if every offered side has its type.
            round.Turns.Add(
                new Turn(Move.Drag(stick, side.Socket), misfit is null ? null : Move.Drag(stick, misfit.Socket))
            );
        }
    }

    /// <summary>One side of a shape on the board: its dotted line, and the stick that covers it in the end.</summary>
    private sealed record Side(StickType Type, SceneObject Socket, SceneObject Block)
    {
        public static Side Of(Stage stage, StagedRound round, (int Type, float X, float Y) part)
        {
            // Socket and block share this position and scale, so the block covers its line
            // exactly. A part at (1, 0) lies 1.25 to the right of the mat's centre.
            var (type, at) = (StickType.All[part.Type], Mat.Center + new Vector2(part.X, part.Y) * BoardScale);
            var socket = stage.Prop(Mounting.Resized(type.Dotted, BoardScale), at, parent: round.Group, order: -5);
            // The socket needs a collider to be found as a drop zone, but it must not take the
            // pointer from the sticks.
            socket.Touchable().Require<Collider>().TakesPointer = false;
            // Invisible until the controller fades the outlines in at the start of the challenge.
            socket.Picture().Alpha = 0;
            return new(
                type,
                socket,
                stage.Prop(Mounting.Resized(type.Picture, BoardScale), at, parent: round.Group).Hidden()
            );
        }
    }
}
