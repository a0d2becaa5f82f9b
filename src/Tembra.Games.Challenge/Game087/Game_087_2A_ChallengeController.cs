namespace Tembra.Games.Challenge.Game087;

/// <summary>
/// The knobs of two machines pulse while an answer is awaited. In the outro the child rolls a gum candy along.
/// </summary>
public sealed class Game_087_2A_ChallengeController : ChallengeTapController
{
    public const string PulseFlag = "shouldPulse";

    /// <summary>By option id.</summary>
    public required ParticleEmitter[] sparkes;
    public required Animator[] knobs;
    public required SceneObject helpingHand;
    public required Animator gumCandy;

    public void PulseKnobs(bool shouldPulse) => Array.ForEach(knobs, knob => knob.SetBool(PulseFlag, shouldPulse));

    public void OnOutroStart()
    {
        helpingHand.Active = true;
        gumCandy.Owner.Require<HelpingHandInteractionHandler>().OnStepCompleted();
    }

    protected override void OnPromptFinished()
    {
        base.OnPromptFinished();
        PulseKnobs(true);
    }

    protected override void OnAnswer(Answer answer) => PulseKnobs(false);

    protected override void SparkleFor(Answer answer) => sparkes[answer.Data.optionId].Play();
}
