namespace Tembra.Games.Challenge.NumberStones;

/// <summary>The number-stone games that cheer and praise while the stone still flies, and skip in the usual way.</summary>
public abstract class QuickStoneController : NumberStoneController
{
    public override float StoneScale => 1;

    protected override double? ClearingTime => null;

    protected override double GiveUpDelay => FadeSpeed;

    protected override GiveUpRule ThirdWrongAnswer => GiveUpRule.TimedOut;

    protected override void ScoreCorrectTap(Answer answer)
    {
        base.ScoreCorrectTap(answer);
        PlayAvatarAnimation(CelebrationTrigger);
        rockEatAnim.Active = false;
        if (StaticGameValues.ShouldCorrectObjMoveToTarget)
            CheerHost();
    }

    protected override Task AfterTapScored(Answer answer) => Task.CompletedTask;
}
