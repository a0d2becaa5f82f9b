namespace Tembra.Games.Guided.Game351;

/// <summary>
/// A card game with one speaker. A wrong card's holder wiggles, and the frames go as a challenge ends.
/// </summary>
public sealed class GP_Game_351_ChallangeController : GuidedController
{
    public required SceneObject leftOption;
    public required SceneObject rightOption;

    public override PlayRules PlayRules { get; } =
        PlayRules.SameCards with
        {
            Mouths = Mouths.GesturesAtEnd,
            WrongWiggle = WiggleMoment.AfterJump,
        };

    public void LeftOptionWiggle() => Wiggles.Shake(leftOption);

    public void RightOptionWiggle() => Wiggles.Shake(rightOption);

    protected override SceneObject? WiggleTarget(int option) => base.WiggleTarget(option)?.Parent;

    protected override void FadeCorrectOptions() => FadeCurrentFrames();
}
