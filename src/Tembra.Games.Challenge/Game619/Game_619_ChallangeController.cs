namespace Tembra.Games.Challenge.Game619;

/// <summary>
/// A right option eases to its own size while its feedback waits. A wrong one wiggles once its feedback has begun.
/// </summary>
public sealed class Game_619_ChallangeController : ChallengeTapController
{
    private const int TakeOverChallenge = 2;
    private const double SettlingTime = 4;

    public override PlayRules PlayRules { get; } =
        PlayRules.RewardAndSound with
        {
            CorrectHold = PlayRules.UsualHold,
            WrongWiggle = WiggleMoment.AfterFollowUp,
        };

    protected override void OnChallengeStarting(int challenge)
    {
        if (challenge == TakeOverChallenge)
        {
            ManageOptionColliderActivation(true);
            foreach (var option in challengeInfoHolder[0].optionInfoHolder)
                option.interactionObject.Require<Collider>().Enabled = false;
        }
        foreach (var option in Options)
            option.interactionObject.Scale = Vector2.One;
    }

    public void WiggleThisObj(SceneObject thing) => WiggleOption(thing);

    protected override void OnCorrect(Answer answer) => Resize(answer.Object, 1, SettlingTime);
}
