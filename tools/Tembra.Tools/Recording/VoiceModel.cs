using System.Runtime.InteropServices;
using System.Text.Json;
using Microsoft.ML.OnnxRuntime;
using Tembra.Art.Speech;

namespace Tembra.Tools.Recording;

/// <summary>
/// The neural network that speaks, and its voices. Several threads may use it at once, each for one core.
/// </summary>
public sealed class VoiceModel : IDisposable
{
    public const int Rate = 24_000;

    /// <summary>The unit of its lengths, in seconds.</summary>
    public const double Frame = 0.025;

    private const string Lengths = "/encoder/Clip_output_0";
    private const int StyleSize = 256;

    private readonly Dictionary<string, long> numbers;
    private readonly Dictionary<(Language, Speaker), float[]> voices;
    private readonly InferenceSession session;
    private readonly RunOptions options = new();
    private readonly string sound;

    public VoiceModel(string folder)
    {
        numbers = JsonSerializer.Deserialize<Dictionary<string, long>>(
            File.ReadAllText(Path.Combine(folder, "symbols.json"))
        )!;
        voices = Enum.GetValues<Language>()
            .SelectMany(_ => Enum.GetValues<Speaker>(), (language, speaker) => (language, speaker))
            .ToDictionary(voice => voice, voice => ReadVoice(folder, voice.language, voice.speaker));
        using var settings = new SessionOptions { IntraOpNumThreads = 1, InterOpNumThreads = 1 };
        session = new(Path.Combine(folder, "kokoro.onnx"), settings);
        sound = session.OutputNames.First(name => name != Lengths);
    }

    /// <summary>How a voice speaks in a line of so many symbols.</summary>
    public float[] StyleOf(Language language, Speaker speaker, int symbols) =>
        voices[(language, speaker)].AsSpan(symbols * StyleSize, StyleSize).ToArray();

    /// <summary>
    /// Each symbol's length in frames, at the model's own pace, with that of the silence at either end.
    /// </summary>
    public float[] Measure(string symbols, float[] style) =>
        Run(symbols, style, Enumerable.Repeat(1f, symbols.Length + 2).ToArray(), [Lengths])[0];

    /// <param name="speeds">A speed for each symbol, and for either end.</param>
    public (float[] Sound, float[] Lengths) Speak(string symbols, float[] style, float[] speeds) =>
        Run(symbols, style, speeds, [sound, Lengths]) is [var samples, var lengths]
            ? (samples, lengths)
            : throw new RecordingException("The voice model gave no sound.");

    public void Dispose()
    {
        options.Dispose();
        session.Dispose();
    }

    private float[][] Run(string symbols, float[] style, float[] speeds, string[] outputs)
    {
        long[] tokens = [0, .. symbols.Select(NumberOf), 0];
        using var tokensIn = OrtValue.CreateTensorValueFromMemory(tokens, [1, tokens.Length]);
        using var styleIn = OrtValue.CreateTensorValueFromMemory(style, [1, StyleSize]);
        using var speedIn = OrtValue.CreateTensorValueFromMemory(speeds, [speeds.Length]);
        using var results = session.Run(options, ["tokens", "style", "speed"], [tokensIn, styleIn, speedIn], outputs);
        return [.. results.Select(result => result.GetTensorDataAsSpan<float>().ToArray())];
    }

    private long NumberOf(char symbol) =>
        numbers.TryGetValue(symbol.ToString(), out var number)
            ? number
            : throw new RecordingException($"The voice has no sound \"{symbol}\".");

    private static float[] ReadVoice(string folder, Language language, Speaker speaker)
    {
        var name = $"{(language == Language.Spanish ? "es" : "en")}-{speaker.ToString().ToLowerInvariant()}.bin";
        return MemoryMarshal.Cast<byte, float>(File.ReadAllBytes(Path.Combine(folder, "voices", name))).ToArray();
    }
}
