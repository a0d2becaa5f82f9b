/*
 * Keeps three pictures in step with the options of a guided challenge. Revealing the options puts
 * the pictures at full opacity and the options at normal size, both at once; a right answer
 * enlarges its object, and once an answer has been seen the pictures fade out.
 */
namespace Tembra.Games.Sets.ThreePictures;

/// <summary>Three pictures stand over the options, and fade with them in a skip. Every challenge is recorded as passed.</summary>
public abstract class ThreePicturesController : GuidedController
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
        SkipIsNoTimeOut = true,
    };

    public override PlayRules PlayRules => ThreePicturesRules;

    protected override void RevealOptions()
    {
        FadeMiddle(1, seconds: 0);
        // Takes back the 1.1 that OnCorrect gives a chosen option, which would otherwise still be
        // enlarged.
        ResizeOptions(1, seconds: 0);
    }

    protected override void OnAnswerSeen(int challenge) => FadeMiddle(0, SkipFadeTime);

    protected override void OnCorrect(Answer answer) => Resize(answer.Object, 1.1f, seconds: 0.3);

    private void FadeMiddle(float alpha, double seconds)
    {
        // The three share one alpha and duration, so they cannot drift apart.
        foreach (var picture in (SpriteRenderer[])[middleOptions1, middleOptions2, middleOptions3])
            Fade(picture, alpha, seconds);
    }
}
