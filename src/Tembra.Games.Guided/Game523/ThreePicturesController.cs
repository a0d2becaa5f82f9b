/*
 * Shows and hides three pictures together with the options. RevealOptions brings them to full
 * alpha and OnSkip fades them out, both through FadeMiddle. The rules are one static value, shared
 * by all instances.
 */
using Tembra.Games.Guided.Framed;

namespace Tembra.Games.Guided.Game523;

/// <summary>Three pictures stand over the options, and fade with them in a skip. Every challenge is recorded as passed.</summary>
public abstract class ThreePicturesController : QuietFrameController
{
    public required SpriteRenderer middleOptions1;
    public required SpriteRenderer middleOptions2;
    public required SpriteRenderer middleOptions3;

    protected static readonly PlayRules ThreePicturesRules = PlayRules.QuietFrame with
    {
        Demonstration = Demonstration.Jumps,
        Reset = Reset.BlankFadingSprites,
        ThirdWrongAnswer = GiveUpRule.TimedOut with { CountsSuccess = true },
        SkipFadeTime = 0.75,
        SkipDelay = 0.8,
    };

    public override PlayRules PlayRules => ThreePicturesRules;
    protected override Sprite? RightFrame => null;
    protected override double SwellTime => 0.3;

    protected override void RevealOptions()
    {
        // Zero seconds makes the change immediate, which also undoes the fade of an earlier skip.
        FadeMiddle(1, seconds: 0);
        ReturnToSize(seconds: 0);
    }

    protected override void OnSkip(int challenge)
    {
        FadeMiddle(0, SkipFadeTime);
        // Together with CountsSuccess in the rules, this lets a skipped challenge be recorded as
        // passed.
        isChallengeTimeOut = false;
    }

    private void FadeMiddle(float alpha, double seconds)
    {
        foreach (var picture in (SpriteRenderer[])[middleOptions1, middleOptions2, middleOptions3])
            Fade(picture, alpha, seconds);
    }
}
