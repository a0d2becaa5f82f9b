using System.Runtime.InteropServices;
using Tembra.Art.Speech;

namespace Tembra.Tools.Recording;

/// <summary>
/// Tells what words sound like, in the phonetic alphabet. Sounds between <c>[[</c> and <c>]]</c> are in espeak-ng's
/// own.
/// </summary>
public static class Espeak
{
    private const string Library = "libespeak-ng.so.1";
    private const int ToMemory = 2,
        Utf8 = 1,
        AcceptSounds = 0x100;

    /// <summary>The phonetic alphabet, with a tie between letters that make one sound.</summary>
    private const int TiedAlphabet = 2 | 0x80 | (Tie << 8);
    private const char Tie = '^';

    private static readonly Lock Speaking = new();
    private static bool isReady;

    public static string Sounds(string text, Language language)
    {
        lock (Speaking)
        {
            if (!isReady)
                Start();
            if (SetVoice(language == Language.Spanish ? "es-419" : "en-us") != 0)
                throw RecordingException.NotInstalled($"espeak-ng's voice for {language}");

            var start = Marshal.StringToCoTaskMemUTF8(text);
            try
            {
                List<string?> clauses = [];
                for (var rest = start; rest != 0; )
                    clauses.Add(Marshal.PtrToStringUTF8(NextClause(ref rest, Utf8, TiedAlphabet)));
                return string.Join(' ', clauses).Trim();
            }
            finally
            {
                Marshal.FreeCoTaskMem(start);
            }
        }
    }

    private static void Start()
    {
        if (!NativeLibrary.TryLoad(Library, out _) || Initialize(ToMemory, 0, null, 0) < 0)
            throw RecordingException.NotInstalled("espeak-ng");

        // Only speaking something, if only silence, makes it accept sounds in the text from then on.
        Speak([0], 1, 0, 1, 0, Utf8 | AcceptSounds, 0, 0);
        isReady = true;
    }

    [DllImport(Library, EntryPoint = "espeak_Initialize")]
    private static extern int Initialize(int output, int bufferLength, string? dataPath, int options);

    [DllImport(Library, EntryPoint = "espeak_SetVoiceByName")]
    private static extern int SetVoice(string name);

    [DllImport(Library, EntryPoint = "espeak_TextToPhonemes")]
    private static extern nint NextClause(ref nint text, int encoding, int alphabet);

    [DllImport(Library, EntryPoint = "espeak_Synth")]
    private static extern int Speak(
        byte[] text,
        nuint size,
        uint position,
        int positionType,
        uint endPosition,
        uint flags,
        nint identifier,
        nint user
    );
}
