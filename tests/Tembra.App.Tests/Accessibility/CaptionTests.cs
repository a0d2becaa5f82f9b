/*
 * Tests captions from the parsing of a caption file to the band that shows the words on the stage.
 * Most tests load a scene with a CaptionRig, start a voice there, let the host run for some
 * seconds and then read the band through Shown and Band. Narrate builds the scene for those that
 * need a timeline. The times in the tests depend on one another: a start, a word's timestamp and
 * the seconds that are run decide together which words are expected.
 */
using Tembra.App.Spares;
using Tembra.Art.Speech;
using Tembra.Headless;
using Tembra.Playtesting;
using Tembra.Server;

namespace Tembra.App.Tests.Accessibility;

public sealed class CaptionTests
{
    /// <summary>
    /// One sentence of two seconds with two traps. The token marked IsSpecial must not be shown,
    /// and " three" is stamped 2.5 seconds, after the sentence has ended.
    /// </summary>
    private const string Counting = """
        {"Segments":[{"Start":"00:00:00","End":"00:00:02","Tokens":[
          {"Text":"[start]","IsSpecial":true,"Timestamp":{"Start":"00:00:00"}},
          {"Text":"One","Timestamp":{"Start":"00:00:00"}},
          {"Text":" two","Timestamp":{"Start":"00:00:01.2300000"}},
          {"Text":" three","Timestamp":{"Start":"00:00:02.5000000"}}]}]}
        """;

    /// <summary>
    /// Inactive objects are searched too, so that a band which is switched off can still be
    /// examined.
    /// </summary>
    private static CaptionBand Band => World.Find<CaptionBand>(includeInactive: true)!;
    private static string Shown => Engine.Drawing.Text.Markup.Strip(Band.Text);

    /// <summary>
    /// A word needs a time later than its stamp: "One" is stamped 0 and is missing at 0, and " two"
    /// is missing at 1.23 but there at 1.24. At 2 the sentence is over, so " three" shows without
    /// waiting for its 2.5.
    /// </summary>
    [Theory]
    [InlineData(0, "")]
    [InlineData(1.23f, "<color=white>One</color>")]
    [InlineData(1.24f, "<color=white>One</color><color=white> two</color>")]
    [InlineData(2, "<color=white>One</color><color=white> two</color><color=white> three</color>")]
    public void A_word_shows_once_its_time_has_passed_or_its_sentence_is_over(float seconds, string text)
    {
        var caption = Json.Parse<SRTParser>(Counting)!;
        Assert.Equal(text, CaptionText.GetSubtitles(caption, CaptionText.TimesOf(caption), seconds));
    }

    [Fact]
    public void Times_are_written_as_caption_files_spell_them()
    {
        // The numbers are hundredths of a second: 123 becomes 1.23 seconds, written with seven
        // decimals, and 200 becomes 2 seconds, written with none.
        var segment = new SRTTextSegment(0, "Hi", 123, 200);
        Assert.Equal(("00:00:01.2300000", "00:00:02"), (segment.Start, segment.End));
    }

    [Theory]
    [InlineData(Language.English, false)]
    [InlineData(Language.Spanish, false)]
    [InlineData(Language.English, true)]
    public void Narration_that_is_jumped_to_appears_word_by_word_then_stays_and_fades(
        Language language,
        bool customTrack
    )
    {
        using var host = new TestHost();
        var clip = Voice.Clip(FrameworkLines.DoneDrawing, language);
        var timeline = Narrate(host, clip, start: 5, customTrack: customTrack);
        // Half a second in, the timeline jumps to the very start of the clip, so the captions must
        // also work when the time before it was never played.
        timeline.Add(new SignalTrack()).Add(0.5, () => timeline.JumpTo(5));

        var seen = new List<string>();
        host.RunUntil(() =>
        {
            seen.Add(Shown);
            return timeline.Time > 5 + clip.Length + 1.3;
        });

        // The clip's name is the sentence it speaks. The expected texts are its beginnings, from
        // no word to all of them; for "a b" they would be "", "a" and "a b". Distinct keeps the
        // order of first appearance, so a skipped or misplaced word fails the test.
        var words = clip.Name.Split(' ');
        Assert.Equal(
            Enumerable.Range(0, words.Length + 1).Select(count => string.Join(' ', words[..count])),
            seen.Distinct()
        );
        // The loop ended 1.3 seconds after the clip, when the words still stand in full; half a
        // second later they are gone.
        Assert.Equal(1, Band.Alpha);
        host.Run(0.5);
        Assert.Equal(0, Band.Alpha);
    }

    [Fact]
    public void The_words_wait_with_the_voice_and_come_back_with_it()
    {
        using var host = new TestHost();
        Narrate(host, AudioClip.Silence("counting", 3), start: 2, files: new CaptionFile("counting", Counting));
        // The voice starts at 2, so it is now 0.5 seconds in: "One" is due and " two", at 1.23, is
        // not.
        host.Run(2.5);

        // Clock and mixer are both held, so five seconds of running must bring no further word and
        // no fading.
        Clock.IsHeld = true;
        AudioMixer.Current.Hold();
        host.Run(5);
        Assert.Equal(("One", 1), (Shown, Band.Alpha));
        Clock.IsHeld = false;
        AudioMixer.Current.GoOn();

        host.Tap("Stop Sign");
        // The stop sign has a line of its own. After 1.5 seconds its beginning is shown but not
        // yet its word "again", so these captions follow their voice as well.
        host.Run(1.5);
        Assert.StartsWith("If you want", Shown);
        Assert.DoesNotContain("again", Shown);

        host.RunUntil(() => Clock.Scale == 1);
        // The narration goes on from about 0.5 seconds, and 0.3 more still falls short of the 1.23
        // of " two".
        host.Run(0.3);
        Assert.Equal(("One", 1), (Shown, Band.Alpha));
    }

    [Fact]
    public void A_line_takes_the_place_of_the_one_before_whoever_speaks_it()
    {
        using var host = new TestHost();
        GameRig rig = null!;
        host.Load(() =>
        {
            rig = new GameRig(null);
            CaptionRig.Add();
        });
        var (first, second) = (Clip(FrameworkLines.SeeYouLater), Clip(FrameworkLines.DoneDrawing));
        rig.Voice.Play(first);
        // One second after its end the first line still stands, which is why it must be the first
        // text seen below.
        host.Run(first.Length + 1);
        rig.PausedVoice.PlayOneShot(second);

        HashSet<string> seen = [];
        host.RunUntil(() =>
        {
            // Each frame is checked, so a single one with an empty or faded band between the two
            // voices would fail.
            seen.Add(Shown);
            Assert.Equal(1, Band.Alpha);
            return Shown == second.Name;
        });
        Assert.Equal(first.Name, seen.First());
        Assert.DoesNotContain("", seen);

        static VoiceClip Clip(Line line) => Voice.Clip(line, Language.English);
    }

    /// <summary>
    /// Empty and unreadable files log an error and show nothing. The third can be read, but its end
    /// is no time and its words have no stamps; it logs no error and shows the words together.
    /// </summary>
    [Theory]
    [InlineData("", "has no data", "")]
    [InlineData("{oops", "cannot be read", "")]
    [InlineData("""{"Segments":[{"End":"soon","Tokens":[{"Text":"All"},{"Text":" at once"}]}]}""", null, "All at once")]
    public void A_faulty_file_never_stops_the_game(string file, string? error, string shown)
    {
        using var host = new TestHost();
        if (error is not null)
            host.ExpectError(error);
        Narrate(host, AudioClip.Silence("line", 3), start: 0, files: new CaptionFile("line", file));
        host.Run(0.5);

        Assert.Equal((shown, error is not null), (Shown, host.Logged.Errors.Any()));
    }

    /// <summary>A short line after a long one is as wide as its own words.</summary>
    [Theory]
    [InlineData("Here are ten blue blocks. Drag four orange blocks next to them, one at a time. How many are there?")]
    [InlineData(
        "one two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen sixteen seventeen"
    )]
    public void A_caption_that_is_too_long_for_the_stage_is_shown_in_lines_that_fit(string caption)
    {
        using var host = new TestHost();
        host.Load(() => CaptionRig.Add());
        Band.Begin("Hi.");
        var narrow = Band.LocalBounds.Width;
        Band.Begin(caption);

        // The lower bound shows that the band grew from the width of "Hi."; the upper one is the
        // stage's width, turned from pixels into world units.
        Assert.InRange(Band.LocalBounds.Width, 2 * narrow, Screen.Width / Screen.PixelsPerUnit);
    }

    /// <summary>
    /// Sizes 3 and 1 give 60 and 80, and 7 gives 70. Exploring and an unknown child override the
    /// record: both take 70, but captions are off for the first and on for the second, whatever was
    /// wanted.
    /// </summary>
    [Theory]
    [InlineData(true, 3, "", true, 60)]
    [InlineData(false, 1, "", false, 80)]
    [InlineData(true, 7, "", true, 70)]
    [InlineData(true, 1, "exploring", false, 70)]
    [InlineData(false, 1, "unknown child", true, 70)]
    public void Captions_start_as_the_childs_record_says(
        bool wanted,
        int size,
        string twist,
        bool shown,
        float fontSize
    )
    {
        using var app = new TestApp(withScreens: false);
        var child = app.PlayAs(DemoSchool.EnglishChildId);
        (child.has_closed_captions, child.font_size) = (wanted, size);
        app.Store.explore_game_mode = twist == "exploring";
        if (twist == "unknown child")
            app.Store.play_child_id_login = -1;

        app.Load(() => CaptionRig.Add());

        Assert.Equal((shown, fontSize), (Band.IsLive, Band.FontSize));
    }

    private static TimelinePlayer Narrate(
        TestHost host,
        AudioClip clip,
        double start,
        bool customTrack = false,
        params CaptionFile[] files
    )
    {
        GameRig rig = null!;
        host.Load(() =>
        {
            rig = new GameRig(null);
            rig.Timeline.PlaysOnStart = true;
            // Does nothing when it fires, but puts an entry on the timeline 20 seconds after the
            // voice starts, well beyond the clip.
            rig.Signals.Add(start + 20, () => { });
            Fixtures.StopSign();
            // The clip reaches the timeline either through a manager's clip list and its control
            // track or through the rig's voice track.
            if (customTrack)
            {
                var audio = new SceneObject("Audio");
                audio.Add(new TimelineAudioManager { audioClipList = new(clip) });
                rig.Timeline.Add(new TimelineAudioManagerControlTrack(audio)).Narrate(start, clip);
            }
            else
                rig.VoiceTrack.Add(start, clip);
            CaptionRig.Add(files);
        });
        World.Find<SwitchToggle>()!.OnSwitch(true);
        return rig.Timeline;
    }
}
