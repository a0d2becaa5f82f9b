/*
 * Checks audio sources, the mixer, timeline cues and the Opus codec by numbers. Most clips hold
 * one constant level, so the last sample of a mixed buffer is simply the sum of what sounds.
 * Connect makes the mixer render as for a device, and without it sources only keep time. Hear
 * advances the host and then mixes a twentieth of a second, while host.Run alone lets time pass
 * that the device has not fetched. Since a change may be faded, some tests discard one buffer
 * before they measure.
 */
using Tembra.Headless;

namespace Tembra.Engine.Tests.Audio;

public sealed class AudioTests : IDisposable
{
    private const int Rate = AudioMixer.SampleRate;
    /// <summary>
    /// A little over two frames at 60 a second: the tolerance for playing times, and the step that
    /// Hear takes.
    /// </summary>
    private const double Frame = 0.035;

    private readonly TestHost host = new();
    private AudioSource source = null!;

    public AudioTests() => host.Load(() => source = new SceneObject("Speaker").Add(new AudioSource()));

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_source_follows_real_time_through_pause_seek_and_end_without_rendering()
    {
        // Game time stands still, so whatever progress the source makes comes from real time.
        Clock.Scale = 0;
        // The samples would be made by this callback, which fails the test if anything renders the
        // clip.
        source.Play(AudioClip.Synthesised("unheard", 2, _ => Assert.Fail("Nobody is listening.")));
        host.Run(0.5);
        source.Pause();
        host.Run(1);
        Assert.False(source.IsPlaying);
        Assert.Equal(0.5, source.Time, Frame);

        source.Resume();
        source.Time = 1.5;
        // From 1.5 this reaches 1.9 of 2 seconds, and the next 0.2 passes the end, where the time
        // returns to 0.
        host.Run(0.4);
        Assert.True(source.IsPlaying);
        host.Run(0.2);
        Assert.Equal((false, 0), (source.IsPlaying, source.Time));
    }

    [Fact]
    public void Pitch_speeds_a_loop_and_hiding_the_object_stops_it_with_its_one_shots()
    {
        (source.Loop, source.Pitch) = (true, 2);
        source.Play(AudioClip.Silence("loop", 1));
        source.PlayOneShot(AudioClip.Silence("shot", 9));
        host.Run(1.25);
        // 1.25 seconds at double pitch are 2.5 seconds of the clip, two rounds and a half. The
        // pitch doubles the error of a frame too.
        Assert.Equal(0.5, source.Time, 2 * Frame);

        source.Owner.Active = false;
        // The one-shot would have lasted for 9 seconds, so this covers both.
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void The_mixer_sums_by_volume_and_group_then_falls_silent_on_a_pause()
    {
        AudioMixer.Current.Connect();
        (source.Volume, source.Group) = (0.5f, new AudioGroup());
        // About -6.02 decibels halve the level.
        source.Group.SetParameter("Volume", -6.0206f);
        source.Play(Steady(0.8f));
        source.PlayOneShot(Steady(0.8f), 0.5f);
        // The clip gives 0.8 * 0.5 * 0.5 = 0.2. The one-shot has its own 0.5 on top and gives 0.1.
        Assert.Equal(0.3, Hear()[^1], 0.001);

        source.Pause();
        var fade = Hear();
        // The fade begins at the old level and reaches exact silence within one buffer, as a
        // sudden drop would click.
        Assert.Equal(0.3, fade[0], 0.01);
        Assert.Equal(0, fade[^1]);
    }

    [Fact]
    public void What_is_held_falls_silent_in_its_place_while_later_sounds_are_heard()
    {
        AudioMixer.Current.Connect();
        source.Play(Steady(0.3f));
        Hear();

        AudioMixer.Current.Hold();
        var place = source.Time;
        Assert.Equal(0, Hear()[^1]);
        // Started after the hold, so it is heard, although it comes from the same source as the
        // held clip.
        source.PlayOneShot(Steady(0.2f));
        Assert.Equal(0.2, Hear()[^1], 0.001);
        Assert.Equal((true, place), (source.IsPlaying, source.Time));

        AudioMixer.Current.GoOn();
        // The held clip goes on beside the later one, 0.3 + 0.2.
        Assert.Equal(0.5, Hear()[^1], 0.001);
    }

    [Fact]
    public void What_a_device_missed_while_it_stood_still_is_left_out()
    {
        AudioMixer.Current.Connect();
        source.Play(AudioClip.Joined("words", [Steady(0.1f), Steady(0.2f), Steady(0.3f)]));
        source.PlayOneShot(Steady(0.4f));
        Assert.Equal(0.5, Hear()[^1], 0.001);

        // The host runs on and nothing is mixed, as with a device that stands still. The source is
        // then in its third second, and the one-shot of one second is over, so 0.3 alone remains.
        host.Run(2);
        Hear();
        Assert.Equal(0.3, Hear()[^1], 0.001);
    }

    [Fact]
    public void Other_sounds_step_back_for_a_voice_and_come_back_slowly_but_one_that_begins_after_it_is_whole()
    {
        AudioMixer.Current.Connect();
        source.Play(Steady(0.4f, seconds: 9));
        Hear();
        source.PlayOneShot(Steady(0.3f).ToRecognise());
        // The sum is on its way from 0.7 down to 0.39, where the voice keeps its 0.3 and the other
        // sound is left with about 0.09.
        Assert.InRange(HearAfter(0.05), 0.45, 0.69);
        Assert.Equal(0.39, HearAfter(0.5), 0.01);

        // The voice lasts one second and is over after this.
        HearAfter(0.6);
        source.PlayOneShot(Steady(0.2f));
        // The new sound has its full 0.2 at once, while the older one is still near its lowered
        // 0.09. Three seconds later the older one is back at 0.4, alone.
        Assert.InRange(HearAfter(0.05), 0.29, 0.35);
        Assert.Equal(0.4, HearAfter(3), 0.001);
    }

    [Fact]
    public void A_voice_that_is_held_does_not_come_back_over_one_that_has_spoken_meanwhile()
    {
        AudioMixer.Current.Connect();
        source.Play(Steady(0.3f, seconds: 9).ToRecognise());
        AudioMixer.Current.Hold();
        source.Owner.Add(new AudioSource()).Play(Steady(0.2f, seconds: 9).ToRecognise());

        AudioMixer.Current.GoOn();

        // Without the rule both voices would sound and give 0.5.
        Assert.Equal(0.2, Hear()[^1], 0.001);
    }

    [Fact]
    public void Music_does_not_swell_while_a_voice_is_held()
    {
        AudioMixer.Current.Connect();
        var music = source.Owner.Add(new AudioSource());
        music.Play(Steady(0.4f, seconds: 9));
        source.Play(Steady(0.3f, seconds: 9).ToRecognise());
        HearAfter(0.5);

        // The music goes on at its lowered level of 0.092. It would climb back to 0.4 if a held
        // voice counted as finished.
        AudioMixer.Current.Hold(except: music);
        Assert.Equal(0.092, HearAfter(1), 0.001);
    }

    [Fact]
    public void A_clip_that_several_things_play_at_once_sounds_once_for_as_long_as_any_of_them_does()
    {
        AudioMixer.Current.Connect();
        var (splash, other) = (Steady(0.3f), source.Owner.Add(new AudioSource()));
        source.PlayOneShot(splash);
        other.PlayOneShot(splash);
        // Two sources started the same clip together, yet the sum is 0.3 and not 0.6.
        Assert.Equal(0.3, Hear()[^1], 0.001);

        source.Stop();
        Hear();
        Assert.Equal(0.3, Hear()[^1], 0.001);
        // A tenth of a second later the same clip counts as a new sound and is added to the one
        // still running.
        host.Run(0.1);
        source.PlayOneShot(splash);
        Assert.Equal(0.6, Hear()[^1], 0.001);
    }

    [Fact]
    public void The_device_hears_a_seek_and_a_loop_without_a_gap_and_never_clips()
    {
        AudioMixer.Current.Connect();
        source.Clip = AudioClip.Joined("quiet, then loud", [AudioClip.Silence("gap", 1), Steady(0.5f)]);
        // Set before Play, which has to begin there: 1.2 is past the second of silence.
        source.Time = 1.2;
        source.Play();
        Assert.Equal(0.5, Hear()[^1], 0.001);

        source.Loop = true;
        // A loop of 13 milliseconds passes its seam several times in one buffer, so a gap would
        // show as a dip below 0.99. The level of 3 has to be limited to 1.
        source.Play(Steady(3, seconds: 0.013));
        // The first hundredth of a second is skipped, where the sound before it gives way.
        Assert.All(Hear()[(Rate / 100)..], sample => Assert.InRange(sample, 0.99f, 1));
    }

    [Fact]
    public void A_timeline_cue_is_heard_from_where_play_stands_and_spares_other_sounds()
    {
        AudioMixer.Current.Connect();
        var player = source.Owner.Add(new TimelinePlayer());
        player.Add(new AudioTrack(source)).Add(1, AudioClip.Joined("steps", [Steady(0.1f), Steady(0.2f)]));
        source.PlayOneShot(Steady(0.4f, seconds: 9));
        // Half a second into the cue, which begins at 1, so its first step of 0.1 joins the
        // one-shot of 0.4.
        player.Time = 1.5;
        player.Play();
        Assert.Equal(0.5, Hear()[^1], 0.001);

        player.Pause();
        // Moved while paused: only the one-shot is heard until Play, and then the second step of
        // 0.2 is added. At time 0 the cue has not begun.
        player.Time = 2.5;
        Assert.Equal(0.4, Hear()[^1], 0.001);
        player.Play();
        Assert.Equal(0.6, Hear()[^1], 0.001);
        player.Time = 0;
        Assert.Equal(0.4, Hear()[^1], 0.001);
    }

    [Fact]
    public void The_latest_sound_of_a_kind_is_found_unless_it_is_muted_or_paused()
    {
        var (music, first, second) = (Steady(1, 9), Steady(1, 3), Steady(1, 2));
        var other = source.Owner.Add(new AudioSource());
        source.Play(first);
        host.Run(1);
        other.PlayOneShot(second);
        source.PlayOneShot(music);
        // Held sounds keep their place, so after five seconds the second clip is still at 0 and
        // the first at 1. Without the hold both would have ended.
        AudioMixer.Current.Hold();
        host.Run(5);
        Assert.Equal((second, 0), Latest());

        other.Mute = true;
        Assert.Equal(first, Latest()?.Clip);
        Assert.Equal(1, Latest()!.Value.Time, Frame);
        source.Pause();
        Assert.Null(Latest());

        (AudioClip Clip, double Time)? Latest() => AudioMixer.Current.Latest(clip => clip != music);
    }

    [Fact]
    public void A_device_that_is_behind_still_plays_a_timeline_cue_to_its_end()
    {
        AudioMixer.Current.Connect();
        var player = source.Owner.Add(new TimelinePlayer());
        player.Add(new AudioTrack(source)).Add(0.1, Steady(0.3f));
        player.Time = 0.85;
        player.Play();

        // The player is now at 1.2 and past the cue's end at 1.1, but the device has fetched
        // nothing yet and must still get the rest of the cue.
        host.Run(0.35);

        Assert.Equal(0.3, Hear()[^1], 0.001);
    }

    [Fact]
    public void An_opus_clip_keeps_its_length_tags_loudness_and_pitch()
    {
        const int Pitch = 750;
        // One second of silence and three of tone. The odd 123 samples show whether the exact
        // length is kept and not rounded to whole blocks.
        var samples = new float[Rate * 4 + 123];
        for (var i = Rate; i < samples.Length; i++)
            samples[i] = 0.3f * MathF.Sin(MathF.Tau * Pitch * i / Rate);
        var clip = AudioClip.FromOpus("tone", OpusCodec.Encode(samples, 24_000, true, new() { ["TITLE"] = "ñ=1" }));
        Assert.Equal((samples.Length, "ñ=1"), (clip.SampleCount, clip.Tags["TITLE"]));

        source.Play(clip);
        Assert.Equal(0, source.Loudness);
        source.Time = 3.5;
        Assert.True(source.Loudness > 0.8);
        var bins = new float[512];
        source.GetSpectrum(bins);
        // The bins divide the range from 0 to half the sample rate, so each is Rate / 1024 wide.
        // The loudest must be the one that holds the pitch; at 48,000 samples a second that is bin
        // 16.
        Assert.Equal(Pitch * 2 * bins.Length / Rate, Array.IndexOf(bins, bins.Max()));
    }

    [Fact]
    public void A_damaged_file_is_refused()
    {
        var whole = OpusCodec.Encode(new float[Rate], 12_000, isSpeech: true);
        // Same length with only the last byte inverted, so the size alone can't give it away.
        byte[] flipped = [.. whole[..^1], (byte)~whole[^1]];
        foreach (
            var bytes in new[]
            {
                [],
                whole[..^3],
                whole[..47],
                flipped,
                "not a sound at all, only some words"u8.ToArray(),
            }
        )
            Assert.Throws<InvalidDataException>(() => AudioClip.FromOpus("damaged", bytes));
    }

    private static AudioClip Steady(float level, double seconds = 1) =>
        AudioClip.Synthesised("steady", seconds, samples => Array.Fill(samples, level));

    /// <summary>
    /// Mixes as many buffers of 0.05 as fit and returns the last sample, so 0.5 takes ten. Stopping
    /// at 0.01 instead of 0 keeps a rounding remainder from adding one more.
    /// </summary>
    private float HearAfter(double seconds)
    {
        var heard = 0f;
        for (var left = seconds; left > 0.01; left -= 0.05)
            heard = Hear()[^1];
        return heard;
    }

    /// <summary>The next twentieth of a second.</summary>
    private float[] Hear()
    {
        // The host goes first, so that sources and timelines have passed on their changes before
        // the mixer is asked.
        host.Run(Frame);
        var heard = new float[Rate / 20];
        AudioMixer.Current.Mix(heard);
        return heard;
    }
}
