/*
 * Closes the playroom in with four solid walls and lets a ball fall in for each round. The earned
 * balls are put away before each question and all come back in the encore, where
 * FreeFlowBalls_EndGame_019 makes them jump at a tap. After a set time to play, the encore leads
 * to the ending. One ball lies on the floor from the start and is never put away.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game019;

/// <summary>
/// In the playroom, each amount that the child tells drops a ball on the floor, and at the end all come back to bounce.
/// </summary>
public sealed class Game019Scene() : ChallengeScene(19, Setting.Playroom, new QuickLook(level: 2))
{
    private const float BallSize = 1.35f;
    private const float FloorLevel = -3.6f;
    private const float Thickness = 2;
    private const double PlayTime = 12;

    /// <summary>By round: with the one that is there from the start, an even row on the rug.</summary>
    private static readonly float[] BallPlaces = [0.7f, -2.1f, 2.1f, -3.5f, 3.5f];

    private static readonly Sprite TennisBall = Drawn.Sprite(
        "tennis ball",
        s =>
        {
            s.Bold(Disc(0, 0, 56), Paints.Lemon.Dark(0.05f), 6);
            s.Line("M-46-26Q-6 0-46 26M46-26Q6 0 46 26", Paints.Linen, 7);
        }
    );

    private static readonly Sprite RubberBall = Drawn.Sprite(
        "rubber ball",
        s =>
        {
            s.Bold(Disc(0, 0, 56), Paints.Bright(4), 6);
            s.Flat(Star(0, 0, 32).Rounded(4), Paints.Linen);
        }
    );

    public override Sprite Icon => Pictures.Basketball;

    protected override Line Story =>
        new("When we are done, we can play ball!", "¡Cuando terminemos, jugaremos a la pelota!");

    protected override void Build(Stage stage)
    {
        // The side walls have no place yet. OnEnable of the effects sets them by the width of the
        // view: with an edge at 8 and a thickness of 2, the left one is centred on -9 and its
        // inner face is at -8.
        var effects = stage.UseEffects<EndGame_ColliderPositioning>();
        var side = new Vector2(Thickness, 2 * Screen.Bounds.Height);
        var level = new Vector2(2 * Screen.Bounds.Width, Thickness);
        (effects.leftWall, effects.rightWall) = (Wall(default, side), Wall(default, side));
        Wall(new Vector2(0, FloorLevel - Thickness / 2), level);
        // Its lower face is 1 above the top of the screen, so a ball can leave the view for a
        // moment before it bounces back.
        Wall(new Vector2(0, Screen.Bounds.Max.Y + Thickness), level);

        stage.Controller(new ChallengeController());
        stage.Subjects(new() { On = Holders.Frame, Area = Bounds.Around(new(0, 2.65f), new(3.4f, 2.75f)) });
        stage.Options(
            new()
            {
                OnHue = Holders.Block,
                Size = new(2.1f),
                Layout = Layout.Shelf(y: -1),
            }
        );
        // All balls share this source, and each bump stops the sound before it, so thuds do not
        // pile up.
        var bumps = stage.Play.Add(new AudioSource());
        Sprite[] kinds = [Pictures.Basketball, Pictures.SoccerBall, Pictures.Baseball, TennisBall, RubberBall];
        // This one rests on the floor at y -2.925 instead of falling from 4. Between the earned
        // places it fills the gap at -0.7, which makes steps of 1.4 for balls 1.35 wide.
        var first = Ball(stage, Pictures.Ball, x: -0.7f, bumps);
        first.Position = first.Position with { Y = FloorLevel + BallSize / 2 };
        // Kinds and places have five entries each, so a sixth round would need more of both.
        var balls = stage.Earns(round => Ball(stage, kinds[round.Index], BallPlaces[round.Index], bumps), Sounds.Boing);

        // Beside a question about dots, they would be one more thing to count.
        foreach (var round in stage.Rounds)
            round.Prepare(() => Array.ForEach(balls, ball => ball.Active = false));

        var encore = stage.InvitesAfterwards(
            new Line("Tap the balls to make them bounce!", "¡Toca cada pelota para que rebote!")
        );
        // The rounds have hidden these, so they must be shown before the child is asked to tap
        // them.
        Array.ForEach(balls, ball => encore.Before.Show(ball));
        encore.After.Wait(PlayTime);
        encore.Then(stage.Ending);
        stage.Exhibits(stage.Found(), new Vector2(0, -0.05f), step: 2);
    }

    /// <summary>
    /// The collider has size 1 and gets its extent from the scale. It is solid, so bumps against it
    /// are heard, and it lets the pointer through to the balls.
    /// </summary>
    private static SceneObject Wall(Vector2 at, Vector2 size) =>
        new SceneObject("Wall") { Position = at, Scale = size }
            .Add(
                new BoxCollider
                {
                    Size = Vector2.One,
                    IsTrigger = false,
                    TakesPointer = false,
                }
            )
            .Owner;

    private static SceneObject Ball(Stage stage, Sprite kind, float x, AudioSource bumps)
    {
        var ball = stage.Prop(kind, new Vector2(x, 4), BallSize, order: 5).OnShadow();
        // The radius is 0.6345, slightly less than half the ball's size. It must not be a trigger,
        // or the other balls would neither bounce off it nor sound when they hit it.
        ball.Add(new CircleCollider { Radius = 0.47f * BallSize, IsTrigger = false });
        ball.Add(
            new RigidBody
            {
                Mass = 1.4f,
                Bounciness = 0.65f,
                Damping = 0.15f,
            }
        );
        // A push goes along the ball's own upward direction, so one that has rolled by 90 degrees
        // shoots to the left.
        return ball.Add(
            new FreeFlowBalls_EndGame_019 { collisionSoundPlayer = bumps, collisionSound = Sounds.Thud }
        ).Owner;
    }
}
