namespace Tembra.Games.Challenge.Game616;

/// <summary>Also holds the captions of the starred lines, which are spoken outside the timeline.</summary>
public sealed class Game_616_SRT_Extractor : SRTExtractor
{
    public required CaptionFile[] extraAudiosText;

    /// <summary>A file that cannot be read leaves a gap, so that the others stay with their lines.</summary>
    public SRTParser?[] ExtraAudioToPlayParsedSRT { get; private set; } = [];

    protected override void OnCreate()
    {
        base.OnCreate();
        ParseExtraOneShotAudios();
    }

    private void ParseExtraOneShotAudios() =>
        ExtraAudioToPlayParsedSRT = Array.ConvertAll(extraAudiosText, file => file.Parse());
}
