using System.Globalization;
using Tembra.App.Avatars;
using Tembra.Art.Characters;
using Tembra.Art.Children;
using Tembra.Testing;
using Tembra.Testing.App;

namespace Tembra.App.Tests.Framework;

public sealed class NarrationTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(0.9, true)]
    [InlineData(0.15, false)]
    public void The_mouth_moves_during_speech_and_is_closed_while_the_game_waits(double clipLength, bool moves)
    {
        SpriteResolver mouth = null!;
        var game = new BareGame(
            host,
            arrange: game =>
            {
                game.Rig.Root.Require<CharacterAnimator>().mouthSprites = mouth = Character.Zuvo.Create().Mouth;
                game.Rig.VoiceTrack.Add(0, AudioClip.Silence("intro", clipLength));
            }
        );
        string closed = mouth.Library.Labels(mouth.Category)[0];
        var shapes = new HashSet<string>();

        host.RunUntil(() => shapes.Add(mouth.Label) is var _ && game.Heard.Contains("question 1"));

        Assert.Equal((moves, closed), (shapes.Count > 2, mouth.Label));
    }

    [Fact]
    public void Narration_by_name_picks_up_where_it_was_paused_wherever_decimals_have_commas()
    {
        var culture = CultureInfo.CurrentCulture;
        CultureInfo.CurrentCulture = new CultureInfo("") { NumberFormat = { NumberDecimalSeparator = "," } };
        try
        {
            var clip = AudioClip.Silence("Hello, friend", 6);
            GameRig rig = null!;
            host.Load(() =>
            {
                rig = new GameRig(music: null);
                rig.Root.Add(new TimelineAudioManager { audioClipList = new AudioClipList(clip) });
                rig.Timeline.Add(new TimelineAudioManagerControlTrack(rig.Root)).Narrate(1, clip);
            });
            rig.Timeline.Play();
            host.Run(3.5);

            rig.Timeline.Pause();
            Assert.Null(rig.Voice.Clip);
            host.Run(1);
            rig.Timeline.Resume();

            Assert.Equal(clip, rig.Voice.Clip);
            Assert.Equal(2.5, rig.Voice.Time, 0.02);
        }
        finally
        {
            CultureInfo.CurrentCulture = culture;
        }
    }

    [Theory]
    [InlineData("NoPoint", "Unable to parse callback method")]
    [InlineData("No.Such.Play", "Unable to find target behaviour")]
    [InlineData("Tembra.Engine.Audio.AudioSource.Whistle", "Method Whistle not found")]
    public void A_handler_key_that_names_nothing_says_why(string key, string reason)
    {
        var target = new SceneObject("Target");
        target.Add(new AudioSource());

        Assert.StartsWith(
            reason,
            Assert
                .Throws<InvalidOperationException>(() => EventInvocationInfo.GetInvocationInfo(key, target, true))
                .Message
        );
    }

    [Fact]
    public void A_tutorial_question_can_be_repeated_any_number_of_times()
    {
        var tutorial = new TutorialController { introMaxDurationForChallenge = 3, introQueStartTime = [0] };
        int asked = 0;
        host.Load(() =>
        {
            var rig = new GameRig(music: null);
            rig.Root.Add(new TimeLineManager { playableDirector = rig.Timeline });
            rig.Root.Add(tutorial);
            rig.Signals.Add(1, () => asked++).Add(1, tutorial.IntroQueAsked);
        });
        tutorial.IntroStart();

        host.Run(14);

        Assert.Equal((4, 1), (asked, tutorial.CurrentIntroID));
    }

    [Fact]
    public void A_challenge_s_intro_prompts_once_and_a_tap_leads_to_the_real_question()
    {
        var intro = new OppIntroController { introFirstPromptDuration = 2, oppIntroPromptTime = [100] };
        int prompts = 0;
        var game = new BareGame(
            host,
            arrange: game =>
            {
                var times = game.Controller.challengeInfoHolder[0].challangeData;
                (intro.actualQueStartTime, times.challangeStartTime) = ([times.challangeStartTime], 90);
                game.Rig.Root.Add(intro);
                game.Rig.Signals.Add(91, intro.IntroQueAsked).Add(101, () => prompts++).Add(101, intro.IntroPrompt);
                game.RightZone.Add(new OppIntroIntraction());
            }
        );

        host.Run(20);
        Assert.Equal((1, "intro"), (prompts, game.Heard.Single()));
        host.Tap(game.RightZone);
        game.AwaitTurn();

        Assert.Equal("question 1", game.Heard[^1]);
    }

    [Fact]
    public void The_mascot_keeps_the_first_matching_hat()
    {
        var look = AvatarDataObject.Default();
        AvatarCustomization avatar = null!;
        SceneObject[] hats = [];
        host.Load(() =>
        {
            avatar = AvatarRig.Create(ChildView.Side, look: look);
            hats = WelcomeToTembraZuvoController.AddTo(Character.Zuvo.Create(), avatar).ZuvoHat;
        });
        Assert.DoesNotContain(hats, hat => hat.Active);

        foreach (int hairdo in new[] { 8, 17 })
        {
            look.AvatarHairstyle = hairdo;
            avatar.UpdateAvatar();
        }

        Assert.Equal([false, true], hats.Select(hat => hat.Active));
    }
}
