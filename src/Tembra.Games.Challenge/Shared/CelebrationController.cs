namespace Tembra.Games.Challenge.Shared;

/// <summary>The games in which a right tap is celebrated with a reward while its feedback waits, and a wrong one swings.</summary>
public abstract class CelebrationController : ChallengeTapController
{
    protected static readonly PlayRules CelebrationRules = PlayRules.Tapped with
    {
        Cheer = Cheer.Sparkle | Cheer.Reward,
        CorrectHold = PlayRules.UsualHold,
    };

    public override PlayRules PlayRules => CelebrationRules;

    public override void WiggleOption(SceneObject objToWiggle) => WiggleChallengeOption(objToWiggle);

    public void WiggleChallengeOption(SceneObject gameObject) => StartRoutine(() => Swing.Once(gameObject));
}
