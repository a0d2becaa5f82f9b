/*
 * Checks what drawing games do around the drawing itself: the helper's guide, reminders, the hint,
 * the green button, skipping and the score. A Playtester brings the game to a turn, Scribble puts
 * a stroke on the canvas where one is needed, and the host then lets time pass or presses
 * something. SectionsWithin watches the timeline meanwhile and returns the names of the sections
 * that were played. A stroke counts as an answer only once it is confirmed, so several tests check
 * the state between drawing and confirming.
 */
using Tembra.Games.Drawing.Painting.Studio;
using Tembra.Headless;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Drawing;

public sealed class OpportunityTests
{
    [Theory]
    [InlineData("Game_637", "ladybug")]
    [InlineData("Game_638", "Diano")]
    [InlineData("Game_639", "bee")]
    [InlineData("Game_640", "dog")]
    [InlineData("Game_641", "light-bulb")]
    [InlineData("Game_675", "hen")]
    [InlineData("Game_676", "penguin")]
    [InlineData("Game_677", "rocket")]
    public void The_helper_shows_each_rounds_own_guide_and_its_tap_is_no_drawing(string scene, string helper)
    {
        using var tester = new Playtester(scene);
        var game = (DrawingChallengeController)tester.Game;
        // Inactive things are searched too, since the helper need not be on show before the first
        // turn. Single fails if the name fits no collider or more than one.
        var thing = World
            .FindAll<Collider>(includeInactive: true)
            .Single(area => area.Owner.Name.Contains(helper))
            .Owner;

        foreach (var round in (int[])[1, 2, 3])
        {
            tester.PlayToTurn(round);
            Assert.Empty(GuidesShown());
            tester.Host.Tap(thing);
            // Gives the guide time to fade in, since GuidesShown ignores a picture that is not yet
            // almost opaque.
            tester.Host.Run(1);

            var figure = (Games.Lessons.Drawing.Figure)Playtester.Find(scene).Rounds[round - 1].Right[0].Value;
            // The space after the name keeps a figure from passing for another whose name merely
            // begins the same way. Single makes sure that no guide of an earlier round is still
            // visible.
            Assert.StartsWith($"guide {figure.Name} ", Assert.Single(GuidesShown()));
            Assert.False(game.screenCameraController.isDrawnOnCanvas);
        }
        Assert.Empty(tester.PlayToEnd().Faults());

        // A picture's own alpha is multiplied by the opacity it gets from its surroundings: 1
        // times 0.5 is below 0.9 and does not count as shown.
        static IEnumerable<string> GuidesShown() =>
            World
                .FindAll<SpriteRenderer>()
                .Where(picture =>
                    picture.Alpha * picture.Owner.WorldOpacity > 0.9f
                    && picture.Sprite?.Name.StartsWith("guide ") == true
                )
                .Select(picture => picture.Sprite!.Name);
    }

    [Theory]
    [InlineData("Game_606")]
    [InlineData("Game_637")]
    [InlineData("Game_638")]
    [InlineData("Game_639")]
    [InlineData("Game_640")]
    [InlineData("Game_641")]
    [InlineData("Game_487")]
    [InlineData("Game_488")]
    [InlineData("Game_491")]
    [InlineData("Game_23924")]
    public void An_idle_child_is_reminded_of_what_is_missing_and_never_moved_on(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);

        // A set is compared, so the reminder may come several times in this span, but no other
        // section may play to its end.
        Assert.Equal(["round 1 reminder to draw"], SectionsWithin(tester, 35));
        Scribble(tester);
        // The stroke has to be taken in before the wait begins. Only then is the button, and no
        // longer the drawing, what is missing.
        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
        tester.Host.Run(1);
        Assert.Equal(["round 1 reminder of the green button"], SectionsWithin(tester, 35));
        Assert.Empty(tester.PlayToEnd().Faults());
    }

    [Theory]
    [InlineData("Game_637")]
    [InlineData("Game_638")]
    [InlineData("Game_640")]
    [InlineData("Game_641")]
    public void The_host_tells_the_task_again_also_to_a_child_who_has_begun(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        Scribble(tester);
        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);

        tester.Game.PlayHostPrompt();

        // The prompt runs on into the words about the button, which is lit.
        Assert.Contains("round 1 press green", SectionsWithin(tester, 10));
    }

    [Fact]
    public void The_hint_button_glows_while_it_is_held_although_the_press_closes_it()
    {
        using var tester = new Playtester("Game_641");
        var game = (Games.Drawing.Game641.Game_641_Override_ChallengeController)tester.Game;
        tester.PlayToTurn(1);

        tester.Host.Tap(game.hintGameObject);
        // Checked before any more time passes, as the glow has to answer the press at once. Half a
        // second later it must be gone.
        Assert.True(game.hintGameObjectHighlight.Active);
        tester.Host.Run(0.5);
        Assert.False(game.hintGameObjectHighlight.Active);
    }

    [Fact]
    public void A_drawing_that_is_confirmed_twice_counts_once()
    {
        using var tester = new Playtester("Game_639");
        tester.PlayToTurn(1);
        Scribble(tester);

        // Calls the check directly, twice in a row with no time between, as two quick presses
        // might. The percentage at the end shows whether the second one was counted.
        tester.Game.CheckForCorrectAnswer(0);
        tester.Game.CheckForCorrectAnswer(0);

        Assert.Equal("100%", tester.PlayToEnd().Record.percentage);
    }

    [Fact]
    public void A_skip_without_a_drawing_goes_on_and_four_drawings_of_five_pass()
    {
        using var tester = new Playtester("Game_677");
        tester.PlayToTurn(2);

        tester.Game.SkipAfter3WrongAns();

        var record = tester.PlayToEnd().Record;
        // Round 2 of five has no drawing, so 4 of 5 gives 80%, which is enough to pass.
        Assert.Equal(("80%", "Passed"), (record.percentage, record.gameStatus));
    }

    [Fact]
    public void Game_299_confirms_a_drawing_by_itself_and_times_out_without_one()
    {
        using var tester = new Playtester("Game_299");
        var game = (DrawingChallengeController)tester.Game;
        // Switches the inactivity controller off, so that it cannot step in during the long waits
        // below.
        World.Find<GameInactivityController>()!.ActivateInactivity(false);
        tester.PlayToTurn(1);

        Scribble(tester);
        tester.Host.Run(4.5);
        Assert.False(game.greenbutton.Interactable);
        tester.Host.Run(40);
        // After 44.5 in all the button can be pressed, but the drawing is not yet confirmed. The
        // next wait covers that confirmation and two rounds that run out without a drawing.
        Assert.Equal((true, false), (game.greenbutton.Interactable, game.challengeCompleted));
        tester.Host.RunUntil(() => game.ChallengeId == 4, within: 80);

        var result = tester.PlayToEnd();
        Assert.Equal(["1", "", "", "1", "1"], result.Answers);
        // Rounds 2 and 3 stay empty and PlayToEnd solves the last two, so 3 of 5 gives 60%, which
        // fails.
        Assert.Equal(("60%", "Failed"), (result.Record.percentage, result.Record.gameStatus));
    }

    [Theory]
    [InlineData("Game_639", true)]
    [InlineData("Game_675", false)]
    public void Only_a_square_hit_area_takes_a_press_beside_the_round_button(string scene, bool confirms)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        Scribble(tester);
        var button = ((DrawingChallengeController)tester.Game).greenbutton.Picture.Bounds;

        // Aims just inside the corner of the button's bounding box. That point lies outside the
        // circle that fills the box, so only a square hit area takes the press.
        tester.Host.TapAt(Screen.ToPixels(button.Grown(-0.05f).Max));

        Assert.Equal(confirms, tester.Game.challengeCompleted);
    }

    private static void Scribble(Playtester tester)
    {
        // The stroke starts at the middle of the canvas, so that it begins on the page in each of
        // the scenes.
        var middle = TestHost.PlaceOf(((DrawingChallengeController)tester.Game).screenCameraController.Owner);
        tester.Host.Stroke(middle, middle + new Vector2(100, 50));
    }

    /// <summary>The sections that play to their end while the child does nothing.</summary>
    private static HashSet<string> SectionsWithin(Playtester tester, double seconds)
    {
        var timeline = tester.Game.timeLineControllerInstance.playableDirector;
        var (seen, last) = (new HashSet<string>(), timeline.LastSignal);
        // The assignment to last stands inside the condition, so a new signal is taken only once
        // the timeline has paused. Until then it is looked at again on each step, and a later
        // signal can replace it. The name is cut at its first colon, and repeats of a section fall
        // together in the set.
        for (var end = Clock.RealTime + seconds; Clock.RealTime < end; tester.Host.Step())
            if (timeline.LastSignal != last && tester.Game.timeLineControllerInstance.isTimelinePaused)
                seen.Add((last = timeline.LastSignal)!.Name.Split(':')[0]);
        return seen;
    }
}
