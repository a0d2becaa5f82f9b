namespace Tembra.Games.Challenge.Game214;

/// <summary>Each option shows its number on its body, and spouts for a right answer.</summary>
public sealed class Game214_ChallengeController : ChallengeController
{
    public const string SplashTrigger = "splashWater";
    public const string Body = "Body";

    public override void CheckAnswer_OptionSelection(int itemSeqId, bool tempIsCorrect)
    {
        if (tempIsCorrect)
            OptionObject(itemSeqId).Part(CoveArt.Spout.Name).Require<Animator>().SetTrigger(SplashTrigger);
        base.CheckAnswer_OptionSelection(itemSeqId, tempIsCorrect);
    }

    protected override SpriteRenderer PictureOf(OptionDataContainer option) =>
        option.interactionObject.Part(Body).Part(OptionPart.Picture).Picture();
}
