/*
 * Keeps each option in one of two looks, plain or lit, by swapping its Holder and Mark parts: all
 * are plain when a challenge starts, and the right one lights up when it is chosen.
 */
namespace Tembra.Games.Guided.Game172;

/// <summary>The right option lights up.</summary>
public sealed class GP_Game_172_ChallengeController : GuidedController
{
    /// <summary>By option.</summary>
    public new required ParticleEmitter[] sparkle;

    public void WiggleOption(SceneObject objToWiggle) => Wiggles.Shake(objToWiggle);

    protected override void OnChallengeStarting(int challenge)
    {
        foreach (var option in Options)
            Light(option.interactionObject, isLit: false);
    }

    protected override void SparkleFor(Answer answer) => sparkle[answer.Index].Play();

    protected override void OnCorrect(Answer answer)
    {
        Light(answer.Object, isLit: true);
        // Ends any shaking that WiggleOption started.
        Wiggles.StopAll();
    }

    private static void Light(SceneObject option, bool isLit) =>
        (option.Part(OptionPart.Mark).Active, option.Part(OptionPart.Holder).Active) = (isLit, !isLit);
}
