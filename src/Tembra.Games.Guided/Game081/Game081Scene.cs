/*
 * Hangs each round's unit of flags twice on a rope, with empty places after it for the flags
 * offered below. Zones, right options, target records, highlights and step prompts all follow the
 * order of SignalFlag.Unit, so one index fits them all. Zones are made before the flags that refer
 * to them, and flags before the controller that reads the second round's options. The first round
 * is worked through with sparkles, the second is prompted flag by flag, and the last one's flags
 * stay up for the ship.
 */
using Tembra.Games.Sets.SignalFlags;

namespace Tembra.Games.Guided.Game081;

/// <summary>In the harbour, the child hangs up the next signal flags of a pattern, and a ship comes in.</summary>
public sealed class Game081Scene() : GuidedScene(81, Setting.Harbour, new KeepThePatternGoing(level: 1))
{
    private const float Step = 1.5f;
    private const float Side = 1.4f;
    private const double DockingTime = 1.4;
    private const float RopeHeight = 2.85f;
    private static readonly Vector2 AtThePier = new(1, 0.4f);
    /// <summary>
    /// It starts and ends level so that the loop joins smoothly, and swings 9 degrees to either
    /// side.
    /// </summary>
    private static readonly AnimationClip Rocking = new AnimationClip("rock", 1, ClipEnd.Loop).Rotate(
        "",
        (0, 0),
        (0.25f, 9),
        (0.75f, -9),
        (1, 0)
    );

    public override Sprite Icon => Pictures.Ship;
    protected override Line Story => new("Our flags will call the ship home!", "¡Nuestras banderas llamarán al barco!");
    protected override int RoundCount => 3;

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Prop(Layout.WashingLine().Furniture!(stage.Scene.Setting), new Vector2(0, RopeHeight), order: -8);
        var ship = stage.Prop(Pictures.Ship, new Vector2(-4, 0.5f), size: 1.3f, order: -12).Animated(Motions.Bob);
        stage.Prop(Ships.Foam(1.2f), ship.Position - Vector2.UnitY * 0.59f, parent: ship, order: -11);
        ship.Picture().FlipX = true;
        stage.Travels(ship, to: new Vector2(3.4f, 0.5f), Sounds.ShipHorn);
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.HowToPlay = new Line("Drag each flag to its place.", "Arrastra cada bandera a su lugar.");
        var (first, second) = (stage.Rounds[0], stage.Rounds[1]);
        foreach (var round in stage.Rounds)
            HangPattern(stage, round);
        // By round, then by place from left to right. The inner index is the target index that the
        // controller works with.
        var zones = stage.Each(round =>
            SignalFlag
                .Unit(round)
                .Select((_, place) => stage.DropZone(OnRope(round, place), size: Side, parent: round.Group))
                .ToArray()
        );
        foreach (var round in stage.Rounds)
        {
            OfferFlags(stage, round, zones[round.Index]);
            foreach (var zone in zones[round.Index])
                round.Solved.Before.Signal(() => zone.Picture().FadeTo(0, 0.4), "clear the frame behind the flag");
        }
        // Only the first round offers extra flags, so the second round's options are all right
        // ones and stand in the order of the unit. That is why they can serve as the steps beside
        // the zones and prompts.
        var game = stage.Controller(
            new GP_Game_081_ChallengeController
            {
                opp1sparkle = [.. zones[0].Select(zone => Fx.Sparkle.At(zone.Position))],
                targetObj = zones[^1],
                correctSeqOpp2 = [.. second.Options.Select(option => option.Object)],
                opp2Highlight =
                [
                    .. zones[1]
                        .Select(zone =>
                            stage
                                .Prop(Marks.Chosen(new(Side - 0.2f)), zone.Position, parent: second.Group, order: 3)
                                .Hidden()
                        ),
                ],
                opp2PrompJump = [.. SignalFlag.Unit(second).Select(thing => StepPrompt(second, thing))],
            }
        );
        first.WorksThrough(
            first.Turns.Count,
            (steps, move, place) =>
                steps.Move(move.Thing, OnRope(first, place), seconds: 0).Signal(() => game.SparkleAndFunSound(place))
        );
        stage.EndsWith(Kept.LastRound);
        // The flags leave with their round, and the last ones stay for the ship.
        stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = false;
        var last = stage.Rounds[^1];
        // The last round has no extra flags, so an option's index is also its place on the rope.
        foreach (var (place, flag) in last.Options.Index())
            last.Skip.After.Move(flag.Object, OnRope(last, place), seconds: 0);
        stage.LaysOutPatterns(side: 1.3f);
        stage
            .Ending.Before.Sound(Sounds.ShipHorn)
            .Move(ship, AtThePier, DockingTime)
            .Scale(ship, 1.5f, DockingTime)
            .Wait(DockingTime);
    }

    /// <summary>The empty places are 0, 1 and 2; the pattern hangs to their left.</summary>
    private static Vector2 OnRope(StagedRound round, int place) =>
        new((place + (SignalFlag.Unit(round).Length + 1) / 2f) * Step, RopeHeight - Side / 2);

    private static Sprite Flag(StagedRound round, Thing thing) => SignalFlag.Of(round, thing, Side);

    private static void HangPattern(Stage stage, StagedRound round)
    {
        // With a unit of three, the pattern takes places -6 to -1 and the empty ones are 0 to 2.
        // OnRope spreads them from x -6 to 6, so the whole row is centred.
        Thing[] twice = [.. SignalFlag.Unit(round), .. SignalFlag.Unit(round)];
        // The empty places get pegs too. A peg sits half a flag above the flag's centre, which is
        // the height of the rope: 2.15 + 0.7 = 2.85.
        for (var place = -twice.Length; place < SignalFlag.Unit(round).Length; place++)
            stage.Prop(
                WashingDayArt.Peg,
                OnRope(round, place) + Vector2.UnitY * Side / 2,
                parent: round.Group,
                order: 12
            );
        foreach (var (place, thing) in twice.Index())
            stage.Prop(Flag(round, thing), OnRope(round, place - twice.Length), parent: round.Group);
    }

    private static void OfferFlags(Stage stage, StagedRound round, SceneObject[] zones)
    {
        var unit = SignalFlag.Unit(round);
        // Later rounds offer the unit alone, so each flag belongs somewhere and only the order has
        // to be found.
        Thing[] things = round.Number == 1 ? [.. unit, Pictures.Octopus, Pictures.Turtle] : unit;
        var places = Layout.Row(y: -2.8f, width: 9).Places(things.Length, 0);
        var wrongDrop = round.Correction(round.Lesson.Wrong[0].Naming);
        foreach (var (index, thing) in things.Index())
        {
            // The shift by two keeps the row from giving away the order: of three flags, the first
            // goes to place 2, the second to 0 and the third to 1.
            var holder = new SceneObject("Holder", round.Group) { Position = places[(index + 2) % things.Length] };
            // The rocking turns the holder and not the flag itself, and it stays off until the
            // controller's SetStep switches it on.
            holder.Add(new Animator { States = new AnimationSet(Rocking), Enabled = false });
            var flag = stage
                .Prop(Flag(round, thing), holder.Position, parent: holder)
                .AsOption(new GP_Game_081_InteractionManager());
            // The records must keep the order of the zones, because the controller closes targets
            // by index. A thing that occurs twice in the unit is right in both places.
            round.Offer(flag, Choices.Of(thing), isRight: index < unit.Length).Record.targetObjData =
            [
                .. zones.Zip(
                    unit,
                    (zone, wanted) =>
                        new TargetObjData
                        {
                            targetObject = zone,
                            isCorrectTarget = wanted == thing,
                            targetObjIntTime = wrongDrop.Start,
                        }
                ),
            ];
            // A right flag's turn holds its right move and a sample wrong one, to the first place
            // that wants another thing: for A, B, C that is place 1 for A and place 0 for B and C.
            // The unit needs two different things, or FindIndex returns -1 and the lookup fails.
            if (index < unit.Length)
                round.Turns.Add(
                    new Turn(
                        Move.Drag(flag, zones[index]),
                        Move.Drag(flag, zones[Array.FindIndex(unit, other => other != thing)])
                    )
                );
        }
    }

    /// <summary>
    /// The returned start is where the controller jumps when this step's flag is the next one to
    /// ask for.
    /// </summary>
    private static double StepPrompt(StagedRound round, Thing thing)
    {
        var prompt = round.Section("step prompt", game => game.PromptFinished);
        prompt.Speech.Say(Wording.Says($"Now {thing.English.The}.", $"Ahora {thing.Spanish.The}."));
        return prompt.Start;
    }
}
