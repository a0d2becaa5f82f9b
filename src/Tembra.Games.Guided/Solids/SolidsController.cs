/*
 * Fixes how a tap game reacts to right, wrong and skipped answers by overriding settings and hooks
 * of its base class, and gives derived games helpers to start and stop motion.
 */
namespace Tembra.Games.Guided.Solids;

/// <summary>What the games about solids share: a right answer gets a reward, without sound or cheer.</summary>
public abstract class SolidsController : GuidedTapController
{
    protected const double QuickFade = 0.35;

    protected override Cheer Cheer => Cheer.Reward;
    protected override WrongWiggle WrongWiggle => WrongWiggle.AtOnce;
    protected override GiveUpRule ThirdWrongAnswer => GiveUpRule.PassedUnderChallenge;
    protected override bool RefreshesOptionsAtEnd => true;
    protected override double SkipFadeTime => QuickFade;
    protected override double SkipDelay => 0.8;

    public override void Celebrate() => ShowFrontAvatar();

    public void MoveObjLeftRightMotion(SceneObject thing) => thing.Play(Motions.SideToSide);

    protected override void WiggleWrongAnswer(Answer answer) => MoveObjLeftRightMotion(answer.Object);

    /// <summary>
    /// Reset comes before the switch-off, so the animator is put back and not merely halted in
    /// mid-bounce.
    /// </summary>
    protected static void StopBouncing(Animator bounce)
    {
        bounce.Reset();
        bounce.Enabled = false;
    }
}
