namespace Tembra.Games.Challenge.Game577;

/// <summary>Each option has a companion picture that fades and wiggles with it, and a mark for a right answer.</summary>
public sealed class Override_Game_577_ChallengeController : ChallengeTapController
{
    public const string Companion = nameof(Companion);

    private const double FadeInTime = 0.7;

    public required SceneObject wrenliObj;

    public override PlayRules PlayRules { get; } =
        PlayRules.RewardAndSound with
        {
            WrongWiggle = WiggleMoment.BeforeJump,
            SkipFadeTime = 0.5,
            Cheer = PlayRules.RewardAndSound.Cheer | Cheer.Mark,
        };

    public void FadeInSpritesNew()
    {
        FadeOptions(_ => true, FadeInTime, 1);
        FadeCompanions(_ => true, FadeInTime, 1);
    }

    public void FadeWrongOptionsNew(bool tempIsCorrect)
    {
        FadeWrongOptions(tempIsCorrect);
        if (tempIsCorrect && effectManagerInstance.shouldWrongOptionsFadesAfterCorrectAnswer)
            FadeCompanions(option => !option.IsCorrect, FadeSpeed, 0);
    }

    public override void WiggleOption(SceneObject objToWiggle)
    {
        Wiggles.Shake(objToWiggle);
        Wiggles.Shake(CompanionOf(objToWiggle));
    }

    protected override void OnCorrect(Answer answer) => wrenliObj.Require<Animator>().SetTrigger("F_Celebrate");

    protected override void FadeRemainingOptions(Answer answer) => FadeWrongOptionsNew(answer.IsCorrect);

    protected override void FadeCorrectOptions()
    {
        base.FadeCorrectOptions();
        if (effectManagerInstance.shouldCorrectOptionsFadesBeforeChallengeEnds)
            FadeCompanions(option => option.IsCorrect, FadeSpeed, 0);
    }

    protected override void OnAnswerSeen(int challenge)
    {
        if (effectManagerInstance.shouldAllOptionsFadeInSkip)
            FadeCompanions(_ => true, SkipFadeTime, 0);
    }

    private static SceneObject CompanionOf(SceneObject option) => option.Parent!.Part(Companion);

    private void FadeCompanions(Func<OptionDataContainer, bool> which, double seconds, float alpha) =>
        FadeEach(Options.Where(which).Select(option => CompanionOf(option.interactionObject)), alpha, seconds);
}
