using Tembra.Games.Mechanics.Pulse;

namespace Tembra.Games.Challenge.Shared;

/// <summary>A word-box game whose wrong answers swing once instead of wiggling.</summary>
public abstract class SwingingWordBoxController : WordBoxController
{
    public override void WiggleOption(SceneObject objToWiggle) => WiggleChallengeOption(objToWiggle);

    public void WiggleChallengeOption(SceneObject gameObject) => StartRoutine(() => Swing.Once(gameObject));
}
