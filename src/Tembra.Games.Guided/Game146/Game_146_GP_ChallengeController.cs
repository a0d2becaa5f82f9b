/*
 * Plays a single sparkle emitter for whichever answer is right, so the scene has to move it to
 * that card before each round.
 */
namespace Tembra.Games.Guided.Game146;

/// <summary>The right answer leaves its card and appears in another place.</summary>
public sealed class Game_146_GP_ChallengeController : GuidedController
{
    public required ParticleEmitter sparkles;

    public override PlayRules PlayRules { get; } =
        PlayRules.SameCards with
        {
            Mouths = Mouths.SecondAfterIntro,
            RefreshesOptionsAfterCorrect = true,
            RefreshesOptionsAtEnd = true,
            ThirdWrongAnswer = GiveUpRule.PassedUnderChallenge with { Blank = " " },
        };

    /// <summary>
    /// Lets the scene's ending switch the mouth, through a public method without arguments.
    /// </summary>
    public void SwitchHostMouthAnim() => SwitchToFirstMouthResolver();

    protected override void SparkleFor(Answer answer) => sparkles.Play();
}
