/*
 * Checks where rows, grids, anchors and canvases in the world put their elements, using exact
 * numbers. Block supplies elements of a fixed size, so each expected value can be worked out from
 * the column width of 400 and the stage of 1280 by 800. The last test checks that an idle form
 * costs nothing.
 */
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.Art.Tests.Interface;

public sealed class LayoutTests : InterfaceTest
{
    [Fact]
    public void A_row_shares_its_width_and_grows_as_tall_as_its_wrapped_text()
    {
        var (left, right) = (Block(100, 10), Block(50, 10));
        var text = new Paragraph("Words that cannot possibly fit on a single line here.") { Grow = 1 };
        var row = new Row
        {
            Gap = 10,
            Padding = 20,
            Children = [left, text, right],
        };
        Show(row);

        // The text gets what is left: 400 less 40 padding, 20 gaps and 150 for the blocks is 190.
        Assert.Equal((130, 190, 330), (text.Corner.X, text.Size.X, right.Corner.X));
        Assert.True(text.Size.Y > 2 * TypeScale.Body.Size);
        Assert.Equal(text.Size.Y + 40, row.Size.Y);

        // An inactive element gives up its gap as well as its width, so the text grows to 300.
        left.Owner.Active = false;
        App.Step();
        Assert.Equal((20, 300), (text.Corner.X, text.Size.X));
    }

    [Fact]
    public void Grid_cells_and_anchors_put_scene_objects_at_their_centres()
    {
        var grid = new Grid
        {
            Columns = 2,
            Gap = 20,
            Children = [Block(40, 30), Block(40, 60), Block(40, 30)],
        };
        var corner = Block(100, 50);
        corner.Anchor = Anchor.BottomRight;
        Show(grid).Add(corner);
        App.Step();

        // Two columns share 380, so the first has its centre at 95. The first row is 60 high and
        // the gap 20, so the third block's centre is at 80 + 15.
        Assert.Equal(new Vector2(95, 95), Vector2.Round(Screen.ToPixels(grid.Children[2].Owner.Position)));
        Assert.Equal(new Vector2(1230, 775), Vector2.Round(Screen.ToPixels(corner.Owner.Position)));
    }

    [Fact]
    public void A_button_in_the_world_is_pressed_where_its_object_stands()
    {
        var clicks = 0;
        var button = new PrimaryButton("Go") { Clicked = () => clicks++ };
        App.Load(() =>
            new SceneObject("Sign") { Position = new(4, 2) }.Add(new Canvas { InWorld = true, Children = [button] })
        );

        App.TapAt(Screen.Size / 2);
        App.TapAt(Screen.ToPixels(new(4, 2)));
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void A_form_at_rest_is_neither_drawn_again_nor_allocates()
    {
        Show(new FormField("Name", new TextBox()), new ChoiceBox { Options = ["A"] }, new PrimaryButton("Save"));
        // First layout and drawing may allocate, so they are done before the count begins.
        App.Step(2);
        App.Screenshot().Dispose();

        var before = GC.GetAllocatedBytesForCurrentThread();
        App.Loop.Step(App.FrameTime);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        Assert.False(App.Loop.NeedsDrawing);
    }

    private static Stack Block(float width, float height) => new() { Width = width, Height = height };
}
