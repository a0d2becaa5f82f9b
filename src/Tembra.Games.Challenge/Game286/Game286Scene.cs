/*
 * Builds the drive from ground that moves left while the machine runs. Build makes the dashboard,
 * the controller and the ground, and the script reaches them by signals. After the last round the
 * arrival section pauses the timeline while the machine runs; the end stone's PlatformSpawn then
 * brakes and plays the timeline on to the ending, where the driver boards. Two rockets are used:
 * goal is the distant one that grows, and endBG the one that arrives with the end stone.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Challenge.Sets.Driving;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game286;

/// <summary>
/// On the moon, the child works the buttons of Dr Plimbo's rover by the light, all the way back to his rocket.
/// </summary>
public sealed class Game286Scene() : ChallengeScene(286, Setting.Moon.Cleared, new StopAndGo(level: 1, "GRGRGRRGRG"))
{
    private const float Speed = 4;
    private const float PieceWidth = 18;
    private const float LeftEnd = -8.5f;
    private const double BoardingTime = 0.9;

    /// <summary>The sill of the rocket's window, from its foot.</summary>
    private static readonly Vector2 Hatch = new(0, 2.25f);

    /// <summary>
    /// Named after the trigger that Drive(false) sets, so the rover rocks when the machine is
    /// stopped.
    /// </summary>
    private static readonly AnimationClip Lurch = new AnimationClip(Dashboard.GroundStop, 0.5f).Rotate(
        "",
        (0, 0),
        (0.15f, -4),
        (0.35f, 2),
        (0.5f, 0)
    );

    public override Sprite Icon => Pictures.TrafficLight;

    protected override Line Story => new("Help me drive back to my rocket!", "¡Ayúdame a volver a mi cohete!");

    protected override int RoundCount => Dashboard.Challenges;

    private static Sprite Rocket =>
        Drawn.Sprite(
            "rocket on its fins",
            s =>
            {
                s.Rocket(0, 0, 112, 330, Paints.Cherry);
                s.Bold(Disc(0, -190, 26), Paints.Water, 4);
            }
        );

    /// <summary>
    /// The sixth and seventh letters of the pattern are both R, so round 7 asks about a light that
    /// has not changed.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge != G286_OverrideScript.UnchangedChallenge
            ? round
            : round with
            {
                Question = new("The light is still red. What do we do?", "La luz sigue en rojo. ¿Qué hacemos?"),
                Explanation = new("We keep waiting.", "Seguimos esperando."),
            };

    protected override void Build(Stage stage)
    {
        var dashboard = new Dashboard(stage, Cars.MoonRover, [-1.35f, 0, 1.35f], Speed);
        var game = stage.Controller(
            new G286_OverrideScript
            {
                hostHelper = dashboard.Vehicle.Animated(null, Lurch),
                PlimboMouth = stage.Cast.Host.Mouth,
                signal = dashboard.Lights(stage),
                machineAudio = Sounds.Motor,
                machineBreakAudio = Sounds.Screech,
                signalPop = Sounds.Pop,
            }
        );
        var ground = LayGround(stage);
        // The index below counts only the rounds that are driven, so the scale goes 1.12, 1.24 and
        // so on, whatever the stops between.
        var goal = stage.Standing(Rocket, new Vector2(6.95f, 0.03f), size: 1.7f, order: -12);
        // It comes nearer with every stretch of the way.
        foreach (var (driven, round) in stage.Rounds.Where(round => round.Right.Choice == StopAndGo.Go).Index())
            round.Correct.Before.Scale(goal, 1 + 0.12f * (driven + 1), 2);
        stage.Intro.Before.Signal(game.PlimboMouthSpriteChange);

        var waiting = stage.Rounds[G286_OverrideScript.UnchangedChallenge - 1];
        // With the flag set, OnLost counts doing nothing as a success, and a right tap leaves the
        // machine as it is. The controller clears it when the round is over.
        waiting.Question.Before.Signal(() => game.IncrementSuccessfulChallengeCountInSkip(true));
        waiting
            .Skip.Speech.Clear()
            .Say(new Line("It is right to wait at a red light.", "Con luz roja hay que esperar."));
        // Whole-number division: ten rounds would give 10 each, and a count that does not divide
        // 100 loses the remainder.
        stage.Key.ScoreWhenIdle = 100 / RoundCount;

        // If the machine stands still, no piece can reach the left end and play the timeline on,
        // so the script jumps to the ending instead of pausing.
        var arrival = stage.Encore = stage.Script.Section("arrival");
        arrival
            .Before.Hide(dashboard.Green)
            .Signal(() => game.StartRoutine(ComeNear), "the rocket comes near")
            .GoTo(stage.Ending, when: () => !game.shouldMoving)
            .Signal(game.PauseTimeline)
            .Wait(0.1);
        arrival.Then(stage.Ending);
        // The rocket came in as a child of the end stone; under the stage it no longer moves with
        // the ground.
        stage.Ending.Before.Signal(() => ground.endStone.Require<PlatformSpawn>().BgParentSet(stage.Play));
        var driver = stage.Cast.Host.Owner;
        // The rocket's place is read when the signal runs, because it has travelled with the
        // ground since Build.
        stage
            .Ending.After.Sound(Sounds.Hop)
            .Signal(() => driver.ArcTo(ground.endBG.Position + Hatch, 0.8f, BoardingTime), "get into the rocket")
            .Scale(driver, 0.2f, BoardingTime)
            .Wait(BoardingTime)
            .Hide(driver)
            .Sound(Sounds.Rocket)
            .Signal(() => ground.endBG.MoveBy(Vector2.UnitY * 9, 1.5).Ease(Ease.InQuad), "lift off")
            .Wait(1.5);

        // Until it is near, it is seen far away.
        async Task ComeNear()
        {
            await Wait.Until(() => ground.endBG.IsActive && ground.endBG.Position.X < goal.Position.X);
            goal.Active = false;
        }
    }

    private static MoveBgAndPlatForm LayGround(Stage stage)
    {
        var platform = new SceneObject("Platform", stage.Play);
        Piece(PlatformSpawn.StartingPiece, 0, -PieceWidth / 2);
        // Both ends lie outside the platform, so they stand still while it moves. A piece whose
        // left edge is at LeftEnd has its centre at 0.5, and the next is laid at 18.5, one
        // PieceWidth further, so their edges meet.
        var leftEnd = new SceneObject("Left end") { Position = new Vector2(LeftEnd - 0.5f, Dashboard.RoadLevel) };
        leftEnd.Add(new BoxCollider { TakesPointer = false });
        return platform.Add(
            new MoveBgAndPlatForm
            {
                midObj = [Piece("Mid 1", 1, PieceWidth / 2), Piece("Mid 2", 2, 0).Hidden()],
                leftTargetObj = leftEnd,
                targetObj = new SceneObject("Right end")
                {
                    Position = new Vector2(LeftEnd + 1.5f * PieceWidth, Dashboard.RoadLevel),
                },
                platformParent = platform,
                endStone = Piece("End stone", 3, 0).Hidden(),
                endBG = stage.Prop(Rocket, new Vector2(3.8f, 0), order: -4).Hidden(),
                speed = Speed,
            }
        );

        SceneObject Piece(string name, int look, float x)
        {
            var piece = stage.Prop(Ground(look), new Vector2(x, Dashboard.RoadLevel), parent: platform, order: -6);
            // PlatformSpawn knows the starting piece by this name, and needs the collider to
            // notice the left end.
            piece.Name = name;
            piece.Add(new BoxCollider { Size = new(PieceWidth, 0.2f), TakesPointer = false });
            piece.Add(new PlatformSpawn());
            return piece;
        }
    }

    /// <summary>A little wider than its piece, so that no seam opens.</summary>
    private static Sprite Ground(int look) =>
        Drawn.Sprite(
            $"moon track {look}",
            s =>
            {
                // Each look shifts the first rock by 70, from -600 to -530 for look 1, so
                // neighbouring pieces differ.
                for (var x = -600 + 70 * look; x < 700; x += 330)
                    s.Solid(
                        Polygon(x - 34, -22, x - 22, -46, x + 4, -56 + x % 5, x + 26, -42, x + 36, -22).Rounded(7),
                        0xB7B0E0
                    );
                s.Flat(Box(-740, -18, 1480, 56), 0x8E86C9);
                s.Flat(Box(-740, 30, 1480, 12), 0x6C66A8);
                for (var x = -660; x < 700; x += 120)
                    s.Flat(Oval(x, x % 240 == 60 ? 4 : 16, 24, 6), 0x746DB3);
            }
        );
}
