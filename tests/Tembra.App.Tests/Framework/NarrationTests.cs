/*
 * Speech and what hangs on it are checked here: mouth shapes, narration by clip name, repeated
 * questions and prompts, voice pitch, and lastly the mascot's hats. A test either passes extra
 * components to a BareGame through its arrange callback, or builds its own GameRig inside
 * host.Load when it needs full control of the timeline. Signals placed on the timeline call the
 * controllers, which wait and send the timeline back or onward. In a BareGame, Heard lists the
 * sections played so far, so its entries show where the timeline went.
 */
using System.Globalization;
using Tembra.App.Avatars;
using Tembra.App.Spares;
using Tembra.Art.Characters;
using Tembra.Art.Children;
using Tembra.Headless;
using Tembra.Testing.App;

namespace Tembra.App.Tests.Framework;

public sealed class NarrationTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    /// <summary>
    /// A clip of 0.9 seconds is long enough for the mouth to take several shapes, while 0.15
    /// seconds must not set it moving. In both cases it has to be closed once the question is
    /// reached.
    /// </summary>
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
        // The first label of the category is the closed mouth.
        string closed = mouth.Library.Labels(mouth.Category)[0];
        var shapes = new HashSet<string>();

        // The pattern is always true, so the second half alone decides when to stop. The first
        // half is there to collect the mouth's label at every check.
        host.RunUntil(() => shapes.Add(mouth.Label) is var _ && game.Heard.Contains("question 1"));

        Assert.Equal((moves, closed), (shapes.Count > 2, mouth.Label));
    }

    [Fact]
    public void Narration_by_name_moves_the_mouth_and_picks_up_where_it_was_paused_wherever_decimals_have_commas()
    {
        var culture = CultureInfo.CurrentCulture;
        // The clip's name contains a comma and so do decimals under this culture. If name and
        // times pass through text, formatting or parsing them by the current culture would split
        // them in the wrong place.
        CultureInfo.CurrentCulture = new CultureInfo("") { NumberFormat = { NumberDecimalSeparator = "," } };
        try
        {
            var clip = AudioClip.Silence("Hello, friend", 6);
            GameRig rig = null!;
            SpriteResolver mouth = null!;
            var shapes = new HashSet<string>();
            host.Load(() =>
            {
                rig = new GameRig(music: null);
                rig.Root.Add(new TimelineAudioManager { audioClipList = new AudioClipList(clip) });
                rig.Root.Add(new OverridenTimelineManager { playableDirector = rig.Timeline });
                mouth = Character.Zuvo.Create().Mouth;
                rig.Root.Add(
                    new OverridenCharacterAnimator { characterVoiceAudioSource = rig.Voice, mouthSprites = mouth }
                );
                // The clip starts at second 1 of the timeline, so at 3.5 the voice stands at 2.5.
                rig.Timeline.Add(new TimelineAudioManagerControlTrack(rig.Root)).Narrate(1, clip);
            });
            var lines = World.Find<TimeLineManager>()!;
            lines.Play();
            host.RunUntil(() => shapes.Add(mouth.Label) is var _ && rig.Timeline.Time >= 3.5);
            Assert.True(shapes.Count > 2, "The mouth does not move.");

            lines.Pause();
            // Pausing takes the clip off the source, so its position is lost there. Resuming must
            // put the clip back and work out 3.5 - 1 = 2.5 from the timeline, which stood still
            // meanwhile.
            Assert.Null(rig.Voice.Clip);
            host.Run(1);
            Assert.Equal(mouth.Library.Labels(mouth.Category)[0], mouth.Label);
            lines.Resume();

            Assert.Equal(clip, rig.Voice.Clip);
            Assert.Equal(2.5, rig.Voice.Time, 0.02);
        }
        finally
        {
            // The current culture outlives the test on its thread, so it is restored even when an
            // assertion fails.
            CultureInfo.CurrentCulture = culture;
        }
    }

    /// <summary>
    /// The keys fail at successive stages: the first has no dot to part a type from a method, the
    /// second names a type that the target does not carry, and the third finds the audio source but
    /// no such method on it.
    /// </summary>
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
            // The question is asked one second into the timeline, and the controller then waits 3
            // seconds before it starts over at 0. A round thus takes 4 seconds, and the questions
            // at 1, 5, 9 and 13 make four within the 14 seconds.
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
                // The right side is evaluated first, so the real start time is saved before 90
                // overwrites it. The challenge now opens with the intro at 90, and a tap leads to
                // the saved time.
                var times = game.Controller.challengeInfoHolder[0].challangeData;
                (intro.actualQueStartTime, times.challangeStartTime) = ([times.challangeStartTime], 90);
                game.Rig.Root.Add(intro);
                // The question signal comes at 91, the controller waits 2 seconds and jumps to
                // 100, and the prompt follows at 101. IntroPrompt must not schedule another, so
                // the count is still 1 after 20 seconds.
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
    public void A_tap_on_the_host_repeats_the_prompt_twice_a_challenge()
    {
        var game = new BareGame(
            host,
            arrange: game =>
                game.RightZone.Add(
                    new HostHelperInteraction
                    {
                        hostPromptTime =
                        [
                            .. game.Controller.challengeInfoHolder.Select(one => one.challangeData.challangePromptTime),
                        ],
                    }
                )
        );
        // The third tap must stay without effect, since two repeats are allowed per challenge. The
        // tap in the second challenge then shows that the count starts afresh.
        for (var tap = 0; tap < 3; tap++)
        {
            game.AwaitTurn();
            host.Tap(game.RightZone);
        }
        host.Run(2);
        Assert.Equal(2, game.Heard.Count(section => section == "prompt 1"));

        game.Tap(BareGame.Right);
        game.AwaitChallenge(2);
        game.AwaitTurn();
        host.Tap(game.RightZone);
        host.Run(2);
        Assert.Equal("prompt 2", game.Heard[^1]);
    }

    [Fact]
    public void A_thing_says_its_piece_for_the_challenge_in_the_voice_that_its_booster_has_lifted()
    {
        var (first, second) = (AudioClip.Silence("first", 1), AudioClip.Silence("second", 1));
        var booster = new TazloAudioBoosterController { pitch = 120 };
        var game = new BareGame(
            host,
            arrange: game =>
            {
                game.Rig.Voice.Owner.Add(booster);
                game.RightZone.Add(new ObjectAudioPromptPlayer { objectAudioClip = [first, second] });
            }
        );
        game.Tap(BareGame.Right);
        game.AwaitChallenge(2);
        game.AwaitTurn();
        host.Tap(game.RightZone);
        // The clip is picked by challenge, so the second challenge plays the second one. The
        // booster's pitch is a percentage: 120 becomes 1.2 on the voice's group, and disabling the
        // booster sets it back to 1.
        Assert.Equal((second, 1.2f), (game.Rig.Voice.Clip, game.Rig.Voice.Group!.Pitch));

        booster.Enabled = false;
        Assert.Equal(1, game.Rig.Voice.Group.Pitch);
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
            // This is the object the avatar was built with, so changing it and calling
            // UpdateAvatar is enough. The hats are read without a step in between, so they must
            // change within that call.
            look.AvatarHairstyle = hairdo;
            avatar.UpdateAvatar();
        }

        Assert.Equal([false, true], hats.Select(hat => hat.Active));
    }
}
