namespace Tembra.Games.Challenge.Game214;

/// <summary>Each option shows its picture on its first child's child, and its third child splashes for a right answer.</summary>
public sealed class Game214_ChallengeController : ChallengeController
{
    public const string SplashTrigger = "splashWater";

    public override void CheckAnswer_OptionSelection(int itemSeqId, bool tempIsCorrect)
    {
        if (tempIsCorrect)
            OptionObject(itemSeqId).Children[2].Require<Animator>().SetTrigger(SplashTrigger);
        base.CheckAnswer_OptionSelection(itemSeqId, tempIsCorrect);
    }

    protected override SpriteRenderer PictureOf(OptionDataContainer option) =>
        option.interactionObject.Children[0].Children[0].Picture();
}
