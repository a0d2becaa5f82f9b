/*
 * Builds a sorting game with a single round: lanes for land, air and water on the left, and a tray
 * with nine vehicles on the right. Build makes the lanes and their slots first, gives them to the
 * controller, and then lets Offer put out the vehicles, since each vehicle carries an entry for
 * every lane it may be dropped on. Lanes, the lesson's ways and the target numbers share one index
 * from 0 to 2, so their order must stay the same. What the host says about a lane is a timeline
 * section, of which only the start time is passed on.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Game513.ChallengeController_Game_513;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Challenge.Game513;

/// <summary>In the city, the child sorts nine vehicles into the sky, the road and the water.</summary>
public sealed class Game513Scene() : ChallengeScene(513, Setting.City, new GettingAround(level: 2))
{
    private const float TimeLimit = 150;
    private const float PictureSize = 1.25f;
    private const float VehicleSize = 1.05f;
    /// <summary>
    /// The distance between neighbours in a lane. It exceeds PictureSize by 0.13, so the sign and
    /// the slots stand side by side without touching.
    /// </summary>
    private const float Step = 1.38f;
    /// <summary>
    /// The ending moves the poster by the negative of this, which brings the lanes from -2.2 to 0,
    /// the middle of the screen.
    /// </summary>
    private const float LaneMiddle = -2.2f;
    private const float BoardMiddle = 3.28f;
    private const float BoardLevel = -0.75f;
    private const int LaneWidth = 452;
    private const int LaneHeight = 168;

    /// <summary>In the order of the lesson's ways: land, air and water.</summary>
    private static readonly (float Level, Ink Ground, Thing Sign)[] Lanes =
    [
        (0, 0x9AA3AE, Pictures.TrafficLight),
        (2.3f, 0xC4ECFF, Pictures.Cloud),
        (-2.3f, 0x3FA9F0, Pictures.Wave),
    ];

    /// <summary>Any other would throw what seems to have been sorted into an empty place, such as a balloon.</summary>
    private static readonly Effect[] Bursts = [Fx.Confetti, Fx.Firework];

    /// <summary>The cell of the board in which each picture starts.</summary>
    private static readonly int[] Cells = [1, 5, 6, 3, 8, 4, 0, 7, 2];

    protected override Line Story =>
        new("Let's make a poster of ways to travel!", "¡Vamos a hacer un cartel de cómo viajamos!");

    protected override int RoundCount => 1;

    protected override void Build(Stage stage)
    {
        var round = stage.Rounds[0];
        var ways = GettingAround.Ways;
        SceneObject[] lanes = [.. Lanes.Select((_, target) => Lane(stage, target))];
        stage.Board(492, 572, new Vector2(LaneMiddle, 0), order: -9);
        var game = stage.Controller(
            new ChallengeController_Game_513
            {
                dropZones = [.. lanes.SelectMany(lane => Zones(stage, lane))],
                celebTransform = lanes,
                circleTime =
                [
                    .. ways.Select(way =>
                        Saying(
                            round,
                            Says(
                                $"This is for things that travel {way.Where.English}.",
                                $"Aquí va lo que viaja {way.Where.Spanish}."
                            )
                        )
                    ),
                ],
                sparkleObject = Fx.Sparkle.Create(),
            }
        );
        // Bursts works as a list of what is allowed: a reward whose particles are not in it is
        // removed before play begins.
        Fixtures.Rewards().rewardsInfo.RemoveAll(info => !Bursts.Contains(info.Reward.Particles));
        (stage.Rules.gameType, stage.Rules.maxDurationForChallenge) = (GameCategory.DragDrop, TimeLimit);
        stage.Key.ScoreWithMistakes = 100;
        stage.EndsWith(Kept.Answers);
        // Offer adds the fading of the tray to the ending, so it is called before the move of the
        // poster is added.
        Offer(stage, round, lanes);
        // The finished poster has the stage to itself.
        stage.Ending.Before.Move(stage.Play, new Vector2(-LaneMiddle, 0), 0.8);

        var task = new Line(
            "Drag each vehicle to where it travels.",
            "Arrastra cada vehículo al lugar por donde viaja."
        );
        // The question explains first and then sets the task. The prompt has the task alone, and
        // its end is what tells the controller that the question is over.
        round
            .Question.Speech.Clear()
            .Say(
                new Line(
                    "Some travel in the air, some on land and some in the water.",
                    "Unos van por el aire, otros por tierra y otros por el agua."
                ) + task
            );
        round.Prompt.Speech.Clear().Say(task);
        round.Prompt.End = game.QuestionFinished;
    }

    private static void Offer(Stage stage, StagedRound round, SceneObject[] lanes)
    {
        var ways = GettingAround.Ways;
        // One refusal for each lane, made once and shared by all the vehicles. It names the lane
        // that was tried, not the right one, so it is looked up by target and not by vehicle.
        double[] refusals =
        [
            .. ways.Select(way =>
                Saying(
                    round,
                    Says($"That one does not travel {way.Where.English}.", $"Eso no viaja {way.Where.Spanish}.")
                )
            ),
        ];
        // Three columns of 1.32 make the tray 3.96 wide, which leaves gaps between vehicles of
        // size 1.05.
        var board = Bounds.Around(new Vector2(BoardMiddle, BoardLevel), new Vector2(3 * 1.32f, 4.8f));
        stage.Ending.Before.Fade(stage.Board(346, 420, board.Center, order: -9), 0);
        var cells = Layout.Grid(3, board).Places(Cells.Length, 0);

        foreach (var (index, cell) in Cells.Index())
        {
            // Vehicles are counted way by way, ZonesPerTarget to each. With three, index 4 is way
            // 1, air, and its vehicle 1, which starts in cell 8. Cells must name each cell once,
            // or two pictures would lie on top of each other.
            int own = index / ZonesPerTarget;
            var vehicle = ways[own].Vehicles[index % ZonesPerTarget];
            var picture = stage
                .Prop(vehicle, cells[cell], VehicleSize)
                .AsOption(new InteractionManager_Override_Game_513());
            // Every vehicle is a right option, because each belongs in some lane. Whether a drop
            // is right depends on targetObjData, where only the entry of its own lane is correct.
            var option = round.Offer(picture, ways[own].Choice(vehicle), isRight: true);
            option.Data.OptionPickUpAdioClip = stage.Clip(Named(vehicle));
            option.Record.targetObjData =
            [
                .. lanes.Select(
                    (lane, target) =>
                        new TargetObjData
                        {
                            targetObject = lane,
                            isCorrectTarget = target == own,
                            targetObjIntTime = refusals[target],
                        }
                ),
            ];
            // The second move goes to a wrong lane, the next one round: a vehicle of lane 2 is
            // taken to lane 0.
            round.Turns.Add(
                new Turn(Move.Drag(picture, lanes[own]), Move.Drag(picture, lanes[(own + 1) % lanes.Length]))
            );
        }
    }

    /// <summary>The time of a section in which a target has its say.</summary>
    private static double Saying(StagedRound round, Line line)
    {
        var section = round.Section(line.English, game => game.PromptFinished);
        section.Speech.Say(line);
        return section.Start;
    }

    private static SceneObject Lane(Stage stage, int target)
    {
        var (level, ground, sign) = Lanes[target];
        var at = new Vector2(LaneMiddle, level);
        var strip = Composed.Drawn(
            $"lane with {sign}",
            LaneWidth,
            LaneHeight,
            s =>
            {
                // The white plate remains visible as a rim of 6 pixels: the inner box starts at 6
                // - 226 = -220 and is 452 - 12 = 440 wide.
                s.Flat(Box(-LaneWidth / 2, -LaneHeight / 2, LaneWidth, LaneHeight, 26), Ink.White);
                s.Fade(
                    Box(6 - LaneWidth / 2, 6 - LaneHeight / 2, LaneWidth - 12, LaneHeight - 12, 21),
                    ground.Light(0.3f),
                    ground
                );
            },
            Posture.Floats
        );
        var lane = stage.DropZone(at, strip, strip.Size.X);
        // The frame has to be a child of the lane, because a dragged vehicle looks for the
        // highlight among the children of the drop zone below it. The sign switches the same frame
        // when tapped.
        var highlight = stage
            .Prop(Props.Frame(LaneWidth + 14, LaneHeight + 14, Hue.Yellow), at, parent: lane, order: -4)
            .AsHighlight();
        stage
            .Prop(Cards.Picture(sign), at - Vector2.UnitX * 1.5f * Step, PictureSize)
            .Touchable()
            .Add(new InteractionManager_Game_513 { target = target, highlight = highlight });
        return lane;
    }

    /// <summary>
    /// With three zones, the slots lie -0.5, 0.5 and 1.5 steps from the middle of the lane. The
    /// sign lies at -1.5, so the four form an even row.
    /// </summary>
    private static IEnumerable<DropZone> Zones(Stage stage, SceneObject lane) =>
        Enumerable
            .Range(0, ZonesPerTarget)
            .Select(zone => new DropZone(
                stage.Prop(
                    stage.Furniture.Slot(),
                    lane.Position + Vector2.UnitX * (zone - 0.5f) * Step,
                    PictureSize,
                    lane,
                    order: -4
                )
            ));
}
