/*
 * Takes the welcome game from a child's first arrival to the saved avatar, and also tries its star
 * and door rounds alone. Tests about saving use a whole TestApp: Arrive creates an avatar, waits
 * for the scene and wraps the running game in a playtester. The others start the scene directly
 * with their own playtester. What was saved is read through SavedLook, and IsDue asks the service
 * whether the game should still be shown.
 */
using Tembra.App.Avatars;
using Tembra.Games.Named.Welcome;
using Tembra.Playtesting;
using Tembra.Playtesting.Players;
using Tembra.Server;
using static Tembra.Games.Named.Welcome.Welcome_To_Tembra_ChallengerController;

namespace Tembra.Games.Tests.Named;

public sealed class WelcomeGameTests
{
    private const string Scene = "Welcome_Game_001";
    private const int ExplorerHat = 8;
    private const int PirateHat = 17;

    /// <summary>
    /// The two children differ in language, scene and choice: option 0 must give hat 8 and option 1
    /// hat 17, so a game that ignored the choice would fail one case.
    /// </summary>
    [Theory]
    [InlineData(DemoSchool.EnglishChildId, Scene, 0, ExplorerHat)]
    [InlineData(DemoSchool.SpanishChildId, "ESP_" + Scene, 1, PirateHat)]
    public void A_new_child_plays_it_once_and_keeps_the_chosen_hat(int childId, string scene, int option, int hat)
    {
        using var app = new TestApp();
        var tester = Arrive(app, childId, scene);
        // Read before the hat is chosen, because the last assert expects this very outfit with
        // nothing but the hat exchanged.
        var before = app.SavedLook(childId).ToOutfit();

        tester.PlayToTurn(HatRound);
        app.Tap(tester.Game.OptionObject(option));
        tester.PlayToTurn(DoorRound);
        // The number is padded to two digits, so hat 8 is looked for as "HairHelmet_08".
        Assert.Equal(
            $"HairHelmet_{hat:00}",
            tester.Game.Rules.avatarSide!.Require<AvatarCustomization>().avatarHairStyleMain.Label
        );
        Assert.Single(World.Find<WelcomeToTembraZuvoController>()!.ZuvoHat, worn => worn.Active);
        Assert.Equal(hat, app.SavedLook(childId).AvatarHairstyle);
        // The hat is saved as soon as it is chosen, but the game stays due until it has been
        // played to its end.
        Assert.True(IsDue(app));

        Assert.Empty(tester.PlayToEnd().Faults());
        app.Reach(scene == Scene ? UIState.zoneSelectionState : UIState.espZoneSelectionState);
        Assert.False(IsDue(app));
        // IsDue asks the service, so the store's own flag is checked separately.
        Assert.False(app.Store.loadWelcomeGame);
        Assert.Equal(before.WithHat(hat), app.SavedLook(childId).ToOutfit());
    }

    [Fact]
    public void A_hat_that_cannot_be_saved_waits_in_the_queue()
    {
        using var app = new TestApp();
        var tester = Arrive(app, DemoSchool.EnglishChildId, Scene);
        // Saving the avatar now fails with a server error, which leads to the no-internet state at
        // the end. Only after Mend can the flushed queue deliver the hat.
        app.Network.Answer("child/addavatar", 500, "{}");

        tester.PlayUntil(() => tester.IsEnding);
        app.Reach(UIState.noInternetState);
        app.Network.Mend();
        app.Store.FlushUploadQueues();
        app.Run(1);

        Assert.Equal(PirateHat, app.SavedLook(DemoSchool.EnglishChildId).AvatarHairstyle);
    }

    [Fact]
    public void A_child_who_only_taps_the_sky_is_helped_through_and_gets_the_first_hat()
    {
        using var app = new TestApp();
        var game = Arrive(app, DemoSchool.EnglishChildId, Scene).Game;
        // Kept before the loop, which runs until the game object is gone.
        var record = game.gameProgressData;

        // The count is only a limit: 200 taps of 4 seconds each allow 800 seconds, and the loop
        // normally ends earlier, when the game has closed.
        for (var taps = 0; taps < 200 && game.IsAlive(); taps++)
        {
            app.TapAt(new Vector2(640, 30));
            app.Run(4);
        }

        Assert.Equal("0%", record.percentage);
        Assert.Equal(["Skip", "Skip", "Skip", "Skip"], record.oppProgress.Select(round => round.ChallengeStatus));
        // Nothing was chosen, so option 0's hat is given, not the pirate hat that the playtester
        // picks in the test above.
        Assert.Equal(ExplorerHat, app.SavedLook(DemoSchool.EnglishChildId).AvatarHairstyle);
    }

    [Fact]
    public void A_star_counts_once_however_often_it_is_tapped()
    {
        using var tester = new Playtester(Scene);
        var star = tester.PlayToTurn(StarRound).Right.Thing;

        for (var taps = 0; taps < 20; taps++)
        {
            // The star's position is converted anew for each tap, so the taps follow it if it
            // moves during these 4 seconds.
            tester.Host.TapAt(Camera.WorldToStage(star.Position));
            tester.Host.Run(0.2);
        }

        Assert.Equal(1, tester.Game.correctAnsGivenForCurrentChallenge);
        Assert.True(StaticGameValues.CanClickGameOptions);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Stars_that_are_tapped_in_a_hurry_all_come(bool duringReminder)
    {
        using var tester = new Playtester(Scene);
        tester.PlayToTurn(StarRound);
        // The timeline is paused while the game waits, so its running again marks the start of the
        // reminder.
        if (duringReminder)
            tester.Host.RunUntil(() => !tester.Game.timeLineControllerInstance.isTimelinePaused, within: 30);
        var stars = tester.Game.Options.Where(option => option.IsCorrect).Select(option => option.interactionObject);

        // The list is fixed before the first tap, since the query reads the options while the taps
        // may change them.
        foreach (var star in stars.ToList())
        {
            tester.Host.TapAt(Camera.WorldToStage(star.Position));
            tester.Host.Run(0.4);
        }

        Assert.True(tester.Game.challengeCompleted);
        Assert.Empty(tester.PlayToEnd().Faults());
    }

    [Fact]
    public void The_door_waits_for_its_key_which_floats_back_from_anywhere_else()
    {
        using var tester = new Playtester(Scene);
        var key = tester.PlayToTurn(DoorRound).Right.Thing;
        var home = key.Position;

        // Tapping option 0 without bringing the key must not complete the round.
        tester.Host.Tap(tester.Game.OptionObject(0));
        // The key is let go about 2.8 units from home, so it must still be more than 1 unit away
        // right after the drag and within 0.2 a second later.
        tester.Host.Drag([Camera.WorldToStage(home), Camera.WorldToStage(home + new Vector2(-2, 2))]);
        Assert.True(Vector2.Distance(home, key.Position) > 1);
        tester.Host.Run(1);

        Assert.True(Vector2.Distance(home, key.Position) < 0.2f);
        Assert.True(key.Require<DoorKey>().CanBeDragged);
        Assert.False(tester.Game.challengeCompleted);
    }

    /// <summary>Leads a new child through avatar creation and the tree house into the game.</summary>
    private static Playtester Arrive(TestApp app, int childId, string scene)
    {
        app.FrameTime = 1 / 30.0;
        app.PlayAs(childId);
        app.Router.GoToChildLoadingState();
        app.CreateAvatar(hair: 3, color: 4, skin: 8);
        app.RunUntil(() => SceneLoader.Active.Name == scene, within: 120);
        app.Step();
        return new Playtester(app, Playtester.Find(scene));
    }

    private static bool IsDue(TestApp app) =>
        app.Await(() =>
            new ChildService().WelcomeGameStatus(
                new() { child_user_id = app.Store.play_child_id_login, game_language = 1 }
            )
        ).Data!.showWelcomeGame;
}
