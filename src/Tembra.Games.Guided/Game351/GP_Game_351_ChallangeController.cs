namespace Tembra.Games.Guided.Game351;

/// <summary>A card game with one speaker. A wrong card's holder wiggles, and the frames go as a challenge ends.</summary>
public sealed class GP_Game_351_ChallangeController : GuidedCardController
{
    public required SceneObject leftOption;
    public required SceneObject rightOption;

    protected override Mouths Mouths => Mouths.GesturesAtEnd;
    protected override WrongWiggle WrongWiggle => WrongWiggle.WithFeedback;

    public void LeftOptionWiggle() => Wiggles.Shake(leftOption);

    public void RightOptionWiggle() => Wiggles.Shake(rightOption);

    public void FadeCurrentFrames()
    {
        foreach (var frame in Options.SelectMany(option => option.FadingSprites()))
            Blank(frame);
    }

    protected override SceneObject? WiggleTarget(int option) => base.WiggleTarget(option)?.Parent;

    protected override void FadeCorrectOptions() => FadeCurrentFrames();
}
