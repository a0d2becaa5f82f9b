/*
 * Puts a form through a series of changes and checks with RepaintCheck how much of the picture is
 * drawn again. The changes run in order on one scene, each followed by a short run that lets it
 * take effect. Both a field in the column and a text standing in the world are covered.
 */
using Tembra.Art.Theme;
using Tembra.Art.Type;
using Tembra.Engine.Drawing.Text;
using Tembra.Engine.UI;
using Tembra.Headless;
using Tembra.Testing;

namespace Tembra.Art.Tests.Interface;

public sealed class RepaintTests : InterfaceTest
{
    [Fact]
    public void A_form_is_drawn_again_where_it_changes_and_nowhere_else()
    {
        using var check = new RepaintCheck(App);
        var name = new FormField("Name", new TextBox());
        var choice = new ChoiceBox { Options = ["Kiwi", "Plum"] };
        var save = new PrimaryButton("Save");
        var list = new Scroller
        {
            Height = 160,
            Children = [new Column { Children = [.. Enumerable.Range(1, 9).Select(i => new Paragraph($"Line {i}"))] }],
        };
        Show(name, choice, save, list);
        // The text has an outline and later grows from three letters to six, so the area to be
        // redrawn changes in size.
        var sign = new SceneObject("sign") { Position = new(5, 2) }.Add(
            new TextRenderer
            {
                Text = "Jig",
                Style = new TextStyle(Fonts.Learning, 60, Color.Black) { Outline = 8, OutlineColor = Color.White },
            }
        );

        // The order matters: typing needs the focus from the tap before it, and Down and Escape
        // need the list that the tap on choice opened.
        Action[] changes =
        [
            () => App.Tap(name.Find<TextBox>()!),
            () => App.Type("Kim"),
            () => App.Press(Key.Home),
            () => App.Press(Key.Tab),
            () => App.Tap(choice),
            () => App.Press(Key.Down),
            () => App.Press(Key.Escape),
            () => App.Loop.Input.PointerMove(TestHost.PlaceOf(save.Owner)),
            () => save.Interactable = false,
            () => save.Height = 90,
            () => list.ScrollBy(60),
            () => list.Children[0].Children[^1].Remove(),
            () => sign.Text = "jigsaw",
            () => sign.Color = new Color(1, 0, 0),
            () => name.Visible = false,
        ];
        foreach (var change in changes)
        {
            change();
            App.Run(0.2);
        }

        // The lower limit fails if nothing is drawn, the upper if changes redraw too much.
        Assert.InRange(check.ShareDrawn, 0.001, 0.2);
    }
}
