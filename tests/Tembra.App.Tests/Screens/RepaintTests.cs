/*
 * Walks through sign-in, licence, teacher area, scrolling and play while a RepaintCheck attached
 * to the application compares partly and wholly drawn frames.
 */
using Tembra.Playtesting;
using Tembra.Testing;

namespace Tembra.App.Tests.Screens;

public sealed class RepaintTests : ScreenTest
{
    private const int FramesPerDrawing = 3;

    [Fact]
    public void Screens_drawn_in_parts_have_the_same_pixels_as_those_drawn_whole()
    {
        using var check = new RepaintCheck(App, FramesPerDrawing);
        App.Start().Run(2);
        App.TypeSignIn();
        App.AcceptEula();
        App.Run(2);
        App.AddBigSchool().OpenTeacherArea();
        App.Run(1);
        App.Loop.Input.PointerMove(Screen.Size / 2);
        for (var notch = 0; notch < 4; notch++)
        {
            App.Loop.Input.Wheel(new(0, -1));
            App.Step(4);
        }
        App.Press(Key.Tab);
        App.Press(Key.Escape);
        App.Run(1);
        App.PlayReturningChild().LoadInto(UIState.treeHouseState);
        App.Run(5);
        // The test compares no pixels itself, so a check that hardly ran would pass unnoticed
        // without this lower bound.
        Assert.InRange(check.Comparisons, 50, int.MaxValue);
    }
}
