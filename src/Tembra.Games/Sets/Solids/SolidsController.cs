/*
 * Gives the controllers derived from it one shared set of play rules, and answers a wrong choice
 * with the same side-to-side motion that other code can play on any object.
 */
namespace Tembra.Games.Sets.Solids;

/// <summary>What the games about solids share: a right answer gets a reward, without sound or cheer.</summary>
public abstract class SolidsController : GuidedController
{
    protected const double QuickFade = 0.35;

    /// <summary>
    /// The with expression makes a copy, so PlayRules.Guided stays unchanged and supplies every
    /// setting not named here.
    /// </summary>
    protected static readonly PlayRules SolidsRules = PlayRules.Guided with
    {
        Cheer = Cheer.Reward,
        AvatarCheers = false,
        WrongWiggle = WiggleMoment.AfterScore,
        ThirdWrongAnswer = GiveUpRule.PassedUnderChallenge,
        RefreshesOptionsAtEnd = true,
        SkipFadeTime = 0.35,
    };

    public override PlayRules PlayRules => SolidsRules;

    public void MoveObjLeftRightMotion(SceneObject thing) => thing.Play(Motions.SideToSide);

    protected override void WiggleWrongAnswer(Answer answer) => MoveObjLeftRightMotion(answer.Object);

    protected static void StopBouncing(Animator bounce)
    {
        bounce.Reset();
        bounce.Enabled = false;
    }
}
