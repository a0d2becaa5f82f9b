namespace Tembra.Games.Sets.Monster;

/// <summary>
/// The number-stone games that cheer and praise while the stone still flies, and skip in the usual way.
/// </summary>
public abstract class QuickStoneController : NumberStoneController
{
    public override float StoneScale => 1;

    protected override void ScoreCorrectTap(Answer answer)
    {
        base.ScoreCorrectTap(answer);
        PlayAvatarAnimation(CelebrationTrigger);
        rockEatAnim.Active = false;
        CheerHost();
    }

    protected override Task AfterTapScored(Answer answer) => Task.CompletedTask;
}
