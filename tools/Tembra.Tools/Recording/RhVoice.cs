/*
 * Speaks English by handing marked-up text to the native RHVoice library, which calls back with
 * blocks of samples and with marks. The callbacks fill two static lists, which Speak clears before
 * and reads after each message. Because these lists are shared by all instances, only one text may
 * be spoken at a time in a process. The engine itself is started on first use and kept by the
 * instance.
 */
using System.Runtime.InteropServices;
using System.Security;
using System.Text;
using System.Text.RegularExpressions;
using Tembra.Art.Speech;

namespace Tembra.Tools.Recording;

/// <summary>The English voices, through RHVoice's library, which tells when each word starts.</summary>
public sealed class RhVoice : ISpeechEngine
{
    private const string Library = "libRHVoice.so.5";
    private const int Rate = 24_000;
    private const int SsmlMessage = 1;

    /// <summary>A little slower than an adult would talk to another.</summary>
    private const double Pace = 0.88;

    private static readonly List<short> Samples = [];
    private static readonly List<int> Marks = [];

    /// <summary>
    /// Held in a static field because the library keeps the function pointers after the engine is
    /// made; if the delegates were collected, its next callback would crash. A sample rate other
    /// than Rate is answered with 0, since the samples are later labelled with Rate.
    /// </summary>
    private static readonly Callbacks Handlers = new()
    {
        SetSampleRate = (rate, _) => rate == Rate ? 1 : 0,
        PlaySpeech = (speech, count, _) =>
        {
            var block = new short[count];
            Marshal.Copy(speech, block, 0, count);
            Samples.AddRange(block);
            return 1;
        },
        ProcessMark = (_, _) =>
        {
            // The number of samples received so far is where the word starts. The mark's name is
            // ignored: marks are matched to words by order alone.
            Marks.Add(Samples.Count);
            return 1;
        },
    };

    /// <summary>
    /// Lazy also keeps a failure: if the start throws, later uses of this instance throw the same
    /// exception.
    /// </summary>
    private readonly Lazy<nint> engine = new(Start);

    private delegate int RateHandler(int rate, nint user);
    private delegate int SpeechHandler(nint samples, int count, nint user);
    private delegate int MarkHandler(nint name, nint user);

    /// <summary>
    /// One mark goes before each word, so that there are as many starts as words.
    /// </summary>
    public Take Say(string[] words, Speaker speaker) =>
        Speak(string.Join(' ', words.Select((word, i) => $"<mark name='{i}'/>{Spoken(word)}")), speaker).Trimmed();

    /// <summary>
    /// The phonemes are spoken in place of the x, which only gives the element some text.
    /// </summary>
    public Take Pronounce(string phonemes, Speaker speaker) => Speak($"<phoneme ph='{phonemes}'>x</phoneme>", speaker);

    /// <summary>
    /// Escaped before the marks are replaced, so what SpokenMark takes out of a mark is already fit
    /// for the markup.
    /// </summary>
    private static string Spoken(string word) =>
        Markup.Mark.Replace(SecurityElement.Escape(word == "Dr." ? "Doctor" : word), SpokenMark);

    /// <summary>A capital is read as its name, except for the one that is also an article.</summary>
    private static string SpokenMark(Match mark) =>
        mark.Groups["letter"].Value.ToUpperInvariant() switch
        {
            "" => mark.Groups["said"].Value,
            "A" => "ay",
            var letter => letter,
        };

    private Take Speak(string ssml, Speaker speaker)
    {
        var text = Encoding.UTF8.GetBytes($"<speak xml:lang='en'>{ssml}</speak>");
        var settings = new Settings
        {
            Voice = speaker == Speaker.Friend ? "bdl" : "slt",
            RelativeRate = Pace,
            RelativePitch = 1,
            RelativeVolume = 1,
        };
        // Clears what the last message left; otherwise its sound would come first in this take and
        // shift the marks.
        Samples.Clear();
        Marks.Clear();
        var message = NewMessage(engine.Value, text, text.Length, SsmlMessage, settings, 0);
        if (message == 0)
            throw new RecordingException($"RHVoice refused the text, or lacks the voice {settings.Voice}.");
        var spoke = SpeakMessage(message) != 0;
        // Deleted before the outcome is looked at, so the message is freed also when speaking
        // failed.
        DeleteMessage(message);
        return spoke
            ? Take.From(CollectionsMarshal.AsSpan(Samples), Rate, Marks)
            : throw new RecordingException("RHVoice could not speak the text.");
    }

    /// <summary>
    /// Loading the library first turns its absence into a message about installing it, where the
    /// call alone would throw DllNotFoundException.
    /// </summary>
    private static nint Start() =>
        NativeLibrary.TryLoad(Library, out _) && NewEngine(new Setup { Callbacks = Handlers }) is not 0 and var started
            ? started
            : throw RecordingException.NotInstalled("RHVoice");

    [DllImport(Library, EntryPoint = "RHVoice_new_tts_engine")]
    private static extern nint NewEngine(in Setup setup);

    [DllImport(Library, EntryPoint = "RHVoice_new_message")]
    private static extern nint NewMessage(
        nint engine,
        byte[] text,
        int length,
        int type,
        in Settings settings,
        nint user
    );

    [DllImport(Library, EntryPoint = "RHVoice_speak")]
    private static extern int SpeakMessage(nint message);

    [DllImport(Library, EntryPoint = "RHVoice_delete_message")]
    private static extern void DeleteMessage(nint message);

    /// <summary>
    /// The library reads these structs by position, so the order, types and number of fields must
    /// match its own. Callbacks that are not wanted stay null pointers but still take up their
    /// place.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    private struct Callbacks
    {
        public RateHandler SetSampleRate;
        public SpeechHandler PlaySpeech;
        public MarkHandler ProcessMark;
        public nint WordStarts,
            WordEnds,
            SentenceStarts,
            SentenceEnds,
            PlayAudio,
            Done;
    }

    [StructLayout(LayoutKind.Sequential)]
    private struct Setup
    {
        public nint DataPath,
            ConfigPath,
            ResourcePaths;
        public Callbacks Callbacks;
        public int Options;
    }

    /// <summary>
    /// Passed by reference for each message. Fields that Speak does not set are zero.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    private struct Settings
    {
        public string Voice;
        public double AbsoluteRate,
            AbsolutePitch,
            AbsoluteVolume,
            RelativeRate,
            RelativePitch,
            RelativeVolume;
        public int PunctuationMode;
        public nint PunctuationList;
        public int CapitalsMode,
            Flags;
    }
}
