/*
 * Sets up a game in which one bridge end is dragged from a gate to the island whose sign bears the
 * right number. Build lays out what the rounds share (lake, islands, gate, rabbit, bridge end,
 * button), then makes a landing and a correction per round and hands them to the controller as
 * lists in round order. After that it adds each round's signs, carrots and moves, and
 * WriteCrossing scripts the rabbit's walk. Bridge and rabbit are single objects used again in each
 * round, so what one round fades or moves must be restored before the next.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Matches;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game383;

/// <summary>
/// By the waterfall, the child counts a shape's sides or corners and builds the rabbit a bridge to the island with that
/// number.
/// </summary>
public sealed class Game383Scene()
    : ChallengeScene(383, Setting.Waterfall.Without("tree", "crystals"), new SidesAndCorners(level: 3))
{
    private const float BridgeWidth = 0.3f;

    /// <summary>Of the bridge that stretches, when its planks are as far apart as usual.</summary>
    private const int PlanksLength = 460;
    /// <summary>
    /// Both the length of the rabbit's move and of the wait after it, so that the munching starts
    /// on arrival.
    /// </summary>
    private const double CrossingTime = 1.4;
    private const double HomewardTime = 0.8;

    /// <summary>Where the carrot lies on an island.</summary>
    private static readonly Vector2 CarrotPatch = new(0, -0.2f);

    /// <summary>Where its number stands.</summary>
    private static readonly Vector2 SignPost = new(1, -0.05f);

    /// <summary>
    /// Where bridges start and the rabbit lives. Spans and angles are measured from here.
    /// </summary>
    private static readonly Vector2 Gate = new(-3.6f, -2.5f);
    /// <summary>
    /// Signs are dealt out by index in this array. The bridge's end starts at (-2.2, -2.5), which
    /// is 2.64 from the nearest island, beyond the 1.6 within which a released end snaps ashore.
    /// </summary>
    private static readonly Vector2[] Islands = [new(0.5f, -0.9f), new(3.6f, -2.1f), new(0.3f, -3.35f)];

    private static readonly Sprite Lake = Drawn.Sprite(
        "rabbit's lake",
        s => s.Pool(0, 0, 328, 153, Paints.Water),
        Posture.Floats
    );

    /// <summary>Where a board with all that was counted stands at last.</summary>
    private static readonly Vector2 Solved = new(0.6f, 2.2f);

    private static readonly Sprite Island = Drawn.Sprite(
        "little island",
        s =>
        {
            // Sand first and the smaller grass over it, so that a rim of sand stays visible.
            s.Bold(Oval(24, 6, 96, 34), 0xF3D9A0, 5);
            s.Flat(Oval(24, 0, 82, 25), 0x7FD069);
        }
    );

    private static readonly Sprite Plank = Composed.Drawn(
        "end of the bridge",
        108,
        108,
        s =>
        {
            // Four planks, at -46, -23, 0 and 23: each is 20 wide with a gap of 3, the same step
            // of 23 as the seams of FirmBridge.
            for (var x = -46; x < 44; x += 23)
                s.Bold(Box(x, -26, 20, 52, 5), new Ink(Palette.Wood), 2);
            // The rails come last because they cover the planks' ends, overlapping them by 4 on
            // either side.
            s.Bold(Box(-52, -32, 104, 10, 5) + Box(-52, 22, 104, 10, 5), new Ink(Palette.Wood).Dark(0.25f), 2);
        }
    );

    public override Sprite Icon => Pictures.Bridge;

    protected override Line Story =>
        new(
            "The rabbit needs a bridge to get to its carrots!",
            "¡El conejo necesita un puente para llegar a sus zanahorias!"
        );

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Answers);
        stage.Subjects(new() { Area = new(new(-2.2f, 1), new(2.2f, 4.2f)) });
        stage.HowToPlay =
            new Line(
                "Drag the bridge to the island with that number.",
                "Arrastra el puente a la isla que tiene ese número."
            ) + Patter.PressGreen;
        // Orders put the lake (-10) under the islands (-9), then the bridge's line (-5), its
        // planks (-4) and the signs (-3). The carrots (11) and the rabbit (12) come in front, so
        // the rabbit walks on top of the bridge.
        stage.Prop(Lake, new Vector2(1.4f, -2.15f), order: -10);
        Array.ForEach(Islands, island => stage.Prop(Island, island, order: -9));
        var waiting = Array.ConvertAll(Islands, island => Carrot(stage, island, stage.Play));
        // These carrots serve the intro only. Each round brings its own set, and without this step
        // two would lie on each island.
        stage.Rounds[0].Prepare(() => Array.ForEach(waiting, carrot => carrot.Active = false));
        // The anchor hangs on the castle's picture but is set to Gate itself, because the bridge's
        // line starts at this object's position and the rabbit is put back there.
        var castle = new SceneObject(
            "Gate",
            stage.Standing(Pictures.Castle, Gate + new Vector2(-0.4f, 0.85f), size: 2.7f, order: -7)
        )
        {
            Position = Gate,
        };
        var rabbit = stage.Standing(Pictures.Rabbit, Gate, size: 1.4f, order: 12);
        rabbit.Picture().FlipX = true;
        var bridge = BridgeEnd(stage, castle);
        // This second manager keeps the default interaction type, Tap, and so acts as the button.
        // The line is enabled only while a bridge is stretched, which makes it the test for having
        // something to hand in.
        var button = HandInOption.On(
            stage,
            input: new Game_383_InterationManager(),
            hasWork: () => bridge.Owner.Require<LineRenderer>().Enabled
        );
        // The number at index i of a round's mix stands on Islands[i].
        var signs = stage.Each(round => round.Mixed(Islands.Length));
        // If the right number is third in the mix, the landing is at Islands[2], (0.3, -3.35).
        var landings = stage.Each(round => Landing(round, Islands[signs[round.Index].IndexOf(round.Lesson.Right[0])]));
        var corrections = stage.Each(round => round.Correction(Patter.TryAgain));
        // The controller reads its lists at ChallengeId - 1, so each needs one entry per round, in
        // round order. There is a single gate, hence the same castle throughout.
        var game = stage.Controller(
            new Game_383_ChallengeController
            {
                GreenCheckButton = button.Parent!.Hidden(),
                oppWiseOppFailedTime = [.. corrections.Select(section => section.Start)],
                oppWiseCastleObjList = stage.Each(_ => castle),
                oppWiseTargetObjList = landings,
                GreenButtonUpSprite = button.Picture().Sprite!,
                GreenButtondownSprite = HandInOption.Pressed,
                bridgeSnapSfxClip = Sounds.Snap,
                islands = Islands,
                rabitObj = rabbit,
            }
        );

        var solved = new SceneObject("All shapes with their numbers").Hidden();
        stage.Board(620, 150, Solved, parent: solved, order: -12);
        stage.Ending.Before.Hide(button.Parent!).Show(solved);
        stage.Exhibits(stage.Each(round => round.Matched(isStacked: true)), Solved, step: 1.45f);
        // The carrot on the last round's island has been eaten by then, so only the others come
        // back. Comparing positions exactly works because Landing takes the island's position
        // unchanged.
        foreach (var (island, carrot) in Islands.Zip(waiting))
            if (island != landings[^1].Position)
                stage.Ending.Before.Show(carrot);
        var tryOut = Move.Drag(bridge.Owner, Islands[1]);
        Line invitation = new(
            "Try it! Drag the end of the bridge across the water.",
            "¡Pruébalo! Arrastra la punta del puente sobre el agua."
        );
        var reminder = IntroReminder.On(stage, invitation, isDone: () => !bridge.isIntroInteraction);
        // Input opens only after the demonstration. The child's first release, wherever it ends,
        // clears isIntroInteraction and resumes the timeline; no island is checked.
        stage
            .Intro.After.Say(invitation)
            .Demonstrate(tryOut)
            .Signal(() => GameController.CallOnInactivityStartDelegate(true), "watch for an absent child")
            .Signal(game.AcceptOptionInput)
            .Signal(reminder.AwaitChild)
            .Wait(0.3)
            .Say(Patter.Praise(1));
        stage.Key.Intro.Add(new Turn(tryOut));
        // Puts the rabbit back at the gate and undoes the fade to 0 with which a solved round ends
        // the child's bridge.
        stage
            .Every(round => round.Question.Before)
            .Signal(bridge.SetBridgePos)
            .Fade(bridge.Owner, 1, 0.2)
            .Signal(game.EnableGreenCheckButton);

        foreach (var (round, landing) in stage.Rounds.Zip(landings))
        {
            Dictionary<Vector2, SceneObject> carrots = [];
            foreach (var (number, island) in signs[round.Index].Zip(Islands))
            {
                var sign = stage.Standing(
                    Holders.Sign(130).With(number.Picture),
                    island + SignPost,
                    size: 1.6f,
                    round.Group,
                    order: -3
                );
                if (island != landing.Position)
                    round.Solved.Before.Fade(sign, 0);
                carrots[island] = Carrot(stage, island, round.Group);
            }
            // A tap dims the button to half, and the manager lights it again only when a challenge
            // starts, so a second try within the same challenge needs this.
            corrections[round.Index].After.Signal(() => button.Picture().Alpha = 1, "light the button");
            WriteCrossing(stage, round, bridge, rabbit, carrots[landing.Position]);
            // Islands[0], or Islands[1] if the first is the right one.
            var wrong = Islands.First(island => island != landing.Position);
            round.Turns.Add(
                new Turn(Move.Drag(bridge.Owner, landing.Position), Move.Drag(bridge.Owner, wrong))
                {
                    HandIn = Move.Tap(button),
                }
            );
            // Letting go of the bridge only lands it. Pressing the button is a move of its own.
            round.Turns.Add(new Turn(Move.Tap(button)));
        }
    }

    /// <summary>A firm bridge takes the place of the child's, and the rabbit hops over it to its carrot.</summary>
    private static void WriteCrossing(
        Stage stage,
        StagedRound round,
        Game_383_InterationManager bridge,
        SceneObject rabbit,
        SceneObject carrot
    )
    {
        // Undoes the offset that Carrot added. Rounding may leave a tiny difference, so use it as
        // a place and not as a key into the carrots.
        var island = carrot.Position - CarrotPatch;
        var span = island - Gate;
        var length = (int)(span.Length() * Screen.PixelsPerUnit);
        // The last one leads home, and is still there when the game ends.
        var parent = round == stage.Rounds[^1] ? null : stage.DuringOnly(round, stage.Play);
        var firm = stage.Prop(FirmBridge(length), Gate, parent: parent, order: -4).Hidden();
        // The drawing starts at x = 0 and is turned about the gate: for the island at (0.5, -0.9)
        // the span is (4.1, 1.6), which gives about 21 degrees.
        firm.Rotation = float.RadiansToDegrees(MathF.Atan2(span.Y, span.X));
        // Clears a bridge left half stretched, unless the challenge is already completed without
        // being lost; then the manager leaves it lying.
        round.Skip.Before.Signal(bridge.SendBridgBackToStart);
        round
            .Solved.Before.Fade(bridge.Owner, 0, 0.2)
            .Show(firm)
            .Play(carrot, Motions.Hop)
            .Effect(Fx.Sparkle, island + SignPost + Vector2.UnitY);
        var meal = round
            .Solved.After.Sound(Sounds.Hop)
            .Play(rabbit, Motions.Hop)
            .Move(rabbit, island, CrossingTime)
            .Wait(CrossingTime)
            .Sound(Sounds.Munch)
            .Hide(carrot)
            .Effect(Fx.Hearts, rabbit)
            .Wait(0.8);
        // After the last round the rabbit stays on the island. Otherwise it turns, walks home and
        // faces the lake again, ready for the next question.
        if (round != stage.Rounds[^1])
            meal.Signal(() => rabbit.Picture().FlipX = false, "turn round")
                .Move(rabbit, Gate, HomewardTime)
                .Wait(HomewardTime)
                .Signal(() => rabbit.Picture().FlipX = true, "look at the lake");
    }

    private static SceneObject Carrot(Stage stage, Vector2 island, SceneObject parent) =>
        stage.Standing(Pictures.Carrot, island + CarrotPatch, size: 0.9f, parent, order: 11);

    private static Sprite FirmBridge(int length) =>
        Drawn.Sprite(
            $"firm bridge {length}",
            s =>
            {
                var wood = new Ink(Palette.Wood);
                s.Bold(Box(0, -20, length, 44, 10), wood, 6);
                // Seams stop 10 short of the far end, so that none falls on its rounded edge. A
                // length of 460 gets 19 of them, the last at 437.
                for (var x = 23; x < length - 10; x += 23)
                    s.Flat(Box(x, -14, 3, 28), wood.Dark(0.25f));
            }
        );

    /// <summary>An island with its sign, onto which the bridge may be carried as well.</summary>
    private static SceneObject Landing(StagedRound round, Vector2 island) =>
        new SceneObject("Landing", round.Group) { Position = island }
            .Add(
                new BoxCollider
                {
                    Size = new Vector2(1.6f, 1.4f),
                    Offset = new Vector2(0.4f, 0.25f),
                    TakesPointer = false,
                }
            )
            .Owner;

    private static Game_383_InterationManager BridgeEnd(Stage stage, SceneObject castle)
    {
        // The manager remembers this position when it starts and returns the end to it on every
        // reset. It also needs the animator, which it switches off while the end is carried.
        var end = stage.Prop(Plank, Gate + Vector2.UnitX * 1.4f).Animated(Motions.Breathe);
        end.Add(new CircleCollider { Radius = Scenery.SmallestTarget / 2 });
        // The manager finds this part by its name, then stretches and mirrors it so that it runs
        // from the end back to the gate.
        stage
            .Prop(FirmBridge(PlanksLength), end.Position, parent: end, order: -4)
            .Named(Game_383_InterationManager.Planks)
            .Hidden();
        end.Add(
            new LineRenderer
            {
                InWorld = true,
                Width = BridgeWidth,
                Color = Palette.Wood,
                Order = -5,
                Enabled = false,
            }
        );
        return end.Add(
            new Game_383_InterationManager
            {
                objInteractionType = Game_383_InterationManager.EInteractionType.DragDrop,
                castleObj = castle,
                isIntroInteraction = true,
            }
        );
    }
}
