namespace Tembra.Games.Guided.Game508;

/// <summary>One option starts to rock by itself once the question of challenge 2 has been asked.</summary>
public sealed class Override_GP_Game_508_ChallengeController : GuidedController
{
    private const double OptionFadeTime = 0.4;

    public required int continuouslyOptionRotationId;

    public override PlayRules PlayRules => PlayRules.Rocking;

    public override void RotateOptionContinuously() => Wiggles.Rock(OptionObject(continuouslyOptionRotationId));

    public void FadeOutCorrectOption() => FadeOptions(option => option.IsCorrect, OptionFadeTime, 0);

    protected override void OpenChallenge(int challenge)
    {
        if (challenge == HintedChallenge)
            RotateOptionContinuously();
        base.OpenChallenge(challenge);
    }
}
