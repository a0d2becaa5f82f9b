/*
 * Runs small interface widgets in a headless host and checks what they do to text, size, scale and
 * position as simulated time passes. Most tests call Show, which loads a page whose canvas holds
 * the given elements and returns a second scene object to carry the script under test. They then
 * move time on, by seconds with Run or by frames with Step, and read the result. xUnit builds a
 * new instance of the class per case, so no host is shared between cases.
 */
using Tembra.App.Core.Widgets;
using Tembra.App.Spares;
using Tembra.Art.Theme;
using Tembra.Engine.UI;
using Tembra.Headless;

namespace Tembra.App.Tests.Core;

public sealed class WidgetTests : IDisposable
{
    private static readonly Sprite Square = Sprite.Painted("square", 10, 10, _ => { });

    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void The_countdown_releases_its_button_at_zero_and_can_start_again()
    {
        var (text, button) = (new Paragraph(""), new PrimaryButton("Send new code"));
        var timer = Show(text, button).Add(new TimerScript { text = text, btn_SendNewCode = button });

        host.Run(1.1);
        Assert.Equal(("02:59", false), (text.Text, button.Interactable));
        // 1.1 + 185 seconds is past the full 180, so this also shows that the countdown stops at
        // 00:00.
        host.Run(185);
        Assert.Equal(("00:00", true), (text.Text, button.Interactable));
        timer.StartTimer();
        // No frame runs between the start and this check: StartTimer itself must reset the text
        // and lock the button.
        Assert.Equal(("03:00", false), (text.Text, button.Interactable));
    }

    [Theory]
    [InlineData("9", "#E20000")]
    [InlineData("10", "#F49000")]
    [InlineData("30", "#00AF51")]
    [InlineData("-3", "#7C7C7C")]
    [InlineData("no", "#7C7C7C")]
    public void A_rows_count_is_coloured_by_its_size(string count, string colour)
    {
        var label = new Paragraph("") { Name = "Txt_FeatureName1" };

        // The item gets just the row and must find the label among its children. The setter does
        // the work, so the item itself can be dropped.
        _ = new NameImageItem(new Row { Children = [label] }) { FeatureText1 = count + " games" };

        Assert.Equal($"<b><{colour}>{count}</color></b> <#7C7C7C>games</color> ", label.Text);
    }

    [Theory]
    [InlineData("Hi", false)]
    [InlineData("A text that is far too long for the little room that it has been given here", true)]
    public void A_text_box_grows_with_its_text_up_to_its_greatest_width(string text, bool isFull)
    {
        var label = new Paragraph(text) { Anchor = Anchor.TopLeft, Width = 500 };
        Show(label);
        // The label starts at 500, wider than the limit of 200, so the fitter must shrink it even
        // for the long text.
        label.Owner.Add(new ContentSizeFitterMaxWidth { maxWidth = 200 });
        host.Step(2);

        Assert.Equal(isFull, label.Size.X > 150);
        Assert.InRange(label.Size.X, 5, 200);
    }

    [Fact]
    public void A_value_runs_once_from_end_to_end()
    {
        List<float> values = [];
        var runner = Show().Add(new LerpMove());

        CoroutineUtil.Lerp(runner, 0.5f, values.Add);
        host.Run(1);

        Assert.Equal((0, 1), (values[0], values[^1]));
        // Equality with the sorted list proves that the value does not step back on its way.
        Assert.Equal(values.Order(), values);
        // About thirty calls in half a second means one per frame at some sixty frames a second,
        // with a little room for the end values.
        Assert.InRange(values.Count, 30, 33);
    }

    [Theory]
    [InlineData(0, 90)]
    [InlineData(90, 180)]
    [InlineData(-90, 180)]
    public void A_photo_fits_its_parent_however_it_is_turned(float degrees, float side)
    {
        var photo = new Image(Square);
        Show(
            new Stack
            {
                Width = 200,
                Height = 100,
                Children = [photo],
            }
        );
        photo.Owner.Rotation = degrees;

        // With a margin of 0.1, upright gives 100 x 0.9 = 90 from the parent's height, and a
        // quarter turn either way gives 200 x 0.9 = 180 from its width.
        Assert.Equal(new Vector2(side), photo.SizeToParent(0.1f));
    }

    [Fact]
    public void The_painting_camera_follows_its_rectangle_only_when_that_changes()
    {
        var area = new Stack
        {
            Width = 400,
            Height = 200,
            Anchor = Anchor.TopLeft,
            Offset = new(100, 50),
        };
        List<Insets> fitted = [];
        Show(area);
        area.Owner.Add(new RectToCanvasPosition { fitCamera = fitted.Add });

        host.Step(5);
        area.Width = 500;
        host.Step(5);

        // Ten frames give two calls. The insets are distances to the screen's edges: 100 + 400 +
        // 780 = 1280 across and 50 + 200 + 550 = 800 down; 100 more width takes 100 off the right
        // inset.
        Assert.Equal([new(100, 50, 780, 550), new(100, 50, 680, 550)], fitted);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(5)]
    public void A_move_arrives_and_says_so_once(float distance)
    {
        var mover = Show().Add(new LerpMove());
        var arrivals = 0;

        mover.MoveTo(new(distance, 0), () => arrivals++);
        host.Run(2);

        Assert.Equal(1, arrivals);
        Assert.Equal(distance, mover.Owner.LocalPosition.X, 0.02);
    }

    [Fact]
    public void A_control_swells_under_the_pointer_and_dips_when_pressed()
    {
        var button = new ChildLockToggle { Anchor = Anchor.Center };
        Show(button);
        button.Owner.Add(new MouseOver());
        var place = TestHost.PlaceOf(button.Owner);
        float ScaleAfter(Action input)
        {
            input();
            host.Step();
            return button.Owner.Scale.X;
        }

        Assert.Equal(1.05f, ScaleAfter(() => host.Loop.Input.PointerMove(place)));
        Assert.Equal(0.95f, ScaleAfter(() => host.Loop.Input.PointerDown(place)));
        // The pointer is still over the button, yet release returns it to 1 and not to the hover
        // scale of 1.05.
        Assert.Equal(1, ScaleAfter(() => host.Loop.Input.PointerUp(place)));
        Assert.True(button.IsOn);
    }

    [Fact]
    public void What_only_apples_tablets_need_changes_nothing_here()
    {
        AudioSessionSetter.SetAudioSession();
        Show().Add(new IOSBridgeScript());
        host.Step(2);

        Assert.Empty(host.Logged.Warnings);
    }

    [Fact]
    public void An_unanswered_permission_holds_up_the_next_for_ten_seconds()
    {
        var system = new AskedPermissions("ACCESS_FINE_LOCATION", "READ_PHONE_STATE");
        var asking = Show().Add(new PermissionsController()).AskForAllPermissions();

        host.Run(9.9);
        Assert.Equal(["CAMERA"], system.Asked);
        // Four unanswered requests at ten seconds take about 40, and 9.9 + 31 = 40.9 just covers
        // them.
        host.RunUntil(() => !asking.IsRunning, within: 31);
        Assert.Equal(["CAMERA", "READ_PRIVILEGED_PHONE_STATE", "READ_PROFILE", "READ_CONTACTS"], system.Asked);
    }

    /// <summary>
    /// Elements get their Owner by being loaded here, so tests that use element.Owner must call
    /// this first.
    /// </summary>
    private SceneObject Show(params Element[] elements)
    {
        host.Load(() => new SceneObject("Page").Add(new Canvas { Children = elements }));
        return new SceneObject("Widget");
    }
}
