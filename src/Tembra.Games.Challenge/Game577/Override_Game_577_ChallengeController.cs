/*
 * Fades in the options, shakes each together with its companion, and sets off a celebration when
 * an answer is right.
 */
namespace Tembra.Games.Challenge.Game577;

/// <summary>Each option has a companion picture that wiggles with it, and a mark for a right answer.</summary>
public sealed class Override_Game_577_ChallengeController : ChallengeTapController
{
    /// <summary>
    /// The scene gives this name to the prop beside each option, under the same parent, and
    /// CompanionOf finds it there by that name.
    /// </summary>
    public const string Companion = nameof(Companion);

    private const double FadeInTime = 0.7;

    public required SceneObject wrenliObj;

    /// <summary>
    /// The flag is added to the preset's cheers, so those are kept.
    /// </summary>
    public override PlayRules PlayRules { get; } =
        PlayRules.RewardAndSound with
        {
            WrongWiggle = WiggleMoment.BeforeJump,
            SkipFadeTime = 0.5,
            Cheer = PlayRules.RewardAndSound.Cheer | Cheer.Mark,
        };

    public void FadeInSpritesNew() => FadeOptions(_ => true, FadeInTime, 1);

    public override void WiggleOption(SceneObject objToWiggle)
    {
        Wiggles.Shake(objToWiggle);
        Wiggles.Shake(CompanionOf(objToWiggle));
    }

    protected override void OnCorrect(Answer answer) => wrenliObj.Require<Animator>().SetTrigger("F_Celebrate");

    private static SceneObject CompanionOf(SceneObject option) => option.Parent!.Part(Companion);
}
