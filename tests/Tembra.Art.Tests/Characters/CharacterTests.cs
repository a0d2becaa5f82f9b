/*
 * Checks the animated characters on a headless host: their size, their gestures and their
 * blinking. Show loads one character and returns its rig, whose joints the tests read while the
 * host runs time forward. Each test gets its own host, since xUnit creates the class anew per test
 * and disposes it afterwards.
 */
using Tembra.Art.Characters;
using Tembra.Art.Things;
using Tembra.Headless;

namespace Tembra.Art.Tests.Characters;

public sealed class CharacterTests : IDisposable
{
    private readonly TestHost host = new();

    public static TheoryData<string> Names => [.. Character.All.Select(character => character.Name)];

    public void Dispose() => host.Dispose();

    [Theory, MemberData(nameof(Names))]
    public void A_host_stands_on_its_feet_and_fits_its_place(string name)
    {
        var rig = Show(Character.All.Single(character => character.Name == name));

        // Joins the bounds of all sprites wider than 0.1, so thinner pieces do not count towards
        // the size.
        var extent = rig[Joint.Whole]
            .GetAllInChildren<SpriteRenderer>()
            .Select(piece => piece.Bounds)
            .Where(bounds => bounds.Width > 0.1f)
            .Aggregate((a, b) => a.Union(b));

        Assert.InRange(extent.Min.Y, -0.1f, 0.05f);
        Assert.InRange(extent.Max.Y, 3.1f, 3.6f);
        Assert.InRange(extent.Width, 1.8f, 2.7f);
    }

    /// <summary>
    /// Single does the real check: it throws if no picture, or more than one, leads to an actor.
    /// </summary>
    [Fact]
    public void Every_actor_plays_one_thing_of_the_catalogue() =>
        Assert.Equal(Actor.All, Actor.All.Select(actor => Pictures.All.Select(Actor.Playing).Single(actor.Equals)));

    [Fact]
    public void Every_gesture_moves_an_arm_squeezes_nobody_and_returns_to_idling()
    {
        var rig = Show(Character.Zuvo);
        string[] gestures = ["Ges1", "Ges2", "Ges3", "Ges4", "Ges5", Gestures.Wave];

        foreach (
            var trigger in gestures.Concat(
                Gestures.Celebrations.Concat(Gestures.Achievements).Select(clip => clip.Name)
            )
        )
        {
            rig.Animator.SetTrigger(trigger);
            host.RunUntil(() => Math.Abs(rig[Joint.RightArm].Pose.Turn) > 20, within: 2);
            // The stretch is asserted inside the condition, so it is checked again whenever the
            // wait looks for Idle, not just at the end.
            host.RunUntil(
                () =>
                {
                    Assert.InRange(rig[Joint.Whole].Pose.Stretch.X, 0.9f, 1.1f);
                    return rig.Animator.CurrentState == "Idle";
                },
                within: 3
            );
            host.Run(0.3);
            Assert.Equal(Pose.Rest, rig[Joint.Whole].Pose);
        }
    }

    [Fact]
    public void A_host_blinks_and_stays_seated_while_it_gestures()
    {
        var rig = Show(Character.Sovi);
        var eyes = rig[Joint.Face].Child("eyes")!.Require<SpriteResolver>();
        // The standing height must be read before the Sit trigger, as the last line measures the
        // drop against it.
        var standing = rig[Joint.Whole].Position.Y;

        host.RunUntil(() => eyes.Label == Face.Shut, within: 4);
        host.RunUntil(() => eyes.Label == Face.Awake, within: 0.2);
        rig.Animator.SetTrigger(Gestures.Sit);
        host.Run(1);
        rig.Animator.SetTrigger("Ges1");
        host.Run(3);

        Assert.True(rig[Joint.Whole].Position.Y < standing - 0.2f);
    }

    private Rig Show(Character character)
    {
        // Filled in by the callback, so the return relies on Load having run it.
        Rig rig = null!;
        host.Load(() => rig = character.Create());
        return rig;
    }
}
