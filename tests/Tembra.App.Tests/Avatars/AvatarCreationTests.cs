/*
 * Takes a child through making an avatar in the whole app, from the first cloud to the state that
 * follows, with taps, keys, silence or a failing backend. Begin signs a child in and opens the
 * creation state; the tests then choose hair, hair colour and skin, and AwaitState runs the app
 * until the next state turns up in the screen flow. What was saved is read back as a look, and in
 * one test by a restarted app.
 */
using Tembra.App.Avatars;
using Tembra.App.Avatars.Creation;
using Tembra.Art.Children;
using Tembra.Art.Speech;
using Tembra.Playtesting;
using Tembra.Server;

namespace Tembra.App.Tests.Avatars;

public sealed class AvatarCreationTests : IDisposable
{
    private const string SaveCall = "child/addavatar";

    private readonly TestApp app = new();

    [Fact]
    public void A_new_child_makes_an_avatar_dresses_it_and_finds_it_unchanged_after_a_restart()
    {
        var child = Begin();
        // The picture is cleared so that the one found later must come from this avatar.
        child.avatar_icon = "";

        app.CreateAvatar(hair: 3, color: 4, skin: 8);
        AwaitState(UIState.zoneSelectionState);
        // Clouds count from 0 and hairstyles from 1, so hair 3 is saved as style 4, while colour 4
        // is index 4 in the wardrobe.
        Assert.Equal(
            (4, Wardrobe.HairColors[4].Main),
            (app.SavedLook(child.id).AvatarHairstyle, app.SavedLook(child.id).AvatarHairMainColor)
        );
        Assert.Single(new ChildService().LoadChildAvatarData(child.id).avatar);
        var firstPicture = child.avatar_icon;
        Assert.NotNull(DataSaver.loadImageSprite(firstPicture));

        app.Run(3);
        app.EnterDressingRoom();
        app.TryOn("Denim jacket");
        app.TryOn("Blue square glasses");
        app.LeaveDressingRoom();
        Assert.NotEqual(firstPicture, child.avatar_icon);

        // The second app has only what the first one stored, so the look compared below was really
        // kept.
        using var restarted = app.Restart();
        restarted.PlayAs(child.id);
        var expected = Wardrobe.HairColors[4].On(Wardrobe.Starter) with
        {
            Hairdo = 4,
            Skin = Color.Hex(Wardrobe.SkinTones[8]),
            Shirt = 16,
            Glasses = 3,
        };
        Assert.Equal(expected, restarted.SavedLook(child.id).ToOutfit());
    }

    [Fact]
    public void Quick_repeated_taps_give_one_answer_and_one_save()
    {
        var child = Begin();

        foreach (var kind in new[] { "Hair", "Hair color", "Skin" })
        {
            app.AwaitCloud($"{kind} 1");
            // The first tap is cloud 1, which is hairstyle 2. Had the tap on cloud 2 counted,
            // style 3 would have been saved.
            foreach (var cloud in new[] { 1, 2, 1 })
                app.Tap($"{kind} {cloud}");
        }
        AwaitState(UIState.zoneSelectionState);

        Assert.Single(app.Network.Calls, call => call.Url == Constants.SET_AVATAR_URL);
        Assert.Equal(2, app.SavedLook(child.id).AvatarHairstyle);
    }

    [Fact]
    public void It_is_spoken_and_captioned_in_the_childs_language_and_works_by_keyboard()
    {
        var child = Begin(DemoSchool.SpanishChildId);
        app.AwaitCloud("Hair 0");
        Assert.Equal(
            Voice.Clip(AvatarLines.Greeting, Language.Spanish).Name,
            app.Find("Character Voice").Require<AudioSource>().Clip!.Name
        );
        Assert.Contains("Hola", World.Find<CaptionBand>(includeInactive: true)!.Text);

        foreach (var kind in new[] { "Hair", "Hair color", "Skin" })
        {
            app.AwaitCloud($"{kind} 0");
            // One arrow and Enter choose cloud 1, not cloud 0, as the skin tone checked at the end
            // shows.
            app.Press(Key.Right);
            app.Press(Key.Enter);
        }
        AwaitState(UIState.espZoneSelectionState);

        Assert.Equal(Wardrobe.SkinTones[1], app.SavedLook(child.id).AvatarBodyColor);
    }

    [Fact]
    public void The_finished_figure_waits_until_the_last_question_has_been_spoken()
    {
        Begin();
        foreach (var kind in new[] { "Hair", "Hair color" })
        {
            app.AwaitCloud($"{kind} 1");
            app.Tap($"{kind} 1");
        }
        var voice = app.Find("Character Voice").Require<AudioSource>();
        app.RunUntil(() => voice.Clip?.Name == Voice.Clip(AvatarLines.ChooseSkin, Language.English).Name);

        app.Tap("Skin 1");
        app.RunUntil(() => World.Find<CloudPanel>() is null);
        app.Step();
        // The clouds are gone but the question is still being spoken. Once the voice falls silent
        // its clip must be the same, or another line would have cut the question off.
        Assert.True(voice.IsPlaying);
        app.RunUntil(() => !voice.IsPlaying);

        Assert.Equal(Voice.Clip(AvatarLines.ChooseSkin, Language.English).Name, voice.Clip?.Name);
    }

    [Fact]
    public void A_child_who_walks_away_leaves_the_screen_to_the_next_one()
    {
        Begin();
        app.AwaitCloud("Hair 1");
        app.Tap("Hair 1");
        // Longer frames get through the 110 seconds in about 1100 steps. The child is still given
        // time at that point, and only after it does the app move on.
        app.FrameTime = 0.1;
        app.Run(110);
        Assert.NotNull(World.Find<AvatarCreationState>());

        AwaitState(UIState.classSelectionState);
        Assert.Equal((true, true), (app.Router.mainCanvas.Visible, app.Router.footerPanel.Visible));
    }

    /// <summary>
    /// The second case reports success, but its payload holds nothing except a message, and that
    /// must be treated like the failure with status 500.
    /// </summary>
    [Theory]
    [InlineData(500, "{}")]
    [InlineData(200, """{"success":true,"statusCode":200,"payload":{"message":"ok"}}""")]
    public void An_avatar_that_the_backend_does_not_confirm_waits_in_the_queue(int status, string body)
    {
        var child = Begin();
        app.Network.Answer(SaveCall, status, body);

        app.CreateAvatar(hair: 2);
        AwaitState(UIState.noInternetState);
        // The backend works again before the queue is flushed, so the look that waited can be sent
        // and then read back.
        app.Network.Mend();
        app.Store.FlushUploadQueues();
        app.Run(1);

        Assert.Equal(3, app.SavedLook(child.id).AvatarHairstyle);
    }

    public void Dispose() => app.Dispose();

    private Child Begin(int childId = DemoSchool.EnglishChildId)
    {
        var child = app.PlayAs(childId);
        app.Run(1);
        app.Router.GoToAvatarCreationState();
        return child;
    }

    /// <summary>
    /// The flow list is searched by the state's name. A state that is already in the list ends the
    /// wait at once, so this suits states not yet visited.
    /// </summary>
    private void AwaitState(UIState state) => app.RunUntil(() => app.Store.SCREEN_FLOW_LIST.Contains($"{state}"));
}
