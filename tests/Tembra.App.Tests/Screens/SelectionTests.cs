/*
 * Tests the way from the title through school, class and child selection to play, with its key
 * focus, pages and child lock. Most tests alter the signed-in teacher or the lock in App.Store,
 * enter the screen concerned and read the outcome from Tiles, the router's state or the focus.
 * Tiles are named after ids, which is why taps are given numbers as text. The arrow rules of the
 * grid are also tested directly, through TileGrid.Neighbour.
 */
using Tembra.App.Screens.Selection;
using Tembra.Engine.UI;
using Tembra.Playtesting;
using Tembra.Server;

namespace Tembra.App.Tests.Screens;

public sealed class SelectionTests : ScreenTest
{
    private const int Mia = DemoSchool.EnglishChildId;

    /// <summary>
    /// Reads the grid afresh at each use, so it follows a change of screen. It fails if no grid is
    /// shown or a tile's name is not a number.
    /// </summary>
    private static List<int> Tiles => [.. World.Find<TileGrid>()!.Children.Select(tile => int.Parse(tile.Name!))];

    [Fact]
    public void A_child_plays_only_after_finding_the_same_photo_twice()
    {
        var room = App.OpenTitle().Store.user!.classrooms[0];
        // A child without a picture cannot be found by photo and gets no tile, so "everyone"
        // leaves out the last one.
        room.childs[^1].picture_path = "";
        App.Tap("Touch to Play");
        App.Tap($"{room.classroom_id}");
        var everyone = room.childs[..^1].ConvertAll(child => child.id);
        Assert.Equal(everyone, Tiles);

        HashSet<int> places = [];
        // The first tap asks for the same photo among four, and a wrong second tap returns to the
        // full class with no child chosen. If the places were drawn evenly, eight rounds would
        // agree by chance once in 4^7 = 16384 runs.
        for (var time = 0; time < 8; time++)
        {
            App.Tap($"{Mia}");
            Assert.Equal(4, Tiles.Distinct().Count());
            places.Add(Tiles.IndexOf(Mia));
            App.Tap($"{Tiles.First(id => id != Mia)}");
            Assert.Equal(everyone, Tiles);
            Assert.Equal(0, App.Store.play_child_id_login);
        }
        Assert.True(places.Count > 1, "The same place is always right.");

        App.Tap($"{Mia}");
        App.Tap($"{Mia}");
        Assert.Equal(Mia, App.Store.play_child_id_login);
        // The list of visited states is searched because the loading state may already have been
        // left.
        Assert.Contains("childLoadingState", App.Store.SCREEN_FLOW_LIST);
    }

    [Fact]
    public void Screens_with_nothing_to_choose_are_passed_and_the_back_key_retraces_the_others()
    {
        var teacher = App.OpenTitle().Store.user!;
        // Moving the second class to a school of its own makes the school screen a real choice.
        teacher.schools.Add(new School { school_id = 90 });
        teacher.classrooms[1].class_school_id = 90;
        App.Tap("Touch to Play");
        App.Tap("90");
        App.Tap($"{DemoSchool.SecondClassId}");
        App.Tap("Privacy Policy");
        App.PassGrownUpGate();
        // The query is lazy: the four presses happen in ToList below, and running through it again
        // would press four more times. The first press only leaves the privacy policy, and the
        // fourth finds nothing before the school screen and stays there.
        var retraced = Enumerable
            .Range(0, 4)
            .Select(_ =>
            {
                App.Press(Key.Backspace);
                return App.State();
            });
        Assert.Equal(
            [
                UIState.childLoginState,
                UIState.classSelectionState,
                UIState.selectSchoolState,
                UIState.selectSchoolState,
            ],
            retraced.ToList()
        );

        // School 90 is still listed but has lost its class, so it no longer counts as a choice.
        // The class screen becomes the first one and has no back button.
        teacher.classrooms[1].class_school_id = teacher.classrooms[0].class_school_id;
        App.Router.GoToSchoolSelectState();
        Assert.Equal((UIState.classSelectionState, false), (App.State(), App.Router.backButton.Visible));

        // With one class left, that class is chosen by itself and the child screen comes first.
        teacher.classrooms.RemoveAt(1);
        App.Router.GoToSchoolSelectState();
        Assert.Equal(
            (UIState.childLoginState, DemoSchool.FirstClassId, false),
            (App.State(), App.Store.play_classroom_id, App.Router.backButton.Visible)
        );
    }

    /// <summary>
    /// 28 children still fit on one page and 40 need two, so a page holds at least 28 tiles and
    /// fewer than 40.
    /// </summary>
    [Theory]
    [InlineData(1, 1)]
    [InlineData(25, 1)]
    [InlineData(28, 1)]
    [InlineData(40, 2)]
    [InlineData(56, 2)]
    public void Every_child_of_a_class_is_in_view_and_a_very_large_class_has_pages(int count, int pages)
    {
        App.OpenTitle().Store.user!.classrooms[0].childs =
        [
            .. Enumerable
                .Range(1, count)
                .Select(id => new Child
                {
                    id = id,
                    first_name = "Anneliese-Katharina",
                    picture_path = "photo",
                }),
        ];
        App.Tap("Touch to Play");
        App.Tap($"{DemoSchool.FirstClassId}");

        List<Element> seen = [];
        for (var page = 0; page < pages; page++)
        {
            if (page > 0)
                App.Tap("Next page");
            seen.AddRange(World.Find<TileGrid>()!.Children.Where(tile => tile.Visible));
        }
        // Equality in order shows that no tile is missing, repeated on a second page or out of
        // place.
        Assert.Equal(Tiles, seen.Select(tile => int.Parse(tile.Name!)));
        // On the last page the button must not lead round to the first, so the last tile stays
        // visible.
        if (pages > 1)
            App.Tap("Next page");
        Assert.True(seen[^1].Visible);
        Assert.All(
            seen,
            tile =>
            {
                var corner = tile.CornerIn(tile.Root!);
                Assert.InRange(corner.X, 0, Screen.Width - tile.Size.X);
                Assert.InRange(corner.Y, 0, Screen.Height - FooterState.Thickness - tile.Size.Y);
            }
        );

        // The first Left only settles on the first tile shown, and the second moves one back,
        // turning the page if need be. The sum wraps at the start: with 25 children and firstShown
        // 0 it gives (0 + 24) % 25 = 24, the last tile.
        var firstShown = seen.FindIndex(tile => tile.Visible);
        var before = seen[(firstShown + count - 1) % count];
        App.Press(Key.Left);
        App.Press(Key.Left);
        Assert.Equal((before, true), (Focus.Selected, before.Visible));
    }

    [Fact]
    public void The_child_lock_offers_one_child_until_the_screen_is_left_alone()
    {
        App.PlayAs(Mia);
        App.Store.IsChildLock = true;
        App.Router.GoToChildLogin();
        Assert.Equal([Mia], Tiles);
        Assert.False(App.Router.backButton.Visible);

        App.FrameTime = 1;
        App.Run(100);
        // A key press starts the idle time afresh: 200 pass in all, but never more than 100 in a
        // row, and the screen stays.
        App.Press(Key.Right);
        App.Run(100);
        Assert.Equal(UIState.childLoginState, App.State());
        ReachTitle();
        Assert.False(App.Store.IsChildLock);
    }

    [Fact]
    public void A_child_lock_whose_child_was_forgotten_offers_everybody()
    {
        App.PlayAs(Mia);
        (App.Store.IsChildLock, App.Store.play_child_id_login) = (true, 0);
        // A login id of 0 means that no child is known. A lock to nobody would leave an empty
        // grid, so it is disregarded and the way back stays open.
        App.Router.GoToChildLogin();

        Assert.Equal(App.Store.user!.classrooms[0].childs.Select(child => child.id), Tiles);
        Assert.True(App.Router.backButton.Visible);
    }

    [Fact]
    public void A_device_that_was_readied_for_a_child_who_does_not_come_is_free_for_others_again()
    {
        App.PlayAs(Mia);
        App.Router.GoToTimeToPlayState(Mia);
        App.FrameTime = 0.5;
        // After 115 the device still waits for the child; only later does it give up and return to
        // the classes.
        App.Run(115);
        Assert.Equal(UIState.timeToPlayState, App.State());
        App.Reach(UIState.classSelectionState);
    }

    [Fact]
    public void The_keys_begin_on_the_first_tile_stay_in_the_open_gear_and_reach_the_footer()
    {
        App.OpenTitle().Press(Key.LeftControl);
        Assert.Equal("Touch to Play", FocusAfter(Key.LeftControl));
        App.Run(1);
        App.Press(Key.Enter);
        App.Tap($"{DemoSchool.FirstClassId}");
        var (first, second) = ($"{Tiles[0]}", $"{Tiles[1]}");

        Assert.Equal(first, Focus.Selected?.Name);
        // The first arrow stays on the tile that is already selected, and only the second moves
        // on.
        Assert.Equal(first, FocusAfter(Key.Right));
        Assert.Equal(second, FocusAfter(Key.Right));
        foreach (var key in new[] { Key.RightControl, Key.Tab, Key.Down })
        {
            Assert.StartsWith("Number", FocusAfter(key));
            App.Run(1);
        }

        // Closing the gear puts the focus on the first tile, although it was on the second before.
        // Tab then leaves the grid as a whole instead of going through its tiles.
        Assert.Equal(first, FocusAfter(Key.RightControl));
        Assert.Equal(["Back", "EULA"], Enumerable.Range(0, 2).Select(_ => FocusAfter(Key.Tab)).ToList());

        string? FocusAfter(params Key[] keys)
        {
            App.Press(keys);
            return Focus.Selected?.Name;
        }
    }

    /// <summary>
    /// Seven tiles in three columns make the rows 0 1 2, 3 4 5 and 6. Up from 1 wraps to 4, because
    /// the last row has nothing in that column, while Up from 0 finds 6. Two tiles make a single
    /// row, so Up stays where it is.
    /// </summary>
    [Theory]
    [InlineData(7, 1, Key.Up, 4)]
    [InlineData(7, 0, Key.Up, 6)]
    [InlineData(7, 5, Key.Down, 2)]
    [InlineData(7, 3, Key.Down, 6)]
    [InlineData(7, 6, Key.Right, 0)]
    [InlineData(7, 0, Key.Left, 6)]
    [InlineData(2, 1, Key.Up, 1)]
    public void Arrows_wrap_round_a_grid_of_three_columns(int count, int from, Key arrow, int to) =>
        Assert.Equal(to, TileGrid.Neighbour(from, arrow, count, columns: 3));
}
