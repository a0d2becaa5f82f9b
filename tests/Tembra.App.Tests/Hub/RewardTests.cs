/*
 * Follows a child's reward from the choice between two prizes to the dressing room, through
 * restarts, lost connections, a revoked sign-in and a choice never made. Offer sets up a child who
 * lacks a given number of reward styles and opens the reward screen; a test then touches a prize
 * or lets time pass. Won asks the backend what the child owns, so it tells what was saved and not
 * merely what the device shows. Tests about a prize that falls due start from a reward counter of
 * 2 and finish one game instead of calling Offer.
 */
using Tembra.App.Avatars;
using Tembra.App.Avatars.Dressing;
using Tembra.Playtesting;
using Tembra.Server;

namespace Tembra.App.Tests.Hub;

public sealed class RewardTests : HubTest
{
    /// <summary>
    /// Each read makes a new request, so a value needed for a later comparison has to be stored
    /// first.
    /// </summary>
    private List<AvatarStyle> Won =>
        App.Await(() => new ChildService().GetAvatar(DemoSchool.EnglishChildId)).Data![0].getAllRewardStyles();

    [Fact]
    public void The_chosen_style_is_one_not_owned_yet_and_is_saved_unworn_and_shown_in_the_dressing_room()
    {
        var left = Offer(stylesLeft: 2);
        // Taken before the touch, because the prize is recognised below as the one id that was not
        // there earlier.
        var before = Won.ConvertAll(style => style.master_avatar_style_id);

        App.Touch("Right Reward", byKeyboard: true);
        App.Reach(UIState.dressingRoomState);

        var prize = Assert.Single(Won, style => !before.Contains(style.master_avatar_style_id));
        Assert.Contains(prize.master_avatar_style_id, left);
        // An is_selected of 0 means that the style is owned but not worn.
        Assert.Equal((prize.master_avatar_style_id, 0), (DressingRoomStateNew.rewardId, prize.is_selected));
    }

    [Fact]
    public void The_reward_opens_the_dressing_room_once_more_from_the_tree_house_also_after_a_restart()
    {
        App.PlayReturningChild().LoadInto(UIState.treeHouseState);
        Offer();
        App.Touch("Left Reward");
        App.Reach(UIState.dressingRoomState);
        App.Run(1);
        App.LeaveDressingRoom();
        App.Reach(UIState.treeHouseState);

        using var next = App.Restart();
        next.FrameTime = App.FrameTime;
        next.PlayAs();
        // The reward itself opened the first visit. This second one comes through the mirror in a
        // restarted program, so the right to it has to outlive the process.
        next.LoadInto(UIState.treeHouseState).Touch("Mirror");

        next.Reach(UIState.dressingRoomState);
    }

    [Fact]
    public void A_child_who_does_not_choose_is_given_one_and_the_device_goes_back_to_the_class()
    {
        Offer();
        Stay(29);
        App.Run(3);
        Assert.Equal((UIState.rewardScreenState, false), (App.State(), App.Overlay.blackCanvas.Visible));
        // After 29 and 3 more without a choice, one of the two prizes has moved to within half a
        // unit of the origin while the reward screen is still up.
        Assert.Single(new[] { "Left Reward", "Right Reward" }, prize => App.Find(prize).Position.Length() < 0.5f);

        App.Reach(UIState.classSelectionState);

        // Offer without a number leaves the child with no reward style at all, so a single one now
        // is the one given.
        Assert.Single(Won);
    }

    [Fact]
    public void A_prize_that_was_on_offer_when_the_program_was_closed_is_offered_again_once()
    {
        // With the counter at 2, the one game finished below is enough to bring up the reward
        // screen.
        App.Db.Execute($"UPDATE users SET reward_counter = 2");
        App.PlayReturningChild().LoadInto(UIState.treeHouseState).Touch("Door 1");
        AwaitGame();
        App.Run(11);
        // Ends the game directly, so the test need not play it through.
        World.Find<GameController>()!.EndGameAnimFinished();
        App.Reach(UIState.rewardScreenState);

        using var next = App.Restart();
        next.FrameTime = App.FrameTime;
        next.PlayAs();
        // The restarted program has to load straight into the open choice. The load after the
        // prize is taken must reach the tree house instead, which shows that the offer is not
        // repeated.
        next.LoadInto(UIState.rewardScreenState).Touch("Left Reward");
        next.Reach(UIState.dressingRoomState);
        next.LoadInto(UIState.treeHouseState);
    }

    /// <summary>As after a first start during which the catalogue got lost.</summary>
    [Fact]
    public void A_prize_that_is_due_waits_for_the_catalogue_of_clothes()
    {
        App.Db.Execute($"UPDATE users SET reward_counter = 2");
        App.PlayReturningChild().LoadInto(UIState.treeHouseState).Touch("Door 1");
        AwaitGame();
        App.Run(11);
        // The catalogue is taken from memory, from disk and from the network; with any one of the
        // three left, it could still be found and the prize would not have to wait.
        App.Store.masterAvatarCollection = null;
        File.Delete(Constants.appDataPath + "master_avatar.bin");
        App.Network.Cut("master/avatar");
        World.Find<GameController>()!.EndGameAnimFinished();
        // Without the catalogue the finished game leads to the tree house. The prize stays due and
        // appears on the first load after the network is mended.
        App.Reach(UIState.treeHouseState);

        App.Network.Mend();
        App.LoadInto(UIState.rewardScreenState);
        App.Touch("Left Reward");
        App.Reach(UIState.dressingRoomState);
    }

    [Fact]
    public void An_adult_who_passes_the_gate_leaves_the_child_a_reward()
    {
        Offer();
        App.Run(1);

        App.Tap("Gear");
        App.Run(1);
        // The gate is passed by tapping the numbers in the order that the controller holds for
        // this opening.
        foreach (var number in World.Find<GearController>()!.clickOrder)
            App.Tap($"Number {number}");
        App.Reach(UIState.dashboardState);

        Assert.Single(Won);
    }

    [Fact]
    public void With_one_style_left_the_backend_is_told_and_the_child_goes_back_to_their_world()
    {
        // One remaining style leaves nothing to choose between, so the child goes on to the tree
        // house and the backend records a single event.
        Offer(stylesLeft: 1);

        App.Reach(UIState.treeHouseState);

        Assert.Equal(1, App.Db.Number($"SELECT COUNT(*) FROM no_reward_events"));
    }

    [Fact]
    public void A_prize_and_a_look_that_cannot_be_saved_are_there_all_the_same_and_outlast_the_next_prize()
    {
        Offer();
        // Only the saving of avatars is cut off; the other requests still work.
        App.Network.Cut("addavatar");
        for (var prize = 1; prize <= 2; prize++)
        {
            App.Touch("Left Reward");
            App.Reach(UIState.dressingRoomState);
            App.Run(1);
            // The shorts are tried on in the first round only, so the look has to survive the
            // second prize before it can be saved at all.
            if (prize == 1)
                App.TryOn("Tan shorts");
            App.LeaveDressingRoom();
            App.Reach(UIState.noInternetState);

            App.LoadInto(UIState.treeHouseState);
            // The device has to hold 1 style after the first round and 2 after the second,
            // although neither was saved.
            Assert.Equal(prize, App.Store.play_child_avatar!.getSelectedAvatar()!.getAllRewardStyles().Count);
            App.Router.GoToRewardScreenState();
            App.Reach(UIState.rewardScreenState);
        }

        App.Network.Mend();
        App.LoadInto(UIState.treeHouseState);

        // Once the network is back, both prizes and the shorts from the first round, AvatarPant 3,
        // must have reached the backend.
        Assert.Equal((2, 3), (Won.Count, App.SavedLook(DemoSchool.EnglishChildId).AvatarPant));
    }

    [Fact]
    public void The_visit_that_comes_with_a_prize_does_not_cover_the_form_after_a_revoked_sign_in()
    {
        Offer();
        // The tokens go after Offer, which needs a valid sign-in, and before the touch, whose
        // requests are then refused.
        App.Db.Execute($"DELETE FROM tokens");

        App.Touch("Left Reward");
        App.Reach(UIState.loginState);

        Stay(3);
    }

    /// <summary>
    /// Shows the reward choice to a child who owns all but that many rewards, and gives the ids of those.
    /// </summary>
    private int[] Offer(int stylesLeft = int.MaxValue)
    {
        App.PlayReturningChild();
        var rewards = AvatarRecords
            .Categories.SelectMany(App.Catalogue().Styles)
            .Where(style => style.is_default_visible == 0)
            .ToList();
        // The child gets every reward style after the first stylesLeft. Of 10 rewards with
        // stylesLeft 2, 8 are owned and the ids of the first 2 are returned. With the default,
        // Skip leaves nothing to own and Take returns all ids.
        App.GiveAvatar([.. rewards.Skip(stylesLeft).Select(style => style.name)]);
        App.Router.GoToRewardScreenState();
        return [.. rewards.Take(stylesLeft).Select(style => style.id)];
    }
}
