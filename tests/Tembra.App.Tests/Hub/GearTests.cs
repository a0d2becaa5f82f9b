/*
 * Exercises the settings gear and the keyboard while a child is in the hub. The tests visit a
 * zone, open the gear's number panel by tap or key, and check that neither double clicks, slow
 * frames, hidden buttons nor the waiting overlay leave it in a wrong state. Entering the numbers
 * in the gear's own click order leads to the dashboard.
 */
using Tembra.App.Hub.Staging;
using Tembra.Engine.UI;
using Tembra.Playtesting;

namespace Tembra.App.Tests.Hub;

/// <summary>The gear and the keyboard in the child's hub, as screens come and go.</summary>
public sealed class GearTests : HubTest
{
    /// <summary>
    /// Inactive objects are included, because the gear is also inspected on screens that hide it.
    /// </summary>
    private static GearController Gear => World.Find<GearController>(includeInactive: true)!;

    [Theory]
    [InlineData(Zone.TreeHouse)]
    [InlineData(Zone.Farm)]
    public void The_gear_leads_an_adult_out_to_the_dashboard_and_stays_behind(Zone zone)
    {
        Visit(zone);
        App.Tap("Gear");
        App.Run(1);
        foreach (var number in Gear.clickOrder)
            App.Tap($"Number {number}");

        App.Reach(UIState.dashboardState);
        Assert.False(App.Router.settingsButton.Active);
    }

    [Fact]
    public void No_door_opens_while_a_grown_up_sets_the_sound()
    {
        Visit(Zone.TreeHouse);
        App.Run(3);

        App.Tap("Gear");
        for (var change = 0; change < 3; change++)
        {
            // Stay fails if the screen changes, so 75 seconds spent at the open panel must not
            // start a game, as silence in the hub otherwise can.
            Stay(25);
            App.Tap("Minus Button");
        }

        Assert.True(Gear.activeNumericPanel);
    }

    /// <summary>
    /// The second tap of a double click must not close the panel that the first one opened. A
    /// single tap a second later does close it.
    /// </summary>
    [Fact]
    public void A_double_click_leaves_the_gear_open()
    {
        Visit(Zone.TreeHouse);
        var gear = TestApp.PlaceOf(App.Find("Gear"));

        App.TapAt(gear);
        App.TapAt(gear);
        App.Run(1);
        Assert.True(Gear.activeNumericPanel);

        App.TapAt(gear);
        App.Run(1);
        Assert.False(Gear.activeNumericPanel);
    }

    [Fact]
    public void A_double_click_on_a_number_counts_once()
    {
        Visit(Zone.TreeHouse);
        App.Tap("Gear");
        App.Run(1);
        foreach (var number in Gear.clickOrder)
        {
            var place = TestApp.PlaceOf(App.Find($"Number {number}"));
            App.TapAt(place);
            // The last number may already have led to the dashboard, where a second tap would land
            // on another screen.
            if (App.State() != UIState.dashboardState)
                App.TapAt(place);
        }

        App.Reach(UIState.dashboardState);
    }

    [Fact]
    public void A_stutter_does_not_leave_the_gears_panel_out_of_sight()
    {
        Visit(Zone.TreeHouse);
        // At 0.7 seconds a frame, an animation gets very few steps, and the panel must still come
        // to rest at exactly 0.
        App.FrameTime = 0.7;

        App.Tap("Gear");
        App.Run(3);

        Assert.Equal(0, Gear.numericPanel.Require<Element>().Offset.Y);
    }

    [Fact]
    public void Where_the_gear_is_hidden_its_key_opens_nothing_that_would_come_up_later()
    {
        Visit(Zone.Farm);
        App.Touch("Child Photo");
        App.Reach(UIState.zoneSelectionState);
        App.Run(3);

        // The key is pressed while the gear is hidden. The panel must not turn up later, when the
        // beach shows the gear again.
        App.Press(Key.LeftControl);
        App.Press(Key.LeftControl);
        App.Touch("Beach Zone", byKeyboard: true);
        App.Reach(UIState.sovisBeachState);

        Assert.True(App.Router.settingsButton.Active);
        Assert.False(Gear.numericPanel.Active);
    }

    [Fact]
    public void Please_wait_keeps_the_keys_from_the_world_behind_it()
    {
        Visit(Zone.Farm);
        App.Run(3);
        App.Overlay.ShowWaiting();
        App.Press(Key.Left);
        Assert.Null(World.Find<HubKeyboardAccessibility>()!.tempHighlightedObject);

        // The same key must highlight something once the overlay has gone, which shows that the
        // overlay was what held it back.
        App.Overlay.HideText();
        App.Press(Key.Left);
        Assert.NotNull(World.Find<HubKeyboardAccessibility>()!.tempHighlightedObject);
    }
}
