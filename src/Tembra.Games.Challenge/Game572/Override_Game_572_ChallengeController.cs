using Tembra.Games.Challenge.Sets.Lifts;

namespace Tembra.Games.Challenge.Game572;

/// <summary>The timeline fades the options in, and shows a picture that comes to the middle or leaves it.</summary>
public sealed class Override_Game_572_ChallengeController : LiftController
{
    private const double MiddleFadeTime = 0.3;

    public required SpriteRenderer middleImageOpp4;
    public required Sprite middleSprite;
    public required Sprite upOptionSpriteOpp4;

    public void FadeInOptions() => FadeInAllOptionSprites();

    public void SetMiddleSprite(bool isMiddle)
    {
        middleImageOpp4.Sprite = isMiddle ? middleSprite : upOptionSpriteOpp4;
        Fade(middleImageOpp4, isMiddle ? 1 : 0, isMiddle ? FadeSpeed : MiddleFadeTime);
    }

    protected override void RevealOptions() => ResizeOptions(1, FadeSpeed);
}
