/*
 * Tests how the arrow keys move between things on the stage, how a graph of neighbors is made from
 * positions, and the frame drawn around a picture. The walker tests share TwoRings, whose links
 * are set by hand, so positions play no part there. The graph test instead gives each Thing a
 * place and reads the links that come out.
 */
using Tembra.Headless;

namespace Tembra.App.Tests.Accessibility;

public sealed class FocusGraphTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    /// <summary>
    /// With nothing highlighted, the first usable thing is taken. Otherwise the walk goes on past
    /// unusable things: from c, Left meets b and goes on to a. From e, Up meets b and ends at its
    /// neighbor c. When a's whole row is spent, Right goes on to d in the other row, and when
    /// nothing is left the result is null.
    /// </summary>
    [Theory]
    [InlineData("", "", Key.Up, "a")]
    [InlineData("", "abc", Key.Left, "d")]
    [InlineData("a", "b", Key.Right, "c")]
    [InlineData("c", "b", Key.Left, "a")]
    [InlineData("e", "b", Key.Up, "c")]
    [InlineData("a", "bc", Key.Right, "d")]
    [InlineData("b", "def", Key.Down, "c")]
    [InlineData("a", "abcdef", Key.Right, null)]
    public void An_arrow_passes_over_what_cannot_be_used(string from, string unusable, Key arrow, string? reached)
    {
        var walker = TwoRings();
        foreach (var name in unusable)
            host.Find($"{name}").Require<Collider>().Enabled = false;
        walker.tempHighlightedObject = World.FindByName(from);

        var result = arrow switch
        {
            Key.Left => walker.LeftKeyPressFunCall(),
            Key.Right => walker.RightKeyPressFunCall(),
            Key.Up => walker.UpKeyPressFunCall(),
            _ => walker.DownKeyPressFunCall(),
        };

        Assert.Equal(reached, result?.Name);
    }

    [Fact]
    public void Things_that_are_destroyed_or_shrunk_away_are_passed_over()
    {
        var walker = TwoRings();
        host.Find("a").Destroy();
        // A height scale of 0 on the parent flattens b although b itself is unchanged.
        host.Find("b").Parent = new SceneObject("Holder") { Scale = new(1, 0) };

        Assert.Equal("c", walker.RightKeyPressFunCall()?.Name);
    }

    [Fact]
    public void A_graph_from_positions_reads_like_a_page_and_goes_up_and_down_by_place()
    {
        var (stop, a, b, c) = (Thing("stop", -7, 4), Thing("a", -3, 1), Thing("b", 3, 1.4f), Thing("c", 2, -2));

        // Passed in reverse, so the order must come from the places. a and b count as one row
        // although b is 0.4 higher. The stop sign comes last, despite standing highest and
        // leftmost, because it is in the second list.
        var nodes = FocusGraph.FromPositions([c, b, a], [stop]).iteration;

        Assert.Equal([a, b, c, stop], nodes.Select(node => node.currentOption));
        Assert.Equal([b, c, stop, a], nodes.Select(node => node.rightSideOption));
        // Upward links wrap too: nothing is above the stop sign, so it leads to c, the lowest.
        Assert.Equal([stop, stop, b, c], nodes.Select(node => node.topSideOption));
    }

    [Fact]
    public void A_frame_stands_a_little_outside_the_picture_wherever_its_pivot_is()
    {
        var (card, blank) = (Thing("card", 0, 0), Thing("blank", 0, 0));
        card.Add(
            new SpriteRenderer { Sprite = Sprite.Painted("card", 160, 80, _ => { }).WithPivot(0.5f, 0), Order = 3 }
        );
        blank.Add(new SpriteRenderer());

        new SpriteBorder().UpdateBorder(card);
        new SpriteBorder().UpdateBorder(blank);

        var frame = card.Require<FocusFrame>();
        // With its pivot at the bottom middle, the picture spans -1 to 1 across and 0 to 1 upward,
        // 80 pixels to a unit. The frame adds 0.15 on each side, takes over the order 3 and starts
        // disabled.
        Assert.Equal(
            (new Bounds(new(-1.15f, -0.15f), new(1.15f, 1.15f)), 3, false),
            (frame.Area, frame.Order, frame.Enabled)
        );
        Assert.Null(blank.Get<FocusFrame>());
    }

    private static SceneObject Thing(string name, float x, float y)
    {
        var thing = new SceneObject(name) { Position = new(x, y), Tag = FocusTags.ExtraOptionsOS };
        thing.Add(new BoxCollider());
        return thing;
    }

    /// <summary>The rows "abc" and "def", each a ring of its own.</summary>
    private static IterationScript TwoRings()
    {
        var things = "abcdef".Select(name => Thing($"{name}", 0, 0)).ToArray();
        // Here i / 3 * 3 is the start of the row. For f, i is 5: left is 3 + 7 % 3 = 4, e; right
        // is 3 + 6 % 3 = 3, d; up and down are both 8 % 6 = 2, c.
        var nodes = things.Select(
            (thing, i) =>
                new IterationReference
                {
                    currentOption = thing,
                    leftSideOption = things[i / 3 * 3 + (i + 2) % 3],
                    rightSideOption = things[i / 3 * 3 + (i + 1) % 3],
                    topSideOption = things[(i + 3) % 6],
                    bottomSideOption = things[(i + 3) % 6],
                }
        );
        return new SceneObject("Walker").Add(
            new IterationScript { currentChallenge = [new() { iteration = [.. nodes] }] }
        );
    }
}
