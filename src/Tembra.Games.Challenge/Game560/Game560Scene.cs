/*
 * Sets up the banner challenges and a closing shoot-out on one stage. Build makes the controller
 * first, because the reveal, the pointing and the avatar's turns call into it. ShootOut then adds
 * an encore: the balls pop in, input opens, and the timeline waits for the kicks. Tapped balls
 * report to the kick manager, which jumps to the section that leads into the ending.
 */
using Tembra.Games.Sets.EvenGroups;

namespace Tembra.Games.Challenge.Game560;

/// <summary>
/// In the park, the child compares the balls on the teams' banners, and at the end kicks five past a bear in goal.
/// </summary>
public sealed class Game560Scene() : ChallengeScene(560, Setting.Park, new MostAndFewest(level: 3, Pictures.SoccerBall))
{
    private const double FlightTime = 1.2;
    private static readonly Vector2 GoalLine = new(0, -2.2f);

    public override Sprite Icon => Pictures.SoccerBall;

    protected override Line Story =>
        new(
            "Help the teams count their soccer balls. Then we can play!",
            "Ayuda a los equipos a contar sus balones. ¡Luego jugaremos!"
        );

    protected override Round Adapted(Round round, int challenge) => round.WithEvenGroups(Pictures.SoccerBall, most: 9);

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_Game_560_ChallengeController());
        stage.Options(
            new()
            {
                OnHue = FrameProps.Banner,
                Size = new(3.2f),
                Layout = Layout.WashingLine(3.5f),
            }
        );
        stage.Reunites(
            stage.Found().Select(banner => banner.Resting(Posture.Floats)),
            level: 1.5f,
            step: 2.15f,
            size: 2
        );
        stage.Keyboard = new Override_Game_560_KeyboardAccessibilityManagerGenericScript();
        stage.RevealOptions = game.FadeInOptions;
        stage.PointOutOptions(game.WiggleOption);

        stage.Prop(Mounting.Resized(PlaygroundArt.SoccerGoal, 1.15f), GoalLine, order: -6);
        var keeper = stage.Standing(Pictures.TeddyBear, GoalLine - Vector2.UnitY * 0.1f, size: 1.4f, order: -3);
        stage.Every(round => round.Question.Before).Signal(() => game.SwitchAvtar(false), "watch the banners");
        stage.Every(round => round.Question.After).Signal(() => game.SwitchAvtar(true), "face the child");
        stage.Every(round => round.Correct.Before).Play(keeper, Motions.Hop);
        ShootOut(stage, game, keeper);
    }

    private static void ShootOut(Stage stage, Override_Game_560_ChallengeController game, SceneObject keeper)
    {
        // Made before the kick manager, which takes the start of this section as the time to jump
        // to after the last kick.
        var scored = stage.Script.Section("all scored");
        var balls = stage.Each(round => Ball(stage, stage.InRow(round, step: 1)));
        var kicks = stage.Play.Add(
            new Game_560_EndGameSequenceManager
            {
                footBalls = balls,
                ballShootAudio = Sounds.Thud,
                timeToJump = scored.Start,
            }
        );
        var invitation = new Line("Tap each ball to kick it into the goal!", "¡Toca cada balón para meter un gol!");
        var encore = stage.InvitesAfterwards(invitation);
        foreach (var ball in balls)
            encore.Before.Enters(ball).Sound(Sounds.Pop).Wait(0.2);
        encore.Before.Signal(game.AcceptOptionInput).Signal(kicks.TurnFootBallCollidersOn);
        // Two ways lead on from here. If the child kicks all the balls, the manager jumps to the
        // scored section and so past the second signal. If the wait ends without that, the
        // timeline plays on into it and the remaining balls fly by themselves. In the other order
        // they would fly before the child had a turn.
        encore.After.Signal(kicks.AwaitKicks).Signal(kicks.PlayUnplayedBallAnimation);
        // The jump comes with the last tap, not the last landing, so the flight needs its time
        // before the keeper wobbles.
        encore
            .Then(scored)
            .Speech.Wait(FlightTime)
            .Play(keeper, Motions.Wobble)
            .Sound(Sounds.Applause)
            .Say(new("Goal!", "¡Gol!"));
        scored.Then(stage.Ending);
        stage.Key.Ending.AddRange(balls.Select(ball => ball.TapWhileOpen()));
    }

    /// <param name="place">Counted from the middle of the row.</param>
    private static SceneObject Ball(Stage stage, float place)
    {
        var ball = stage.Prop(Pictures.SoccerBall, new Vector2(2 * place, -3.2f), size: 1.3f, order: 3);
        ball.Add(new TransformAnimation { multiplier = 5, scaleDownObjectDivider = 2 });
        // Places -2 to 2 start at x = -4 to 4 and land at x = -1.2 to 1.2, so the row narrows to
        // the goal without balls crossing.
        var target = GoalLine + new Vector2(0.6f * place, 0.15f);
        return ball.TappedLater(new Game_560_EndGame_Ball_Interaction { target = target }).Hidden();
    }
}
