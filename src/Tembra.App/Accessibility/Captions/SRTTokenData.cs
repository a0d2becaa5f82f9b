namespace Tembra.App.Accessibility.Captions;

/// <summary>A word of a caption with the space before it, or a special marker that is never shown.</summary>
public sealed class SRTTokenData
{
    public string Text = "";
    public bool IsSpecial;
    public SRTTokenTimeStamp? Timestamp;

    public SRTTokenData() { }

    public SRTTokenData(SRTTimeStampParser nativeToken, string text, bool timestamps, bool isSpecial)
    {
        Text = text;
        IsSpecial = isSpecial;
        Timestamp = timestamps ? new SRTTokenTimeStamp(nativeToken) : null;
    }
}

/// <summary>When a word is spoken within its clip.</summary>
public sealed class SRTTokenTimeStamp
{
    public string Start = "";
    public string End = "";
    public float VoiceLength;

    public SRTTokenTimeStamp() { }

    public SRTTokenTimeStamp(SRTTimeStampParser nativeToken)
    {
        Start = CaptionTime.Write(nativeToken.t0);
        End = CaptionTime.Write(nativeToken.t1);
        VoiceLength = nativeToken.vlen;
    }
}

/// <summary>A word's raw timing: its start and end in hundredths of a second, and its voice length.</summary>
public readonly record struct SRTTimeStampParser(ulong t0, ulong t1, float vlen);
