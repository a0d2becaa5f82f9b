/*
 * Walks through the grown-ups' pages and checks what they share: controls large enough for a
 * finger, headings at one height, and the primary look on the harmless answer. GoThrough taps its
 * way along and calls LookAt after each tap, which adds its findings to two sets. The test judges
 * those sets at the end, so one run reports every undersized control it met.
 */
using Tembra.Art.Theme;
using Tembra.Engine.UI;
using Tembra.Playtesting;

namespace Tembra.App.Tests.Teachers;

/// <summary>What all of the grown-ups' pages have in common.</summary>
public sealed class PageTests : TeacherTest
{
    /// <summary>
    /// In millimetres, for the shorter side of a control. At 0.207 to the stage pixel, 43 pixels
    /// give 8.9 and fail, while 44 give 9.1 and pass.
    /// </summary>
    private const float LeastTouch = 9;

    /// <summary>A pixel of the stage, on a screen of 13.3 inches with 1366 x 768 pixels.</summary>
    private const float Millimetres = 0.207f;

    private readonly HashSet<string> tooSmall = [];
    private readonly HashSet<float> headings = [];

    [Fact]
    public void Fingers_hit_every_control_and_all_headings_stand_at_one_height()
    {
        App.OpenSignIn();
        LookAt("Log In");
        App.AddBigSchool().OpenDashboard();
        GoThrough(
            "Device Info and Updates",
            "Manage Cache",
            "Back",
            "Device Information",
            "Back",
            "Device Logs",
            "Back"
        );
        GoThrough("Back", "Explore Tembra", "Back", "Get Help", "Back", "Manage Children");
        GoThrough("Learning Track", "Continue", "End date", "2026-03-27", "Return to Teacher Area");
        App.Answer("Exit");
        GoThrough("Edit Profile", "Change Password", "Cancel", "Back", "Add Class", "Back", "Edit Class", "1", "Back");
        GoThrough("Edit Child", Mia, "Captions", "Back", "Change Photo", "Take Photo", "Retake", "Photo back", "Back");
        GoThrough("Add Child", "Add Child", "Date of birth");
        App.Router.GoToClassSelection();
        GoThrough("Gear");

        // A single height also means that at least one heading was found, so the check can't pass
        // on an empty set.
        Assert.Empty(tooSmall);
        Assert.Single(headings);
    }

    [Fact]
    public void Green_is_the_answer_that_loses_nothing()
    {
        App.OpenTeacherArea().TapThrough("Edit Child", Mia);
        App.Fill("First name", "Mina");
        App.TapThrough("Back");
        Assert.Equal("Go Back", Green());

        App.Answer("Exit");
        App.Router.GoToDeviceInformationState(DeviceInfoCurrentState.parentTeacher);
        App.TapThrough("Manage Cache", "Clear Cache");
        Assert.Equal("Cancel", Green());

        // Single throws unless exactly one button has the primary look, so two green answers fail
        // as surely as none.
        string? Green() =>
            App.Overlay.popUpWindow.Buttons.Children.OfType<Button>().Single(one => one.Look == Looks.Primary).Name;
    }

    private void GoThrough(params object[] names)
    {
        foreach (var name in names)
        {
            App.TapThrough(name);
            LookAt($"{name}");
        }
    }

    private void LookAt(string page)
    {
        foreach (var control in World.FindAll<Control>().Where(control => control is { CanInteract: true }))
            if (Math.Min(control.Size.X, control.Size.Y) * Millimetres < LeastTouch)
                tooSmall.Add($"{control.Name} {control.Size}, after {page}");
        // Rounding to two decimals keeps tiny differences in layout arithmetic from counting as
        // separate heights.
        headings.UnionWith(World.FindAll<PageHeader>().Select(header => MathF.Round(header.Title.Bounds.Max.Y, 2)));
    }
}
