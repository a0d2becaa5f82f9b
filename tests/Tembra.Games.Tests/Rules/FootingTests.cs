/*
 * Places things in a bare scene on a TestHost, without a game, and checks when GroundShadow finds
 * a foot for them. The constructor loads the root object that Put hangs things on, and Dispose
 * closes the host after the test. Steps must pass after a change before the shadow is read.
 */
using Tembra.Headless;

namespace Tembra.Games.Tests.Rules;

public sealed class FootingTests : IDisposable
{
    private readonly TestHost host = new();
    private SceneObject play = null!;

    public FootingTests() => host.Load(() => play = new SceneObject("Play"));

    [Fact]
    public void A_thing_has_a_shadow_while_it_rests_on_bare_dry_ground()
    {
        var place = Setting.Pond.Place;
        var table = Put(Setting.Pond.Furniture.Table(200), new Vector2(5, -1.8f));
        var bear = Put(Pictures.Bear, Vector2.Zero).Touchable();
        bear.Add(new GroundShadow { Thing = bear, OnlyOn = place });

        // The same bear goes from spot to spot, so a shadow from the last place must also vanish
        // in time.
        foreach (
            var (spot, expected) in new[]
            {
                (new Vector2(0, 2), false),
                (new Vector2(-6.4f, -0.2f), true),
                (new Vector2(0, -2), false),
                (new Vector2(0, -4), true),
                (table.Position + Vector2.UnitY, false),
            }
        )
        {
            bear.Position = spot;
            host.Step(2);
            // Two steps after a move there must be no shadow even where one is due. It may appear
            // during the five that follow.
            Assert.False(HasShadow(bear), $"It has one on its way to {spot}.");
            host.Step(5);
            // The spot is on both sides so that a failure names it.
            Assert.Equal((spot, expected), (spot, HasShadow(bear)));
        }
    }

    [Fact]
    public void What_is_put_up_to_stand_keeps_its_shadow_on_the_ground_while_it_hops()
    {
        var bear = Put(Pictures.Bear, new Vector2(0, -3));
        var shadow = bear.Add(new GroundShadow { Thing = bear });
        host.Step(5);
        var ground = shadow.Foot!.Value.Y;

        // The pose lifts the picture while Position stays, so the foot must not move at all.
        bear.Pose = bear.Pose with { Offset = new Vector2(0, 0.5f) };
        host.Step(5);

        Assert.Equal(ground, shadow.Foot!.Value.Y);
    }

    public void Dispose() => host.Dispose();

    private static bool HasShadow(SceneObject thing) => thing.Require<GroundShadow>().Foot is not null;

    private SceneObject Put(Sprite picture, Vector2 at)
    {
        var thing = new SceneObject(picture.Name, play) { Position = at };
        thing.Add(new SpriteRenderer { Sprite = picture });
        return thing;
    }
}
