namespace Tembra.Games.Guided.Game389;

/// <summary>
/// A signal shows the picture in the middle, and it fades when its challenge is over. The last one stays for the goodbye.
/// </summary>
public sealed class GP_Game_389ChallengeController : GuidedController
{
    public required SpriteRenderer spriteRendererMiddleImage;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Mouths = Mouths.FirstAtEnd | Mouths.GesturesAtEnd,
            WrongWiggle = WiggleMoment.AfterJump,
        };

    public void FadeInMiddleOption() => Fade(spriteRendererMiddleImage, 1, 0);

    public void WiggleOppOptions(int index) => OptionWiggle(index);

    protected override void OnChallengeEnding(int challenge)
    {
        if (challenge < challengeInfoHolder.Count)
            Fade(spriteRendererMiddleImage, 0);
    }
}
