namespace Tembra.Games.Guided.Game624;

/// <summary>Also holds the captions of the lines that the controller speaks by itself.</summary>
public sealed class GP_Game_624_SRT_Extractor : SRTExtractor
{
    private readonly Dictionary<string, SRTParser?> ExtraAudioToPlayParsedSRT = [];

    /// <summary>Each named like its clip.</summary>
    public required CaptionFile[] ExtraAudiosText { get; init; }

    public void ParseExtraOneShotAudios()
    {
        foreach (var file in ExtraAudiosText)
            ExtraAudioToPlayParsedSRT[file.Name] = file.Parse();
    }

    public SRTParser? ReturnData(AudioClip clip) => ExtraAudioToPlayParsedSRT.GetValueOrDefault(clip.Name);
}
