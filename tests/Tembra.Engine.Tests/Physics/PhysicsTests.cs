/*
 * Checks collisions through the hooks a watched ball receives and the place where it comes to
 * rest, and a sprite's outline by asking about single points. The inherited host runs time, while
 * the ball's witness writes to the inherited diary. A diary check covers the entries since the one
 * before it, so the steps within a test depend on their order.
 */
namespace Tembra.Engine.Tests.Physics;

public sealed class PhysicsTests : EngineTest
{
    [Fact]
    public void Overlaps_follow_the_true_shape_and_end_when_the_other_goes()
    {
        // A U whose hollow spans x -1 to 1 above y -1. The ball starts at the origin, inside the
        // cup's bounding box but 1 away from floor and walls, out of reach of its radius of 0.5.
        var cup = new SceneObject("cup");
        cup.Add(
            new PolygonCollider
            {
                Points =
                [
                    new(-2, 2),
                    new(-2, -2),
                    new(2, -2),
                    new(2, 2),
                    new(1, 2),
                    new(1, -1),
                    new(-1, -1),
                    new(-1, 2),
                ],
            }
        );
        var ball = Watched("ball");
        ball.Add(new CircleCollider());
        Host.Run(0.1);
        AssertDiary("ball create, ball enable, ball start");

        // The ball's lowest point becomes -0.6 - 0.5 = -1.1, just through the cup's floor at -1.
        ball.Position = new(0, -0.6f);
        Host.Run(0.1);
        AssertDiary("ball meets cup");

        cup.Active = false;
        Host.Run(0.1);
        AssertDiary("ball leaves cup");
    }

    [Fact]
    public void A_body_falls_through_a_trigger_and_comes_to_rest_on_the_ground()
    {
        new SceneObject("hoop") { Position = new(0, 2) }.Add(new BoxCollider());
        new SceneObject("ground").Add(new BoxCollider { Size = new(10, 1), IsTrigger = false });
        var ball = Watched("ball");
        ball.Position = new(0, 4);
        ball.Add(new CircleCollider { IsTrigger = false });
        ball.Add(new RigidBody());
        Host.Step();
        Diary.Clear();

        Host.Run(3);

        // The ground's top is at 0.5; adding the ball's radius of 0.5 puts its centre at 1.
        Assert.Equal(1, ball.Position.Y, 0.05);
        Assert.Equal(["ball meets hoop", "ball meets ground"], Diary.Where(entry => entry.Contains("meets")));
    }

    [Fact]
    public void An_outline_leaves_out_the_clear_corners_of_its_sprite()
    {
        var disc = Sprite.SvgText(
            "disc",
            """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 160 160"><circle cx="80" cy="80" r="80"/></svg>"""
        );
        var collider = new SceneObject("disc").Add(PolygonCollider.Around(disc));

        Assert.True(collider.Contains(new(0.9f, 0)));
        // About 1.27 from the centre: outside the circle, yet inside the square around it.
        Assert.False(collider.Contains(new(0.9f, 0.9f)));
    }
}
