namespace Tembra.Games.Challenge.Game395;

/// <summary>
/// A right answer glitters and grows while it is praised. The prompt repeats for as long as nothing happens.
/// </summary>
public sealed class Game_395_ChallengeController : ChallengeTapController
{
    public required float optionScaleSpeed;
    public required SceneObject particleSparkal;
    public required AudioClip skipAudio;

    /// <summary>The option of the latest right answer.</summary>
    private SceneObject? grownAnswer;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            TimesOut = false,
            WrongWiggle = WiggleMoment.Never,
        };

    /// <summary>Lets the child answer while the prompt plays.</summary>
    public void SetVariablesForPrompt()
    {
        AcceptOptionInput();
    }

    public void EndGameAvatarCelebration() => PlayAvatarAnimation(CelebrationTrigger);

    public override void CorrectAnswerFinished()
    {
        base.CorrectAnswerFinished();
        particleSparkal.Active = false;
        if (grownAnswer is not null)
            Resize(grownAnswer, 1, optionScaleSpeed);
    }

    protected override void OnCorrect(Answer answer)
    {
        (particleSparkal.Position, particleSparkal.Active) = (answer.Object.Position, true);
        Resize(grownAnswer = answer.Object, Grown, optionScaleSpeed);
    }

    protected override void OnLost(int challenge) => audioManagerInstance.PlayAudioClip(skipAudio);
}
