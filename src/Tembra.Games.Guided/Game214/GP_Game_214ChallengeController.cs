/*
 * Sets the timing and cheer of the game, and answers a right choice with the emitter at that
 * option's index, so sparkles must hold one entry per option, in option order.
 */
namespace Tembra.Games.Guided.Game214;

/// <summary>The right answer grows, and sparkles where it stands.</summary>
public sealed class GP_Game_214ChallengeController : GuidedController
{
    /// <summary>By option.</summary>
    public required ParticleEmitter[] sparkles;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Mouths = Mouths.FirstAtEnd,
            Cheer = Cheer.Plain | Cheer.Grow,
            ExtraCorrectDelay = 0.3,
            ChallengeEndDelay = 1,
            SkipFadeTime = 0.75,
        };

    protected override void SparkleFor(Answer answer) => sparkles[answer.Index].Play();
}
